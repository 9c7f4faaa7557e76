import { changeToggleBank, changeToggleNoMoney } from '@/store/actions/depositPrompts';
import { getVelqaPlayerBalance } from '@/store/actions/fundActions';
import {
  alwaysRequestFn,
  delUser,
  get606Fn,
  loginFn,
  logoutCallback,
  logoutFn,
  touristLoginFn,
} from '@/store/actions/sessionActions';
import { checkActivity, checkGuestActivity } from '@/store/actions/siteSwitches';
import { jumpWithTab, jumpWithTabFn, setTabBar } from '@/store/actions/tabActions';
import * as memberActions from '@/store/actions/userActions';

/** All that can be done about the member and the member's stay, for the screens that need most of it. */
export const userActions = {
  ...memberActions,
  alwaysRequestFn,
  changeToggleBank,
  changeToggleNoMoney,
  checkActivity,
  checkGuestActivity,
  delUser,
  get606Fn,
  getVelqaPlayerBalance,
  jumpWithTab,
  jumpWithTabFn,
  loginFn,
  logoutCallback,
  logoutFn,
  setTabBar,
  touristLoginFn,
};
