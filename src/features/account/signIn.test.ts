import { fakeCatalogue } from '@testing/fakeCatalogue';
import { AppState, type AppStateStatus } from 'react-native';
import { CacheTool } from '@/core/cache/CacheTool';
import { credentials } from '@/core/credentials';
import { appEvents } from '@/core/events';
import { overlayHost } from '@/core/overlay/overlayHost';
import { runtime } from '@/core/runtime';
import { setPushAlias } from '@/platform/pushNotices';
import { settings } from '@/platform/settings';
import { deviceStore } from '@/platform/storage';
import { logoutCallback } from '@/store/actions/sessionActions';
import { createReduxStore } from '@/store/createReduxStore';
import { signIn } from './signIn';

jest.mock('expo-crypto', () => ({
  getRandomValues: (bytes: Uint8Array<ArrayBuffer>) => globalThis.crypto.getRandomValues(bytes),
}));
jest.mock('@/platform/pushNotices', () => ({ setPushAlias: jest.fn() }));

const headers = { usertoken: 'T1' };
const accepted = [{ success: true }, headers, 200];
const userInfo = {
  getUserInfo: { code: '0', data: { user: { username: 'Ming' } } },
  getUserAssert: { code: '0', data: { assets: 1, balance: 1, apis: [] } },
};
const refusal = (body: object) => [{ success: false, ...body }, {}, 200];
const typed = { username: 'ming', password: 'Secret-77', keepPwd: true };

let store = createReduxStore();
beforeEach(async () => {
  settings.cipherPassphrase = 'a passphrase of the build';
  await CacheTool.clearAll(null);
  store = createReduxStore();
  runtime.CurrentStore = store;
});
afterEach(() => {
  store.dispatch(logoutCallback());
});

it('remembers the member before it tells the app, then loads the balances', async () => {
  const asked = fakeCatalogue({ account: { setLogin: accepted }, userInfo });
  const heard: unknown[] = [];
  const stop = appEvents.on('loginSuccess', (payload) => {
    heard.push(payload, credentials.remembered(), asked.includes('getUserAssert'));
  });
  expect(await signIn(typed)).toMatchObject({ kind: 'in', member: { user: { username: 'Ming' } } });
  stop();
  expect(await Promise.all(heard)).toEqual([
    { username: 'ming' },
    { username: 'ming', password: 'Secret-77' },
    false,
  ]);
  expect(asked).toContain('getUserAssert');
});

describe('a member with a gesture lock', () => {
  const sight = jest.spyOn(AppState, 'addEventListener');
  const change = (state: AppStateStatus) => sight.mock.calls.at(-1)?.[1](state);
  const quiet = () => new Promise((done) => setTimeout(done, 50));
  /** Whether the app was locked when it first showed that somebody is in. */
  let wasLocked: boolean | undefined;
  beforeEach(async () => {
    await credentials.hold('Ming');
    await credentials.setLock('14789');
    wasLocked = undefined;
    store.subscribe(() => {
      if (store.getState().user.isLogin) wasLocked ??= overlayHost.isLocked();
    });
    fakeCatalogue({ account: { setLogin: accepted }, userInfo });
  });

  it.each<[string, () => Promise<unknown>]>([
    ['signs in by hand', () => signIn({ ...typed, keepPwd: false })],
    ['is signed in by the app', () => signIn(typed, { isAuto: true })],
    ['gives a name that the site knows them by, too', () => signIn({ ...typed, username: '13800138000' })],
    ['comes by an account elsewhere', () => signIn({ tpType: '1', tpToken: 'token', keepPwd: false })],
    [
      'has passed the lock in this run',
      async () => {
        await signIn(typed);
        appEvents.emit('gesture');
        store.dispatch(logoutCallback());
        wasLocked = undefined;
        await signIn(typed);
      },
    ],
  ])('meets it before anything shows that they are in when one %s', async (_, comeIn) => {
    await comeIn();
    expect(wasLocked).toBe(true);
    store.dispatch(logoutCallback());
    expect(overlayHost.isLocked()).toBe(false);
  });

  it.each([
    ['has just signed in elsewhere by hand', 'token', true],
    ['was still signed in there', 'an earlier one', false],
  ])('may set another pattern who has no tries left but %s', async (_, proof, isProven) => {
    for (let tries = 0; tries < 5; tries += 1) await credentials.tryPassword('guess');
    credentials.proof = proof;
    await signIn({ tpType: '1', tpToken: 'token', keepPwd: false });
    const lock = overlayHost.entries().find(({ level }) => level === 'lock');
    expect(lock?.view).toMatchObject({ props: { isProven } });
  });

  it('meets it at each return to the app, and is signed out where it can’t be drawn', async () => {
    await credentials.removeLock();
    await signIn(typed);
    expect(wasLocked).toBe(false);
    await credentials.setLock('14789');
    change('background');
    await quiet();
    const lock = overlayHost.entries().find(({ level }) => level === 'lock');
    overlayHost.remove(lock?.key ?? 0);
    expect(store.getState().user.isLogin).toBe(false);
    change('background');
    await quiet();
    expect(overlayHost.isLocked()).toBe(false);
  });
});

