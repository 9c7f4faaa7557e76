import type { MemberRecord } from '@/api/types';
import { setTabBar, setTabBarIndex } from './actions/tabActions';
import { setUser, showLogin, showRegister } from './actions/userActions';
import { createReduxStore } from './createReduxStore';
import { changesBetween } from './stateLogger';

it('leaves every slice as it is at an action that none answers', () => {
  const store = createReduxStore();
  const before = store.getState();
  store.dispatch({ type: 'FUND_DATA', data: {} });
  store.dispatch({ type: 'toString' });
  expect(store.getState()).toBe(before);
});

it('tells the tab bar where the member was, and the member’s record where they are', () => {
  const store = createReduxStore();
  store.dispatch(setTabBar('mine'));
  store.dispatch(setTabBarIndex(3));
  store.dispatch(setTabBarIndex(1));
  const { tab, user } = store.getState();
  expect(tab).toMatchObject({
    lastTab: 'mine',
    previousTab: 'homepage',
    lastTabIndex: 1,
    previousTabIndex: 3,
    isTabRight: false,
  });
  expect(user.lastTab).toBe('mine');
});

it('shows one of the two dialogs at a time', () => {
  const store = createReduxStore();
  store.dispatch(showLogin(true));
  store.dispatch(showRegister(true));
  expect(store.getState().user).toMatchObject({ isShowLogin: false, isShowRegister: true });
});

const bank = { value: 'b1', text: 'Bank One' };
const first: MemberRecord = {
  user: { username: 'ming', bankcard: { bankName: 'Bank One' } },
  bankList: [bank],
  vipGrad: 'Gold',
};

it.each<[string, MemberRecord, object]>([
  ['names the banks', {}, { bankList: [{ ...bank, label: 'Bank One' }] }],
  ['keeps the banks that an answer leaves out', { bankList: [] }, { bankList: [{ label: 'Bank One' }] }],
  ['drops a grade that is gone', {}, { username: 'ming', vipGrad: undefined }],
  ['takes the bound card from the member', { user: {}, bankcard: {} }, { bankcard: undefined }],
])('%s', (_, next, expected) => {
  const store = createReduxStore();
  store.dispatch(setUser(first));
  store.dispatch(setUser(next));
  expect(store.getState().user).toMatchObject(expected);
});

it('logs what changed without telling a secret', () => {
  const store = createReduxStore();
  const before = store.getState();
  store.dispatch(setUser({ isSign: true, password: 'p4ss', user: { token: 'secret' } }));
  const log = changesBetween(before, store.getState()).join();
  expect(log).toContain('user.isSign = true');
  expect(log).toContain('user.token');
  expect(log).not.toMatch(/p4ss|secret/);
});
