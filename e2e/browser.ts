import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { after, before } from 'node:test';
import { type Browser, chromium, type Page } from 'playwright-core';
import { type Sandbox, startSandbox } from '../sandbox/startSandbox.ts';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'microsoft-edge'];
const PLACES = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  'C:\\Program Files\\Google\\Chrome\\Application\\chrome.exe',
  'C:\\Program Files (x86)\\Microsoft\\Edge\\Application\\msedge.exe',
];

export function findBrowser(): string | undefined {
  if (process.env.CHROMIUM_PATH) return process.env.CHROMIUM_PATH;
  const folders = (process.env.PATH ?? '').split(delimiter);
  return [...folders.flatMap((folder: string) => NAMES.map((name) => join(folder, name))), ...PLACES].find(
    existsSync,
  );
}

const executablePath = findBrowser();

/** Without a browser on the machine the tests can't run; CI must have one. */
export const skip =
  !executablePath && !process.env.CI ? 'no Chromium, Chrome or Edge found: set CHROMIUM_PATH' : false;

/** The app on a phone-sized page, with what went wrong on it. */
export interface Visit {
  page: Page;
  /** Errors and warnings of the console, and failures of scripts. */
  complaints: string[];
}

/** One site and one browser for a file's tests; every visit is a fresh phone. */
export function useSite(webRoot = 'dist/web') {
  const site = {} as { sandbox: Sandbox; visit(path?: string): Promise<Visit> };
  let browser: Browser | undefined;
  before(async () => {
    if (skip) return;
    site.sandbox = await startSandbox({ webRoot });
    browser = await chromium.launch({ executablePath });
    site.visit = async (path = '/') => {
      const phone = {
        viewport: { width: 375, height: 667 },
        hasTouch: true,
        isMobile: true,
        locale: 'zh-CN',
      };
      const context = await (browser as Browser).newContext(phone);
      const page = await context.newPage();
      const complaints: string[] = [];
      page.on('console', (message) => {
        if (['error', 'warning'].includes(message.type())) complaints.push(message.text());
      });
      page.on('pageerror', (error) => complaints.push(String(error)));
      await page.goto(new URL(path, site.sandbox.url).href);
      return { page, complaints };
    };
  });
  after(async () => {
    await browser?.close();
    await site.sandbox?.close();
  });
  return site;
}
