import Big from 'big.js';
import type { Amount } from '@/api/types';
import { plainAmount } from '@/common/components/modal/plainAmount';
import { toDecimal } from '@/core/decimals';

/** How much can be paid out at a time. */
export interface WithdrawalLimits {
  withdrawMinNum: Amount;
  withdrawMaxNum: Amount;
}

const read = (value: unknown): Big => toDecimal(value) ?? new Big(0);

/** Nothing where the site has left one out: a missing limit is not a limit of 0. */
export function limitsOf(rank: Partial<WithdrawalLimits> | undefined): WithdrawalLimits | undefined {
  const { withdrawMinNum, withdrawMaxNum } = rank ?? {};
  if (!toDecimal(withdrawMinNum) || !toDecimal(withdrawMaxNum)) return undefined;
  return { withdrawMinNum, withdrawMaxNum } as WithdrawalLimits;
}

export const isBelowMinimum = (balance: Amount | undefined, { withdrawMinNum }: WithdrawalLimits): boolean =>
  read(balance).lt(read(withdrawMinNum));

/** The most that this balance lets out; only whole amounts are paid. */
export function maximumOf(balance: Amount | undefined, { withdrawMaxNum }: WithdrawalLimits): string {
  const [funds, max] = [read(balance), read(withdrawMaxNum)];
  return (funds.lt(max) ? funds : max).toFixed(0, Big.roundDown);
}

/** The typed amount as the site wants it; nothing for what is no whole amount. */
export function wholeAmount(typed: string): string | undefined {
  const amount = plainAmount(typed);
  if (amount === undefined) return undefined;
  const sum = read(amount);
  return sum.eq(sum.round(0)) ? sum.toFixed() : undefined;
}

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
  const [sum, funds, max] = [read(whole), read(balance), read(limits.withdrawMaxNum)];
  if (funds.gte(max) && sum.gt(max)) return 'aboveMaximum';
  if (sum.gt(funds)) return 'aboveBalance';
  if (sum.eq(0)) return 'missing';
  return sum.lt(read(limits.withdrawMinNum)) ? 'belowMinimum' : undefined;
}
