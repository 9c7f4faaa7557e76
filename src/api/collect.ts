/*
 * Reads and changes a member's marked games and reads the recently played ones, all by form.
 * Asking and changing share `CollectParams`, so both name a game by the same three ids.
 */
import type { ApiEnvelope } from '@/core/http/types';
import { gameApi } from './apiPaths';
import type { CollectedGame } from './gameTypes';
import { form } from './method';
import type { Id } from './types';

/** The games a member marked, and those played last. */
export const collect = {
  setUpdateGameCollect: form<ApiEnvelope, CollectParams>(gameApi.collect.updateGameCollect),
  getHasCollect: form<ApiEnvelope<boolean>, CollectParams>(gameApi.collect.hasCollect),
  getMyCollectList: form<ApiEnvelope<CollectedGame[]>>(gameApi.collect.myCollectList),
  getMyRecentlyList: form<ApiEnvelope<CollectedGame[]>, { sort?: 'loginTime' | 'playCount' }>(
    gameApi.collect.myRecentlyList,
  ),
  addScore: form(gameApi.collect.addScore),
};

/**
 * The dots belong to the field names; a nested `search` object would not fit this type.
 */
export interface CollectParams {
  'search.gameId': Id;
  'search.apiId': Id;
  'search.apiTypeId': Id;
  /** 1 asks or adds, 0 removes. */
  inGameCollect?: 0 | 1;
}
