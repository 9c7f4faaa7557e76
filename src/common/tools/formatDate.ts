import { dayOf, dayText, siteTime, type Zone, zoneOffset } from '@/core/siteClock';

/** Milliseconds, a date, or a text the server sends: milliseconds, or a day and perhaps a time in UTC. */
type Moment = number | string | Date | null | undefined;

const DAY = 86_400_000;
const DAY_AND_TIME = /^(\d{4}-\d\d-\d\d) (\d\d:\d\d(?::\d\d)?)$/;

function momentOf(value: Moment): number {
  if (value === null || value === undefined || value === '') return Number.NaN;
  if (typeof value !== 'string' || /^-?\d+$/.test(value)) return Number(value);
  return Date.parse(value.replace(DAY_AND_TIME, '$1T$2Z'));
}

/** The day and the time that clocks in the zone show. */
function siteTexts(time: Moment, zone: string, separator: string): [day: string, time: string] | undefined {
  const site = new Date(momentOf(time) + zoneOffset(zone) * 60_000);
  if (Number.isNaN(site.getTime())) return undefined;
  const [day = '', clock = ''] = site.toISOString().split('T');
  return [day.replaceAll('-', separator), clock.slice(0, 8)];
}

/** A moment on the site's clock, such as "2024-03-10 08:00:00". */
export function stringFromTimestampWithHms(time: Moment, zone = '', separator = '-'): string {
  return siteTexts(time, zone, separator)?.join(' ') ?? '--';
}

/** Its day alone. Texts are built around it that count on the blank at the end. */
export function stringFromTimestampYMD(time: Moment, zone = '', separator = '-'): string {
  const day = siteTexts(time, zone, separator)?.[0];
  return day ? `${day} ` : '--';
}

/** A moment some days on, as the site's clock shows it; without a zone, this device's clock. */
export function formatToSiteDate(value: Moment, zone?: Zone, days = 0, dateOnly = false): Date {
  // Of a text with a day and a time, only the day counts.
  const moment = momentOf(typeof value === 'string' ? value.split(' ')[0] : value);
  const site = siteTime(moment + days * DAY, zone);
  return dateOnly ? dayOf(site) : site;
}

/** The day some days on, by this device's clock. */
export function formatRequestTime(value: Moment, days = 0): string {
  return `${dayText(formatToSiteDate(value, 0, days))} `;
}
