import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fakeCatalogue } from '@testing/fakeCatalogue';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ComponentProps, ReactNode } from 'react';
import { AppState, Platform } from 'react-native';
import { Provider } from 'react-redux';
import { OverlayView } from '@/common/components/overlay/OverlayView';
import { CacheTool } from '@/core/cache/CacheTool';
import { credentials } from '@/core/credentials';
import { appEvents } from '@/core/events';
import { loadLanguage, startTranslations } from '@/core/i18n/i18n';
import { openShell } from '@/core/navigation/openShell';
import { overlayHost } from '@/core/overlay/overlayHost';
import { runtime } from '@/core/runtime';
import { device } from '@/platform/device';
import { settings } from '@/platform/settings';
import { updateCaptcha } from '@/store/actions/captchaActions';
import { changeConfig } from '@/store/actions/homeActions';
import { logoutCallback } from '@/store/actions/sessionActions';
import { showLogin } from '@/store/actions/userActions';
import { createReduxStore } from '@/store/createReduxStore';
import Login from './Login';

jest.mock('expo-crypto', () => ({
  getRandomValues: (bytes: Uint8Array<ArrayBuffer>) => globalThis.crypto.getRandomValues(bytes),
}));
jest.mock('@/core/navigation/openShell', () => ({ openShell: jest.fn() }));
jest.mock('@/common/components/form/showSuccess', () => ({ showSuccess: async () => undefined }));

const headers = { usertoken: 'T1' };
const accepted = [{ success: true }, headers, 200];
const refusal = (body: object) => [{ success: false, ...body }, {}, 200];
const userInfo = {
  getUserInfo: { code: '0', data: { user: { username: 'ming', guestPlayer: false } } },
  getUserAssert: { code: '0', data: { assets: 1, balance: 1, apis: [] } },
};
const getLoginInit = { code: '0', data: {} };

let store = createReduxStore();
const heard: string[] = [];
let stop = () => {};

beforeAll(async () => {
  await startTranslations('zh-CN');
  await loadLanguage('zh-CN');
});
beforeEach(async () => {
  settings.cipherPassphrase = 'a passphrase of the build';
  await CacheTool.clearAll(null);
  credentials.refused = undefined;
  store = createReduxStore();
  runtime.CurrentStore = store;
  heard.length = 0;
  stop = appEvents.on('homePageType', ({ type }) => heard.push(type));
});
afterEach(async () => {
  stop();
  await act(async () => {
    store.dispatch(logoutCallback());
    overlayHost.clear();
  });
  jest.clearAllMocks();
});

const Stack = createNativeStackNavigator();
const App = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="login">{() => children}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>
    <OverlayView />
  </Provider>
);

async function open(props: ComponentProps<typeof Login> = {}) {
  await render(<Login {...props} />, { wrapper: App });
  await waitFor(() => expect(screen.getByPlaceholderText('请输入用户名')).toBeTruthy());
  await act(async () => {});
}
const press = (text: string) => fireEvent.press(screen.getByText(text));
async function typeAndSend() {
  await fireEvent.changeText(screen.getByPlaceholderText('请输入用户名'), 'ming');
  await fireEvent.changeText(screen.getByPlaceholderText('请输入密码'), 'Secret-77');
  await press('登录');
}

it.each([
  ['a plain refusal', refusal({ message: 'no' })],
  ['an account to take over', refusal({ propMessages: { import: '1' } })],
  ['an unusual place', refusal({ abnormal: { abnormal: true } })],
  ['no answer', undefined],
  ['a session that has ended before the member’s record came', accepted],
])('can be used again after %s', async (_, setLogin) => {
  const getUserInfo = () => void store.dispatch(logoutCallback());
  const asked = fakeCatalogue({ account: { setLogin, getLoginInit }, userInfo: { getUserInfo } });
  const times = () => asked.filter((call) => call === 'setLogin').length;
  await open();
  await typeAndSend();
  await waitFor(() => expect(times()).toBe(1));
  await waitFor(async () => {
    await press('登录');
    expect(times()).toBe(2);
  });
});

const puzzle = (captchaType: string) => ({
  code: '0',
  isOpenCaptcha: captchaType !== '2',
  data: { captchaType, randomKey: 'K1', captchaData: {} },
});

async function openSolved(answer: object, captchaType: string) {
  const getCaptchaInit = jest.fn(async (_fields?: object) => puzzle(captchaType));
  fakeCatalogue({ account: { setLogin: refusal(answer), getLoginInit, getCaptchaInit } });
  await open();
  getCaptchaInit.mockClear();
  await act(async () => void store.dispatch(updateCaptcha({ verifyResult: 'success' })));
  await typeAndSend();
  await waitFor(() => expect(getCaptchaInit).toHaveBeenCalledTimes(1));
  return getCaptchaInit;
}

