/*
 * Opens two tabs in one browser context with the shared connection switched on, and counts the
 * connections that the sandbox sees. Both tabs must show each credit once while only one of them
 * is connected, and the second must go on hearing after the first has closed. The switch is a
 * script that runs before the page's own, so it has to be added before the page is loaded again.
 */
import assert from 'node:assert/strict';
import { describe, it } from 'node:test';
import type { Page } from 'playwright-core';
import { credit } from '../sandbox/state/credit.ts';
import type { Member } from '../sandbox/state/Members.ts';
import { until, useSite } from './browser.ts';
import { glimpse, timesShown } from './glimpses.ts';
import { showsBalance, signIn } from './signIn.ts';

/** The app leaves the option off. Here it is switched on as soon as the page has the class. */
function shareConnection(): void {
  interface Client {
    prototype: { configOptions(options: object): void };
  }
  // The function is sent to the page as text and runs there, so it can use nothing from outside
  // its own body.
  let client: Client;
  Object.defineProperty(globalThis, 'CorvoWebSocket', {
    get: () => client,
    // Runs when the page's code assigns the class, which is before anything can make a connection
    // with it.
    set(found: Client) {
      client = found;
      const { configOptions } = found.prototype;
      // A plain function, not an arrow, since `this` must be the client being configured. The
      // option comes last in the object and so wins over the app's own value.
      found.prototype.configOptions = function (options) {
        configOptions.call(this, { ...options, tunnel: true });
      };
    },
  });
}

describe('two tabs of one browser', () => {
  const site = useSite();
  const member = () => site.sandbox.state.members.named('demo88') as Member;
  const connections = () => site.sandbox.state.pushes.send(member());

  async function hearsOnce(page: Page, cents: number): Promise<void> {
    // 8800 cents give '+88.00' and 700 give '+7.00'.
    const tip = `+${(cents / 100).toFixed(2)}`;
    await glimpse(page, tip);
    await page.waitForTimeout(500);
    assert.equal(await timesShown(page, tip), 1);
    await showsBalance(page, member().balance);
  }

  it('share one connection, which the other takes over when its tab closes', async () => {
    const { page: first, complaints } = await site.visit();
    const phone = first.context();
    await phone.addInitScript(shareConnection);
    await first.reload();
    await signIn(first);
    await until(connections);

    const second = await phone.newPage();
    await second.goto(site.sandbox.url);
    await signIn(second);
    // Gives the second tab time to open a connection of its own. Without the pause the count could
    // be 1 merely because it was taken too soon.
    await second.waitForTimeout(1000);
    assert.equal(connections(), 1);
    credit(site.sandbox.state, member(), 8800);
    await Promise.all([hearsOnce(first, 8800), hearsOnce(second, 8800)]);

    site.sandbox.state.pushes.send(member(), ['user_balance_add_event']);
    await until(() => site.sandbox.state.pushes.heard.length);

    await first.close();
    await until(() => connections() === 1);
    credit(site.sandbox.state, member(), 700);
    await hearsOnce(second, 700);
    assert.deepEqual(complaints, []);
  });
});
