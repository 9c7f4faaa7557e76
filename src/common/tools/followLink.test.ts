/*
 * Checks where a link from the server leads: to a promotion, a tab, the sign-in or an address
 * outside the app. Navigation is watched through push, the app's events are gathered in a list,
 * and opening an address is mocked. The store holds one known promotion, and follow sets the login
 * state before it follows a link.
 */
import type { LinkTarget } from '@/api/types';
import { CacheTool } from '@/core/cache/CacheTool';
import { appEvents } from '@/core/events';
import { navigation } from '@/core/navigation/navigation';
import { runtime } from '@/core/runtime';
import { openAddress } from '@/platform/openAddress';
import { setActivityFn } from '@/store/actions/promotionActions';
import { update_user } from '@/store/actions/userActions';
import { createReduxStore } from '@/store/createReduxStore';
import { followLink } from './followLink';

jest.mock('@/platform/openAddress', () => ({ openAddress: jest.fn(async () => 'opened') }));

const promotion = { searchId: 1234, updateTime: 0, name: 'First deposit' };
const push = jest.spyOn(navigation, 'push');
const heard: unknown[] = [];
/**
 * Listens to the real events for the whole run; each call gives back the function that ends its
 * listening.
 */
const ends = (['homePageType', 'closeSignView', 'appTabbar'] as const).map((name) =>
  appEvents.on(name, () => void heard.push(name)),
);
afterAll(() => {
  for (const end of ends) end();
});

beforeEach(() => {
  const store = createReduxStore();
  runtime.CurrentStore = store;
  store.dispatch(setActivityFn([{ activityKey: '7', activityTypeName: '', activityList: [promotion] }]));
  heard.length = 0;
  push.mockReset();
  jest.mocked(openAddress).mockClear();
});

const follow = async (target: LinkTarget, isLogin = false) => {
  (runtime.CurrentStore as ReturnType<typeof createReduxStore>).dispatch(update_user({ isLogin }));
  await followLink(target);
  // Reads the first push since the last reset; route stays undefined when nothing was pushed.
  const [route, params] = push.mock.calls[0] ?? [];
  return { route, params, heard };
};
/**
 * A tab is reached through the drawer, with the screen and its params nested. Further params are
 * allowed.
 */
const tab = (screen: string, params: object) => ({ screen, params: expect.objectContaining(params) });

it('opens a promotion that is known, and the tab of promotions for one that is not', async () => {
  const target = { link_target: 'activity', link_target_type: '7' };
  // The link has the id as text while the store has the number 1234, and they must still match.
  expect(await follow({ ...target, link_target_id: '1234' })).toEqual({
    route: 'promotionDetails',
    params: { searchId: '1234', fromAD: true },
    heard: ['closeSignView'],
  });
  // The details page gets just the id as a param; the promotion itself is left in the cache.
  expect(await CacheTool.getData('promotionItem')).toMatchObject(promotion);
  // Without this, follow would read the push of the first link again.
  push.mockReset();
  expect(await follow({ ...target, link_target_id: '99' })).toMatchObject({
    route: 'drawer',
    params: tab('promotion', { activityKey: '7', searchId: '99' }),
  });
});

it('leads members to the deposit page and visitors to the sign-in', async () => {
  // A visitor causes no push, just the homePageType event.
  expect(await follow({ link_target: 'deposit' })).toMatchObject({
    route: undefined,
    heard: ['homePageType'],
  });
  expect(await follow({ link_target: 'deposit' }, true)).toMatchObject({
    route: 'drawer',
    params: tab('saving', { page: 0 }),
  });
});

it('opens other addresses outside the app', async () => {
  // An empty link must not reach openAddress.
  await follow({ link_target: 'url', link: '' });
  expect(openAddress).not.toHaveBeenCalled();
  // A link without a link_target is treated as an address too.
  await follow({ link: 'https://example.com' });
  expect(openAddress).toHaveBeenCalledWith('https://example.com');
});
