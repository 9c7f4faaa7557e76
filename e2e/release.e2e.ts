/*
 * Checks how an app that is already open copes when its script files have vanished from the site.
 * Requests are intercepted in the browser, so the sandbox itself goes on serving the same build.
 * One test expects a single new start by the app itself, the other a button to try again.
 */
import assert from 'node:assert/strict';
import { describe, it } from 'node:test';
import type { Page } from 'playwright-core';
import { until, useSite } from './browser.ts';
import { openMine, signIn } from './signIn.ts';

const SCRIPTS = '**/_expo/static/js/web/*.js*';

/** The site has a newer build by now: its page names other files, and those that came late are gone. */
async function release(page: Page): Promise<() => number> {
  let starts = 0;
  await page.route(
    ({ pathname }) => pathname === '/',
    async (route) => {
      const served = await route.fetch();
      // Counts only real loads of the page; the app may also fetch the same address without
      // starting anew.
      if (route.request().isNavigationRequest()) starts += 1;
      // 'main.js"' becomes 'main.js?next"', so the page names addresses that the browser has not
      // loaded yet.
      await route.fulfill({ response: served, body: (await served.text()).replaceAll('.js"', '.js?next"') });
    },
  );
  // The count is read at each request: scripts are missing until the page has been loaded anew,
  // and served from then on.
  await page.route(SCRIPTS, (route) => (starts ? route.continue() : route.fulfill({ status: 404 })));
  return () => starts;
}

describe('a new release', () => {
  const site = useSite();

  it('is started once when a language of the old one is gone, also where the browser keeps nothing', async () => {
    const { page } = await site.visit();
    await page.addInitScript(() => {
      // Merely touching the storage throws, so the app cannot note there that it has already
      // restarted.
      Object.defineProperty(window, 'sessionStorage', {
        get() {
          throw new DOMException('refused', 'SecurityError');
        },
      });
    });
    await page.reload();
    await signIn(page);
    await openMine(page, /简体中文/);
    // Comes after the language page is open, so that what was needed until here has been loaded
    // and only later scripts are missing.
    const starts = await release(page);
    await page.getByText('English').last().click();
    await page.getByRole('button', { name: '确定' }).click();
    await until(() => starts() === 1);
    await page.getByRole('tab', { name: 'Home' }).waitFor();
    // Checked again once the new start has finished, as a second one could have followed the
    // first.
    assert.equal(starts(), 1);
  });

  it('leaves nobody before a black page', async () => {
    const { page } = await site.visit();
    await page.route(SCRIPTS, (route) => route.fulfill({ status: 404 }));
    await page.reload();
    await page.getByRole('button', { name: '重试' }).waitFor();
    // The scripts must be back before the button is pressed, or the new try would fail like the
    // first.
    await page.unroute(SCRIPTS);
    await page.getByRole('button', { name: '重试' }).click();
    await page.getByRole('tab', { name: '首页' }).waitFor();
  });
});
