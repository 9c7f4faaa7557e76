import assert from 'node:assert/strict';
import { afterEach, describe, it } from 'node:test';
import type { Page } from 'playwright-core';
import { lobby } from '../sandbox/content/games/lobby.ts';
import { skip, useSite } from './browser.ts';
import { closePopups, signIn } from './signIn.ts';

const GAMES = '/game-api/v5/navigation/gameList';

describe('the lobby', { skip }, () => {
  const site = useSite();
  afterEach(() => site.sandbox.reset());

  async function open() {
    site.sandbox.next('/mobile-api/v5/origin/getIntoAppAd', { body: { code: '0', data: {} }, always: true });
    const visit = await site.visit();
    await visit.page.getByRole('tab', { name: '热门' }).waitFor();
    return visit;
  }

  /** Closes what pops up soon after the lobby has opened, one thing after the other. */
  async function tidy(page: Page): Promise<void> {
    const leavePopups = await closePopups(page);
    for (let turn = 0; turn < 3; turn += 1) {
      await page.waitForTimeout(1200);
      await page.getByRole('tab', { name: '热门' }).click();
    }
    await leavePopups();
    // A press that a pop-up was in the way of may have moved the page.
    await page.mouse.wheel(0, -1000);
    await page.waitForTimeout(300);
  }

  /** Draws a finger over the page. */
  async function drag(page: Page, from: [number, number], to: [number, number]): Promise<void> {
    const phone = await page.context().newCDPSession(page);
    const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', share?: number) => {
      const at = (axis: 0 | 1) => from[axis] + (to[axis] - from[axis]) * (share ?? 0);
      const touchPoints = share === undefined ? [] : [{ x: at(0), y: at(1) }];
      return phone.send('Input.dispatchTouchEvent', { type, touchPoints });
    };
    await touch('touchStart', 0);
    for (let step = 1; step <= 12; step += 1) {
      await touch('touchMove', step / 12);
      await page.waitForTimeout(16);
    }
    await touch('touchEnd');
  }

  it('is there with the member when the app opens again, and loads anew when it is pulled down', async () => {
    const { page, complaints } = await open();
    const remember = page.getByText('记住密码');
    await page.addLocatorHandler(remember, (box) => box.click(), { times: 1, noWaitAfter: true });
    await signIn(page);
    await page.reload();
    await page.getByRole('button', { name: '我的' }).filter({ hasText: '¥' }).waitFor();
    await tidy(page);
    await drag(page, [180, 200], [180, 420]);
    await page.getByText('刷新成功').waitFor();
    assert.deepEqual(complaints, []);
  });

  it('turns to the next category at a swipe, and shows its providers', async () => {
    const { page, complaints } = await open();
    await tidy(page);
    await drag(page, [230, 460], [20, 460]);
    await page.getByRole('tab', { name: '真人', selected: true }).waitFor();
    await page.getByRole('tab', { name: '翡月厅' }).click();
    await page.getByText('贵宾百家乐').waitFor();
    assert.deepEqual(complaints, []);
  });

  it('holds only the games that can be seen, be there 2,000 or more', async () => {
    const [{ gameList: known = [] } = {}] = lobby();
    const gameList = Array.from({ length: 2000 }, (_, index) => ({ ...known[1], name: `第${index + 1}个` }));
    const data = [{ apiType: -2, apiTypeName: '热门', gameList }];
    site.sandbox.next(GAMES, { body: { code: '0', data }, always: true });
    const { page } = await open();
    await tidy(page);
    await page.getByText('第1个', { exact: true }).hover();
    await page.mouse.wheel(0, 100_000);
    await page.getByText('第2000个').waitFor();
    assert.ok((await page.getByText(/^第\d+个$/).count()) < 100);
  });
});
