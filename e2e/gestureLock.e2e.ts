/*
 * Checks the gesture lock of an account, and the password form beside it, from the member's side
 * and from that of somebody else who holds the phone. Helpers draw patterns with the mouse, set a
 * lock in the settings and imitate leaving the app and returning. The first suite covers setting,
 * forgetting and unlocking; the second starts from a phone with a lock and takes many roads that
 * must all end at the pad again. What the device keeps in localStorage links these steps, so it
 * matters which tab writes there, and when.
 */
import assert from 'node:assert/strict';
import { describe, it } from 'node:test';
import type { Page } from 'playwright-core';
import { happenings } from '../sandbox/pages/happenings.ts';
import type { Member } from '../sandbox/state/Members.ts';
import { SOCIAL_TYPES } from '../sandbox/state/SocialAccounts.ts';
import { until } from './browser.ts';
import { glimpse } from './glimpses.ts';
import { atRest, balance, openLogin, openMine, passLogin, pressAway, signIn, signOut } from './signIn.ts';
import { sleep } from './sleep.ts';
import { button, field, fill, row, showCentre, useAccounts } from './useAccounts.ts';

/**
 * From the top left down the column, along the bottom row, up the right column and back to the top
 * middle: every point but the fifth, in the centre.
 */
const PATTERN = '14789632';

/** Joins points of the gesture pad, which are counted row by row. */
async function draw(page: Page, label: string, points: string): Promise<void> {
  const pad = page.getByLabel(label, { exact: true });
  // Hovering waits until the pad is visible and has stopped moving; a box measured during an
  // animation would put the points in the wrong places.
  await pad.hover();
  const { x, y, width } = (await pad.boundingBox()) ?? { x: 0, y: 0, width: 0 };
  const moveTo = (point: string) => {
    // Point 6 has index 5, so column 2 and row 1: its centre lies at 2.5 thirds of the width
    // across and 1.5 thirds down. The width serves for both directions, so the pad has to be
    // square.
    const index = Number(point) - 1;
    return page.mouse.move(
      x + (((index % 3) + 0.5) * width) / 3,
      y + ((Math.floor(index / 3) + 0.5) * width) / 3,
    );
  };
  // The mouse is on the first point before it is pressed, so the stroke starts there and crosses
  // no other point on the way.
  await moveTo(points[0] ?? '');
  await page.mouse.down();
  for (const point of points) await moveTo(point);
  await page.mouse.up();
}

/** Sets a lock in the settings, which are open. */
async function setLock(page: Page, pattern = PATTERN): Promise<void> {
  // Expects the lock to be off, since only a switch that isn't checked is found. The same pattern
  // is drawn a second time to confirm it, and the switch turns on only after that.
  await page.getByRole('switch', { name: '锁屏手势', checked: false }).click();
  await draw(page, '请滑动绘制新手势', pattern);
  await draw(page, '请确认手势密码', pattern);
  await glimpse(page, '密码设置成功');
  await page.getByRole('switch', { name: '锁屏手势', checked: true }).waitFor();
}

const pad = (page: Page) => page.getByLabel('请绘制解锁图案', { exact: true });

/** Leaves the app for another and comes back to its lock. */
async function leaveAndReturn(page: Page): Promise<void> {
  await sleep(page, 0);
  await pad(page).waitFor();
}

