/*
 * Runs the remembered sign-in and the gesture locks against the device store, through sign-in,
 * logout, a change of member, wrong tries and a full device. `come` plays a finished sign-in:
 * `hold` sets the member in memory, then `keep` writes what may be remembered. The lock and
 * password calls that follow are about that member until another `hold` or the end of the session.
 * Since the member in memory, the passphrase and the stored entries outlast a test, they are reset
 * before each one.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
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

/**
 * Goes one try at a time, because each try reads the stored count and writes it back; parallel
 * tries would overwrite each other's count.
 */
const wrongTries = async (count: number, attempt: () => Promise<{ triesLeft: number }>) => {
  const left: number[] = [];
  for (let tries = 0; tries < count; tries++) left.push((await attempt()).triesLeft);
  return left;
};

/** Signs a member in, and has the device remember them. */
async function come(username: string, password = '', keepPwd = false) {
  await credentials.hold(username, { password });
  await credentials.keep({ username, password, keepPwd });
}

beforeEach(async () => {
  await credentials.hold('');
  // Some tests blank the passphrase, and without it neither a password nor a pattern can be kept.
  settings.cipherPassphrase = 'a passphrase of the build';
  for (const key of await deviceStore.getAllKeys()) await deviceStore.removeItem(key);
});

afterEach(() => jest.restoreAllMocks());

it('gives the remembered password back and writes neither it nor the gesture in readable form', async () => {
  await come('player01', 'Secret-77', true);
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
  await come('player01', 'Secret-77');
  // With `keepPwd` false only the name is written. The password that `tryPassword` compares with
  // is the one `hold` put in memory.
  expect(await deviceStore.getAllKeys()).toEqual(['username']);
  expect((await credentials.tryPassword('Secret-77')).isRight).toBe(true);
  end();
  expect((await credentials.tryPassword('Secret-77')).isRight).toBe(false);
  session.end();
});

it('lets the app sign in by itself until the member has signed out', async () => {
  await credentials.keep({ username: 'player01', password: 'Secret-77', keepPwd: true });
  expect(await credentials.forReturn()).toMatchObject({ username: 'player01', password: 'Secret-77' });
  // The keys are asked for before the clear, as they depend on `isRemPwd`. That flag is not among
  // them, so the password survives to fill the form while `forReturn` gives nothing.
  await CacheTool.clearAll(await credentials.keysKeptAtLogout());
  expect(await credentials.forReturn()).toBeUndefined();
  expect(await credentials.remembered()).toMatchObject({ password: 'Secret-77' });
});

it('leaves nothing of an earlier member to the next', async () => {
  await come('player01', 'Secret-77', true);
  await come('player02', 'Other-88');
  expect(await credentials.remembered()).toEqual({ username: 'player02', password: '' });
  expect((await credentials.tryPassword('Other-88')).isRight).toBe(true);
  // Signed in by a social account.
  await come('player03', '', true);
  expect((await credentials.tryPassword('Other-88')).isRight).toBe(false);
  expect(await CacheTool.getData('isRemPwd')).toBeNull();
});

it('drops the old password of the member who changed it, not that of another', async () => {
  await come('Player01', 'Secret-77', true);
  await credentials.dropPasswordsOf('somebody');
  expect(await credentials.hasPassword()).toBe(true);
  // Names are compared without regard to case, so this reaches `Player01` both on the device and
  // in memory.
  await credentials.dropPasswordsOf('player01');
  expect(await credentials.remembered()).toEqual({ username: 'Player01', password: '' });
  expect((await credentials.tryPassword('Secret-77')).isRight).toBe(false);
});

// A lock under such a bare name would collide with the cache's own entries. `lockKey` puts a
// prefix before it, as in `gesture_per_urlsCache`.
it.each(['password', 'lang', 'per_urlsCache'])('locks for a member called "%s" too', async (username) => {
  await come(username, 'Secret-77', true);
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
  await come('player01');
  await credentials.setLock('14789');
  // `lockKeys` tells a lock from other entries by this beginning of the stored text, since a bare
  // name as key says nothing.
  expect(await deviceStore.getItem('player01')).toContain('U2FsdGVkX1');
});

it.each([
  ['in another case', 'Player01', 'player01'],
  ['as the member types it', 'player01 ', '13800138000'],
])('finds a lock that stands under the name %s', async (_, written, typed) => {
  await come(written);
  await credentials.setLock('14789');
  // In the first row the names differ only in case and the lock stays where it is. In the second
  // the trailing space makes another name, so the lock moves to `player01`, and the next `hold`
  // finds it there and moves nothing.
  await credentials.hold('player01', { typed: written });
  await credentials.hold('player01', { typed });
  expect((await credentials.tryPattern('14789')).isRight).toBe(true);
  await credentials.removeLock();
  expect(await credentials.hasLock()).toBe(false);
  await credentials.hold(written);
  expect(await credentials.hasLock()).toBe(false);
});

it('keeps a lock from giving way to one that somebody has set under another name of the member', async () => {
  await come('13800138000');
  await credentials.setLock('3698');
  await come('player01');
  await credentials.setLock('14789');
  // `player01` has a lock already, so `hold` returns before it looks at the one under the typed
  // name.
  await credentials.hold('player01', { typed: '13800138000' });
  expect((await credentials.tryPattern('3698')).isRight).toBe(false);
});

