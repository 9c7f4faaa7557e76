import assert from 'node:assert/strict';
import { afterEach, describe, it, type TestContext } from 'node:test';
import type { Page } from 'playwright-core';
import { credit } from '../sandbox/state/credit.ts';
import type { Member } from '../sandbox/state/Members.ts';
import { skip, useSite } from './browser.ts';

async function until(condition: () => unknown): Promise<void> {
  for (let tries = 0; !condition(); tries += 1) {
    assert.ok(tries < 200, `never came true: ${condition}`);
    await new Promise((done) => setTimeout(done, 50));
  }
}

describe('pushes from the site', { skip }, () => {
  const site = useSite();
  afterEach(() => site.sandbox.reset());

  const member = () => site.sandbox.state.members.named('demo88') as Member;
  const isHeard = () => site.sandbox.state.pushes.send(member()) > 0;
  const balance = (page: Page) => page.getByRole('button', { name: '我的' });

  /** A member in the lobby, whose app listens; nothing while the build has no lobby. */
  async function signedIn(test: TestContext) {
    site.sandbox.next('/mobile-api/v5/origin/getIntoAppAd', { body: { code: '0', data: {} }, always: true });
    const visit = await site.visit();
    const { page } = visit;
    const noLobby = page.getByText('大厅页面尚未建成');
    const advert = page.getByRole('button', { name: '关闭' });
    await noLobby.or(advert).waitFor();
    if (await noLobby.isVisible()) {
      test.skip('the lobby is not registered yet');
      return undefined;
    }
    await advert.click();
    const signIn = page.getByRole('button', { name: '登录', exact: true });
    await signIn.click();
    await page.getByPlaceholder('请输入用户名').fill('demo88');
    await page.getByPlaceholder('请输入密码').fill('demo8888');
    await signIn.last().click();
    const welcome = page.getByText('登录成功');
    await welcome.waitFor();
    await welcome.waitFor({ state: 'detached' });
    await until(isHeard);
    return visit;
  }

  it('tells of money, and shows the new balance', async (test) => {
    const visit = await signedIn(test);
    if (!visit) return;
    const { page, complaints } = visit;
    const before = member().balance;
    credit(site.sandbox.state, member(), 8800);
    await page.getByText('+88.00').waitFor();
    const shown = (await balance(page).innerText()).replace(/[^\d]/g, '');
    assert.equal(Number(shown), before + 8800);
    assert.deepEqual(complaints, []);
  });

  it('arrive once after the line has dropped', async (test) => {
    const visit = await signedIn(test);
    if (!visit) return;
    site.sandbox.state.pushes.drop();
    await until(() => !isHeard());
    await until(isHeard);
    credit(site.sandbox.state, member(), 8800);
    const tips = visit.page.getByText('+88.00');
    await tips.first().waitFor();
    await visit.page.waitForTimeout(500);
    assert.equal(await tips.count(), 1);
  });

  it('end with the session when the member signs in elsewhere, which says so', async (test) => {
    const visit = await signedIn(test);
    if (!visit) return;
    const { page } = visit;
    site.sandbox.state.sessions.takeOver(member());
    isHeard();
    await page.getByText('您的账号在其他设备登录').waitFor();
    await page.getByPlaceholder('请输入用户名').waitFor();
    assert.equal(await balance(page).count(), 0);
  });
});
