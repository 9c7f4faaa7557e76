import { CacheTool } from '@/core/cache/CacheTool';
import { appEvents } from '@/core/events';
import { i18n } from '@/core/i18n/i18n';
import type { CurrentLine } from '@/core/line/types';
import type { SignedHost } from '@/platform/hostSigner';
import type { BannerLists, InfoAnswer } from './request/records';

export interface InfoSettings {
  /** The headers that name the site to its line. */
  _host: Partial<SignedHost>;
  /** The host's line as it stood when it configured the package; nothing before that. */
  _siteInfo: CurrentLine | undefined;
  _themes: string;
  /** With a hyphen, such as "zh-CN". */
  _lang: string;
  _i18n: typeof i18n;
  _onHandleShowLogin: () => void;
  /** Ends the host's session; `done` tells when that is over. */
  _onHandleLoginOut: (code: string | number, done?: () => void) => void;
  /** The host's banners, by where they are shown; a host may have none. */
  _getBanner: (() => Promise<InfoAnswer<BannerLists> | undefined>) | undefined;
  /** Stands before every relative picture path; empty means the line's own pictures. */
  imgUrl: string;
  _isClient: boolean;
  /** The address of one of the package's own pictures; a common one is the same in every theme. */
  _onGetimgUrl: (name: string, common?: boolean) => string;
  isLogin: boolean;
  username: string;
}

/** What the host has told the package. Read it at each use: the host configures anew for every line. */
export const infoSettings: InfoSettings = {
  _host: {},
  _siteInfo: undefined,
  _themes: '',
  _lang: '',
  _i18n: i18n,
  _onHandleShowLogin: () => undefined,
  _onHandleLoginOut: () => undefined,
  _getBanner: undefined,
  imgUrl: '',
  _isClient: false,
  _onGetimgUrl: () => '',
  isLogin: false,
  username: '',
};

const setter =
  <Name extends '_host' | '_siteInfo' | '_lang' | '_themes'>(name: Name) =>
  (value: InfoSettings[Name]): void => {
    infoSettings[name] = value;
    void CacheTool.set(name, value);
  };

export const setHost = setter('_host');
export const setSiteInfo = setter('_siteInfo');
export const setLang = setter('_lang');
export const setThemes = setter('_themes');

const watchers = new Set<() => void>();

/** Tells when a member has signed in or out; the result ends that. */
export function onLoginChange(watcher: () => void): () => void {
  watchers.add(watcher);
  return () => void watchers.delete(watcher);
}

/** The host says so at every login and logout. */
export function setIsLogin(isLogin: boolean, username = ''): void {
  infoSettings.isLogin = isLogin;
  infoSettings.username = username;
  void CacheTool.set('_isLogin', isLogin);
  for (const watcher of watchers) watcher();
  if (isLogin) appEvents.emit('login_succ');
}
