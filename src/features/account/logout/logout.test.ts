/*
 * Checks what a sign-out leaves on the device and in the store. Each case starts from a signed-in
 * member with a kept password, a lock and a few cache entries, all set up in beforeEach. One group
 * signs out successfully from two places and compares what is left; the other lets the server
 * refuse or stay silent and expects everything to be as before.
 */
import { fakeCatalogue } from '@testing/fakeCatalogue';
import { CacheTool } from '@/core/cache/CacheTool';
import { credentials } from '@/core/credentials';
import { appEvents } from '@/core/events';
import { AppToast } from '@/core/overlay/AppToast';
import { runtime } from '@/core/runtime';
import { settings } from '@/platform/settings';
import { deviceStore } from '@/platform/storage';
import { beginSession, letIn, logoutCallback } from '@/store/actions/sessionActions';
import { createReduxStore } from '@/store/createReduxStore';
import { logout } from './logout';

jest.mock('expo-crypto', () => ({
  getRandomValues: (bytes: Uint8Array<ArrayBuffer>) => globalThis.crypto.getRandomValues(bytes),
}));

/**
 * Shared by all cases, which is why afterEach signs out again and beforeEach begins a new session.
 */
const store = createReduxStore();
const heard = jest.fn();
let stop: () => void;

beforeEach(async () => {
  settings.cipherPassphrase = 'a passphrase of the build';
  runtime.CurrentStore = store;
  heard.mockClear();
  jest.spyOn(AppToast, 'success').mockImplementation();
  stop = appEvents.on('rn_login_out', heard);
  await CacheTool.clearAll(null);
  store.dispatch(beginSession('T1'));
  store.dispatch(letIn({}));
  await credentials.hold('ming');
  await credentials.keep({ username: 'ming', password: 'Secret-77', keepPwd: true });
  await credentials.setLock('0125');
  // The four entries stand for the kinds of key: lang and inGame are kept from everywhere,
  // routName is in no list, and liveActivity is kept from the settings alone.
  await CacheTool.set('lang', 'en-US');
  await CacheTool.set('routName', 'mine');
  await CacheTool.set('liveActivity', []);
  await CacheTool.set('inGame', ['ming']);
});
afterEach(() => {
  stop();
  AppToast.close();
  // A case that was refused ends with the member still signed in.
  store.dispatch(logoutCallback());
  jest.restoreAllMocks();
});

it.each(['drawer', 'settings'] as const)(
  'leaves of a member who leaves by the %s what is theirs next time',
  async (place) => {
    // The one request that decides the outcome; success lets logout go on to clear the device.
    fakeCatalogue({ account: { setLogout: { success: true } } });
    expect(await logout(place)).toBe(true);
    expect(heard).toHaveBeenCalledTimes(1);
    expect(store.getState().user.isLogin).toBe(false);
    expect(await credentials.remembered()).toEqual({ username: 'ming', password: 'Secret-77' });
    // Else the next start would sign them in again.
    expect(await credentials.forReturn()).toBeUndefined();
    const keys = await deviceStore.getAllKeys();
    expect(keys).toEqual(expect.arrayContaining(['lang', 'isOpenLogin', 'inGame', 'ming']));
    expect(keys).not.toContain('routName');
    // The drawer has no keys of its own to keep, so there the same entry has to be gone.
    expect(keys.includes('liveActivity')).toBe(place === 'settings');
  },
);

it.each([
  ['the server refuses', { success: false, message: '游戏进行中' }, ['游戏进行中']],
  ['no answer comes', undefined, [expect.any(String)]],
])('changes nothing when %s', async (_, setLogout, told) => {
  // Silenced and recorded, so the texts can be compared below: the server's own message, or some
  // text when there was no answer.
  const error = jest.spyOn(AppToast, 'error').mockImplementation();
  fakeCatalogue({ account: { setLogout } });
  expect(await logout('drawer')).toBe(false);
  // Gives anything that runs late a quarter of a second, so that a delayed clearing or event would
  // still be caught by the checks below.
  await new Promise((done) => setTimeout(done, 250));
  expect(error.mock.calls.map(([text]) => text)).toEqual(told);
  expect(heard).not.toHaveBeenCalled();
  expect(store.getState().user.isLogin).toBe(true);
  expect(await CacheTool.getData('routName')).toBe('mine');
  expect(await credentials.forReturn()).toBeDefined();
});
