import type { ActivityMessage, ActivityType } from '@/api/types';
import { PROMOTION_TYPES, USER_TYPES } from '../actionTypes';
import { createReducer, merge } from '../createReducer';

/** A promotion, marked while the member hasn't opened its present form. */
export interface MarkedActivity extends ActivityMessage {
  isNew?: boolean;
}

export interface MarkedActivityType extends ActivityType {
  activityList: MarkedActivity[];
}

export interface PromotionTab {
  title: string;
  isNew: boolean;
}

export interface PromotionState {
  tabs: PromotionTab[];
  promotionDataArr: unknown[];
  /** The promotion shown in detail: its page, and the name that goes with it. */
  detailsHtml: string;
  detailsById: string;
  activityList: MarkedActivityType[];
  applyActivityList: ActivityMessage[];
  globalIsNew: boolean;
  /** The dot on the member tab. */
  globalIsPoint: boolean;
  /** The open promotion tab offers to reload. */
  showUpdate: boolean;
  /** The server has changed its promotions. */
  isActivity: boolean;
  currentTab: number;
}

const initialPromotion: PromotionState = {
  tabs: [],
  promotionDataArr: [],
  detailsHtml: '',
  detailsById: '',
  activityList: [],
  applyActivityList: [],
  globalIsNew: false,
  globalIsPoint: false,
  showUpdate: false,
  isActivity: false,
  currentTab: 0,
};

/** The site's promotions outlast a member's stay; what that member had yet to open doesn't. */
export const unmarked = <Entry extends { isNew?: boolean }>(entries: Entry[]) =>
  entries.map((entry) => ({ ...entry, isNew: false }));

export const promotion = createReducer(initialPromotion, {
  [PROMOTION_TYPES.SET_INIT_DATA]: merge,
  [PROMOTION_TYPES.SET_INIT_ITEM_DATA]: 'detailsHtml',
  [PROMOTION_TYPES.SET_INIT_ITEM_BYID]: 'detailsById',
  [PROMOTION_TYPES.SET_ACTIVITY_DATA]: 'activityList',
  [PROMOTION_TYPES.SET_APPLYACTIVITY_DATA]: 'applyActivityList',
  [PROMOTION_TYPES.SET_GLOBALISNEW]: 'globalIsNew',
  [PROMOTION_TYPES.SET_TABS]: 'tabs',
  [PROMOTION_TYPES.SET_UPDATE]: 'showUpdate',
  [PROMOTION_TYPES.SET_POINT]: 'globalIsPoint',
  [PROMOTION_TYPES.SET_ISACTIVITY]: 'isActivity',
  [PROMOTION_TYPES.SET_CURRENTTAB]: 'currentTab',
  [USER_TYPES.CLEAR]: (state) => ({
    ...state,
    tabs: unmarked(state.tabs),
    activityList: state.activityList.map((type) => ({ ...type, activityList: unmarked(type.activityList) })),
    globalIsPoint: false,
    globalIsNew: false,
    applyActivityList: [],
  }),
});
