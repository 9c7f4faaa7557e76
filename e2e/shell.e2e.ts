/*
 * Tries what frames the pages of the app: the menu, the tabs at the bottom, customer service and
 * the browser's way back. Each test visits the site anew, and answers that differ from the usual
 * are queued with the sandbox before the step that needs them. Results are read from the screen
 * and, where money moves, from the member in the sandbox as well. Where a test takes complaints
 * from its visit, that list must still be empty at the end.
 */
import assert from 'node:assert/strict';
import { statSync } from 'node:fs';
import { afterEach, describe, it } from 'node:test';
import type { Page } from 'playwright-core';
import type { Member } from '../sandbox/state/Members.ts';
import { useSite } from './browser.ts';
import { glimpse } from './glimpses.ts';
import { balance, signIn, still } from './signIn.ts';

const SERVICE = '/mobile-api/v5/origin/getCustomerService';

describe('the shell', () => {
  const site = useSite();
  afterEach(() => site.sandbox.reset());

  const tab = (page: Page, name: string) => page.getByRole('tab', { name });
  // Gives the attribute as text, 'true' or 'false', or null without one; hence the comparisons
  // with strings.
  const isMarked = (page: Page, name: string) => tab(page, name).getAttribute('aria-selected');

  it("collects a member's money in the menu, hides it, and signs them out", async () => {
    const { page, complaints } = await site.visit();
    const member = site.sandbox.state.members.named('demo88') as Member;
    await signIn(page);
    await balance(page).click();
    const menu = page.getByRole('dialog').filter({ hasText: '欢迎回来' });
    const before = member.balance;
    // A second press changes nothing while the first is under way.
    await menu.getByText('一键回收').click();
    await menu.getByText('一键回收').click();
    await glimpse(page, '一键回收成功');
    await page.getByText('一键回收成功').waitFor({ state: 'detached' });
    // Both presses together have made one call, so the second was swallowed by the app and not
    // merely answered alike.
    assert.equal(site.sandbox.asked('/game-api/v5/mineOrigin/recovery').length, 1);
    assert.ok(member.balance > before);
    // The balance is kept in cents: 123450 becomes 1234.5 and is shown as 1,234.50. Without the
    // two digits asked for, the last nought would be missing.
    const shown = (member.balance / 100).toLocaleString('en-US', { minimumFractionDigits: 2 });
    await menu.getByText(`¥${shown}`).waitFor();
    await menu.getByRole('switch').click();
    await menu.getByText('********').waitFor();

    await menu.getByText('退出').click();
    await page.getByText('是否要退出呢?').waitFor();
    // The menu is a dialog with the same word in it; the button of the question comes last in the
    // document.
    await page.getByRole('dialog').getByRole('button', { name: '退出' }).last().click();
    await page.getByPlaceholder('请输入用户名').waitFor();
    // A new load must find a visitor, too: signing out has to outlast the page that did it.
    await page.reload();
    await page.getByRole('button', { name: '登录', exact: true }).waitFor();
    assert.deepEqual(complaints, []);
  });

  it('asks a visitor to sign in before money matters, on any tab', async () => {
    const { page } = await site.visit();
    // Holds the service page back for a second and a half, so that the progress sign can be caught
    // before it goes.
    site.sandbox.next('/service/', { delay: 1500 });
    await tab(page, '客服').click();
    const sign = page.locator('iframe + [role=progressbar]');
    await sign.waitFor();
    await page.frameLocator('iframe').getByText('在线客服').first().waitFor();
    await sign.waitFor({ state: 'detached' });
    await tab(page, '存款').click();
    await page.getByPlaceholder('请输入用户名').waitFor();
    // The sign-in has come up over customer service. The deposit tab was pressed but not entered,
    // so the mark stays where it was.
    assert.deepEqual([await isMarked(page, '客服'), await isMarked(page, '存款')], ['true', 'false']);
  });

  it('opens customer service outside the app where the site has it so', async () => {
    const customerUrl = new URL('/service/', site.sandbox.url).href;
    // Stays in force for repeated calls, and is set before the visit, so that it holds whenever
    // the app asks.
    site.sandbox.next(SERVICE, { body: { code: '0', data: { isInlay: false, customerUrl } }, always: true });
    const { page } = await site.visit();
    await tab(page, '首页').click();
    // Listens before the press, as the new window could open before a later wait began.
    const outside = page.waitForEvent('popup');
    await tab(page, '客服').click();
    assert.equal((await outside).url(), customerUrl);
    assert.equal(await isMarked(page, '首页'), 'true');
  });

  it("goes back by the browser's button: from a dialog, from a page, and never out of the app", async () => {
    const { page, complaints } = await site.visit();
    await tab(page, '电子').click();
    const provider = page.getByText('塔沃罗').last();
    // A click before that would drag the pages on.
    await still(provider);
    await provider.click();
    const search = page.getByRole('button', { name: '搜索' });
    await search.waitFor();
    // The banners go on while another page hides them.
    await page.waitForTimeout(5000);
    await page.goBack();
    await tab(page, '首页').waitFor();
    assert.equal(await search.count(), 0);
    // Asks what lies topmost at a point near the upper edge. A banner that is in the page but
    // covered, or has slid away, doesn't count.
    const hasBanner = () => Boolean(document.elementFromPoint(187, 100)?.closest('[role=link]'));
    await page.waitForFunction(hasBanner);
    await page.getByRole('button', { name: '登录', exact: true }).first().click();
    const name = page.getByPlaceholder('请输入用户名');
    await name.waitFor();
    await page.goBack();
    await name.waitFor({ state: 'detached' });
    // Nothing is open any more, so this step back would leave the site if the app didn't catch it;
    // the lobby has to stand there still.
    await page.goBack();
    await tab(page, '首页').waitFor();
    assert.deepEqual(complaints, []);
  });

  it('keeps a picture of what support wants to know', async () => {
    const { page, complaints } = await site.visit();
    await tab(page, '客服').click();
    await page.getByRole('button', { name: '设备信息' }).click();
    // Listens before the press; the file is then measured, since an empty picture would be saved
    // with the same message.
    const picture = page.waitForEvent('download');
    await page.getByRole('button', { name: '一键截屏' }).click();
    // An empty one has a quarter of that.
    assert.ok(statSync(await (await picture).path()).size > 8000);
    await glimpse(page, '保存成功');
    assert.deepEqual(complaints, []);
  });
});
