/*
 * Plays a member's deposits through the pages and compares them with the sandbox's own state,
 * where sums are in cents. Each test opens the deposit form through openDeposit, drives it by its
 * visible texts and then reads the order that came of it. In the first test approve acts for the
 * operator: it settles the one pending order and checks state and page. The others deal with a
 * lost answer, an account that changes meanwhile and a window that does not open, and leave their
 * order pending.
 */
import assert from 'node:assert/strict';
import { afterEach, describe, it } from 'node:test';
import type { Page } from 'playwright-core';
import type { Member } from '../sandbox/state/Members.ts';
import type { Deposit } from '../sandbox/state/Orders.ts';
import { useSite, type Visit } from './browser.ts';
import { glimpse } from './glimpses.ts';
import { signIn } from './signIn.ts';
import { sleep } from './sleep.ts';

describe('paying in', () => {
  const site = useSite();
  afterEach(() => site.sandbox.reset());

  const member = () => site.sandbox.state.members.named('demo88') as Member;
  /** Those of this visit: the member has others from before. */
  const deposits = () =>
    site.sandbox.state.orders
      .pending()
      .filter((order): order is Deposit => order.kind === 'deposit' && order.at > member().signedInAt);
  // The same name can stand on the page and in a dialog over it; the last one is taken to be the
  // upper. The exact match keeps 付款 from finding 付款完成.
  const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().click();
  const choose = (page: Page, channel: string) => page.getByText(channel, { exact: true }).first().click();
  const amount = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });
  const yuan = (cents: number) => `¥${(cents / 100).toLocaleString('en', { minimumFractionDigits: 2 })}`;
  const see = (page: Page, text: string) => page.getByText(text, { exact: true }).last().waitFor();

  async function openDeposit(): Promise<Visit> {
    const phone = await site.visit();
    await signIn(phone.page);
    await phone.page.getByRole('tab', { name: '存款' }).click();
    await amount(phone.page, '存款金额').waitFor();
    return phone;
  }

  /** Says what the site has been told, lets it approve the deposit, and waits for the balance on the page. */
  async function approve(page: Page, brings: number): Promise<Deposit> {
    const before = member().balance;
    // Only pending orders are listed, so a test with several deposits has to approve each before
    // it makes the next, or this finds more than one.
    const [order, ...more] = deposits();
    assert.ok(order && !more.length, 'one deposit');
    site.sandbox.state.orders.approve(order.no);
    assert.equal(member().balance, before + brings);
    await see(page, yuan(member().balance));
    return order;
  }

  it('goes by a payment page, by a transfer and with coins, and the balance follows', async () => {
    const { page, complaints } = await openDeposit();

    // Online banking, with another offer than the first.
    await amount(page, '存款金额').fill('5000');
    await press(page, '支付银行 请选择支付银行');
    await press(page, '确定');
    await press(page, '提交');
    await see(page, '¥5,000.00');
    await page.getByText('笔笔存送 2%').click();
    await page.getByText('大额存款礼金').click();
    await press(page, '确定');
    // The wait begins before the press and is awaited after it, since a popup that opens in
    // between would be missed.
    const opened = page.waitForEvent('popup');
    await press(page, '立即存款');
    await (await opened).getByText('¥5,000.00').waitFor();
    await (await opened).close();
    await press(page, '付款完成');
    // The ¥5,000.00 paid in and ¥188.00 on top make 518,800 cents.
    const online = await approve(page, 518_800);
    assert.equal(online.offer?.id, '5103');
    assert.equal(await amount(page, '存款金额').inputValue(), '');

    // A transfer from the bound card.
    await choose(page, '公司入款');
    await press(page, '¥1,000.00');
    await press(page, '提交');
    await see(page, '6222020000001088');
    await see(page, '¥1,000.00');
    await press(page, '提交');
    await see(page, '¥1,005.00');
    await press(page, '立即存款');
    await glimpse(page, '提交成功');
    await amount(page, '存款金额').waitFor();
    // 102,500 cents are ¥1,025.00, which is ¥20.00 more than the ¥1,005.00 the page asked for.
    await approve(page, 102_500);

    // Coins, typed as many number keys have it.
    await choose(page, '数字货币');
    await amount(page, '存入数量').fill('100,5');
    await press(page, '提交');
    await see(page, 'TSandboxDemoAddressDoNotPay1111111');
    await press(page, '提交');
    // At this rate 100.5 coins are worth ¥721.59, or 72,159 cents. Two per cent of that are
    // 1,443.18 cents, of which the whole 1,443 are expected below.
    await see(page, '1.00 USDT = ¥7.18');
    await press(page, '立即存款');
    await glimpse(page, '提交成功');
    await amount(page, '存款金额').waitFor();
    // Two per cent come on top.
    const coins = await approve(page, 72_159 + 1443);
    assert.equal(coins.deal?.coins, '100.5');
    assert.deepEqual(complaints, []);
  });

  it('sends one order however often the button is pressed, and leaves a lost answer to the records', async () => {
    const { page } = await openDeposit();
    await choose(page, '扫码支付');
    await press(page, '¥300.00');
    await press(page, '提交');
    // The request is let through to the site first, so the order exists there; only then is the
    // answer withheld from the page.
    await page.route('**/scanPay*', async (route) => {
      await route.fetch();
      await route.abort();
    });
    const pay = page.getByRole('button', { name: '立即存款' });
    // Both clicks run in one task of the page, so no answer to the first can arrive before the
    // second.
    await pay.evaluate((button: HTMLElement) => {
      button.click();
      button.click();
    });
    await press(page, '查看记录');
    await pay.waitFor({ state: 'detached' });
    assert.equal(deposits().length, 1);
  });

  it('leads to this morning’s account from a page of last evening, and says when that one changes, too', async () => {
    const { page, complaints } = await openDeposit();
    const { settings } = site.sandbox.state;
    await choose(page, '公司入款');
    await page.getByRole('radio', { name: '潮汐银行转账' }).click();
    await amount(page, '存款金额').pressSequentially('20,000');
    settings.newAccounts = true;
    await sleep(page, 8);
    await press(page, '提交');
    await see(page, '7341111111113199');
    await see(page, '¥20,000.00');

    const changed = page.getByText('收款账号已更换', { exact: false });
    // The count does not wait, so it has to follow the new account's number. The first change came
    // before any account was shown and needs no notice; the next one does.
    assert.equal(await changed.count(), 0);
    settings.newAccounts = false;
    await sleep(page, 1);
    await changed.waitFor();
    await see(page, '7341111111113199');
    // Whoever has paid goes on. What they confirm covers the page.
    await press(page, '提交');
    await page.getByRole('dialog').getByText('收款账号已更换', { exact: false }).waitFor();
    await press(page, '立即存款');
    await glimpse(page, '提交成功');
    // The comma in the typed 20,000 parts thousands, giving 2,000,000 cents, whereas in the coins'
    // 100,5 it stands for the decimal point.
    assert.equal(deposits()[0]?.sum, 2_000_000);
    assert.deepEqual(complaints, []);
  });

  it('keeps the way to the payment page above the notice where a browser wants a press for it', async () => {
    const { page } = await openDeposit();
    // Acts like a browser that blocks the window: the first call returns null. It puts the real
    // function back beforehand, so the later press on 付款 does open the page.
    await page.evaluate(() => {
      const { open } = window;
      window.open = () => {
        window.open = open;
        return null;
      };
    });
    await choose(page, '扫码支付');
    await press(page, '¥300.00');
    await press(page, '提交');
    await press(page, '立即存款');
    await see(page, '付款完成');
    const opened = page.waitForEvent('popup');
    await press(page, '付款');
    await (await opened).getByText('确认支付').waitFor();
    await (await opened).close();
    await press(page, '二维码已过期');
    await page.getByText('付款完成').waitFor({ state: 'detached' });
    assert.equal(deposits()[0]?.problem, '二维码已过期');
  });
});
