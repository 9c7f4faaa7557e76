import type { Cents } from '../state/money.ts';

export interface Grade {
  /** What must have been paid in, and what must have been bet. */
  deposits: Cents;
  bets: Cents;
  gifts: Record<'vip_promotion' | 'vip_weekly' | 'vip_monthly', Cents>;
}

/** In yuan. */
const grade = (deposits: number, bets: number, rise: number, week: number, month: number): Grade => ({
  deposits: deposits * 100,
  bets: bets * 100,
  gifts: { vip_promotion: rise * 100, vip_weekly: week * 100, vip_monthly: month * 100 },
});

/** By number, from VIP0 on. */
export const vipLadder: readonly Grade[] = [
  grade(0, 0, 0, 0, 0),
  grade(500, 500, 8, 0, 8),
  grade(3000, 1500, 18, 3, 18),
  grade(10_000, 3000, 38, 8, 38),
  grade(30_000, 8000, 88, 18, 88),
  grade(60_000, 20_000, 188, 38, 188),
  grade(120_000, 50_000, 388, 68, 388),
  grade(250_000, 150_000, 888, 128, 688),
  grade(500_000, 400_000, 1888, 288, 1288),
  grade(1_000_000, 1_000_000, 3888, 588, 2888),
  grade(2_000_000, 3_000_000, 8888, 1288, 5888),
];
