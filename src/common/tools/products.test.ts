import { accMul, accMulVND, fixMultiplication } from './products';

it('multiplies without binary noise', () => {
  expect([accMul(0.1, 0.2), accMul('1e-7', 3), accMulVND(1.23456, 3, 2)]).toEqual([0.02, 3e-7, 3.69]);
});

it.each([
  [7.1234, 10, 71.234],
  [7.1234, 3, '21.370'],
  // Only decimals may go; the sum must not shrink by a power of ten.
  [0.5, 12345.1, '6172'],
  ['1.5', '1234567.4', '1851851'],
  [7, 1.25, 8.75],
  [undefined, 5, undefined],
  ['0.00', 5, undefined],
  ['none', 5, undefined],
])('shows the rate %p times %p', (a, b, shown) => {
  expect(fixMultiplication(a, b)).toBe(shown);
});

it('groups the product when asked', () => {
  expect(fixMultiplication(7.1234, 1000, true)).toBe('7,123.4');
});
