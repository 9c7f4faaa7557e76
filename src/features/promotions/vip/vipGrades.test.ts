/*
 * Pins the edges between tiers: grade 6 gives ceil(6 / 3) = 2, grade 7 gives 3.
 */
import { tierOf } from './vipGrades';

it.each([
  ['0', 0],
  ['1', 1],
  ['3', 1],
  ['6', 2],
  ['7', 3],
  ['10', 4],
  ['40', 4],
  ['none', 4],
  [undefined, 4],
])('gives grade %s the badge of tier %s', (grade, tier) => {
  expect(tierOf(grade)).toBe(tier);
});
