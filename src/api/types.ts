import type { ApiEnvelope, Fields } from '@/core/http/types';

/** Most calls answer an `ApiEnvelope`; some, such as a login, answer with this at the top level. */
export interface Outcome {
  success?: boolean;
  message?: string;
}

export interface LoginBody extends Outcome, Fields {
  /** The login form must pass a captcha. */
  isOpenCaptcha?: boolean;
  /** `token`: a further verification comes first; `import`: the account must be taken over; else texts per form field. */
  propMessages?: Record<string, string>;
}

/** Body, response headers and HTTP status. The header `usertoken` holds the session's token. */
export type LoginAnswer = [body: LoginBody, headers: Record<string, string>, status: number];

export type GuestLoginAnswer = [body: LoginBody, headers: Record<string, string>];

/** A feature switch. Only the number counts: the server means a text "1" as off. */
export interface Switch {
  open?: number;
}

/** The site's feature switches. */
export interface SwitchRecord {
  activityMenu?: Fields[];
  isShowSponsor?: unknown;
  mapSwitch?: { switch?: number; recommendSwitch?: string };
  vipFunctionSwitch?: Switch;
  signSwitch?: Switch;
  taskSwitch?: Switch;
  siteApiRelationSwitch?: Switch;
  appStartSoundSwitch?: Switch;
  guestModeSwitch?: Switch;
  loginShowQrCodeSwitch?: Switch;
  playerCenterPopupSwitch?: Switch;
  serviceTermsForcedShow?: Switch;
  serviceTermsShow?: Switch;
  infoHallSwitch?: Switch;
}

export type ActivityMsgData = ApiEnvelope<{
  data?: SwitchRecord;
  apiSiteRoot?: string;
  siteCategory?: string;
}>;

export interface SiteLanguage extends Fields {
  /** With an underscore, such as "zh_CN". */
  value: string;
}

export interface MainIndexData {
  language?: string;
  languageCurrent?: string;
  languages?: SiteLanguage[];
  currencySign?: string;
  currencyUnit?: string;
  currencyCode?: string;
  areaCodes?: Fields[];
  iconUrl?: string;
  logoUrl?: string;
  logoLoginUrl?: string;
  siteUrl?: string;
  siteDomainUrl?: string;
  esportsRecommendedParameter?: string;
  tutorial?: Fields;
  siteInfo?: Fields;
  siteContacts?: Fields[];
  timezone?: string;
  mobileTraffic?: string;
  mobileCustomCode?: string;
  mobileCustomSwitch?: boolean;
  customBalanceEnable?: boolean;
  isVipCustom?: boolean;
}

/** What a member must know before paying out. */
export interface WithdrawalInfo extends Fields {
  totalBalance?: number | string;
  rank?: { withdrawMinNum?: number; withdrawMaxNum?: number };
  token?: string;
  withdrawExplain?: string;
  withdrawAuditCompletion?: boolean;
}
