import { HostSigner, type SignedHost } from '@/platform/hostSigner';
import { settings } from '@/platform/settings';
import { t } from '../i18n/i18n';
import { AppToast } from '../overlay/AppToast';
import { hostNameOf, RegTool } from '../tools/RegTool';
import type { CurrentLine } from './types';

/** Until a line is chosen this one stands in; debug mode goes on with it. */
let current: CurrentLine = {
  currentPort: '80',
  currentIP: settings.debugLineIp,
  currentHost: settings.debugLineHost,
  currentPreUrl: `http://${settings.debugLineIp}:80/`,
  currentHttpType: 'http',
};
let neverSign = true;

/** The server line in use and what the shell told about the site. Ask at each use: the start replaces it. */
export function LMSiteInfo(): CurrentLine {
  return current;
}

/** Lays the fields over the record. `unsigned` says whether requests go without a signed host from now on. */
export function setCurrent(fields: Partial<CurrentLine>, unsigned: boolean): void {
  current = { ...current, ...fields };
  neverSign = unsigned;
}

export function getCurrent<Name extends keyof CurrentLine>(name: Name): CurrentLine[Name] {
  return current[name];
}

/** The headers that tell the line which site is meant; false, with a toast, while no site is known. */
export function getHost(useSigner = true): SignedHost | false {
  const { currentHost, currentPreUrl } = current;
  if (!currentHost) {
    AppToast.error(t('view.local.error.502.errorToast'));
    return false;
  }
  if (neverSign || !useSigner) return { host: currentHost };
  if (RegTool.validIp(currentPreUrl)) return HostSigner.signature({ host: currentHost });
  return { host: hostNameOf(currentPreUrl) };
}
