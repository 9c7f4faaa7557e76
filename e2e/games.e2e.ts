/*
 * Plays a game twice in one visit, leaving first through the game's menu and then by going back.
 * The member's record is read straight from the sandbox and compared with what the page shows: the
 * balance falls to 0 as the game starts and is above 0 again after the exit. Both passes share the
 * sandbox's list of requests, so the expected count grows with the pass.
 */
import assert from 'node:assert/strict';
import { describe, it } from 'node:test';
import type { Page } from 'playwright-core';
import type { Member } from '../sandbox/state/Members.ts';
import { until, useSite } from './browser.ts';
import { balance, signIn } from './signIn.ts';

/**
 * The 退出 pressed here belongs to the menu; the question whether to leave follows in a dialog of
 * its own, after either way out.
 */
const byMenu = async (page: Page) => {
  await page.getByRole('button', { name: '潜龙出海' }).click();
  await page.getByRole('dialog').getByRole('button', { name: '退出' }).click();
};
const byBackButton = (page: Page) => page.goBack();

describe('playing a game', () => {
  const site = useSite();

  it('takes the money along, and brings back once what is left, however the member leaves', async () => {
    const { page, complaints } = await site.visit();
    const member = site.sandbox.state.members.named('demo88') as Member;
    await signIn(page);
    for (const [times, leave] of [byMenu, byBackButton].entries()) {
      await page.getByText('潜龙出海').last().click();
      const game = page.frameLocator('iframe');
      await game.getByRole('button', { name: '开始' }).click();
      await game.locator('output').filter({ hasText: /./ }).waitFor();
      assert.equal(member.balance, 0);

      await leave(page);
      const question = page.getByRole('dialog').filter({ hasText: '是否要退出呢' });
      await question.getByRole('button', { name: '退出' }).click();
      await page.locator('iframe').waitFor({ state: 'detached' });
      // Each provider's money arrives by itself.
      await until(() => member.balance > 0 && member.ledger.of('transferring') === 0);
      // Balances are whole hundredths: 123450 is shown as 1,234.50.
      const shown = (member.balance / 100).toLocaleString('en-US', { minimumFractionDigits: 2 });
      await balance(page)
        .filter({ hasText: `¥${shown}` })
        .waitFor();
      // The passes count from 0, so the first expects one request and the second two. Asking twice
      // for one exit would fail here.
      assert.equal(site.sandbox.asked('/game-api/v5/mineOrigin/recovery').length, times + 1);
    }
    assert.deepEqual(complaints, []);
  });
});
