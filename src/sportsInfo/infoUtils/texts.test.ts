/*
 * Pins down what four small helpers give back: times as text, counts joined to words, the place of
 * banners among news, and the order of experts.
 */
import { joined } from '@/common/tools/joined';
import { withBanners } from '../news/newsKinds';
import { inOrder } from '../tips/ProfessorStrip';
import { showTime } from './showTime';

// Months count from 0 in `Date`, so 2 is March. The moments are built from local parts, so the
// expected text holds in whatever time zone the test runs.
test.each([
  [new Date(2024, 2, 5, 8, 7).getTime(), '03-05 08:07'],
  [String(new Date(2024, 2, 5, 8, 7).getTime()), '03-05 08:07'],
  ['2024-03-05 08:07:09', '03-05 08:07'],
  ['2024-03-05', '03-05 00:00'],
  [null, ''],
  ['soon', ''],
])('the time %p by the phone’s clock', (moment, text) => {
  expect(showTime(moment)).toBe(text);
});

test('words that count stand as their language has them', () => {
  expect([joined(5, '连胜'), joined(5, 'Winning streak'), joined(5, ' trận thắng')]).toEqual([
    '5连胜',
    '5 Winning streak',
    '5 trận thắng',
  ]);
});

// Of five items four stand before the banners; three are too few, so the banners lead.
test('banners stand among the first news, or before a few', () => {
  expect(withBanners([1, 2, 3, 4, 5], true)).toEqual([1, 2, 3, 4, 'banners', 5]);
  expect(withBanners([1, 2, 3], true)).toEqual(['banners', 1, 2, 3]);
  expect(withBanners([1, 2, 3], false)).toEqual([1, 2, 3]);
});

// Expert 1 has the highest count, 9, and still comes last, having no `hotStatus`.
test('hot experts come first, then whoever has most to say', () => {
  const experts = [
    { id: 1, sportsCurrent: 9 },
    { id: 2, hotStatus: 1, sportsCurrent: 2 },
    { id: 3, hotStatus: 2, sportsCurrent: 5 },
  ];
  expect(inOrder(experts).map(({ id }) => id)).toEqual([3, 2, 1]);
});
