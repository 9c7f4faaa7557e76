/*
 * Ends sessions in different ways, by refused calls, by the report of another device and by
 * signing out, and checks what the screen still shows afterwards. The tests share one site: they
 * queue answers with its sandbox, drive the page until the app runs into them, and then look for
 * the sign-in form, the lobby or a message. An answer has to be queued before the step that sets
 * off its call. As the tests change what the sandbox answers and holds, it is reset after each.
 */
import assert from 'node:assert/strict';
import { afterEach, describe, it } from 'node:test';
import type { Page } from 'playwright-core';
import { happenings } from '../sandbox/pages/happenings.ts';
import type { Member } from '../sandbox/state/Members.ts';
import { until, useSite } from './browser.ts';
import { glimpse } from './glimpses.ts';
import { balance, openLogin, openMine, passLogin, signIn, signOut } from './signIn.ts';
import { button, field } from './useAccounts.ts';

const arrived = (page: Page) => page.getByRole('tab', { name: '首页' }).waitFor();

/** Draws a finger down the middle of the page, as whoever wants to see it anew. */
async function pullDown(page: Page): Promise<void> {
  // Playwright's own touchscreen can only tap, so the drag is sent through the DevTools protocol
  // of the browser.
  const phone = await page.context().newCDPSession(page);
  // Without a y the list of points is empty, as the protocol wants it for touchEnd: no finger is
  // left on the glass.
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
    phone.send('Input.dispatchTouchEvent', { type, touchPoints: y === undefined ? [] : [{ x: 187, y }] });
  await touch('touchStart', 200);
  // Twelve steps of 20 pixels, from 220 to 440: with the start at 200 the finger travels 240
  // pixels, in moves small enough to pass for a drag.
  for (let y = 220; y <= 440; y += 20) await touch('touchMove', y);
  await touch('touchEnd');
}

