import type { Id } from './types';

/** A game, or a provider that stands among games. */
export interface GameEntry {
  apiId: number;
  apiTypeId: number;
  apiType?: number;
  gameId?: number;
  name: string;
  cover?: string;
  /** Server path that answers the game's address. */
  gameLink?: string;
  /** "1" landscape, "2" portrait, anything else as the phone is held. */
  mobileAdaptation?: string;
  activityCover?: string[];
  apiIcon?: string;
  /** The game converts the currency. */
  ratio?: boolean;
  isShowGameAmountModal?: boolean;
  gameList?: GameEntry[];
}

/** A provider within a category. */
export interface SiteApiEntry extends GameEntry {
  /** It has a list of games, which the games lobby shows. */
  loadGame?: boolean | number;
  level?: boolean;
  siteApis?: SiteApiEntry[];
}

/** A category: 1 live, 2 casino, 3 sports, 4 lottery, 5 cards, 8 blockchain, -1 fishing, -2 hot, -3 free try. */
export interface ApiTypeEntry {
  apiType: number;
  apiTypeName: string;
  cover?: string;
  selectCover?: string;
  /** The providers show as tabs of their own. */
  level?: boolean;
  siteApis?: SiteApiEntry[];
  gameList?: GameEntry[];
  siteGamesRecommend?: GameEntry[];
}

/** What a game's link answers: an address, a page that signs the member in, or why there is neither. */
export interface GameUrlAnswer {
  gameLink?: string;
  gameMsg?: string;
  openInApp?: boolean;
  loginType?: 'URL' | 'HTML';
  loginHtml?: string;
  /** The provider's own app. */
  additionalResult?: ThirdAppInfo;
}

export interface ThirdAppInfo {
  iosAppId?: string;
  iosDownloadItms?: string;
  androidAppId?: string;
  androidDownload?: string;
  token?: string;
  merchant?: string;
  agent?: string;
  extend?: string;
  url?: string;
}

export interface RecommendMatch extends Partial<GameEntry> {
  hostTeamLogo?: string;
  hostTeamName?: string;
  guestTeamLogo?: string;
  guestTeamName?: string;
  matchType?: string;
  startTime?: { date?: string; time?: string };
  customizeUrl?: string;
}

export interface TagCategory {
  tagName?: string;
  title?: string;
  tagData?: GameEntry[];
}

export interface TagGameGroups {
  games?: GameEntry[];
  /** By provider id. */
  gameActivity?: Record<string, { cover?: string; url?: string }>;
}

/** A game the member marked or played. */
export interface CollectedGame {
  id: number;
  name?: string;
  apiName?: string;
  apiTypeName?: string;
  apiId: number;
  apiTypeId: number;
  cover?: string;
  apiCover?: string;
  activityCover?: string[];
  apiIcon?: string;
  gameLink?: string;
  apiGameLink?: string;
  mobileAdaptation?: string;
  loginTime?: number;
  playCount?: number;
}

export interface ProviderQuery {
  'search.apiId': Id;
  'search.apiTypeId': Id;
  isTrial?: true;
}
