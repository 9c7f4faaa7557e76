import { settings } from '@/platform/settings';
import { deviceStore } from '@/platform/storage';
import { CacheTool } from './cache/CacheTool';
import { credentials } from './credentials';
import { appEvents } from './events';
import { session } from './session';

jest.mock('expo-crypto', () => ({
  getRandomValues: (bytes: Uint8Array<ArrayBuffer>) => globalThis.crypto.getRandomValues(bytes),
}));

const onDevice = async () => {
  const keys = await deviceStore.getAllKeys();
  return (await Promise.all(keys.map(async (key) => `${key}=${await deviceStore.getItem(key)}`))).join('\n');
};

const wrongTries = async (count: number, attempt: () => Promise<{ triesLeft: number }>) => {
  const left: number[] = [];
  for (let tries = 0; tries < count; tries++) left.push((await attempt()).triesLeft);
  return left;
};

beforeEach(async () => {
  settings.cipherPassphrase = 'a passphrase of the build';
  for (const key of await deviceStore.getAllKeys()) await deviceStore.removeItem(key);
});

afterEach(() => jest.restoreAllMocks());

it('gives the remembered password back and writes neither it nor the gesture in readable form', async () => {
  await credentials.keep({ username: 'player01', password: 'Secret-77', keepPwd: true });
  expect(await credentials.setLock('14789')).toBe(true);
  expect(await credentials.remembered()).toEqual({ username: 'player01', password: 'Secret-77' });
  expect(await credentials.hasLock()).toBe(true);
  const stored = await onDevice();
  expect(stored).toContain('player01');
  expect(stored).not.toMatch(/Secret-77|14789/);
});

it.each([
  ['the member leaves', () => session.end()],
  ['the site says so', () => appEvents.emit('rn_login_out')],
])('holds the password for a forgotten gesture until the session ends because %s', async (_, end) => {
  session.begin('T1', () => undefined);
  await credentials.keep({ username: 'player01', password: 'Secret-77' });
  expect(await deviceStore.getAllKeys()).toEqual(['username']);
  expect((await credentials.tryPassword('Secret-77')).isRight).toBe(true);
  end();
  expect((await credentials.tryPassword('Secret-77')).isRight).toBe(false);
  session.end();
});

it('lets the app sign in by itself until the member has signed out', async () => {
  await credentials.keep({ username: 'player01', password: 'Secret-77', keepPwd: true });
  expect(await credentials.forReturn()).toMatchObject({ username: 'player01', password: 'Secret-77' });
  await CacheTool.clearAll(await credentials.keysKeptAtLogout());
  expect(await credentials.forReturn()).toBeUndefined();
  expect(await credentials.remembered()).toMatchObject({ password: 'Secret-77' });
});

it('leaves nothing of an earlier member to the next', async () => {
  await credentials.keep({ username: 'player01', password: 'Secret-77', keepPwd: true });
  await credentials.keep({ username: 'player02', password: 'Other-88' });
  expect(await credentials.remembered()).toEqual({ username: 'player02', password: '' });
  expect((await credentials.tryPassword('Other-88')).isRight).toBe(true);
  // Signed in by a social account.
  await credentials.keep({ username: 'player03', keepPwd: true });
  expect((await credentials.tryPassword('Other-88')).isRight).toBe(false);
  expect(await CacheTool.getData('isRemPwd')).toBeNull();
});

it('drops the old password of the member who changed it, not that of another', async () => {
  await credentials.keep({ username: 'Player01', password: 'Secret-77', keepPwd: true });
  await credentials.dropPasswordsOf('somebody');
  expect(await credentials.hasPassword()).toBe(true);
  await credentials.dropPasswordsOf('player01');
  expect(await credentials.remembered()).toEqual({ username: 'Player01', password: '' });
  expect((await credentials.tryPassword('Secret-77')).isRight).toBe(false);
});

