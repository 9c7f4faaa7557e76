/*
 * Gives the sign-in screen its state, bound actions and server calls in one container. LoginFrame
 * receives them as store and redux and hands the store on to the top bar and the form. Most
 * entries only pass things through; the real-name check also acts, as it starts the session when
 * the server accepts the name.
 */
import type { RealNameCheck } from '@/api/security';
import { createContainer } from '@/containers/createContainer';
import type { Fields } from '@/core/http/types';
import { captchaInit, refreshCaptcha } from '@/store/actions/captchaActions';
import { getUserAssert, recovery } from '@/store/actions/fundActions';
import { getMainIndex } from '@/store/actions/homeActions';
import { beginSession, loginFn, logoutFn, touristLoginFn } from '@/store/actions/sessionActions';
import { checkActivity } from '@/store/actions/siteSwitches';
import { setTabBar } from '@/store/actions/tabActions';
import {
  closeAbnormalFn,
  getUserInfo,
  openAbnormalFn,
  setNickName,
  setUser,
  showLogin,
  showLoginFn,
  showRegister,
  updateUserFn,
} from '@/store/actions/userActions';

/** Binds the sign-in frame and the form inside it. */
export const LoginContainer = createContainer({
  pick: ({ user, captchaReducer }) => ({ user, captchaType: captchaReducer.captchaType }),
  redux: ({ user, config, electron }) => ({ user, config, electron }),
  actions: {
    beginSession,
    captchaInit,
    checkActivity,
    closeAbnormalFn,
    openAbnormalFn,
    recovery,
    setTabBar,
    showLoginFn,
    touristLoginFn,
  },
  action: {
    getMainIndex,
    getUserAssert,
    getUserInfo,
    loginFn,
    logoutFn,
    refreshCaptcha,
    setNickName,
    setUser,
    showLogin,
    showRegister,
    updateUserFn,
  },
  // Calling live() at the moment of use reaches the container's bound actions, here after the
  // server has answered.
  services: ({ account, origin, other, security }, live) => ({
    // The three wrapped calls drop whatever a caller passes, while those handed over by name, such
    // as handleLogin, receive the caller's arguments.
    getLoginInit: () => account.getLoginInit(),
    getLogoUrl: () => origin.getMainIndex(),
    getCustomerService: () => other.getCustomerService(),
    handleLogin: account.setLogin,
    loginSwitchCheck: account.loginSwitchCheck,
    handleLoginIsOpenRegister: account.loginIsOpenRegister,
    /** Completes a sign-in that the server held until it had the member's real name. */
    async setVerifyRealNameForApp(params: Fields): Promise<(RealNameCheck & { sid?: string }) | undefined> {
      // Asking for both parts makes the answer a pair of body and headers. The token is read from
      // the usertoken header, not from the body.
      const answer = await security.setVerifyRealNameForApp(params, { returnDataType: ['data', 'headers'] });
      if (!answer) return undefined;
      const [body, { usertoken }] = answer;
      // Success alone isn't enough: { success: true, code: '1' } goes back as it came, without sid
      // and without a session. LoginService treats the same two conditions as a refusal.
      if (!body.success || body.code) return body;
      // The session begins before the activity check is sent, and that check isn't awaited, so it
      // can't delay the answer.
      live().beginSession(usertoken);
      void live().checkActivity();
      return { ...body, sid: usertoken };
    },
  }),
});
