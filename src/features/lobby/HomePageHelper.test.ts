/*
 * Checks what the lobby's helper does beside the screen: signing in with a remembered password,
 * collecting money left in games and keeping the customer service answer. Nothing is rendered;
 * `open` calls `initPage`, events are sent by hand, and the outcome is read from the names of the
 * requests, the store and the cache. Each test has its own store, and the cache is emptied before
 * it. Calling `open` twice stands for a lobby opened anew over the same cache.
 */
import { fakeCatalogue, heldAnswer } from '@testing/fakeCatalogue';
import { warn } from '@/common/components/modal/warn';
import { CacheTool } from '@/core/cache/CacheTool';
import { credentials } from '@/core/credentials';
import { appEvents } from '@/core/events';
import type { History } from '@/core/navigation/convertHistory';
import type { DrawerParams } from '@/core/navigation/routes';
import { runtime } from '@/core/runtime';
import { settings } from '@/platform/settings';
import { logoutCallback } from '@/store/actions/sessionActions';
import { update_user } from '@/store/actions/userActions';
import { createReduxStore } from '@/store/createReduxStore';
import { askGameLink } from '@/store/gameMoney';
import { HomePageHelper } from './HomePageHelper';

// Random bytes come from the JavaScript runtime here, as the native module behind `expo-crypto`
// isn't there under Jest.
jest.mock('expo-crypto', () => ({
  getRandomValues: (bytes: Uint8Array<ArrayBuffer>) => globalThis.crypto.getRandomValues(bytes),
}));

// The fake returns a function, so code that calls the result of `warn` doesn't break.
jest.mock('@/common/components/modal/warn', () => ({ warn: jest.fn(() => () => undefined) }));
jest.mock('./checkForUpdate', () => ({ checkForUpdate: async () => undefined }));

/**
 * `setLogin` answers with a list, the body first and the status last, unlike the others with their
 * `code` and `data`. A test that replaces it must keep that shape.
 */
const answers = {
  origin: { getGameUrl: { code: '0', data: {} } },
  account: { setLogin: [{ success: true }, { usertoken: 'T1' }, 200] },
  userInfo: {
    getUserInfo: { code: '0', data: { user: { username: 'ming' } } },
    getUserAssert: { code: '0', data: { assets: 1, balance: 1, apis: [] } },
  },
};
/**
 * Waits in real time for the chain of cache reads and requests to run out; the lack of a request
 * means something only after it.
 */
const quiet = () => new Promise((resolve) => setTimeout(resolve, 50));

let store = createReduxStore();
/**
 * The catalogue goes on adding names to this array, so it can be read again after a later event.
 * Names from before stay in it until a new catalogue is assigned.
 */
let asked: string[] = [];
/** Opens the lobby and lets it come to rest. */
async function open(params: DrawerParams = {}): Promise<string[]> {
  HomePageHelper.initPage({ state: { params } } as History);
  await quiet();
  return asked;
}

beforeEach(async () => {
  settings.cipherPassphrase = 'a passphrase of the build';
  await CacheTool.clearAll(null);
  store = createReduxStore();
  runtime.CurrentStore = store;
  asked = fakeCatalogue(answers);
});
afterEach(() => {
  HomePageHelper.unmountPage();
  store.dispatch(logoutCallback());
});

describe('with a remembered password', () => {
  // Runs after the outer `beforeEach`, so the emptying of the cache there doesn't take the
  // password away.
  beforeEach(() => credentials.keep({ username: 'ming', password: 'Secret-77', keepPwd: true }));

  it('signs the member in again when the lobby opens', async () => {
    expect(await open()).toContain('setLogin');
    expect(store.getState().user).toMatchObject({ isLogin: true, username: 'ming' });
  });

  it('leaves members signed out who have signed out, or who closed the sign-in page', async () => {
    expect(await open({ shouldLogin: false })).not.toContain('setLogin');
    // Stands for a sign-out: what is to outlast it is kept and the rest goes. The password is
    // still there for the form, yet the next opening doesn't send it.
    await CacheTool.clearAll(await credentials.keysKeptAtLogout());
    expect((await credentials.remembered()).password).toBe('Secret-77');
    expect(await open()).not.toContain('setLogin');
  });

  const refusal = (body: object) => [{ success: false, ...body }, {}, 200];
  // The last column says whether a second opening sends the password again. Only a plain refusal
  // stops that; a wanted code, a missing session or no answer says nothing against the password
  // itself.
  it.each([
    ['once, where it is refused', refusal({ message: '用户名或密码错误' }), false],
    ['again, where the site wanted a code', refusal({ propMessages: { captcha: '验证码错误' } }), true],
    ['again, where the site says that no session is here', [{ code: '1001' }, {}, 200], true],
    ['again, where no answer came', undefined, true],
  ])('sends it %s, and leaves it to the form', async (_, setLogin, isSentAgain) => {
    asked = fakeCatalogue({ ...answers, account: { setLogin } });
    expect(await open()).toContain('setLogin');
    // A fresh catalogue starts a fresh list, so the `setLogin` of the first opening isn't counted
    // for the second.
    asked = fakeCatalogue(answers);
    expect((await open()).includes('setLogin')).toBe(isSentAgain);
    expect((await credentials.remembered()).password).toBe('Secret-77');
  });

  // The refusal belongs to the older password and arrives after a newer one was kept. It must not
  // strike out the newer one, which `forReturn` still has to give.
  it('goes on remembering whoever signs in by hand before it is refused', async () => {
    const late = heldAnswer();
    asked = fakeCatalogue({ ...answers, account: { setLogin: late.answer } });
    await open();
    await credentials.keep({ username: 'ming', password: 'Newer-77', keepPwd: true });
    store.dispatch(update_user({ isLogin: true, username: 'ming' }));
    late.give(refusal({ message: '用户名或密码错误' }));
    await quiet();
    expect(await credentials.forReturn()).toMatchObject({ password: 'Newer-77' });
  });
});

