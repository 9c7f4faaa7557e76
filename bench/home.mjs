// How long the lobby takes from the site's list of games to the games on the screen, all of it included.
import { chromium } from 'playwright-core';
import { startSandbox } from '../sandbox/startSandbox.ts';
import { getBrowser } from '../scripts/browser.mjs';
import { build } from '../scripts/build.mjs';

const VISITS = 9;
const LIMIT = 100;
const GAMES = 'navigation/gameList';

/** Runs in the page: notes when the list has come and when its first tab has been painted. */
function watch(path) {
  const send = XMLHttpRequest.prototype.send;
  const isDrawn = () => document.querySelectorAll('[role=tablist] [role=tab]').length > 5;
  const look = () => {
    if (!isDrawn()) setTimeout(look);
    else {
      requestAnimationFrame(() =>
        setTimeout(() => {
          globalThis.opened = performance.now() - globalThis.answered;
        }),
      );
    }
  };
  XMLHttpRequest.prototype.send = function (...given) {
    this.addEventListener('readystatechange', () => {
      if (this.readyState !== 4 || !this.responseURL.includes(path) || globalThis.answered) return;
      globalThis.answered = performance.now();
      look();
    });
    return send.apply(this, given);
  };
}

const folder = 'dist/bench-home';
await build(['web'], { folder });
const site = await startSandbox({ webRoot: `${folder}/web` });
site.next('/mobile-api/v5/origin/getIntoAppAd', { body: { code: '0', data: {} }, always: true });
// Everything else has been drawn by then.
site.next(`/game-api/v5/${GAMES}`, { delay: 1500, always: true });
const browser = await chromium.launch({ executablePath: getBrowser() });
const times = [];
for (let visit = 0; visit < VISITS; visit += 1) {
  const context = await browser.newContext({
    viewport: { width: 375, height: 700 },
    hasTouch: true,
    isMobile: true,
  });
  const page = await context.newPage();
  await page.addInitScript(watch, GAMES);
  await page.goto(site.url);
  times.push(await (await page.waitForFunction(() => globalThis.opened, null, { polling: 500 })).jsonValue());
  await context.close();
}
await browser.close();
await site.close();
const median = times.toSorted((a, b) => a - b)[Math.floor(VISITS / 2)];
console.log(`the lobby opens ${median.toFixed(0)} ms after its games have come (at most ${LIMIT})`);
process.exitCode = median > LIMIT ? 1 : 0;
