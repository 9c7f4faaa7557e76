import Big from 'big.js';
import type { Amount } from '@/api/types';
import { toDecimal } from '@/core/decimals';

/** How much can be paid out at a time. What the site leaves out is no limit; 0 is one. */
export interface WithdrawalLimits {
  withdrawMinNum?: Amount;
  withdrawMaxNum?: Amount;
}

const read = (value: unknown): Big => toDecimal(value) ?? new Big(0);

const limitIn = (value: Amount | undefined) => (toDecimal(value) ? value : undefined);

export const limitsOf = (rank?: WithdrawalLimits | null): WithdrawalLimits => ({
  withdrawMinNum: limitIn(rank?.withdrawMinNum),
  withdrawMaxNum: limitIn(rank?.withdrawMaxNum),
});

export const isBelowMinimum = (balance: Amount | undefined, { withdrawMinNum }: WithdrawalLimits): boolean =>
  read(balance).lt(read(withdrawMinNum));

/** The most that this balance lets out; only whole amounts are paid. */
export function maximumOf(balance: Amount | undefined, { withdrawMaxNum }: WithdrawalLimits): string {
  const [funds, max] = [read(balance), toDecimal(withdrawMaxNum)];
  return (max?.lt(funds) ? max : funds).toFixed(0, Big.roundDown);
}

/** The typed amount as the site wants it; nothing for what is more than digits: "200.000" may mean either of two sums. */
export const wholeAmount = (typed: string): string | undefined =>
  /^\d*$/.test(typed.trim()) ? read(typed).toFixed() : undefined;

export type AmountFault =
  'tooPoor' | 'notWhole' | 'aboveMaximum' | 'aboveBalance' | 'missing' | 'belowMinimum';

/** Why this amount can't be paid out, if it can't. */
export function amountFault(
  typed: string,
  balance: Amount | undefined,
  limits: WithdrawalLimits,
): AmountFault | undefined {
  if (isBelowMinimum(balance, limits)) return 'tooPoor';
  const whole = wholeAmount(typed);
  if (whole === undefined) return 'notWhole';
  const [sum, funds, max] = [read(whole), read(balance), toDecimal(limits.withdrawMaxNum)];
  if (max && funds.gte(max) && sum.gt(max)) return 'aboveMaximum';
  if (sum.gt(funds)) return 'aboveBalance';
  if (sum.eq(0)) return 'missing';
  return sum.lt(read(limits.withdrawMinNum)) ? 'belowMinimum' : undefined;
}
