/*
 * Builds the actions for the promotions of the live rooms and works out which of them carry a
 * "new" mark. Loading and opening both end in `show`, which puts the marked list and the overall
 * flag into the store together. What was opened is kept on the device through readMarks, so marks
 * survive a restart. The functions that ask the server hand its answer to the caller and leave the
 * store alone.
 */
import { HttpApiMap } from '@/api/HttpApiMap';
import type { ActivityMessage, Id } from '@/api/types';
import type { CallOptions, Fields } from '@/core/http/types';
import { LIVE_ACTIVITY_TYPES } from '../actionTypes';
import type { AppDispatch } from '../createReduxStore';
import { deferred } from '../deferred';
import type { MarkedActivity } from '../slices/promotion';
import { type MarkBook, markRead, newsOf, without, withoutNew } from './readMarks';

/** A room went on or off air; what the server pushed about it. */
export const setUpdateLiveList = (push: Fields) => ({
  type: LIVE_ACTIVITY_TYPES.SET_UPDATELIVELIST,
  payload: push,
});
export const setLiveActivityFn = (activities: MarkedActivity[]) => ({
  type: LIVE_ACTIVITY_TYPES.SET_LIVE_ACTIVITY_DATA,
  payload: activities,
});
export const setApplyLiveActivityFn = (activities: ActivityMessage[]) => ({
  type: LIVE_ACTIVITY_TYPES.SET_LIVE_APPLYACTIVITY_DATA,
  payload: activities,
});
export const setLiveActivityIsNewFn = (flag: boolean) => ({
  type: LIVE_ACTIVITY_TYPES.SET_LIVE_ACTIVITY_GLOBALISNEW,
  payload: flag,
});

export const getLiveActivityTypes = (options?: CallOptions) => () =>
  HttpApiMap.liveStream.getLiveActivityTypes({}, options);

export const getApplyLiveActivityTypes = (options?: CallOptions) => () =>
  HttpApiMap.liveStream.getLiveActivityCanApply({}, options);

/**
 * Matches by id alone, as text: applying for '1' takes off the entry with the number 1, whatever
 * its updateTime.
 */
export const setAppliedLiveActivity = (searchId: Id, activities: ActivityMessage[]) =>
  setApplyLiveActivityFn(without(activities, searchId));

/**
 * These keys differ from those of the ordinary promotions. With shared keys, opening promotion 1
 * there would clear the mark of a live one with the same id and time.
 */
const BOOK: MarkBook = { seen: 'liveActivity', read: 'userReadLiveActivity' };

/**
 * The flag is worked out from the very list that is stored, so the two can't disagree. An empty
 * list gives false.
 */
function show(dispatch: AppDispatch, activities: MarkedActivity[]): void {
  dispatch(setLiveActivityIsNewFn(activities.some(({ isNew }) => isNew)));
  dispatch(setLiveActivityFn(activities));
}

/** Marks the live rooms' promotions that the member hasn't opened yet. A visitor sees no marks. */
export const getLiveBubbleData = (
  isLogin: boolean,
  activities: MarkedActivity[],
  all: ActivityMessage[],
  site: string,
  member: string,
) =>
  deferred(
    async (dispatch) => {
      // For a visitor or an empty list newsOf isn't called, so the device's record of what was
      // last offered stays as it was. That record matters: while it is empty, newsOf ignores the
      // opened marks and calls everything new.
      const isNews = isLogin && activities.length ? await newsOf(BOOK, all, site, member) : () => false;
      show(
        dispatch,
        activities.map((activity) => ({ ...activity, isNew: isNews(activity) })),
      );
    },
    () => undefined,
  );

/** The member has opened a promotion of the live rooms. */
export const setReadLiveActivity = (
  searchId: Id,
  updateTime: Id,
  activities: MarkedActivity[],
  site: string,
  member: string,
) =>
  deferred(
    async (dispatch) => {
      // Without an id there is nothing to note, and the list in the store stays as it is.
      if (!searchId) return;
      const mark = { searchId, updateTime };
      await markRead(BOOK, mark, site, member);
      // `activities` must be the list as marked so far, since the result takes its place in the
      // store. With 1 and 2 both new, opening 1 leaves the mark on 2 and the flag true.
      show(dispatch, withoutNew(activities, mark));
    },
    () => undefined,
  );
