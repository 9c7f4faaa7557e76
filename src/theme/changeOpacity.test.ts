import { changeOpacity } from './changeOpacity';

test.each([
  ['#BC3554', 0.15, 'rgba(188,53,84,0.15)'],
  ['#BC3554 ', 0.15, 'rgba(188,53,84,0.15)'],
  ['#ffffff', undefined, 'rgba(255,255,255,1)'],
  ['#fff', 0.8, 'rgba(255,255,255,0.8)'],
  ['#30f', 0, 'rgba(51,0,255,0)'],
  ['rgba(23, 41, 177, 0.2)', 0.5, 'rgba(23,41,177,0.5)'],
  ['rgba(255,255,255,.6)', 0.05, 'rgba(255,255,255,0.05)'],
  ['rgb(1, 2, 3)', 0.5, 'rgba(1,2,3,0.5)'],
  ['transparent', 0.5, 'transparent'],
  ['', 0.5, ''],
])('%s at %s', (colour, opacity, expected) => {
  expect(changeOpacity(colour, opacity)).toBe(expected);
});

test('takes one colour of a gradient', () => {
  // Three stops give index 3 >> 1 = 1, the middle one.
  expect(changeOpacity(['#8cd1ba', '#fcf6d5', '#C3E3C7'], 0.5)).toBe('rgba(252,246,213,0.5)');
  expect(changeOpacity(['#000000', '#000000'], 0.5)).toBe('rgba(0,0,0,0.5)');
});
