/*
 * Runs the whole registration page against a fake set of server answers. The cases cover the order
 * of puzzle and fields, the password field on Android, registering with a social account, and
 * leaving the page when the sign-in after a registration needs something more. open mounts the
 * page and waits until its form is there, and register presses the button. Navigation is mocked,
 * so leaving shows up as a call.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import { fakeCatalogue } from '@testing/fakeCatalogue';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { Provider } from 'react-redux';
import { OverlayView } from '@/common/components/overlay/OverlayView';
import { credentials } from '@/core/credentials';
import type { Fields } from '@/core/http/types';
import { loadLanguage } from '@/core/i18n/i18n';
import { replaceByLogin } from '@/core/navigation/entrance';
import { openShell } from '@/core/navigation/openShell';
import type { RegisterParams } from '@/core/navigation/routes';
import { overlayHost } from '@/core/overlay/overlayHost';
import { runtime } from '@/core/runtime';
import { settings } from '@/platform/settings';
import { createReduxStore } from '@/store/createReduxStore';
import RegisterPage from './RegisterPage';

jest.mock('expo-crypto', () => ({
  getRandomValues: (bytes: Uint8Array<ArrayBuffer>) => globalThis.crypto.getRandomValues(bytes),
}));
// Replaced so that a case can tell by the call where the page wanted to go.
jest.mock('@/core/navigation/openShell', () => ({ openShell: jest.fn() }));
jest.mock('@/core/navigation/entrance', () => ({ replaceByLogin: jest.fn() }));
// Resolves at once, so no case has to wait for a message of success.
jest.mock('@/common/components/form/showSuccess', () => ({ showSuccess: async () => undefined }));

/**
 * One word and a checkNum of 1: a single tap on the picture completes the puzzle.
 */
const words = { imageWidth: 590, imageHeight: 300, clickWordList: ['海'], checkNum: 1 };
/**
 * The map turns the names into fields numbered from 0, so '301' becomes { id: 2, name: '301' }. It
 * is the field that the cases find under the label QQ.
 */
const site = {
  getRegisterInfo: {
    code: '0',
    data: {
      field: ['username', 'password', '301'].map((name, id) => ({ id, name })),
      requiredJson: ['username', 'password', '301'],
    },
  },
  setCaptchaCheck: { code: '0', data: true },
};
/**
 * isOpenCaptcha alone decides whether a case has to solve a puzzle; the rest of the answer is the
 * same.
 */
const puzzle = (isOpenCaptcha: boolean) => ({
  code: '0',
  isOpenCaptcha,
  data: { captchaType: '1', randomKey: 'K1', captchaData: words },
});

async function open(isGuarded: boolean, params?: RegisterParams, more = {}) {
  // Refuses by default, which keeps the page open, so a case can look at both the request and the
  // message.
  const setRegisterSave = jest.fn(async (_fields: Fields) => ({ code: '1', message: '该用户名已被注册' }));
  // The spread of more comes last, so a case can replace any of the answers before it. If it
  // replaces setRegisterSave, the function returned here is no longer the one in use.
  fakeCatalogue({ account: { ...site, getCaptchaInit: puzzle(isGuarded), setRegisterSave, ...more } });
  runtime.CurrentStore = createReduxStore();
  await render(
    <Provider store={runtime.CurrentStore as ReturnType<typeof createReduxStore>}>
      <NavigationRouteContext value={{ key: 'register', name: 'register', params }}>
        <RegisterPage />
      </NavigationRouteContext>
      <OverlayView />
    </Provider>,
  );
  // The fields appear after the setup has been fetched; a press before that would find no button.
  await screen.findByLabelText('QQ');
  return setRegisterSave;
}

const register = () => fireEvent.press(screen.getByRole('button', { name: '立即注册' }));

beforeAll(() => loadLanguage('zh-CN'));
// The overlay host outlives the rendered page, and a message left in it would be found by the next
// case.
afterEach(() => act(async () => overlayHost.clear()));

