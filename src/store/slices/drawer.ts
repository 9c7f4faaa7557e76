import { DRAWER_TYPES } from '../actionTypes';
import { createReducer } from '../createReducer';

export interface DrawerState {
  /** The side on which the drawer opens. */
  placement: string;
}

export const drawer = createReducer<DrawerState>({ placement: '' }, { [DRAWER_TYPES.UPDATE]: 'placement' });
