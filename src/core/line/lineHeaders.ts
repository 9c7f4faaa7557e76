import { hostOf } from '@/platform/hostOf';
import { getHost, LMSiteInfo } from './currentLine';

/** Whether an address leads to the current line. */
export function isOnLine(address: string): boolean {
  const { currentIP, currentPreUrl } = LMSiteInfo();
  const host = hostOf(address);
  return host !== undefined && (host === currentIP.toLowerCase() || host === hostOf(currentPreUrl));
}

/**
 * The headers that a picture, file or web view at this address is asked with. Only the line learns the
 * site's signed host; any other server gets nothing of it.
 */
export function lineHeaders(address: string, useSigner = true): Record<string, string> {
  return isOnLine(address) ? { ...(getHost(useSigner) || {}) } : {};
}
