import { HttpCorvoService } from '@/core/http/HttpCorvoService';
import { type Sandbox, startSandbox } from '../../../sandbox/startSandbox';
import { createReduxStore } from '../createReduxStore';
import { getUserAssert, recovery } from './fundActions';
import { loginFn, logoutFn } from './sessionActions';
import { getUserInfo } from './userActions';

let site: Sandbox;
beforeAll(async () => {
  site = await startSandbox({ port: 0 });
  await new HttpCorvoService().setBaseUrl({ http: site.url }, null);
});
afterAll(() => site.close());

it('takes a member in, fetches the money back and lets them go again', async () => {
  const store = createReduxStore();
  const signIn = (password: string) =>
    store.dispatch(
      loginFn({
        param: { username: 'demo88', password },
        successFn: () => 'welcome',
        failFn: ({ message }) => message,
      }),
    );
  expect(await signIn('guessed')).toBe('用户名或密码错误');
  expect(await signIn('demo8888')).toBe('welcome');

  await store.dispatch(getUserInfo());
  await store.dispatch(getUserAssert());
  const { username, walletBalance, totalAssets } = store.getState().user;
  expect(username).toBe('demo88');
  expect(Number(walletBalance)).toBeLessThan(Number(totalAssets));

  await store.dispatch(recovery({}, undefined, undefined, true));
  await store.dispatch(getUserAssert());
  expect(store.getState().user).toMatchObject({ walletBalance: totalAssets, totalAssets });

  expect(await store.dispatch(logoutFn(() => 'goodbye'))).toBe('goodbye');
  expect(await store.dispatch(getUserInfo())).toBe(false);
  expect(store.getState().user).toMatchObject({ isLogin: false, username: '' });
});