it('has a puzzle of its own for each refusal of an account to take over', async () => {
  const getCaptchaInit = await openSolved({ propMessages: { import: '1' } }, '2');
  await press('登录');
  await waitFor(() => expect(getCaptchaInit).toHaveBeenCalledTimes(2));
  const asked = { type: 'importPlayer' };
  expect(getCaptchaInit.mock.calls).toEqual([[asked], [asked]]);
});

it('has another puzzle where the site wants a code as well', async () => {
  await openSolved({ isOpenCaptcha: true, message: 'no' }, '0');
  await waitFor(() => expect(store.getState().captchaReducer.verifyResult).toBeUndefined());
});

it.each([
  ['the page', undefined, true, true],
  ['a dialog that a screen asked for', 'modal' as const, true, false],
  ['a dialog of the lobby', 'modal' as const, false, true],
])('shows the lobby afresh from %s: %#', async (_, type, wasAsked, shows) => {
  fakeCatalogue({ account: { setLogin: accepted, getLoginInit }, userInfo });
  store.dispatch(showLogin(wasAsked));
  heard.length = 0;
  await open({ type });
  await typeAndSend();
  await waitFor(() => expect(heard).toEqual(['closeLogin']));
  await act(async () => {});
  expect(jest.mocked(openShell).mock.calls).toEqual(shows ? [[{ shouldLogin: false }]] : []);
});

it('closes the dialog for guests too and warns them', async () => {
  store.dispatch(changeConfig({ openGuest: true }));
  fakeCatalogue({ account: { setGuestLogin: accepted, getLoginInit }, userInfo });
  await credentials.keep({ username: 'other', password: 'Other-88', keepPwd: true });
  await open({ type: 'modal' });
  await press('游客登录');
  await waitFor(() => expect(heard).toEqual(['closeLogin']));
  await waitFor(() => expect(openShell).toHaveBeenCalledWith({ shouldLogin: false, showRiskWarning: true }));
  expect(await credentials.hasPassword()).toBe(false);
});

it('fills in no password any more that a failed sign-in of a guest has made the phone forget', async () => {
  store.dispatch(changeConfig({ openGuest: true }));
  const asked = fakeCatalogue({ account: { getLoginInit } });
  await credentials.keep({ username: 'ming', password: 'Secret-77', keepPwd: true });
  await open();
  await waitFor(() => expect(screen.getByDisplayValue('ming')).toBeTruthy());
  await press('游客登录');
  await waitFor(() => expect(asked).toContain('setGuestLogin'));
  await act(async () => {});
  await press('登录');
  await screen.findByText('请输入密码');
  expect(asked).not.toContain('setLogin');
});

it('keeps a refused attempt for the proof that the lobby asks for, in memory alone', async () => {
  const setLogin = refusal({ abnormal: { abnormal: true, token: 'A1' } });
  fakeCatalogue({ account: { setLogin, getLoginInit } });
  await open();
  await typeAndSend();
  await waitFor(() => expect(openShell).toHaveBeenCalledWith({ shouldLogin: false }));
  expect(store.getState().user.abnormal.token).toBe('A1');
  expect(credentials.refused).toMatchObject({ username: 'ming', password: 'Secret-77' });
  expect(await credentials.hasPassword()).toBe(false);
});

it('asks for the real name with the token of the last refusal that had one', async () => {
  const held = [{ success: true, propMessages: { token: 'T0' }, username: 'ming', password: 'tmp' }, {}, 200];
  const answers = [
    [{ success: false, data: { token: 'T1' }, message: 'no' }, {}],
    [{ success: false, message: 'no' }, {}],
    [{ success: true, code: '' }, headers],
  ];
  const sent: unknown[] = [];
  const setVerifyRealNameForApp = (params: Record<string, string>) => {
    sent.push(params['lm.token']);
    return answers[sent.length - 1];
  };
  fakeCatalogue({
    account: { setLogin: held, getLoginInit },
    security: { setVerifyRealNameForApp },
    userInfo,
  });
  await open();
  await press('记住密码');
  await typeAndSend();
  await waitFor(() => expect(screen.getByText('验证真实姓名')).toBeTruthy());
  await fireEvent.changeText(screen.getByPlaceholderText('请输入真实姓名'), '林海风');
  for (const count of [1, 2, 3]) {
    await waitFor(async () => {
      await press('确认');
      expect(sent).toHaveLength(count);
    });
  }
  expect(sent).toEqual(['T0', 'T1', 'T1']);
  await waitFor(() => expect(openShell).toHaveBeenCalled());
  expect(await credentials.remembered()).toEqual({ username: 'ming', password: 'Secret-77' });
});

