/*
 * Checks typed sums: cleaned text, 0 for none, undefined for unusable input.
 */
import { plainAmount } from './plainAmount';

test.each([
  [' 12,5 ', '12.5'],
  ['200.000', '200000'],
  [' ', 0],
  ['0.00', 0],
  ['0.125', undefined],
  ['1&customPlayerBalance=9', undefined],
])('%p becomes %p', (typed, amount) => {
  expect(plainAmount(typed)).toBe(amount);
});
