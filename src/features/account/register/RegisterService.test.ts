/*
 * Runs a registration from the submitted form to the sign-in, against a faked set of server calls.
 * `fakeCatalogue` takes the answers and hands back a list that fills with the names of the calls
 * made, so a test can check both which calls went out and their order. What an earlier member left
 * is planted through the cache, the credentials and the device store, and read back the same way.
 * The service keeps its "under way" flag at module level, so each test has to let its submissions
 * finish before the next one starts.
 */
import { fakeCatalogue, heldAnswer } from '@testing/fakeCatalogue';
import { HttpApiMap } from '@/api/HttpApiMap';
import { CacheTool } from '@/core/cache/CacheTool';
import { credentials } from '@/core/credentials';
import type { Fields } from '@/core/http/types';
import { AppToast } from '@/core/overlay/AppToast';
import { runtime } from '@/core/runtime';
import { settings } from '@/platform/settings';
import { deviceStore } from '@/platform/storage';
import { updateCaptcha } from '@/store/actions/captchaActions';
import { logoutCallback } from '@/store/actions/sessionActions';
import { update_user } from '@/store/actions/userActions';
import { createReduxStore } from '@/store/createReduxStore';
import { takeLeftover } from '@/store/gameMoney';
import { RegisterService } from './RegisterService';
import { registerBody } from './registerBody';

jest.mock('expo-crypto', () => ({
  getRandomValues: (bytes: Uint8Array<ArrayBuffer>) => globalThis.crypto.getRandomValues(bytes),
}));
// The service waits for this message before it sweeps the cache and signs in, so it resolves at
// once here.
jest.mock('@/common/components/form/showSuccess', () => ({ showSuccess: async () => undefined }));

const { account } = HttpApiMap;
/**
 * Stands in for what the page's container provides. `isGuest` alone decides which of the two
 * account calls receives the form.
 */
const calls = {
  getRegisterForm: () => account.getRegisterInfo({}),
  setSubmit: (body: object, isGuest: boolean) =>
    isGuest ? account.setGuestToFormal({ ...body }) : account.setRegisterSave({ ...body }),
};
const onCaptcha = jest.fn();

/**
 * The values are keyed by field name, as the form holds them, and pass through the real
 * `registerBody`. `randomKey` is expected again in the sign-in that follows, and the password of
 * `attempt` is the one signed in with.
 */
const submit = (values = {}, isGuest = false) =>
  RegisterService.submitFn(calls, {
    body: { ...registerBody({ username: 'ming', ...values }), randomKey: 'K1', requiredJson: '[]' },
    isGuest,
    attempt: { username: 'ming', password: 'Secret&77' },
    onCaptcha,
  });

const ok = { code: '0', data: {} };
const signedIn = [{ success: true }, { usertoken: 'T1' }, 200];
const userInfo = { getUserInfo: { code: '0', data: { user: { username: 'Ming' } } }, getUserAssert: ok };

let store = createReduxStore();
// Each test gets a store of its own, also set as the runtime's current one, so neither a captcha
// type nor a signed-in user carries over.
beforeEach(async () => {
  jest.clearAllMocks();
  settings.cipherPassphrase = 'a passphrase of the build';
  await CacheTool.clearAll(null);
  store = createReduxStore();
  runtime.CurrentStore = store;
  // Runs the callback at once, so that whatever waits for a toast to close goes on without one on
  // screen.
  jest.spyOn(AppToast, 'close').mockImplementation((then) => then?.());
  jest.spyOn(AppToast, 'error').mockReturnValue();
});
afterEach(() => {
  store.dispatch(logoutCallback());
});

it('registers, clears what an earlier member left, and signs in', async () => {
  await credentials.keep({ username: 'old', password: 'Other-88', keepPwd: true });
  await CacheTool.set('lang', 'en-US');
  await CacheTool.set('userReadActivity', {});
  await CacheTool.set('inGame', ['old']);
  await deviceStore.setItem('old', '{"data":"U2FsdGVkX1+lock"}');
  // The checks sit inside the sign-in call because they are about order: by the time the request
  // goes out, the earlier member's entries must be gone and the new name remembered, without a
  // password.
  const setLogin = jest.fn(async (_fields: Fields) => {
    expect(await CacheTool.getData('userReadActivity')).toBeNull();
    expect(await credentials.remembered()).toEqual({ username: 'ming', password: '' });
    return signedIn;
  });
  fakeCatalogue({ account: { setRegisterSave: ok, setLogin }, userInfo });
  expect(await submit()).toMatchObject({ kind: 'in', member: { user: { username: 'Ming' } } });
  // `keepPwd` steers the app only and is not among the fields sent.
  expect(setLogin.mock.calls[0]?.[0]).toEqual({ username: 'ming', password: 'Secret&77', randomKey: 'K1' });
  expect(store.getState().user.isLogin).toBe(true);
  // `lang` and `inGame` are on the service's list of kept entries, while `userReadActivity` is
  // not.
  expect(await CacheTool.getData('lang')).toBe('en-US');
  expect(await CacheTool.getData('inGame')).toEqual(['old']);
  // Whoever registers must not open the account of the phone's owner by that.
  expect(await deviceStore.getItem('old')).not.toBeNull();
});

