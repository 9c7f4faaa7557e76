/*
 * Sends actions through the real reducers of a fresh store and reads several slices afterwards,
 * since one action may be answered in more than one of them. The sign-out test compares three
 * slices with their first state; the last ones feed `setUser` and read what `changesBetween`
 * tells.
 */
import type { MemberRecord } from '@/api/types';
import { onChangeOpenThirdPartModal } from './actions/depositActions';
import {
  setApplyLiveActivityFn,
  setLiveActivityFn,
  setLiveActivityIsNewFn,
} from './actions/liveActivityActions';
import {
  setActivityFn,
  setApplyActivityFn,
  setGlobalIsNew,
  setGlobalIsPoint,
  setTabs,
} from './actions/promotionActions';
import { setTabBar, setTabBarIndex } from './actions/tabActions';
import { setUser, showLogin, showRegister } from './actions/userActions';
import { USER_TYPES } from './actionTypes';
import { createReduxStore } from './createReduxStore';
import { changesBetween } from './stateLogger';

it('leaves every slice as it is at an action that none answers', () => {
  const store = createReduxStore();
  const before = store.getState();
  store.dispatch({ type: 'FUND_DATA', data: {} });
  // Plain objects inherit `toString`. A table lookup without `Object.hasOwn` would find that
  // function and call it as a handler, and the slice would turn into a string.
  store.dispatch({ type: 'toString' });
  expect(store.getState()).toBe(before);
});

it('tells the tab bar where the member was, and the member’s record where they are', () => {
  const store = createReduxStore();
  store.dispatch(setTabBar('mine'));
  store.dispatch(setTabBarIndex(3));
  // Going from 3 to 1 is a move to the left, so `isTabRight` is expected to be false and 3 to be
  // kept as `previousTabIndex`.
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

it('keeps the site’s promotions when a member leaves, without a mark or an offer of theirs', () => {
  const store = createReduxStore();
  const before = store.getState();
  const offer = { searchId: 1, updateTime: 100 };
  const shown = (isNew: boolean) => ({
    tabs: [{ title: 'A', isNew }],
    activityList: [{ activityKey: 'a', activityTypeName: 'A', activityList: [{ ...offer, isNew }] }],
  });
  const { tabs, activityList } = shown(true);
  const left = [
    setTabs(tabs),
    setActivityFn(activityList),
    setGlobalIsNew(true),
    setGlobalIsPoint(true),
    setApplyActivityFn([offer]),
    setLiveActivityFn([{ ...offer, isNew: true }]),
    setLiveActivityIsNewFn(true),
    setApplyLiveActivityFn([offer]),
    onChangeOpenThirdPartModal(true, 'D1'),
  ];
  for (const action of left) store.dispatch(action);
  store.dispatch({ type: USER_TYPES.CLEAR });
  const { promotion, liveStream, depositReducer } = store.getState();
  // Spreading the first state demands that the rest of the slice, such as the global marks and the
  // applied offers, is back at its start. Tabs and activities stay, with `isNew` turned from true
  // to false.
  expect(promotion).toEqual({ ...before.promotion, ...shown(false) });
  expect(liveStream).toEqual({ ...before.liveStream, liveActivityList: [{ ...offer, isNew: false }] });
  expect(depositReducer).toEqual(before.depositReducer);
});

const bank = { value: 'b1', text: 'Bank One' };
const first: MemberRecord = {
  user: { username: 'ming', bankcard: { bankName: 'Bank One' } },
  bankList: [bank],
  vipGrad: 'Gold',
};

// Each row gives the answer that follows `first`. A missing or empty bank list keeps the known
// banks, whereas a missing `vipGrad` wipes the grade. In the last row an empty `user` clears the
// card, although the answer has a `bankcard` beside it.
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
