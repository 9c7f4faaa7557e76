/*
 * Walks through one provider's lobby: past the list of providers that covers the games, into a
 * search, into a game it found and back out. A game that doesn't match the search serves as the
 * witness throughout. It must not open while it is covered, must go once the search applies, and
 * must still be gone after the game.
 */
import assert from 'node:assert/strict';
import { describe, it } from 'node:test';
import { useSite } from './browser.ts';
import { atRest, signIn, tapTwice } from './signIn.ts';

describe('the lobby of a provider', () => {
  const site = useSite();

  it('finds a game by its name, opens it, and is there again afterwards', async () => {
    const { page, complaints } = await site.visit();
    await signIn(page);
    await page.getByRole('tab', { name: '电子' }).click();
    const provider = page.getByRole('button', { name: '丘鼓', exact: true });
    await atRest(provider);
    await provider.click();
    const other = page.getByRole('button', { name: '雄狮领地' });
    // The other providers lie over the games at first: whoever taps beside them has chosen none.
    await tapTwice(page, other);
    assert.equal(await page.getByRole('progressbar').count(), 0);

    await page.getByRole('button', { name: '搜索' }).click();
    await page.getByPlaceholder('请输入游戏名称').fill('拳王');
    // Two buttons bear this name by now, and the last one sends the search.
    await page.getByRole('button', { name: '搜索' }).last().click();
    await other.waitFor({ state: 'detached' });
    await page.getByRole('button', { name: '袋鼠拳王' }).click();
    await page.frameLocator('iframe').getByRole('button', { name: '开始' }).waitFor();

    await page.goBack();
    await page.getByRole('dialog').getByRole('button', { name: '退出' }).click();
    await page.locator('iframe').waitFor({ state: 'detached' });
    assert.equal(await page.getByRole('button', { name: '袋鼠拳王' }).isVisible(), true);
    // The search has outlived the game: the lobby didn't start afresh with its full list.
    assert.equal(await other.count(), 0);
    assert.deepEqual(complaints, []);
  });
});
