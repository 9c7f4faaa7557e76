/*
 * Holds back single calls of a provider's lobby and checks that the rest can still be used
 * meanwhile. The delays of 60 seconds outlast the page's limit of 30, so a step that had to wait
 * for the held answer would fail. Each delay is queued right before the press that needs it.
 */
import assert from 'node:assert/strict';
import { describe, it } from 'node:test';
import { useSite } from './browser.ts';
import { atRest, signIn } from './signIn.ts';

const GAMES = '/game-api/v5/origin/getCasinoGame';
const TAGS = '/game-api/v5/origin/getGameTag';

describe('a provider that answers slowly', () => {
  const site = useSite();

  it('leaves the other providers, the tabs and the way back to the member', async () => {
    const { page, complaints } = await site.visit();
    await signIn(page);
    // The app waits no longer for a call: whoever needs the answer first is late here.
    page.setDefaultTimeout(30_000);
    await page.getByRole('tab', { name: '电子' }).click();
    site.sandbox.next(TAGS, { delay: 60_000 });
    const provider = page.getByRole('button', { name: '丘鼓', exact: true });
    await atRest(provider);
    await provider.click();
    // The lobby opens with the other providers in sight.
    await page.getByRole('button', { name: '丘鼓', expanded: true }).waitFor();
    await page.getByRole('progressbar').waitFor();

    site.sandbox.next(GAMES, { delay: 60_000 });
    // The same provider may also stand on a page that lies hidden behind this one; the press is
    // for the one in sight.
    await page.getByRole('button', { name: '塔沃罗', exact: true }).filter({ visible: true }).click();
    const tabs = page.getByRole('tab');
    await tabs.nth(1).waitFor();
    await page.getByRole('progressbar').waitFor();
    // The first tab is still waiting for its games. Another one must open regardless, and its
    // progress sign must go.
    await tabs.last().click();
    await page.getByRole('progressbar').waitFor({ state: 'detached' });

    site.sandbox.next(GAMES, { delay: 60_000 });
    await tabs.first().click();
    await page.getByRole('progressbar').waitFor();
    await page.goBack();
    await page.getByRole('tab', { name: '电子' }).waitFor();
    assert.deepEqual(complaints, []);
  });
});
