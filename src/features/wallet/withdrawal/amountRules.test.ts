/*
 * Pins down which fault a typed withdrawal amount earns, how it is cleaned for sending, and what
 * is filled in as the most. The tables pass typed text, balance and limits through the real
 * functions, so they also hold the order in which the checks run.
 */
import { amountFault, limitsOf, maximumOf, wholeAmount } from './amountRules';

const limits = { withdrawMinNum: 100, withdrawMaxNum: 5000 };

// The order decides: a balance of 99.99 is below 100, so nothing typed counts. 5001 breaks the
// maximum because 9000 covers 5000, and 0 is missing before it is too little.
it.each([
  ['1000', '1234.56', undefined],
  ['1234', '1234.56', undefined],
  ['1235', '1234.56', 'aboveBalance'],
  ['5001', '9000', 'aboveMaximum'],
  ['99', '1234.56', 'belowMinimum'],
  ['0', '1234.56', 'missing'],
  ['12.5', '1234.56', 'notWhole'],
  // Only the member knows which of two sums is meant.
  ['200.000', '999999', 'notWhole'],
  ['1,000', '99999', 'notWhole'],
  ['', '1234.56', 'missing'],
  ['1e3', '1234.56', 'notWhole'],
  ['-200', '1234.56', 'notWhole'],
  ['100', '99.99', 'tooPoor'],
])('judges %s out of %s', (typed, balance, fault) => {
  expect(amountFault(typed, balance, limits)).toBe(fault);
});

it('sends what was typed as a plain whole number', () => {
  expect(['1000', ' 1000', '0500'].map(wholeAmount)).toEqual(['1000', '1000', '500']);
});

it('fills in what can be withdrawn', () => {
  expect(['123.45', '9000.99'].map((balance) => maximumOf(balance, limits))).toEqual(['123', '5000']);
  expect(maximumOf('9000.99', {})).toBe('9000');
});

// A maximum of 0 is still a decimal object and so truthy, which is why it refuses 1.
it.each([
  ['none', {}, '7', '99999', undefined],
  ['no most', { withdrawMinNum: 100 }, '99999', '99999', undefined],
  ['no most', { withdrawMinNum: 100 }, '99', '99999', 'belowMinimum'],
  ['no least', { withdrawMaxNum: '5,000', withdrawMinNum: '' }, '5001', '99999', 'aboveMaximum'],
  ['a most of 0', { withdrawMinNum: 0, withdrawMaxNum: 0 }, '1', '99999', 'aboveMaximum'],
])('holds a member to the limits that the site has named: %s', (_what, rank, typed, balance, fault) => {
  expect(amountFault(typed, balance, limitsOf(rank))).toBe(fault);
});
