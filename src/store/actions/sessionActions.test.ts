/*
 * Runs the sign-in, keep-alive and sign-out actions on a real store while a scripted catalogue
 * plays the server. The catalogue returns a list of the calls made, by name, so a test can check
 * both which questions went out and in what order. Outcomes are read from three places: the value
 * a dispatch resolves to, the store's state, and the token in the cache. Where timing matters, an
 * answer is held back or fake timers are moved by hand, so that a logout or a retry falls exactly
 * between question and answer.
 */
import { fakeCatalogue, heldAnswer } from '@testing/fakeCatalogue';
import { CacheTool } from '@/core/cache/CacheTool';
import { appEvents } from '@/core/events';
import { createReduxStore } from '../createReduxStore';
import { getGameApis } from './fundActions';
import {
  beginSession,
  get606Fn,
  letIn,
  loginFn,
  logoutCallback,
  logoutFn,
  meetMember,
  touristLoginFn,
} from './sessionActions';
import { getUserInfo, openAbnormal, update_user } from './userActions';

const headers = { usertoken: 'T1' };
const member = {
  code: '0',
  data: { user: { username: 'ming' }, bankCards: [{ code: 'bank', name: 'Bank' }] },
};
const token = () => CacheTool.getData('userToken');

let store = createReduxStore();
beforeEach(() => {
  store = createReduxStore();
});
// The token and the keep-alive hang on the shared session, not on the store, so a fresh store
// alone would hand them on to the next test.
afterEach(() => {
  store.dispatch(logoutCallback());
});

it('signs in with the token in force before anything else is asked', async () => {
  let tokenOfSwitches: Promise<unknown> | undefined;
  const asked = fakeCatalogue({
    account: { setLogin: [{ success: true }, headers, 200] },
    activity: {
      // Reads the token at the moment the switches are asked for; reading it after the sign-in
      // would not prove the order. Returning nothing counts as no answer, so the config stays
      // untouched.
      getActivityMsg: () => {
        tokenOfSwitches = token();
      },
    },
  });
  const result = await store.dispatch(loginFn({ param: { username: 'ming' } }));
  expect(result.kind).toBe('done');
  expect(await tokenOfSwitches).toBe('T1');
  expect(asked).toEqual(['setLogin', 'getActivityMsg']);
  // Whose lock it is has yet to be found out.
  expect(store.getState().user.isLogin).toBe(false);
});

it('leaves nobody signed in while the server waits for the real name', async () => {
  // The answer is a yes and its headers carry a token, but `propMessages.token` makes `loginFn`
  // skip `beginSession`, so T1 must not reach the cache.
  fakeCatalogue({ account: { setLogin: [{ success: true, propMessages: { token: 'x' } }, headers, 200] } });
  expect(await store.dispatch(loginFn({ param: {} }))).toMatchObject({ kind: 'done' });
  expect(store.getState().user.isLogin).toBe(false);
  expect(await token()).toBeNull();
});

// The last column tells whether `getCaptchaInit` is asked. `isCaptchaInit` keeps its default of
// true here, so the body of the refusal alone decides.
it.each([
  ['a plain refusal', {}, true],
  ['a form that shows a captcha already', { isOpenCaptcha: true }, false],
  ['an account to be taken over', { propMessages: { import: 'x' } }, false],
])('fetches a new captcha after %s: %#', async (_, body, fetched) => {
  const asked = fakeCatalogue({ account: { setLogin: [{ success: false, ...body }, {}, 200] } });
  expect(await store.dispatch(loginFn({ param: {} }))).toEqual({
    kind: 'refused',
    answer: { success: false, ...body },
  });
  expect(asked.includes('getCaptchaInit')).toBe(fetched);
});

it('takes an answer that it can’t read for none', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  // Both actions take the reply apart as a pair. A bare object can't be taken apart that way and
  // throws, so the outcome comes from the fallback handed to `deferred`.
  fakeCatalogue({ account: { setLogin: {}, setGuestLogin: {} } });
  expect(await store.dispatch(loginFn({ param: {} }))).toEqual({ kind: 'noAnswer' });
  expect(await store.dispatch(touristLoginFn({}, 'device'))).toEqual({ kind: 'noAnswer' });
});

it('keeps one keep-alive going until the session ends', () => {
  jest.useFakeTimers();
  const asked = fakeCatalogue({});
  store.dispatch(beginSession('T1'));
  // The second session has to replace the keep-alive of the first, not add one beside it.
  store.dispatch(beginSession('T2'));
  jest.advanceTimersByTime(600_000);
  expect(asked).toEqual(['setAlwaysRequest', 'setAlwaysRequest']);
  store.dispatch(logoutCallback());
  jest.advanceTimersByTime(600_000);
  expect(asked).toHaveLength(2);
  jest.useRealTimers();
});

