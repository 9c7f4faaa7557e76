import Big from 'big.js';
import type { Amount } from '@/api/types';
import { groupedDecimal, toDecimal } from '@/core/decimals';

/** The product without the noise of binary fractions. */
export function accMul(a: Amount, b: Amount): number {
  const [first, second] = [toDecimal(a), toDecimal(b)];
  return first && second ? first.times(second).toNumber() : Number.NaN;
}

/** The same, after `a` was cut to that many decimals. */
export function accMulVND(a: Amount, b: Amount, digits: number): number {
  return accMul(toDecimal(a)?.round(digits, Big.roundDown).toFixed() ?? '', b);
}

/**
 * One rate times another, for showing: about as many digits as the first rate has, surplus decimals dropped.
 * Nothing when a rate is missing or zero.
 */
export function fixMultiplication(
  a: Amount | null | undefined,
  b: Amount | null | undefined,
  withCommas = false,
): number | string | undefined {
  const [first, second] = [toDecimal(a), toDecimal(b)];
  if (!first || !second || first.eq(0) || second.eq(0)) return undefined;
  const product = first.times(second);
  const text = product.toFixed();
  const point = text.indexOf('.');
  const digits = String(a).replace(/\D/g, '').length;
  const isCut = String(a).includes('.') && point > 0 && text.length - 1 > digits;
  const shown = isCut ? text.slice(0, Math.max(digits + 1, point)).replace(/\.$/, '') : text;
  if (withCommas) return groupedDecimal(shown);
  return isCut ? shown : product.toNumber();
}
