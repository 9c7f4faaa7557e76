/*
 * Sets a faked clock to fixed moments and checks the first day and the day after the last one for
 * the quick choices, in zones on either side of midnight.
 */
import { getFastSelect, type QuickRange } from './quickRanges';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// 18:45 UTC on Saturday, 9 March 2024: in India it is Sunday already
const SATURDAY = Date.UTC(2024, 2, 9, 18, 45);

// At +05:30 it is Sunday the 10th, six days after Monday, so the week runs from the 4th to the
// 11th.
it.each<[QuickRange, zone: string, start: string, end: string]>([
  ['today', 'GMT+00:00', '2024-03-09', '2024-03-10'],
  ['today', 'GMT+05:00', '2024-03-09', '2024-03-10'],
  ['today', 'GMT+05:30', '2024-03-10', '2024-03-11'],
  ['yesterday', 'GMT+05:30', '2024-03-09', '2024-03-10'],
  ['week', 'GMT+05:30', '2024-03-04', '2024-03-11'],
  ['latest', 'GMT+05:30', '2024-03-04', '2024-03-11'],
  ['latestThirtyDays', 'GMT+05:30', '2024-02-10', '2024-03-11'],
])('gives the days of %p in %s', (choice, zone, startTime, endTime) => {
  jest.setSystemTime(SATURDAY);
  expect(getFastSelect([choice], zone)).toEqual({ startTime, endTime });
});

it('begins the week on its Monday, and writes the days as asked', () => {
  // A Monday: zero days back, seven ahead.
  jest.setSystemTime(Date.UTC(2024, 2, 11));
  expect(getFastSelect(['week'], 'GMT+00:00', 'DD.MM.YYYY')).toEqual({
    startTime: '11.03.2024',
    endTime: '18.03.2024',
  });
});
