/*
 * Covers two ways back into an account: resetting a forgotten password by text message, and a
 * gesture lock that stands over the app after a reload or a return from the background. The
 * helpers draw on the pad with real mouse events, set the lock, imitate leaving the app and unlock
 * it again. A lock has to be set before `leaveAndReturn`, since that waits for the pad to appear.
 * Codes are read from the sandbox only after the page has shown that one was sent.
 */
import assert from 'node:assert/strict';
import { describe, it } from 'node:test';
import type { Page } from 'playwright-core';
import { glimpse } from './glimpses.ts';
import { atRest, balance, openLogin, openMine, passLogin, signIn, signOut } from './signIn.ts';
import { button, field, fill, row, useAccounts } from './useAccounts.ts';

/**
 * Runs down the left column, along the bottom, up the right and ends at the top middle, so
 * consecutive points are neighbours and none is crossed out of turn.
 */
const PATTERN = '14789632';

/** Joins points of the gesture pad, which are counted row by row. */
async function draw(page: Page, label: string, points: string): Promise<void> {
  const pad = page.getByLabel(label, { exact: true });
  // Hovering waits until the pad is visible and has stopped moving, so the box measured next still
  // holds while drawing.
  await pad.hover();
  const { x, y, width } = (await pad.boundingBox()) ?? { x: 0, y: 0, width: 0 };
  const moveTo = (point: string) => {
    // On a pad 300 wide, point 6 has index 5, which is column 2 and row 1, so its centre lies 250
    // across and 150 down. The width serves for both directions, so the pad must be square.
    const index = Number(point) - 1;
    return page.mouse.move(
      x + (((index % 3) + 0.5) * width) / 3,
      y + ((Math.floor(index / 3) + 0.5) * width) / 3,
    );
  };
  await moveTo(points[0] ?? '');
  await page.mouse.down();
  for (const point of points) await moveTo(point);
  await page.mouse.up();
}

/** Sets a lock in the settings, which are open. */
async function setLock(page: Page): Promise<void> {
  await page.getByRole('switch', { name: '锁屏手势', checked: false }).click();
  await draw(page, '请滑动绘制新手势', PATTERN);
  await draw(page, '请确认手势密码', PATTERN);
  await glimpse(page, '密码设置成功');
  await page.getByRole('switch', { name: '锁屏手势', checked: true }).waitFor();
}

const pad = (page: Page) => page.getByLabel('请绘制解锁图案', { exact: true });

/** Leaves the app for another and comes back to its lock. */
async function leaveAndReturn(page: Page): Promise<void> {
  // An own property hides the document's built-in one, and `configurable` lets the second pass
  // define it again. The page sees a whole trip, hidden and then visible, with an event for each.
  await page.evaluate(() => {
    for (const value of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }
  });
  await pad(page).waitFor();
}

async function unlock(page: Page): Promise<void> {
  await draw(page, '请绘制解锁图案', PATTERN);
  await pad(page).waitFor({ state: 'detached' });
}

