/*
 * Walks through a member's account in a real browser against the sandbox: opening it, getting back
 * in, locking it, binding payout accounts and turning a guest into a member. The tests read from
 * the sandbox's state what a person would get elsewhere, such as the code of a text message or the
 * place of a puzzle's gap. A visit listens to the page's answers and keeps the latest puzzle and
 * user token, which the later steps share. Tests end by checking that the page had no complaints
 * and that no secret stands in its local storage.
 */
import assert from 'node:assert/strict';
import { afterEach, describe, it } from 'node:test';
import type { Page } from 'playwright-core';
import type { CurrencyCode } from '../sandbox/content/currencies.ts';
import { skip, useSite, type Visit } from './browser.ts';
import { openRoute } from './openRoute.ts';
import { balance, openLogin, passLogin } from './signIn.ts';

/**
 * The part of the answer to /captcha/init that solvePuzzle needs: the key to look up the solution
 * by, and the width that the solution is measured against.
 */
interface Puzzle {
  data: { randomKey: string; captchaData: { imageWidth: number } };
}

/**
 * Takes the last of several buttons with the same name, where Playwright would refuse to choose. A
 * field has no such rule: its name must fit exactly one.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last();
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });

async function fill(page: Page, texts: Record<string, string>): Promise<void> {
  for (const [name, text] of Object.entries(texts)) await field(page, name).fill(text);
}

/** Joins points of the gesture pad, which are counted row by row. */
async function draw(page: Page, label: string, points: string): Promise<void> {
  const pad = page.getByLabel(label, { exact: true });
  // Waits until the pad is visible and has stopped moving, so that the box measured next is still
  // right while drawing.
  await pad.hover();
  const { x, y, width } = (await pad.boundingBox()) ?? { x: 0, y: 0, width: 0 };
  const moveTo = (point: string) => {
    // Points count from 1. Point 6 has index 5, which is column 2 and row 1: its middle lies 2.5
    // thirds of the width to the right and 1.5 thirds down. The width serves both ways, as the pad
    // is square.
    const index = Number(point) - 1;
    return page.mouse.move(
      x + (((index % 3) + 0.5) * width) / 3,
      y + ((Math.floor(index / 3) + 0.5) * width) / 3,
    );
  };
  // The button goes down on the first point already; the loop then passes over that point once
  // more and on to the others.
  await moveTo(points[0] ?? '');
  await page.mouse.down();
  for (const point of points) await moveTo(point);
  await page.mouse.up();
}

/**
 * Signs out through the menu behind the balance and its question. Returns once the password field
 * is there, so that the caller can type at once.
 */
async function signOut(page: Page): Promise<void> {
  await balance(page).click();
  await page.getByRole('dialog').getByText('退出').click();
  await page.getByText('是否要退出呢?').waitFor();
  await page.getByRole('dialog').getByRole('button', { name: '退出' }).last().click();
  await page.getByPlaceholder('请输入密码').waitFor();
}

