import type { LineAddress } from './types';

export type { LineAddress };

/** Where a line gives out its files: on its plain-http port, whatever scheme the line itself uses. */
export function fileBase({ currentIP, currentPort }: LineAddress): string {
  return `http://${currentIP}${[8787, 8989].includes(Number(currentPort)) ? ':8787' : ''}`;
}

/** Hosts that hold the list of lines when the build names none: a phone knows of no other. */
export const ownListHosts = (): string[] => [];