/**
 * Fits a lock that was set with the default pattern. It returns once the pad has left the page, so
 * what follows can't land on the lock.
 */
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
    // A wrong code comes first: it must be refused without ending the form, which then accepts the
    // code that was really sent.
    await field(page, '验证码').fill('000000');
    await button(page, '下一步').click();
    await glimpse(page, '短信验证码错误或已过期');
    await field(page, '验证码').fill(lastCode());
    await button(page, '下一步').click();
    await fill(page, { 新密码: 'Harbour!9', 确认密码: 'Harbour!9' });
    await button(page, '修改').click();
    // Signing in with the new password shows that the change reached the account, not just the
    // form.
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
    // Three points are one too few. The pad stays open after the refusal, so the next drawing is
    // again the first of the two.
    await draw(page, '请滑动绘制新手势', '123');
    await glimpse(page, '请至少选择四个点');
    await draw(page, '请滑动绘制新手势', '14789632');
    await draw(page, '请确认手势密码', '14789632');
    await glimpse(page, '密码设置成功');
    await lock(true).waitFor();

    await page.reload();
    // One wrong pattern leaves four tries of five, and doesn't keep the right one from opening the
    // lock afterwards.
    await draw(page, '请绘制解锁图案', '12369');
    await glimpse(page, '手势错误，还可输入4次');
    await draw(page, '请绘制解锁图案', '14789632');
    await page.getByLabel('请绘制解锁图案').waitFor({ state: 'detached' });

    // Nobody gets past it by the form that the phone fills in.
    await signOut(page);
    await page.reload();
    await page.getByRole('button', { name: '注册', exact: true }).first().click();
    await page.getByRole('link', { name: '前往登录' }).click();
    // This click clears the mark for remembering. The name is then typed with a capital letter,
    // and the lock of newbie1 must appear all the same.
    await page.getByRole('checkbox', { name: '记住密码', checked: true }).click();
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
    // A bet is put straight into the sandbox's state, so that the page has a rebate to claim
    // without a game being played.
    member?.bets.unshift({ id: 1, apiId: 21, gameId: 2101, stake: 100_000, won: 0, at: Date.now() });
    await openMine(page, '时时返水');
    let answer = () => {};
    const isAnswered = new Promise<void>((resolve) => {
      answer = resolve;
    });
    // The request is held until answer() is called. That way the lock comes up while the page
    // still waits, and the dialog opens only when the lock is already there.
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

    // The function is pasted into the page as source text, so it may use only its argument and
    // nothing from the test around it.
    const atLock = (element: Element | null) => Boolean(element?.closest('[aria-label=验证密码]'));
    const { x, y, width, height } = (await claim.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
    // Asks which element is on top at the middle of the claim button. It must belong to the lock,
    // although the button's dialog opened later.
    const covered = `(${atLock})(document.elementFromPoint(${x + width / 2}, ${y + height / 2}))`;
    assert.ok(await page.evaluate(covered));
    // Nine steps with Tab go through the lock's own controls; the focus must not slip to the
    // dialog beneath at any of them.
    for (let stop = 0; stop < 9; stop += 1) {
      await page.keyboard.press('Tab');
      assert.ok(await page.evaluate(`(${atLock})(document.activeElement)`));
    }
    // Neither Escape nor going back may close the lock or the dialog under it. The next wrong
    // pattern leaves three tries, so the count went on from four instead of starting again.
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
    await showCentre(page);
    await row(page, '绑定手机').click();
    await field(page, '手机号码').fill('13800138077');
    await button(page, '获取验证码').click();
    await glimpse(page, '(90s)');
    await leaveAndReturn(page);
    await unlock(page);
    // The phone number isn't typed again after unlocking. The code was sent for that number, so
    // binding succeeds only if the form still holds it.
    await field(page, '验证码').fill(lastCode());
    await button(page, '立即绑定').click();
    await glimpse(page, '绑定成功');
    await endWith(phone, 'newbie111');
  });
});

