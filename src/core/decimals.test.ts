import { figureIn, toFixedBankers } from './decimals';

it.each([
  [2.675, 2, '2.68'],
  [0.125, 2, '0.12'],
  [1.015, 2, '1.02'],
  [2.5, 0, '2'],
  [3.5, 0, '4'],
  [-2.5, 0, '-2'],
  [-0.001, 2, '0.00'],
  [0.0000005, 6, '0.000000'],
  [0.0000015, 6, '0.000002'],
  [1e21, 0, '1000000000000000000000'],
  ['12345678901234567.885', 2, '12345678901234567.88'],
  ['', 2, 'NaN'],
])('rounds %p to %i decimals, halves to even', (value, digits, text) => {
  expect(toFixedBankers(value, digits)).toBe(text);
});

it.each([
  ['52,000.00', 52_000],
  ['0', 0],
  [1, 1],
  ['', undefined],
  [null, undefined],
  ['VIP4', undefined],
])('reads the figure that the server sends as %j', (sent, figure) => {
  expect(figureIn(sent)).toBe(figure);
});
