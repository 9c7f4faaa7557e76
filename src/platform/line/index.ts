import { settings } from '../settings';
import type { LineAddress, LineSources } from './types';

export type { LineAddress };

/** Where a line gives out its files: on its plain-http port, whatever scheme the line itself uses. */
export function fileBase({ currentIP, currentPort }: LineAddress): string {
  return `http://${currentIP}${[8787, 8989].includes(Number(currentPort)) ? ':8787' : ''}`;
}

/** Whom to ask for the site's lines. The data centre "T" has list hosts of its own, and no name service. */
export function lineSources(idc?: string): LineSources {
  if (idc === 'T') return { hosts: settings.lineListHostsT, httpDns: [] };
  return { hosts: settings.lineListHosts, httpDns: settings.httpDns };
}
