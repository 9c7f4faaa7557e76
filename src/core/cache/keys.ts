import type { NativeSiteConfig } from '@/platform/siteConfig';
import type { Fields } from '../http/types';
import type { LineParams } from '../line/types';

/**
 * Everything the app keeps on the device, by key: a contract with every installed copy. Keys that begin
 * with "per_" survive the restart after a crash.
 */
export interface CacheKeys {
  /** Session id of the server. */
  sid: string;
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
  /** Left by versions that saved the store; removed at logout. */
  'persist:root': unknown;
  [image: `per_image_${string}`]: { data: string; version: string };
}

export interface ReadMark {
  searchId: number | string;
  updateTime: number | string;
}
