/*
 * Reads a member's bets and money movements as the member would: scrolls the list to its end,
 * narrows it by type and date, and opens single entries. Both tests enter through the same steps
 * of visiting, signing in and choosing an entry. Two environment variables change a run without
 * changing what is checked: PICTURES names a folder for screenshots, and WIDTH sets another width
 * of the window.
 */
import assert from 'node:assert/strict';
import { afterEach, describe, it } from 'node:test';
import type { Page } from 'playwright-core';
import { siteDay, startOfDay } from '../sandbox/state/siteDay.ts';
import { PATIENCE, useSite } from './browser.ts';
import { openMine, signIn } from './signIn.ts';

const BETS = '/mobile-api/v5/mineOrigin/getBettingList';
const END = '已经是最后一页了....';

describe('a member looks at the records', () => {
  const site = useSite();
  afterEach(() => site.sandbox.reset());

  const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().click();
  const shoot = async (page: Page, name: string) => {
    const folder = process.env.PICTURES;
    if (folder) await page.screenshot({ path: `${folder}/${name}.png` });
  };
  // A row is known by a time in its text, such as 12:34:56, so rows can be found whatever else
  // they say.
  const rowsOf = (page: Page) => page.getByRole('button').filter({ hasText: /\d\d:\d\d:\d\d/ });

  async function open(entry: string) {
    const phone = await site.visit();
    if (process.env.WIDTH) {
      await phone.page.setViewportSize({ width: Number(process.env.WIDTH), height: 740 });
      // Loads the page again so that it starts out at the new width.
      await phone.page.reload();
    }
    await signIn(phone.page);
    await openMine(phone.page, entry);
    return phone;
  }

  /** Goes down the list as far as it leads. The result are the texts of all rows that came by. */
  async function scrollToEnd(page: Page): Promise<Set<string>> {
    // Rows are read again on each pass, and the set keeps equal texts once. Two rows with the very
    // same text would count as one, too.
    const seen = new Set<string>();
    // The wheel turns whatever lies under the pointer, so the pointer has to be over the list.
    await rowsOf(page).first().hover();
    for (const end = Date.now() + PATIENCE; Date.now() < end; ) {
      // Looked up before the rows are read. The other way round, the last rows could arrive
      // between the two steps and be missing from the result.
      const isEnd = await page.getByText(END).isVisible();
      for (const text of await rowsOf(page).allInnerTexts()) seen.add(text);
      if (isEnd) return seen;
      await page.mouse.wheel(0, 300);
      await page.waitForTimeout(50);
    }
    return assert.fail('the list has no end');
  }

  it('of all bets of a day, each once though more are placed meanwhile, and opens one', async () => {
    const { state } = site.sandbox;
    const member = state.members.named('demo88');
    assert.ok(member);
    const bets = member.bets.filter(({ at }) => at > Date.now() - 2 * 3_600_000);
    // Shortly after midnight, too.
    const today = startOfDay(state, siteDay(state));
    // At 00:30 a bet from 23:10 is moved to 00:00 and so belongs to today's list. The bets are the
    // member's own objects, so the page sees the new times, provided that this is done before it
    // opens.
    for (const bet of bets) bet.at = Math.max(bet.at, today);
    const { page, complaints } = await open('投注记录');
    await rowsOf(page).first().waitFor();
    await shoot(page, 'bets');
    // Comes in at the top while the list is open, which pushes the older bets down by one place.
    // Those on later pages must still all be found.
    member.bets.unshift({ ...bets[0], id: 1, at: Date.now() } as (typeof bets)[number]);
    const seen = await scrollToEnd(page);
    // May be more than the bets counted at first, as the one placed meanwhile can turn up as well.
    assert.ok(seen.size >= bets.length, `${seen.size} of ${bets.length}`);
    assert.equal(site.sandbox.asked(BETS).length, 3);
    await shoot(page, 'betsEnd');

    await rowsOf(page).last().click();
    await page.frameLocator('iframe').getByText('注单号').waitFor();
    await shoot(page, 'bet');
    await press(page, '关闭');
    await page.locator('iframe').waitFor({ state: 'detached' });
    assert.deepEqual(complaints, []);
  });

  it('of two months of money by type and date, and opens details of every kind', async () => {
    const { page, complaints } = await open('资金记录');
    await shoot(page, 'funds');
    await press(page, '快选');
    await page.getByText('近三十天', { exact: true }).click();
    await press(page, '确定');
    // Each entry has the type to filter by, a pattern that picks the row, and the texts that its
    // details must show. Entries of one type stand together, so that the filter is set once for
    // them.
    const details: [type: string, row: RegExp, ...lines: string[]][] = [
      ['存款', /ETH/, 'TXID', '1.00 ETH = ¥24,180.50'],
      ['存款', /待支付/, '存款币种', '返手续费'],
      ['取款', /BTC/, '最终取款金额', '到账BTC'],
      ['取款', /出款中/, '行政费用:', '实际到帐'],
      ['转账', /-500/, '转出', '转入'],
      ['返水', /成功/, '描述', '金额'],
      ['优惠', /成功/, '描述', '金额'],
    ];
    // Equals none of the types in the table, so the first entry sets the filter too.
    let chosen = '类型';
    for (const [type, row, ...lines] of details) {
      if (type !== chosen) {
        await page.getByRole('button', { name: /^类型/ }).click();
        await page.getByRole('dialog').getByText(type, { exact: true }).click();
        await press(page, '确定');
        await press(page, '搜索');
        chosen = type;
      }
      await rowsOf(page).filter({ hasText: row }).first().click();
      for (const line of lines) await page.getByText(line, { exact: true }).last().waitFor();
      // The first entry gives the name 'detail-存款-ETH'.
      await shoot(page, `detail-${type}-${row.source}`);
      await press(page, '关闭');
    }
    assert.deepEqual(complaints, []);
  });
});
