import assert from 'node:assert/strict';
import { afterEach, describe, it } from 'node:test';
import { happenings } from '../sandbox/pages/happenings.ts';
import { credit } from '../sandbox/state/credit.ts';
import type { Member } from '../sandbox/state/Members.ts';
import { until, useSite } from './browser.ts';
import { balance, signIn } from './signIn.ts';

describe('pushes from the site', () => {
  const site = useSite();
  afterEach(() => site.sandbox.reset());

  const member = () => site.sandbox.state.members.named('demo88') as Member;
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
    await page.getByText('+88.00').waitFor();
    const shown = (await balance(page).innerText()).replace(/[^\d]/g, '');
    assert.equal(Number(shown), before + 8800);
    assert.deepEqual(complaints, []);
  });

  it('arrive once after the line has dropped', async () => {
    const { page } = await signedIn();
    site.sandbox.state.pushes.drop();
    await until(() => !isHeard());
    await until(isHeard);
    credit(site.sandbox.state, member(), 8800);
    const tips = page.getByText('+88.00');
    await tips.first().waitFor();
    await page.waitForTimeout(500);
    assert.equal(await tips.count(), 1);
  });

  it('end with the session when the member signs in elsewhere, which says so', async () => {
    const { page } = await signedIn();
    happenings.otherDevice?.run(site.sandbox.state, member());
    await page.getByText('您的账号在其他设备登录').waitFor();
    await page.getByPlaceholder('请输入用户名').waitFor();
    assert.equal(await balance(page).count(), 0);
  });
});
