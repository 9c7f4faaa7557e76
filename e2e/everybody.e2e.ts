/*
 * Checks the lobby under conditions that differ from the usual phone: turned sideways, on a desk,
 * with reduced movement, with small buttons and with enlarged letters. The tests measure boxes on
 * the screen rather than styles, mostly those of the first banner and of the sign-in button. Where
 * layout follows an event with some delay, they poll or wait until it has settled.
 */
import assert from 'node:assert/strict';
import { afterEach, describe, it } from 'node:test';
import { isDeepStrictEqual } from 'node:util';
import type { Page } from 'playwright-core';
import { until, useSite } from './browser.ts';
import { atRest } from './signIn.ts';

describe('the lobby in a browser, for everybody', () => {
  const site = useSite();
  afterEach(() => site.sandbox.reset());

  const banner = (page: Page) => page.getByRole('link', { name: '优惠 1' }).first();
  const signIn = (page: Page) => page.getByRole('button', { name: '登录', exact: true });

  it('is as wide as the phone, even if it was opened sideways', async () => {
    const { page } = await site.visit();
    const phone = await page.context().newCDPSession(page);
    // Page and screen get separate sizes: turn(667, 375) leaves a page of 667 by 320 on a screen
    // of 667 by 375.
    const turn = (width: number, height: number) =>
      phone.send('Emulation.setDeviceMetricsOverride', {
        width,
        // The browser's own bars take their part.
        height: height - 55,
        screenWidth: width,
        screenHeight: height,
        deviceScaleFactor: 2,
        mobile: true,
      });
    await turn(667, 375);
    // The reload makes the app start while sideways. Turning upright only afterwards shows whether
    // it holds on to the first width.
    await page.reload();
    await banner(page).waitFor();
    await turn(375, 667);
    await until(async () => (await banner(page).boundingBox())?.width === 375);
  });

  it('is as wide as a phone on a desk, even if its window was opened low', async () => {
    const { page: phone } = await site.visit();
    // A page made from the browser itself gets a context of its own, without the phone's settings.
    // It isn't among the phones that are closed after each test, so this test closes it, and does
    // so before the assertion that may fail.
    const desk = await phone
      .context()
      .browser()
      ?.newPage({ viewport: { width: 960, height: 450 } });
    assert.ok(desk);
    await desk.goto(phone.url());
    await banner(desk).waitFor();
    await desk.setViewportSize({ width: 1280, height: 800 });
    const place = await banner(desk).boundingBox();
    await desk.context().close();
    // The app is a column 430 wide in the middle of the window: (1280 - 430) / 2 = 425.
    assert.deepEqual([place?.x, place?.width], [425, 430]);
  });

  it('holds its banners still for whoever wants no movement', async () => {
    const { page } = await site.visit();
    const place = () => banner(page).boundingBox();
    await banner(page).waitFor();
    await page.emulateMedia({ reducedMotion: 'reduce' });
    await page.waitForFunction(() => matchMedia('(prefers-reduced-motion: reduce)').matches);
    await page.waitForTimeout(500);
    let before: Awaited<ReturnType<typeof place>> = null;
    // Ends when two readings in a row, some 50 ms apart, are equal, so that a slide already under
    // way can finish before the banner is held to its place.
    await until(async () => {
      const last = before;
      before = await place();
      return isDeepStrictEqual(before, last);
    });
    await page.waitForTimeout(4500);
    assert.deepEqual(await place(), before);
  });

  it('can be touched beside its small buttons, tells its language, and colours the phone’s bars', async () => {
    const { page } = await site.visit();
    await atRest(signIn(page));
    const { x, y, width, height } = (await signIn(page).boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
    assert.ok(height < 30, 'it is drawn as small as ever');
    assert.equal(await page.locator('html').getAttribute('lang'), 'zh-CN');
    assert.equal(await page.locator('meta[name=theme-color]').getAttribute('content'), '#1c1f29');
    // The button is less than 30 high, so its edge lies less than 15 from the middle. A click 21
    // below the middle lands at least 6 outside it and must still open the sign-in.
    await page.mouse.click(x + width / 2, y + height / 2 + 21);
    await page.getByPlaceholder('请输入用户名').waitFor();
  });

  it('shows its ways in whole when letters are twice as big', async () => {
    const { page } = await site.visit();
    const text = signIn(page).getByText('登录');
    await text.waitFor();
    await page.evaluate(() => {
      for (const word of document.querySelectorAll<HTMLElement>('[role=button] > [dir=auto]')) {
        // Each word is doubled from its own computed size, 14px becoming 28px, while the button
        // around it is left as it is.
        word.style.fontSize = `${2 * Number.parseFloat(getComputedStyle(word).fontSize)}px`;
      }
    });
    const [inside, around] = [await text.boundingBox(), await signIn(page).boundingBox()];
    // The height shows that the letters did grow. Without that the checks below would pass on text
    // of the usual size.
    assert.ok(inside && around && inside.height > 25);
    assert.ok(inside.y >= around.y && inside.y + inside.height <= around.y + around.height);
    // Text that is cut off at the side has a scroll width beyond its client width, which its box
    // alone wouldn't tell.
    assert.ok(await text.evaluate((word) => word.scrollWidth <= word.clientWidth));
  });
});
