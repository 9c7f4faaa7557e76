import type { ApiEnvelope } from '@/core/http/types';
import { gameApi, mobileApi } from './apiPaths';
import type {
  ApiTypeEntry,
  GameEntry,
  GameUrlAnswer,
  ProviderQuery,
  RecommendMatch,
  TagCategory,
  TagGameGroups,
} from './gameTypes';
import { form, http, query, UNASKED } from './method';
import type { Id, LinkTarget, MainIndexData, Paging } from './types';

/** Where banners are shown: in the lobby, on the tips home, among the news, with the anchors. */
type BannerPlace = 'banner' | 'plazaDisclose' | 'plazaInfo' | 'plazaAnchorman';

/** The site's own data, its home page and its games. */
export const origin = {
  getIntoAppAd: query<ApiEnvelope<{ initAppAd?: string }>>(mobileApi.index.intoAppAd, UNASKED),
  getUpdate: query<ApiEnvelope<UpdateInfo>>(mobileApi.index.update),
  getMainIndex: query<ApiEnvelope<MainIndexData>>(mobileApi.index.mainIndex),
  getCarouse: query<ApiEnvelope<Partial<Record<BannerPlace, Banner[]>>>>(mobileApi.index.getCarouse),
  getAnnouncement: query<ApiEnvelope<{ announcement?: Announcement[] }>, { type?: string }>(
    mobileApi.index.getAnnouncement,
  ),
  getGameList: query<ApiEnvelope<ApiTypeEntry[]>>(gameApi.index.navGameList),
  getInitDict: query(mobileApi.index.getInitDict),
  getTimeZone: form(mobileApi.index.getTimeZone),
  getSportRecommended: query<ApiEnvelope<RecommendMatch[]>>(gameApi.index.sportRecommended),
  getEsportRecommended: query<ApiEnvelope<RecommendMatch[]>>(gameApi.index.esportRecommended),
  getCasinoGame: form<ApiEnvelope<CasinoGames>, CasinoQuery>(gameApi.index.getCasinoGame),
  getGameTag: form<ApiEnvelope<{ key: Id; value: string }[]>, ProviderQuery>(gameApi.index.getGameTag),
  getTagsGame: form(gameApi.index.getTagsGame),
  getTagCategoryGames: form<ApiEnvelope<TagCategory[]>>(gameApi.index.getTagCategoryGames),
  getTagGameGroupByApi: form<ApiEnvelope<TagGameGroups>>(gameApi.index.getTagGameGroupByApi),
  setAlwaysRequest: form(mobileApi.index.alwaysRequest),
  /**
   * The link is a path of the server's making: nothing goes behind it, and it may hold a query already. Asking for it
   * moves money to the game's provider.
   */
  getGameUrl: (link: string) =>
    http.ajaxGet<ApiEnvelope<GameUrlAnswer>>(link, {}, { isSuffix: false, once: true }),
  getLotteryTagsGame: query<ApiEnvelope<{ tagList?: { tagGame?: GameEntry[] }[] }[]>>(
    gameApi.index.getLotteryTagsGame,
  ),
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

export interface UpdateInfo {
  versionCode: Id;
  /** Older builds must update. */
  forceVersion: Id;
  appName?: string;
  versionName?: string;
  memo?: string;
  appUrl?: string;
}

export interface Banner extends LinkTarget {
  cover: string;
}

export interface Announcement {
  /** Plain in the general list; else Base64 in which "(&)" stands for "/". */
  content: string;
  publishTime?: number;
  /** Seconds until it closes by itself. */
  countdown?: number;
}

export interface CasinoQuery extends ProviderQuery, Paging {
  'search.name': string;
  tagId: Id;
}

export interface CasinoGames {
  casinoGames?: GameEntry[];
  page?: { totalCount?: number };
}
