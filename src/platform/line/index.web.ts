import type { LineAddress, LineSources } from './types';

export type { LineAddress };

/** A page served over https may show nothing from plain http: files come from where the calls go. */
export function fileBase({ currentPreUrl }: LineAddress): string {
  return currentPreUrl.replace(/\/$/, '');
}

/** The site that served the page alone: other hosts, which phones ask, refuse a browser. */
export function lineSources(_idc?: string): LineSources {
  return { hosts: [`${location.origin}/boss-api/app/line.html`], httpDns: [] };
}
