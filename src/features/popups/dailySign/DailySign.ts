import type { SignDetail } from '@/api/task';
import type { Amount } from '@/api/types';
import { figureIn } from '@/core/decimals';
import { recordsIn } from '@/core/http/read';
import { present } from '@/store/deferred';

export const STREAK = 7;
/** The days in a row that earn a gift of their own, by its grade. */
export const GIFT_DAYS = [10, 30, 60] as const;
export type Grade = 1 | 2 | 3;

/** What a claim has just brought: the reward of a day, or, by its number of days, a gift. */
export interface Won {
  days?: number;
  amount?: Amount;
}

/** As the panel reckons with it: some sites write their counts as texts. */
export const readSign = (sent: SignDetail): SignDetail => ({
  ...present(sent),
  continueNum: figureIn(sent.continueNum),
  maxNum: figureIn(sent.maxNum),
  totalNum: figureIn(sent.totalNum),
  availableTotalGrads: recordsIn(sent.availableTotalGrads).map(Number),
});

/** A streak's rewards begin anew after seven days. */
export function wonToday({ continueNum = 0, continueRewards = [] }: SignDetail): Won {
  return { amount: continueRewards[(continueNum + STREAK - 1) % STREAK] };
}

export function wonGift({ totalNum = 0, totalRewards = [] }: SignDetail): Won {
  return { days: GIFT_DAYS[totalNum - 1], amount: totalRewards[totalNum - 1] };
}
