// The share of frames that the browser misses while a member scrolls through 2,000 games, and through 2,000 bets.
import { chromium } from 'playwright-core';
import { gamesOf, providers } from '../sandbox/content/games/catalogue.ts';
import { startSandbox } from '../sandbox/startSandbox.ts';
import { getBrowser } from '../scripts/browser.mjs';
import { build } from '../scripts/build.mjs';

const ROWS = 2000;
/** Points a second, as after a strong push. */
const SPEED = 3000;
/** Down to the last row and up again. */
const ROUNDS = [1, 1, 1, 1, -1, -1, -1, -1];

const known = providers.flatMap((provider) => gamesOf(provider));
const games = Array.from({ length: ROWS }, (_, index) => ({
  ...known[index % known.length],
  gameId: index + 1,
  name: `Game ${index + 1}`,
}));
const bets = games.map(({ gameId, name }) => ({
  id: gameId,
  url: '',
  apiName: 'Provider',
  gameName: name,
  betTime: Date.UTC(2026, 0, 1) - gameId * 60_000,
  singleAmount: '50.00',
  profitAmount: gameId % 3 ? '-50.00' : '120.00',
  orderState: 'settle',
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
  body: { code: '0', data: { casinoGames: games, page: { totalCount: ROWS } } },
});
site.next('/mobile-api/v5/mineOrigin/getBettingList', {
  body: { code: '0', data: { list: bets, totalSize: ROWS } },
});
const browser = await chromium.launch({ executablePath: getBrowser() });

/** `way`, in points, is at least a quarter of the list's height. */
async function measure(section, way) {
  const page = await browser.newPage({ viewport: { width: 375, height: 760 } });
  const input = await page.context().newCDPSession(page);
  await page.goto(`${site.url}?gallery=${section}`);
  await page.getByText('Game 1', { exact: true }).waitFor();
  // Closes the list of providers.
  if (section === 'games') await page.mouse.click(180, 700);
  await page.waitForTimeout(1000);
  const dropped = [];
  for (const [round, direction] of ROUNDS.entries()) {
    dropped.push(await scroll(page, input, way * direction));
    if (round === 3) await page.getByText(`Game ${ROWS}`, { exact: true }).waitFor({ timeout: 5000 });
  }
  await page.close();
  // Whatever else the machine does costs frames too: the middle of the rounds says what the app does.
  const [, , , lower, upper] = dropped.toSorted((a, b) => a - b);
  const share = (50 * (lower + upper)).toFixed(1);
  console.log(`scrolling  ${share} % of frames dropped with ${ROWS} ${section} (allowed: 5 %)`);
}

await measure('games', 16_000);
await measure('betting', 36_000);
await browser.close();
await site.close();
