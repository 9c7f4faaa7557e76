/*
 * Checks the texts and the dates made from a moment or from the site's own text. Both text
 * functions get the same table, and the dates expected are built from local parts, because the
 * result carries the site's clock in this device's fields.
 */
import {
  formatRequestTime,
  formatToSiteDate,
  stringFromTimestampWithHms,
  stringFromTimestampYMD,
} from './formatDate';

type Case = [time: number | string | null | undefined, zone: string, shown: string];

it.each<Case>([
  [0, 'GMT+08:00', '1970-01-01 08:00:00'],
  [0, 'GMT-03:30', '1969-12-31 20:30:00'],
  [0, 'GMT+05:30', '1970-01-01 05:30:00'],
  [0, '', '1970-01-01 00:00:00'],
  // As text, the way some answers bring it
  ['1709999999000', 'GMT-00:30', '2024-03-09 15:29:59'],
  ['2024-03-09 20:00:00+05:30', 'GMT+08:00', '2024-03-09 22:30:00'],
  // Written by the site's own clock
  ['2024-03-09 20:00:00', 'GMT-05:00', '2024-03-09 20:00:00'],
  ['2024/03/09T20:00:00.0', 'GMT+05:45', '2024-03-09 20:00:00'],
  ['2024-03-09', 'GMT-05:00', '2024-03-09'],
  ...[null, undefined, 'null', '', 'soon', '0000-00-00 00:00:00', Number.NaN, 1e300].map(
    (time): Case => [time, 'GMT+08:00', '--'],
  ),
])('shows the moment %p on a clock of zone %p', (time, zone, shown) => {
  expect(stringFromTimestampWithHms(time, zone)).toBe(shown);
  expect(stringFromTimestampYMD(time, zone)).toBe(shown === '--' ? shown : `${shown.slice(0, 10)} `);
});

it('joins the date by the caller’s sign', () => {
  expect(stringFromTimestampWithHms(0, 'GMT+08:00', '.')).toBe('1970.01.01 08:00:00');
});

it('moves a moment to the site’s clock, the zone’s minutes included', () => {
  const moment = Date.UTC(2024, 1, 28, 18, 45);
  // 18:45 UTC on 28 February is 00:15 on the 29th at +05:30, and one day more in a leap year is 1
  // March; months count from 0.
  expect(formatToSiteDate(moment, 'GMT+05:30', 1)).toEqual(new Date(2024, 2, 1, 0, 15));
  expect(formatToSiteDate(moment, 'GMT+05:30', 1, true)).toEqual(new Date(2024, 2, 1));
  expect(formatToSiteDate(new Date(2024, 1, 28, 23))).toEqual(new Date(2024, 1, 28, 23));
  expect(formatRequestTime(new Date(2024, 1, 28, 23), 2)).toBe('2024-03-01 ');
});

it.each(['GMT+08:00', 'GMT-05:00', undefined])('leaves the site’s own days where they are: %s', (zone) => {
  // Text without an offset is split into numbers before the zone is looked at, so one result fits
  // all three zones.
  expect(formatToSiteDate('2024-02-28', zone, 1, true)).toEqual(new Date(2024, 1, 29));
  // The ".0" becomes a fourth clock number, which is dropped.
  expect(formatToSiteDate('2024-02-28 23:00:00.0', zone)).toEqual(new Date(2024, 1, 28, 23));
});
