/*
 * Checks how the conversions between coins and money round, and which texts they refuse.
 */
import { coinsFor, worthOf } from './money.ts';

// Half a step goes to the even multiple: 1.5 and 2.5 coins both give 200.
test.each([
  ['12.345', 100, 1, 1234],
  ['12.355', 100, 1, 1236],
  ['0.00000001', 46_210_500, 1, 0],
  ['1.5', 100, 100, 200],
  ['2.5', 100, 100, 200],
  ['1e3', 100, 1, undefined],
  ['', 100, 1, undefined],
])('%s coins at %d are worth, in steps of %d, %s', (coins, price, step, expected) => {
  expect(worthOf(coins, price, step)).toBe(expected);
});

test.each([
  [99_000, 718, 2, '137.88'],
  [1, 46_210_500, 8, '0.00000002'],
  [500, 100, 0, '5'],
])('%d buys, at %d, to %d decimals, %s', (sum, price, decimals, expected) => {
  expect(coinsFor(sum, price, decimals)).toBe(expected);
});
