/*
 * Checks how the deposit page behaves when its channel changes and when a bank card has to be
 * bound midway. Both tests count the requests for the list of channels, to see that it is asked
 * for no more often than needed. The first also records the height of the form inside the page,
 * frame by frame, while an answer is held back.
 */
import assert from 'node:assert/strict';
import { describe, it } from 'node:test';
import type { Page } from 'playwright-core';
import { until } from './browser.ts';
import { glimpse } from './glimpses.ts';
import { openLogin, passLogin, signIn } from './signIn.ts';
import { button, chooseBank, fill, useAccounts } from './useAccounts.ts';

const CHANNELS = '/mobile-api/v5/depositOrigin/index';

describe('the channels of the deposit page', () => {
  const { site, visit } = useAccounts();
  const radio = (page: Page, name: string) => page.getByRole('radio', { name, exact: true });
  // Counts since the sandbox began to note them, so a test that reloads the list compares with an
  // earlier count.
  const lists = () => site.sandbox.asked(CHANNELS).length;

  /** Notes each height that the page has, frame by frame. */
  const watchHeight = (page: Page) =>
    page.evaluate(() => {
      const heights: number[] = [];
      // A later evaluate shares no variables with this one, so the list is left on the page's
      // global object for it.
      Object.assign(globalThis, { heights });
      // Looked up once, so the radio group must be on the page before the watch starts. Otherwise
      // every height would be 0.
      const form = document.querySelector('[role=radiogroup]')?.parentElement;
      const note = () => {
        const height = form?.scrollHeight ?? 0;
        // Only changes are noted: 500, 500, 620 gives two entries, while a form that collapses in
        // between, as in 500, 90, 620, gives three.
        if (heights.at(-1) !== height) heights.push(height);
        requestAnimationFrame(note);
      };
      note();
    });
  const heights = (page: Page) =>
    page.evaluate(() => (globalThis as unknown as { heights: number[] }).heights);

  it('changes from one to the other without a jump, however long that takes', async () => {
    const { page, complaints } = await visit();
    await signIn(page);
    await page.getByRole('tab', { name: '存款' }).click();
    await radio(page, '公司入款').click();
    await radio(page, '鲸湾银行转账').waitFor();
    assert.equal(lists(), 1);

    await watchHeight(page);
    // The delay spans many frames, so a form that emptied itself while waiting would be noted.
    site.sandbox.next('/mobile-api/v5/depositOrigin/digiccy', { delay: 900 });
    await radio(page, '数字货币').click();
    await radio(page, 'USDT-ERC20').waitFor();
    // Leaves time for a late shift to be noted before the heights are counted.
    await page.waitForTimeout(300);
    assert.equal((await heights(page)).length, 2, 'one height before, one after');
    assert.deepEqual(complaints, []);
  });

  it('goes on with the channel for which a bank card had to be bound', async () => {
    site.sandbox.state.settings.cardBeforeDeposit = true;
    const tip = '为保障资金安全，存款前请先绑定银行卡';
    const { page, complaints } = await visit();
    await openLogin(page);
    await passLogin(page, 'newbie1', 'newbie111');
    await page.getByRole('tab', { name: '存款' }).click();
    await page.getByText(tip).waitFor();
    await button(page, '取消').click();
    await radio(page, '公司入款').click();
    await radio(page, '鲸湾银行转账').waitFor();
    await button(page, '提交').click();
    await button(page, '立即绑定').click();

    await fill(page, { 真实姓名: '周望舒', 卡号: '6222021234567888', 开户行: '鲸湾支行' });
    await chooseBank(page, '海港商业银行');
    // Taken before the card is sent, since coming back to the deposit page loads the list anew.
    const before = lists();
    await button(page, '添加').click();
    await glimpse(page, '添加成功');
    await page.getByRole('tab', { name: '存款' }).last().waitFor();
    await radio(page, '鲸湾银行转账').waitFor();
    await until(() => lists() > before);
    // The first new request has ended the wait above. Half a second more lets a needless second
    // one arrive, which the exact count below would then refuse.
    await page.waitForTimeout(500);
    assert.equal(await radio(page, '公司入款').getAttribute('aria-checked'), 'true');
    assert.equal(lists(), before + 1);
    assert.equal(await page.getByText(tip).count(), 0);
    assert.deepEqual(complaints, []);
  });
});
