import type { ApiEnvelope } from '@/core/http/types';
import { gameApi, mobileApi } from './apiPaths';
import { form, http, query } from './method';
import type { MainIndexData } from './types';

export const origin = {
  getIntoAppAd: () => http.ajaxGet(mobileApi.index.intoAppAd),
  getUpdate: query(mobileApi.index.update),
  getMainIndex: query<ApiEnvelope<MainIndexData>>(mobileApi.index.mainIndex),
  getCarouse: query(mobileApi.index.getCarouse),
  getAnnouncement: query(mobileApi.index.getAnnouncement),
  getGameList: query(gameApi.index.navGameList),
  getInitDict: query(mobileApi.index.getInitDict),
  getTimeZone: form(mobileApi.index.getTimeZone),
  getSportRecommended: query(gameApi.index.sportRecommended),
  getEsportRecommended: query(gameApi.index.esportRecommended),
  getCasinoGame: form(gameApi.index.getCasinoGame),
  getGameTag: form(gameApi.index.getGameTag),
  getTagsGame: form(gameApi.index.getTagsGame),
  getTagCategoryGames: form(gameApi.index.getTagCategoryGames),
  getTagGameGroupByApi: form(gameApi.index.getTagGameGroupByApi),
  setAlwaysRequest: form(mobileApi.index.alwaysRequest),
  /** The link is a path of its own making: no ".html" behind it, and it may hold a query already. */
  getGameUrl: (link: string) => http.ajaxGet(link, {}, { isSuffix: false }),
  getLotteryTagsGame: query(gameApi.index.getLotteryTagsGame),
  getDocument: query(mobileApi.index.document),
  apiProvider: query(gameApi.index.apiProvider),
  thirdGameLogin: query(gameApi.index.thirdGameLogin),
  getSponsors: query(mobileApi.mine.getSponsors),
  getLatestBets: query(gameApi.index.getLatestBets),
  getSearchGameListByName: query(gameApi.index.searchGameListByName),
  getLatestBetsV2: query(gameApi.index.getLatestBetsV2),
  getCommunity: query(mobileApi.index.getCommunity),
  getUserEventTrackingId: () => http.ajaxGet(mobileApi.index.getUserEventTrackingId),
};
