import { CacheTool } from '@/core/cache/CacheTool';
import { appEvents } from '@/core/events';
import { i18n } from '@/core/i18n/i18n';
import type { CurrentLine } from '@/core/line/types';
import type { SignedHost } from '@/platform/hostSigner';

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

/** The host says so at every login and logout. */
export function setIsLogin(isLogin: boolean, username = ''): void {
  infoSettings.isLogin = isLogin;
  infoSettings.username = username;
  void CacheTool.set('_isLogin', isLogin);
  if (isLogin) appEvents.emit('login_succ');
}
