// How long pages take from the answer that they wait for to their content on the screen, all of it included; how long
// the deposit page takes to ask at its first opening, over a slow line; and how busy the lobby keeps the browser while
// nobody touches it.
import { chromium } from 'playwright-core';
import { keepQuiet } from '../e2e/keepQuiet.ts';
import { signIn } from '../e2e/signIn.ts';
import { startSandbox } from '../sandbox/startSandbox.ts';
import { getBrowser } from '../scripts/browser.mjs';
import { build } from '../scripts/build.mjs';

const VISITS = 9;
const LIMIT = 100;
/** Milliseconds from a slow line to the site: code that isn't there yet costs at least one of them. */
const SLOWNESS = 600;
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

/**
 * Runs in the page: notes when an answer has come and when what it brings has been painted, and how long after the last
 * press it was asked for.
 */
function watch(awaited) {
  const { open, send } = XMLHttpRequest.prototype;
  globalThis.times = {};
  globalThis.openings = {};
  let pressed = 0;
  addEventListener('click', () => (pressed = performance.now()), true);
  XMLHttpRequest.prototype.open = function (method, url, ...given) {
    for (const [name, { path }] of Object.entries(awaited)) {
      if (url.includes(path)) globalThis.openings[name] ??= performance.now() - pressed;
    }
    return open.call(this, method, url, ...given);
  };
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
const openings = [];
const busy = {};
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
  if (!visit) busy['the lobby'] = await busyAtRest(page);
  await signIn(page);
  if (!visit) {
    await page.getByRole('tab', { name: '电子' }).click();
    busy['the lobby on 电子'] = await busyAtRest(page);
  }
  const line = await context.newCDPSession(page);
  await line.send('Network.enable');
  const slow = (latency) =>
    line.send('Network.emulateNetworkConditions', {
      offline: false,
      latency,
      downloadThroughput: -1,
      uploadThroughput: -1,
    });
  await slow(SLOWNESS);
  await page.getByRole('tab', { name: '存款' }).click();
  openings.push(await (await page.waitForFunction(() => globalThis.openings.deposit)).jsonValue());
  await slow(0);
  await note('deposit');
  await context.close();
}
await browser.close();
await site.close();
const median = (found) => found.toSorted((a, b) => a - b)[Math.floor(VISITS / 2)];
const say = (what, found, limit, unit) => {
  console.log(`${what}: ${found.toFixed(unit === '%' ? 1 : 0)} ${unit} (at most ${limit})`);
  if (found > limit) process.exitCode = 1;
};
for (const [name, found] of Object.entries(times)) say(pages[name].title, median(found), LIMIT, 'ms');
say('the deposit page asks for its channels after its first press', median(openings), SLOWNESS, 'ms');
for (const [where, share] of Object.entries(busy)) say(`${where} at rest is busy`, share * 100, 4, '%');
