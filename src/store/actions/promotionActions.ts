/*
 * Builds the actions for the promotions: their lists, tabs and "new" marks, and the page of a
 * single one. Marks take one path: getBubbleData compares what is offered with what the device
 * remembers, setReadActivity notes an opening, and both hand the whole set of types to `show`,
 * which derives tabs and flag from it. The page goes its own way, guarded so that a slow answer
 * can't replace a page opened later. The functions that load lists give the answer back without
 * touching the store.
 */
import { HttpApiMap } from '@/api/HttpApiMap';
import type { ActivityMessage, Id } from '@/api/types';
import { recordsIn } from '@/core/http/read';
import type { CallCache, CallOptions } from '@/core/http/types';
import { t } from '@/core/i18n/i18n';
import { latestWins } from '@/core/latestWins';
import type { AppToast } from '@/core/overlay/AppToast';
import { PROMOTION_TYPES } from '../actionTypes';
import type { AppDispatch } from '../createReduxStore';
import { deferred, needed } from '../deferred';
import { done, noAnswer, type Outcome, refused } from '../outcome';
import type { MarkedActivity, MarkedActivityType, PromotionState, PromotionTab } from '../slices/promotion';
import { type MarkBook, markRead, newsOf, without, withoutNew } from './readMarks';

export const setInitDataFn = (fields: Partial<PromotionState>) => ({
  type: PROMOTION_TYPES.SET_INIT_DATA,
  payload: fields,
});
export const setInitItemDataFn = (html: string) => ({
  type: PROMOTION_TYPES.SET_INIT_ITEM_DATA,
  payload: html,
});
export const setInitItemById = (name: string) => ({
  type: PROMOTION_TYPES.SET_INIT_ITEM_BYID,
  payload: name,
});
export const setActivityFn = (types: MarkedActivityType[]) => ({
  type: PROMOTION_TYPES.SET_ACTIVITY_DATA,
  payload: types,
});
export const setApplyActivityFn = (activities: ActivityMessage[]) => ({
  type: PROMOTION_TYPES.SET_APPLYACTIVITY_DATA,
  payload: activities,
});
export const setGlobalIsNewFn = (flag: boolean) => ({
  type: PROMOTION_TYPES.SET_GLOBALISNEW,
  payload: flag,
});
export const setTabs = (tabs: PromotionTab[]) => ({ type: PROMOTION_TYPES.SET_TABS, payload: tabs });
export const setIsActivity = (flag: boolean) => ({ type: PROMOTION_TYPES.SET_ISACTIVITY, payload: flag });
export const setGlobalIsPoint = (flag: boolean) => ({ type: PROMOTION_TYPES.SET_POINT, payload: flag });
/**
 * The point shows as soon as the list has one entry; what the entries are doesn't matter.
 */
export const getPointBubbleDate = (list: unknown[]) => setGlobalIsPoint(list.length > 0);
export const setWebsocketUpdate = (flag: boolean) => ({ type: PROMOTION_TYPES.SET_UPDATE, payload: flag });
export const setCurrentTab = (index: number) => ({ type: PROMOTION_TYPES.SET_CURRENTTAB, payload: index });

export const setGlobalIsNew = setGlobalIsNewFn;

/**
 * Shared by all calls of promotionDetailData, as each new question has to make the earlier ones
 * outdated. One made within the call would know of no other.
 */
const detailQuestion = latestWins();

/** Loads a promotion's page. */
export const promotionDetailData = (
  toast: Pick<typeof AppToast, 'error'>,
  params: { searchId: Id },
  options?: CallOptions,
  cache?: CallCache,
) =>
  deferred(
    async (dispatch): Promise<Outcome> => {
      // Taken before the request goes out, so that the order of asking decides and not the order
      // of answering. If 1 is asked, then 2, and 1 answers last, its isLatest() is false and its
      // page is dropped.
      const isLatest = detailQuestion();
      const answer = await HttpApiMap.activity.getActivityById(params, options, cache);
      // The page that was opened since says what comes of it.
      if (!answer || !isLatest()) return noAnswer;
      // Outdated answers have left above, so a refusal for a page that the member has already
      // moved on from raises no toast.
      if (answer.code !== '0') {
        toast.error(answer.message || t('view.local.common.operatedFail'));
        return refused(answer);
      }
      // This `code` is the page's HTML, not the result code of the answer, hence the new name. A
      // missing name becomes an empty text, whereas a missing page is a failure.
      const { code: html, name = '' } = needed(answer.data);
      // A wide table scrolls within its wrapper instead of widening the page.
      const wrapped = needed(html)
        .replaceAll('<table', '<div class="table-wrapper"><table')
        .replaceAll('</table>', '</table></div>');
      // Reached with the page in hand, so text and name change together or not at all.
      dispatch(setInitItemDataFn(wrapped));
      dispatch(setInitItemById(name));
      return done(undefined);
    },
    () => noAnswer,
  );

