/*
 * Declares which parts of the store, which actions and which service calls reach the tab bar and
 * the drawer. The views wrapped in these containers get them as props and needn't import the store
 * themselves.
 */
import { createContainer } from '@/containers/createContainer';
import { overlayClick, update_drawer } from '@/store/actions/drawerActions';
import { update_electron } from '@/store/actions/electronActions';
import { getUserAssert, recovery } from '@/store/actions/fundActions';
import { getCommunity, getMainIndex, setHomePageGameTabSelectedIndex } from '@/store/actions/homeActions';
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

/** The bottom tab bar. */
export const IndexPageContainer = createContainer({
  pick: ({ user, tab }) => ({ user, tab }),
  // Wider than pick above. Of promotion it passes three single fields, not the whole slice.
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
  // The arrow functions call each method on its own object and fix its arguments: whatever a view
  // passes is dropped, and getRegisterTerms sends an empty object every time. getAntiHijacking is
  // handed over as it is, so its caller's arguments do get through.
  services: ({ account, other, helpCenter, origin }) => ({
    getHttpCookie: () => account.getHttpCookie(),
    getRegisterTerms: () => account.getTerms({}),
    getAboutUs: () => other.getAboutUs(),
    getAntiHijacking: helpCenter.getHelpDetail,
    alwaysRequest: () => origin.setAlwaysRequest(),
  }),
});

/**
 * Used for both pick and redux below, so the two can't drift apart. A slice that the drawer's view
 * starts to read has to be added here.
 */
const drawerSlices = ({ user, config, electron }: RootState) => ({ user, config, electron });

export const DrawerContainer = createContainer({
  pick: drawerSlices,
  redux: drawerSlices,
  actions: { logoutFn, recovery },
});
