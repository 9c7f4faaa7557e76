import { leadingDecimal } from '@/core/decimals';

/** Turns a shown sum back into a number; a text without a digit comes back as it is. */
export function MoneyToNumber(text: string): number | string {
  const amount = leadingDecimal(/-?\d.*/s.exec(text)?.[0]);
  return amount ? amount.toNumber() : text;
}
