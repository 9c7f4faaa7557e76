/*
 * Runs the sign-in, the socket and the effects of pushes against a sandbox site over a real
 * connection. One sandbox and one call of `startPushes` serve all the tests, while each test gets
 * a new store and signs in, which opens the socket. A `push` without entries is used as a probe:
 * it gives 0 while the member has no connection. The sign-out after each test ends the session and
 * with it the socket.
 */
import { enterLine } from '@/app/lineDetection/enterLine';
import { FALLBACK, loadLanguage, startTranslations } from '@/core/i18n/i18n';
import type { LineParams } from '@/core/line/types';
import { AppToast } from '@/core/overlay/AppToast';
import { runtime } from '@/core/runtime';
import { signIn } from '@/features/account/signIn';
import { settings } from '@/platform/settings';
import { logoutCallback } from '@/store/actions/sessionActions';
import { type AppStore, createReduxStore } from '@/store/createReduxStore';
import { siteConfig } from '../../../sandbox/content/siteConfig';
import { type Sandbox, startSandbox } from '../../../sandbox/startSandbox';
import { credit } from '../../../sandbox/state/credit';
import type { Member } from '../../../sandbox/state/Members';
import type { Push } from '../../../sandbox/state/Pushes';
import { startPushes } from './startPushes';

// Node's own Web Crypto takes the place of the native module, which Jest can't load.
jest.mock('expo-crypto', () => ({
  getRandomValues: (bytes: Uint8Array<ArrayBuffer>) => globalThis.crypto.getRandomValues(bytes),
}));

const SOCKET = '/quelvar/websocket/mobile-api';
const tips = jest.spyOn(AppToast, 'showMoneyTips').mockImplementation();
const errors = jest.spyOn(AppToast, 'notice').mockImplementation();
/**
 * The socket writes to the log in development, and the first test searches what was written for
 * the token.
 */
const log = jest.spyOn(console, 'debug').mockImplementation();

let site: Sandbox;
let store: AppStore;
const member = () => site.state.members.named('demo88') as Member;
const push = (...pushes: Push[]) => site.state.pushes.send(member(), ...pushes);

/**
 * Asks every 10 ms for up to a minute. The condition may run many times, so a `push` inside it is
 * sent again until it gives something other than 0.
 */
async function until(condition: () => unknown): Promise<void> {
  for (const started = Date.now(); !condition(); ) {
    if (Date.now() - started > 60_000) throw new Error(`never came true: ${condition}`);
    await new Promise((done) => setTimeout(done, 10));
  }
}

beforeAll(async () => {
  settings.cipherPassphrase = 'a passphrase of the build';
  await startTranslations(FALLBACK);
  await loadLanguage(FALLBACK);
  // Port 0 lets the system choose a free one, which is then read from the site's URL.
  site = await startSandbox({ port: 0 });
  const { hostname: ip, port } = new URL(site.url);
  const line: LineParams = {
    ip,
    port: Number(port),
    httpPort: Number(port),
    queue: [ip],
    domain: 'site.example',
    host: ip,
    protocol: 'http',
    domainProtocols: 'http',
    isLastProtocol: false,
    final: true,
    type: '1',
  };
  await enterLine(line, siteConfig());
  // Has to come before the first sign-in, whose event it listens for, and only once, because each
  // call adds its listeners again.
  startPushes();
});
beforeEach(async () => {
  site.reset();
  jest.clearAllMocks();
  store = createReduxStore();
  runtime.CurrentStore = store;
  const attempt = { username: 'demo88', password: 'demo8888', keepPwd: false };
  expect(await signIn(attempt)).toMatchObject({ kind: 'in' });
  // The sign-in doesn't wait for the socket, whose code is loaded separately, so a test may start
  // only when a push gets through.
  await until(() => push());
});
afterEach(() => {
  // Without this the old socket would stay, and `CorvoWebSocketFn` opens no second one beside it.
  store.dispatch(logoutCallback());
});
afterAll(() => site.close());

it('tells a member of money from the sign-in to the sign-out', async () => {
  // The sandbox counts in hundredths: 8800 is told as +88.00.
  credit(site.state, member(), 8800);
  await until(() => tips.mock.calls.length);
  expect(tips).toHaveBeenCalledWith('+88.00', 3);
  expect(Number(store.getState().user.walletBalance)).toBe(member().balance / 100);
  const [{ fields } = {}] = site.asked(SOCKET);
  // The token is part of the socket's address, so logging the address would give it away.
  expect(JSON.stringify(log.mock.calls)).not.toContain(fields?.userToken);

  push(['user_balance_add_event']);
  await until(() => site.state.pushes.heard.length);
  expect(JSON.parse(site.state.pushes.heard[0] ?? '')).toEqual({
    messageId: expect.stringMatching(/^m\d+$/),
    subscribeType: 'user_balance_add_event',
  });

  store.dispatch(logoutCallback());
  await until(() => push() === 0);
});

it('finds a new connection after a drop, over which each push arrives once', async () => {
  site.state.pushes.drop();
  // The old connection must be gone first, or the next push could still count as delivered over
  // it.
  await until(() => push() === 0);
  await until(() => push(['activity_update']));
  credit(site.state, member(), 100);
  await until(() => tips.mock.calls.length);
  // Leaves time for a second copy of the push to arrive before the tips are counted.
  await new Promise((done) => setTimeout(done, 100));
  expect(tips).toHaveBeenCalledTimes(1);
  expect(site.asked(SOCKET)).toHaveLength(2);
});

it('ends the session when the member has signed in elsewhere, and says so', async () => {
  site.state.sessions.takeOver(member());
  push(['SYS_ANN']);
  // Waits for both, since the sign-out and the notice need not come at the same moment.
  await until(() => !store.getState().user.isLogin && errors.mock.calls.length);
  expect(errors.mock.calls).toEqual([['您的账号在其他设备登录', 'fail', { duration: 2 }]]);
});
