/*
 * Walks a member through withdrawing money in a browser, from signing in to the order that the
 * sandbox books. The helper open signs in and stops at the withdrawal page, and confirm takes the
 * form through its confirmation and the security password. The tests then compare what the page
 * says with the member's balance and running order in the sandbox. Besides the plain ways to be
 * paid, they cover a member with nothing set up, money coming back from a game, and a submission
 * whose answer is lost.
 */
import assert from 'node:assert/strict';
import { describe, it } from 'node:test';
import type { Page } from 'playwright-core';
import { glimpse, timesShown } from './glimpses.ts';
import { openLogin, openMine, passLogin, signIn } from './signIn.ts';
import { button, chooseBank, fill, row, useAccounts } from './useAccounts.ts';

const SUBMIT = '/mobile-api/v5/withdrawOrigin/submitWithdraw';

/** Demo members repeat the digit that their name ends in. */
const secretOf = (username: string) => (username.at(-1) ?? '').repeat(6);

describe('a member withdraws', () => {
  const { site, visit, endWith } = useAccounts();

  async function open(username: string) {
    const phone = await visit();
    await openLogin(phone.page);
    // The sign-in password is the name with its last digit twice more: demo88 has the secret
    // 888888, whose slice from 4 is 88, which makes demo8888.
    await passLogin(phone.page, username, username + secretOf(username).slice(4));
    await openMine(phone.page, '立即提现');
    await phone.page.getByText('取款说明').waitFor();
    const member = site.sandbox.state.members.named(username);
    assert.ok(member);
    return { phone, page: phone.page, member };
  }

  async function confirm(page: Page, securityPassword: string) {
    await button(page, '提交').click();
    await button(page, '确认提交').click();
    await fill(page, { 安全密码: securityPassword });
    await button(page, '提交').click();
  }

  // Each road holds its title, the member, the cents that should be paid out of 100_000, and the
  // steps that choose the way on the page.
  const roads: [string, string, number, (page: Page) => Promise<void>][] = [
    ['a card', 'demo88', 99_800, async () => undefined],
    ['a coin address', 'bound66', 99_000, (page) => page.getByRole('tab', { name: 'USDT' }).click()],
    [
      'a Pix key',
      'demo88',
      100_000,
      async (page) => {
        await fill(page, { 真实姓名: '林海风' });
        await row(page, '账户类型').click();
        await page.getByText('PHONE').click();
        await button(page, '确定').click();
        await fill(page, { PHONE: '11912345678' });
      },
    ],
  ];
  for (const [account, username, pays, choose] of roads) {
    it(`to ${account}`, async () => {
      // The currency is changed before the member signs in, so the page is opened with it already
      // in force.
      if (account === 'a Pix key') site.sandbox.state.settings.currency = 'BRL';
      const { phone, page, member } = await open(username);
      const before = member.balance;
      await choose(page);
      await fill(page, { 取款金额: '1000' });
      await confirm(page, secretOf(username));
      await glimpse(page, '提交成功');
      const order = site.sandbox.state.orders.running(member);
      assert.ok(order);
      await page.getByText(order.no).waitFor();
      // Any fee comes out of what is paid, not on top: the card pays 99_800, while the balance
      // falls by the full 100_000.
      assert.deepEqual([order.pays, member.balance], [pays, before - 100_000]);
      await button(page, '取消').click();
      await fill(page, { 取款金额: '1000' });
      // The first order is still running, so a second one is refused at this button, before any
      // confirmation or password.
      await button(page, '提交').click();
      await page.getByText('当前已有订单在提取中').waitFor();
      await endWith(phone, secretOf(username));
    });
  }

  it('and binds a card and sets a security password on the way', async () => {
    const { phone, page, member } = await open('newbie1');
    // The money is set after the page has opened, so the 5,000.00 awaited below shows that the
    // page has read the balance again.
    member.ledger.set('main', 500_000);
    await button(page, '立即绑定').click();
    await fill(page, { 真实姓名: '周望舒', 卡号: '6222021234567888', 开户行: '鲸湾支行' });
    await chooseBank(page, '海港商业银行');
    await button(page, '添加').click();
    await page.getByText('海港商业银行 6222').waitFor();
    await page.getByText('5,000.00').last().waitFor();

    await fill(page, { 取款金额: '1000' });
    // With no security password yet, the first press leads to setting one; the form is submitted
    // afresh by confirm afterwards.
    await button(page, '提交').click();
    await button(page, '立即设置').click();
    await fill(page, { 真实姓名: '周望舒', 密码: '135790', 确认密码: '135790' });
    await button(page, '确定').click();
    const news = page.getByText('设置成功');
    await news.waitFor();
    // Waits until the notice has gone, so that the next steps start on a page without it.
    await news.waitFor({ state: 'detached' });
    await confirm(page, '135790');
    await glimpse(page, '提交成功');
    assert.equal(site.sandbox.state.orders.running(member)?.sum, 100_000);
    await endWith(phone, '135790');
  });

  it('right after a game, whose money the page waits for', async () => {
    const { page } = await visit();
    await signIn(page);
    await page.getByText('潜龙出海').last().click();
    await page.frameLocator('iframe').getByRole('button', { name: '开始' }).waitFor();
    await page.goBack();
    await page.getByRole('dialog').getByRole('button', { name: '退出' }).click();
    await openMine(page, '立即提现');
    await page.getByText('14,583.00').last().waitFor();
    await fill(page, { 取款金额: '1000' });
    await button(page, '提交').click();
    // The confirmation has to be there before the count below: zero refusals would prove nothing
    // while the page was still deciding.
    await button(page, '确认提交').waitFor();
    assert.equal(await timesShown(page, '余额不足'), 0);
  });

  it('and looks at the records when no answer comes; the page then knows how things stand', async () => {
    const { page, member } = await open('demo88');
    await fill(page, { 取款金额: '1000' });
    // The submission gets a 502, which leaves the member not knowing whether the order was booked.
    site.sandbox.next(SUBMIT, { status: 502 });
    await confirm(page, '888888');
    await button(page, '查看记录').click();
    await button(page, '返回').waitFor();
    // Booked after all, as far as this member can tell.
    const details = { way: 'bank', account: '', sum: 100_000, pays: 100_000 };
    const fees = { counterFee: 0, administrativeFee: 0, deductFavorable: 0 };
    site.sandbox.state.orders.withdraw(member, { ...details, ...fees });
    // Going back must make the page ask for the state of things again, since the order was booked
    // behind its back.
    await button(page, '返回').click();
    await page.getByText('当前已有订单在提取中').waitFor();
    // The page learns of the order without sending the withdrawal a second time.
    assert.equal(site.sandbox.asked(SUBMIT).length, 1);
  });
});
