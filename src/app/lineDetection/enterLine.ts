import { CacheTool } from '@/core/cache/CacheTool';
import { configs } from '@/core/configs';
import { HttpCorvoService } from '@/core/http/HttpCorvoService';
import { LMSiteInfo, setCurrent } from '@/core/line/currentLine';
import type { LineParams } from '@/core/line/types';
import { navigation } from '@/core/navigation/navigation';
import { cookies } from '@/platform/cookies';
import { device } from '@/platform/device';
import { HostSigner } from '@/platform/hostSigner';
import type { NativeSiteConfig } from '@/platform/siteConfig';
import { errorHanding, successHanding } from '../responseHandlers';

/** The host's transport, which the sports-information package uses too. */
export const service = new HttpCorvoService();

/** A new line starts from a clean request core: nothing of the last one's host or signature remains. */
async function pointRequestsAt(
  addresses: { http: string; https?: string },
  host: string,
  isStarting: () => boolean,
): Promise<void> {
  service.setOptions({
    configs,
    history: { push: (route) => navigation.push(route as 'drawer') },
    successHandling: (input) => void successHanding(input),
    errorHandling: (input) => {
      // While the app starts, a line without an answer is news to nobody: the next one has its turn.
      if (input.err.response || !isStarting()) void errorHanding(input);
    },
    hostSigner: HostSigner,
  });
  await service.setBaseUrl(addresses, host);
}

/** Makes a found line the one that everything goes to. */
export async function enterLine(
  line: LineParams,
  site: NativeSiteConfig,
  isStarting = () => false,
): Promise<void> {
  const { ip, domain, port, httpPort, httpType = 'http', queue } = line;
  const fields = {
    currentPort: String(port),
    currentIP: ip,
    currentHost: domain,
    currentHttpType: httpType,
    currentPreUrl: `${httpType}://${ip}:${port}/`,
    currentHostUrl: `${httpType}://${domain}/`,
    currentHostQueue: queue,
  };
  setCurrent(fields, false);
  void CacheTool.set('sitesConfig', { ...site, ...fields });

  const http = `http://${ip}:${httpPort}/`;
  const addresses = httpType === 'https' ? { http, https: fields.currentPreUrl } : { http };
  const marker = { name: 'rn_token', value: device.uniqueId() };
  await cookies.set(marker, fields.currentPreUrl);
  if (addresses.https) void cookies.set(marker, http);
  await pointRequestsAt(addresses, domain, isStarting);
}

/** Debug mode takes the line it is told, or the build's own. */
export async function enterDebugLine(isStarting: () => boolean): Promise<void> {
  const line = LMSiteInfo();
  void CacheTool.set('sitesConfig', { ...line });
  await pointRequestsAt({ http: line.currentPreUrl }, line.currentHost, isStarting);
}