it('tells nobody of a member whose session has ended meanwhile', async () => {
  fakeCatalogue({ account: { setLogin: accepted }, userInfo });
  const heard: string[] = [];
  const stops = (['loginSuccess', 'rn_login_out'] as const).map((name) =>
    appEvents.on(name, () => void heard.push(name)),
  );
  jest.spyOn(credentials, 'keep').mockImplementationOnce(async () => {
    store.dispatch(logoutCallback());
  });
  expect(await signIn(typed)).toEqual({ kind: 'noRecord' });
  for (const stop of stops) stop();
  expect(heard).toEqual(['rn_login_out']);
});

it('has the phone hear the notices of whoever is in, and nobody’s after that', async () => {
  fakeCatalogue({ account: { setLogin: accepted }, userInfo });
  for (const isAuto of [false, true]) {
    jest.mocked(setPushAlias).mockClear();
    await signIn(typed, { isAuto });
    expect(setPushAlias).toHaveBeenLastCalledWith('Ming');
    store.dispatch(logoutCallback());
    expect(jest.mocked(setPushAlias).mock.calls).toEqual([['Ming'], ['']]);
  }
});

it('leaves nothing readable of password, gesture and token on the device, in the state or in the log', async () => {
  const written: unknown[] = [];
  for (const method of ['log', 'debug', 'info', 'warn', 'error'] as const) {
    jest.spyOn(console, method).mockImplementation((...words) => void written.push(words));
  }
  // Only a developer's store tells what happens to it.
  const mode = jest.replaceProperty(process.env, 'NODE_ENV', 'development');
  store = createReduxStore();
  runtime.CurrentStore = store;
  mode.restore();
  fakeCatalogue({ account: { setLogin: [{ success: true }, { usertoken: 'Token-99' }, 200] }, userInfo });
  await signIn(typed);
  await credentials.setLock('14789');
  const kept = await deviceStore.getAllKeys();
  written.push(store.getState(), await Promise.all(kept.map((key) => deviceStore.getItem(key))));
  expect(kept).toContain('Ming');
  expect(written.length).toBeGreaterThan(3);
  expect(JSON.stringify(written)).not.toMatch(/Secret-77|Token-99|14789/);
  store.dispatch(logoutCallback());
  store = createReduxStore();
  jest.restoreAllMocks();
});

it('takes the name of a social member from the record and drops the password of another', async () => {
  await credentials.keep(typed);
  fakeCatalogue({ account: { setLogin: accepted }, userInfo });
  await signIn({ tpType: '1', tpToken: 'token', keepPwd: true });
  expect(await credentials.remembered()).toEqual({ username: 'Ming', password: '' });
});

it('changes nothing of what is remembered when the app signs in by itself', async () => {
  await credentials.keep(typed);
  await CacheTool.set('WithdrawalCaptcha', true);
  fakeCatalogue({ account: { setLogin: accepted }, userInfo });
  const heard = jest.fn();
  const stop = appEvents.on('loginSuccess', heard);
  await signIn({ username: 'ming', password: 'Secret-77', keepPwd: false }, { isAuto: true });
  stop();
  expect(heard).toHaveBeenCalledWith({ type: 'autoLogin', username: 'Ming' });
  expect(await credentials.remembered()).toEqual({ username: 'ming', password: 'Secret-77' });
  expect(await CacheTool.getData('WithdrawalCaptcha')).toBe(true);
  expect(await CacheTool.getData('fromLogin')).toBe(true);
  // Whoever forgets their gesture is asked for it.
  expect((await credentials.tryPassword('Secret-77')).isRight).toBe(true);
});

it.each([
  ['fetches another puzzle once one is spent', { randomKey: 'K1' }, ['setLogin', 'getCaptchaInit']],
  ['leaves the puzzle alone that another form has on screen', {}, ['setLogin']],
])('%s', async (_, fields, calls) => {
  const asked = fakeCatalogue({ account: { setLogin: refusal({ abnormal: { error: 401 } }) } });
  await signIn({ tpType: '1', tpToken: 'token', keepPwd: false }, { fields });
  expect(asked).toEqual(calls);
});

it.each([
  ['no answer', undefined, { kind: 'noAnswer' }],
  ['an account to take over', refusal({ propMessages: { import: '1' } }), { kind: 'takeOver' }],
  [
    'an unbound social account',
    refusal({ abnormal: { error: 401 }, message: 'new' }),
    { kind: 'unbound', message: 'new' },
  ],
  [
    'an unusual place',
    refusal({ abnormal: { abnormal: true, token: 'x' } }),
    { kind: 'risk', record: { token: 'x' } },
  ],
  [
    'a record that opens no panel',
    refusal({ abnormal: { error: '401' }, message: 'no' }),
    { kind: 'refused', answer: { message: 'no' } },
  ],
  [
    'a real-name check',
    [{ success: true, propMessages: { token: 'k' }, username: 'ming', password: 'tmp' }, headers, 200],
    { kind: 'held', check: { 'lm.token': 'k', tempPass: 'tmp', 'search.playerAccount': 'ming' } },
  ],
  ['a record that does not come', accepted, { kind: 'noRecord' }],
])('ends with a kind of its own after %s, and tells nobody of a member', async (_, setLogin, end) => {
  fakeCatalogue({ account: { setLogin } });
  const heard = jest.fn();
  const stop = appEvents.on('loginSuccess', heard);
  jest.useFakeTimers();
  const trial = signIn(typed);
  // A record is asked for again and again.
  await jest.advanceTimersByTimeAsync(9000);
  jest.useRealTimers();
  expect(await trial).toMatchObject(end);
  stop();
  expect(heard).not.toHaveBeenCalled();
  expect(await credentials.hasPassword()).toBe(false);
});
