/*
 * Drives the app with the keyboard and checks where the focus goes: inside the login dialog,
 * through the sign-in form and over the deposit tab. Each check looks at the page's active
 * element, which focused() turns into a name that can be compared or shown when a check fails.
 */
import assert from 'node:assert/strict';
import { afterEach, describe, it } from 'node:test';
import type { Page } from 'playwright-core';
import { until, useSite } from './browser.ts';
import { balance, openLogin, signIn } from './signIn.ts';

const SIGN_IN = '/mobile-api/v5/passport/login';

describe('the keyboard', () => {
  const site = useSite();
  afterEach(() => site.sandbox.reset());

  /** What the keyboard is at: the name of a control, or of the dialog as a whole. */
  const focused = (page: Page) =>
    page.evaluate(() => {
      const element = document.activeElement;
      // An empty label counts as none, so the placeholder is tried next and the element's text
      // last.
      const name = element?.getAttribute('aria-label') || element?.getAttribute('placeholder');
      return name || element?.textContent;
    });

  it('stays in a dialog, closes it, and is then where it was', async () => {
    const { page, complaints } = await site.visit();
    const opener = page.getByRole('button', { name: '登录', exact: true });
    await opener.focus();
    await page.keyboard.press('Enter');
    await page.getByRole('dialog', { name: '登录' }).waitFor();
    const stops = new Set<unknown>();
    // Twenty presses are far more than the four controls named below, so a focus that could slip
    // out after the last control would do so here.
    for (let stop = 0; stop < 20; stop += 1) {
      await page.keyboard.press('Tab');
      assert.ok(await page.evaluate(() => document.activeElement?.closest('[role=dialog]')?.role));
      stops.add(await focused(page));
    }
    for (const name of ['关闭', '请输入用户名', '请输入密码', '登录']) assert.ok(stops.has(name), name);
    await page.getByPlaceholder('请输入密码').focus();
    await page.keyboard.press('Escape');
    await page.getByRole('dialog').waitFor({ state: 'detached' });
    // The focus may return a moment after the dialog has gone, so it is asked for repeatedly.
    await until(async () => (await focused(page)) === '登录');
    assert.deepEqual(complaints, []);
  });

  it('signs in by the key that ends the last line, once, with fields that a password manager knows', async () => {
    const { page, complaints } = await site.visit();
    await openLogin(page);
    const kinds = (name: string) =>
      page.getByPlaceholder(name).evaluate((field: HTMLInputElement) => [field.type, field.autocomplete]);
    assert.deepEqual(await kinds('请输入用户名'), ['text', 'username']);
    assert.deepEqual(await kinds('请输入密码'), ['password', 'current-password']);
    await page.getByPlaceholder('请输入用户名').fill('demo88');
    await page.getByPlaceholder('请输入密码').fill('demo8888');
    await page.keyboard.press('Enter');
    // The second press comes without waiting for the first sign-in to end. Only one request may
    // reach the site.
    await page.keyboard.press('Enter');
    await balance(page).waitFor();
    assert.equal(site.sandbox.asked(SIGN_IN).length, 1);
    assert.deepEqual(complaints, []);
  });

  it('finds nothing of a tab that another covers', async () => {
    const { page } = await site.visit();
    await signIn(page);
    await page.getByRole('tab', { name: '存款', exact: true }).click();
    await page.getByRole('radio').first().waitFor();
    for (let stop = 0; stop < 40; stop += 1) {
      await page.keyboard.press('Tab');
      const isSeen = await page.evaluate(() => {
        const at = document.activeElement as HTMLElement;
        const { left, top, width, height } = at.getBoundingClientRect();
        // Looks at what lies on top in the middle of the focused element: one at left 20, top 300,
        // 100 wide and 40 high is probed at 70, 320. If neither of the two contains the other,
        // something covers it. The body, or a point outside the window, where nothing is found,
        // passes.
        const seen = document.elementFromPoint(left + width / 2, top + height / 2);
        return at === document.body || !seen || at.contains(seen) || seen.contains(at);
      });
      assert.ok(isSeen, String(await focused(page)));
    }
  });
});
