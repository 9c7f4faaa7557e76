// Start-up beside an empty app on the same libraries, in one run: time to the first text, script bytes for it. And what
// a phone runs before its first text.
import { execFileSync } from 'node:child_process';
import { existsSync, symlinkSync } from 'node:fs';
import { chromium } from 'playwright-core';
import { startSandbox } from '../sandbox/startSandbox.ts';
import { getBrowser } from '../scripts/browser.mjs';
import { build, SANDBOX_SETTINGS } from '../scripts/build.mjs';
import { modulesBeforeText } from './modulesBeforeText.mjs';

/**
 * Odd, so that the median is a real visit: the eighth of 15.
 */
const VISITS = 15;

/**
 * Exports the empty app with the packages of this one. The link's target is read from the folder
 * that holds the link, so ../../node_modules is the one at the root; the output folder is relative
 * to bench/empty too and ends up as dist/empty.
 */
function buildEmpty() {
  if (!existsSync('bench/empty/node_modules'))
    symlinkSync('../../node_modules', 'bench/empty/node_modules', 'dir');
  const env = { ...process.env, CI: '1', EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1' };
  const args = ['export', '--platform', 'web', '--output-dir', '../../dist/empty'];
  execFileSync('expo', args, { cwd: 'bench/empty', env, shell: process.platform === 'win32' });
}

/**
 * Each visit has a context of its own, and so an empty cache: every script comes over the network
 * again and is counted.
 */
async function visit(browser, url) {
  const context = await browser.newContext({ viewport: { width: 375, height: 667 } });
  const page = await context.newPage();
  const network = await context.newCDPSession(page);
  // The type of a request is known when its answer begins, its size only when it ends. The id
  // joins the two events.
  const scripts = new Set();
  let bytes = 0;
  await network.send('Network.enable');
  network.on(
    'Network.responseReceived',
    ({ requestId, type }) => type === 'Script' && scripts.add(requestId),
  );
  network.on('Network.loadingFinished', ({ requestId, encodedDataLength }) => {
    if (scripts.has(requestId)) bytes += encodedDataLength;
  });
  // Runs before the page's own scripts and looks once a frame, so the time is right to about one
  // frame.
  await page.addInitScript(() => {
    const look = () => {
      if (document.querySelector('#root')?.textContent?.trim()) {
        globalThis.firstText = performance.now();
      } else requestAnimationFrame(look);
    };
    look();
  });
  // Goes on as soon as the answer begins to arrive; waiting for the load event would say nothing
  // about the first text.
  await page.goto(url, { waitUntil: 'commit' });
  const time = await (await page.waitForFunction(() => globalThis.firstText)).jsonValue();
  // Read before the context closes: scripts that finish later were not needed for the first text.
  const loaded = bytes;
  await context.close();
  return { time, bytes: loaded };
}

const median = (numbers) => numbers.toSorted((a, b) => a - b)[Math.floor(numbers.length / 2)];

const phoneFolder = 'dist/bench-phone';
await Promise.all([
  build(['web']),
  buildEmpty(),
  build(['android'], {
    folder: phoneFolder,
    settings: SANDBOX_SETTINGS,
    options: ['--no-bytecode', '--no-minify'],
  }),
]);
const app = await startSandbox({ webRoot: 'dist/web', port: 0 });
const empty = await startSandbox({ webRoot: 'dist/empty', port: 0 });
const browser = await chromium.launch({ executablePath: getBrowser() });
const runs = { app: [], empty: [] };
const sites = Object.entries({ app, empty });
// Not counted: the first visit also pays for the browser's own warming up.
await visit(browser, app.url);
for (let count = 0; count < VISITS; count += 1) {
  for (const [name, { url }] of sites) runs[name].push(await visit(browser, url));
  // A visit that has just ended still costs the next one something: each has its turn at that.
  sites.reverse();
}
await browser.close();
/**
 * Needs the app's site, which therefore closes only afterwards.
 */
const modules = await modulesBeforeText(`${phoneFolder}/android`, app.url);
await Promise.all([app.close(), empty.close()]);

/**
 * Time and bytes have a median each, which may come from different visits.
 */
const figures = Object.fromEntries(
  Object.entries(runs).map(([name, visits]) => [
    name,
    { time: median(visits.map(({ time }) => time)), bytes: median(visits.map(({ bytes }) => bytes)) },
  ]),
);
const row = (name, { time, bytes }) =>
  `${name.padEnd(10)} ${time.toFixed(0)} ms   ${(bytes / 1024).toFixed(0)} KB`;
console.log(row('this app', figures.app));
console.log(row('empty app', figures.empty));
const ratio = (of) => (figures.app[of] / figures.empty[of]).toFixed(2);
console.log(`ratio      ${ratio('time')}     ${ratio('bytes')}   (allowed: 1.2 and 1.25)`);
console.log(`phone      ${modules} modules run before the first text (allowed: 750)`);
