import { ownListHosts } from '@/platform/line';
import { settings } from '@/platform/settings';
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
  const named = idc === 'T' ? settings.lineListHostsT : settings.lineListHosts;
  const hosts = named.length ? named : ownListHosts();
  const query = [
    ...(code ? [`code=${encodeURIComponent(code)}`] : []),
    ...(s ? [`s=${encodeURIComponent(s)}`] : []),
    'type=ips',
  ].join('&');
  return {
    result: {},
    localLines: {},
    aliDns: idc !== 'T' && isIntSite === 'false' ? settings.httpDns.map(dnsQuery) : [],
    backupDomain: hosts.map((host) => `${listAddress(host)}?${query}`),
  };
}
