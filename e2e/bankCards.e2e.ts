/*
 * Fills in the bank card form of the security centre and compares the outcome with what the
 * sandbox keeps for the member. One test runs per currency, as each asks for its own extra fields.
 * The last test loses the answer to a submission, puts the card into the sandbox's state by hand
 * and submits another number, to see which card the page then reports.
 */
import assert from 'node:assert/strict';
import { describe, it } from 'node:test';
import type { CurrencyCode } from '../sandbox/content/currencies.ts';
import { glimpse, timesShown } from './glimpses.ts';
import { button, chooseBank, field, fill, row, useAccounts } from './useAccounts.ts';

describe('the security centre', () => {
  const { site, openCentre, endWith } = useAccounts();

  const CARD = '6222021234567888';
  // Each text is typed under its label and later looked for unchanged in the kept card.
  const asked: [CurrencyCode, Record<string, string>][] = [
    ['CNY', { 开户行: '鲸湾支行' }],
    ['VND', { 开户行: '鲸湾支行' }],
    ['JPY', { 银行代号: '012' }],
    ['INR', { 'IFSC Code': 'WHAL0000123', UPI账号: 'zhou@whale' }],
    ['COP', { 证件号: '1020304050', 邮箱: 'zhou@mail.test' }],
  ];
  for (const [currency, more] of asked) {
    it(`takes a bank card with what ${currency} needs`, async () => {
      site.sandbox.state.settings.currency = currency;
      const phone = await openCentre();
      const { page } = phone;
      await row(page, '银行卡').click();
      await fill(page, { 真实姓名: '周望舒', 卡号: CARD, ...more });
      await chooseBank(page, '海港商业银行');
      await button(page, '添加').click();
      await glimpse(page, '添加成功');
      const card = site.sandbox.state.members.named('newbie1')?.payoutAccounts.get('bank');
      // Only values are compared, whatever their keys: for INR these are harbour_bank, WHAL0000123
      // and zhou@whale. Without a card the list is empty and the first check fails.
      const kept = Object.values(card ?? {});
      for (const text of ['harbour_bank', ...Object.values(more)]) assert.ok(kept.includes(text), text);
      await endWith(phone, CARD);
    });
  }

  it('shows the card that was bound when the line dropped, not the number typed since', async () => {
    const { page } = await openCentre();
    await row(page, '银行卡').click();
    await fill(page, { 真实姓名: '周望舒', 卡号: CARD, 开户行: '鲸湾支行' });
    await chooseBank(page, '海港商业银行');
    const record = '/mobile-api/v5/userInfoOrigin/getUserInfo';
    site.sandbox.next('/mobile-api/v5/userInfoOrigin/submitBankCard', { status: 504 });
    // The record must fail as well, or the page could find out at once whether the card was bound.
    site.sandbox.next(record, { status: 504, always: true });
    await button(page, '添加').click();
    await glimpse(page, '请返回上一页或刷新重试');
    // The site has the card all the same, and the line is back.
    const member = site.sandbox.state.members.named('newbie1');
    member?.payoutAccounts.set('bank', { bankName: 'harbour_bank', bankcardNumber: CARD });
    site.sandbox.next(record, {});
    await field(page, '卡号').fill('6222021234567999');
    await button(page, '添加').click();
    // Four digits at each end are shown, so the bound card ends in 7888, where the number typed
    // since would end in 7999.
    await page.getByRole('dialog').getByText('6222****7888').waitFor();
    assert.equal(await timesShown(page, '添加成功'), 0);
  });
});
