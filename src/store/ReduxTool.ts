import { delUser, get606Fn, logoutCallback } from './actions/sessionActions';
import { setTabBarFn } from './actions/tabActions';
import { showLogin } from './actions/userActions';
import { Reducer } from './rootReducer';

/** What the rest of the app may do to the store without knowing its actions. */
export const ReduxTool = {
  SetShowLogin: showLogin,
  /** Ends the session here. */
  SetLogout: logoutCallback,
  /** The same, and tells the server that the app knows. */
  Set606Error: get606Fn,
  DelUserTool: delUser,
  SetTabBar: setTabBarFn,
  Reducer,
};