it('keeps everybody’s lock through the others’ stays, and asks each for their own', async () => {
  // Earlier versions wrote a name of digits as a number.
  await deviceStore.setItem('username', '{"data":12345678}');
  expect(await credentials.username()).toBe('12345678');
  await come('12345678');
  await credentials.setLock('14789');
  await come('player02');
  expect(await credentials.hasLock()).toBe(false);
  await credentials.setLock('3698');
  // Takes off the lock of `player02` alone; the one of `12345678` must still open below.
  await credentials.removeLock();
  await CacheTool.set('lang', 'en-US');
  // Both lists are made before the first clear, and both must name the lock of a member who is not
  // here at that moment.
  for (const kept of [await credentials.keysKeptAtLogout(), await credentials.lockEntries()]) {
    await CacheTool.clearAll(kept);
    await credentials.hold('12345678');
    expect((await credentials.tryPattern('14789')).isRight).toBe(true);
  }
  expect(await CacheTool.getData('lang')).toBeNull();
  // The entry is still on the device, but a build that can't decrypt it must not ask for a pattern
  // that nobody could get right.
  settings.cipherPassphrase = '';
  expect(await credentials.hasLock()).toBe(false);
});

it('gives nobody new tries at another’s lock for passing their own', async () => {
  await come('player01');
  await credentials.setLock('14789');
  await wrongTries(3, () => credentials.tryPattern('3698'));
  await come('player02');
  await credentials.setLock('3698');
  await credentials.tryPattern('3698');
  await credentials.hold('player01');
  // Three wrong tries were spent before `player02` came, so this is the fourth: 5 - 4 = 1 left.
  expect(await wrongTries(1, () => credentials.tryPattern('3698'))).toEqual([1]);
});

it('reports a gesture that could not be stored', async () => {
  // `hold('')` ran before the test, so there is no name to store a lock under.
  expect(await credentials.setLock('14789')).toBe(false);
  await come('player01');
  expect(await credentials.setLock('14789')).toBe(true);
  settings.cipherPassphrase = '';
  expect(await credentials.setLock('3698')).toBe(false);
});

it('has a full device keep the lock over a restart, or says that it can’t', async () => {
  await CacheTool.set('gameList', []);
  const device = jest.mocked(AsyncStorage.setItem);
  const refuse = (times: number) => {
    while (times--) device.mockRejectedValueOnce(new Error('full'));
  };
  await credentials.hold('13800138000');
  // One refused write is survived: `gameList` gives way and the lock is stored, as the keys below
  // show.
  refuse(1);
  expect(await credentials.setLock('14789')).toBe(true);
  expect(await AsyncStorage.getAllKeys()).toEqual(['13800138000', 'lockTries']);

  // The move to `player01` isn't kept by the device, so `hold` leaves the entry under the old
  // name. The pattern opens through the new one for now, and the old one is there after a restart.
  refuse(2);
  await credentials.hold('player01', { typed: '13800138000' });
  expect((await credentials.tryPattern('14789')).isRight).toBe(true);
  expect(await AsyncStorage.getAllKeys()).toContain('13800138000');
  await credentials.hold('player02');
  // A first lock that the device refuses is removed again, so `setLock` and `hasLock` agree that
  // there is none.
  refuse(2);
  expect([await credentials.setLock('3698'), await credentials.hasLock()]).toEqual([false, false]);
});

it('locks out for 30 s after five wrong patterns, then gives five new tries', async () => {
  await come('player01');
  await credentials.setLock('14789');
  const start = Date.now();
  const clock = jest.spyOn(Date, 'now').mockReturnValue(start);
  expect(await wrongTries(5, () => credentials.tryPattern('3698'))).toEqual([4, 3, 2, 1, 0]);
  // 10 s after the fifth wrong try is within the 30 s, so even the right pattern is turned away
  // without being compared.
  clock.mockReturnValue(start + 10_000);
  expect(await credentials.tryPattern('14789')).toEqual({ isRight: false, triesLeft: 0 });
  // Past the 30 s the next try removes the stamp and sets the count back to 0 before it is judged:
  // one wrong try leaves 5 - 1 = 4.
  clock.mockReturnValue(start + 31_000);
  expect(await wrongTries(1, () => credentials.tryPattern('3698'))).toEqual([4]);
  expect((await credentials.tryPattern('14789')).isRight).toBe(true);
  expect(await wrongTries(1, () => credentials.tryPattern('3698'))).toEqual([4]);
});

it('forgets the passwords with the fifth wrong one', async () => {
  await come('player01', 'Secret-77', true);
  expect(await wrongTries(5, () => credentials.tryPassword('guess'))).toEqual([4, 3, 2, 1, 0]);
  expect(await credentials.remembered()).toEqual({ username: 'player01', password: '' });
  // Memory was emptied too, and an empty stored password matches nothing. This wrong try counts
  // anew from 1 but leaves `isSpent` as it is.
  expect((await credentials.tryPassword('Secret-77')).isRight).toBe(false);
  expect([await credentials.isSpent(), await credentials.isSpent('player02')]).toEqual([true, false]);
  // Storing a lock clears the member's whole entry of tries, `isSpent` included.
  await credentials.setLock('14789');
  expect(await credentials.isSpent('player01')).toBe(false);
});

it('keeps the name and the lock over a logout, the password only when it was to be remembered', async () => {
  // The second round also shows that `keep` removes the password left by the first.
  for (const keepPwd of [true, false]) {
    await come('player01', 'Secret-77', keepPwd);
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
  // `credentials` loads the cipher on first use, so a fresh copy of the module is needed to meet
  // the failing one.
  jest.resetModules();
  jest.doMock('./tools/CryptoTool', () => {
    throw new Error('no network');
  });
  const { credentials } = await import('./credentials');
  // `encrypt` turns the failed load into no secret, so the sign-in is noted without an error and
  // without a password.
  await credentials.keep({ username: 'player01', password: 'Secret-77', keepPwd: true });
  expect(await credentials.remembered()).toEqual({ username: 'player01', password: '' });
});
