/*
 * Checks spanOf for six choices with the clock held at 20:00 UTC on 2 March 2024, which is 04:00
 * on 3 March at GMT+08:00.
 */
import { type Span, spanOf } from './spans';

// A Sunday where the site is, and still Saturday in UTC.
beforeEach(() => jest.useFakeTimers({ now: Date.UTC(2024, 2, 2, 20) }));

test.each<[Span, string, string]>([
  ['all', '2024-01-03', '2024-03-04'],
  ['yesterday', '2024-03-02', '2024-03-03'],
  ['thisWeek', '2024-02-26', '2024-03-04'],
  ['sevenDays', '2024-02-26', '2024-03-04'],
  ['thisMonth', '2024-03-01', '2024-04-01'],
  ['lastMonth', '2024-02-01', '2024-03-01'],
])('%s begins on %s and is over on %s', (choice, startTime, endTime) => {
  expect(spanOf(choice, 'GMT+08:00')).toEqual({ startTime, endTime });
});
