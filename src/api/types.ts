import type { ApiEnvelope, Fields } from '@/core/http/types';
import type { ApiTypeEntry } from './gameTypes';

// Records that the store keeps or that several areas share. What one area alone answers stands beside its calls.

/** The server writes ids and sums now as numbers, now as texts. */
export type Id = number | string;
export type Amount = number | string;

/** Which page of a list to send. */
export interface Paging {
  'paging.pageNumber': Id;
  'paging.pageSize': Id;
}

/** What a few calls answer in place of an envelope. */
export interface Outcome {
  success?: boolean;
  message?: string;
}

export interface LoginBody extends Outcome, Fields {
  /** The next try must pass a captcha. */
  isOpenCaptcha?: boolean;
  /** `token`: the real name is checked first; `import`: the account must be taken over; `captcha`: why it was refused. */
  propMessages?: Record<string, string>;
  abnormal?: AbnormalLoginRecord;
  /** With a real-name check: the account, and a password for that one check. */
  username?: string;
  password?: string;
}

/** What is amiss with an account. `error` 401: no account is bound to this social sign-in yet. */
export interface AbnormalLoginRecord {
  abnormal?: unknown;
  realName?: unknown;
  token?: string;
  error?: number;
}

/** The response header `usertoken` holds the session's token. */
export type LoginAnswer = [body: LoginBody, headers: Record<string, string>, status: number];

export type GuestLoginAnswer = [body: LoginBody, headers: Record<string, string>];

/** A feature switch. Only numbers count: a text "1" is off. */
export interface Switch {
  open?: number;
}

