import type { NativeSiteConfig } from '@/platform/siteConfig';
import type { Fields } from '../http/types';
import type { LineParams } from '../line/types';
import type { MainRoutes } from '../navigation/routes';

/**
 * Everything the app keeps on the device, by key: a contract with every installed copy. Keys that begin
 * with "per_" survive the restart after a crash.
 */
export interface CacheKeys {
  /** Session id of the server. */
  sid: string;
  /** Another text for each sign-in, in whichever of a browser's tabs; `SidTool` reads and writes it. */
  per_lastSignIn: string;
  /** Session token; held in memory only. */
  userToken: string;
  /** The app's language, such as "zh-CN"; false when nothing could tell one. */
  lang: string | false;
  /** The line chosen last. */
  per_urlsCache: LineParams;
  /** Lines that answered the probe but not the site's data. */
  coreErrorLine: string[];
  sitesConfig: NativeSiteConfig & Fields;
  isIndexModal: unknown;
  isOpenLogin: string;
  mainIndex: Fields;
  carouse: unknown;
  announcement: unknown;
  apiSiteRoot: string;
  /** Whether sounds play; anything that reads as false is off. */
  voiceChecked: 'true' | 'false' | boolean;
  /** When the member last asked not to be told of a low balance again that day; see `dayMark`. */
  showTransferOneTimes: string;
  activity: ReadMark[];
  liveActivity: ReadMark[];
  /** Activities a member has opened: by site, then by member. */
  userReadActivity: Record<string, Record<string, ReadMark[]>>;
  userReadLiveActivity: Record<string, Record<string, ReadMark[]>>;
  /** The sports-information package's notes of what its host told it. */
  _host: unknown;
  _siteInfo: unknown;
  _lang: unknown;
  _themes: unknown;
  _isLogin: boolean;
  /** The line's https address, once a member has switched to it because game pages did not load. */
  domain: string;
  /** The phone's cookies; `platform/cookies` reads and writes it. */
  cookieJar: unknown;
  // From here to the gestures all belongs to `credentials`: nobody else reads or writes it.
  /** The member who signed in last. */
  username: string;
  /** Encrypted: what the sign-in page fills in and the start signs in with. */
  password: string;
  isRemPwd: boolean;
  /** Left by versions that kept every password on the device, remembered or not; removed at the start. */
  guestPassword: string;
  /** Wrong tries at the gesture lock so far, by member. */
  lockTries: Record<string, LockTries>;
  /** Encrypted: a member's gesture. Most stand under the bare user name. */
  [gesture: `gesture_${string}`]: string;
  /** Set for a moment: the lobby then shows the announcements for whoever has just signed in or signed up. */
  fromLogin: boolean;
  fromRegisterLogin: boolean;
  /** The last withdrawal was refused without a captcha: the next one begins with it. */
  WithdrawalCaptcha: boolean;
  /** Left by versions that kept the member's real name, which nothing read; removed at the start. */
  realName: string;
  /** Set to false once the member has a new password. */
  isOpenCaptcha: boolean;
  /** Who is in a game, or was when the app or their session ended: their money is still at the provider. */
  inGame: string[];
  /** The bottom tab pressed last. */
  routName: string;
  /** A lucky wheel is turning: the tip for what it brings waits until it has stopped. */
  rouletteLottery: boolean;
  /**
   * Red-packet reminders that were acted on, by member: when, under the activity's id, and the hours of the last
   * one.
   */
  _redPacketObj: Record<string, Record<string, number>>;
  /** The lobby's categories of games as they came last; the games lobby reads them too. */
  gameList: unknown[];
  /** The matches that the site recommended last, and the language that they are in. */
  matchList: { list: unknown[]; lang: string };
  /** The site's time zone, for the pages about money. */
  timezone: string;
  /** 1 once the lobby has shown: a promotion's page then finds the money tab by its place there. */
  savingPageFromPromotion: number;
  /** The promotion that the next promotion page opens on. */
  promotionItem: unknown;
  /** What the site said of its customer service when the lobby opened. */
  customUrl: unknown;
  /** "Not again today" for news after a sign-in and for adverts; `notToday` reads and writes them. */
  AnnounceShowOneTimes: number | '';
  AdShowOneTimes: number | '';
  /** "1" while the member has followed an advert and not closed the adverts since: they may show again. */
  showPop: '0' | '1';
  /** The member has closed the daily sign-in that came by itself. */
  signShow: boolean;
  /** When a guest last asked not to be warned again that day; see `dayMark`. */
  showOneTimes: string;
  /** Both false once the member has chosen between English and Hindi. */
  isSetLang: boolean;
  isFirstOpenApp: boolean;
  /** The language chosen by hand. */
  languageSelect: string;
  /** The member wants no balance shown, on any screen; `useHiddenMoney` reads and writes it. */
  isHiddenMoney: 'true' | 'false' | boolean;
  /** Whether gifts and rides move across live rooms. */
  giftEffectChecked: boolean;
  rideEffectChecked: boolean;
  /** The live room that the member left for a money page, which leads back there. */
  liveRoomData: object;
  /** Where a page that sends the member to pay in wants them back; "" once they have gone there. */
  depositToRoute: { tabIndex: number | string; routeName: keyof MainRoutes } | '';
  /** Left by versions that saved the store; removed at logout. */
  'persist:root': unknown;
  [image: `per_image_${string}`]: { data: string; version: string };
}

export interface LockTries {
  pattern: number;
  password: number;
  /** The member has run out of tries at the password, and has not passed the lock since. */
  isSpent?: boolean;
}

export interface ReadMark {
  searchId: number | string;
  updateTime: number | string;
}

/**
 * The same keys at run time, but for those that begin with "per_": a member may be called like one of them.
 * The compiler asks here for each new key.
 */
export const keyNames: Record<Exclude<keyof CacheKeys, `per_${string}` | `gesture_${string}`>, true> = {
  sid: true,
  userToken: true,
  lang: true,
  coreErrorLine: true,
  sitesConfig: true,
  isIndexModal: true,
  isOpenLogin: true,
  mainIndex: true,
  carouse: true,
  announcement: true,
  apiSiteRoot: true,
  voiceChecked: true,
  showTransferOneTimes: true,
  activity: true,
  liveActivity: true,
  userReadActivity: true,
  userReadLiveActivity: true,
  _host: true,
  _siteInfo: true,
  _lang: true,
  _themes: true,
  _isLogin: true,
  domain: true,
  cookieJar: true,
  username: true,
  password: true,
  isRemPwd: true,
  guestPassword: true,
  lockTries: true,
  fromLogin: true,
  fromRegisterLogin: true,
  WithdrawalCaptcha: true,
  realName: true,
  isOpenCaptcha: true,
  inGame: true,
  routName: true,
  rouletteLottery: true,
  _redPacketObj: true,
  gameList: true,
  matchList: true,
  timezone: true,
  savingPageFromPromotion: true,
  promotionItem: true,
  customUrl: true,
  AnnounceShowOneTimes: true,
  AdShowOneTimes: true,
  showPop: true,
  signShow: true,
  showOneTimes: true,
  isSetLang: true,
  isFirstOpenApp: true,
  languageSelect: true,
  isHiddenMoney: true,
  giftEffectChecked: true,
  rideEffectChecked: true,
  liveRoomData: true,
  depositToRoute: true,
  'persist:root': true,
};
