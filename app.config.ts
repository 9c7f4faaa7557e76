import type { ExpoConfig } from 'expo/config';
import { withAndroidManifest } from 'expo/config-plugins';
import paymentApps from './src/platform/openApp/paymentApps.json';

const name = process.env.APP_NAME ?? 'Member App';
const id = process.env.APP_ID ?? 'com.example.member';

const schemes = Object.values(paymentApps).map(({ scheme }) => scheme.replace('://', ''));

const config: ExpoConfig = {
  name,
  slug: 'member-app',
  version: process.env.APP_VERSION ?? '1.0.0',
  icon: './assets/icon.png',
  ios: {
    bundleIdentifier: id,
    infoPlist: {
      // Server lines are bare addresses, which no certificate names.
      NSAppTransportSecurity: { NSAllowsArbitraryLoads: true },
      // An app not named here counts as not installed.
      LSApplicationQueriesSchemes: [...new Set(schemes)],
    },
  },
  android: {
    package: id,
    adaptiveIcon: { foregroundImage: './assets/adaptive-icon.png', backgroundColor: '#0f1629' },
  },
  web: { bundler: 'metro', output: 'single', lang: 'zh-CN', favicon: './assets/favicon.png' },
  // What several screens share is a chunk for those; else the page would load all of it at once.
  experiments: { chunking: { mode: 'granular' } },
  plugins: [
    ['expo-splash-screen', { image: './assets/splash.png', backgroundColor: '#0f1629', imageWidth: 200 }],
    'expo-localization',
    ['expo-media-library', { savePhotosPermission: '用于将图片保存到相册' }],
    ['expo-audio', { microphonePermission: false, recordAudioAndroid: false }],
  ],
};

/** As for iOS: many lines answer over plain http only. */
export default withAndroidManifest(config, (android) => {
  const [application] = android.modResults.manifest.application ?? [];
  if (application) application.$['android:usesCleartextTraffic'] = 'true';
  return android;
});
