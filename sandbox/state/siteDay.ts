import { currencies } from '../content/currencies.ts';
import type { SiteState } from './SiteState.ts';

const DAY = 86_400_000;

/** The number of the day on the site's own clock. */
export function siteDay({ settings }: SiteState): number {
  const [, sign, hours, minutes] = /([+-])(\d\d):(\d\d)$/.exec(currencies[settings.currency].timezone) ?? [];
  const offset = (Number(hours) * 60 + Number(minutes)) * 60_000;
  return Math.floor((Date.now() + (sign === '-' ? -offset : offset)) / DAY);
}
