/*
 * Follows a member's money into games and back through lost answers, closed tabs, a crash, a
 * broken line and stray taps. Opening a game moves the whole sum out of the wallet, so a balance
 * of 0 in the sandbox marks that the launch has reached the site. The tests then check that the
 * money returns, or stays where it should. They compare the sandbox's cents with the figure on the
 * page, since the page learns of a change later.
 */
import assert from 'node:assert/strict';
import { afterEach, describe, it } from 'node:test';
import type { Page } from 'playwright-core';
import type { Member } from '../sandbox/state/Members.ts';
import { until, useSite } from './browser.ts';
import { atRest, balance, middleOf, showsBalance, signIn, tapTwice } from './signIn.ts';

const RECOVERY = '/game-api/v5/mineOrigin/recovery';

describe('money between the wallet and the games', () => {
  const site = useSite();
  afterEach(() => site.sandbox.reset());

  const member = () => site.sandbox.state.members.named('demo88') as Member;
  const openGame = (page: Page) => page.getByText('潜龙出海').last().click();
  // Waits for the game to load before going back, and for its frame to be gone afterwards, so that
  // the next tap meets the lobby.
  const leave = async (page: Page) => {
    await page.frameLocator('iframe').getByRole('button', { name: '开始' }).waitFor();
    await page.goBack();
    await page.getByRole('dialog').getByRole('button', { name: '退出' }).click();
    await page.locator('iframe').waitFor({ state: 'detached' });
  };

  it('is all there in a game that opens right after another', async () => {
    const { page } = await site.visit();
    await signIn(page);
    await openGame(page);
    await leave(page);
    await openGame(page);
    // The game must hold everything, 1,458,300 cents. Had the first game's money not been back in
    // time, the second would open with less.
    await page.frameLocator('iframe').getByText('14,583.00').waitFor();
    assert.equal(member().balance, 0);
  });

  it('comes back after a launch whose answer was lost, at the latest with the next sign-in', async () => {
    const { page } = await site.visit();
    await signIn(page);
    // Refuses one return, so that the money stays out and the next sign-in has something to bring
    // home.
    site.sandbox.next(RECOVERY, { body: { code: '9', message: '平台维护中' } });
    await page.route('**/getGameUrl*', async (route) => {
      // The request reaches the site, which moves the money, but the page sees only a failed
      // connection.
      await route.fetch();
      await route.abort();
    });
    await openGame(page);
    await page.getByText('平台维护中').waitFor();
    assert.equal(member().balance, 0);

    await page.reload();
    await signIn(page);
    await until(() => member().balance > 0);
    await balance(page).filter({ hasText: '¥14,583.00' }).waitFor();
  });

  it('comes back from a provider whose own app is not there', async () => {
    const { page } = await site.visit();
    await signIn(page);
    await page.getByRole('tab', { name: '体育' }).click();
    const provider = page.getByText('云哨体育').last();
    await atRest(provider);
    await provider.click();
    await page.getByText('立即启动APP').waitFor();
    // The money has left the wallet before the provider's app is started, so it has to be fetched
    // back when no such app opens.
    assert.equal(member().balance, 0);
    await page.getByText('立即启动APP').click();
    await balance(page).filter({ hasText: '¥14,583.00' }).waitFor();
  });

  it('stays in a game that is opening while another tab comes in, which collects it when the first is closed', async () => {
    const { page } = await site.visit();
    await signIn(page);
    // The site handles the launch, but the route is never answered, so for the page the game goes
    // on opening until it is closed.
    await page.route('**/getGameUrl*', (route) => route.fetch().then(() => undefined));
    await openGame(page);
    await until(() => member().balance === 0);
    // A page of the same context shares the first one's storage, as two tabs of one browser do.
    const other = await page.context().newPage();
    await other.goto(site.sandbox.url);
    await signIn(other);
    await showsBalance(other, 0);
    // Checked after the second tab has shown its balance, by when a hasty collection would have
    // been noted. It would have taken the money out of the opening game.
    assert.deepEqual(site.sandbox.asked(RECOVERY), []);
    await page.close();
    await until(() => member().balance > 0);
    await showsBalance(other, 1_458_300);
  });

  it('comes back at the next visit where the page died in a game, also out of the games after that', async () => {
    const { page } = await site.visit();
    // The context outlives the crash, and with it what the app has stored. A new visit would be a
    // fresh phone that remembers nothing.
    const phone = page.context();
    await signIn(page);
    await openGame(page);
    await page.frameLocator('iframe').getByRole('button', { name: '开始' }).waitFor();
    // Listening starts before the command, so the crash can't go by unnoticed.
    const isDead = page.waitForEvent('crash');
    const command = await phone.newCDPSession(page);
    // Whoever is killed doesn't answer.
    command.send('Page.crash').catch(() => undefined);
    await isDead;
    await page.close();

    const next = await phone.newPage();
    await next.goto(site.sandbox.url);
    await signIn(next);
    await showsBalance(next, 1_458_300);
    // A second game shows that the recovery left nothing behind that would keep later money from
    // coming home.
    await openGame(next);
    await leave(next);
    await until(() => member().balance > 0);
  });

  it('comes back by itself when the line was gone for seconds as the game was left', async () => {
    const { page } = await site.visit();
    await signIn(page);
    await openGame(page);
    await page.frameLocator('iframe').getByRole('button', { name: '开始' }).waitFor();
    // The line is cut before the game is left, so the request to return the money can't get
    // through until it is back.
    await page.context().setOffline(true);
    await page.goBack();
    await page.getByRole('dialog').getByRole('button', { name: '退出' }).click();
    await page.getByText('正在等待系统处理').waitFor();
    await page.context().setOffline(false);
    await showsBalance(page, 1_458_300);
    // Attempts made offline never reach the site, so exactly one request is expected, however
    // often the page tried.
    assert.equal(site.sandbox.asked(RECOVERY).length, 1);
  });

  it('goes into no other game when the way out of one is tapped twice', async () => {
    const { page } = await site.visit();
    await signIn(page);
    await openGame(page);
    await page.frameLocator('iframe').getByRole('button', { name: '开始' }).waitFor();
    await page.goBack();
    // The lobby is there again by the second tap.
    await tapTwice(page, page.getByRole('dialog').getByRole('button', { name: '退出' }), 300);
    // The second tap falls on whatever the lobby has at that spot. A progress bar would mean that
    // it had started a game.
    assert.equal(await page.getByRole('progressbar').count(), 0);
    await showsBalance(page, 1_458_300);
  });

  it('goes along by a click of the mouse, and not when the mouse drags', async () => {
    const { page } = await site.visit();
    await signIn(page);
    const { x, y } = await middleOf(page.getByRole('button', { name: '潜龙出海' }).last());
    const press = async (by: number) => {
      await page.mouse.move(x, y);
      await page.mouse.down();
      await page.mouse.move(x - by, y, { steps: 4 });
      await page.mouse.up();
    };
    await press(30);
    await page.waitForTimeout(1000);
    // A drag of 30 opens nothing, so the wallet still has what it starts with. That is 169,650
    // less than the 1,458,300 seen elsewhere, which also includes money that lay outside the
    // wallet.
    assert.equal(member().balance, 1_288_650);
    // A hand may slip.
    await press(15);
    // A slip of 15 still counts as a click, and the emptied wallet shows that the game was
    // launched.
    await until(() => member().balance === 0);
  });
});
