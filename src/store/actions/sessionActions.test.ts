import { CacheTool } from '@/core/cache/CacheTool';
import { loadLanguage, startTranslations } from '@/core/i18n/i18n';
import { createReduxStore } from '../createReduxStore';
import { fakeCatalogue, heldAnswer } from '../fakeCatalogue';
import { getGameApis } from './fundActions';
import { beginSession, get606Fn, loginFn, logoutCallback, logoutFn, touristLoginFn } from './sessionActions';
import { getUserInfo, openAbnormal, update_user } from './userActions';

const headers = { usertoken: 'T1' };
const member = {
  code: '0',
  data: { user: { username: 'ming' }, bankCards: [{ code: 'bank', name: 'Bank' }] },
};
const token = () => CacheTool.getData('userToken');

let store = createReduxStore();
beforeAll(async () => {
  await startTranslations('zh-CN');
  await loadLanguage('zh-CN');
});
beforeEach(() => {
  store = createReduxStore();
});
afterEach(() => {
  store.dispatch(logoutCallback());
});

it('signs in with the token in force before anything else is asked', async () => {
  let tokenOfSwitches: Promise<unknown> | undefined;
  const asked = fakeCatalogue({
    account: { setLogin: [{ success: true }, headers, 200] },
    activity: {
      getActivityMsg: () => {
        tokenOfSwitches = token();
      },
    },
  });
  const result = await store.dispatch(loginFn({ param: { username: 'ming' }, successFn: () => 'done' }));
  expect(result).toBe('done');
  expect(await tokenOfSwitches).toBe('T1');
  expect(asked).toEqual(['setLogin', 'getActivityMsg']);
  expect(store.getState().user.isLogin).toBe(true);
});

it('leaves nobody signed in while the server waits for the real name', async () => {
  fakeCatalogue({ account: { setLogin: [{ success: true, propMessages: { token: 'x' } }, headers, 200] } });
  const successFn = jest.fn();
  await store.dispatch(loginFn({ param: {}, successFn }));
  expect(successFn).toHaveBeenCalled();
  expect(store.getState().user.isLogin).toBe(false);
  expect(await token()).toBeNull();
});

it.each([
  ['a plain refusal', {}, true],
  ['a form that shows a captcha already', { isOpenCaptcha: true }, false],
  ['an account to be taken over', { propMessages: { import: 'x' } }, false],
])('fetches a new captcha after %s: %#', async (_, body, fetched) => {
  const asked = fakeCatalogue({ account: { setLogin: [{ success: false, ...body }, {}, 200] } });
  expect(await store.dispatch(loginFn({ param: {}, failFn: () => 'refused' }))).toBe('refused');
  expect(asked.includes('getCaptchaInit')).toBe(fetched);
});

it('ends the form’s waiting when what follows a sign-in fails', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  fakeCatalogue({ account: { setLogin: [{ success: true }, headers, 200] } });
  const completeFn = jest.fn();
  const successFn = () => Promise.reject(new Error('x'));
  expect(await store.dispatch(loginFn({ param: {}, successFn, completeFn }))).toBe(false);
  expect(completeFn).toHaveBeenCalledTimes(2);
});

it('keeps one keep-alive going until the session ends', () => {
  jest.useFakeTimers();
  const asked = fakeCatalogue({});
  store.dispatch(beginSession('T1'));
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
  const leave = { logout: logoutCallback(), 'another sign-in': beginSession(undefined) };
  for (const end of Object.values(leave)) {
    store.dispatch(beginSession('T1'));
    await store.dispatch(getUserInfo());
    store.dispatch(update_user({ walletBalance: '88.00' }));
    store.dispatch(getGameApis([{ apiId: 1, apiName: 'A', balance: 5 }]));
    store.dispatch(openAbnormal({ error: 401 }));
    expect(store.getState().user.bankCards).toHaveLength(1);

    store.dispatch(end);
    const { user, electron } = store.getState();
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
  store.dispatch(logoutCallback());
  give(member);
  expect(await loading).toBeUndefined();
  expect(store.getState().user.username).toBe('');
});

it('keeps the member’s record when the server refuses to tell it again', async () => {
  fakeCatalogue({ userInfo: { getUserInfo: member } });
  await store.dispatch(getUserInfo());
  const before = store.getState().user;
  const refusal = { code: '500', data: {} };
  fakeCatalogue({ userInfo: { getUserInfo: refusal } });
  expect(await store.dispatch(getUserInfo())).toBe(refusal);
  expect(store.getState().user).toBe(before);
});

it('signs a guest in and tells the outcome once', async () => {
  const account = { setGuestLogin: [{ success: true }, headers] };
  fakeCatalogue({ account, userInfo: { getUserInfo: member } });
  const [successFn, failFn] = [jest.fn(), jest.fn()];
  await store.dispatch(touristLoginFn({}, 'device', successFn, failFn));
  expect(successFn).toHaveBeenCalledWith(member);

  fakeCatalogue({ account });
  await store.dispatch(touristLoginFn({}, 'device', successFn, failFn));
  expect(successFn).toHaveBeenCalledTimes(1);
  expect(failFn.mock.calls).toEqual([[{ message: '连接超时' }]]);
});

it.each([
  ['agrees', { success: true }, false, 'yes'],
  ['refuses', { success: false, message: 'no' }, true, 'no'],
  ['does not answer', undefined, true, false],
])('signs out when the server %s', async (_, setLogout, stays, result) => {
  fakeCatalogue({ account: { setLogout } });
  store.dispatch(beginSession('T1'));
  expect(
    await store.dispatch(
      logoutFn(
        () => 'yes',
        (message) => message,
      ),
    ),
  ).toBe(result);
  expect(store.getState().user.isLogin).toBe(stays);
});

it.each([
  ['confirms', { success: true }, false, ['done']],
  ['refuses', { success: false }, true, ['fail']],
  ['does not answer', undefined, false, ['done']],
])('ends a session reported over when the server %s', async (_, get606Error, stays, told) => {
  fakeCatalogue({ other: { get606Error } });
  store.dispatch(beginSession('T1'));
  const calls: string[] = [];
  await store.dispatch(
    get606Fn(
      () => calls.push('done'),
      () => calls.push('fail'),
    ),
  );
  expect(calls).toEqual(told);
  expect(store.getState().user.isLogin).toBe(stays);
});

it('leaves alone whoever signed in while the end of the last session was being reported', async () => {
  const { answer, give } = heldAnswer();
  fakeCatalogue({ other: { get606Error: () => answer } });
  store.dispatch(beginSession('T1'));
  const doneFn = jest.fn();
  const reporting = store.dispatch(get606Fn(doneFn));
  store.dispatch(beginSession('T2'));
  give({ success: true });
  await reporting;
  expect(doneFn).toHaveBeenCalled();
  expect(await token()).toBe('T2');
});
