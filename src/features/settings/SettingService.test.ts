/*
 * Checks when `onCheckVersion` offers an update and what name it resolves to. The catalogue, the
 * site's config and both dialogs are fakes; `dialogs` sums up the calls as "one button,two
 * buttons", so "0,1" means one offer that can be put off.
 */
import { fakeCatalogue, heldAnswer } from '@testing/fakeCatalogue';
import { showOneBtnDialog, showTwoBtnDialog } from '@/common/components/update/updateDialogs';
import { runtime } from '@/core/runtime';
import { device } from '@/platform/device';
import { createReduxStore } from '@/store/createReduxStore';
import { onCheckVersion } from './SettingService';

jest.mock('@/common/components/update/updateDialogs', () => ({
  showOneBtnDialog: jest.fn(),
  showTwoBtnDialog: jest.fn(),
}));
/**
 * The mocked `siteConfig` hands out this very object, so a test changes the config by writing to
 * it, and `beforeEach` puts it back.
 */
const site = { code: 'c', sid: '7', recommendUserInputCode: '' };
jest.mock('@/core/siteConfig', () => ({ siteConfig: async () => site }));

const dialogs = () =>
  [showOneBtnDialog, showTwoBtnDialog].map((show) => jest.mocked(show).mock.calls.length).join();

beforeEach(() => {
  jest.clearAllMocks();
  runtime.CurrentStore = createReduxStore();
  Object.assign(device, { platform: 'android', buildNumber: '15' });
  site.recommendUserInputCode = '';
});

const update = (versionCode: number | string, forceVersion: number) => ({
  code: '0',
  data: { versionCode, forceVersion, appName: '1.3' },
});
const check = (isShowing = true) => onCheckVersion({ isAsked: false, isShowing: () => isShowing });

// The device runs build 15. Version 16 with 15 as the forced one can wait; with 16 forced it
// can't, and the code may come as text. A member who has left still gets the name, but no dialog.
it.each([
  ['none', update(15, 15), true, undefined, '0,0'],
  ['one that can wait', update(16, 15), true, '1.3', '0,1'],
  ['one that can’t', update('16', 16), true, '1.3', '1,0'],
  ['one, to a member who has left the page', update(16, 15), false, '1.3', '0,0'],
  ['none without an answer', undefined, true, undefined, '0,0'],
])('offers a newer app: %s', async (_, getUpdate, isShowing, name, shown) => {
  fakeCatalogue({ origin: { getUpdate } });
  expect([await check(isShowing), dialogs()]).toEqual([name, shown]);
});

it('asks nothing for a build with a referral code in it', async () => {
  site.recommendUserInputCode = 'abc';
  const asked = fakeCatalogue({ origin: { getUpdate: update(16, 15) } });
  // The empty list shows that the catalogue wasn't called at all, not merely that its answer was
  // ignored.
  expect([await check(), asked]).toEqual([undefined, []]);
});

it('offers it once to a member who presses while the page still asks', async () => {
  const held = heldAnswer<unknown>();
  const getUpdate = jest.fn(() => held.answer);
  fakeCatalogue({ origin: { getUpdate } });
  const checks = [check(), onCheckVersion({ isAsked: true, isShowing: () => true })];
  // Gives both checks time to get past `siteConfig` and ask before either has an answer. Both then
  // resolve to the name, but only the later question shows a dialog.
  await new Promise(setImmediate);
  held.give(update(16, 15));
  expect([await Promise.all(checks), dialogs()]).toEqual([['1.3', '1.3'], '0,1']);
});
