import { describe, it } from 'node:test';
import type { Page } from 'playwright-core';
import { glimpse } from './glimpses.ts';
import { balance, openLogin, openMine, passLogin, signOut } from './signIn.ts';
import { button, field, fill, useAccounts } from './useAccounts.ts';

/** Joins points of the gesture pad, which are counted row by row. */
async function draw(page: Page, label: string, points: string): Promise<void> {
  const pad = page.getByLabel(label, { exact: true });
  await pad.hover();
  const { x, y, width } = (await pad.boundingBox()) ?? { x: 0, y: 0, width: 0 };
  const moveTo = (point: string) => {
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

describe('an account', () => {
  const { visit, lastCode, endWith } = useAccounts();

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
    await draw(page, '请滑动绘制新手势', '123');
    await glimpse(page, '请至少选择四个点');
    await draw(page, '请滑动绘制新手势', '14789632');
    await draw(page, '请确认手势密码', '14789632');
    await glimpse(page, '密码设置成功');
    await lock(true).waitFor();

    await page.reload();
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
    await page.getByPlaceholder('请输入用户名').fill('Newbie1');
    await button(page, '登录').click();
    await page.getByPlaceholder('请输入用户名').waitFor({ state: 'detached' });
    await draw(page, '请绘制解锁图案', '14789632');
    await page.getByLabel('请绘制解锁图案').waitFor({ state: 'detached' });
    await balance(page).waitFor();
    await endWith(phone, 'newbie111', '14789632');
  });
});