it.each(['password', 'lang', 'per_urlsCache'])('locks for a member called "%s" too', async (username) => {
  await credentials.keep({ username, password: 'Secret-77', keepPwd: true });
  await CacheTool.set('lang', 'en-US');
  await credentials.setLock('14789');
  expect(await credentials.remembered()).toEqual({ username, password: 'Secret-77' });
  expect(await CacheTool.getData('lang')).toBe('en-US');
  expect((await credentials.tryPattern('14789')).isRight).toBe(true);
  await credentials.removeLock();
  expect(await credentials.hasLock()).toBe(false);
  expect(await credentials.hasPassword()).toBe(true);
});

it('opens a lock that stands under the bare name', async () => {
  await credentials.keep({ username: 'player01' });
  await credentials.setLock('14789');
  expect(await deviceStore.getItem('player01')).toContain('U2FsdGVkX1');
});

it('finds the lock of a member whose name was written in another case', async () => {
  await credentials.keep({ username: 'Player01' });
  await credentials.setLock('14789');
  await credentials.keep({ username: 'player01', password: 'Secret-77', keepPwd: true });
  expect((await credentials.tryPattern('14789')).isRight).toBe(true);
  await CacheTool.clearAll(await credentials.keysKeptAtLogout());
  expect(await credentials.hasLock()).toBe(true);
  await credentials.setLock('3698');
  expect((await credentials.tryPattern('3698')).isRight).toBe(true);
  await credentials.removeLock();
  await credentials.rememberName('Player01');
  expect(await credentials.hasLock()).toBe(false);
});

it('reports a gesture that could not be stored', async () => {
  expect(await credentials.setLock('14789')).toBe(false);
  expect(await credentials.setLock('14789', 'player01')).toBe(true);
  settings.cipherPassphrase = '';
  expect(await credentials.setLock('3698')).toBe(false);
});

it('locks out for 30 s after five wrong patterns, then gives five new tries', async () => {
  await credentials.keep({ username: 'player01', password: 'Secret-77' });
  await credentials.setLock('14789');
  const start = Date.now();
  const clock = jest.spyOn(Date, 'now').mockReturnValue(start);
  expect(await wrongTries(5, () => credentials.tryPattern('3698'))).toEqual([4, 3, 2, 1, 0]);
  clock.mockReturnValue(start + 10_000);
  expect(await credentials.tryPattern('14789')).toEqual({ isRight: false, triesLeft: 0 });
  clock.mockReturnValue(start + 31_000);
  expect(await wrongTries(1, () => credentials.tryPattern('3698'))).toEqual([4]);
  expect((await credentials.tryPattern('14789')).isRight).toBe(true);
  expect(await wrongTries(1, () => credentials.tryPattern('3698'))).toEqual([4]);
});

it('forgets the passwords with the fifth wrong one', async () => {
  await credentials.keep({ username: 'player01', password: 'Secret-77', keepPwd: true });
  expect(await wrongTries(5, () => credentials.tryPassword('guess'))).toEqual([4, 3, 2, 1, 0]);
  expect(await credentials.remembered()).toEqual({ username: 'player01', password: '' });
  expect((await credentials.tryPassword('Secret-77')).isRight).toBe(false);
});

it('keeps the name and the lock over a logout, the password only when it was to be remembered', async () => {
  for (const keepPwd of [true, false]) {
    await credentials.keep({ username: 'player01', password: 'Secret-77', keepPwd });
    await credentials.setLock('14789');
    await CacheTool.clearAll(await credentials.keysKeptAtLogout());
    expect(await credentials.remembered()).toEqual({
      username: 'player01',
      password: keepPwd ? 'Secret-77' : '',
    });
    expect(await credentials.hasLock()).toBe(true);
  }
});

it("remembers the name alone while the cipher's code can't be loaded", async () => {
  jest.resetModules();
  jest.doMock('./tools/CryptoTool', () => {
    throw new Error('no network');
  });
  const { credentials } = await import('./credentials');
  await credentials.keep({ username: 'player01', password: 'Secret-77', keepPwd: true });
  expect(await credentials.remembered()).toEqual({ username: 'player01', password: '' });
});
