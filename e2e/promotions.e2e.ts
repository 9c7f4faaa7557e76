/*
 * Plays a visitor and a member who read promotions, apply for them and are paid. The tests press
 * what the page offers and compare what it shows with the sandbox's own state, which they reach
 * directly: the member's balance and the list of applications. Some also steer the sandbox or cut
 * the line to bring about a late, lost or refused answer. The sandbox is reset after each test,
 * since applications and balances change in it.
 */
import assert from 'node:assert/strict';
import { afterEach, describe, it } from 'node:test';
import type { Page } from 'playwright-core';
import type { Member } from '../sandbox/state/Members.ts';
import { until, useSite } from './browser.ts';
import { glimpse } from './glimpses.ts';
import { openMine, passLogin, signIn } from './signIn.ts';
import { button } from './useAccounts.ts';

const APPLY = '/activity-api/v5/chessActivity/toApplyActivity';

describe('promotions', () => {
  const site = useSite();
  afterEach(() => site.sandbox.reset());

  const demo = () => site.sandbox.state.members.named('demo88') as Member;
  // Matches the beginning of the name only, so the tab is found whatever text follows the word.
  const openTab = (page: Page) => page.getByRole('tab', { name: /^优惠/ }).last().click();
  const card = (page: Page, name: string) => page.getByRole('button', { name }).first();
  const claimOf = (page: Page, name: string) => page.getByRole('button', { name: `领取 ${name}` });

  it('are read by a visitor, who signs in, applies, and gets what was promised', async () => {
    const { page, complaints } = await site.visit();
    await page.getByRole('button', { name: '登录', exact: true }).first().waitFor();
    await openTab(page);
    await page.getByRole('tab', { name: '新人专享' }).click();
    await card(page, '注册就送 18 元彩金').click();
    await page.frameLocator('iframe').getByText('彩金无流水要求').waitFor();
    await button(page, '登录账号').click();
    await passLogin(page, 'demo88', 'demo8888');
    await openTab(page);
    await card(page, '注册就送 18 元彩金').click();
    // Read before applying, as both later checks start from it: the balance is unchanged while the
    // application waits, and higher once it is granted.
    const before = demo().balance;
    const { applications } = site.sandbox.state;
    // The application has to be still waiting when the test looks at the records. The test grants
    // it by itself further down.
    applications.reviewTime = 60_000;
    await button(page, '活动申请').click();
    await page.getByText('活动申请成功').waitFor();
    await button(page, '关闭').click();
    await button(page, '优惠记录').click();
    await page.getByText('待审核').waitFor();
    await button(page, '关闭').click();
    assert.equal(demo().balance, before);

    applications.grant(applications.of(demo())[0]?.id ?? 0);
    await glimpse(page, '+18.00');
    // Balances are in cents, so the 18.00 of the tip is 1800 here.
    assert.equal(demo().balance, before + 1800);
    await button(page, '优惠记录').click();
    await page.getByText('已发放').first().waitFor();
    assert.deepEqual(complaints, []);
  });

  it('are paid once, whatever becomes of the claim, and the member knows where it stands', async () => {
    const { page } = await site.visit();
    await signIn(page);
    await openMine(page, '申请优惠');
    const { applications } = site.sandbox.state;
    const name = '注册就送 18 元彩金';
    // The answer is held back so that the second click comes while the first application is still
    // under way.
    site.sandbox.next(APPLY, { delay: 600 });
    // Both clicks happen in one call inside the page. Two clicks by Playwright would each wait
    // until the button can be pressed, and the second might come too late to put the page to the
    // test.
    await claimOf(page, name).evaluate((element: HTMLElement) => {
      element.click();
      element.click();
    });
    await page.getByText('活动申请成功').waitFor();
    assert.equal(applications.of(demo()).length, 1);
    await button(page, '关闭').click();
    await claimOf(page, name).waitFor({ state: 'detached' });

    const cut = '新会员首存礼 最高 1888 元';
    const call = `**${APPLY}.html`;
    // Fetching lets the application reach the sandbox, and aborting keeps the answer from the
    // page. So it is booked while the page sees only a failed request.
    await page.route(call, async (route) => {
      await route.fetch();
      await route.abort();
    });
    await claimOf(page, cut).click();
    await page.getByText('正在等待系统处理，请注意查看钱包余额').waitFor();
    await button(page, '关闭').click();
    // Must go before the next claim, which would otherwise lose its answer as well.
    await page.unroute(call);
    // It was booked all the same: the list has learnt of it.
    await claimOf(page, cut).waitFor({ state: 'detached' });
    // One from the double click and one from the lost answer: neither was booked twice.
    assert.equal(applications.of(demo()).length, 2);

    // The next application gets this refusal for an answer, and the page has to show its message
    // as it stands.
    site.sandbox.next(APPLY, { body: { code: '9', message: '活动人数已满' } });
    await claimOf(page, '每日首存 多送 38 元').click();
    await glimpse(page, '活动人数已满');
  });

  it('give a bonus for each deposit, and open the red packet', async () => {
    const { page, complaints } = await site.visit();
    await signIn(page);
    await openTab(page);
    await page.getByRole('tab', { name: '日常优惠' }).click();
    await card(page, '数字币充值 笔笔加赠 2%').click();
    await button(page, '活动申请').click();
    await button(page, '申请奖励').waitFor();
    const before = demo().balance;
    await page.getByRole('button', { name: '申请奖励' }).first().click();
    await page.getByText('已申请', { exact: true }).waitFor();
    const [application] = site.sandbox.state.applications.of(demo());
    // Looks at the same object again and again, so it relies on the sandbox changing the
    // application in place. If there were none, the wait would fail here and the comparison below
    // would not be reached.
    await until(() => application?.status === 'success');
    assert.equal(demo().balance, before + (application?.bonus ?? 0));
    await button(page, '关闭').click();
    await button(page, '返回').click();
    await card(page, '天天红包雨 最高 18.88 元').click();
    await button(page, '活动申请').click();
    await page.getByText('你还有 3 次 抽奖机会').waitFor();
    assert.deepEqual(complaints, []);
  });
});