describe('the account', { skip }, () => {
  const site = useSite();
  // Tests change settings and members, and two of them register harbour7: each needs the sandbox
  // as it was at first.
  afterEach(() => site.sandbox.reset());

  // Kept as a promise, because the puzzle may be on the screen before its answer has been read to
  // the end. A new puzzle replaces the one before.
  let puzzle: Promise<Puzzle>;
  let token = '';

  // Opens the app and follows its answers. The token starts empty, so that one from an earlier
  // test can't be taken for this visit's.
  async function visit(): Promise<Visit> {
    token = '';
    const phone = await site.visit();
    phone.page.on('response', (answer) => {
      if (answer.url().includes('/captcha/init')) {
        puzzle = answer.json();
        // A page that is left takes its last answer along. Whoever needs it, hears of that.
        puzzle.catch(() => undefined);
      }
      // Header names come in small letters here. An answer without the header leaves the last
      // token in place.
      token = answer.headers().usertoken ?? token;
    });
    return phone;
  }

  /** Pushes the piece of a puzzle into its gap. */
  async function solvePuzzle(page: Page): Promise<void> {
    const knob = page.getByRole('slider');
    await knob.hover();
    const { randomKey, captchaData } = (await puzzle).data;
    // The gap as a share of the image, since the page may draw it at another size: 120 of 300
    // gives 0.4.
    const gap = Number(site.sandbox.state.puzzles.answerOf(randomKey)) / captchaData.imageWidth;
    const placeOf = async () => (await knob.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
    const start = await placeOf();
    const [x, y] = [start.x + start.width / 2, start.y + start.height / 2];
    await page.mouse.down();
    // Pushes the knob against its stop to learn how far it can go, without letting go, which would
    // hand in an answer. With a way of 250 and a gap at 0.4, the next move puts it 100 to the
    // right of its start.
    await page.mouse.move(x + 375, y);
    const end = await placeOf();
    await page.mouse.move(x + (end.x - start.x) * gap, y);
    await page.mouse.up();
  }

  // Reads the code from the sandbox's list of sent messages; empty when none has been sent.
  const lastCode = () => site.sandbox.state.messages.sent[0]?.code ?? '';

  /** The end of each road: no complaint, and no secret that a reader of the phone's store would find. */
  async function endWith({ page, complaints }: Visit, ...secrets: string[]): Promise<void> {
    // Takes the whole local storage as one text, so a secret is found under any key.
    const store = await page.evaluate(() => JSON.stringify(localStorage));
    for (const secret of [token, ...secrets]) {
      // The token is empty if no answer brought one. That has to fail under its own name, not as a
      // leak.
      assert.ok(secret, 'a secret to look for');
      assert.ok(!store.includes(secret), `${secret} stands in the store`);
      // Finds a secret that was stored alone in Base64. btoa takes only Latin-1 characters, so a
      // secret passed in can't be Chinese text.
      assert.ok(!store.includes(btoa(secret)), `${secret} stands in the store, hardly hidden`);
    }
    assert.deepEqual(complaints, []);
  }

  it('is opened by a visitor, who signs out and in again', async () => {
    const phone = await visit();
    const { page } = phone;
    await openLogin(page);
    await button(page, '注册').click();
    await fill(page, {
      用户名: 'harbour7',
      登录密码: 'Secret!77',
      确认密码: 'Secret!77',
      手机号: '13800138077',
    });
    await button(page, '获取验证码').click();
    await page.getByText('90s').waitFor();
    // A wrong code first: the complaint must leave the form usable, and the second try needs a
    // puzzle of its own.
    await field(page, '手机验证码').fill('000000');
    await button(page, '立即注册').click();
    await solvePuzzle(page);
    await page.getByText('短信验证码错误或已过期').waitFor();
    await field(page, '手机验证码').fill(lastCode());
    await button(page, '立即注册').click();
    await solvePuzzle(page);
    await balance(page).waitFor();

    // From here on the login asks for a puzzle too; set before signing out, so that the form finds
    // it.
    site.sandbox.state.settings.loginPuzzle = 'slider';
    await signOut(page);
    await page.getByPlaceholder('请输入密码').fill('Secret!78');
    await button(page, '登录').click();
    await solvePuzzle(page);
    await page.getByText('用户名或密码错误').waitFor();
    await page.getByPlaceholder('请输入密码').fill('Secret!77');
    await button(page, '登录').click();
    await solvePuzzle(page);
    await balance(page).waitFor();
    await endWith(phone, 'Secret!77');
  });

  it("is opened with another company's account, also from the form that asks for more", async () => {
    const phone = await visit();
    const { page } = phone;
    const password = page.getByRole('textbox', { name: '登录密码' });
    await openLogin(page);
    await button(page, '注册').click();
    await password.waitFor();
    await page.getByRole('link', { name: '登录' }).click();
    await button(page, 'Google').click();
    await page.frameLocator('iframe').getByRole('button', { name: 'mumu' }).click();
    // The registration form has a field for the phone number as well. Once its password field is
    // gone, the number can only land in the form that follows the other company's login.
    await password.waitFor({ state: 'detached' });
    await field(page, '手机号').fill('13800138077');
    await button(page, '获取验证码').click();
    await page.getByText('90s').waitFor();
    await field(page, '手机验证码').fill(lastCode());
    await button(page, '立即注册').click();
    await solvePuzzle(page);
    await balance(page).waitFor();
    // No password was typed on this road, so only the token is looked for.
    await endWith(phone);
  });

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
    await page.getByText('短信验证码错误或已过期').waitFor();
    await field(page, '验证码').fill(lastCode());
    await button(page, '下一步').click();
    await fill(page, { 新密码: 'Harbour!9', 确认密码: 'Harbour!9' });
    await button(page, '修改').click();
    // Signing in with the new password proves that the change reached the site, not just the page.
    await passLogin(page, 'demo88', 'Harbour!9');
    await endWith(phone, 'Harbour!9');
  });

  it('is locked by a gesture when the app is opened again', async () => {
    const phone = await visit();
    const { page } = phone;
    await openLogin(page);
    await page.getByRole('checkbox', { name: '记住密码' }).click();
    await passLogin(page, 'newbie1', 'newbie111');
    await openRoute(page, 'settingGesture');
    // Three points, one fewer than a gesture needs.
    await draw(page, '请滑动绘制新手势', '123');
    await page.getByText('请至少选择四个点').waitFor();
    // Eight points around the edge, leaving out the middle one. The second drawing must repeat the
    // first.
    await draw(page, '请滑动绘制新手势', '14789632');
    await draw(page, '请确认手势密码', '14789632');
    await page.getByText('密码设置成功').waitFor();

    await page.reload();
    // Long enough to be a gesture, but not the right one, so it costs one of the tries.
    await draw(page, '请绘制解锁图案', '12369');
    await page.getByText('手势错误，还可输入4次').waitFor();
    await draw(page, '请绘制解锁图案', '14789632');
    await page.getByLabel('请绘制解锁图案').waitFor({ state: 'detached' });

    // Nobody gets past it by the form that the phone fills in.
    await signOut(page);
    await page.reload();
    await page.getByRole('button', { name: '注册', exact: true }).first().click();
    await page.getByRole('link', { name: '前往登录' }).click();
    // The box is still ticked after the reload, and this click clears it.
    await page.getByRole('checkbox', { name: '记住密码', checked: true }).click();
    // Only the name is typed, with a capital letter; the password is the one that the form already
    // holds. The lock must still know the member as newbie1 and ask for the gesture.
    await page.getByPlaceholder('请输入用户名').fill('Newbie1');
    await button(page, '登录').click();
    await page.getByPlaceholder('请输入用户名').waitFor({ state: 'detached' });
    await draw(page, '请绘制解锁图案', '14789632');
    await page.getByLabel('请绘制解锁图案').waitFor({ state: 'detached' });
    await balance(page).waitFor();
    await endWith(phone, 'newbie111', '14789632');
  });

  /** The security centre of a member who hasn't bound anything yet. */
  async function openCentre(): Promise<Visit> {
    const phone = await visit();
    await openLogin(phone.page);
    await passLogin(phone.page, 'newbie1', 'newbie111');
    await openRoute(phone.page, 'securityCenter');
    return phone;
  }
  // Fits the beginning only, as a row's name may go on with further text. The name becomes part of
  // a pattern, so characters with a meaning there would need escaping.
  const row = (page: Page, name: string) => page.getByRole('button', { name: new RegExp(`^${name}`) });

  it('is made safe with a security password, a phone and a coin address', async () => {
    const phone = await openCentre();
    const { page } = phone;
    await row(page, '绑定手机').click();
    await field(page, '手机号码').fill('13800138077');
    await button(page, '获取验证码').click();
    await page.getByText('(90s)').waitFor();
    await field(page, '验证码').fill('000000');
    await button(page, '立即绑定').click();
    await page.getByText('短信验证码错误或已过期').waitFor();
    await field(page, '验证码').fill(lastCode());
    await button(page, '立即绑定').click();
    await page.getByText('绑定成功').waitFor();

    await row(page, 'USDT').click();
    // This address has 33 characters, one too few. The one filled in below adds a "b" and makes
    // 34.
    await fill(page, { 真实姓名: '周望舒', USDT地址: 'T9yD14Nj9j7xAB4dbGeiX9h8unkKHxuWw' });
    await button(page, 'USDT协议').click();
    await page.getByText('确定').last().click();
    await button(page, '添加').click();
    await page.getByText('请输入 T 开头 34 位或 0x 开头 42 位的地址').waitFor();
    await field(page, 'USDT地址').fill('T9yD14Nj9j7xAB4dbGeiX9h8unkKHxuWwb');
    await button(page, '添加').click();
    await page.getByText('添加成功').waitFor();
    // Opens the row again to see that the address was kept, with its protocol.
    await row(page, 'USDT').click();
    await page.getByText('TRC20').waitFor();
    await button(page, '关闭').click();

    await row(page, '设置安全密码').click();
    // The two passwords differ in their last digit, so the form must refuse them before the right
    // pair is set.
    await fill(page, { 真实姓名: '周望舒', 新密码: '471147', 确认密码: '471148' });
    await button(page, '确定').click();
    await page.getByText('确认密码与密码不一致').waitFor();
    await field(page, '确认密码').fill('471147');
    await button(page, '确定').click();
    await page.getByText('设置成功').waitFor();
    await endWith(phone, 'newbie111', '471147', 'T9yD14Nj9j7xAB4dbGeiX9h8unkKHxuWwb');
  });

  const CARD = '6222021234567888';
  // What the form asks for in each currency, beside the name, the card number and the bank: field
  // names as the page shows them, with a text for each.
  const asked: [CurrencyCode, Record<string, string>][] = [
    ['CNY', { 开户行: '鲸湾支行' }],
    ['VND', { 开户行: '鲸湾支行' }],
    ['JPY', { 银行代号: '012' }],
    ['INR', { 'IFSC Code': 'WHAL0000123', UPI账号: 'zhou@whale' }],
    ['COP', { 证件号: '1020304050', 邮箱: 'zhou@mail.test' }],
  ];
  for (const [currency, more] of asked) {
    it(`takes a bank card with what ${currency} needs`, async () => {
      // Set before the page opens, so that the app meets this currency from its first answer on.
      site.sandbox.state.settings.currency = currency;
      const phone = await openCentre();
      const { page } = phone;
      await row(page, '银行卡').click();
      await fill(page, { 真实姓名: '周望舒', 卡号: CARD, ...more });
      await button(page, '银行').click();
      await page.getByText('海港商业银行').click();
      await button(page, '添加').click();
      await page.getByText('添加成功').waitFor();
      const card = site.sandbox.state.members.named('newbie1')?.payoutAccounts.get('bank');
      const kept = Object.values(card ?? {});
      // Looks at the values alone, whatever the site calls them. The bank was picked by its
      // Chinese name but must arrive as harbour_bank.
      for (const text of ['harbour_bank', ...Object.values(more)]) assert.ok(kept.includes(text), text);
      await endWith(phone, CARD);
    });
  }

  it("turns a guest's into a member's", async () => {
    const phone = await visit();
    const { page } = phone;
    await openLogin(page);
    await button(page, '游客登录').click();
    await button(page, '账号升级').click();
    await fill(page, {
      用户名: 'harbour7',
      登录密码: 'Secret!77',
      确认密码: 'Secret!77',
      手机号: '13800138077',
    });
    await button(page, '获取验证码').click();
    await page.getByText('90s').waitFor();
    await field(page, '手机验证码').fill(lastCode());
    await button(page, '立即升级').click();
    await solvePuzzle(page);
    await page.getByText('您将享受以下权益：').waitFor();
    // The page's welcome alone could be wrong: the sandbox must know harbour7, and no longer as a
    // guest.
    assert.equal(site.sandbox.state.members.named('harbour7')?.guest, false);
    await endWith(phone, 'Secret!77');
  });
});
