import { rowsAtOnce, visibleRows } from './visibleRows';

const rows = { count: 500, height: 100, start: 300 };
const view = (top: number) => ({ top, height: 700 });

it.each([
  ['at the top', view(0), rows, [0, 9]],
  ['far down', view(20_000), rows, [193, 209]],
  ['at the end', view(49_600), rows, [489, 500]],
  ['past the end, as a phone lets pages be pulled', view(70_000), rows, [500, 500]],
  ['before its place is known', view(0), { count: 500, height: 100 }, [0, 4]],
  ['when it is short', view(0), { ...rows, count: 2 }, [0, 2]],
])('draws the rows of a list that can be seen, or nearly, %s', (_when, seen, list, range) => {
  expect(visibleRows(seen, list)).toEqual(range);
  expect((range[1] ?? 0) - (range[0] ?? 0)).toBeLessThanOrEqual(rowsAtOnce(700, 100));
});
