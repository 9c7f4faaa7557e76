import type { Amount } from '@/api/types';
import { toDecimal, toFixedBankers } from '@/core/decimals';

/*
 * What coins are worth goes from the deposit form to the payer's as a text. A dong has no cents: it is written in
 * thousands without their point, so that less than a thousand begins with a zero: "0500" is 500.
 */

export function writeWorth(worth: number, currencyCode: string | undefined): string {
  if (currencyCode !== 'VND') return toFixedBankers(worth, 2);
  return toFixedBankers(toDecimal(worth)?.div(1000).toFixed() ?? '', 3).replace('.', '');
}

/** A worth without a point is a whole number, whatever it begins with; 0.50 stays 0.50. */
export function readWorth(written: Amount): string {
  const text = String(written);
  return /^0\d+$/.test(text) ? text.replace(/^0+(?=\d)/, '') : text;
}
