import type { Amount } from '@/api/types';
import { groupedDecimal, leadingDecimal, toFixedNearest } from '@/core/decimals';
import { moneySettings, placesOf } from './moneySettings';

/** A number with its digits in groups; as it comes on sites whose currency has no decimals. */
export function formatNum<Value extends Amount | null | undefined>(
  value: Value,
  places?: unknown,
): Value | string {
  if (moneySettings().currencyCode === 'VND') return value;
  if (value === null || value === undefined || value === 'null') return '0.00';
  const amount = leadingDecimal(value);
  return amount ? groupedDecimal(toFixedNearest(amount, placesOf(places))) : value;
}