describe('the end of a session', () => {
  const site = useSite();
  afterEach(() => site.sandbox.reset());

  // What the sandbox answers in each case: a bare status, a code in the body without a status of
  // its own, or a status with a message. Each entry becomes a test.
  const vocabularies = {
    'an HTTP status': { status: 600 },
    'a body code': { body: { code: '1001', message: '请先登录' } },
    'the report of another device': { status: 606, body: { message: '您的账号在其他设备登录' } },
  };
  for (const [name, answer] of Object.entries(vocabularies)) {
    it(`lands at the sign-in exactly once after ${name}`, async () => {
      const { page } = await site.visit();
      await arrived(page);
      // The three calls of a refresh are refused together.
      for (const call of ['mainIndex', 'getCarouse', 'getAnnouncement']) {
        // Queued after the lobby has come, so that the calls of the start are answered as usual
        // and those of the refresh meet the refusal.
        site.sandbox.next(`/mobile-api/v5/origin/${call}`, answer);
      }
      await pullDown(page);
      const login = page.getByPlaceholder('请输入用户名');
      await login.waitFor();
      // A second form, opened by a later refusal, gets time to appear; counted at once, there
      // could be one just because the others were still to come.
      await page.waitForTimeout(1000);
      assert.equal(await login.count(), 1);
      // One press must be enough: had two forms been laid over each other, the count below would
      // still find one.
      await page.getByRole('button', { name: '关闭' }).last().click();
      await arrived(page);
      assert.equal(await login.count(), 0);
    });
  }

  it('leads visitors to one sign-in where the site refuses whatever they ask', async () => {
    const { page } = await site.visit();
    await arrived(page);
    let asked = 0;
    // From here on whatever goes to an address with "-api/" is refused, also what the app asks
    // because of a refusal. The start is over by then and isn't counted.
    await page.route(/-api\//, async (route) => {
      asked += 1;
      await route.fulfill({ status: 600, json: {} });
    });
    await pullDown(page);
    await page.getByPlaceholder('请输入用户名').waitFor();
    await page.waitForTimeout(1000);
    // A wide bound on purpose: it doesn't fix how many calls are right, but catches a circle in
    // which each refusal sets off new calls.
    assert.ok(asked < 100, `asked ${asked} times`);
  });

  it('leaves visitors in the lobby that is there where the phone brings its own sign-in', async () => {
    const { page } = await site.visit();
    // Such a script runs from the next load on, before those of the page; hence the reload below,
    // which also comes after the route so that its call is counted.
    await page.addInitScript(() => Object.assign(globalThis, { noneLoginPage: true }));
    let asked = 0;
    await page.route(/getCustomerService/, async (route) => {
      asked += 1;
      await route.fulfill({ json: { code: '1001' } });
    });
    await page.reload();
    await arrived(page);
    await page.waitForTimeout(2000);
    // Two seconds on, the refused call has been made once: the refusal has led neither to another
    // try nor to a new start that asks again.
    assert.equal(asked, 1);
  });

  it('tells visitors why they are refused, and keeps the form that they have filled in', async () => {
    const { page } = await site.visit();
    const login = page.getByPlaceholder('请输入用户名');
    // The same status 600 that ends a session above, but with a reason. It is queued for one path,
    // right before the press that calls it.
    const refuse = (path: string) =>
      site.sandbox.next(`/mobile-api/v5/${path}`, { status: 600, body: { message: '您所在的地区暂不开放' } });
    await openLogin(page);
    await login.fill('demo88');
    await page.getByPlaceholder('请输入密码').fill('demo8888');
    refuse('passport/login');
    await button(page, '登录').click();
    await glimpse(page, '您所在的地区暂不开放');
    assert.equal(await login.inputValue(), 'demo88');

    await button(page, '注册').click();
    await field(page, '手机号').fill('13800138077');
    refuse('origin/sendPhoneCode');
    await button(page, '获取验证码').click();
    await glimpse(page, '您所在的地区暂不开放');
    await login.waitFor();
    // Come back to, the form asks for its puzzle once more.
    const isAskedAgain = page.waitForResponse(/captcha\/init/);
    // The order matters: the wait has to listen, and the refusal has to be queued, before closing
    // the sign-in sets off the call.
    refuse('captcha/init');
    await button(page, '关闭').click();
    await isAskedAgain;
    await page.waitForTimeout(1000);
    // The refused puzzle must not bring the sign-in up again over the form, which would keep the
    // visitor from ever getting back to it.
    assert.equal(await login.count(), 0);
    assert.equal(await field(page, '手机号').inputValue(), '13800138077');
  });

  it('keeps what a visitor has typed who is refused in the dialog over a promotion', async () => {
    const { page } = await site.visit();
    await arrived(page);
    await page.getByRole('tab', { name: /^优惠/ }).last().click();
    await page.getByRole('tab', { name: '新人专享' }).click();
    await page.getByRole('button', { name: '注册就送 18 元彩金' }).first().click();
    await button(page, '登录账号').click();
    const login = page.getByPlaceholder('请输入用户名');
    await login.fill('demo88');
    await page.getByPlaceholder('请输入密码').fill('demo8888');
    site.sandbox.next('/mobile-api/v5/passport/login', {
      status: 600,
      body: { message: '您所在的地区暂不开放' },
    });
    await button(page, '登录').click();
    await glimpse(page, '您所在的地区暂不开放');
    assert.equal(await login.inputValue(), 'demo88');
  });

  it('leaves nothing of the member’s behind the sign-in page, and lets them be', async () => {
    const { state } = site.sandbox;
    const member = state.members.named('demo88') as Member;
    const { page } = await site.visit();
    const login = page.getByPlaceholder('请输入用户名');
    const visitor = page.getByRole('button', { name: '登录', exact: true }).first();
    await openLogin(page);
    await page.getByRole('checkbox', { name: '记住密码' }).click();
    await passLogin(page, 'demo88', 'demo8888');
    await openMine(page, /^收件箱/);
    // Sending is tried again until it returns more than 0; a report given before that might not
    // reach the page.
    await until(() => state.pushes.send(member) > 0);
    happenings.otherDevice?.run(state, member);
    await login.waitFor();
    // Behind the sign-in lay the member's inbox. Going back must take the form away and show the
    // lobby as a visitor sees it, with its sign-in button.
    await page.goBack();
    await login.waitFor({ state: 'detached' });
    await visitor.waitFor();
    // Else two phones of one member would throw each other out for ever.
    await page.waitForTimeout(1000);
    assert.ok(await visitor.isVisible());

    await openLogin(page);
    await passLogin(page, 'demo88', 'demo8888');
    // The same once more for a member who leaves by their own hand: signOut ends with the form
    // open, which goBack then has to close.
    await signOut(page);
    await page.goBack();
    await login.waitFor({ state: 'detached' });
    await visitor.waitFor();
  });

  it('takes an open question away, and so does the maintenance page', async () => {
    const { state } = site.sandbox;
    const member = state.members.named('demo88') as Member;
    const { page } = await site.visit();
    const question = page.getByText('是否要退出呢?');
    const menu = page.getByRole('dialog').filter({ hasText: '欢迎回来' });
    // Needs the menu to be open, and leaves the question standing over it.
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
    // This works only if the sign-in form is there: it shows that the question has made way for
    // it, and gives the second half its member.
    await passLogin(page, 'demo88', 'demo8888');

    site.sandbox.next('/game-api/v5/mineOrigin/recovery', { status: 607 });
    // The promise runs its function at once, so this placeholder has been replaced by the real
    // resolve before anybody calls it.
    let answer = () => {};
    const isAsking = new Promise<void>((resolve) => {
      answer = resolve;
    });
    // Holds the call in the browser until answer is called. Meanwhile the question can be opened;
    // then the call goes on to the sandbox and gets its 607 while the question stands.
    await page.route('**/mineOrigin/recovery*', async (route) => {
      await isAsking;
      await route.continue();
    });
    await balance(page).click();
    await menu.getByText('一键回收').click();
    await ask();
    answer();
    await page.frameLocator('iframe').getByText('维护').first().waitFor();
    assert.equal(await question.count(), 0);
  });

  it('shows whoever goes back from the maintenance page nothing of the member’s', async () => {
    const { state } = site.sandbox;
    const member = state.members.named('demo88') as Member;
    const { page } = await site.visit();
    await signIn(page);
    await until(() => state.pushes.send(member) > 0);
    site.sandbox.next('/mobile-api/v5/mineOrigin/getBettingList', { status: 607 });
    await openMine(page, '投注记录');
    await page.frameLocator('iframe').getByText('维护').first().waitFor();
    happenings.otherDevice?.run(state, member);
    // The request to this path is the sign that the app has taken in the report. To go back any
    // sooner would be to test a session that is still running.
    await until(() => site.sandbox.asked('/mobile-api/v5/errors/606').length);
    await page.goBack();
    await page.getByPlaceholder('请输入用户名').waitFor();
    assert.equal(await page.getByText('投注记录').count(), 0);
  });

  it('leaves a second tab, which has ended it, the cookie that both share', async () => {
    const [bet] = (site.sandbox.state.members.named('demo88') as Member).bets;
    assert.ok(bet);
    // The list shows today's, also shortly after midnight.
    bet.at = Date.now();
    const { page } = await site.visit();
    await openLogin(page);
    await page.getByRole('checkbox', { name: '记住密码' }).click();
    await passLogin(page, 'demo88', 'demo8888');
    // A page of the same context shares its cookies, so this tab shows the balance without anybody
    // filling in the form.
    const tab = await page.context().newPage();
    await tab.goto(site.sandbox.url);
    await balance(tab).waitFor();
    await page.bringToFront();
    await page.getByPlaceholder('请输入用户名').waitFor();
    await tab.bringToFront();
    // The first tab has just fallen back to the sign-in. Had it cleared the shared cookie on its
    // way, the bets could not be opened here.
    await openMine(tab, '投注记录');
    await tab
      .getByRole('button')
      .filter({ hasText: /\d\d:\d\d:\d\d/ })
      .first()
      .click();
    await tab.frameLocator('iframe').getByText('状态').waitFor();
  });
});
