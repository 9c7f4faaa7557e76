// The share of frames that the browser misses while a member scrolls through a lobby with 2,000 games.
import { chromium } from 'playwright-core';
import { gamesOf, providers } from '../sandbox/content/games/catalogue.ts';
import { startSandbox } from '../sandbox/startSandbox.ts';
import { getBrowser } from '../scripts/browser.mjs';
import { build } from '../scripts/build.mjs';

const GAMES = 2000;
/** Points a second, as after a strong push. */
const SPEED = 3000;
/** Down to the last game and up again, in points. */
const WAYS = [14_000, 14_000, 14_000, 14_000, -14_000, -14_000, -14_000, -14_000];

const known = providers.flatMap((provider) => gamesOf(provider));
const games = Array.from({ length: GAMES }, (_, index) => ({
  ...known[index % known.length],
  gameId: index + 1,
  name: `Game ${index + 1}`,
}));

/** Notes when frames are drawn; a gap in their times is one that was missed. */
async function scroll(page, input, way) {
  await page.evaluate(() => {
    globalThis.frames = [];
    const note = (time) => {
      globalThis.frames.push(time);
      globalThis.noting = requestAnimationFrame(note);
    };
    globalThis.noting = requestAnimationFrame(note);
  });
  await input.send('Input.synthesizeScrollGesture', {
    x: 180,
    y: 500,
    yDistance: -way,
    speed: SPEED,
    gestureSourceType: 'mouse',
  });
  const times = await page.evaluate(() => {
    cancelAnimationFrame(globalThis.noting);
    return globalThis.frames;
  });
  const gaps = times.slice(1).map((time, index) => Math.round(((time - times[index]) * 60) / 1000));
  const all = gaps.reduce((sum, gap) => sum + Math.max(1, gap), 0);
  return 1 - gaps.length / all;
}

const folder = 'dist/bench';
// The gallery opens the lobby without a way through the rest of the app.
await build(['web'], { folder, settings: { EXPO_PUBLIC_GALLERY: '1' } });
const site = await startSandbox({ webRoot: `${folder}/web`, port: 0 });
site.next('/game-api/v5/origin/getCasinoGame', {
  body: { code: '0', data: { casinoGames: games, page: { totalCount: GAMES } } },
});
const browser = await chromium.launch({ executablePath: getBrowser() });
const page = await browser.newPage({ viewport: { width: 375, height: 760 } });
const input = await page.context().newCDPSession(page);
await page.goto(`${site.url}?gallery=games`);
await page.getByText('Game 1', { exact: true }).waitFor();
// Closes the list of providers.
await page.mouse.click(180, 700);
await page.waitForTimeout(1000);

const dropped = [];
for (const [round, way] of WAYS.entries()) {
  dropped.push(await scroll(page, input, way));
  if (round === 3) await page.getByText(`Game ${GAMES}`, { exact: true }).waitFor({ timeout: 5000 });
}
await browser.close();
await site.close();

// Whatever else the machine does costs frames too: the middle of the rounds says what the app does.
const [, , , lower, upper] = dropped.toSorted((a, b) => a - b);
console.log(
  `scrolling  ${(50 * (lower + upper)).toFixed(1)} % of frames dropped with ${GAMES} games (allowed: 5 %)`,
);
