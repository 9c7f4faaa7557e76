import { plainAmount } from './plainAmount';

test.each([
  ['100', '100'],
  [' 12.50 ', '12.50'],
  ['12,5', '12.5'],
  ['', 0],
  ['0.00', 0],
  ['1,000', undefined],
  ['1&customPlayerBalance=9', undefined],
  ['-5', undefined],
  ['1e9', undefined],
  ['１００', undefined],
])('%p becomes %p', (typed, amount) => {
  expect(plainAmount(typed)).toBe(amount);
});
