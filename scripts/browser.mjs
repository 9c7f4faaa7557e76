// Finds the browser that the app is tried in: the machine's own, else one that comes by itself.
import { execFileSync } from 'node:child_process';
import { existsSync, mkdirSync, mkdtempSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { brotliDecompressSync } from 'node:zlib';
import { chromium } from 'playwright-core';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'microsoft-edge'];
const PLACES = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  'C:\\Program Files\\Google\\Chrome\\Application\\chrome.exe',
  'C:\\Program Files (x86)\\Microsoft\\Edge\\Application\\msedge.exe',
];
const PACKAGES = join(import.meta.dirname, '..', 'node_modules');

function findInstalled() {
  const folders = (process.env.PATH ?? '').split(delimiter);
  return [...folders.flatMap((folder) => NAMES.map((name) => join(folder, name))), ...PLACES].find(
    existsSync,
  );
}

/** A bare machine lacks libraries and fonts too: the package brings them, this tells the browser where they are. */
const LAUNCHER = `#!/bin/sh
here=$(dirname "$0")
export LD_LIBRARY_PATH="$here/lib\${LD_LIBRARY_PATH:+:$LD_LIBRARY_PATH}" FONTCONFIG_FILE="$here/fonts.conf"
exec "$here/chromium" "$@"
`;
const FONTS = `<?xml version="1.0"?>
<!DOCTYPE fontconfig SYSTEM "fonts.dtd">
<fontconfig>
  <include ignore_missing="yes">/etc/fonts/fonts.conf</include>
  <dir prefix="relative">fonts</dir>
</fontconfig>
`;

/** Test files that start side by side may all come here: each unpacks for itself, and the first one's stays. */
function unpack() {
  const home = join(PACKAGES, '.cache', 'browser');
  const launcher = join(home, 'launch.sh');
  if (existsSync(launcher)) return launcher;
  mkdirSync(join(PACKAGES, '.cache'), { recursive: true });
  const draft = mkdtempSync(`${home}-`);
  const read = (name) => brotliDecompressSync(readFileSync(join(PACKAGES, '@sparticuz/chromium/bin', name)));
  writeFileSync(join(draft, 'chromium'), read('chromium.br'), { mode: 0o755 });
  for (const name of ['al2023.tar.br', 'fonts.tar.br']) {
    execFileSync('tar', ['-x', '--no-same-owner', '-C', draft], { input: read(name) });
  }
  writeFileSync(join(draft, 'fonts.conf'), FONTS);
  writeFileSync(join(draft, 'launch.sh'), LAUNCHER, { mode: 0o755 });
  try {
    renameSync(draft, home);
  } catch (error) {
    rmSync(draft, { recursive: true });
    if (!existsSync(launcher)) throw error;
  }
  return launcher;
}

function download() {
  const path = chromium.executablePath();
  if (!existsSync(path)) {
    const args = [join(PACKAGES, 'playwright-core/cli.js'), 'install', '--no-shell', 'chromium'];
    execFileSync(process.execPath, args, { stdio: 'inherit' });
  }
  return path;
}

/** The path of a browser that can be started. */
export function getBrowser() {
  const installed = process.env.CHROMIUM_PATH || findInstalled();
  if (installed) return installed;
  try {
    return process.platform === 'linux' && process.arch === 'x64' ? unpack() : download();
  } catch (cause) {
    const advice = 'Install Chromium, Chrome or Edge, or set CHROMIUM_PATH to where one is.';
    throw new Error(`This machine has no browser, and none could be fetched. ${advice}`, { cause });
  }
}

if (process.argv[1] === import.meta.filename) console.log(getBrowser());
