import type { ActivityMenuItem, AreaCode, SiteLanguage } from '@/api/types';
import type { Fields } from '@/core/http/types';
import { CONFIG_TYPES, USER_TYPES } from '../actionTypes';
import { createReducer, merge } from '../createReducer';

/** The site's settings, and which of its features show. */
export interface SiteConfig {
  currencySign: string;
  currencyUnit: string;
  currencyCode: string;
  /** How sums look, such as "￥0,000.00"; missing until the site's main index has come. */
  _formatmoney?: string;
  _formatprecision?: number;
  areaCodes: AreaCode[];
  languages: SiteLanguage[];
  /** The app's language with a hyphen, such as "zh-CN"; "" until the site has told it. */
  lang: string;
  /** The site speaks more than Simplified Chinese. */
  global: boolean;
  /** The member's while one is here, else the site's. */
  timezone: string;
  siteTimezone: string;
  iconUrl: string;
  logoUrl: string;
  logoLoginUrl: string;
  siteUrl: string;
  siteDomainUrl: string;
  /** "sport" for a sports site. */
  siteCategory: string;
  siteContacts: Fields[];
  siteInfo?: Fields;
  tutorial: Fields;
  matchParam: string;
  mobileTraffic?: string;
  mobileCustomCode?: string;
  mobileCustomSwitch?: boolean;
  customerFloats: unknown[];
  loginAnnouncement: unknown[];
  registerAnnouncement: unknown[];
  /** Games that convert the currency ask for an amount before they open. */
  customBalanceEnable?: boolean;
  isVipCustom: boolean;
  /** The site's switches have come. */
  initialized: boolean;
  activityMenu: ActivityMenuItem[];
  showVip: boolean;
  showShare: boolean;
  /** The referral programme takes the place of share-a-friend. */
  showPromote: boolean;
  promotionVersion: string;
  showAwardRule?: boolean;
  showReward: boolean;
  showDividend: boolean;
  showCheckIn: boolean;
  showMission: boolean;
  showSponsor: unknown;
  /** The game categories come from the main index. */
  useOlderApi: boolean;
  openSound: boolean;
  openGuest: boolean;
  showRebate: boolean;
  showAbout: boolean;
  showQrCode?: boolean;
  pcenterClientPopup?: boolean;
  serviceTermsForcedShow: boolean;
  serviceTermsShow: boolean;
  /** The info tab and the sports-information pages. */
  showSquare?: boolean;
}

const initialConfig: SiteConfig = {
  currencySign: '',
  currencyUnit: '',
  currencyCode: '',
  areaCodes: [],
  languages: [],
  lang: '',
  global: false,
  timezone: '',
  siteTimezone: '',
  iconUrl: '',
  logoUrl: '',
  logoLoginUrl: '',
  siteUrl: '',
  siteDomainUrl: '',
  siteCategory: '',
  siteContacts: [],
  tutorial: {},
  matchParam: '',
  customerFloats: [],
  loginAnnouncement: [],
  registerAnnouncement: [],
  isVipCustom: false,
  initialized: false,
  activityMenu: [],
  showVip: false,
  showShare: false,
  showPromote: false,
  promotionVersion: 'v1',
  showReward: false,
  showDividend: false,
  showCheckIn: false,
  showMission: false,
  showSponsor: false,
  useOlderApi: false,
  openSound: false,
  openGuest: false,
  showRebate: false,
  showAbout: false,
  serviceTermsForcedShow: false,
  serviceTermsShow: false,
};

export const config = createReducer(initialConfig, {
  [CONFIG_TYPES.UPDATE]: merge,
  [USER_TYPES.CLEAR]: (state) => ({ ...state, timezone: state.siteTimezone }),
});
