import { settings } from '../settings';
import type { LineAddress, LineSources } from './types';

export type { LineAddress };

/** Where a line gives out its files: on its plain-http port, whatever scheme the line itself uses. */
export function fileBase({ currentIP, currentPort }: LineAddress): string {
  return `http://${currentIP}${[8787, 8989].includes(Number(currentPort)) ? ':8787' : ''}`;
}

/** Whom to ask for the site's lines. The data centre "T" may have list hosts of its own, and has no name service. */
export function lineSources(idc?: string): LineSources {
  const { lineListHosts, lineListHostsT, httpDns } = settings;
  if (idc === 'T') return { hosts: lineListHostsT.length ? lineListHostsT : lineListHosts, httpDns: [] };
  return { hosts: lineListHosts, httpDns };
}