/** Loads the promotions by type. A visitor's are asked for with "get". */
export const getActivityTypes =
  (method = 'post', options?: CallOptions, cache?: CallCache) =>
  () =>
    HttpApiMap.activity.getActivityTypes({}, options, method, cache);

/** Loads the promotions that the member can apply for now. */
export const getApplyActivityTypes = (options?: CallOptions, cache?: CallCache) => () =>
  HttpApiMap.activity.getApplyActivityTypes({}, options, cache);

/** The member has applied for a promotion: it leaves the list of those on offer. */
export const setAppliedActivity = (searchId: Id, activities: ActivityMessage[]) =>
  setApplyActivityFn(without(activities, searchId));

/**
 * The live rooms keep a book under other keys, so the same id in both places is marked separately.
 */
const BOOK: MarkBook = { seen: 'activity', read: 'userReadActivity' };

/** Puts the types into the store, with a mark on the tab of each that holds something new. */
function show(dispatch: AppDispatch, types: MarkedActivityType[]): void {
  // Tabs come out in the order of the types, one for each. A type holding one new and five opened
  // promotions gets a mark; an empty type gets none.
  const tabs = types.map(({ activityTypeName, activityList }) => ({
    title: activityTypeName,
    isNew: activityList.some(({ isNew }) => isNew),
  }));
  dispatch(setTabs(tabs));
  // Taken from the tabs rather than counted apart, so the overall mark shows exactly when a tab
  // has one.
  dispatch(setGlobalIsNewFn(tabs.some(({ isNew }) => isNew)));
  dispatch(setActivityFn(types));
}

/**
 * Applies a change to the list of each type and returns new objects, leaving those passed in,
 * which may be the store's own, untouched.
 */
const inEach = (types: MarkedActivityType[], change: (list: MarkedActivity[]) => MarkedActivity[]) =>
  types.map((type) => ({ ...type, activityList: change(recordsIn(type.activityList)) }));

/** Whether the site offers anything else now than what shows. */
export function hasOthers({ activityList }: PromotionState, offered: ActivityMessage[]): boolean {
  // The type without an activityKey is taken as the one that holds all promotions. Where there is
  // none, the comparison is with an empty list, so whatever is offered counts as different.
  const all = activityList.find(({ activityKey }) => !activityKey)?.activityList ?? [];
  // A changed updateTime is enough to differ: [[1,100],[2,100]] against [[1,200],[2,100]] gives
  // true. Names and other fields don't count.
  const marksOf = (list: ActivityMessage[]) => list.map(({ searchId, updateTime }) => [searchId, updateTime]);
  // Compared as text, so order matters, and so does the kind of value: the id 1 and the id '1' are
  // different here, unlike in readMarks.
  return JSON.stringify(marksOf(all)) !== JSON.stringify(marksOf(offered));
}

/** Marks the promotions that the member hasn't opened yet. A visitor sees no marks. */
export const getBubbleData = (
  isLogin: boolean,
  types: MarkedActivityType[],
  all: ActivityMessage[],
  site: string,
  member: string,
) =>
  deferred(
    async (dispatch) => {
      // Clears tabs, flag and list in one go, and leaves before newsOf, so the device's record of
      // what was offered isn't touched.
      if (!types.length) {
        show(dispatch, []);
        return;
      }
      // Asked once for the flat list of all promotions, not for each type, because newsOf also
      // stores that list as what was last offered. The function it returns then answers for each
      // activity without reading the cache again.
      const isNews = isLogin ? await newsOf(BOOK, all, site, member) : () => false;
      show(
        dispatch,
        inEach(types, (list) => list.map((activity) => ({ ...activity, isNew: isNews(activity) }))),
      );
    },
    () => undefined,
  );

/** The member has opened a promotion. */
export const setReadActivity = (
  searchId: Id,
  updateTime: Id,
  types: MarkedActivityType[],
  site: string,
  member: string,
) =>
  deferred(
    async (dispatch) => {
      // Leaves before the cache is read, so an empty id never gets into the marks.
      if (!searchId) return;
      // The time belongs to the mark: opening a promotion at 100 says nothing of its form at 200.
      const mark = { searchId, updateTime };
      await markRead(BOOK, mark, site, member);
      // Goes through all types, since a promotion can stand in several, and a mark left in one
      // would keep its tab and the overall flag lit.
      show(
        dispatch,
        inEach(types, (list) => withoutNew(list, mark)),
      );
    },
    () => undefined,
  );
