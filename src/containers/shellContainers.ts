/*
 * Describes the app's frame to `createContainer`: the tab bar, the red packet, the drawer, the
 * games lobby, customer service and the daily sign-in. A description can hold selectors over the
 * root state (`pick`, `redux`), action creators (`actions`, `action`) and a `services` function
 * that takes request functions from the service groups. The file keeps no state of its own. The
 * same creator may stand under two names, as `logoutFn` also does as `logout`, so a rename has to
 * cover both.
 */
import { overlayClick, update_drawer } from '@/store/actions/drawerActions';
import { electronUpdate, update_electron } from '@/store/actions/electronActions';
import { getUserAssert, recovery } from '@/store/actions/fundActions';
import {
  changeConfig,
  getCommunity,
  getMainIndex,
  setHomePageGameTabSelectedIndex,
  setRedPacketStyleFn,
} from '@/store/actions/homeActions';
import {
  getApplyLiveActivityTypes,
  getLiveActivityTypes,
  getLiveBubbleData,
  setApplyLiveActivityFn,
} from '@/store/actions/liveActivityActions';
import * as promotionActions from '@/store/actions/promotionActions';
import { loginFn, logoutFn } from '@/store/actions/sessionActions';
import { checkActivity, checkGuestActivity } from '@/store/actions/siteSwitches';
import { setTabBar, setTabBarIndex } from '@/store/actions/tabActions';
import {
  getAiUserInfo,
  getUserInfo,
  showLogin,
  showLoginFn,
  showRegister,
  update_user,
} from '@/store/actions/userActions';
import type { RootState } from '@/store/createReduxStore';
import { createContainer } from './createContainer';

/** The bottom tab bar. */
export const IndexPageContainer = createContainer({
  pick: ({ user, tab }) => ({ user, tab }),
  // Three fields of `promotion` are lifted to the top level instead of the whole slice, so their
  // names must not clash with the slices beside them.
  redux: ({ user, tab, drawer, config, electron, promotion }) => ({
    user,
    tab,
    drawer,
    config,
    electron,
    globalIsNew: promotion.globalIsNew,
    globalIsPoint: promotion.globalIsPoint,
    isActivity: promotion.isActivity,
  }),
  actions: { ...promotionActions, loginFn, logoutFn },
  action: {
    checkActivity,
    checkGuestActivity,
    getAiUserInfo,
    getApplyLiveActivityTypes,
    getCommunity,
    getLiveActivityTypes,
    getLiveBubbleData,
    getMainIndex,
    getUserAssert,
    getUserInfo,
    logout: logoutFn,
    overlayClick,
    recovery,
    setApplyLiveActivityFn,
    setHomePageGameTabSelectedIndex,
    setTabBar,
    setTabBarIndex,
    showLogin,
    showLoginFn,
    showRegister,
    update_drawer,
    update_electron,
    update_user,
  },
  // The arrows drop whatever the caller passes, such as a press event, and call the service with
  // fixed arguments. `getAntiHijacking` is the bare function: it receives the caller's arguments
  // and no longer has `helpCenter` as its `this`.
  services: ({ account, other, helpCenter, origin }) => ({
    getHttpCookie: () => account.getHttpCookie(),
    getRegisterTerms: () => account.getTerms({}),
    getAboutUs: () => other.getAboutUs(),
    getAntiHijacking: helpCenter.getHelpDetail,
    alwaysRequest: () => origin.setAlwaysRequest(),
  }),
});

/** The floating red packet and the panel on which it is opened. */
export const RedPacketContainer = createContainer({
  pick: ({ user }) => ({ user }),
  redux: ({ user }) => ({ user }),
  actions: { changeConfig, setRedPacketStyleFn },
  action: { showLogin },
  // `getFloat` is called without arguments, while the other two pass on what the caller gives
  // them.
  services: ({ activity }) => ({
    getRedPacketStyle: () => activity.getFloat(),
    getDrawChances: activity.getCountDrawTimes,
    getOpenRedPacket: activity.setGetPacket,
  }),
});

/**
 * One selector serves as both `pick` and `redux`, so the two cannot drift apart.
 */
const drawerSlices = ({ user, config, electron }: RootState) => ({ user, config, electron });

export const DrawerContainer = createContainer({
  pick: drawerSlices,
  redux: drawerSlices,
  actions: { logoutFn, recovery },
});

/**
 * Takes one field out of `config`, so a change elsewhere in that slice leaves all three values as
 * they were. The object itself is new on each call: only a comparison field by field finds it
 * unchanged.
 */
const lobbyState = ({ electron, user, config: { useOlderApi } }: RootState) => ({
  electron,
  user,
  useOlderApi,
});

/** The lobby of electronic games. */
export const SubpageContainer = createContainer({
  pick: lobbyState,
  redux: lobbyState,
  actions: { setRecovery: recovery },
  action: { recovery, storeElectGameType: electronUpdate },
});

/** Customer service. */
export const ServiceContainer = createContainer({
  rebuild: 'never',
  pick: ({ user, tab }) => ({ user, tab }),
  services: ({ other, helpCenter }) => ({
    getCustomerService: () => other.getCustomerService(),
    getHelpDetail: helpCenter.getHelpDetail,
    getSecondType: helpCenter.getSecondType,
  }),
});

/** The daily sign-in panel. */
export const SignContainer = createContainer({
  redux: ({ config, user }) => ({ config, user }),
  action: { showLogin },
  services: ({ task }) => ({
    continueSign: task.getContinueSign,
    grandTotalSign: task.getGrandTotalSign,
    // Wrapped to shut out the caller's arguments, which the two functions above do accept.
    signDetail: () => task.getSignDetail(),
  }),
});
