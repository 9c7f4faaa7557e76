/*
 * Checks which rows are drawn at a scroll position, where rows of uneven height stand, and when a
 * list asks for more. Most cases share a list of 500 rows, each 100 high, that begins 300 down the
 * page.
 */
import { RowPlaces } from './RowPlaces';
import { isNearEnd, rowsAtOnce, visibleRows } from './visibleRows';

const even = new RowPlaces(100);
const rows = { count: 500, places: even, start: 300 };
const view = (top: number) => ({ top, height: 700 });

// Far down, 20000 - 300 falls in row 197; 4 ahead makes 193, and 7 + 1 + 8 = 16 rows at once end
// at 209.
it.each([
  ['at the top', view(0), rows, [0, 9]],
  ['far down', view(20_000), rows, [193, 209]],
  ['at the end', view(49_600), rows, [489, 500]],
  ['past the end, as a phone lets pages be pulled', view(70_000), rows, [500, 500]],
  ['before its place is known', view(0), { count: 500, places: even }, [0, 4]],
  ['when it is short', view(0), { ...rows, count: 2 }, [0, 2]],
])('draws the rows of a list that can be seen, or nearly, %s', (_when, seen, list, range) => {
  expect(visibleRows(seen, list)).toEqual(range);
  expect((range[1] ?? 0) - (range[0] ?? 0)).toBeLessThanOrEqual(rowsAtOnce(700, 100));
});

it('finds uneven rows where they were measured, and guesses the others by them', () => {
  const places = new RowPlaces(50);
  expect([places.measure(0, 50), places.measure(1, 150), places.measure(1, 150)]).toEqual([
    true,
    true,
    false,
  ]);
  // What a browser doesn't show has no height.
  expect(places.measure(1, 0)).toBe(false);
  // Heights of 50 and 150 make the average 100, so row 10 begins at 200 + 8 * 100 = 1000.
  expect([0, 1, 2, 3, 10].map((row) => places.topOf(row))).toEqual([0, 50, 200, 300, 1000]);
  expect([-1, 0, 49, 50, 199, 200, 299, 999].map((place) => places.rowAt(place))).toEqual([
    -1, 0, 0, 1, 1, 2, 2, 9,
  ]);
});

// The list ends at 300 + 50000 = 50300; from 49540, 1.1 screens of 700 reach 50310.
it.each([
  ['the last row is far', 0, false],
  ['it is a tenth of the screen away', 49_540, true],
])('asks for more when %s: %s', (_where, top, expected) => {
  expect(isNearEnd(view(top), rows)).toBe(expected);
});
