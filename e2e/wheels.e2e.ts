/*
 * Drives the wheel page in a browser against a sandbox whose state the tests read and change
 * directly. The first test spends a member's points on the gold wheel and compares each prize in
 * three places: the dialog, the number at the pointer and the member's ledger. The second feeds
 * refusals to the draw call and checks how the page words them. The sandbox is reset after each
 * test, so bets and bookings don't carry over.
 */
import assert from 'node:assert/strict';
import { afterEach, describe, it } from 'node:test';
import type { Member } from '../sandbox/state/Members.ts';
import { useSite } from './browser.ts';
import { glimpse } from './glimpses.ts';
import { openMine, signIn } from './signIn.ts';
import { button } from './useAccounts.ts';

const DRAW = '/activity-api/v5/integralOrigin/rouletteDraw';

describe('the lucky wheels', () => {
  const site = useSite();
  afterEach(() => site.sandbox.reset());

  it('turn until the points are used up, and pay each prize once', async () => {
    const { page, complaints } = await site.visit();
    const member = site.sandbox.state.members.named('demo88') as Member;
    // 23 points beside the 88 of every member.
    member.bets = [{ id: 1, apiId: 21, gameId: 2101, stake: 230_000, won: 0, at: 1 }];
    await signIn(page);
    const before = member.balance;
    await openMine(page, '会员优惠');
    // Both clicks run in one script inside the page, so nothing can be redrawn between them.
    await button(page, '幸运转盘').evaluate((element: HTMLElement) => {
      element.click();
      element.click();
    });
    await page.getByText('111', { exact: true }).waitFor();
    const wheel = (name: RegExp) => page.getByRole('radio', { name });
    await wheel(/^钻石/).click();
    await page.getByText('积分不足').waitFor();
    assert.ok(await button(page, '开始游戏').isDisabled());

    // A turn of gold takes 50 points: 111 becomes 61, then 11, which is too few for a third.
    await wheel(/^黄金/).click();
    for (const left of ['61', '11']) {
      await button(page, '开始游戏').dblclick();
      await page.getByText(left, { exact: true }).waitFor();
      // While the result is still to come, another wheel can't be chosen, so gold stays checked.
      await wheel(/^白银/).click();
      assert.ok(await wheel(/^黄金/).isChecked());
      const result = page.getByRole('dialog', { name: '讯息' });
      await result.getByText('恭喜您获得').waitFor();
      // The ledger counts in cents: an entry of 800 is 8 here, "¥8.00" in the dialog and a bare
      // "8" on the wheel.
      const won = (member.ledger.entries.at(-1)?.sum ?? 0) / 100;
      await result.getByText(`¥${won.toFixed(2)}`).waitFor();
      // The prize is what the pointer points at.
      const {
        x = 0,
        y = 0,
        width = 0,
      } = (await page.getByRole('button', { name: '开始游戏' }).boundingBox()) ?? {};
      // Takes childless divs holding digits only, keeps those centred within 12 pixels of the
      // button's middle and starting above its top edge, and reads the last one in document order.
      const pointedAt = await page.evaluate(
        ([left, top]) =>
          [...document.querySelectorAll('div')]
            .filter((one) => !one.childElementCount && /^\d+$/.test(one.textContent ?? ''))
            .map((one) => ({ text: one.textContent, box: one.getBoundingClientRect() }))
            .filter(({ box }) => Math.abs(box.x + box.width / 2 - Number(left)) < 12 && box.y < Number(top))
            .at(-1)?.text,
        [x + width / 2, y],
      );
      assert.equal(pointedAt, String(won));
      await button(page, '关闭').click();
      await result.waitFor({ state: 'detached' });
    }
    await page.getByText('积分不足').waitFor();
    // Two double clicks are four presses, yet only two draws may reach the site.
    assert.equal(site.sandbox.asked(DRAW).length, 2);
    const prizes = member.ledger.entries.filter(({ about }) => about?.startsWith('wheel:'));
    assert.equal(member.balance, before + prizes.reduce((total, { sum }) => total + sum, 0));
    // However often the offer was pressed, its page has opened once.
    await button(page, '返回').click();
    await button(page, '幸运转盘').waitFor();
    assert.deepEqual(complaints, []);
  });

  it('say what has gone wrong, and turn again', async () => {
    const { page } = await site.visit();
    await signIn(page);
    await openMine(page, '会员优惠');
    await button(page, '幸运转盘').click();
    site.sandbox.next(DRAW, { body: { code: '9', message: '系统繁忙' } });
    await button(page, '开始游戏').click();
    await page.getByRole('dialog').getByText('系统繁忙').waitFor();
    await button(page, '关闭').click();
    site.sandbox.next(DRAW, { body: { code: '1853', message: '白银奖品已抽完' } });
    await button(page, '开始游戏').click();
    await glimpse(page, '白银奖品已抽完');
    await button(page, '关闭').click();
    // The page remembers that silver has run out: coming back to it brings the dialog without
    // another draw.
    await page.getByRole('radio', { name: /^黄金/ }).click();
    await page.getByRole('radio', { name: /^白银/ }).click();
    await page.getByRole('dialog').getByText('白银奖项已抽取完毕').waitFor();
  });
});
