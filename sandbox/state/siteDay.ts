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
export const siteDay = (state: SiteState, at = Date.now()): number =>
  Math.floor((at + siteOffset(state)) / DAY);

/** What that clock shows, such as "2026-12-23 08:30:00": so the site writes some of its dates. */
export const siteTime = (state: SiteState, at = Date.now()): string =>
  new Date(at + siteOffset(state)).toISOString().slice(0, 19).replace('T', ' ');

/** When that day begins. */
export const startOfDay = (state: SiteState, day: number): number => day * DAY - siteOffset(state);

/** For what comes anew each week or month: when the running one began and the next begins, as days of the site. */
export function siteSpan(state: SiteState, span: 'day' | 'week' | 'month'): [first: number, next: number] {
  const today = siteDay(state);
  if (span === 'day') return [today, today + 1];
  if (span === 'week') {
    // The first day of all was a Thursday.
    const monday = today - ((today + 3) % 7);
    return [monday, monday + 7];
  }
  const date = new Date(today * DAY);
  const first = (monthsOn: number) => Date.UTC(date.getUTCFullYear(), date.getUTCMonth() + monthsOn) / DAY;
  return [first(0), first(1)];
}
