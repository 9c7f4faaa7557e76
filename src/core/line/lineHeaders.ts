import { getHost, LMSiteInfo } from './currentLine';

// Strict on purpose: of "http://1.2.3.4:80@elsewhere/" a looser reading takes the wrong part for the host.
const HOST = /^https?:\/\/([^/?#\\@:\s]+)(?::\d+)?(?:[/?#]|$)/i;

function hostIn(address: string): string | undefined {
  return HOST.exec(address)?.[1]?.toLowerCase();
}

/** Whether an address leads to the current line. */
export function isOnLine(address: string): boolean {
  const { currentIP, currentPreUrl } = LMSiteInfo();
  const host = hostIn(address);
  return host !== undefined && (host === currentIP.toLowerCase() || host === hostIn(currentPreUrl));
}

/**
 * The headers that a picture, file or web view at this address is asked with. Only the line learns the
 * site's signed host; any other server gets nothing of it.
 */
export function lineHeaders(address: string, useSigner = true): Record<string, string> {
  return isOnLine(address) ? { ...(getHost(useSigner) || {}) } : {};
}
