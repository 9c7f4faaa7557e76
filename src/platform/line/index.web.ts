import type { LineAddress } from './types';

export type { LineAddress };

/** A page served over https may show nothing from plain http: files come from where the calls go. */
export function fileBase({ currentPreUrl }: LineAddress): string {
  return currentPreUrl.replace(/\/$/, '');
}

/** Hosts that hold the list of lines when the build names none: the site that served the page. */
export const ownListHosts = (): string[] => [`${location.origin}/boss-api/app/line.html`];
