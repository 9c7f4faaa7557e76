/*
 * Binds the account screens to the store and the server in three groups: social sign-in,
 * registration and the recovery of a password. Each container selects the state its screens read,
 * lists the store actions they use and offers the API calls they need under names of its own. Some
 * of those calls go through a small wrapper that settles their parameters first.
 */
import { createContainer } from '@/containers/createContainer';
import { userActions } from '@/containers/userActions';
import type { Fields } from '@/core/http/types';
import { captchaInit, refreshCaptcha } from '@/store/actions/captchaActions';
import * as forgetPasswordActions from '@/store/actions/forgetPasswordActions';
import { getUserAssert, recovery } from '@/store/actions/fundActions';
import { getMainIndex } from '@/store/actions/homeActions';
import { loginFn, touristLoginFn } from '@/store/actions/sessionActions';
import { setTabBar } from '@/store/actions/tabActions';
import {
  closeAbnormalFn,
  getUserInfo,
  openAbnormalFn,
  setIsUpgradeAccount,
  setNickName,
  setUser,
  showLogin,
  showLoginFn,
  showRegister,
  updateUserFn,
} from '@/store/actions/userActions';

/** The sign-in page of a social provider, and the binding of a social account. */
export const SocialLoginContainer = createContainer({
  // Of the `user` slice only the two visibility flags go through, still nested under `user`.
  redux: ({ user: { isShowLogin, isShowRegister } }) => ({ user: { isShowLogin, isShowRegister } }),
  actions: { captchaInit, closeAbnormalFn, openAbnormalFn, recovery, setTabBar, showLoginFn, touristLoginFn },
  action: {
    getMainIndex,
    getUserAssert,
    getUserInfo,
    loginFn,
    refreshCaptcha,
    setUser,
    showLogin,
    showRegister,
    updateUserFn,
  },
  services: ({ account, security }) => ({
    getThirdParam: account.getThirdParam,
    bindingThirdPartyLogin: security.bindingThirdPartyLogin,
    loginSwitchCheck: account.loginSwitchCheck,
    fbVerify: account.fbVerify,
    googleVerify: account.googleVerify,
  }),
});

/**
 * Serves a new member, a guest who becomes one, and an agent. The first two share `setSubmit`,
 * where `isGuest` picks the call; the agent has a form request and a submit of its own.
 */
export const RegisterContainer = createContainer({
  rebuild: 'never',
  pick: ({ user, captchaReducer }) => ({
    alreadyLogin: user.isLogin,
    guestPlayer: user.guestPlayer,
    captchaType: captchaReducer.captchaType,
  }),
  // `config` goes through whole, but `user` is cut down to one flag here; a page that needs
  // another field has to have it added.
  redux: ({ config, user }) => ({ config, user: { isShowRegister: user.isShowRegister } }),
  actions: { ...userActions, captchaInit },
  action: { getUserAssert, getUserInfo, loginFn, setIsUpgradeAccount, setNickName, showLogin, showRegister },
  services: ({ account }) => ({
    // The wrapper takes no arguments, so whatever a caller hands over, such as a press event,
    // doesn't end up in the request.
    getRegisterForm: () => account.getRegisterInfo({}),
    setSendPhoneCode: account.setSendPhoneCode,
    /** A guest keeps the account and makes it a member's. */
    setSubmit: (params: Fields, isGuest?: boolean) =>
      isGuest ? account.setGuestToFormal(params) : account.setRegisterSave(params),
    getRegisterClause: () => account.getTerms({}),
    loginSwitchCheck: account.loginSwitchCheck,
    handleLogin: account.setLogin,
    // The default stands in when the argument is left out or undefined, so the request then
    // carries an empty object.
    getAgentRegisterForm: (params: Fields = {}) => account.agentRegisterDoCreate(params),
    setAgentSubmit: (params: Fields = {}) => account.agentRegister(params),
    bindIpToTrackingId: account.bindIpToTrackingId,
    bindUserToTrackingId: account.bindUserToTrackingId,
  }),
});

/** All pages on the way to a new password. */
export const ForgetPasswordContainer = createContainer({
  // The slice is spread first, so the two captcha fields win over any of the same name in it.
  pick: ({ forgetPassword, captchaReducer }) => ({
    ...forgetPassword,
    captchaType: captchaReducer.captchaType,
    forgetCaptchaType: captchaReducer.forgetCaptchaType,
  }),
  actions: forgetPasswordActions,
  action: { showLogin },
  // `setSendPhoneCode` is another call here than in registration, though the pages use the same
  // name for it.
  services: ({ security, other }) => ({
    getFindUserPhone: security.getFindUserPhone,
    getOpenFindByPhone: () => security.getOpenFindByPhone({}),
    setSendPhoneCode: security.setSendFindPasswordPhone,
    setCheckPhoneCode: security.setCheckPhoneCode,
    setFindLoginPassword: security.setFindLoginPassword,
    getCustomerService: () => other.getCustomerService(),
    getFindWay: security.getFindWay,
    checkedAnswer: security.checkedAnswer,
  }),
});