/** Somebody's, whoever is at the form. */
async function setLock() {
  await credentials.hold('another');
  await credentials.setLock('14789');
}

it('fills in what is remembered, but not over what is typed', async () => {
  await setLock();
  await credentials.keep({ username: 'ming', password: 'Secret-77', keepPwd: true });
  fakeCatalogue({ account: { getLoginInit } });
  await open();
  await waitFor(() => expect(screen.getByDisplayValue('ming')).toBeTruthy());
  expect(screen.getByRole('checkbox', { checked: true })).toBeTruthy();
  expect(screen.queryByDisplayValue('Secret-77')).toBeNull();
  // Whoever holds the phone could read it off, or find it out letter by letter.
  expect(screen.queryByRole('switch')).toBeNull();
  const field = screen.getByPlaceholderText('请输入密码');
  await fireEvent(field, 'focus', {});
  expect(field.props.value).toBe('');
  await fireEvent(field, 'blur', {});
  expect(field.props.value).not.toBe('');
  await fireEvent(field, 'focus', {});
  await fireEvent.changeText(field, 'x');
  await fireEvent.press(screen.getByRole('switch'));
  expect(screen.getByDisplayValue('x')).toBeTruthy();
  await screen.unmount();

  let answer = (_: object) => {};
  const late = new Promise((resolve) => {
    answer = resolve;
  });
  fakeCatalogue({ account: { getLoginInit: () => late } });
  await open();
  await fireEvent.changeText(screen.getByPlaceholderText('请输入用户名'), 'other');
  await act(async () => answer(getLoginInit));
  await act(() => new Promise((done) => setTimeout(done, 50)));
  expect(screen.getByDisplayValue('other')).toBeTruthy();
});

it('gives away no password that was typed before the app was left', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  await setLock();
  fakeCatalogue({ account: { getLoginInit } });
  await open();
  await fireEvent.changeText(screen.getByPlaceholderText('请输入密码'), 'Secret-77');
  await fireEvent.press(screen.getByRole('switch'));
  expect(screen.getByDisplayValue('Secret-77')).toBeTruthy();
  await act(async () => {
    for (const [, hear] of listen.mock.calls) hear('background');
  });
  expect([screen.queryByDisplayValue('Secret-77'), screen.queryByRole('switch')]).toEqual([null, null]);
  expect(screen.getByPlaceholderText('请输入密码').props.value).not.toBe('');
});

const field = () => screen.getByPlaceholderText('请输入密码');
const eye = () => screen.queryByRole('switch', { name: '密码' });
const change = async (changed: string) => {
  await fireEvent(field(), 'change', { nativeEvent: { text: changed } });
  await fireEvent.changeText(field(), changed);
};

it('takes away nothing that was pasted, or typed before the app was left, where nobody has a lock', async () => {
  jest.replaceProperty(device, 'platform', 'android');
  jest.replaceProperty(Platform, 'OS', 'android');
  const listen = jest.spyOn(AppState, 'addEventListener');
  fakeCatalogue({ account: { getLoginInit } });
  await open();
  await change('Secret');
  expect(eye()).toBeTruthy();
  await change('Secret-');
  await act(async () => {
    for (const [, hear] of listen.mock.calls) hear('background');
  });
  await fireEvent(field(), 'focus', {});
  expect(field().props.value).toBe('Secret-');
  await change('Secret-7');
  expect(field().props.value).toBe('Secret-7');
  jest.restoreAllMocks();
});

it.each([
  ['who is at the field before it has been emptied', 'Secret-77x'],
  ['whom Android’s password manager has let in', 'Secret-77'],
])('lets nobody read the password %s', async (_, text) => {
  jest.replaceProperty(device, 'platform', 'android');
  jest.replaceProperty(Platform, 'OS', 'android');
  await setLock();
  fakeCatalogue({ account: { getLoginInit } });
  await credentials.keep({ username: 'ming', password: 'Secret-77', keepPwd: true });
  await open();
  await waitFor(() => expect(field().props.value).toBe('Secret-77'));
  await fireEvent(field(), 'focus', {});
  expect(field().props.value).toBe('');
  await change(text);
  expect(eye()).toBeNull();
  await change(`${text}y`);
  expect(field().props.value).toBe('');
  await change('z');
  expect(eye()).toBeTruthy();
  jest.restoreAllMocks();
});
