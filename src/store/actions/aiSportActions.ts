/*
 * Builds plain actions for the AI sport state: each wraps its one argument in a payload under the
 * argument's own name, and nothing changes until the result is dispatched.
 */
import type { Fields } from '@/core/http/types';
import { AI_SPORT_TYPES } from '../actionTypes';

export const setSelectedBettingList = (selectedBettingList: unknown[]) => ({
  type: AI_SPORT_TYPES.SetSelectedBettingList,
  payload: { selectedBettingList },
});
export const setIsLinkup = (isLinkup: boolean) => ({
  type: AI_SPORT_TYPES.SetIsLinkup,
  payload: { isLinkup },
});
export const setCacheStreamRoomTop = (cacheStreamRoomTop: Fields) => ({
  type: AI_SPORT_TYPES.SetCacheStreamRoomTop,
  payload: { cacheStreamRoomTop },
});
