// Bundles the app: npm run build -- [web] [android] [ios]; all three without a name. "sandbox" are the builds for
// the sandbox site.
import { spawn } from 'node:child_process';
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
      if (code) fail(new Error(`The ${platform} bundle failed:\n${said}`));
      else done(writeNotices(output));
    });
  });
}

/** `settings` are build settings that win over those of the environment, `options` go to the bundler. */
export async function build(platforms = PLATFORMS, { folder = 'dist', settings = {}, options = [] } = {}) {
  await Promise.all(platforms.map((platform) => bundle(platform, folder, settings, options)));
}

const SANDBOX_SETTINGS = {
  EXPO_PUBLIC_LINE_LIST_HOSTS: '',
  EXPO_PUBLIC_HTTPDNS: '',
  EXPO_PUBLIC_CIPHER_PASSPHRASE: 'of the sandbox',
};
/** Elsewhere for whoever builds and tests several states side by side. */
export const SANDBOX_FOLDER = process.env.SANDBOX_FOLDER || 'dist/sandbox';
export const SANDBOX_BUILD = `${SANDBOX_FOLDER}/web`;

/** A browser build that knows no operator's hosts and can keep what a member wants remembered. */
export function buildForSandbox() {
  return build(['web'], { folder: SANDBOX_FOLDER, settings: SANDBOX_SETTINGS });
}

/** The phone bundles as scripts that tests can run and people can read. */
function buildPhonesForSandbox() {
  const lines = 'http://127.0.0.1:8787/boss-api/app/line.html';
  return build(['android', 'ios'], {
    folder: SANDBOX_FOLDER,
    settings: { ...SANDBOX_SETTINGS, EXPO_PUBLIC_LINE_LIST_HOSTS: lines },
    options: ['--no-bytecode', '--no-minify'],
  });
}

if (process.argv[1] === import.meta.filename) {
  const named = process.argv.slice(2);
  const platforms = named.filter((name) => name !== 'sandbox');
  await Promise.all([
    platforms.length || !named.length ? build(platforms.length ? platforms : undefined) : undefined,
    ...(named.includes('sandbox') ? [buildForSandbox(), buildPhonesForSandbox()] : []),
  ]);
}
