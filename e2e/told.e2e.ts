/*
 * Checks that a press gets a visible notice even when the site's answer is of no use, such as an
 * unexpected status or a body of bare `null`. One page runs through guest entry, login, a game,
 * signing out and binding a phone. The steps build on each other, so a failed press must also
 * leave the page usable for the next.
 */
import assert from 'node:assert/strict';
import { describe, it } from 'node:test';
import type { SetAnswer } from '../sandbox/http/Interference.ts';
import { glimpse, timesShown } from './glimpses.ts';
import { balance, openLogin, passLogin } from './signIn.ts';
import { button, field, row, showCentre, useAccounts } from './useAccounts.ts';

describe('a press', () => {
  const { site, visit } = useAccounts();

  it('is answered also when the site says nothing', async () => {
    const { page } = await visit();
    const notice = '服务异常';
    let notices = 0;
    const inVain = async (path: string, answer: SetAnswer, press: () => Promise<void>) => {
      site.sandbox.next(path, answer);
      await press();
      await glimpse(page, notice);
      notices += 1;
      // The notice of an earlier press could satisfy `glimpse`, so the running total has to rise
      // by exactly one each time: the third failure must make it 3.
      assert.equal(await timesShown(page, notice), notices);
    };

    await openLogin(page);
    const enterAsGuest = () => page.getByText('游客登录').click();
    await inVain('/mobile-api/v5/registerOrigin/guestLogin', { status: 204 }, enterAsGuest);
    await page.getByPlaceholder('请输入用户名').fill('newbie1');
    await page.getByPlaceholder('请输入密码').fill('newbie111');
    await inVain('/mobile-api/v5/passport/login', { status: 503 }, () => button(page, '登录').click());
    await passLogin(page, 'newbie1', 'newbie111');

    const play = () => page.getByText('潜龙出海').last().click();
    await inVain('/game-api/v5/game/getGameUrl', { body: '' }, play);
    await inVain('/mobile-api/v5/mineOrigin/logout', { status: 201 }, async () => {
      await balance(page).click();
      await page.getByRole('dialog').getByText('退出').click();
      await page.getByRole('dialog').getByRole('button', { name: '退出' }).last().click();
    });

    await page.goBack();
    // Works only if the member is still signed in after the failed sign-out.
    await showCentre(page);
    await row(page, '绑定手机').click();
    await field(page, '手机号码').fill('13800138077');
    await field(page, '验证码').fill('471147');
    const bind = () => button(page, '立即绑定').click();
    await inVain('/mobile-api/v5/mineOrigin/updateUserPhone', { body: 'null' }, bind);
  });
});
