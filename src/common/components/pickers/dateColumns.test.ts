/*
 * Checks the columns and the turned dates against limits that cross a new year, from 20 November
 * 2023 to 10 March 2024.
 */
import { dateColumns, withUnit } from './dateColumns';

const MIN = new Date(2023, 10, 20);
const MAX = new Date(2024, 2, 10);

// A limit cuts a column only while the columns before it stand at that limit: November starts at
// 20, December at 1.
it.each([
  // date, months offered, days offered
  [new Date(2023, 10, 25), [11, 12], [20, 30]],
  [new Date(2023, 11, 25), [11, 12], [1, 31]],
  [new Date(2024, 1, 29), [1, 3], [1, 29]],
  [new Date(2024, 2, 10), [1, 3], [1, 10]],
])('offers no day outside the limits beside %p', (date, months, days) => {
  const [year, month, day] = dateColumns(date, MIN, MAX, 'date');
  const ends = (values?: number[]) => [values?.[0], values?.at(-1)];
  expect([year, month, day].map((column) => ends(column?.values))).toEqual([[2023, 2024], months, days]);
  expect(day?.values[day.index]).toBe(date.getDate());
});

// 31 January turned to February becomes the 29th in 2024; 25 December 2024 lies past the maximum
// and falls back to it.
it('stays in the month and within the limits when a column turns', () => {
  const early = new Date(2000, 0, 1);
  expect(withUnit(new Date(2024, 0, 31), 'month', 2, early, MAX)).toEqual(new Date(2024, 1, 29));
  expect(withUnit(new Date(2024, 1, 29), 'year', 2023, early, MAX)).toEqual(new Date(2023, 1, 28));
  expect(withUnit(new Date(2023, 11, 25), 'year', 2024, MIN, MAX)).toEqual(MAX);
});
