import assert from 'node:assert/strict';
import { afterEach } from 'node:test';
import type { Page } from 'playwright-core';
import { useSite, type Visit } from './browser.ts';
import { openLogin, openMine, passLogin, still } from './signIn.ts';

interface Puzzle {
  data: { randomKey: string; captchaData: { imageWidth: number } };
}

export const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last();
export const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });
/** A field that opens a list, by its title: what was chosen, or a hint, is part of its name. */
export const choice = (page: Page, name: string) =>
  page.getByRole('button', { name: new RegExp(`^${name}( |$)`) }).last();
/** A line of the security centre. */
export const row = (page: Page, name: string) => page.getByRole('button', { name: new RegExp(`^${name}`) });

/** The security centre of whoever is signed in. Its lines rise into place, and a press before that can go astray. */
export async function showCentre(page: Page): Promise<void> {
  await openMine(page, '安全中心');
  await still(row(page, '修改登录密码'));
}

export async function fill(page: Page, texts: Record<string, string>): Promise<void> {
  for (const [name, text] of Object.entries(texts)) await field(page, name).fill(text);
}

/** The list of banks comes up from below the screen, and a press on what still moves can go astray. */
export async function chooseBank(page: Page, name: string): Promise<void> {
  await choice(page, '银行').click();
  const bank = page.getByText(name);
  await still(bank);
  await bank.click();
}

/** A site for tests of what members do with their accounts: puzzles, text messages and secrets included. */
export function useAccounts() {
  const site = useSite();
  afterEach(() => site.sandbox.reset());

  let puzzle: Promise<Puzzle>;
  let token = '';

  async function visit(): Promise<Visit> {
    token = '';
    const phone = await site.visit();
    phone.page.on('response', (answer) => {
      if (answer.url().includes('/captcha/init')) {
        puzzle = answer.json();
        // A page that is left takes its last answer along. Whoever needs it, hears of that.
        puzzle.catch(() => undefined);
      }
      token = answer.headers().usertoken ?? token;
    });
    return phone;
  }

  /** Pushes the piece of a puzzle into its gap. */
  async function solvePuzzle(page: Page): Promise<void> {
    const knob = page.getByRole('slider');
    // It comes up with the puzzle, and would be missed where it lay before.
    await still(knob);
    await knob.hover();
    const { randomKey, captchaData } = (await puzzle).data;
    const gap = Number(site.sandbox.state.puzzles.answerOf(randomKey)) / captchaData.imageWidth;
    const placeOf = async () => (await knob.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
    const start = await placeOf();
    const [x, y] = [start.x + start.width / 2, start.y + start.height / 2];
    await page.mouse.down();
    await page.mouse.move(x + 375, y);
    const end = await placeOf();
    await page.mouse.move(x + (end.x - start.x) * gap, y);
    await page.mouse.up();
  }

  /** In the text message that was sent last. */
  const lastCode = () => site.sandbox.state.messages.sent[0]?.code ?? '';

  /** The end of each road: no complaint, and no secret that a reader of the phone's store would find. */
  async function endWith({ page, complaints }: Visit, ...secrets: string[]): Promise<void> {
    const store = await page.evaluate(() => JSON.stringify(localStorage));
    for (const secret of [token, ...secrets]) {
      assert.ok(secret, 'a secret to look for');
      assert.ok(!store.includes(secret), `${secret} stands in the store`);
      assert.ok(!store.includes(btoa(secret)), `${secret} stands in the store, hardly hidden`);
    }
    assert.deepEqual(complaints, []);
  }

  /** The security centre of a member who hasn't bound anything yet. */
  async function openCentre(): Promise<Visit> {
    const phone = await visit();
    await openLogin(phone.page);
    await passLogin(phone.page, 'newbie1', 'newbie111');
    await showCentre(phone.page);
    return phone;
  }

  return { site, visit, openCentre, solvePuzzle, lastCode, endWith };
}
