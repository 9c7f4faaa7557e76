/*
 * Signs a member in through the real store and credentials, with the site's answers faked, and
 * checks that the gesture lock is asked for exactly once. The three cases vary what is sent
 * against what the device has kept, which must make no difference.
 */
import { fakeCatalogue } from '@testing/fakeCatalogue';
import { CacheTool } from '@/core/cache/CacheTool';
import { credentials } from '@/core/credentials';
import { runtime } from '@/core/runtime';
import { signIn } from '@/features/account/signIn';
import { openLock } from '@/features/security/gesture/openLock';
import { settings } from '@/platform/settings';
import { logoutCallback } from '@/store/actions/sessionActions';
import { createReduxStore } from '@/store/createReduxStore';
import { watchGestureLock } from './watchGestureLock';

jest.mock('expo-crypto', () => ({
  getRandomValues: (bytes: Uint8Array<ArrayBuffer>) => globalThis.crypto.getRandomValues(bytes),
}));

jest.mock('@/features/security/gesture/openLock', () => ({ openLock: jest.fn() }));

const filledIn = { username: 'ming', password: 'Secret-77', keepPwd: true };

it.each([
  ['as it was filled in', {}],
  ['no longer to be remembered', { keepPwd: false }],
  ['with the name in another case', { username: 'Ming' }],
])('asks for the lock of a member whose sign-in is sent %s', async (_, changes) => {
  settings.cipherPassphrase = 'a passphrase of the build';
  await CacheTool.clearAll(null);
  const store = createReduxStore();
  runtime.CurrentStore = store;
  fakeCatalogue({
    account: { setLogin: [{ success: true }, { usertoken: 'T1' }, 200] },
    userInfo: { getUserInfo: { code: '0', data: { user: { username: 'ming' } } } },
  });
  // Password and lock have to be kept before the sign-in, since the watcher looks for both when it
  // hears of the success.
  await credentials.keep(filledIn);
  await credentials.setLock('14789');
  jest.mocked(openLock).mockReset();
  const stop = watchGestureLock();
  await signIn({ ...filledIn, ...changes });
  // The watcher reads the credentials asynchronously after signIn has resolved, so the lock opens
  // a little later.
  await new Promise((done) => setTimeout(done, 50));
  // Stops listening before the logout, so that one case's events don't reach the next.
  stop();
  store.dispatch(logoutCallback());
  expect(openLock).toHaveBeenCalledTimes(1);
});
