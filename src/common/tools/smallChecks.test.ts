/*
 * Pins the edges of three helpers: names of 2 and 50 characters pass while 1 and 51 fail, an
 * address needs its scheme, and chunk cuts in threes.
 */
import { checkValidUrl } from './checkValidUrl';
import { chunk } from './chunk';
import { regRealName } from './regRealName';

it('keeps to the limits', () => {
  expect([1, 2, 50, 51].map((length) => regRealName('名'.repeat(length)))).toEqual([
    false,
    true,
    true,
    false,
  ]);
  expect(['https://site.example/a?b', '/a', 'site.example', ''].map(checkValidUrl)).toEqual([
    true,
    false,
    false,
    false,
  ]);
  expect([chunk([1, 2, 3, 4]), chunk([])]).toEqual([[[1, 2, 3], [4]], []]);
});
