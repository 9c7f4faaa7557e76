import { session } from '@/core/session';
import { currentStore } from '@/store/currentStore';

/** Whether a push may show itself: there is a member, who isn't playing. */
export const canTell = (): boolean => currentStore().getState().user.isLogin && !session.isInGame;
