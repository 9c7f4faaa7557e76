import assert from 'node:assert/strict';
import { afterEach, describe, it } from 'node:test';
import type { Page } from 'playwright-core';
import { happenings } from '../sandbox/pages/happenings.ts';
import type { Member } from '../sandbox/state/Members.ts';
import { skip, until, useSite } from './browser.ts';
import { balance, passLogin, signIn } from './signIn.ts';

const LINES = '/boss-api/app/line';
const MAIN_INDEX = '/mobile-api/v5/origin/mainIndex';
const ADVERTISEMENT = '/mobile-api/v5/origin/getIntoAppAd';

const lobby = (page: Page) => page.getByRole('tab', { name: '首页' });
const arrived = (page: Page) => lobby(page).waitFor();

/** Draws a finger down the middle of the page, as whoever wants to see it anew. */
async function pullDown(page: Page): Promise<void> {
  const phone = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
    phone.send('Input.dispatchTouchEvent', { type, touchPoints: y === undefined ? [] : [{ x: 187, y }] });
  await touch('touchStart', 200);
  for (let y = 220; y <= 440; y += 20) await touch('touchMove', y);
  await touch('touchEnd');
}

describe('starting the app', { skip }, () => {
  const site = useSite();
  const ownAddress = () => new URL(site.sandbox.url).hostname;
  afterEach(() => site.sandbox.reset());

  it('chooses a line, shows the advertisement with its countdown and arrives at the main screen', async () => {
    const { page, complaints } = await site.visit({ isGreeted: true });
    await page.getByText(/正在为您获取线路，请稍候...|线路检测成功，正在进入中.../).waitFor();
    await page.getByRole('progressbar').waitFor();
    await page.getByText('3后跳过').waitFor();
    await page.getByText('1后跳过').waitFor();
    await arrived(page);
    assert.deepEqual(complaints, []);
  });

  it('skips the advertisement, and opens the main screen once', async () => {
    const { page } = await site.visit({ isGreeted: true });
    // Pressed at once: the last second is short for a hand that first looks whether the button stands still.
    await page.getByText('0后跳过').dispatchEvent('click');
    await arrived(page);
    await page.waitForTimeout(2500);
    assert.equal(await lobby(page).count(), 1);
  });

  it('passes over a dead line to the next one', async () => {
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
    site.sandbox.next(LINES, { body: { ips: [ownAddress(), asNumber], domain: 'sandbox.test' } });
    site.sandbox.next(MAIN_INDEX, { status: 500 });
    const { page } = await site.visit();
    await arrived(page);
  });

  it('says so when no line works, and recovers by Retry once the site is back', async () => {
    site.sandbox.next('/__checkDo', { cut: true, always: true });
    const { page } = await site.visit();
    await page.getByText('查看详情').click({ timeout: 60_000 });
    await page.getByText('线路检测失败', { exact: true }).waitFor();
    await page.getByText('关闭').click();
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
    await phone.route('**/MainScreen-*.js', (route) => route.abort());
    await phone.route('**/', async (route) => {
      const isOpening = route.request().resourceType() === 'document';
      if (isOpening) pages += 1;
      const answer = await route.fetch();
      const text = await answer.text();
      await route.fulfill({ body: isOpening ? text : text.replace('/index-', '/index-newer-') });
    });
    await page.reload();
    await page.getByText('查看详情').waitFor();
    assert.equal(pages, 2);
    await phone.unrouteAll();
    await page.getByText('点击重试').click();
    await arrived(page);
    assert.equal(await page.evaluate(() => localStorage.getItem('kept')), 'yes');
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
      await page.waitForTimeout(3000);
      assert.equal(await lobby(page).isVisible(), false);
    });
  }
});

describe('the end of a session', { skip }, () => {
  const site = useSite();
  afterEach(() => site.sandbox.reset());

  const vocabularies = {
    'an HTTP status': { status: 600 },
    'a body code': { body: { code: '1001', message: '请先登录' } },
    'the report of another device': { status: 606, body: { message: '您的账号在其他设备登录' } },
  };
  for (const [name, answer] of Object.entries(vocabularies)) {
    it(`lands on the login route exactly once after ${name}`, async () => {
      const { page } = await site.visit();
      await arrived(page);
      // The three calls of a refresh are refused together.
      for (const call of ['mainIndex', 'getCarouse', 'getAnnouncement']) {
        site.sandbox.next(`/mobile-api/v5/origin/${call}`, answer);
      }
      await pullDown(page);
      const login = page.getByPlaceholder('请输入用户名');
      await login.waitFor();
      await page.waitForTimeout(1000);
      assert.equal(await login.count(), 1);
      await page.getByRole('button', { name: '关闭' }).last().click();
      await arrived(page);
      assert.equal(await login.count(), 0);
    });
  }

  it('takes an open question away, and so does the maintenance page', async () => {
    const { state } = site.sandbox;
    const member = state.members.named('demo88') as Member;
    const { page } = await site.visit();
    const question = page.getByText('是否要退出呢?');
    const menu = page.getByRole('dialog').filter({ hasText: '欢迎回来' });
    const ask = async () => {
      await menu.getByText('退出').click();
      await question.waitFor();
    };
    await signIn(page);
    await until(() => state.pushes.send(member) > 0);
    await balance(page).click();
    await ask();
    happenings.otherDevice?.run(state, member);
    await question.waitFor({ state: 'detached' });
    await passLogin(page, 'demo88', 'demo8888');

    site.sandbox.next('/game-api/v5/mineOrigin/recovery', { status: 607, delay: 1500 });
    await balance(page).click();
    await menu.getByText('一键回收').click();
    await ask();
    await page.frameLocator('iframe').getByText('维护').first().waitFor();
    assert.equal(await question.count(), 0);
  });
});
