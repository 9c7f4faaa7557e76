import type { ExpoConfig } from 'expo/config';

const config: ExpoConfig = {
  name: 'v5',
  slug: 'member-app',
  version: '1.0.0',
  web: { bundler: 'metro', output: 'single' },
};

export default config;
