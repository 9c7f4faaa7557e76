// How long pages take from the answer that they wait for to their content on the screen, all of it included. And how
// busy the lobby keeps the browser while nobody touches it.
import { chromium } from 'playwright-core';
import { keepQuiet } from '../e2e/keepQuiet.ts';
import { signIn } from '../e2e/signIn.ts';
import { startSandbox } from '../sandbox/startSandbox.ts';
import { getBrowser } from '../scripts/browser.mjs';
import { build } from '../scripts/build.mjs';

const VISITS = 9;
const LIMIT = 100;
/** Seconds: for what moves or comes by itself to end, and to look at the lobby at rest. */
const SETTLING = 6;
const REST = 15;

/** What each page waits for, and what it has at least once it is drawn. */
const pages = {
  lobby: {
    title: 'the lobby opens after its games have come',
    path: 'navigation/gameList',
    parts: '[role=tablist] [role=tab]',
    count: 6,
  },
  // With the methods of the first channel, which it asks for then.
  deposit: {
    title: 'the deposit page is drawn after its channels have come',
    path: 'depositOrigin/index',
    parts: '[role=radiogroup] [role=radio], input[aria-label="存款金额"]',
    count: 13,
  },
};

/** Runs in the page: notes when an answer has come and when what it brings has been painted. */
function watch(awaited) {
  const send = XMLHttpRequest.prototype.send;
  globalThis.times = {};
  const look = (name, since) => {
    const { parts, count } = awaited[name];
    if (document.querySelectorAll(parts).length < count) setTimeout(look, 0, name, since);
    else {
      requestAnimationFrame(() =>
        setTimeout(() => {
          globalThis.times[name] = performance.now() - since;
        }),
      );
    }
  };
  const answered = new Set();
  XMLHttpRequest.prototype.send = function (...given) {
    this.addEventListener('readystatechange', () => {
      if (this.readyState !== 4) return;
      for (const [name, { path }] of Object.entries(awaited)) {
        if (answered.has(name) || !this.responseURL.includes(path)) continue;
        answered.add(name);
        look(name, performance.now());
      }
    });
    return send.apply(this, given);
  };
}

/** The share of the time in which the page's own thread has something to do. */
async function busyAtRest(page) {
  const metrics = await page.context().newCDPSession(page);
  await metrics.send('Performance.enable', { timeDomain: 'threadTicks' });
  const worked = async () => {
    const found = (await metrics.send('Performance.getMetrics')).metrics;
    return found.find(({ name }) => name === 'TaskDuration').value;
  };
  await page.waitForTimeout(SETTLING * 1000);
  const before = await worked();
  await page.waitForTimeout(REST * 1000);
  return ((await worked()) - before) / REST;
}

const folder = 'dist/bench-home';
await build(['web'], { folder });
const site = await startSandbox({ webRoot: `${folder}/web` });
// Everything else has been drawn by then.
site.next('/game-api/v5/navigation/gameList', { delay: 1500, always: true });
keepQuiet(site);
const browser = await chromium.launch({ executablePath: getBrowser() });
const times = { lobby: [], deposit: [] };
let busy = 0;
for (let visit = 0; visit < VISITS; visit += 1) {
  const context = await browser.newContext({
    viewport: { width: 375, height: 700 },
    hasTouch: true,
    isMobile: true,
    locale: 'zh-CN',
  });
  const page = await context.newPage();
  await page.addInitScript(watch, pages);
  const note = async (name) => {
    const drawn = await page.waitForFunction((of) => globalThis.times[of], name, { polling: 500 });
    times[name].push(await drawn.jsonValue());
  };
  await page.goto(site.url);
  await note('lobby');
  if (!visit) busy = await busyAtRest(page);
  await signIn(page);
  await page.getByRole('tab', { name: '存款' }).click();
  await note('deposit');
  await context.close();
}
await browser.close();
await site.close();
for (const [name, found] of Object.entries(times)) {
  const median = found.toSorted((a, b) => a - b)[Math.floor(VISITS / 2)];
  console.log(`${pages[name].title}: ${median.toFixed(0)} ms (at most ${LIMIT})`);
  if (median > LIMIT) process.exitCode = 1;
}
console.log(`the lobby at rest is busy for ${(busy * 100).toFixed(1)} % of the time (less than 4)`);
if (busy >= 0.04) process.exitCode = 1;
