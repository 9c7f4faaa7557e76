/*
 * Checks what a press on a favourite leads to and how a removal behaves while the site's answer is
 * still out. launchGame and alert are mocked, so no game starts and no dialog opens; the removal
 * test presses the dialog's right button through the recorded alert call.
 */
import { heldAnswer } from '@testing/fakeCatalogue';
import type { CollectedGame } from '@/api/gameTypes';
import { alert } from '@/common/components/modal/alert';
import { CacheTool } from '@/core/cache/CacheTool';
import { navigation } from '@/core/navigation/navigation';
import { AppToast } from '@/core/overlay/AppToast';
import { launchGame } from '@/features/games/launch/launchGame';
import { type FavoritesStore, offerRemoval, play } from './FavoritesWorker';

jest.mock('@/features/games/launch/launchGame', () => ({ launchGame: jest.fn() }));
jest.mock('@/common/components/modal/alert', () => ({ alert: jest.fn() }));

/**
 * play and the dialog's handler return no promise to wait for, so their asynchronous work gets 20
 * ms before the calls are counted.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 20));
const game = { id: 7, apiId: 21, apiTypeId: 2, gameLink: '/g', apiGameLink: '/a' };
// Empties the recorded calls, since the tests count them and would otherwise include those of the
// case before.
beforeEach(() => jest.clearAllMocks());

// The second case takes both fallbacks: the empty gameLink gives way to apiGameLink, and the
// missing id becomes 0.
it.each([
  [{}, { gameId: 7, gameLink: '/g' }],
  [
    { gameLink: '', id: undefined },
    { gameId: 0, gameLink: '/a' },
  ],
])('opens a game with %j', (fields, launched) => {
  play({ ...game, ...fields } as CollectedGame);
  expect(launchGame).toHaveBeenCalledWith(expect.objectContaining(launched), 'favourites');
});

// After the build type come the expected calls of navigation.push and of AppToast.error.
it.each([
  ['sport', 1, 0],
  ['', 0, 1],
])('leads to the sports app’s own games only in a build "%s"', async (buildType, opened, refused) => {
  const push = jest.spyOn(navigation, 'push').mockReturnValue();
  const error = jest.spyOn(AppToast, 'error').mockReturnValue();
  await CacheTool.set('sitesConfig', { buildType } as never);
  play({ ...game, apiId: 126 });
  await settle();
  // The last count is launchGame, which has to stay at 0 in both builds.
  const counts = [push, error, jest.mocked(launchGame)].map(({ mock }) => mock.calls.length);
  expect(counts).toEqual([opened, refused, 0]);
});

it('takes a favourite out once the site has agreed, and asks for that once', async () => {
  const held = heldAnswer<object>();
  const setUpdateGameCollect = jest.fn(() => held.answer);
  const removed = jest.fn();
  const store = { setUpdateGameCollect } as unknown as FavoritesStore;
  // The second press comes while the first request is still held open, so it must not send
  // another.
  for (let press = 0; press < 2; press += 1) {
    offerRemoval(game, store, removed);
    jest.mocked(alert).mock.lastCall?.[0].onRightClick?.();
  }
  await settle();
  expect(removed).not.toHaveBeenCalled();
  held.give({ code: '0' });
  await settle();
  expect([setUpdateGameCollect.mock.calls.length, removed.mock.calls.length]).toEqual([1, 1]);
});