it("collects a member's money after a game, and asks nothing for a visitor", async () => {
  await open();
  appEvents.emit('exit_game', {});
  await quiet();
  // Must come before the member's turn, because the same array is read again below, where the
  // request is expected.
  expect(asked).not.toContain('setRecovery');
  store.dispatch(update_user({ isLogin: true }));
  appEvents.emit('exit_game', {});
  await quiet();
  expect(asked).toContain('setRecovery');
});

it("collects a member's money at the next sign-in when the session ended in the game", async () => {
  await open();
  const name = (username: string) => store.dispatch(update_user({ isLogin: true, username }));
  name('ming');
  // Asking for the link is what notes that this member went into a game; the sign-out that follows
  // must not lose the note.
  await askGameLink('/game');
  store.dispatch(logoutCallback());
  // Nobody is signed in when the game ends, so nothing can be collected yet. The sign-in of
  // another member leaves the note alone, and the request goes out when its owner is back.
  appEvents.emit('exit_game', {});
  name('another');
  appEvents.emit('loginSuccess', { username: 'another' });
  await quiet();
  expect(asked).not.toContain('setRecovery');
  name('ming');
  appEvents.emit('loginSuccess', { username: 'ming' });
  await quiet();
  expect(asked).toContain('setRecovery');
});

it('asks once for that money when a fresh lobby opens after the sign-in', async () => {
  const { answer, give } = heldAnswer();
  asked = fakeCatalogue({ ...answers, userInfo: { ...answers.userInfo, setRecovery: () => answer } });
  await open();
  // Writes the note of a member in a game straight into the cache, without opening one.
  await CacheTool.set('inGame', ['ming']);
  store.dispatch(update_user({ isLogin: true, username: 'ming' }));
  appEvents.emit('loginSuccess', { username: 'ming' });
  await quiet();
  // The first request is still held when this second lobby opens. The array goes back to the first
  // opening, so a length of 1 covers both lobbies.
  const questions = await open({ shouldLogin: false });
  expect(questions.filter((name) => name === 'setRecovery')).toHaveLength(1);
  // Ends the held request, so that it doesn't hang over into the next test.
  give(undefined);
  await quiet();
});

it('shows where the money is when it could not be collected, and why', async () => {
  await open();
  store.dispatch(update_user({ isLogin: true }));
  const setRecovery = { code: '9', message: '平台维护中' };
  // The collection is refused but the balance is asked for all the same: the wallet shows 0 of 5,
  // and the warning carries the site's own message.
  fakeCatalogue({ userInfo: { setRecovery, getUserAssert: { code: '0', data: { assets: 5, balance: 0 } } } });
  appEvents.emit('exit_game', {});
  await quiet();
  expect(store.getState().user.walletBalance).toBe(0);
  expect(warn).toHaveBeenCalledWith(expect.any(String), '平台维护中');
});

it('keeps what the site says of its customer service, but no refusal', async () => {
  const service = { code: '0', data: { isInlay: true } };
  fakeCatalogue({ other: { getCustomerService: service } });
  await open();
  // The second opening gets a refusal, and the cache must still hold the whole first answer,
  // `code` included.
  fakeCatalogue({ other: { getCustomerService: { code: '500' } } });
  await open();
  expect(await CacheTool.getData('customUrl')).toEqual(service);
});
