/*
 * Walks through the member's own tab: every entry in ENTRIES and back, the favourite and recent
 * games, then settings, signing out and the change of language. Each test begins with open(),
 * which signs in and also returns the sandbox's record of the member, so that a press on the
 * screen can be checked against what the site has stored. The steps within a test build on each
 * other and cannot be put in another order.
 */
import assert from 'node:assert/strict';
import { afterEach, describe, it } from 'node:test';
import type { Page } from 'playwright-core';
import type { Member } from '../sandbox/state/Members.ts';
import { until, useSite } from './browser.ts';
import { glimpse } from './glimpses.ts';
import { openMine, signIn } from './signIn.ts';
import { button } from './useAccounts.ts';

/** Each entry of the tab; of the pages for money, games and help also something that stands there. */
const ENTRIES: [entry: string, shown?: string][] = [
  ['快速存款', '选择金额'],
  ['立即提现', '取款说明'],
  ['投注记录', '搜索'],
  ['资金记录', '搜索'],
  ['资金账户', '一键回收'],
  ['优惠记录', '已发放'],
  ['最新公告'],
  ['申请优惠'],
  ['全民推广'],
  ['VIP权益'],
  ['我的收藏', '深海巨鲨'],
  ['最近玩过', '按次数'],
  ['时时返水'],
  ['会员优惠'],
  ['帮助中心', '新手上路'],
  ['安全中心', '修改登录密码'],
];

describe("the member's own tab", () => {
  const site = useSite();
  afterEach(() => site.sandbox.reset());

  async function open(): Promise<{ page: Page; complaints: string[]; member: Member }> {
    const phone = await site.visit();
    await signIn(phone.page);
    await openMine(phone.page);
    return { ...phone, member: site.sandbox.state.members.named('demo88') as Member };
  }

  it('leads to everything that is theirs, and back', async () => {
    const { page, complaints } = await open();
    for (const [entry, shown] of ENTRIES) {
      const way = page.getByRole('button', { name: entry, exact: true });
      await way.click();
      // An entry without a text of its own counts as opened once its button is hidden. The others
      // wait for their text, of which the last match is taken, as the same words may stand
      // elsewhere too.
      await (shown ? page.getByText(shown).last().waitFor() : way.waitFor({ state: 'hidden' }));
      // The money tab has no page to go back from.
      if (await page.getByRole('tab', { name: '我的', exact: true, selected: false }).count())
        await openMine(page);
      else await page.goBack();
      // This text belongs to the member's tab, so the next entry is not looked for before the way
      // back is complete.
      await page.getByText('上次登录时间').waitFor();
    }
    assert.deepEqual(complaints, []);
  });

  it('shows the games they like and played last, and opens them', async () => {
    const { page, complaints, member } = await open();
    await button(page, '我的收藏').click();
    // Read before the press, as the site changes this same set.
    const before = member.favourites.size;
    await page.getByRole('button', { name: '取消收藏' }).first().click();
    await button(page, '确定').click();
    await glimpse(page, '取消收藏成功');
    await page.getByRole('button', { name: /^深海巨鲨/ }).waitFor({ state: 'detached' });
    assert.equal(member.favourites.size, before - 1);

    await page.getByText('潜龙出海').last().click();
    await page.frameLocator('iframe').getByRole('button', { name: '开始' }).waitFor();
    // Going back from a running game does not leave it at once but brings up a question, which has
    // to be answered first.
    await page.goBack();
    const question = page.getByRole('dialog').filter({ hasText: '是否要退出呢' });
    await question.getByRole('button', { name: '退出' }).click();
    // Polled, because the balance on the site may rise only some time after the game is left.
    await until(() => member.balance > 0);
    await page.getByRole('tab', { name: '最近玩过' }).click();
    await page.getByRole('button', { name: /^潜龙出海/ }).waitFor();
    assert.match(await page.getByText('最近登录').first().innerText(), /\d{4}(\.\d\d){2} \d\d:\d\d:\d\d/);
    await page.getByRole('radio', { name: '按次数' }).click();
    await page.getByText('最近一周').first().waitFor();
    assert.deepEqual(complaints, []);
  });

  it('keeps their settings, speaks their language and lets them out', async () => {
    const { page, complaints } = await open();
    await button(page, '设置').click();
    // The state is part of the search. Pressing sound(true) thus also proves that the sound was
    // on, and finding sound(false) later proves that the change was kept.
    const sound = (isOn: boolean) => page.getByRole('switch', { name: '声音', checked: isOn });
    await sound(true).click();
    await button(page, '关于我们').click();
    await page.frameLocator('iframe').getByText('一个钱包畅玩所有平台').waitFor();
    // Both presses come before the app can answer the first.
    await page.evaluate(() => {
      // Two pages lie above the tab, the settings and the one opened from them, so two steps back
      // end exactly on it.
      history.back();
      history.back();
    });
    await page.getByText('上次登录时间').waitFor();
    await button(page, '设置').click();
    await sound(false).waitFor();
    await button(page, '退出登录').click();
    // Refuses a single call. The member stays signed in after the first attempt, and the second
    // gets the site's usual answer.
    site.sandbox.next('/mobile-api/v5/mineOrigin/logout', {
      body: { success: false, message: '游戏进行中' },
    });
    await button(page, '退出').click();
    await glimpse(page, '游戏进行中');
    await button(page, '退出登录').click();
    await button(page, '退出').click();
    await page.getByPlaceholder('请输入用户名').waitFor();

    // Signing out has led to the login; one step back is the app as a visitor sees it.
    await page.goBack();
    await openMine(page);
    await page.getByText('贵宾,欢迎使用我的服务').waitFor();
    await button(page, '简体中文').click();
    await page.getByText('English').last().click();
    await button(page, '确定').click();
    await page.getByRole('tab', { name: 'Home' }).waitFor();
    await page.getByRole('tab', { name: 'My' }).click();
    await page.getByText('Security Center').waitFor();
    assert.equal(await page.getByText('Help Center').count(), 0);
    assert.deepEqual(complaints, []);
  });
});