it('forgets a member whole, whether they leave or another one signs in', async () => {
  fakeCatalogue({ userInfo: { getUserInfo: member } });
  // Both thunks are built once but do nothing until dispatched, so each round of the loop can fill
  // the same store again before it is emptied.
  const leave = { logout: logoutCallback(), 'another sign-in': beginSession(undefined) };
  for (const end of Object.values(leave)) {
    store.dispatch(beginSession('T1'));
    // `beginSession` clears the member only if `isLogin` is set. Without this step the round for
    // another sign-in would leave the old data standing.
    store.dispatch(letIn({}));
    await store.dispatch(getUserInfo());
    store.dispatch(update_user({ walletBalance: '88.00' }));
    store.dispatch(getGameApis([{ apiId: 1, apiName: 'A', balance: 5 }]));
    store.dispatch(openAbnormal({ error: 401 }));
    // Proves that there was something to forget; otherwise the empty list below would show
    // nothing.
    expect(store.getState().user.bankCards).toHaveLength(1);

    store.dispatch(end);
    const { user, electron } = store.getState();
    // The notice of an abnormal login has to outlast the member, so that it can still be shown
    // once they are out.
    expect(user).toMatchObject({ username: '', bankCards: [], abnormal: { error: 401 } });
    expect(user.walletBalance).toBeUndefined();
    expect(electron.gameApis).toEqual([]);
    expect(await token()).toBeNull();
  }
});

it('drops a member’s record that comes after the member has left', async () => {
  const { answer, give } = heldAnswer();
  fakeCatalogue({ userInfo: { getUserInfo: () => answer } });
  store.dispatch(beginSession('T1'));
  const loading = store.dispatch(getUserInfo());
  // The session was marked before the question went out. Ending it here makes `sameMember()`
  // false, so the record given next is turned into no answer and never reaches the store.
  store.dispatch(logoutCallback());
  give(member);
  expect(await loading).toEqual({ kind: 'noAnswer' });
  expect(store.getState().user.username).toBe('');
});

it('keeps the member’s record when the server refuses to tell it again', async () => {
  fakeCatalogue({ userInfo: { getUserInfo: member } });
  await store.dispatch(getUserInfo());
  const before = store.getState().user;
  fakeCatalogue({ userInfo: { getUserInfo: { code: '500', data: {}, message: 'later' } } });
  expect(await store.dispatch(getUserInfo())).toEqual({ kind: 'refused', code: '500', message: 'later' });
  // Compares identity, not content: a refusal may not even write equal values over the user state.
  expect(store.getState().user).toBe(before);
});

it.each([
  ['comes at the last try', [undefined, { code: '500' }, undefined, member], member.data],
  ['never comes', [], undefined],
])('asks for a newcomer’s record again; it %s', async (_, answers, record) => {
  jest.useFakeTimers();
  // Once the list is empty, `shift` gives undefined, so the second case gets no answer however
  // often it asks.
  const asked = fakeCatalogue({ userInfo: { getUserInfo: () => answers.shift() } });
  store.dispatch(beginSession('T1'));
  const meeting = store.dispatch(meetMember());
  // Questions go out at 0, 3000, 6000 and 9000 ms, so 8999 ms sees three of them and one more
  // millisecond the fourth and last. The async variant lets the promises between the timers
  // settle.
  await jest.advanceTimersByTimeAsync(8999);
  expect(asked).toHaveLength(3);
  expect(await token()).toBe('T1');
  await jest.advanceTimersByTimeAsync(1);
  expect(await meeting).toEqual(record);
  expect(asked).toHaveLength(4);
  // Without a record nobody can be let in, so `meetMember` ends the session itself and the token
  // goes with it.
  expect(await token()).toBe(record ? 'T1' : null);
  jest.useRealTimers();
});

it.each([
  ['agrees', { success: true }, { kind: 'done' }],
  ['refuses', { success: false, message: 'no' }, { kind: 'refused', message: 'no' }],
  ['does not answer', undefined, { kind: 'noAnswer' }],
])('signs out when the server %s', async (_, setLogout, outcome) => {
  fakeCatalogue({ account: { setLogout } });
  store.dispatch(beginSession('T1'));
  store.dispatch(letIn({}));
  expect(await store.dispatch(logoutFn())).toMatchObject(outcome);
  // A refusal and a missing answer both leave the member signed in; only the server's yes ends the
  // session.
  expect(store.getState().user.isLogin).toBe(outcome.kind !== 'done');
});

// The ends are wrapped in functions because the table is built before `beforeEach` replaces
// `store`.
it.each([
  ['logout', () => store.dispatch(logoutCallback())],
  ['server', () => store.dispatch(get606Fn())],
])('tells the app of the end of a session by the %s, once', async (_, end) => {
  const heard = jest.fn();
  const stop = appEvents.on('rn_login_out', heard);
  // The server's refusal of the report must not keep the session alive.
  fakeCatalogue({ other: { get606Error: { success: false } } });
  store.dispatch(beginSession('T1'));
  await end();
  // This logout comes when the session is already over, so it may not raise the event a second
  // time.
  store.dispatch(logoutCallback());
  stop();
  expect(heard).toHaveBeenCalledTimes(1);
  expect(store.getState().user.isLogin).toBe(false);
});
