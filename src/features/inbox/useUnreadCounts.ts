import { useEffect, useState } from 'react';
import type { UnreadCount } from '@/api/types';
import type { ScreenProps } from '@/containers/createContainer';
import { appEvents } from '@/core/events';
import { latestWins } from '@/core/latestWins';
import { session } from '@/core/session';
import { currentStore } from '@/store/currentStore';
import type { InboxContainer } from './inboxContainers';

type Store = Pick<
  ScreenProps<typeof InboxContainer>['store'],
  'getUnReadCount' | 'updateUserFn' | 'setGlobalIsPoint'
>;

/** The server may send either as a text. */
const whole = (count: UnreadCount[keyof UnreadCount]) => Number.parseInt(String(count), 10) || 0;

/**
 * The unread notices and messages, counted when the inbox opens and whenever something there has changed. Only a change
 * is told to the rest of the app.
 */
export function useUnreadCounts({ getUnReadCount, updateUserFn, setGlobalIsPoint }: Store) {
  const [counts, setCounts] = useState({ notices: 0, messages: 0 });
  useEffect(() => {
    const question = latestWins();
    const count = async (isChange: boolean) => {
      const isLatest = question();
      const sameMember = session.mark();
      const answer = await getUnReadCount();
      if (answer?.code !== '0' || !isLatest() || !sameMember()) return;
      const notices = whole(answer.data?.sysMessageUnReadCount);
      const messages = whole(answer.data?.advisoryUnReadCount);
      setCounts({ notices, messages });
      if (!isChange) return;
      updateUserFn({ unreadCount: notices + messages });
      const offers = currentStore().getState().promotion.applyActivityList;
      if (notices + messages === 0 && !offers.length) setGlobalIsPoint(false);
    };
    void count(false);
    const ends = [
      appEvents.on('unReadCount', () => void count(true)),
      appEvents.on('back', () => void count(true)),
    ];
    return () => {
      for (const end of ends) end();
      // An answer that comes later is for the screens that are left.
      question();
    };
  }, [getUnReadCount, updateUserFn, setGlobalIsPoint]);
  return counts;
}