it('has the puzzle solved before it looks at the fields, then sends by itself', async () => {
  const setRegisterSave = await open(true);
  await register();
  // The fields are still empty here, yet nothing complains about them: the puzzle came first.
  expect(screen.queryByText('请输入用户名')).toBeNull();
  await fireEvent.changeText(screen.getByLabelText('用户名'), 'ming');
  await fireEvent.changeText(screen.getByPlaceholderText('6-20位数字、字符'), 'Secret&77');
  await fireEvent.changeText(screen.getByPlaceholderText('请再次输入登录密码'), 'Secret&77');
  await fireEvent.changeText(screen.getByLabelText('QQ'), '10001');
  const picture = screen.getByRole('img');
  // The one tap the puzzle needs; the button below then confirms it.
  await fireEvent(picture, 'responderGrant', { nativeEvent: { locationX: 10, locationY: 10 } });
  await fireEvent.press(screen.getByText('确认'));
  // The button was pressed once, before the fields were filled, so this request comes from the
  // solved puzzle.
  await waitFor(() => expect(setRegisterSave).toHaveBeenCalledTimes(1));
  // randomKey has to be the key of the puzzle that was solved, and requiredJson goes out as a JSON
  // string, not as a list.
  expect(setRegisterSave.mock.calls[0]?.[0]).toMatchObject({
    'sysUser.username': 'ming',
    randomKey: 'K1',
    requiredJson: '["username","password","301"]',
  });
  await screen.findByText('该用户名已被注册');
  // A refusal must not leave the form busy, or the member couldn't correct the name.
  expect(screen.getByRole('button', { name: '立即注册' })).toBeEnabled();
});

it.each([
  ['while nobody has a lock', undefined, true],
  ['unless it would open a lock', '14789', false],
])('lets Android’s fast fingers see what they type %s', async (_, pattern, isSeen) => {
  settings.cipherPassphrase = 'a passphrase of the build';
  jest.replaceProperty(Platform, 'OS', 'android');
  // A lock needs an account to belong to, so one is held before the pattern is set.
  await credentials.hold('another');
  if (pattern) await credentials.setLock(pattern);
  await open(false);
  const field = screen.getByPlaceholderText('6-20位数字、字符');
  // The raw change event goes first and the text after it, both with the same three letters.
  await fireEvent(field, 'change', { nativeEvent: { text: 'Sec' } });
  await fireEvent.changeText(field, 'Sec');
  expect(Boolean(screen.queryByRole('switch', { name: '登录密码' }))).toBe(isSeen);
  // The lock is kept outside the page and would otherwise still be there for the cases after this
  // one.
  await credentials.removeLock();
  jest.restoreAllMocks();
});

it('asks for no name or password where a social account stands in for them', async () => {
  const socialLoginData = { tpType: '1', tpToken: 'token' };
  const setRegisterSave = await open(false, { socialLoginData, initMessage: '请先注册' });
  await screen.findByText('请先注册');
  // The pattern covers the name, the password and its repetition at once.
  expect(screen.queryByLabelText(/用户名|密码/)).toBeNull();
  await fireEvent.changeText(screen.getByLabelText('QQ'), '10001');
  await register();
  await screen.findByText('该用户名已被注册');
  // The account's type and token go out in place of a name, which is sent as an empty string and
  // not left out.
  expect(setRegisterSave.mock.calls[0]?.[0]).toMatchObject({ ...socialLoginData, 'sysUser.username': '' });
});

it.each([
  ['asks for more proof in the lobby', { success: false, abnormal: { abnormal: true } }, openShell],
  ['asks for the real name at the sign-in', { success: true, propMessages: { token: 'T0' } }, replaceByLogin],
])('leaves the page when the site takes the new member but %s', async (_, answer, leave) => {
  const socialLoginData = { tpType: '1', tpToken: 'token' };
  // Registration succeeds here, so what decides is the answer to the sign-in that follows it.
  await open(false, { socialLoginData }, { setRegisterSave: { code: '0' }, setLogin: [answer, {}, 200] });
  await fireEvent.changeText(screen.getByLabelText('QQ'), '10001');
  await register();
  await waitFor(() => expect(leave).toHaveBeenCalledTimes(1));
});
