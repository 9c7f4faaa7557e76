import { lineSources } from '@/platform/line';
import type { NativeSiteConfig } from '@/platform/siteConfig';
import type { LineProbePlan } from './types';

/** A host name alone stands for the usual place of the list there; a full address is taken as it is. */
function listAddress(host: string): string {
  return /^https?:\/\//.test(host) ? host : `https://${host}:1344/boss-api/app/line.html`;
}

function dnsQuery(entry: string): string {
  const [server, account, host] = entry.split('/');
  return `http://${server}/${account}/d?host=${host}`;
}

/** Where this site's lines are to be found. */
export function buildLineProbePlan({ code, s, idc, isIntSite }: NativeSiteConfig): LineProbePlan {
  const { hosts, httpDns } = lineSources(idc);
  const query = [
    ...(code ? [`code=${encodeURIComponent(code)}`] : []),
    ...(s ? [`s=${encodeURIComponent(s)}`] : []),
    'type=ips',
  ].join('&');
  return {
    result: {},
    localLines: {},
    aliDns: isIntSite === 'false' ? httpDns.map(dnsQuery) : [],
    backupDomain: hosts.map((host) => `${listAddress(host)}?${query}`),
  };
}
