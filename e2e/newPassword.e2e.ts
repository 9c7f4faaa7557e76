/*
 * Changes a member's password in the centre and checks that the sign-in form comes up while the
 * answer to the logout is held back for 20 seconds, then signs in again.
 */
import assert from 'node:assert/strict';
import { describe, it } from 'node:test';
import { until } from './browser.ts';
import { glimpse } from './glimpses.ts';
import { balance, passLogin } from './signIn.ts';
import { button, fill, row, useAccounts } from './useAccounts.ts';

const LOGOUT = '/mobile-api/v5/mineOrigin/logout';

describe('a new password', () => {
  const { site, openCentre, endWith } = useAccounts();

  it('is asked for at once, though the site is long in ending the session', async () => {
    const phone = await openCentre();
    const { page } = phone;
    site.sandbox.next('/mobile-api/v5/mineOrigin/updateLoginPassword', { body: { code: '0' } });
    site.sandbox.next(LOGOUT, { delay: 20_000 });
    await row(page, '修改登录密码').click();
    await fill(page, { 当前密码: 'newbie111', 新密码: 'Secret!77', 确认密码: 'Secret!77', 验证码: '4711' });
    await button(page, '确定').click();
    await glimpse(page, '修改成功');
    const login = page.getByPlaceholder('请输入用户名');
    await login.waitFor();
    // The form may show before the request has reached the sandbox, hence the polling. The token
    // in its header shows that the session's key was not dropped before the logout went out.
    await until(() => site.sandbox.asked(LOGOUT).length);
    assert.ok(site.sandbox.asked(LOGOUT)[0]?.headers.usertoken);
    assert.equal(await login.count(), 1);
    await passLogin(page, 'newbie1', 'newbie111');
    await balance(page).waitFor();
    await endWith(phone, 'Secret!77');
  });
});
