/*
 * Claims gift packs in a browser and compares what the dialogs say with two things the sandbox
 * knows: the member's balance and how many claims it received. Each test goes through open(),
 * which signs in, walks to the gift page and notes the balance. A reset after each test lets the
 * same packs be claimed anew.
 */
import assert from 'node:assert/strict';
import { afterEach, describe, it } from 'node:test';
import type { Page } from 'playwright-core';
import type { Member } from '../sandbox/state/Members.ts';
import { useSite } from './browser.ts';
import { openMine, signIn } from './signIn.ts';
import { button } from './useAccounts.ts';

const TAKE = '/activity-api/v5/taskOrigin/applyActivityGift';

describe('gift packs', () => {
  const site = useSite();
  afterEach(() => site.sandbox.reset());

  const demo = () => site.sandbox.state.members.named('demo88') as Member;
  const pack = (page: Page, name: string) => page.getByRole('button', { name: `领取 ${name}` });

  async function open() {
    const phone = await site.visit();
    await signIn(phone.page);
    await openMine(phone.page, '会员优惠');
    await button(phone.page, '礼包兑换').click();
    return { ...phone, before: demo().balance };
  }

  it('come for a code, and for the asking, once each', async () => {
    const { page, complaints, before } = await open();
    const code = page.getByPlaceholder('请输入激活码');
    await code.fill('WHALE99');
    await button(page, '送出').click();
    await page.getByText('激活码无效或已过期').waitFor();
    await button(page, '关闭').click();
    await code.fill('WHALE88');
    await button(page, '送出').click();
    await page.getByRole('dialog').getByText('¥88.00').waitFor();
    await button(page, '关闭').click();
    assert.equal(await code.inputValue(), '');
    await page.getByText('剩余数量1名').waitFor();
    await pack(page, '周末加油礼包').dblclick();
    await page.getByRole('dialog').getByText('¥28.00').waitFor();
    await button(page, '关闭').click();
    await page.getByText('剩余数量0名').waitFor();
    // Both clicks of the double click may send no more than one claim. The activation code goes by
    // another call, so it does not add to this count.
    assert.equal(site.sandbox.asked(TAKE).length, 1);
    // Balances are in hundredths: ¥88.00 from the code adds 8800 and ¥28.00 from the pack adds
    // 2800.
    assert.equal(demo().balance, before + 8800 + 2800);
    await pack(page, '周末加油礼包').click();
    await page.getByText('您已领取过该礼包').waitFor();
    assert.deepEqual(complaints, []);
  });

  it('are the member’s though the answer is lost, and nothing claims them again', async () => {
    const { page, before } = await open();
    await page.route(`**${TAKE}.html`, async (route) => {
      // The fetch lets the site book the claim; the abort then hides the answer from the page,
      // which sees only a failed request.
      await route.fetch();
      await route.abort();
    });
    await pack(page, '新会员见面礼').click();
    await page.getByRole('dialog').getByText('查看记录').waitFor();
    assert.equal(site.sandbox.asked(TAKE).length, 1);
    assert.equal(demo().balance, before + 800);
  });
});
