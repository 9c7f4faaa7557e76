/*
 * Opens accounts in three ways: with the ordinary form, through another company's account, and by
 * upgrading a guest. Each way asks for a code by text message and then a puzzle, and ends with the
 * same closing steps, which are given the password where one was chosen. The code is read from the
 * sandbox's side only after the form's countdown has shown that it was requested.
 */
import assert from 'node:assert/strict';
import { describe, it } from 'node:test';
import { glimpse } from './glimpses.ts';
import { balance, openLogin, pressAway, signOut } from './signIn.ts';
import { button, field, fill, useAccounts } from './useAccounts.ts';

describe('a new account', () => {
  const { site, visit, solvePuzzle, lastCode, endWith } = useAccounts();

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
    await glimpse(page, '90s');
    // A wrong code first: the form must keep its other fields, since only the code is filled in
    // again before the second try.
    await field(page, '手机验证码').fill('000000');
    await button(page, '立即注册').click();
    await solvePuzzle(page);
    await glimpse(page, '短信验证码错误或已过期');
    await field(page, '手机验证码').fill(lastCode());
    await button(page, '立即注册').click();
    // Every attempt to send the form brings a new puzzle, also after a refusal.
    await solvePuzzle(page);
    await balance(page).waitFor();

    // Switched on only now, so that signing in asks for a puzzle. It comes before signing out,
    // which leads to the form concerned.
    site.sandbox.state.settings.loginPuzzle = 'slider';
    await signOut(page);
    // One character off, to see that the refusal comes after a solved puzzle and that the form can
    // be used again.
    await page.getByPlaceholder('请输入密码').fill('Secret!78');
    await button(page, '登录').click();
    await solvePuzzle(page);
    await glimpse(page, '用户名或密码错误');
    await page.getByPlaceholder('请输入密码').fill('Secret!77');
    await button(page, '登录').click();
    await solvePuzzle(page);
    await balance(page).waitFor();
    await endWith(phone, 'Secret!77');
  });

  it("is opened with another company's account, also from the form that asks for more", async () => {
    const phone = await visit();
    const { page } = phone;
    // Tells the two forms apart: the ordinary one has this field, the one reached through the
    // other company has not. The locator searches anew at each use, so it serves for both checks.
    const password = page.getByRole('textbox', { name: '登录密码' });
    await openLogin(page);
    await button(page, '注册').click();
    await password.waitFor();
    await page.getByRole('link', { name: '登录' }).click();
    await button(page, 'Google').click();
    pressAway(page.frameLocator('iframe').getByRole('button', { name: 'mumu' }));
    await field(page, '手机号').fill('13800138077');
    await password.waitFor({ state: 'detached' });
    await button(page, '获取验证码').click();
    await glimpse(page, '90s');
    await field(page, '手机验证码').fill(lastCode());
    await button(page, '立即注册').click();
    await solvePuzzle(page);
    await balance(page).waitFor();
    // No password was chosen on this way, so none is passed on.
    await endWith(phone);
  });

  it('makes a member of a guest', async () => {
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
    await glimpse(page, '90s');
    await field(page, '手机验证码').fill(lastCode());
    await button(page, '立即升级').click();
    await solvePuzzle(page);
    await page.getByText('您将享受以下权益：').waitFor();
    // Also fails if there is no such member, as undefined is not strictly equal to false.
    assert.equal(site.sandbox.state.members.named('harbour7')?.guest, false);
    await endWith(phone, 'Secret!77');
  });
});
