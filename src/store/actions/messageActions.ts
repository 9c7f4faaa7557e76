import { HttpApiMap } from '@/api/HttpApiMap';
import type { Id } from '@/api/types';
import { latestWins } from '@/core/latestWins';
import { session } from '@/core/session';
import { MESSAGE_TYPES } from '../actionTypes';
import { deferred } from '../deferred';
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

/** Counts the member's unread notices and messages. Resolves to the answer, to false when none came. */
export const unreadCount = () =>
  deferred(
    async (dispatch) => {
      const sameMember = session.mark();
      const isLatest = question();
      const answer = await HttpApiMap.message.getUnReadCount();
      if (!answer || !sameMember()) return false;
      const { code, data, message } = answer;
      // An older count must not replace a newer one; whoever asked still gets their answer.
      if (!isLatest()) return { code, data, message };
      if (code === '0') {
        const notices = count(data?.sysMessageUnReadCount);
        const replies = count(data?.advisoryUnReadCount);
        dispatch(setUnread(notices, replies));
        dispatch(update_user({ unreadCount: notices + replies }));
      } else {
        dispatch(setUnread(0, 0));
      }
      return { code, data, message };
    },
    () => undefined,
  );

/** The inbox's rows no longer open by a swipe. */
export const system = () => ({ type: MESSAGE_TYPES.UNREAD_COUNT, payload: { isSwipeable: false } });
