// Bundles the app: npm run build -- [web] [android] [ios]; all three without a name. "sandbox" are the builds for
// the sandbox site.
import { spawn } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { siteConfig } from '../sandbox/content/siteConfig.ts';
import { findTooNew } from './checkBrowsers.mjs';
import { writeNotices } from './notices.mjs';

const PLATFORMS = ['web', 'android', 'ios'];

function bundle(platform, folder, settings, options) {
  const output = `${folder}/${platform}`;
  const args = ['export', '--platform', platform, '--output-dir', output, '--source-maps', ...options];
  const env = { ...process.env, CI: '1', EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1', ...settings };
  return new Promise((done, fail) => {
    const run = spawn('expo', args, { env, shell: process.platform === 'win32' });
    let said = '';
    for (const stream of [run.stdout, run.stderr]) {
      stream.on('data', (text) => {
        said += text;
      });
    }
    run.on('error', fail);
    run.on('close', (code) => {
      if (code) return fail(new Error(`The ${platform} bundle failed:\n${said}`));
      for (const [warning] of said.matchAll(/^Not set: .*$/gm)) console.warn(warning);
      writeNotices(output);
      const tooNew = platform === 'web' ? findTooNew(output) : [];
      if (tooNew.length) fail(new Error(`The oldest browsers can't run this:\n${tooNew.join('\n')}`));
      else done();
    });
  });
}

/** `settings` are build settings that win over those of the environment, `options` go to the bundler. */
export async function build(platforms = PLATFORMS, { folder = 'dist', settings = {}, options = [] } = {}) {
  await Promise.all(platforms.map((platform) => bundle(platform, folder, settings, options)));
}

/**
 * Settings under which the app finds the sandbox site, whatever an operator's `.env` says. As an operator's, they serve
 * phones and browser alike.
 */
export const SANDBOX_SETTINGS = {
  EXPO_PUBLIC_LINE_LIST_HOSTS: 'http://127.0.0.1:8787/boss-api/app/line.html',
  EXPO_PUBLIC_HTTPDNS: '',
  EXPO_PUBLIC_SITE_CONFIG: JSON.stringify(siteConfig()),
  EXPO_PUBLIC_CIPHER_PASSPHRASE: 'of the sandbox',
};
/** Elsewhere for whoever builds and tests several states side by side. */
export const SANDBOX_FOLDER = process.env.SANDBOX_FOLDER || 'dist/sandbox';
export const SANDBOX_BUILD = `${SANDBOX_FOLDER}/web`;

const SOURCES = [
  ...['src', 'public', 'assets', 'index.ts', 'package-lock.json'],
  ...['app.config.ts', 'babel.config.js', 'metro.config.js'],
  ...readdirSync('.').filter((name) => name.startsWith('.env')),
];
const STAMP = `${SANDBOX_FOLDER}/built-from.txt`;

/** One text for all that a build is made of; a file that is gone counts as well as a new one. */
function stampOfSources() {
  const stamp = createHash('sha1');
  const add = (path) => {
    if (statSync(path, { throwIfNoEntry: false })?.isDirectory()) {
      for (const name of readdirSync(path).sort()) add(join(path, name));
    } else stamp.update(path).update(existsSync(path) ? readFileSync(path) : 'none');
  };
  for (const source of SOURCES) add(source);
  // Settings of the environment go before those of `.env`.
  const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
  stamp.update(JSON.stringify(settings.sort()));
  return stamp.digest('hex');
}

export const isSandboxBuilt = () => existsSync(STAMP) && readFileSync(STAMP, 'utf8') === stampOfSources();

/** A browser build that knows no operator's hosts and can keep what a member wants remembered. */
export async function buildForSandbox() {
  const stamp = stampOfSources();
  rmSync(STAMP, { force: true });
  await build(['web'], { folder: SANDBOX_FOLDER, settings: SANDBOX_SETTINGS });
  writeFileSync(STAMP, stamp);
}

/** The gallery shows a shared component without a way through the app. */
const GALLERY_FOLDER = `${SANDBOX_FOLDER}/gallery`;
export const GALLERY_BUILD = `${GALLERY_FOLDER}/web`;
const buildGallery = () =>
  build(['web'], { folder: GALLERY_FOLDER, settings: { ...SANDBOX_SETTINGS, EXPO_PUBLIC_GALLERY: '1' } });

/** The phone bundles as scripts that tests can run and people can read. */
const buildPhonesForSandbox = () =>
  build(['android', 'ios'], {
    folder: SANDBOX_FOLDER,
    settings: SANDBOX_SETTINGS,
    options: ['--no-bytecode', '--no-minify'],
  });

if (process.argv[1] === import.meta.filename) {
  const named = process.argv.slice(2);
  const platforms = named.filter((name) => name !== 'sandbox');
  await Promise.all([
    platforms.length || !named.length ? build(platforms.length ? platforms : undefined) : undefined,
    // The gallery comes second: by then most of it is compiled.
    ...(named.includes('sandbox') ? [buildForSandbox().then(buildGallery), buildPhonesForSandbox()] : []),
  ]);
}
