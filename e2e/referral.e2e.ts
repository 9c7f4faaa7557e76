/*
 * Follows a member through the referral pages: claiming the bonus, handing on the invitation link,
 * and sharing where the programme is switched off. Each test signs in, opens the entry in question
 * and keeps the sandbox's member beside the page, so that what is shown can be held against what
 * was paid. Claims are also counted by the requests that reached the sandbox, which shows whether
 * one was sent twice.
 */
import assert from 'node:assert/strict';
import { describe, it } from 'node:test';
import type { Page } from 'playwright-core';
import type { Member } from '../sandbox/state/Members.ts';
import { glimpse } from './glimpses.ts';
import { balance, openLogin, openMine, signIn } from './signIn.ts';
import { button, field, fill, useAccounts } from './useAccounts.ts';

const CLAIM = '/mobile-api/v5/allPersonRecommend/getUnReciveReward';

describe('a member who brings friends', () => {
  const { site, visit, solvePuzzle, lastCode } = useAccounts();
  const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });

  async function open(entry = '全民推广') {
    const phone = await visit();
    await signIn(phone.page);
    await openMine(phone.page, entry);
    // The tests read the balance from this object again later on, so it has to be the one that the
    // sandbox itself changes.
    return { ...phone, member: site.sandbox.state.members.named('demo88') as Member };
  }

  it('takes the bonus once, to the cent, and finds it among what was received', async () => {
    const { page, complaints, member } = await open();
    const before = member.balance;
    // On a page above the one that offers it too.
    await button(page, '我的红利').click();
    await page.getByText('可领取红利').waitFor();
    // Two quick presses, of which only one may become a claim; the requests are counted below.
    await button(page, '领取').dblclick();
    await glimpse(page, '领取成功');
    await page.getByText('暂无红利可领取').waitFor();
    await page.getByText('红利期数').waitFor();
    await page.goBack();
    assert.equal(site.sandbox.asked(CLAIM).length, 1);
    // Balances are in cents. If 15000 came in, this is 150, and the page must show ¥254.00 as the
    // sum received.
    const paid = (member.balance - before) / 100;
    assert.ok(paid > 100);
    await page.getByText(`¥${(paid + 104).toFixed(2)}`).waitFor();
    assert.ok(await button(page, '领取').isDisabled());
    await button(page, '额外推荐奖励').click();
    await page.getByText('susu_01').waitFor();
    assert.deepEqual(complaints, []);
  });

  it('learns that nobody knows yet when the answer is lost, and is paid once all the same', async () => {
    const { page, member } = await open();
    const before = member.balance;
    // The claim reaches the sandbox and is paid, but its answer is thrown away, so the page cannot
    // tell whether it worked.
    await page.route(`**${CLAIM}.html`, async (route) => {
      await route.fetch();
      await route.abort();
    });
    await button(page, '领取').click();
    await page.getByRole('dialog').getByText('查看记录').waitFor();
    assert.ok(member.balance > before);
    // The page must not send the claim again by itself after the failure.
    assert.equal(site.sandbox.asked(CLAIM).length, 1);
    await button(page, '关闭').click();
    // The page has asked how it stands.
    await page.getByText('¥0.00').first().waitFor();
    assert.ok(await button(page, '领取').isDisabled());
  });

  it('hands on a link; who registers by it joins the team', async () => {
    const { page, complaints } = await open();
    // The page copies the link by itself, which the browser may refuse without this permission.
    await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
    await button(page, '邀请玩家').click();
    await glimpse(page, '复制成功');
    const link = await page.getByText('/invite/?c=').innerText();

    // The friend has a page of their own, while the member's stays open to look for the newcomer
    // afterwards.
    const friend = await visit();
    await friend.page.goto(link);
    await openLogin(friend.page);
    await button(friend.page, '注册').click();
    await fill(friend.page, {
      用户名: 'harbour7',
      登录密码: 'Secret!77',
      确认密码: 'Secret!77',
      手机号: '13800138077',
    });
    await button(friend.page, '获取验证码').click();
    await glimpse(friend.page, '90s');
    // The code is asked for only after the countdown has appeared, when one has been requested.
    await field(friend.page, '手机验证码').fill(lastCode());
    await button(friend.page, '立即注册').click();
    await solvePuzzle(friend.page);
    await balance(friend.page).waitFor();

    await tab(page, '团队记录').click();
    await page.getByText('harbour7').waitFor();
    await tab(page, '推广规则').click();
    await page.getByText('3. 累计推荐奖励').waitFor();
    await tab(page, '奖励记录').click();
    await page.getByText('红利期数').waitFor();
    assert.deepEqual(complaints, []);
  });

  it('shares with friends where the site has no programme, and searches the days that the fields show', async () => {
    // Set before the page is visited, so that the app finds the programme switched off from the
    // start.
    site.sandbox.state.switches.mapSwitch = { switch: 0 };
    const { page, complaints } = await open('推荐好友');
    await button(page, '活动介绍').click();
    await page.getByRole('dialog', { name: '活动介绍' }).getByText('邀请好友加入').waitFor();
    await button(page, '关闭').click();
    // The dialog has to be gone before the page beneath it is used again.
    await page.getByRole('dialog').waitFor({ state: 'detached' });
    // The wait begins together with the press. Begun after it, the download could already have
    // passed unnoticed.
    const [download] = await Promise.all([page.waitForEvent('download'), button(page, '保存二维码').click()]);
    assert.match(download.suggestedFilename(), /\.png$/);
    await tab(page, '分享记录').click();
    // The list is empty for the days it opens with, and yesterday's friend appears only once that
    // day is chosen. This shows that the search follows the fields.
    await page.getByText('暂无记录').waitFor();
    await button(page, '快选').click();
    await page.getByText('昨天').click();
    await button(page, '确定').click();
    await page.getByText('susu_01').waitFor();
    assert.deepEqual(complaints, []);
  });
});
