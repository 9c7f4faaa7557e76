// Builds the browser app when its sources have changed and opens the sandbox site with it.
import { existsSync, readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { buildForSandbox, SANDBOX_BUILD } from './build.mjs';

const BUILT = `${SANDBOX_BUILD}/index.html`;
const SOURCES = [
  ...['src', 'public', 'assets', 'index.ts', 'package-lock.json', '.env'],
  ...['app.config.ts', 'babel.config.js', 'metro.config.js'],
];

function newest(path) {
  if (!existsSync(path)) return 0;
  const own = statSync(path);
  if (!own.isDirectory()) return own.mtimeMs;
  return Math.max(0, ...readdirSync(path).map((name) => newest(join(path, name))));
}

if (!existsSync(BUILT) || Math.max(...SOURCES.map(newest)) > statSync(BUILT).mtimeMs) {
  console.log('Building the app for the browser, about half a minute …');
  await buildForSandbox();
}
await import('../sandbox/main.ts');
