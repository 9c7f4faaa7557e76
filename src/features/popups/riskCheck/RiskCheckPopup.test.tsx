/*
 * Renders the risk check in a test lobby with faked site calls and follows a refused sign-in to
 * its end. The lobby is shared by the whole file, so open() sets the refused attempt and the
 * abnormal record anew before it renders. The tests then type and press as a member would, and
 * read the outcome from the screen, the credentials and the store.
 */
import { fakeCatalogue } from '@testing/fakeCatalogue';
import { testLobby } from '@testing/testLobby';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { credentials } from '@/core/credentials';
import { appEvents } from '@/core/events';
import { settings } from '@/platform/settings';
import { openAbnormal } from '@/store/actions/userActions';
import { RiskCheckPopup } from './RiskCheckPopup';

jest.mock('@/common/components/form/CaptchaImage', () => ({ CaptchaImage: () => null }));
// Random bytes come from the runtime's own Web Crypto, so no native module is needed.
jest.mock('expo-crypto', () => ({
  getRandomValues: (bytes: Uint8Array<ArrayBuffer>) => globalThis.crypto.getRandomValues(bytes),
}));

const lobby = testLobby();
const isOpen = () => screen.queryByText('账号风险提醒') !== null;
const attempt = { username: 'ming', password: 'Secret-77', keepPwd: true };

/**
 * By default setLogin answers undefined; a test that follows the sign-in itself passes its own.
 * The order matters: the attempt and the record have to be in place before the pop-up renders.
 */
async function open(setLogin: (params: Record<string, unknown>) => unknown = () => undefined) {
  const userInfo = {
    getUserInfo: { code: '0', data: { user: { username: 'ming' } } },
    getUserAssert: { code: '0', data: {} },
  };
  fakeCatalogue({ account: { setLogin }, userInfo });
  settings.cipherPassphrase = 'a passphrase of the build';
  credentials.refused = attempt;
  lobby.store.dispatch(openAbnormal({ abnormal: true, realName: true, token: 'T1' }));
  await lobby.open(<RiskCheckPopup />, false);
}
const type = (placeholder: string, text: string) =>
  fireEvent.changeText(screen.getByPlaceholderText(placeholder), text);
const confirm = async () => {
  await fireEvent.press(screen.getByText('确认'));
  await lobby.wait();
};

it('repeats the refused attempt with the proof, each time with the newest token, until the member is in', async () => {
  const sent: unknown[] = [];
  const refusal = {
    success: false,
    message: '验证码错误',
    abnormal: { abnormal: true, realName: true, token: 'T2' },
  };
  // Each call takes the next answer with shift(): first the refusal that brings T2, then the
  // success.
  const answers = [
    [refusal, {}, 200],
    [{ success: true }, { usertoken: 'U' }, 200],
  ];
  await open(({ username, password, realName, aCaptcha, token }) => {
    sent.push([username, password, realName, aCaptcha, token]);
    return answers.shift();
  });
  await type('请输入真实姓名', '周望舒');
  await type('请输入验证码', '1111');
  await confirm();
  expect(screen.getByText('验证码错误')).toBeOnTheScreen();
  expect(screen.getByPlaceholderText('请输入验证码')).toHaveProp('value', '');
  await type('请输入验证码', '2222');
  await confirm();
  // T1 comes from open() and T2 from the refusal. The name was typed once, so its second
  // appearance shows that only the code was cleared.
  expect(sent).toEqual([
    ['ming', 'Secret-77', '周望舒', '1111', 'T1'],
    ['ming', 'Secret-77', '周望舒', '2222', 'T2'],
  ]);
  expect([isOpen(), credentials.refused, lobby.store.getState().user.abnormal]).toEqual([
    false,
    undefined,
    {},
  ]);
  expect(await credentials.remembered()).toEqual({ username: 'ming', password: 'Secret-77' });
});

it('asks for what is missing before it asks the site', async () => {
  const setLogin = jest.fn();
  await open(setLogin);
  // Both fields are empty here, and the name is checked first. getByText does not match
  // placeholders, so what it finds below is the message and not the field's hint.
  await confirm();
  expect(screen.getByText('请输入真实姓名')).toBeOnTheScreen();
  expect(setLogin).not.toHaveBeenCalled();
});

// The event is emitted inside act because it changes state without passing through fireEvent.
it.each([
  ['is closed', () => fireEvent.press(screen.getByText('取消'))],
  ['meets the end of a session', () => act(async () => appEvents.emit('rn_login_out'))],
])('forgets the attempt when it %s', async (_, end) => {
  await open();
  expect(isOpen()).toBe(true);
  await end();
  expect([isOpen(), credentials.refused]).toEqual([false, undefined]);
});
