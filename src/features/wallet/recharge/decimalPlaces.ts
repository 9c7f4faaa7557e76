import type { Amount } from '@/api/types';
import { accMul } from '@/common/tools/products';

interface Coins {
  value: Amount;
  /** Of the coin; the product keeps every digit, so that whoever shows it rounds once. */
  decimal?: number;
  digiccyExchangeRate?: Amount;
}

/** What coins are worth, without the noise of binary fractions; 0 while no number is typed. */
export function decimalPlaces({ value, digiccyExchangeRate = 1 }: Coins): number {
  return accMul(value, digiccyExchangeRate) || 0;
}
