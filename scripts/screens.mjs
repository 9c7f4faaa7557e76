// Pictures of the sandbox site's screens in many looks, side by side, for `npm run gallery -- --screen …`.
import { mkdirSync } from 'node:fs';
import sharp from 'sharp';
import { keepQuiet } from '../e2e/keepQuiet.ts';
import { balance, openLogin, openMine, passLogin } from '../e2e/signIn.ts';
import { startSandbox } from '../sandbox/startSandbox.ts';
import { build, SANDBOX_SETTINGS } from './build.mjs';

const tab = (page, name) => page.getByRole('tab', { name, exact: true }).last().click();
const press = (page, name) => page.getByRole('button', { name, exact: true }).last().click();

/** The way to each screen from the lobby. The app speaks Chinese; a member is in, but for `signIn`. */
const ROADS = {
  signIn: openLogin,
  lobby: async () => {},
  slots: (page) => tab(page, '电子'),
  games: async (page) => {
    await tab(page, '电子');
    await press(page, '丘鼓');
  },
  menu: (page) => balance(page).click(),
  // Some operators' members top up.
  deposit: (page) => tab(page, /^(存款|充值)$/),
  assets: (page) => openMine(page, '资金账户'),
  withdrawal: (page) => openMine(page, '立即提现'),
  promotions: (page) => tab(page, '优惠'),
  service: (page) => tab(page, '客服'),
  mine: (page) => openMine(page),
  vip: (page) => openMine(page, 'VIP权益'),
  records: (page) => openMine(page, '资金记录'),
  bets: (page) => openMine(page, '投注记录'),
  inbox: (page) => openMine(page, /收件箱/),
  security: (page) => openMine(page, '安全中心'),
  referral: (page) => openMine(page, /全民推广|推荐好友/),
};
export const SCREENS = Object.keys(ROADS);

const LABEL = 24;
const COLUMNS = 9;
/** A member can be signed in once only: each look drawn at a time has a site of its own, which needs Linux' addresses. */
const SITES =
  process.platform === 'linux' ? ['127.8.0.1', '127.8.0.2', '127.8.0.3', '127.8.0.4'] : ['127.0.0.1'];

/** What lies over the tabs is left by the back button, as a member would. */
async function backToLobby(page) {
  for (let tries = 0; tries < 4; tries += 1) {
    const home = page.getByRole('tab', { name: '首页', exact: true });
    const isFree = await home.click({ timeout: 1500, trial: true }).then(
      () => true,
      () => false,
    );
    if (isFree) return home.click();
    await page.goBack();
    await page.waitForTimeout(600);
  }
  throw new Error('The lobby can not be reached');
}

async function picturesOf(browser, url, theme, { screens, width, height }) {
  const context = await browser.newContext({
    viewport: { width, height },
    hasTouch: true,
    isMobile: true,
    locale: 'zh-CN',
  });
  context.setDefaultTimeout(20_000);
  const page = await context.newPage();
  page.on('pageerror', (error) => console.log(`${theme}: ${error}`));
  const pictures = {};
  await page.goto(`${url}?theme=${theme}`);
  await page.getByRole('tab', { name: '首页' }).waitFor();
  let isIn = false;
  for (const screen of screens) {
    try {
      await backToLobby(page);
      if (screen !== 'signIn' && !isIn) {
        await openLogin(page);
        await passLogin(page, 'demo88', 'demo8888');
        isIn = true;
      }
      await ROADS[screen](page);
      await page.waitForTimeout(1500);
    } catch (fault) {
      console.log(`${theme}, ${screen}: ${String(fault).split('\n')[0]}`);
    }
    pictures[screen] = await page.screenshot();
  }
  await context.close();
  return pictures;
}

/** One picture of up to `COLUMNS` looks, each under its name. */
async function sheetOf(file, looks, width, height) {
  const label = (text) =>
    Buffer.from(
      `<svg width="${width}" height="${LABEL}"><text x="4" y="18" font-size="16">${text}</text></svg>`,
    );
  const cells = looks.flatMap(([theme, picture], column) => [
    { input: label(theme), left: column * (width + 8), top: 0 },
    { input: picture, left: column * (width + 8), top: LABEL },
  ]);
  await sharp({
    create: { width: looks.length * (width + 8), height: height + LABEL, channels: 3, background: '#fff' },
  })
    .composite(cells)
    .png()
    .toFile(file);
  console.log(file);
}

export async function drawScreens(browser, { themes, screens, width, height = 667 }) {
  const folder = 'dist/looks';
  await build(['web'], { folder, settings: { ...SANDBOX_SETTINGS, EXPO_PUBLIC_THEME: '*' } });
  const found = new Map();
  const waiting = [...themes];
  await Promise.all(
    SITES.map(async (host) => {
      const site = await startSandbox({ webRoot: `${folder}/web`, host });
      keepQuiet(site);
      // Its tab would take the place of customer service.
      site.state.switches.infoHallSwitch = { open: 0 };
      for (let theme = waiting.shift(); theme; theme = waiting.shift()) {
        found.set(theme, await picturesOf(browser, site.url, theme, { screens, width, height }));
      }
      await site.close();
    }),
  );
  mkdirSync('dist/gallery', { recursive: true });
  for (const screen of screens) {
    for (let first = 0; first < themes.length; first += COLUMNS) {
      const looks = themes.slice(first, first + COLUMNS).map((theme) => [theme, found.get(theme)[screen]]);
      const file = `dist/gallery/${screen}-${width}-${String(first / COLUMNS + 1).padStart(2, '0')}.png`;
      await sheetOf(file, looks, width, height);
    }
  }
}
