import type { ApiWalletRecord, Id } from '@/api/types';
import type { Fields } from '@/core/http/types';
import { APISDATA_UPDATE, ELECTRON_TYPES, USER_TYPES } from '../actionTypes';
import { createReducer, merge } from '../createReducer';

/** The provider and the set of games that the lobby shows. */
export interface GameSet {
  apiId: Id;
  name: string;
  cover: string;
  apiTypeId: Id;
  listType: string;
  parentApiType: Id;
}

export interface ElectronState {
  apiMap: Fields;
  selectedApi: Fields;
  /** The member's money at each game provider. */
  gameApis: ApiWalletRecord[];
  currentGameSet: GameSet;
}

const initialElectron: ElectronState = {
  apiMap: {},
  selectedApi: {},
  gameApis: [],
  currentGameSet: { apiId: '', name: '', cover: '', apiTypeId: '', listType: 'simple', parentApiType: '' },
};

export const electron = createReducer(initialElectron, {
  [ELECTRON_TYPES.UPDATE]: merge,
  [APISDATA_UPDATE.UPDATE]: (state, { payload }: { payload: ApiWalletRecord[] }) => ({
    ...state,
    gameApis: [...payload],
  }),
  // One member's money must not show to the next.
  [USER_TYPES.CLEAR]: (state) => ({ ...state, gameApis: [] }),
});
