import assert from 'node:assert/strict';
import { after, afterEach, before } from 'node:test';
import { type Browser, type BrowserContext, chromium, type Page } from 'playwright-core';
import { type Sandbox, startSandbox } from '../sandbox/startSandbox.ts';
import { getBrowser } from '../scripts/browser.mjs';
import { SANDBOX_BUILD } from '../scripts/build.mjs';
import { noteTextsOf } from './glimpses.ts';
import { keepQuiet } from './keepQuiet.ts';
import { barrierIn, lookAtScreen, watchScreensOf } from './screenCheck.ts';

/** The app on a phone-sized page, with what went wrong on it. */
export interface Visit {
  page: Page;
  /** Errors and warnings of the console, and failures of scripts. */
  complaints: string[];
}

interface VisitOptions {
  path?: string;
  /** By the advertisement at the start and by what pops up over the lobby. */
  isGreeted?: boolean;
}

/** On Linux each test file has a loopback address of its own, so that files run side by side on one port. */
const ownHost =
  process.platform === 'linux' ? `127.9.${(process.pid >> 8) & 255}.${process.pid & 255}` : '127.0.0.1';

/** For whatever is awaited: a machine that does much else takes its time. */
export const PATIENCE = 120_000;

/** A small phone of a member who reads Chinese. */
export const PHONE = {
  viewport: { width: 375, height: 667 },
  hasTouch: true,
  isMobile: true,
  locale: 'zh-CN',
};

/** Warnings of the browser about what is as it should be. */
const EXPECTED = [
  // It says so of a busy machine, too.
  'preloaded using link preload but not used',
  // The site's own pages, which are trusted like the app. What they lead to still can't take its place.
  'An iframe which has both allow-scripts and allow-same-origin',
];

interface SiteOptions {
  webRoot?: string;
  host?: string;
  /** The app finds its site on 8787 only; the gallery asks for none. */
  port?: number;
  /** The tab for sports information; with it the lobby and customer service stand elsewhere. */
  hasSquare?: boolean;
}

/**
 * One site and one browser for a file's tests; every visit is a fresh phone. A test fails, too, if it comes to a screen
 * that not everybody can use.
 */
export function useSite({
  webRoot = SANDBOX_BUILD,
  host = ownHost,
  port,
  hasSquare = false,
}: SiteOptions = {}) {
  const site = {} as { sandbox: Sandbox; visit(options?: VisitOptions): Promise<Visit> };
  let browser: Browser | undefined;
  let phones: BrowserContext[] = [];
  let barriers: string[] = [];
  before(async () => {
    browser = await chromium.launch({ executablePath: getBrowser() });
    site.sandbox = await startSandbox({ webRoot, host, port });
    site.visit = async ({ path = '/', isGreeted = false } = {}) => {
      if (!isGreeted) keepQuiet(site.sandbox);
      site.sandbox.state.switches.infoHallSwitch = { open: Number(hasSquare) };
      const context = await (browser as Browser).newContext(PHONE);
      context.setDefaultTimeout(PATIENCE);
      phones.push(context);
      const page = await context.newPage();
      const complaints: string[] = [];
      await watchScreensOf(page);
      await noteTextsOf(context);
      page.on('console', (message) => {
        const barrier = barrierIn(message.text());
        if (barrier) return void barriers.push(barrier);
        if (!['error', 'warning'].includes(message.type())) return;
        if (!EXPECTED.some((part) => message.text().includes(part))) complaints.push(message.text());
      });
      page.on('pageerror', (error) => complaints.push(String(error)));
      await page.goto(new URL(path, site.sandbox.url).href);
      return { page, complaints };
    };
  });
  // A phone of an earlier test would go on asking, and take answers that were set for the next.
  afterEach(async () => {
    const [left, found] = [phones, barriers];
    [phones, barriers] = [[], []];
    await Promise.all(left.flatMap((phone) => phone.pages()).map(lookAtScreen));
    await Promise.all(left.map((phone) => phone.close()));
    assert.deepEqual(found, []);
  });
  after(async () => {
    await browser?.close();
    await site.sandbox?.close();
  });
  return site;
}

/** Waits for something that the site knows and no page shows. */
export async function until(condition: () => unknown): Promise<void> {
  for (const end = Date.now() + PATIENCE; !(await condition()); ) {
    assert.ok(Date.now() < end, `never came true: ${condition}`);
    await new Promise((done) => setTimeout(done, 50));
  }
}