describe('whoever holds the phone of a member with a lock', () => {
  const { site, visit, solvePuzzle, lastCode } = useAccounts();
  const RECORD = '/mobile-api/v5/userInfoOrigin/getUserInfo';
  const LOGIN = '/mobile-api/v5/passport/login';
  /** What the device holds once the member has set the lock, with their password to be remembered. */
  let left: Record<string, string>;

  const nameField = (page: Page) => page.getByPlaceholder('请输入用户名');
  const password = (page: Page) => page.getByPlaceholder('请输入密码');
  // Sends the form as it stands, whether filled in by the app or typed by the test.
  const enter = (page: Page) => button(page, '登录').click();
  /** Presses it once the form holds what the device remembers. */
  const enterAsFilledIn = async (page: Page) => {
    // Behind another tab a page hardly moves.
    await page.bringToFront();
    // An empty field reads as an empty string, which counts as not yet, so this waits until
    // something has been filled in.
    await until(() => password(page).inputValue());
    await enter(page);
  };

  // The new tab shares localStorage with the first, but starts with a sessionStorage of its own.
  async function openTab(page: Page): Promise<Page> {
    const tab = await page.context().newPage();
    await tab.goto(site.sandbox.url);
    return tab;
  }

  /** The member has opened the app and passed the lock. */
  async function phone(): Promise<Page> {
    const { page } = await visit();
    // Only the first call sets the lock through the settings, and keeps four entries of
    // localStorage. Later calls write those entries into a new visit, which spares each test the
    // long way.
    if (!left) {
      await openLogin(page);
      await page.getByRole('checkbox', { name: '记住密码' }).click();
      await passLogin(page, 'demo88', 'demo8888');
      await openMine(page, '设置');
      await setLock(page);
      left = await page.evaluate(() =>
        Object.fromEntries(
          ['username', 'password', 'isRemPwd', 'demo88'].map((key) => [key, localStorage[key]]),
        ),
      );
    } else await page.evaluate((entries) => Object.assign(localStorage, entries), left);
    // The app has to start anew to find the entries. Unlocking then also proves that the lock is
    // in force before a road begins.
    await page.reload();
    await unlock(page);
    return page;
  }

  /** Somebody who gives up on the pattern, and then on the password. */
  async function giveUp(page: Page): Promise<void> {
    await pad(page).waitFor();
    await button(page, '忘记手势密码?').click();
    // The first four wrong passwords announce 4, 3, 2 and 1 tries left. The fifth brings no count
    // but the sign-in form, whose name field is awaited at the end.
    for (let tries = 0; tries < 5; tries += 1) {
      await field(page, '登录密码').fill(`guess${tries}`);
      await button(page, '下一步').click();
      if (tries < 4) await glimpse(page, `还可重试${4 - tries}次`);
    }
    await nameField(page).waitFor();
  }

  async function registerOwn(page: Page): Promise<void> {
    // The code can be read only after the countdown shows that it was sent.
    await fill(page, { 用户名: 'harbour7', 登录密码: 'Secret!77', 确认密码: 'Secret!77' });
    await fill(page, { 手机号: '13800138077' });
    await button(page, '获取验证码').click();
    await glimpse(page, '90s');
    await field(page, '手机验证码').fill(lastCode());
    await button(page, '立即注册').click();
    await solvePuzzle(page);
  }

  // Each key completes the title of a test, and each road receives a page on which the lock has
  // been passed. A road stops where the pad is due, since the loop below waits for it.
  const roads: Record<string, (page: Page) => Promise<void>> = {
    'signs in with what the form holds after they have signed out': async (page) => {
      await signOut(page);
      await enterAsFilledIn(page);
    },
    'signs in again after another device has taken over': async (page) => {
      const { state } = site.sandbox;
      const member = state.members.named('demo88') as Member;
      // The page must be reachable by push before the other device signs in, or it wouldn't learn
      // that its session has ended.
      await until(() => state.pushes.send(member) > 0);
      happenings.otherDevice?.run(state, member);
      await enterAsFilledIn(page);
    },
    'opens the site in a second tab, which ends the session in the first': async (page) => {
      await pad(await openTab(page)).waitFor();
      await enterAsFilledIn(page);
    },
    'registers, and comes back to the form that is still filled in': async (page) => {
      await signOut(page);
      await button(page, '注册').click();
      // The sign-in after registering is made to fail, half a second late. So nobody is signed in
      // under the new name, and going back leads to the form with the member's password.
      site.sandbox.next(LOGIN, { status: 500, delay: 500 });
      await registerOwn(page);
      // Nobody gets back while the sign-in that follows is under way.
      await glimpse(page, '服务异常');
      await page.goBack();
      await enterAsFilledIn(page);
    },
    'runs out of tries, where the browser knows the password': async (page) => {
      // After the reload the pad is there again, which giveUp expects to find. The tries used up
      // there cost the remembered password but not the name, so the password is typed as a browser
      // might supply it.
      await page.reload();
      await giveUp(page);
      // The remembered name doesn't come to whoever types before it.
      await until(() => nameField(page).inputValue());
      assert.equal(await password(page).inputValue(), '');
      await password(page).fill('demo8888');
      await enter(page);
    },
    'runs out of tries in one tab, while the form of another is still filled in': async (page) => {
      // The first tab keeps its filled form while the second uses up the tries. What the second
      // tab has cleared must not let the first one in without the lock.
      await signOut(page);
      await until(() => password(page).inputValue());
      const tab = await openTab(page);
      await openLogin(tab);
      await enterAsFilledIn(tab);
      await giveUp(tab);
      await enterAsFilledIn(page);
    },
    'signs in with a name of their own in a second tab, and sets a lock there': async (page) => {
      // The member's tab is all that keeps them signed in.
      await page.evaluate(() => localStorage.removeItem('isRemPwd'));
      const tab = await openTab(page);
      await openLogin(tab);
      await passLogin(tab, 'newbie1', 'newbie111');
      await openMine(tab, '设置');
      // The second account's pattern differs from the member's, so the first tab can tell them
      // apart: drawn there, 3698 must be refused, and that lock stays closed.
      await setLock(tab, '3698');
      await page.bringToFront();
      await leaveAndReturn(page);
      await draw(page, '请绘制解锁图案', '3698');
      await glimpse(page, '手势错误');
    },
    'writes the name as the site takes it, too': async (page) => {
      await signOut(page);
      await until(() => password(page).inputValue());
      // The sandbox knows demo88 by this phone number too, shown as 138****8088 when a password is
      // forgotten. The lock belongs to the account, whichever name is typed.
      await nameField(page).fill('13800138088');
      await enter(page);
    },
    'opens the app while the member’s record is long in coming': async (page) => {
      const before = site.sandbox.asked(RECORD).length;
      // Two answers are lined up: the first request for the record fails, the second takes three
      // seconds. Once both have been asked for, the page still looks signed out, and the lock must
      // come when the record does.
      site.sandbox.next(RECORD, { status: 500 });
      site.sandbox.next(RECORD, { delay: 3000 });
      await page.reload();
      await until(() => site.sandbox.asked(RECORD).length === before + 2);
      assert.ok(await page.getByRole('button', { name: '登录', exact: true }).first().isVisible());
    },
    'finds their password typed, but not sent, where the pattern is forgotten': async (page) => {
      await leaveAndReturn(page);
      await button(page, '忘记手势密码?').click();
      // The right password stands in the field unsent. Leaving the app has to discard the field
      // with it, or whoever returns would only need to press the button.
      await field(page, '登录密码').fill('demo8888');
      await leaveAndReturn(page);
      await field(page, '登录密码').waitFor({ state: 'detached' });
    },
    'comes back to a game that fills the screen': async (page) => {
      await page.getByRole('button', { name: '潜龙出海' }).first().click();
      const game = page.frameLocator('iframe').locator('html');
      // Browsers enter full screen only in answer to a user's action, so the request is tied to a
      // real click. The lock lies in the app's own page and could not be seen while the game fills
      // the screen.
      await game.evaluate((view) => view.addEventListener('click', () => view.requestFullscreen()));
      await game.click();
      await page.waitForFunction(() => document.fullscreenElement);
      await leaveAndReturn(page);
      await page.waitForFunction(() => !document.fullscreenElement);
    },
    'has signed in and out themselves meanwhile': async (page) => {
      // Another account's coming and going in between must not wipe out the lock that the device
      // keeps for demo88.
      await signOut(page);
      await passLogin(page, 'newbie1', 'newbie111');
      await signOut(page);
      await nameField(page).fill('demo88');
      await password(page).fill('demo8888');
      await enter(page);
    },
  };
  for (const [what, road] of Object.entries(roads)) {
    it(`meets the lock who ${what}`, async () => {
      const page = await phone();
      await road(page);
      await pad(page).waitFor();
    });
  }

  it('neither meets it nor takes it along who comes by an account elsewhere and gives their real name', async () => {
    const page = await phone();
    // Ties the Google account to named66, so that signing in through it leads to a member who has
    // no lock.
    site.sandbox.state.members.named('named66')?.social.set(SOCIAL_TYPES.google, 'mumu@mail.example');
    await signOut(page);
    await until(() => password(page).inputValue());
    await button(page, 'Google').click();
    pressAway(page.frameLocator('iframe').getByRole('button', { name: 'mumu' }));
    await page.getByPlaceholder('请输入真实姓名').fill('陈若帆');
    await button(page, '确认').click();
    await nameField(page).waitFor({ state: 'detached' });
    // The balance shows that the sign-in is complete. Counting the pads earlier would find none
    // merely because the page wasn't ready.
    await balance(page).waitFor();
    assert.equal(await pad(page).count(), 0);

    await signOut(page);
    await until(() => nameField(page).inputValue());
    // The form now offers the new member's name with an empty password; the password of demo88
    // must not be left beside it.
    assert.deepEqual(
      [await nameField(page).inputValue(), await password(page).inputValue()],
      ['named66', ''],
    );
    // The lock hasn't vanished with the change of member: demo88 meets it again on the same
    // device.
    await nameField(page).fill('demo88');
    await password(page).fill('demo8888');
    await enter(page);
    await pad(page).waitFor();
  });

  /** Fills in the first password field of a page as a browser does. The result ends the mark, as whoever changes it does. */
  async function fillAsBrowser(page: Page): Promise<() => Promise<unknown>> {
    const browser = await page.context().newCDPSession(page);
    // The CSS domain of the protocol works on nodes of the DOM domain, so that one is enabled
    // first, and the node's id is looked up through it.
    await browser.send('DOM.enable');
    await browser.send('CSS.enable');
    const { root } = await browser.send('DOM.getDocument');
    const selector = 'input[type=password]';
    const { nodeId } = await browser.send('DOM.querySelector', { nodeId: root.nodeId, selector });
    // The list replaces the one before: with autofill the field matches that pseudo-class, and
    // with an empty list the mark is gone.
    const mark = (forcedPseudoClasses: string[]) =>
      browser.send('CSS.forcePseudoState', { nodeId, forcedPseudoClasses });
    await mark(['autofill']);
    await page.evaluate((place) => {
      const field = document.querySelector(place);
      // The app's own setter would take the value for known.
      Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value')?.set?.call(field, 'demo8888');
      // Setting a value by script raises no event, so the app hears of it only through this one.
      field?.dispatchEvent(new Event('input', { bubbles: true }));
    }, selector);
    return () => mark([]);
  }

  /** Somebody's, whoever opens the form. */
  const keepLock = (page: Page) =>
    page.evaluate(() => localStorage.setItem('another', JSON.stringify({ data: 'U2FsdGVkX1' })));

  it('finds a password as they left it while nobody has a lock, and hidden once another tab sets one', async () => {
    const { page } = await visit();
    await openLogin(page);
    const eye = page.getByRole('switch', { name: '密码' });
    const endMark = await fillAsBrowser(page);
    // With no lock on the device, the eye may be used even while the browser's mark is on, and the
    // value stays.
    await eye.click();
    await endMark();
    assert.equal(await password(page).inputValue(), 'demo8888');
    await password(page).fill('newbie');
    await sleep(page, 0);
    // The field still holds the six letters from before the app was left, so three digits typed at
    // the end make newbie111.
    await password(page).press('End');
    await page.keyboard.type('111');
    assert.equal(await password(page).inputValue(), 'newbie111');

    await sleep(page, 0);
    const tab = await openTab(page);
    await keepLock(tab);
    await page.bringToFront();
    // The entry written by the other tab takes effect here without a reload: the eye disappears
    // and the field reads as empty.
    await eye.waitFor({ state: 'detached' });
    assert.equal(await password(page).inputValue(), '');
    // Only the name is typed. That the sign-in succeeds shows that the app still had newbie111,
    // though the field no longer gave it away.
    await nameField(page).fill('newbie1');
    await enter(page);
    await balance(page).waitFor();
  });

  it('shows and gives away nothing of a password that a browser has filled in', async () => {
    const { page } = await visit();
    await keepLock(page);
    await openLogin(page);
    const eye = page.getByRole('switch', { name: '密码' });
    await eye.waitFor();
    const endMark = await fillAsBrowser(page);
    await eye.waitFor({ state: 'hidden' });
    await endMark();
    // Lifting the mark must not bring the eye back, because the value is still the one the browser
    // supplied.
    assert.equal(await eye.count(), 0);
    await password(page).click();
    // Typing begins a new password instead of adding to the filled one: the eye returns and
    // reveals just the x.
    await page.keyboard.type('x');
    await eye.click();
    assert.equal(await password(page).inputValue(), 'x');

    await button(page, '注册').click();
    const newEye = page.getByRole('switch', { name: '登录密码' });
    await newEye.waitFor();
    // fillAsBrowser takes the first password field in the document, so the sign-in form has to
    // give way before it is called for this one.
    await page.getByRole('switch', { name: '密码', exact: true }).waitFor({ state: 'hidden' });
    const endNewMark = await fillAsBrowser(page);
    await newEye.waitFor({ state: 'detached' });
    await endNewMark();
    // Here the x is typed at the very end of what was filled in, and the eye must stay away, as it
    // would show the browser's value along with it.
    await field(page, '登录密码').press('End');
    await page.keyboard.type('x');
    assert.equal(await newEye.count(), 0);
  });
});
