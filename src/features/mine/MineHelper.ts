import { recordsIn } from '@/core/http/read';
import { session } from '@/core/session';
import { currentStore } from '@/store/currentStore';
import type { MineStore } from './MineContext';

/** A visitor's refresh has little to ask for: the sign of it must still be seen. */
const SEEN = 300;

/** Loads afresh what the tab shows of the member. False when something did not come. */
export async function refreshFn(store: MineStore): Promise<boolean> {
  if (store.user.isLogin) {
    const sameMember = session.mark();
    const [isLoaded, offers] = await Promise.all([store.getRefresh(), store.getApplyActivityTypes()]);
    if (offers?.code === '0' && sameMember()) {
      const list = recordsIn(offers.data);
      store.setApplyActivityFn(list);
      // Counted only now: the refresh has counted the unread messages, too.
      store.setGlobalIsPoint(list.length > 0 || currentStore().getState().user.unreadCount !== 0);
    }
    return Boolean(isLoaded && offers);
  }
  const { kind } = await store.checkActivity();
  await new Promise((resolve) => setTimeout(resolve, SEEN));
  return kind !== 'noAnswer';
}
