import { currencies } from '../content/currencies.ts';
import type { SiteState } from './SiteState.ts';

const DAY = 86_400_000;

/** The milliseconds that the site's own clock is ahead of UTC. */
export function siteOffset({ settings }: SiteState): number {
  const [, sign, hours, minutes] = /([+-])(\d\d):(\d\d)$/.exec(currencies[settings.currency].timezone) ?? [];
  const offset = (Number(hours) * 60 + Number(minutes)) * 60_000;
  return sign === '-' ? -offset : offset;
}

/** The number of the day on that clock. */
export const siteDay = (state: SiteState): number => Math.floor((Date.now() + siteOffset(state)) / DAY);