describe('an account', () => {
  const { site, visit, openCentre, lastCode, endWith } = useAccounts();

  it('is opened again by a text message when the password is forgotten', async () => {
    const phone = await visit();
    const { page } = phone;
    await openLogin(page);
    await page.getByText('忘记密码?').click();
    await button(page, '忘记密码').click();
    await field(page, '账号').fill('demo88');
    await button(page, '下一步').click();
    await page.getByText('已向138****8088手机发送短信验证码').waitFor();
    await field(page, '验证码').fill('000000');
    await button(page, '下一步').click();
    await glimpse(page, '短信验证码错误或已过期');
    await field(page, '验证码').fill(lastCode());
    await button(page, '下一步').click();
    await fill(page, { 新密码: 'Harbour!9', 确认密码: 'Harbour!9' });
    await button(page, '修改').click();
    await passLogin(page, 'demo88', 'Harbour!9');
    await endWith(phone, 'Harbour!9');
  });

  it('is locked by a gesture when the app is opened again', async () => {
    const phone = await visit();
    const { page } = phone;
    await openLogin(page);
    await page.getByRole('checkbox', { name: '记住密码' }).click();
    await passLogin(page, 'newbie1', 'newbie111');
    await openMine(page, '设置');
    const lock = (isOn: boolean) => page.getByRole('switch', { name: '锁屏手势', checked: isOn });
    await lock(false).click();
    // Three points are refused without closing the pad, so the real drawing can follow at once.
    await draw(page, '请滑动绘制新手势', '123');
    await glimpse(page, '请至少选择四个点');
    await draw(page, '请滑动绘制新手势', '14789632');
    await draw(page, '请确认手势密码', '14789632');
    await glimpse(page, '密码设置成功');
    await lock(true).waitFor();

    await page.reload();
    // Five points are enough to count as a wrong try instead of being refused as too few.
    await draw(page, '请绘制解锁图案', '12369');
    await glimpse(page, '手势错误，还可输入4次');
    await draw(page, '请绘制解锁图案', '14789632');
    await page.getByLabel('请绘制解锁图案').waitFor({ state: 'detached' });

    // Nobody gets past it by the form that the phone fills in.
    await signOut(page);
    await page.reload();
    await page.getByRole('button', { name: '注册', exact: true }).first().click();
    await page.getByRole('link', { name: '前往登录' }).click();
    await page.getByRole('checkbox', { name: '记住密码', checked: true }).click();
    // The password is left to the form, the name differs by a capital and remembering has just
    // been switched off; the gesture must be asked for all the same.
    await page.getByPlaceholder('请输入用户名').fill('Newbie1');
    await button(page, '登录').click();
    await page.getByPlaceholder('请输入用户名').waitFor({ state: 'detached' });
    await draw(page, '请绘制解锁图案', '14789632');
    await page.getByLabel('请绘制解锁图案').waitFor({ state: 'detached' });
    await balance(page).waitFor();
    await endWith(phone, 'newbie111', '14789632');
  });

  it('is locked above every dialog, also above one that opens later', async () => {
    const { state } = site.sandbox;
    const phone = await visit();
    const { page } = phone;
    await signIn(page);
    await openMine(page, '设置');
    await setLock(page);
    await page.getByRole('button', { name: '返回', exact: true }).click();
    const member = state.members.named('demo88');
    member?.bets.unshift({ id: 1, apiId: 21, gameId: 2101, stake: 100_000, won: 0, at: Date.now() });
    await openMine(page, '时时返水');
    // A promise runs its callback at once, so `answer` is the real release by the time the route
    // waits for it. Holding the call back makes the claim open only after the lock is up.
    let answer = () => {};
    const isAnswered = new Promise<void>((resolve) => {
      answer = resolve;
    });
    await page.route('**/checkRealTimeRakeback*', async (route) => {
      await isAnswered;
      await route.continue();
    });
    await button(page, '一键返水').click();
    await leaveAndReturn(page);
    // What the page waits for doesn't keep the member from unlocking it.
    await draw(page, '请绘制解锁图案', '12369');
    await glimpse(page, '手势错误，还可输入4次');
    answer();
    const claim = page.getByText('确认领取');
    await atRest(claim);

    // Pasted as source text into the expressions below and run in the page, so it can't use
    // anything from outside its own body.
    const atLock = (element: Element | null) => Boolean(element?.closest('[aria-label=验证密码]'));
    const { x, y, width, height } = (await claim.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
    const covered = `(${atLock})(document.elementFromPoint(${x + width / 2}, ${y + height / 2}))`;
    assert.ok(await page.evaluate(covered));
    for (let stop = 0; stop < 9; stop += 1) {
      await page.keyboard.press('Tab');
      assert.ok(await page.evaluate(`(${atLock})(document.activeElement)`));
    }
    // Escape and going back are common ways to close a dialog; here they may remove neither the
    // lock nor the claim beneath it. The tries falling from 4 to 3 show that the lock still works
    // and kept its count.
    await page.keyboard.press('Escape');
    await page.evaluate(() => history.back());
    await draw(page, '请绘制解锁图案', '12369');
    await glimpse(page, '手势错误，还可输入3次');
    assert.equal(await claim.count(), 1);

    await unlock(page);
    await claim.click();
    await glimpse(page, '领取成功');
    assert.deepEqual(phone.complaints, []);
  });

  it('keeps a form as it was left for the code in a message', async () => {
    const phone = await openCentre();
    const { page } = phone;
    await page.getByRole('button', { name: '返回', exact: true }).click();
    await openMine(page, '设置');
    await setLock(page);
    await page.getByRole('button', { name: '返回', exact: true }).click();
    await openMine(page, '安全中心');
    await row(page, '绑定手机').click();
    await field(page, '手机号码').fill('13800138077');
    await button(page, '获取验证码').click();
    await glimpse(page, '(90s)');
    await leaveAndReturn(page);
    await unlock(page);
    // Only the code is typed: the phone number has to have outlasted the lock for the binding to
    // succeed.
    await field(page, '验证码').fill(lastCode());
    await button(page, '立即绑定').click();
    await glimpse(page, '绑定成功');
    await endWith(phone, 'newbie111');
  });
});
