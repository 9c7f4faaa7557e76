import { HttpApiMap } from '@/api/HttpApiMap';
import type { Id } from '@/api/types';
import { latestWins } from '@/core/latestWins';
import { session } from '@/core/session';
import { MESSAGE_TYPES } from '../actionTypes';
import { deferred } from '../deferred';
import { done, noAnswer, type Outcome, refused } from '../outcome';
import { update_user } from './userActions';

const count = (value: Id | undefined) => Number.parseInt(String(value), 10) || 0;

const setUnread = (systemMessage: number, mineMessage: number) => ({
  type: MESSAGE_TYPES.UNREAD_COUNT,
  payload: {
    unread: { systemMessage, mineMessage, total: systemMessage + mineMessage },
    isSwipeable: true,
  },
});

const question = latestWins();

/** Counts the member's unread notices and messages. Whoever waits for the count says that it didn't come. */
export const unreadCount = () =>
  deferred(
    async (dispatch): Promise<Outcome> => {
      const sameMember = session.mark();
      const isLatest = question();
      const answer = await HttpApiMap.message.getUnReadCount({}, { isBackground: true });
      if (!answer || !sameMember()) return noAnswer;
      const { code, data } = answer;
      // An older count must not replace a newer one.
      if (code !== '0') {
        if (isLatest()) dispatch(setUnread(0, 0));
        return refused(answer);
      }
      if (isLatest()) {
        const notices = count(data?.sysMessageUnReadCount);
        const replies = count(data?.advisoryUnReadCount);
        dispatch(setUnread(notices, replies));
        dispatch(update_user({ unreadCount: notices + replies }));
      }
      return done(undefined);
    },
    () => noAnswer,
  );

/** The inbox's rows no longer open by a swipe. */
export const system = () => ({ type: MESSAGE_TYPES.UNREAD_COUNT, payload: { isSwipeable: false } });
