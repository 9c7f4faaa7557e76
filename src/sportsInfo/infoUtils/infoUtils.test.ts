/*
 * Checks the formatting helpers with tables of inputs and results, and the day ranges with a clock
 * that stands still. The picture cases write into the shared `infoSettings` and don't restore it,
 * so each row sets both the prefix and the line.
 */
import type { CurrentLine } from '@/core/line/types';
import { infoSettings } from '../infoSettings';
import { getDays } from './getDays';
import { getPeriod } from './getPeriod';
import { ImageUrlManager } from './ImageUrlManager';
import { numberToK } from './numberToK';

// Below 1000 the count returns unchanged, with its type. 12345 splits before its last four digits
// into '1' and a tenth of '2', so '1.2W'; the tenth of 1050 is '0' and is dropped.
test.each([
  [999, 999],
  ['999', '999'],
  [1000, '1K'],
  [1050, '1K'],
  [9999, '9.9K'],
  ['10000', '1W'],
  [12_345, '1.2W'],
  [1_234_567, '123.4W'],
  [12_305_678, '1230.5W'],
])('shortens the count %p to %p', (count, short) => {
  expect(numberToK(count)).toBe(short);
});

test.each([
  [0, undefined, '星期日'],
  [6, 'XXX', '星期六'],
  ['3', 'short', '周三'],
  [7, undefined, ''],
])('names weekday %p in style %p %p', (weekday, style, name) => {
  expect(getDays(weekday, style)).toBe(name);
});

// A full address ignores the settings, and a prefix wins over the line, so the port matters only
// in the last two rows.
test.each([
  ['https://cdn.test/a.webp', '', '443', 'https://cdn.test/a.webp'],
  ['/a.webp', 'https://cdn.test', '8989', 'https://cdn.test/a.webp'],
  ['/a.webp', '', '8989', 'http://192.0.2.1:8787/a.webp'],
  ['/a.webp', '', '443', 'http://192.0.2.1/a.webp'],
])('finds picture %p with prefix %p on port %p at %p', (path, imgUrl, currentPort, address) => {
  const _siteInfo = { currentIP: '192.0.2.1', currentPort } as CurrentLine;
  Object.assign(infoSettings, { imgUrl, _siteInfo });
  expect(ImageUrlManager.dealURI(path)).toBe(address);
});

describe('days around the end of a leap February', () => {
  // Months count from 0, so this is 28 February, half an hour before midnight.
  beforeEach(() => jest.useFakeTimers({ now: new Date(2024, 1, 28, 23, 30) }));
  afterEach(() => jest.useRealTimers());

  test('as ranges and single days', () => {
    expect(getPeriod('latest', 'YYYY-MM-DD', 'object')).toEqual({ start: '2024-02-22', end: '2024-02-29' });
    expect(getPeriod('yesterday', 'MM-DD', 'object')).toEqual({ start: '02-27', end: '02-28' });
    expect(getPeriod('today', 'YYYY-MM-DD', 'object')).toEqual({ start: '2024-02-28', end: '2024-02-29' });
    expect([getPeriod(), getPeriod('yesterday'), getPeriod('today')]).toEqual(['', '02-27', '02-28']);
  });

  test('as the list to pick from', () => {
    const days = getPeriod('latest', 'MM-DD', 'array');
    expect(days.map(({ short, day }) => `${short} ${day}`)).toEqual([
      '02-27 2',
      '02-28 3',
      '02-29 4',
      '03-01 5',
      '03-02 6',
      '03-03 0',
      '03-04 1',
    ]);
    // Index 1 is offset 0, today: its origin is the present moment, not the day's midnight.
    expect(days[1]).toMatchObject({ origin: String(Date.now()), ydm: '2024-02-28' });
    expect(getPeriod('today', 'MM-DD', 'array')).toEqual([]);
  });
});
