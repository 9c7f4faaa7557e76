import type { SignDetail } from '@/api/task';
import type { Amount } from '@/api/types';

export const STREAK = 7;
/** The days in a row that earn a gift of their own, by its grade. */
export const GIFT_DAYS = [10, 30, 60] as const;
export type Grade = 1 | 2 | 3;

/** What a claim has just brought: the reward of a day, or, by its number of days, a gift. */
export interface Won {
  days?: number;
  amount?: Amount;
}

/** A streak's rewards begin anew after seven days. */
export function wonToday({ continueNum = 0, continueRewards = [] }: SignDetail): Won {
  return { amount: continueRewards[(continueNum + STREAK - 1) % STREAK] };
}

export function wonGift({ totalNum = 0, totalRewards = [] }: SignDetail): Won {
  return { days: GIFT_DAYS[totalNum - 1], amount: totalRewards[totalNum - 1] };
}
