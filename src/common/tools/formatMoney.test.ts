/*
 * Checks the writers of sums and the reader that turns shown text back into a number. The writers
 * ask `runtime.CurrentStore` for the site's settings at each call, so a test calls `site` first
 * and formats afterwards, more than once if it needs other settings.
 */
import type { Amount } from '@/api/types';
import { resetRuntime, runtime } from '@/core/runtime';
import { digiccyFormatMoney, formatMoney } from './formatMoney';
import { formatNum } from './formatNum';
import { MoneyToNumber } from './MoneyToNumber';

// The test that formats before any settings have come needs a runtime without the store of an
// earlier test.
afterEach(resetRuntime);

/** A site whose settings have come; the store's other slices play no part here. */
function site(config: object) {
  runtime.CurrentStore = { dispatch: () => undefined, getState: () => ({ config }) };
}
const standard = { currencySign: '￥', _formatmoney: '￥0,000.00', _formatprecision: 2 };
/**
 * The thousands pattern writes whole amounts, so the precision of 3 doesn't show; the currency
 * code is what makes `formatNum` return its value untouched.
 */
const vnd = { currencySign: 'đ', currencyCode: 'VND', _formatmoney: '0,000.00d', _formatprecision: 3 };

type Case = [value: Amount | null | undefined, ...shown: [string, string, string, string]];

describe('money in the site’s format', () => {
  // The double 2.675 lies just under that decimal, hence 2.67, while the even rule works on the
  // decimal text, sees a true half and gives 2.68. In thousands form 1999.99 is cut to 1999 and
  // shown as "1.999", but rounds to "2.000" by the even rule.
  it.each<Case>([
    // value, standard form, thousands form, the same two with halves to even
    [1234.5, '￥1,234.50', '1.234đ', '￥1,234.50', '1.234đ'],
    [-1234.5, '￥-1,234.50', '-1.234đ', '￥-1,234.50', '-1.234đ'],
    ['1,234,567.891', '￥1,234,567.89', '1,234.567đ', '￥1,234,567.89', '1.234.568đ'],
    [1234.565, '￥1,234.57', '1.234đ', '￥1,234.56', '1.235đ'],
    [1999.99, '￥1,999.99', '1.999đ', '￥1,999.99', '2.000đ'],
    [999.9, '￥999.90', '999đ', '￥999.90', '1.000đ'],
    [2.675, '￥2.67', '2đ', '￥2.68', '3đ'],
    [0, '￥0.00', '0đ', '￥0.00', '0đ'],
    ['0.000', '￥0.00', '0đ', '￥0.00', '0đ'],
    // More digits than a double holds, and a tiny loss that keeps its minus
    [
      '9007199254740993.57',
      '￥9,007,199,254,740,993.57',
      '9,007,199,254,740.993đ',
      '￥9,007,199,254,740,993.57',
      '9.007.199.254.740.994đ',
    ],
    [
      1e21,
      '￥1,000,000,000,000,000,000,000.00',
      '1,000,000,000,000,000,000.000đ',
      '￥1,000,000,000,000,000,000,000.00',
      '1.000.000.000.000.000.000.000đ',
    ],
    [-0.001, '￥-0.00', '-0đ', '￥-0.00', '-0đ'],
    [1e-7, '￥0.00', '0đ', '￥0.00', '0đ'],
    ...[null, undefined, 'null', '', Number.NaN, Number.POSITIVE_INFINITY].map(
      (missing): Case => [missing, '---', '---', '---', '---'],
    ),
    ...['VIP', '12:30', '100%', '1e99999999'].map((label): Case => [label, label, label, label, label]),
  ])('writes %p', (value, plain, plainVnd, bankers, bankersVnd) => {
    site(standard);
    expect([formatMoney(value), digiccyFormatMoney(value)]).toEqual([plain, bankers]);
    site(vnd);
    expect([formatMoney(value), digiccyFormatMoney(value)]).toEqual([plainVnd, bankersVnd]);
  });

  it('lets the site’s decimals win over the caller’s, but not for digital currency', () => {
    site(standard);
    // A zero from the caller is tested by itself in the digital form, so it doesn't count as
    // missing.
    expect([formatMoney(5, 0), digiccyFormatMoney(5, 0), digiccyFormatMoney(5, 3)]).toEqual([
      '￥5.00',
      '￥5',
      '￥5.000',
    ]);
    site({ _formatprecision: 3 });
    // Zero is written as a fixed text with two decimals, whatever the precision.
    expect([formatMoney(5), formatMoney(0), digiccyFormatMoney(5)]).toEqual(['5.000', '0.00', '5.000']);
  });

  it('works before the site’s settings have come, and leaves the sign out when asked to', () => {
    // "many" is no number and falls back to 2 places, while "" converts to 0.
    expect([formatMoney(5), formatMoney(5, 'many'), formatMoney(5, '')]).toEqual(['5.00', '5.00', '5']);
    site(standard);
    expect(formatMoney(-5, 2, undefined, false)).toBe('-5.00');
    site({ ...standard, _formatmoney: '0.0' });
    expect(formatMoney(5)).toBe('');
  });
});

it('groups plain numbers, and leaves them alone on sites without decimals', () => {
  site(standard);
  const values = [0, 1234567.891, -1234.5, '1,234.5', '5 games', null, 'null', 'none', ''];
  expect(values.map((value) => formatNum(value))).toEqual([
    '0.00',
    '1,234,567.89',
    '-1,234.50',
    '1,234.50',
    '5.00',
    '0.00',
    '0.00',
    'none',
    '',
  ]);
  expect(formatNum(1234567, 0)).toBe('1,234,567');
  site(vnd);
  // The currency code is checked before null is, so even null comes back as it is.
  expect([formatNum(1234.5), formatNum(null)]).toEqual([1234.5, null]);
});

it.each([
  ['￥-1,234.50', -1234.5],
  ['￥1,234.50 ', 1234.5],
  ['---', '---'],
  ['', ''],
])('reads the shown sum %p back', (text, amount) => {
  expect(MoneyToNumber(text)).toBe(amount);
});
