import type { Cents } from '../../state/money.ts';
import { type CurrencyCode, currencies } from '../currencies.ts';

interface Coin {
  /** Of one, in cents of a yuan. */
  price: Cents;
  /** How many decimals a number of them may have. */
  decimals: number;
}

const COINS: Record<string, Coin> = {
  USDT: { price: 718, decimals: 2 },
  BTC: { price: 46_210_500, decimals: 8 },
  ETH: { price: 2_418_050, decimals: 6 },
};

export const coinScales = Object.fromEntries(
  Object.entries(COINS).map(([code, { decimals }]) => [code, decimals]),
);

/** A coin at the site's price, in cents of its currency; nothing for money that is no coin. */
export function coinOf(code: string, currency: CurrencyCode): Coin | undefined {
  const coin = Object.hasOwn(COINS, code) ? COINS[code] : undefined;
  return coin && { ...coin, price: coin.price * currencies[currency].worth };
}