export interface SwitchRecord {
  activityMenu?: ActivityMenuItem[];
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

/** The site's switches, as its members or its visitors see them. */
export type ActivityMsgData = ApiEnvelope<{
  data?: SwitchRecord;
  apiSiteRoot?: string;
  siteCategory?: string;
}>;

/** A kind of member offer: 3 gift packs, 4 lucky wheel, 5 limited-time task, 6 bind bonus, 7 tasks. */
export interface ActivityMenuItem {
  type: number;
  name?: string;
  status?: boolean;
}

export interface SiteLanguage {
  /** With an underscore, such as "zh_CN". */
  value: string;
  label?: string;
  icon?: string;
}

export interface AreaCode {
  /** With its plus sign, such as "+84". */
  phoneAreaCode: string;
  name: string;
  /** Names the flag. */
  code: string;
}

/** Where a banner or advert leads. */
export interface LinkTarget {
  link_target?: 'activity' | 'deposit' | (string & {});
  link_target_type?: string;
  link_target_id?: Id;
  link?: string;
}

export interface AdvertItem extends LinkTarget {
  id: Id;
  name?: string;
  /** "1" shows `cover`, anything else the HTML text `content`. */
  content_type?: string;
  cover?: string;
  content?: string;
  openTransparent?: boolean;
  start_time?: number | string;
}

export interface MainIndexData {
  language?: string;
  languageCurrent?: string;
  languages?: SiteLanguage[];
  currencySign?: string;
  currencyUnit?: string;
  currencyCode?: string;
  areaCodes?: AreaCode[];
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
  phoneDialog?: AdvertItem[];
  siteApiRelation?: ApiTypeEntry[];
}

export interface BankOption {
  value: string;
  text: string;
  type?: string;
}

export interface BoundBankCard {
  realName?: string;
  bankName?: string;
  bankcardNumber?: string;
  bankcardNumName?: string;
  bankUrl?: string;
  bankAccount?: string;
  bankDeposit?: string;
  bankId?: string;
  ifscCode?: string;
  upiCode?: string;
  idType?: string;
  idCard?: string;
  email?: string;
  digiccyProtocol?: string;
}

/** A way to pay out: "bank", "pix", or a coin's or wallet's code. */
export interface BankCardEntry {
  code: string;
  name: string;
  type?: string;
  /** Missing while no account is bound. */
  bankCardInfo?: BoundBankCard | null;
  bankPattern?: {
    pattern?: string;
    protocols?: string[];
    i18n?: string;
    patternNotEmptyI18?: string;
    protocolI18?: string;
  };
  idCardsPattern?: { code: string; trans?: string; remark?: string; i18n?: string }[];
  pixPattern?: { code: string; pattern?: string; i18n?: string }[];
  bankCardScale?: number;
  logUrl?: string;
}

/** The member's own fields. More may come; the store keeps them all. */
export interface MemberFields extends Fields {
  username?: string;
  nickname?: string | false;
  realName?: string;
  realname?: string;
  guestPlayer?: boolean;
  hasBank?: boolean;
  hasBit?: boolean;
  hasPhone?: boolean;
  hasPermissionPwd?: boolean;
  isBit?: boolean;
  isCash?: boolean;
  isSafePassword?: boolean;
  canWithdrawal?: boolean;
  phone?: string;
  phoneAreaCode?: string;
  avatarUrl?: string;
  lastLoginTime?: number | string;
  loginTime?: number | string;
  bankcard?: BoundBankCard;
  btc?: { btcNumber?: string } | null;
  digiccy?: { hasWithDraw?: boolean };
}

export interface MemberRecord extends Fields {
  user?: MemberFields;
  bankCards?: BankCardEntry[];
  bankcard?: BoundBankCard;
  bankList?: BankOption[];
  IntegratedBankList?: BankOption[];
  IsWithdrawIntegration?: boolean;
  IsWithdrawIntegrationBinded?: boolean;
  IsBankDepositHidden?: boolean;
  isOpen?: boolean;
  isSign?: boolean;
  isThirdPartyLogin?: boolean;
  isFirstRecharge?: boolean;
  isNewRegister?: boolean;
  isShowAbout?: boolean;
  changePhoneSwitch?: boolean;
  verificationName?: boolean;
  vipEquitySwitch?: boolean;
  vipGrad?: string;
  vipGradCode?: string;
  totalDeposit?: number;
  /** 1 = real-time rake-back is on for this member. */
  realTimeRakebackSwitch?: number | string;
  currencyCode?: string;
  /** Such as "GMT+08:00". */
  timezone?: string;
  /** How many decimals a coin's sums may have, by coin code. */
  digiccyAmountScale?: Record<string, number>;
  thirdPartyLoginParam?: { bindType: string; bindValue: string }[];
}

/** One game provider's share of the member's money. */
export interface ApiWalletRecord {
  apiId: Id;
  apiName: string;
  balance?: Amount;
  /** Why the provider can't be reached right now. */
  status?: string;
  disabled?: boolean;
}

export interface UserAssets {
  apis?: ApiWalletRecord[];
  assets: Amount;
  balance: Amount;
}

/** Sums under way, beside the answer's code instead of in its data. */
export interface HandlingFunds extends ApiEnvelope {
  transferSum?: string;
  withdrawSum?: string;
}

/** Betting that is still missing before the money may go, and what paying out earlier would cost. */
export interface AuditAlertData {
  depositEffNeed?: Amount;
  depositSum?: Amount;
  favorableEffNeed?: Amount;
  favorableSum?: Amount;
}

export interface WithdrawalInfo extends AuditAlertData, Fields {
  totalBalance?: Amount;
  rank?: { withdrawMinNum?: number; withdrawMaxNum?: number };
  /** Goes back with the next submission. */
  token?: string;
  /** HTML. */
  withdrawExplain?: string;
  withdrawAuditCompletion?: boolean;
}

export interface UnreadCount {
  sysMessageUnReadCount?: Id;
  advisoryUnReadCount?: Id;
}

export interface ActivityMessage {
  searchId: Id;
  /** When the promotion was last changed. */
  updateTime: Id;
  name?: string;
  /** The kind of promotion, such as "deposit_send". */
  code?: string;
  activityCode?: string;
  status?: 'processing' | 'finished' | 'notStarted' | (string & {});
  photo?: string;
  horizontalPhoto?: string;
}

export interface ActivityType {
  activityKey: string;
  activityTypeName: string;
  activityList: ActivityMessage[];
}
