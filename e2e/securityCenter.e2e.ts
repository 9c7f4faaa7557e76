/*
 * Walks one phone through the security centre: binds a phone number, adds a coin address and sets
 * a security password. Each form is first given something wrong, so that the refusal is seen
 * before the right entry goes through in the same form. The password and the address that were
 * accepted are handed to endWith.
 */
import { describe, it } from 'node:test';
import { glimpse } from './glimpses.ts';
import { button, field, fill, row, useAccounts } from './useAccounts.ts';

describe('the security centre', () => {
  const { openCentre, lastCode, endWith } = useAccounts();

  it('is made safe with a security password, a phone and a coin address', async () => {
    const phone = await openCentre();
    const { page } = phone;
    await row(page, '绑定手机').click();
    await field(page, '手机号码').fill('13800138077');
    await button(page, '获取验证码').click();
    await glimpse(page, '(90s)');
    await field(page, '验证码').fill('000000');
    await button(page, '立即绑定').click();
    await glimpse(page, '短信验证码错误或已过期');
    // Taken at the last moment, as the code is asked for by the press further up.
    await field(page, '验证码').fill(lastCode());
    await button(page, '立即绑定').click();
    await glimpse(page, '绑定成功');

    await row(page, 'USDT').click();
    await fill(page, { 真实姓名: '周望舒', USDT地址: 'T9yD14Nj9j7xAB4dbGeiX9h8unkKHxuWw' });
    await button(page, 'USDT协议').click();
    await page.getByText('确定').last().click();
    await button(page, '添加').click();
    // The address above has 33 characters, one short of the 34 that go with a T; the b added below
    // completes it.
    await glimpse(page, '请输入 T 开头 34 位或 0x 开头 42 位的地址');
    await field(page, 'USDT地址').fill('T9yD14Nj9j7xAB4dbGeiX9h8unkKHxuWwb');
    await button(page, '添加').click();
    await glimpse(page, '添加成功');
    await row(page, 'USDT').click();
    await page.getByText('TRC20').waitFor();
    await button(page, '关闭').click();

    await row(page, '设置安全密码').click();
    await fill(page, { 真实姓名: '周望舒', 新密码: '471147', 确认密码: '471148' });
    await button(page, '确定').click();
    await glimpse(page, '确认密码与密码不一致');
    await field(page, '确认密码').fill('471147');
    await button(page, '确定').click();
    await glimpse(page, '设置成功');
    await endWith(phone, 'newbie111', '471147', 'T9yD14Nj9j7xAB4dbGeiX9h8unkKHxuWwb');
  });
});
