/*
 * Runs signing in, loading the member, fetching money back and signing out against a sandbox
 * server over real HTTP, so that the server's idea of who is signed in is checked along with the
 * store's. One server serves all tests; the session is ended after each, as it lives outside the
 * stores.
 */
import { waitFor } from '@testing-library/react-native';
import { HttpCorvoService } from '@/core/http/HttpCorvoService';
import { runtime } from '@/core/runtime';
import { session } from '@/core/session';
import { type Sandbox, startSandbox } from '../../../sandbox/startSandbox';
import { createReduxStore, type Deferred } from '../createReduxStore';
import { getUserAssert, recovery } from './fundActions';
import { loginFn, logoutFn, touristLoginFn } from './sessionActions';
import { getUserInfo } from './userActions';

let site: Sandbox;
beforeAll(async () => {
  // Port 0 lets the system pick a free one, so the address is known once the server has started.
  site = await startSandbox({ port: 0 });
  await new HttpCorvoService().setBaseUrl({ http: site.url }, null);
});
afterEach(() => session.end());
afterAll(() => site.close());

it('takes a member in, fetches the money back and lets them go again', async () => {
  const store = createReduxStore();
  // Makes this store the one that code reaching for runtime.CurrentStore finds.
  runtime.CurrentStore = store;
  const signIn = (password: string) => store.dispatch(loginFn({ param: { username: 'demo88', password } }));
  // The wrong password comes first, which also shows that a refusal doesn't stand in the way of
  // the next try.
  expect(await signIn('guessed')).toMatchObject({ kind: 'refused', answer: { message: '用户名或密码错误' } });
  expect(await signIn('demo8888')).toMatchObject({ kind: 'done' });

  await store.dispatch(getUserInfo());
  await store.dispatch(getUserAssert());
  const { username, walletBalance, totalAssets } = store.getState().user;
  expect(username).toBe('demo88');
  // Some of the money must lie outside the wallet, or the recovery below would prove nothing.
  // Compared as numbers, since texts would compare character by character.
  expect(Number(walletBalance)).toBeLessThan(Number(totalAssets));

  await store.dispatch(recovery());
  expect(store.getState().user).toMatchObject({ walletBalance: totalAssets, totalAssets });

  expect(await store.dispatch(logoutFn())).toMatchObject({ kind: 'done' });
  // The refusal comes from the server, so the session has ended there and not just in the store.
  expect(await store.dispatch(getUserInfo())).toMatchObject({ kind: 'refused' });
  expect(store.getState().user).toMatchObject({ isLogin: false, username: '' });
}, 30_000);

// The table is built before the server has started. That works because the roads are thunks, which
// do nothing until they are dispatched.
it.each<[string, Deferred<Promise<unknown>>, object]>([
  ['member', loginFn({ param: { username: 'newbie1', password: 'newbie111' } }), { username: 'newbie1' }],
  ['guest', touristLoginFn({}, 'device-1'), { guestPlayer: true }],
])('lets a %s who came in by hand stay when the app’s own try is answered late', async (_, road, who) => {
  const store = createReduxStore();
  const login = '/mobile-api/v5/passport/login';
  site.reset();
  // Slows the next login, which has to be the app's own. A member signing in by hand uses the same
  // path, so the test waits below until the first request has arrived.
  site.next(login, { delay: 200 });
  const param = { username: 'demo88', password: 'demo8888' };
  const late = store.dispatch(loginFn({ param, isAuto: true }));
  await waitFor(() => expect(site.asked(login)).toHaveLength(1));
  await store.dispatch(road);
  expect(await late).toEqual({ kind: 'noAnswer' });
  // Outlasts the delay of 200 ms, so that a late answer has had time to do its harm before the
  // check.
  await new Promise((done) => setTimeout(done, 300));
  // Asks the server who is signed in now: it must be the one who came in by hand, not demo88.
  await store.dispatch(getUserInfo());
  expect(store.getState().user).toMatchObject(who);
});
