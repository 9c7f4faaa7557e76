import { i18n } from '@/core/i18n/i18n';
import { type InfoSettings, infoSettings } from './infoSettings';
import { Global, type InfoTransport, setGlobal } from './request/Global';

export interface InfoConfig {
  host: InfoSettings['_host'];
  siteInfo: NonNullable<InfoSettings['_siteInfo']>;
  themes: string;
  lang: string;
  goLogin: InfoSettings['_onHandleShowLogin'];
  loginOut: InfoSettings['_onHandleLoginOut'];
  /**
   * Carries every call of the package, so that the host's session, headers and answer handlers apply. Without one the
   * package asks in nobody's name.
   */
  httpServer?: InfoTransport;
  /** The host's banners. */
  getBanner?: InfoSettings['_getBanner'];
  i18n?: InfoSettings['_i18n'];
  imgUrl?: string;
  isClient?: boolean;
  baseUrl?: string;
  mock?: boolean;
  debug?: boolean;
}

const pictureIn =
  (theme: string): InfoSettings['_onGetimgUrl'] =>
  (name, common = false) =>
    `${infoSettings.imgUrl}/ftl/info/imgs/${common ? 'common' : theme}/webp/${name}.webp`;

/** Its code is left out of the start of hosts that lend their own. */
async function bringTransport(baseUrl: string): Promise<void> {
  const { ownTransport } = await import('./request/ownTransport');
  if (!Global.httpServer) setGlobal({ httpServer: ownTransport(baseUrl) });
}

/** Takes over the host's configuration; each call replaces the last one whole. */
export function setConfigInfo(config: InfoConfig): void {
  Object.assign(infoSettings, {
    _host: config.host,
    _siteInfo: config.siteInfo,
    _themes: config.themes,
    _lang: config.lang,
    _onHandleShowLogin: config.goLogin,
    _i18n: config.i18n ?? i18n,
    _onHandleLoginOut: config.loginOut,
    _getBanner: config.getBanner,
    imgUrl: config.imgUrl ?? '',
    _isClient: config.isClient ?? false,
    _onGetimgUrl: pictureIn(config.themes),
  } satisfies Partial<InfoSettings>);
  const { mock = false, baseUrl = '', lang, httpServer } = config;
  setGlobal({ mock, baseUrl, lang, httpServer });
  if (!httpServer) void bringTransport(baseUrl);
}
