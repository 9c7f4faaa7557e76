/*
 * Checks which typed sums are read and which are refused because they could mean two amounts.
 * Plain sums, coins and a site that writes dong each have rules of their own for point and comma.
 */
import { runtime } from '@/core/runtime';
import { changeConfig } from '@/store/actions/homeActions';
import { createReduxStore } from '@/store/createReduxStore';
import { readAmount } from './readAmount';

// Three digits after a lone mark make it a grouping mark, so "200.000" is 200000; "0.125" is
// refused because no group may begin with a zero.
test.each([
  ['100', '100'],
  [' 12.50 ', '12.50'],
  ['100,50', '100.50'],
  ['1.000,50', '1000.50'],
  ['1,234,567.8', '1234567.8'],
  ['0,5', '0.5'],
  ['5000.', '5000'],
  ['500,000', '500000'],
  ['200.000', '200000'],
  ['1.234.567', '1234567'],
  ['1,00,000', '100000'],
  ['1,000.000', undefined],
  ['1.000,000', undefined],
  ['0.125', undefined],
  ['1500.000', undefined],
  ['1,5000', undefined],
  ['1,0,000', undefined],
  ['1,000,50', undefined],
  ['1.0.0', undefined],
  ['', undefined],
  ['.', undefined],
  ['-5', undefined],
  ['1e9', undefined],
  ['１００', undefined],
])('reads %p as %p', (typed, amount) => {
  expect(readAmount(typed)).toBe(amount);
});

// "1,500" could be 1500 or 1.5 coins, but "0,125" has only zero before its comma and can't be a
// group.
test.each([
  ['0.125', '0.125'],
  ['0,125', '0.125'],
  ['0,12345678', '0.12345678'],
  ['200.000', '200.000'],
  ['1,500.25', '1500.25'],
  ['100,5', '100.5'],
  ['1,500,000', '1500000'],
  ['.5', '0.5'],
  ['1,500', undefined],
  ['1500,000', undefined],
  ['1.000,50', undefined],
  ['1.000.000', undefined],
])('reads %p coins as %p', (typed, amount) => {
  expect(readAmount(typed, true)).toBe(amount);
});

it('knows how dong are written', () => {
  const store = createReduxStore();
  store.dispatch(changeConfig({ _formatmoney: '0,000.00d' }));
  runtime.CurrentStore = store;
  // Only a point as the last mark is let through here.
  expect(['1,000.000', '1,234,567.000', '200.000', '1.000,000'].map((typed) => readAmount(typed))).toEqual([
    '1000000',
    '1234567000',
    '200000',
    undefined,
  ]);
});
