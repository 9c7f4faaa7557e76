import { dayOf, dayText, siteTime, type Zone, zoneOffset } from '@/core/siteClock';

/**
 * A time as the server sends it. Digits and texts with an offset are moments. Any other text is what the site's clock
 * showed: it stands as it is, and no zone moves it again.
 */
type Time = number | string | Date | null | undefined;

const DAY = 86_400_000;
const ON_SITE_CLOCK = /^([12]\d{3}[-/]\d\d?[-/]\d\d?)(?:[ T](\d\d:\d\d(?::\d\d)?)(?:\.\d+)?)?$/;

const isOnSiteClock = (time: Time): time is string => typeof time === 'string' && ON_SITE_CLOCK.test(time);

function momentOf(time: Time): number {
  if (time === null || time === undefined || time === '') return Number.NaN;
  if (typeof time !== 'string' || /^-?\d+$/.test(time)) return Number(time);
  return Date.parse(time.replace(/^(\S+) (?=\d)/, '$1T'));
}

/** The day and the time that clocks in the zone show; a day that the site sent alone has no time. */
function siteTexts(time: Time, zone: string, separator: string): string[] {
  const site = new Date(momentOf(time) + zoneOffset(zone) * 60_000);
  const moved = Number.isNaN(site.getTime()) ? '' : site.toISOString().slice(0, 19);
  const [, day = '', clock = ''] = ON_SITE_CLOCK.exec(isOnSiteClock(time) ? time : moved) ?? [];
  return [day.replace(/[-/]/g, separator), clock].filter(Boolean);
}

/** A moment on the site's clock, such as "2024-03-10 08:00:00". */
export function stringFromTimestampWithHms(time: Time, zone = '', separator = '-'): string {
  return siteTexts(time, zone, separator).join(' ') || '--';
}

/** Its day alone. Texts are built around it that count on the blank at the end. */
export function stringFromTimestampYMD(time: Time, zone = '', separator = '-'): string {
  const [day] = siteTexts(time, zone, separator);
  return day ? `${day} ` : '--';
}

/** A moment some days on, as the site's clock shows it; without a zone, this device's clock. */
export function formatToSiteDate(time: Time, zone?: Zone, days = 0, dateOnly = false): Date {
  if (isOnSiteClock(time)) {
    const [year = 0, month = 0, day = 0, ...clock] = time.split(/\D/).map(Number);
    const [hour = 0, minute = 0, second = 0] = dateOnly ? [] : clock;
    return new Date(year, month - 1, day + days, hour, minute, second);
  }
  const site = siteTime(momentOf(time) + days * DAY, zone);
  return dateOnly ? dayOf(site) : site;
}

/** The day some days on, by this device's clock. */
export function formatRequestTime(time: Time, days = 0): string {
  return `${dayText(formatToSiteDate(time, 0, days))} `;
}
