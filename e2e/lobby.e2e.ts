/*
 * Tries the lobby by touch: opening it again, greetings, swipes, presses that go astray and very
 * long lists. Fingers are sent through the browser's DevTools protocol, because a drag or a held
 * press needs its start, moves and end one by one. Where a test needs a special answer, it hands
 * this to the sandbox before open(), since the lobby asks for its content as soon as it loads.
 */
import assert from 'node:assert/strict';
import { afterEach, describe, it } from 'node:test';
import type { Page } from 'playwright-core';
import { lobby } from '../sandbox/content/games/lobby.ts';
import { until, useSite } from './browser.ts';
import { glimpse } from './glimpses.ts';
import { balance, middleOf, openLogin, passLogin, still } from './signIn.ts';

const GAMES = '/game-api/v5/navigation/gameList';
const MATCHES = '/game-api/v5/content/sportRecommended';

describe('the lobby', () => {
  const site = useSite();
  afterEach(() => site.sandbox.reset());

  async function open() {
    const visit = await site.visit();
    await visit.page.getByRole('tab', { name: '热门' }).waitFor();
    return visit;
  }

  /** Draws a finger over the page. */
  async function drag(page: Page, from: [number, number], to: [number, number]): Promise<void> {
    const phone = await page.context().newCDPSession(page);
    const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', share?: number) => {
      // A point on the straight line between both ends: from 200 to 420, a share of 0.5 gives 310.
      const at = (axis: 0 | 1) => from[axis] + (to[axis] - from[axis]) * (share ?? 0);
      // A lifted finger has no points. The test is for undefined, because a share of 0 is the
      // start of the line.
      const touchPoints = share === undefined ? [] : [{ x: at(0), y: at(1) }];
      return phone.send('Input.dispatchTouchEvent', { type, touchPoints });
    };
    await touch('touchStart', 0);
    for (let step = 1; step <= 12; step += 1) {
      // Twelve moves about a frame apart make a drag; a single jump would have no course that the
      // page could follow.
      await touch('touchMove', step / 12);
      await page.waitForTimeout(16);
    }
    await touch('touchEnd');
  }

  it('is there with the member when the app opens again, and loads anew when it is pulled down', async () => {
    const { page, complaints } = await open();
    await openLogin(page);
    await page.getByRole('checkbox', { name: '记住密码' }).click();
    await passLogin(page, 'demo88', 'demo8888');
    // The lobby that a sign-in opens shows what the one before it has just asked for.
    await until(() => site.sandbox.asked('/mobile-api/v5/origin/getCustomerService').length === 2);
    // One list for the visitor and one after the sign-in; a third would mean that something loads
    // twice.
    assert.equal(site.sandbox.asked(GAMES).length, 2);
    await page.reload();
    await balance(page).waitFor();
    await drag(page, [180, 200], [180, 420]);
    await glimpse(page, '刷新成功');
    assert.deepEqual(complaints, []);
  });

  it('greets a visitor with one thing after the other', async () => {
    const { page, complaints } = await site.visit({ isGreeted: true });
    const dialog = page.getByRole('dialog');
    for (const greeting of ['安全提醒', '每日签到']) {
      await dialog.filter({ hasText: greeting }).waitFor();
      // The filter looks only for the expected text, so the count makes sure that no other dialog
      // is open with it.
      assert.equal(await dialog.count(), 1);
      await dialog.getByRole('button', { name: '关闭' }).last().click();
    }
    await dialog.waitFor({ state: 'detached' });
    // Leaves time for a greeting that comes late, which a count taken at once would miss.
    await page.waitForTimeout(1000);
    assert.equal(await dialog.count(), 0);
    assert.deepEqual(complaints, []);
  });

  it('turns to the next category at a swipe, and shows its providers', async () => {
    const { page, complaints } = await open();
    await drag(page, [230, 460], [20, 460]);
    // Once the pages have come to rest: a provider's tab, whose name ends alike, is chosen before.
    await page.getByRole('tab', { name: '真人', exact: true, selected: true }).waitFor();
    const provider = page.getByRole('tab', { name: '翡月厅' });
    await still(provider);
    await provider.click();
    await page.getByText('贵宾百家乐').waitFor();
    assert.deepEqual(complaints, []);
  });

  it('opens nothing at a press that ends on another game than it began on', async () => {
    // The delay leaves time to put the finger down before the matches arrive and move the games.
    site.sandbox.next(MATCHES, { delay: 5000 });
    const { page, complaints } = await open();
    const game = page.getByRole('button', { name: '果园大丰收' });
    // Taken once and kept: the finger stays at this point while the game moves away from it.
    const finger = await middleOf(game);
    const phone = await page.context().newCDPSession(page);
    await phone.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [finger] });
    // The matches push the games down under it.
    await page.getByText('足球 · 沿海联赛').first().waitFor();
    await still(game);
    await phone.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
    await page.waitForTimeout(1000);
    const signIn = page.getByPlaceholder('请输入用户名');
    assert.equal(await signIn.count(), 0);
    // A whole tap at the same point does open something, here the login. So the lack of one above
    // is not due to a spot where nothing can be pressed.
    await page.touchscreen.tap(finger.x, finger.y);
    await signIn.waitFor();
    assert.deepEqual(complaints, []);
  });

  it('holds only the games that can be seen, be there 2,000 or more', async () => {
    const [{ gameList: known = [] } = {}] = lobby();
    // Copies one known game 2,000 times under new names, from 第1个 at index 0 to 第2000个 at index
    // 1999, so both ends of the list can be found by name.
    const gameList = Array.from({ length: 2000 }, (_, index) => ({ ...known[1], name: `第${index + 1}个` }));
    const data = [{ apiType: -2, apiTypeName: '热门', gameList }];
    site.sandbox.next(GAMES, { body: { code: '0', data }, always: true });
    const { page } = await open();
    await page.getByText('第1个', { exact: true }).hover();
    await page.mouse.wheel(0, 100_000);
    await page.getByText('第2000个').waitFor();
    // This counts elements in the page whether or not they are in view, so games scrolled out of
    // sight must have been taken out.
    assert.ok((await page.getByText(/^第\d+个$/).count()) < 100);
  });
});
