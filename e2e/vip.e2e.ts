/*
 * Checks that what a member claims is paid once and in the right amount, comparing what the page
 * shows with the balance in the sandbox. `open` prepares the menu, signs in and hands back the
 * live member together with the balance as it was, so a claim can be measured as a difference.
 * Balances are kept in hundredths: a rise of 1800 is shown as 18.
 */
import assert from 'node:assert/strict';
import { afterEach, describe, it } from 'node:test';
import type { Page } from 'playwright-core';
import type { Member } from '../sandbox/state/Members.ts';
import { until, useSite } from './browser.ts';
import { glimpse } from './glimpses.ts';
import { openMine, signIn } from './signIn.ts';

const CLAIM = {
  vip: '/activity-api/v5/Vip/getApplyStatus',
  rebate: '/mobile-api/v5/allPersonRecommend/rakebackProcess',
  task: '/activity-api/v5/taskOrigin/taskApply',
};

describe('a member takes what is due', () => {
  const site = useSite();
  afterEach(() => site.sandbox.reset());

  const button = (page: Page, name: string | RegExp) =>
    page.getByRole('button', { name, exact: true }).last();

  async function open(entry: string) {
    // With one activity alone, the menu leads to it directly.
    site.sandbox.state.switches.activityMenu = [{ type: 7, name: '任务中心', status: true }];
    const phone = await site.visit();
    const member = site.sandbox.state.members.named('demo88') as Member;
    await signIn(phone.page);
    await openMine(phone.page, entry);
    return { ...phone, member, before: member.balance };
  }

  it('a gift of the VIP grade, once for two taps, and looks at what higher grades bring', async () => {
    const { page, complaints, member, before } = await open('VIP权益');
    await page.getByText('当前会员等级 VIP3').waitFor();
    await button(page, '马上申领').dblclick();
    await page.getByText('已领取').waitFor();
    // The balance alone wouldn't reveal a second call that the site had turned down.
    assert.equal(site.sandbox.asked(CLAIM.vip).length, 1);
    assert.equal(member.balance, before + 3800);

    const card = (name: string) => page.getByText(`升级 ${name}，即可享受以下权益`);
    await card('VIP4').waitFor();
    const grade = (name: string) => page.getByRole('tab', { name, exact: true });
    await grade('VIP5').click();
    await card('VIP5').waitFor();
    // Grades that are behind the member don't stay in the middle.
    const badge = grade('VIP4');
    await badge.hover();
    await page.mouse.wheel(-900, 0);
    await card('VIP4').waitFor();
    // Without a box both values are 0, which is 187.5 away from the middle of a screen 375 wide,
    // so `until` goes on waiting. A badge 55 wide passes at about x = 160.
    const middle = async () => {
      const { x = 0, width = 0 } = (await badge.boundingBox()) ?? {};
      return Math.abs(x + width / 2 - 375 / 2) < 2;
    };
    await until(middle);
    assert.deepEqual(complaints, []);
  });

  it('the rebate of today’s bets to the cent, and finds it in the record', async () => {
    const { page, complaints, member, before } = await open('时时返水');
    // Added after the page was opened, so the refresh has to bring it in. The stake amounts to
    // 1,000.00.
    member.bets.unshift({ id: 1, apiId: 21, gameId: 2101, stake: 100_000, won: 0, at: Date.now() });
    await button(page, '一键刷新').click();
    await glimpse(page, '刷新成功');
    await page.getByRole('dialog').waitFor({ state: 'detached' });
    await button(page, '一键返水').click();
    await button(page, '确认领取').click();
    await glimpse(page, '领取成功');
    // A rise of 800 gives 8, which is then looked for as ¥8.00.
    const paid = (member.balance - before) / 100;
    assert.ok(paid >= 8);
    await page
      .getByText(`¥${paid.toFixed(2)}`)
      .first()
      .waitFor();
    await button(page, '返水记录').click();
    // The page below may show the same.
    await page.getByText('¥1,0').filter({ visible: true }).first().waitFor();
    assert.deepEqual(complaints, []);
  });

  it('and reads long sums to the end', async () => {
    const { page } = await open('时时返水');
    // Unlike the balance, this turnover is in whole units: it is shown with the same digits and
    // `.00` after them.
    const rakebacks = [{ gameTypeName: '电子', effectiveTransaction: 31_452_000_000, rakebackAmount: 8 }];
    const body = { code: '0', data: { rakebacks } };
    site.sandbox.next('/mobile-api/v5/allPersonRecommend/getRealTimeRakebackRecords', { body });
    await button(page, '返水记录').click();
    // A range measures the text itself, even where its box cuts it off, so text wider than the box
    // means hidden digits.
    const isWhole = await page.getByText('¥31,452,000,000.00').evaluate((line) => {
      const text = document.createRange();
      text.selectNodeContents(line);
      return text.getBoundingClientRect().width <= line.getBoundingClientRect().width;
    });
    assert.ok(isWhole);
  });

  it('the reward of a task once, though the answer is lost on its way', async () => {
    const { orders, members } = site.sandbox.state;
    // The sum is 3,000.00, enough for both rewards below, which ask for 500 and 3000.
    const details = { channel: 'company', method: 201, sum: 300_000, fee: 0, arrives: 300_000, payer: {} };
    const paid = orders.deposit(members.named('demo88') as Member, { ...details, purse: 'main' });
    // The deposit has to be complete before `open` notes the balance, so that only rewards change
    // it afterwards.
    orders.approve(paid?.no ?? '');
    const { page, member, before } = await open('任务中心');
    await button(page, '充值礼包 查看详细').click();
    const call = `**${CLAIM.task}.html`;
    // `fetch` lets the sandbox pay out, and `abort` then makes the call look failed to the page.
    await page.route(call, async (route) => {
      await route.fetch();
      await route.abort();
    });
    await button(page, '领取 累计存款满 500').click();
    await page.getByRole('dialog').getByText('查看记录').waitFor();
    assert.equal(site.sandbox.asked(CLAIM.task).length, 1);
    assert.equal(member.balance, before + 500);
    await page.getByText('已领取').waitFor();
    await button(page, '关闭').click();
    // With the route gone the second claim gets its answer, and the 18 in its dialog matches the
    // 1800 added to the balance.
    await page.unroute(call);
    await button(page, '领取 累计存款满 3000').click();
    await page.getByRole('dialog', { name: '领取成功，奖励 18 元已到账' }).waitFor();
    assert.equal(member.balance, before + 500 + 1800);
  });
});
