/*
 * Keeps the bets chosen on the panel and two settings beside them. Its three actions share the
 * `merge` handler, and none of the handlers answers `USER_TYPES.CLEAR`.
 */
import type { Fields } from '@/core/http/types';
import { AI_SPORT_TYPES } from '../actionTypes';
import { createReducer, merge } from '../createReducer';

/** What the member has put together on the sports-betting panel. */
export interface AiSportState {
  selectedBettingList: unknown[];
  isLinkup: boolean;
  cacheStreamRoomTop: Fields;
}

export const aiSport = createReducer<AiSportState>(
  { selectedBettingList: [], isLinkup: false, cacheStreamRoomTop: {} },
  {
    [AI_SPORT_TYPES.SetSelectedBettingList]: merge,
    [AI_SPORT_TYPES.SetIsLinkup]: merge,
    [AI_SPORT_TYPES.SetCacheStreamRoomTop]: merge,
  },
);
