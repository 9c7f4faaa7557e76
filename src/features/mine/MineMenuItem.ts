import type { ImageSourcePropType } from 'react-native';
import { openLoginDialog } from '@/core/navigation/entrance';
import { playMusic } from '@/core/sound/playSound';
import { currentStore } from '@/store/currentStore';

/** Something on the member's tab that leads on. */
export interface MineMenuItem {
  key: string;
  label: string;
  /** A picture of the app, or the path of one on the site's server. */
  icon: ImageSourcePropType | string;
  /** A visitor is asked to sign in instead. */
  needLogin: boolean;
  onClick: () => void;
}

export function handleItemClick({ needLogin, onClick }: Pick<MineMenuItem, 'needLogin' | 'onClick'>): void {
  void playMusic('normal');
  if (needLogin && !currentStore().getState().user.isLogin) openLoginDialog();
  else onClick();
}
