import type { SignDetail } from '@/api/task';
import { GIFT_DAYS, STREAK } from './DailySign';

const SIX_DAYS = STREAK - 1;
/** Where the marks of the six days stand on their bar, in shares of its length. */
export const DAY_MARKS = Array.from({ length: SIX_DAYS }, (_, day) => (day + 0.5) / SIX_DAYS);
/** The same for 60, 30, 10 and 7 days, from left to right; the way goes from the right to the left there. */
export const GIFT_MARKS = [0.125, 0.375, 0.625, 0.875] as const;

/** How far a member's streak has come on the panel's two bars. A mark of -1 is none. */
export function streakProgress({ continueNum: days = 0 }: SignDetail = {}) {
  const isFull = days >= STREAK;
  const gifts = GIFT_DAYS.filter((needed) => days >= needed).length;
  return {
    /** Opened envelopes of the first six days. */
    envelopes: Math.min(days, SIX_DAYS),
    isFull,
    dayFill: isFull ? 1 : (DAY_MARKS[days - 1] ?? 0),
    dayMark: isFull ? -1 : days - 1,
    giftFill: isFull ? 1 - (GIFT_MARKS[3 - gifts] ?? 1) : 0,
    giftMark: gifts || days === STREAK ? 3 - gifts : -1,
  };
}
