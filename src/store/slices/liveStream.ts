/*
 * Keeps the live rooms' promotions, the member's applications and the last pushed room change.
 * Most actions name the field they set; clearing the member is the exception, as it treats fields
 * differently.
 */
import type { ActivityMessage } from '@/api/types';
import type { Fields } from '@/core/http/types';
import { LIVE_ACTIVITY_TYPES, USER_TYPES } from '../actionTypes';
import { createReducer } from '../createReducer';
import { type MarkedActivity, unmarked } from './promotion';

/** The promotions of the live rooms. */
export interface LiveStreamState {
  /** What the server pushed last about a room that went on or off air. */
  isUpdateLiveList: Fields;
  liveActivityList: MarkedActivity[];
  liveActivityIsNew: boolean;
  applyLiveActivityList: ActivityMessage[];
}

const initialLiveStream: LiveStreamState = {
  isUpdateLiveList: {},
  liveActivityList: [],
  liveActivityIsNew: false,
  applyLiveActivityList: [],
};

export const liveStream = createReducer(initialLiveStream, {
  [LIVE_ACTIVITY_TYPES.SET_UPDATELIVELIST]: 'isUpdateLiveList',
  [LIVE_ACTIVITY_TYPES.SET_LIVE_ACTIVITY_DATA]: 'liveActivityList',
  [LIVE_ACTIVITY_TYPES.SET_LIVE_ACTIVITY_GLOBALISNEW]: 'liveActivityIsNew',
  [LIVE_ACTIVITY_TYPES.SET_LIVE_APPLYACTIVITY_DATA]: 'applyLiveActivityList',
  // The promotions stay, copied with their marks off: an entry with `isNew: true` comes out false.
  // Applications are emptied, while `isUpdateLiveList` is kept because it concerns rooms, not the
  // member.
  [USER_TYPES.CLEAR]: (state) => ({
    ...state,
    liveActivityList: unmarked(state.liveActivityList),
    liveActivityIsNew: false,
    applyLiveActivityList: [],
  }),
});
