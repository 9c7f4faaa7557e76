// Builds the browser app when its sources have changed and opens the sandbox site with it.
import { existsSync, readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { build } from './build.mjs';

const BUILT = 'dist/web/index.html';
const SOURCES = ['src', 'index.ts', 'app.config.ts', 'metro.config.js', 'package-lock.json', '.env'];

function newest(path) {
  if (!existsSync(path)) return 0;
  const own = statSync(path);
  if (!own.isDirectory()) return own.mtimeMs;
  return Math.max(0, ...readdirSync(path).map((name) => newest(join(path, name))));
}

if (!existsSync(BUILT) || Math.max(...SOURCES.map(newest)) > statSync(BUILT).mtimeMs) {
  console.log('Building the app for the browser, about half a minute …');
  await build(['web']);
}
await import('../sandbox/main.ts');
