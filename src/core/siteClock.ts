/** A zone as the site writes it, such as "GMT+05:30", or its hours as a number. */
export type Zone = string | number | undefined;

const MINUTE = 60_000;

/** The minutes that clocks in the zone are ahead of UTC. */
export function zoneOffset(zone: string | number): number {
  if (typeof zone === 'number') return zone * 60;
  const [, sign, hours, minutes] = /([+-])(\d{1,2}):?(\d{2})?/.exec(zone) ?? [];
  const offset = Number(hours ?? 0) * 60 + Number(minutes ?? 0);
  return sign === '-' ? -offset : offset;
}

/**
 * What clocks in the zone show at a moment: a date of this device with the same fields. Without a zone, the
 * device's own time.
 */
export function siteTime(moment: number | Date, zone: Zone): Date {
  const time = new Date(moment);
  if (zone === undefined || zone === 0) return time;
  const site = new Date(time.getTime() + zoneOffset(zone) * MINUTE);
  return new Date(
    site.getUTCFullYear(),
    site.getUTCMonth(),
    site.getUTCDate(),
    site.getUTCHours(),
    site.getUTCMinutes(),
    site.getUTCSeconds(),
  );
}

/** Midnight of a day on this device, a number of days on. */
export function dayOf(date: Date, daysOn = 0): Date {
  return new Date(date.getFullYear(), date.getMonth(), date.getDate() + daysOn);
}

/** The calendar day that a moment has in the zone, as this device's midnight of that day. */
export function formatSearchDate(moment: number | Date, zone: Zone): Date {
  return dayOf(siteTime(moment, zone));
}

/** Writes a day as this device counts it, the way the server wants it unless told otherwise. */
export function dayText(date: Date, format = 'YYYY-MM-DD'): string {
  return format
    .replace('YYYY', String(date.getFullYear()))
    .replace('MM', String(date.getMonth() + 1).padStart(2, '0'))
    .replace('DD', String(date.getDate()).padStart(2, '0'));
}
