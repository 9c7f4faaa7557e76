import assert from 'node:assert/strict';
import { afterEach, describe, it } from 'node:test';
import type { Page, Route } from 'playwright-core';
import { skip, useSite } from './browser.ts';

const LINES = '/boss-api/app/line';
/** An address that leads nowhere: whatever is asked of it, the test answers. */
const SILENT_LINE = '192.0.2.9';

const arrived = (page: Page) => page.getByRole('tab', { name: '首页' }).waitFor({ timeout: 60_000 });
const giveNoAnswer = () => undefined;

async function secondsUntil(happening: Promise<unknown>): Promise<number> {
  const begin = Date.now();
  await happening;
  return (Date.now() - begin) / 1000;
}

describe('starting over a network that keeps the app waiting', { skip }, () => {
  const site = useSite();
  afterEach(() => site.sandbox.reset());

  /** A phone that hasn't opened the app yet, so that its network can be arranged first. */
  async function phone() {
    const { page } = await site.visit({ path: '/__checkDo', isGreeted: true });
    return { page, open: () => page.goto(site.sandbox.url, { waitUntil: 'commit' }) };
  }

  it('leaves a line that answers the probe and then nothing more', async (test) => {
    const { page, open } = await phone();
    const ips = [SILENT_LINE, new URL(site.sandbox.url).hostname];
    site.sandbox.next(LINES, { body: { ips, domain: 'sandbox.test' } });
    site.sandbox.next('/__checkDo', { delay: 1000 });
    let silences = 0;
    await page.context().route(`http://${SILENT_LINE}:8787/**`, async (route: Route) => {
      const headers = {
        'Access-Control-Allow-Origin': new URL(site.sandbox.url).origin,
        'Access-Control-Allow-Credentials': 'true',
      };
      if (route.request().url().endsWith('/__checkDo')) await route.fulfill({ body: 'ok', headers });
      else silences += 1;
    });
    const complaint = page.getByText('加载超时').waitFor({ timeout: 60_000 });
    const isTold = complaint.then(
      () => true,
      () => false,
    );
    await open();
    const seconds = await secondsUntil(arrived(page));
    test.diagnostic(`the lobby stood after ${seconds} s`);
    assert.ok(silences > 0);
    assert.equal(await Promise.race([isTold, false]), false);
    assert.ok(seconds < 20, `${seconds} s`);
  });

  it('does without an advertisement that does not come', async (test) => {
    const { page, open } = await phone();
    await page.context().route('**/getIntoAppAd.html*', giveNoAnswer);
    await open();
    const seconds = await secondsUntil(arrived(page));
    test.diagnostic(`the lobby stood after ${seconds} s`);
    assert.ok(seconds < 15, `${seconds} s`);
  });
});
