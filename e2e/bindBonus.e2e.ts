/*
 * Binds a phone from the offers' page and claims the bonus for it, then follows the offer for a
 * bank card to where cards are bound. The steps build on each other: the code has to be sent
 * before it can be typed, and the claim button appears under its name only once the phone is
 * bound. Requests and balance are read from the sandbox, because the page alone can't show that
 * the bonus was paid once.
 */
import assert from 'node:assert/strict';
import { describe, it } from 'node:test';
import type { Member } from '../sandbox/state/Members.ts';
import { until } from './browser.ts';
import { openLogin, openMine, passLogin } from './signIn.ts';
import { button, fill, useAccounts } from './useAccounts.ts';

const CLAIM = '/activity-api/v5/taskOrigin/bindJackpotPhoneApply';

describe('a bonus for binding', () => {
  const { site, visit, lastCode } = useAccounts();

  it('a phone is paid once, after the phone is bound on the offers’ own page', async () => {
    const { page, complaints } = await visit();
    await openLogin(page);
    await passLogin(page, 'newbie1', 'newbie111');
    await openMine(page, '会员优惠');
    await button(page, '绑定送彩金').click();
    await button(page, '去绑定 绑定手机 送 8 元').click();
    await fill(page, { 手机号码: '13800138123' });
    await button(page, '获取验证码').click();
    await until(lastCode);
    await fill(page, { 验证码: lastCode() });
    await button(page, '立即绑定').click();
    await page.getByRole('dialog', { name: '讯息' }).getByText('绑定成功').waitFor();
    assert.equal(site.sandbox.asked('/mobile-api/v5/mineOrigin/updateUserPhone')[0]?.headers.source, 'phone');
    await button(page, '关闭').click();

    const claim = button(page, '领取彩金 绑定手机 送 8 元');
    // Two quick presses must lead to one request and one payment. The balance is in cents, so 8
    // yuan make 800, and a second payment would make 1600.
    await claim.dblclick();
    await page.getByRole('dialog').getByText('¥8.00').waitFor();
    await button(page, '关闭').click();
    await button(page, '已领取 绑定手机 送 8 元').waitFor();
    assert.equal(site.sandbox.asked(CLAIM).length, 1);
    assert.equal((site.sandbox.state.members.named('newbie1') as Member).balance, 800);

    await button(page, '去绑定 绑定银行卡 送 18 元').click();
    await page.getByRole('button', { name: /^银行卡/ }).waitFor();
    assert.deepEqual(complaints, []);
  });
});
