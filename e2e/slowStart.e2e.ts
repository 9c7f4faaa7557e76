import assert from 'node:assert/strict';
import { afterEach, describe, it, type TestContext } from 'node:test';
import type { BrowserContext } from 'playwright-core';
import { useSite } from './browser.ts';
import { timesShown } from './glimpses.ts';
import { openLogin } from './signIn.ts';

const LINES = '/boss-api/app/line';
/** An address that leads nowhere: whatever is asked of it, the test answers. */
const SILENT_LINE = '192.0.2.9';

const giveNoAnswer = () => undefined;
const SWITCHES = '/mobile-api/v5/chess/getActivityMsg';

describe('starting over a network that keeps the app waiting', () => {
  const site = useSite();
  afterEach(() => site.sandbox.reset());

  /** A phone that hasn't opened the app yet, so that its network can be arranged first. */
  async function phone(test: TestContext) {
    const { page } = await site.visit({ path: '/__checkDo' });
    /** Opens the app; the lobby must stand in less time than a call is usually given. */
    const start = async () => {
      const begin = Date.now();
      await page.goto(site.sandbox.url, { waitUntil: 'commit' });
      await page.getByRole('tab', { name: '首页' }).waitFor({ timeout: 30_000 });
      test.diagnostic(`the lobby stood after ${(Date.now() - begin) / 1000} s`);
    };
    return { page, network: page.context(), start };
  }

  it('leaves a line that answers the probe and then nothing more, without a word', async (test) => {
    const { page, network, start } = await phone(test);
    const ips = [SILENT_LINE, new URL(site.sandbox.url).hostname];
    site.sandbox.next(LINES, { body: { ips, domain: 'sandbox.test' } });
    const headers = {
      'Access-Control-Allow-Origin': new URL(site.sandbox.url).origin,
      'Access-Control-Allow-Credentials': 'true',
    };
    let win = () => {};
    const won = new Promise<void>((resolve) => {
      win = resolve;
    });
    let silences = 0;
    await network.route(`http://${SILENT_LINE}:8787/**`, async (route) => {
      if (route.request().url().endsWith('/__checkDo')) return route.fulfill({ body: 'ok', headers });
      silences += 1;
      // Only now has the app read that answer: sooner, the other line's could still overtake it on a busy machine.
      win();
    });
    await network.route(`${site.sandbox.url}__checkDo`, async (route) => {
      await won;
      await route.continue();
    });
    await start();
    assert.ok(silences > 0);
    assert.equal(await timesShown(page, '加载超时'), 0);
  });

  /** The first call gets lost, as on a poor network; later ones don't. */
  async function loseOnce(network: BrowserContext, path: string) {
    let isLost = false;
    await network.route(`**${path}*`, async (route) => {
      if (isLost) return route.continue();
      isLost = true;
    });
  }

  const single = ['/site-config.json', LINES, '/__checkDo', '/mobile-api/v5/origin/mainIndex'];
  for (const path of single) {
    it(`asks once more where ${path} gets lost and there is no other line`, async (test) => {
      const { page, network, start } = await phone(test);
      await loseOnce(network, path);
      await start();
      assert.equal(await timesShown(page, '点击重试'), 0);
    });
  }

  it('has the tabs of switches that come late as soon as that moves none under a finger', async (test) => {
    const { page, network, start } = await phone(test);
    site.sandbox.state.switches.infoHallSwitch = { open: 1 };
    await loseOnce(network, SWITCHES);
    site.sandbox.next(SWITCHES, { delay: 10_000 });
    const answered = page.waitForResponse(`**${SWITCHES}*`);
    await start();
    await answered;
    await page.waitForTimeout(500);
    const square = page.getByRole('tab', { name: '广场', includeHidden: true });
    assert.equal(await square.count(), 0);
    await openLogin(page);
    await square.waitFor({ state: 'attached' });
  });

  it('does without an advertisement that does not come', async (test) => {
    const { network, start } = await phone(test);
    await network.route('**/getIntoAppAd.html*', giveNoAnswer);
    await start();
  });
});
