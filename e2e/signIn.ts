import type { Locator, Page } from 'playwright-core';
import { until } from './browser.ts';

const name = (page: Page) => page.getByPlaceholder('请输入用户名');

/** The member's balance, which opens the menu. */
export const balance = (page: Page) => page.getByRole('button', { name: '我的' }).filter({ hasText: /\d/ });

/** Waits until it stands there. */
export const showsBalance = (page: Page, cents: number): Promise<void> =>
  balance(page)
    .filter({ hasText: `¥${(cents / 100).toLocaleString('en', { minimumFractionDigits: 2 })}` })
    .waitFor();

/** From the lobby. */
export async function openLogin(page: Page): Promise<void> {
  await page.getByRole('button', { name: '登录', exact: true }).first().click();
  // The form comes up from below the screen, and a press on what still moves can go astray.
  await still(name(page));
}

/** Fills in the sign-in that is open, and waits until the lobby shows the member's balance. */
export async function passLogin(page: Page, username: string, password: string): Promise<void> {
  // The remembered name may come while the other is put in, and both would stand there.
  do await name(page).fill(username);
  while ((await name(page).inputValue()) !== username);
  await page.getByPlaceholder('请输入密码').fill(password);
  await page.getByRole('button', { name: '登录', exact: true }).last().click();
  await name(page).waitFor({ state: 'detached' });
  await balance(page).waitFor();
}

export async function signIn(page: Page): Promise<void> {
  await openLogin(page);
  await passLogin(page, 'demo88', 'demo8888');
}

/** The member's own tab, and what is behind one of its entries. */
export async function openMine(page: Page, entry?: string | RegExp): Promise<void> {
  await page.getByRole('tab', { name: '我的', exact: true }).click();
  if (entry) await page.getByRole('button', { name: entry, exact: true }).click();
}

/** By the menu; the form to sign in again is open then. */
export async function signOut(page: Page): Promise<void> {
  await balance(page).click();
  await page.getByRole('dialog').getByText('退出').click();
  await page.getByText('是否要退出呢?').waitFor();
  await page.getByRole('dialog').getByRole('button', { name: '退出' }).last().click();
  await page.getByPlaceholder('请输入密码').waitFor();
}

/**
 * Brings a place into view, and waits until it has come to rest there: a click before that would drag sliding pages on
 * to the next, or land in a frame that lay there before the page was scrolled.
 */
export async function atRest(place: Locator): Promise<void> {
  await place.scrollIntoViewIfNeeded();
  await still(place);
}

/**
 * Waits until a place has come to rest on the screen by itself, and takes presses: fresh games don't at once, and what
 * can't be seen yet may lie still before it moves.
 */
export const still = (place: Locator): Promise<void> =>
  until(() =>
    place.evaluate(async (node) => {
      const isShown = node.checkVisibility({ opacityProperty: true });
      const before = node.getBoundingClientRect();
      await new Promise((done) => setTimeout(() => requestAnimationFrame(done), 100));
      const { left, top } = node.getBoundingClientRect();
      const isSeen = left >= 0 && left < innerWidth && top < innerHeight;
      const isFree = getComputedStyle(node).pointerEvents !== 'none';
      return isShown && isSeen && isFree && left === before.left && top === before.top;
    }),
  );

/**
 * Presses what takes its own frame away. The browser may never say that such a press is over: what the test waits for
 * next tells whether it worked.
 */
export function pressAway(place: Locator): void {
  place.click().catch(() => undefined);
}

/** Where a finger would touch it. */
export async function middleOf(place: Locator): Promise<{ x: number; y: number }> {
  await atRest(place);
  const box = await place.boundingBox();
  if (!box) throw new Error(`${place} is not there`);
  return { x: box.x + box.width / 2, y: box.y + box.height / 2 };
}

/** As an impatient thumb does: the second tap lands on whatever is there by then. */
export async function tapTwice(page: Page, place: Locator, pause = 50): Promise<void> {
  const { x, y } = await middleOf(place);
  await page.touchscreen.tap(x, y);
  await page.waitForTimeout(pause);
  await page.touchscreen.tap(x, y);
  await page.waitForTimeout(500);
}
