/*
 * Plain action objects for the drawers: one type carries a side as payload, the other three say
 * everything by type alone.
 */
import { DRAWER_INDEX_TYPES, DRAWER_TYPES } from '../actionTypes';

export const update_drawer = (side: string) => ({ type: DRAWER_TYPES.UPDATE, payload: side });

export const leftIndex = () => ({ type: DRAWER_INDEX_TYPES.CHANGE_INDEX_LEFT });
export const rightIndex = () => ({ type: DRAWER_INDEX_TYPES.CHANGE_INDEX_RIGHT });
export const overlayClick = () => ({ type: DRAWER_INDEX_TYPES.CHANGE_INDEX_OVERLAY });
