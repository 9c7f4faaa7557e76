/*
 * Leaves a game while the site refuses to return the money, then works through the buttons of the
 * fund page. After a refresh, after collecting from one provider and after collecting from all,
 * agree compares the page with the sandbox's ledger. The order matters: the refusal leaves the
 * wallet empty, which gives the later steps something to bring back.
 */
import assert from 'node:assert/strict';
import { afterEach, describe, it } from 'node:test';
import type { Page } from 'playwright-core';
import type { Member } from '../sandbox/state/Members.ts';
import { useSite } from './browser.ts';
import { glimpse } from './glimpses.ts';
import { atRest, signIn } from './signIn.ts';

const RECOVERY = '/game-api/v5/mineOrigin/recovery';
/**
 * Names the ledger's account provider:21, which the button for 塔沃罗 has to empty.
 */
const TAVORO = 21;

describe('the fund page', () => {
  const site = useSite();
  afterEach(() => site.sandbox.reset());

  const member = () => site.sandbox.state.members.named('demo88') as Member;
  // The ledger counts in cents: 1458300 becomes ¥14,583.00, with two decimals even for whole yuan.
  const yuan = (cents: number) => `¥${(cents / 100).toLocaleString('en', { minimumFractionDigits: 2 })}`;
  const press = async (page: Page, name: string) => {
    const button = page.getByRole('button', { name, exact: true });
    await atRest(button);
    await button.click();
  };

  /** Every figure on the page, against the ledger. */
  async function agree(page: Page): Promise<void> {
    const { ledger } = member();
    await page
      .getByText(yuan(ledger.of('main')), { exact: true })
      .last()
      .waitFor();
    // The providers come from the ledger, so after everything is collected the list is empty and
    // only the wallet's figure is looked for.
    for (const apiId of ledger.providers()) {
      await page
        .getByText(yuan(ledger.of(`provider:${apiId}`)), { exact: true })
        .last()
        .waitFor();
    }
  }

  it('shows where the money is after a game, and brings it back from one provider and from all', async () => {
    const { page, complaints } = await site.visit();
    await signIn(page);
    // Else the game's money comes back by itself.
    site.sandbox.next(RECOVERY, { body: { code: '9', message: '平台维护中' } });
    await page.getByText('潜龙出海').last().click();
    const game = page.frameLocator('iframe');
    await game.getByRole('button', { name: '开始' }).click();
    // The round has been started; the wait ends when the button can be pressed again, and only
    // then is the game left.
    await game.getByRole('button', { name: '开始' }).and(game.locator(':enabled')).waitFor();
    await page.goBack();
    await page.getByRole('dialog').getByRole('button', { name: '退出' }).click();
    await page.getByText('平台维护中').waitFor();
    // At once it would be taken for a tap that was meant for what lies below.
    await page
      .getByRole('dialog')
      .getByRole('button', { name: '关闭' })
      .click({ delay: 1000, position: { x: 9, y: 9 } });

    await page.getByRole('tab', { name: '存款' }).click();
    await page.getByRole('tab', { name: '资金' }).click();
    await press(page, '一键刷新');
    await glimpse(page, '一键刷新成功');
    await page.getByText('一键刷新成功').waitFor({ state: 'detached' });
    // Taken while the wallet holds nothing, so all of it lies with providers. At the end the
    // wallet alone must hold this sum, which shows that no cent was lost or added on the way.
    const total = member().ledger.total();
    assert.equal(member().balance, 0);
    await agree(page);

    await press(page, '一键刷新 塔沃罗');
    await glimpse(page, '资金已完成同步');
    await page.getByText('资金已完成同步').waitFor({ state: 'detached' });
    // One provider's account is empty and the wallet has grown. What others hold is left for the
    // last button.
    assert.equal(member().ledger.of(`provider:${TAVORO}`), 0);
    assert.ok(member().balance > 0);
    await agree(page);

    await press(page, '一键回收');
    await glimpse(page, '一键回收成功');
    assert.deepEqual(member().ledger.providers(), []);
    assert.equal(member().balance, total);
    await agree(page);
    assert.deepEqual(complaints, []);
  });
});
