/*
 * Keeps the inbox's unread counts and swipe setting; clearing the member restores both, so the
 * next one starts with zero counts and rows that swipe.
 */
import { MESSAGE_TYPES, USER_TYPES } from '../actionTypes';
import { createReducer, merge } from '../createReducer';

export interface MessageState {
  unread: { systemMessage: number; mineMessage: number; total: number };
  /** The inbox's rows can be swiped open. */
  isSwipeable: boolean;
}

const initialMessage: MessageState = {
  unread: { systemMessage: 0, mineMessage: 0, total: 0 },
  isSwipeable: true,
};

export const message = createReducer(initialMessage, {
  [MESSAGE_TYPES.UNREAD_COUNT]: merge,
  [USER_TYPES.CLEAR]: () => initialMessage,
});
