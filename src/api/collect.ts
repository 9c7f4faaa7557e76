import { gameApi } from './apiPaths';
import { form } from './method';

export const collect = {
  setUpdateGameCollect: form(gameApi.collect.updateGameCollect),
  getHasCollect: form(gameApi.collect.hasCollect),
  getMyCollectList: form(gameApi.collect.myCollectList),
  getMyRecentlyList: form(gameApi.collect.myRecentlyList),
  addScore: form(gameApi.collect.addScore),
};
