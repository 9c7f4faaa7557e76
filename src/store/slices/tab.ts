import { TAB_TYPES } from '../actionTypes';
import { createReducer } from '../createReducer';

/** Where the member is and was in the bottom tab bar. */
export interface TabState {
  lastTab: string;
  previousTab: string;
  /** The page that a tab opens on, by the tab's name. */
  redirectTab: Record<string, unknown>;
  lastTabIndex: number;
  previousTabIndex: number;
  /** The last change went to the right. */
  isTabRight: boolean;
  isFirstEnterService: boolean;
  /** -1: none. */
  homePageGameTabSelectedIndex: number;
}

const initialTab: TabState = {
  lastTab: 'homepage',
  previousTab: '',
  redirectTab: { saving: 0 },
  lastTabIndex: 0,
  previousTabIndex: 0,
  isTabRight: true,
  isFirstEnterService: false,
  homePageGameTabSelectedIndex: -1,
};

export const tab = createReducer(initialTab, {
  [TAB_TYPES.SET_TAB]: (state, { payload }: { payload: string }) => ({
    ...state,
    lastTab: payload,
    previousTab: state.lastTab,
  }),
  [TAB_TYPES.SET_TAB_INDEX]: (state, { payload }: { payload: number }) => ({
    ...state,
    lastTabIndex: payload,
    previousTabIndex: state.lastTabIndex,
    isTabRight: state.lastTabIndex < payload,
  }),
  [TAB_TYPES.JUMP_WITH_TAB]: 'redirectTab',
  [TAB_TYPES.IS_FIRST_SERVICE]: 'isFirstEnterService',
  [TAB_TYPES.SET_HOMEPAGE_GAMETAB_SELECTED_INDEX]: 'homePageGameTabSelectedIndex',
});
