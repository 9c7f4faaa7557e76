/*
 * Pins how winners' names are masked, down to empty and missing ones, and how the lit line wraps.
 */
import { maskedName, nextLit } from './winners';

it.each([
  ['sunny6', 's**y6'],
  ['ab', 'a**ab'],
  ['a', 'a**a'],
  ['', '**'],
  [13800138000, '1**00'],
  [null, '**'],
])('shows %j as %s', (name, masked) => {
  expect(maskedName(name)).toBe(masked);
});

it('never lights a line that a shorter list has lost', () => {
  expect([nextLit(0, 3), nextLit(2, 3), nextLit(7, 3)]).toEqual([1, 0, 0]);
});
