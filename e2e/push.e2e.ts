/*
 * Lets things happen to a member on the sandbox's side, such as money coming in or a sign-in on
 * another device, and checks that the open page learns of them. Tests begin with a signed-in
 * member whose connection has been proved by a push that arrived. A credit made before that could
 * pass unheard.
 */
import assert from 'node:assert/strict';
import { afterEach, describe, it } from 'node:test';
import { happenings } from '../sandbox/pages/happenings.ts';
import { credit } from '../sandbox/state/credit.ts';
import type { Member } from '../sandbox/state/Members.ts';
import { until, useSite } from './browser.ts';
import { glimpse, timesShown } from './glimpses.ts';
import { balance, showsBalance, signIn } from './signIn.ts';
import { sleep } from './sleep.ts';

describe('pushes from the site', () => {
  const site = useSite();
  afterEach(() => site.sandbox.reset());

  const member = () => site.sandbox.state.members.named('demo88') as Member;
  // Goes by the number that sending returns: above 0 means that somebody received the push.
  const isHeard = () => site.sandbox.state.pushes.send(member()) > 0;

  /** A member in the lobby, whose app listens. */
  async function signedIn() {
    const visit = await site.visit();
    const { page } = visit;
    await signIn(page);
    await until(isHeard);
    return visit;
  }

  it('tells of money, and shows the new balance', async () => {
    const { page, complaints } = await signedIn();
    const before = member().balance;
    credit(site.sandbox.state, member(), 8800);
    await glimpse(page, '+88.00');
    assert.equal(member().balance, before + 8800);
    await showsBalance(page, member().balance);
    assert.deepEqual(complaints, []);
  });

  it('arrive once after the line has dropped', async () => {
    const { page } = await signedIn();
    site.sandbox.state.pushes.drop();
    // The loss has to be seen first. Otherwise the next wait could be satisfied by the old
    // connection, before it is gone.
    await until(() => !isHeard());
    await until(isHeard);
    credit(site.sandbox.state, member(), 8800);
    await glimpse(page, '+88.00');
    // Leaves time for a second tip to come up; a count taken at once would miss it.
    await page.waitForTimeout(500);
    assert.equal(await timesShown(page, '+88.00'), 1);
  });

  it('are made up for when they come again, and when the member does after hours', async () => {
    const { page } = await signedIn();
    const { pushes } = site.sandbox.state;
    // Moves the money in the ledger itself and not through `credit`, as no tip is expected for it.
    const credited = () => member().ledger.move('favorable', 8800, { to: 'main' });
    pushes.shut();
    credited();
    // Only now can the app be heard again, so the credit above fell into the gap and the balance
    // has to be caught up with.
    pushes.isShut = false;
    await showsBalance(page, member().balance);

    credited();
    await sleep(page, 8);
    await showsBalance(page, member().balance);
    // Holds for both credits: the balance was put right without a tip.
    assert.equal(await timesShown(page, '+88.00'), 0);
  });

  it('end with the session when the member signs in elsewhere, which says so', async () => {
    const { page } = await signedIn();
    happenings.otherDevice?.run(site.sandbox.state, member());
    await glimpse(page, '您的账号在其他设备登录');
    await page.getByPlaceholder('请输入用户名').waitFor();
    assert.equal(await balance(page).count(), 0);
  });
});
