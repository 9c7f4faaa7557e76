/*
 * Builds the plain actions for the tab state; nothing changes until a caller dispatches what they
 * return.
 */
import { TAB_TYPES } from '../actionTypes';

export const setTabBar = (name: string) => ({ type: TAB_TYPES.SET_TAB, payload: name });
/** Tells a tab what to open on: `jumpWithTab('saving', 1)`. */
export const jumpWithTab = (name: string, value: unknown) => ({
  type: TAB_TYPES.JUMP_WITH_TAB,
  payload: { [name]: value },
});
export const setTabBarIndex = (index: number) => ({ type: TAB_TYPES.SET_TAB_INDEX, payload: index });
export const setIsFirstService = (flag: boolean) => ({ type: TAB_TYPES.IS_FIRST_SERVICE, payload: flag });

/**
 * Second names for the very same functions, so a change to either creator reaches both.
 */
export const setTabBarFn = setTabBar;
export const jumpWithTabFn = jumpWithTab;
