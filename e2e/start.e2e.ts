/*
 * Drives a browser through the opening of the app against a sandbox site: finding a line, sitting
 * out or skipping the advertisement and reaching the main screen, along with ways in which this
 * can fail. Tests prepare odd answers with `site.sandbox.next` before the step that asks for them,
 * because the app starts calling as soon as it opens. Arrival means that the lobby tab is visible.
 * The reset after each test keeps prepared answers from reaching the next one.
 */
import assert from 'node:assert/strict';
import { afterEach, describe, it } from 'node:test';
import type { Page } from 'playwright-core';
import { until, useSite } from './browser.ts';
import { glimpse } from './glimpses.ts';

const LINES = '/boss-api/app/line';
const MAIN_INDEX = '/mobile-api/v5/origin/mainIndex';
const ADVERTISEMENT = '/mobile-api/v5/origin/getIntoAppAd';

/** A site that has been reset has a square, and another name for the lobby. */
const lobby = (page: Page) => page.getByRole('tab', { name: /^(首页|游戏)$/ });
const arrived = (page: Page) => lobby(page).waitFor();

describe('starting the app', () => {
  const site = useSite();
  const ownAddress = () => new URL(site.sandbox.url).hostname;
  afterEach(() => site.sandbox.reset());

  it('chooses a line, shows the advertisement with its countdown and arrives at the main screen', async () => {
    const { page, complaints } = await site.visit({ path: '/__checkDo', isGreeted: true });
    // Else the bar may be gone before anybody looks.
    site.sandbox.next(LINES, { delay: 3000 });
    // The default would return only after the load event, when the progress bar and the first
    // seconds of the countdown might already be over.
    await page.goto(site.sandbox.url, { waitUntil: 'commit' });
    await page.getByRole('progressbar').waitFor();
    await glimpse(page, '正在为您获取线路，请稍候...');
    await glimpse(page, '3后跳过');
    await glimpse(page, '1后跳过');
    await arrived(page);
    assert.deepEqual(complaints, []);
  });

  it('skips the advertisement, and opens the main screen once', async () => {
    const { page } = await site.visit({ isGreeted: true });
    // Pressed as soon as it is drawn: the last second is short for a hand that has to come first.
    await page.waitForFunction(() => {
      // This is polled inside the page until it returns something truthy. Finding and pressing
      // happen in one go there, so the button can't vanish in between, and returning it ends the
      // polling.
      const skip = [...document.querySelectorAll<HTMLElement>('[role=button]')];
      const last = skip.find(({ textContent }) => textContent === '0后跳过');
      last?.click();
      return last;
    });
    await arrived(page);
    // `count` doesn't wait, so a second opening, say from a countdown that ran on after the press,
    // gets time to show first.
    await page.waitForTimeout(2500);
    assert.equal(await lobby(page).count(), 1);
  });

  it('passes over a dead line to the next one', async () => {
    // The first address lies in a range reserved for documentation, where no host answers, so
    // arriving shows that the second was tried.
    site.sandbox.next(LINES, { body: { ips: ['192.0.2.1', ownAddress()], domain: 'sandbox.test' } });
    const { page } = await site.visit();
    await arrived(page);
  });

  it('leaves a line that answers probes but not the site', async () => {
    // The same address written as one number counts as another line.
    const asNumber = String(
      ownAddress()
        .split('.')
        .reduce((sum, part) => sum * 256 + Number(part), 0),
    );
    // Each part is added after multiplying the sum by 256: parts 1, 2, 3 and 4 give 258, 66051 and
    // then 16909060. A browser takes such a number for the same host, though the text differs.
    site.sandbox.next(LINES, { body: { ips: [ownAddress(), asNumber], domain: 'sandbox.test' } });
    site.sandbox.next(MAIN_INDEX, { status: 500 });
    const { page } = await site.visit();
    await arrived(page);
  });

  it('says so when no line works, and recovers by Retry once the site is back', async () => {
    site.sandbox.next('/__checkDo', { cut: true, always: true });
    const { page } = await site.visit();
    await page.getByText('查看详情').click();
    await page.getByText('线路检测失败', { exact: true }).waitFor();
    await page.getByText('关闭').click();
    // Has to come before the press, or the new probes would be cut as well.
    site.sandbox.reset();
    await page.getByText('点击重试').click();
    await arrived(page);
  });

  it('offers to try again when its own code does not arrive, on a newer page if the site has one', async () => {
    const { page } = await site.visit();
    await arrived(page);
    await page.evaluate(() => localStorage.setItem('kept', 'yes'));
    const phone = page.context();
    let pages = 0;
    let loaded = 0;
    page.on('load', () => {
      loaded += 1;
    });
    await phone.route('**/MainScreen-*.js', (route) => route.abort());
    await phone.route('**/', async (route) => {
      const isOpening = route.request().resourceType() === 'document';
      if (isOpening) pages += 1;
      const answer = await route.fetch();
      const text = await answer.text();
      // A navigation gets the true page. Other requests for it see a changed script name,
      // `/index-abc` becoming `/index-newer-abc`, and so take the page for a newer one.
      await route.fulfill({ body: isOpening ? text : text.replace('/index-', '/index-newer-') });
    });
    await page.reload();
    // The page that gives up may say so too, for as long as the newer one takes to come.
    await until(() => loaded === 2);
    await page.getByText('查看详情').waitFor();
    // One page for the reload and one in the hope of newer code; a third would mean that the app
    // goes on reloading itself.
    assert.equal(pages, 2);
    await phone.unrouteAll();
    await page.getByText('点击重试').click();
    await arrived(page);
    assert.equal(await page.evaluate(() => localStorage.getItem('kept')), 'yes');
  });

  it('offers to try again, or to go back, when a page’s code does not arrive', async () => {
    const { page } = await site.visit();
    await arrived(page);
    await page.context().route('**/RegisterPage-*.js', (route) => route.abort());
    await page.getByRole('button', { name: '注册', exact: true }).first().click();
    await page.getByRole('button', { name: '重试' }).waitFor();
    await page.context().unrouteAll();
    await page.getByRole('button', { name: '重试' }).click();
    await page.getByPlaceholder('4-15位数字和字母').waitFor();
  });

  const maintenance = {
    'in the body of the advertisement': [ADVERTISEMENT, { body: { code: '607' } }],
    'as the status of any call': [MAIN_INDEX, { status: 607 }],
  } as const;
  for (const [where, [path, answer]] of Object.entries(maintenance)) {
    it(`shows the maintenance page when told so ${where}`, async () => {
      site.sandbox.next(path, answer);
      const { page } = await site.visit();
      await page.frameLocator('iframe').getByText('维护').first().waitFor();
      // Gives the app time to move on wrongly, as `isVisible` answers at once.
      await page.waitForTimeout(3000);
      assert.equal(await lobby(page).isVisible(), false);
    });
  }
});
