/*
 * Two containers hand store state, actions and site calls to the screens of settings and help. The
 * wrapped calls fix their arguments, so that a screen can make them without knowing the request.
 */
import { createContainer } from '@/containers/createContainer';
import { logoutFn } from '@/store/actions/sessionActions';
import { showLogin } from '@/store/actions/userActions';

export const SettingContainer = createContainer({
  rebuild: 'never',
  pick: ({ user }) => ({ user }),
  // Takes three fields of `user`, but `config` whole.
  redux: ({ user: { isLogin, isShowLogin, guestPlayer }, config }) => ({
    user: { isLogin, isShowLogin, guestPlayer },
    config,
  }),
  actions: { logoutFn },
  action: { logout: logoutFn, showLogin },
  services: ({ account, origin, other }) => ({
    getAnnouncement: () => origin.getAnnouncement(),
    getTerms: () => account.getTerms({}),
    getAbout: () => other.getAboutUs({}),
  }),
});

/** All pages of the help centre. */
export const HelpCenterContainer = createContainer({
  rebuild: 'never',
  redux: ({ config }) => ({ config }),
  services: ({ helpCenter }) => ({
    // Needs no argument from the screen; the two below are passed on as they are, and take theirs
    // from the caller.
    getHelpFirstType: () => helpCenter.getHelpFirstType({}),
    getSecondType: helpCenter.getSecondType,
    getHelpDetail: helpCenter.getHelpDetail,
  }),
});
