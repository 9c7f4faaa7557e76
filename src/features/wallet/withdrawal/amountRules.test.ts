import { amountFault, limitsOf, maximumOf, wholeAmount } from './amountRules';

const limits = { withdrawMinNum: 100, withdrawMaxNum: 5000 };

it.each([
  ['1000', '1234.56', undefined],
  ['1234', '1234.56', undefined],
  ['1000.00', '1234.56', undefined],
  ['1235', '1234.56', 'aboveBalance'],
  ['5001', '9000', 'aboveMaximum'],
  ['99', '1234.56', 'belowMinimum'],
  ['0', '1234.56', 'missing'],
  ['12.5', '1234.56', 'notWhole'],
  // Many number keys have only this decimal point; it must never make 10050 of it.
  ['100,50', '99999', 'notWhole'],
  ['1e3', '1234.56', 'notWhole'],
  ['-200', '1234.56', 'notWhole'],
  ['100', '99.99', 'tooPoor'],
])('judges %s out of %s', (typed, balance, fault) => {
  expect(amountFault(typed, balance, limits)).toBe(fault);
});

it('sends what was typed as a plain whole number', () => {
  expect(['1000', '1000,00', '0500'].map(wholeAmount)).toEqual(['1000', '1000', '500']);
});

it('fills in what can be withdrawn', () => {
  expect(['123.45', '9000.99'].map((balance) => maximumOf(balance, limits))).toEqual(['123', '5000']);
});

it('knows no limits where the site has left one out', () => {
  expect(limitsOf({ withdrawMinNum: 100 })).toBeUndefined();
});
