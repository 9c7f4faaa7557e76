import { MESSAGE_TYPES } from '../actionTypes';
import { createReducer, merge } from '../createReducer';

export interface MessageState {
  unread: { systemMessage: number; mineMessage: number; total: number };
  /** The inbox's rows can be swiped open. */
  isSwipeable: boolean;
}

export const message = createReducer<MessageState>(
  { unread: { systemMessage: 0, mineMessage: 0, total: 0 }, isSwipeable: true },
  { [MESSAGE_TYPES.UNREAD_COUNT]: merge },
);
