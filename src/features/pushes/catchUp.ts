import { getUserAssert, searchHandlingFunds } from '@/store/actions/fundActions';
import { unreadCount } from '@/store/actions/messageActions';
import { getUserInfo } from '@/store/actions/userActions';
import { currentStore } from '@/store/currentStore';

/** Reads again what the site may have told of the member while nobody listened. */
export function catchUp(): void {
  const { dispatch, getState } = currentStore();
  if (!getState().user.isLogin) return;
  const quietly = { isBackground: true };
  void dispatch(getUserAssert(quietly));
  void dispatch(searchHandlingFunds({}, quietly));
  void dispatch(getUserInfo(quietly));
  void dispatch(unreadCount());
}
