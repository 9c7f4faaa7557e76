/*
 * Holds site-wide content such as announcements and the maintenance notice, changed through one
 * merging action.
 */
import type { Fields } from '@/core/http/types';
import { BASE_TYPES } from '../actionTypes';
import { createReducer, merge } from '../createReducer';

/** What the site tells all its pages; only `updateBase` writes it. */
export interface BaseData {
  siteApiRelation: unknown[];
  announcement: unknown[];
  /**
   * Absent from the initial state, so readers must allow for undefined until an update brings it.
   */
  document?: Fields;
  phoneDialog: unknown[];
  multiTitle: string;
  helpFirstTypeData: unknown[];
  isMaintain: {
    maintainStartTime: string;
    maintainEndTime: string;
    name: string;
    privateContent: string;
    visible: boolean;
  };
}

/**
 * `isMaintain` is complete from the start, so `isMaintain.visible` can be read before any update.
 */
const initialBaseData: BaseData = {
  siteApiRelation: [],
  announcement: [],
  phoneDialog: [],
  multiTitle: '',
  helpFirstTypeData: [],
  isMaintain: {
    maintainStartTime: '',
    maintainEndTime: '',
    name: '',
    privateContent: '',
    visible: false,
  },
};

export const baseData = createReducer(initialBaseData, { [BASE_TYPES.UPDATE]: merge });
