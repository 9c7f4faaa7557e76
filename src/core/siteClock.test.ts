/*
 * Checks on which calendar day a moment falls in a site's zone, and on the device without one.
 */
import { formatSearchDate } from './siteClock';

const midnight = Date.UTC(2024, 2, 10);
const MINUTE = 60_000;

// 05:30 ahead is 330 minutes, so one minute earlier is still the 9th. An empty zone counts as UTC.
it.each([
  ['GMT+05:30', midnight - 330 * MINUTE, 10],
  ['GMT+05:30', midnight - 331 * MINUTE, 9],
  ['GMT-03:30', midnight + 210 * MINUTE, 10],
  ['GMT-03:30', midnight + 209 * MINUTE, 9],
  [8, midnight - 480 * MINUTE, 10],
  ['', midnight, 10],
])('counts the days of %s to the minute: %#', (zone, moment, day) => {
  expect(formatSearchDate(moment, zone)).toEqual(new Date(2024, 2, day));
});

it('takes the device’s own day where no zone is known', () => {
  const late = new Date(2024, 2, 10, 23, 59);
  expect(formatSearchDate(late, undefined)).toEqual(new Date(2024, 2, 10));
});
