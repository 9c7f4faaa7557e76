/*
 * Pins down the text clean-up, the add-on digits and the worth of coins at their edges.
 */
import { amountText, drawAddOn } from './amountText';
import { decimalPlaces } from './decimalPlaces';

test('draws a point and two digits, also for the smallest', () => {
  // Both ends of the range: 0.001 becomes 0 and needs padding, 0.999 becomes 99.
  const random = jest.spyOn(Math, 'random').mockReturnValueOnce(0.001).mockReturnValueOnce(0.999);
  expect([drawAddOn(), drawAddOn()]).toEqual(['.00', '.99']);
  random.mockRestore();
});

test('keeps the marks of every keyboard', () => {
  expect(['100。50', '１，０００．５', '¥ 1,000.50'].map(amountText)).toEqual([
    '100.50',
    '1,000.5',
    '1,000.50',
  ]);
});

test.each([
  [{ value: 0.1, digiccyExchangeRate: 3 }, 0.3],
  [{ value: '0.12345678', digiccyExchangeRate: '734561.12345678' }, 90686.55101515652],
  [{ value: '5' }, 5],
  [{ value: '', digiccyExchangeRate: 3 }, 0],
])('says what %j is worth', (coins, worth) => {
  // toBe allows no tolerance: plain 0.1 * 3 would fail with 0.30000000000000004.
  expect(decimalPlaces(coins)).toBe(worth);
});
