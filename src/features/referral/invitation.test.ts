/*
 * Tests how an invitation link is handed on, how the code is read out of a link, and where the
 * reward ladder opens. Clipboard and sharing are mocked, but the Chinese texts are loaded, because
 * the copied message is compared in full.
 */
import { loadLanguage, startTranslations } from '@/core/i18n/i18n';
import { copyText } from '@/platform/clipboard';
import { shareText } from '@/platform/share';
import { startIndex } from './myShare/gradeLadder';
import { codeIn } from './shareImage';
import { shareInvitation } from './shareInvitation';

jest.mock('@/platform/clipboard', () => ({ copyText: jest.fn(async () => true) }));
jest.mock('@/platform/share', () => ({ shareText: jest.fn() }));

beforeAll(async () => {
  await startTranslations('zh-CN');
  await loadLanguage('zh-CN');
});
// Clears the counts of calls but keeps the implementations, so copyText still resolves to true.
beforeEach(() => jest.clearAllMocks());

test.each([
  ['https://site.example/?c=1', 'offered', 1, 0],
  ['https://site.example/?c=1', 'unavailable', 1, 1],
  ['http://site.example/?c=1', 'offered', 0, 1],
] as const)(
  '%s where sharing is %s: offered %p times, copied %p times',
  async (url, sharing, offers, copies) => {
    jest.mocked(shareText).mockResolvedValue(sharing);
    await shareInvitation(url);
    expect(shareText).toHaveBeenCalledTimes(offers);
    expect(copyText).toHaveBeenCalledTimes(copies);
    if (copies) expect(copyText).toHaveBeenCalledWith(`一起玩游戏，领取丰厚的奖金！\n${url}`);
  },
);

// An escaped plus is decoded, abc is not taken for c, and a broken escape comes back as it was.
test.each([
  ['https://site.example/?a=1&c=A%2BB#top', 'A+B'],
  ['https://site.example/?abc=1', ''],
  ['https://site.example/?c=50%', '50%'],
])('the code in %s is %p', (link, code) => expect(codeIn(link)).toBe(code));

// The steps stand at 5, 10 and 20: 7 friends are past the first, so index 1 opens, and 25 stay at
// the last index, 2.
test.each([
  [0, 0],
  [7, 1],
  [12, 2],
  [25, 2],
])('with %p friends the ladder opens at step %p', (received, step) => {
  const grades = [5, 10, 20].map((effectivePlayer) => ({
    id: effectivePlayer,
    effectivePlayer,
    rewardMoney: 1,
  }));
  expect(startIndex(grades, received)).toBe(step);
});
