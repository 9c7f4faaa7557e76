// Takes pictures of the gallery: npm run gallery -- [--theme black] [--section colours] [--width 375] [--lang en-US]
// With `--screen lobby` it takes the sandbox site's own screens instead, in all looks or in those named, on sheets.
// Every option may be given several times; without sections all are taken. The pictures land in dist/gallery.
import { mkdirSync, readFileSync } from 'node:fs';
import { parseArgs } from 'node:util';
import { chromium } from 'playwright-core';
import { startSandbox } from '../sandbox/startSandbox.ts';
import { getBrowser } from './browser.mjs';
import { build } from './build.mjs';
import { drawScreens, SCREENS } from './screens.mjs';

const many = { type: 'string', multiple: true };
const { values } = parseArgs({
  options: {
    theme: many,
    section: many,
    screen: many,
    width: many,
    lang: { type: 'string', default: 'zh-CN' },
  },
});
const { theme: themes = ['black'], section, screen: screens, width: widths = ['375'], lang } = values;
const unknown = screens?.find((name) => !SCREENS.includes(name));
if (unknown) throw new Error(`No screen is called "${unknown}". There are: ${SCREENS.join(', ')}`);

const browser = await chromium.launch({ executablePath: getBrowser() });
if (screens) {
  const all = Object.keys(JSON.parse(readFileSync('src/theme/themeRegistry.json', 'utf8')));
  for (const width of widths) {
    await drawScreens(browser, { themes: values.theme ?? all, screens, width: Number(width) });
  }
  await browser.close();
  process.exit();
}
mkdirSync('dist/gallery', { recursive: true });
for (const theme of themes) {
  const folder = `dist/gallery/${theme}`;
  await build(['web'], { folder, settings: { EXPO_PUBLIC_GALLERY: '1', EXPO_PUBLIC_THEME: theme } });
  const site = await startSandbox({ webRoot: `${folder}/web`, port: 0 });
  for (const width of widths) {
    const page = await browser.newPage({
      viewport: { width: Number(width), height: 1400 },
      deviceScaleFactor: 2,
    });
    page.on('console', (message) => console.log(`${theme} ${width}: ${message.type()} ${message.text()}`));
    page.on('pageerror', (error) => console.log(`${theme} ${width}: ${error}`));
    const open = async (name) => {
      await page.goto(`${site.url}?gallery=${name}&lang=${lang}`);
      await page.getByRole('tab').first().waitFor();
      await page.waitForTimeout(900);
    };
    await open('');
    const names = section ?? (await page.getByRole('tab').allInnerTexts());
    for (const name of names) {
      await open(name);
      const file = `dist/gallery/${theme}-${name}-${width}.png`;
      await page.screenshot({ path: file });
      console.log(file);
    }
    await page.close();
  }
  await site.close();
}
await browser.close();
