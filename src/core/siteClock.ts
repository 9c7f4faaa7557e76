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
 * The calendar day that a moment has on the site's clock, as this device's midnight of that day. Without a
 * zone, the device's own day.
 */
export function formatSearchDate(moment: number | Date, zone: Zone): Date {
  const time = new Date(moment);
  if (zone === undefined || zone === 0) {
    return new Date(time.getFullYear(), time.getMonth(), time.getDate());
  }
  const site = new Date(time.getTime() + zoneOffset(zone) * MINUTE);
  return new Date(site.getUTCFullYear(), site.getUTCMonth(), site.getUTCDate());
}