it.each([
  ['a guest', {}, true, 'setGuestToFormal'],
  ['a visitor', {}, false, 'setRegisterSave'],
])('sends the form of %s to its own call', async (_who, values, isGuest, name) => {
  // With no answers given, the service stops after its first request, so the list holds just the
  // one name.
  const asked = fakeCatalogue({});
  await submit(values, isGuest);
  expect(asked).toEqual([name]);
});

it('leaves a guest’s money in games to the member that they become', async () => {
  store.dispatch(update_user({ isLogin: true, username: 'guest77' }));
  await CacheTool.set('inGame', ['old', 'guest77']);
  fakeCatalogue({ account: { setGuestToFormal: ok, setLogin: signedIn }, userInfo });
  await submit({}, true);
  expect(await takeLeftover()).toBe(true);
  // The guest's entry takes the new name in its place: `guest77` becomes `ming`, and `old`, who is
  // somebody else, stays as it was.
  expect(await CacheTool.getData('inGame')).toEqual(['old', 'ming']);
});

// Just one zero goes, and only behind +84: "0912" becomes "912", "0091" becomes "091", and the
// same "0912" behind +86 is left whole.
it.each([
  ['+84', '0912', '912'],
  ['+84', '0091', '091'],
  ['+86', '0912', '0912'],
])('sends the number of %s %s as %s', async (phoneAreaCode, typed, sent) => {
  // Answering with nothing ends the submission right after the request, whose fields are all that
  // matters here.
  const setRegisterSave = jest.fn(async (_fields: Fields) => undefined);
  fakeCatalogue({ account: { setRegisterSave } });
  await submit({ phoneAreaCode, '110': typed });
  expect(setRegisterSave.mock.calls[0]?.[0]).toMatchObject({ 'phone.contactValue': sent });
});

// Each row gives the answers, the calls expected in order, the message shown and, where it is not
// '0', the captcha type. A refusal fetches a new puzzle, except where the site wants a code and
// the type is no puzzle, as with '2'. When the sign-in is refused, the new puzzle is asked for
// after `setLogin`.
it.each([
  ['no answer comes', {}, ['setRegisterSave'], expect.any(String)],
  [
    'the site refuses',
    { setRegisterSave: { code: '1', message: 'taken' } },
    ['setRegisterSave', 'getCaptchaInit'],
    'taken',
  ],
  [
    'the site wants a code',
    { setRegisterSave: { code: '1', message: 'code', data: { isOpenCaptcha: true } } },
    ['setRegisterSave'],
    'code',
    '2',
  ],
  [
    'the site wants a code and a puzzle',
    { setRegisterSave: { code: '1', message: 'code', data: { isOpenCaptcha: true } } },
    ['setRegisterSave', 'getCaptchaInit'],
    'code',
  ],
  [
    'the new member is not let in',
    { setRegisterSave: ok, setLogin: [{ success: false, message: 'later' }, {}, 200] },
    ['setRegisterSave', 'setLogin', 'getCaptchaInit'],
    'later',
  ],
])('can be used again after %s', async (_what, answers, asks, message, captchaType = '0') => {
  const asked = fakeCatalogue({ account: answers });
  store.dispatch(updateCaptcha({ captchaType }));
  expect((await submit())?.kind).not.toBe('in');
  expect(asked).toEqual(asks);
  const errors = jest.mocked(AppToast.error).mock.calls.map(([text]) => text);
  expect(errors).toEqual(message ? [message] : []);
  expect(onCaptcha).toHaveBeenCalledTimes(message === 'code' ? 1 : 0);
  // The same calls must go out a second time. Were the flag not cleared on one of these ways out,
  // this submission would return without asking anything.
  await submit();
  expect(asked).toEqual([...asks, ...asks]);
});

// The first submission hangs on its unanswered request. The flag is set before anything is
// awaited, so the second finds it up and resolves to nothing without a request.
it('turns a second registration away while one is under way', async () => {
  const held = heldAnswer();
  const asked = fakeCatalogue({ account: { setRegisterSave: () => held.answer } });
  const first = submit();
  expect(await submit()).toBeUndefined();
  held.give();
  await first;
  expect(asked).toEqual(['setRegisterSave']);
});
