/** Money is counted in whole numbers of the smallest unit and leaves as text: no sum is ever a fraction. */
export type Cents = number;

/** A sum as it was typed, digits and one point; nothing when it is none. */
export function fromAmount(text: string | undefined): Cents | undefined {
  const [, whole, part = ''] = /^(\d{1,12})(?:\.(\d{1,2}))?$/.exec(text ?? '') ?? [];
  return whole === undefined ? undefined : Number(whole) * 100 + Number(part.padEnd(2, '0'));
}

export function asAmount(cents: Cents): string {
  const whole = Math.trunc(Math.abs(cents) / 100);
  return `${cents < 0 ? '-' : ''}${whole}.${String(Math.abs(cents) % 100).padStart(2, '0')}`;
}

/** A share in thousandths; a half cent counts as one. */
export const shareOf = (sum: Cents, perMille: number): Cents => Math.round((sum * perMille) / 1000);

const COIN = 100_000_000n;

/**
 * What coins are worth at `price` for one, in whole multiples of `step`. Of two equally near sums it is the even one,
 * as the app reckons too. Nothing when the text is no number of coins.
 */
export function worthOf(coins: string | undefined, price: Cents, step = 1): Cents | undefined {
  const [, whole, part = ''] = /^(\d{1,9})(?:\.(\d{1,8}))?$/.exec(coins ?? '') ?? [];
  if (whole === undefined) return undefined;
  const exact = BigInt(whole + part.padEnd(8, '0')) * BigInt(price);
  const unit = COIN * BigInt(step);
  const twice = (exact % unit) * 2n;
  const steps = exact / unit;
  const up = twice > unit || (twice === unit && steps % 2n === 1n);
  return Number(steps + (up ? 1n : 0n)) * step;
}

/** How many coins a sum buys, to that many decimals; the rest stays with the site. */
export function coinsFor(sum: Cents, price: Cents, decimals: number): string {
  const coins = String((BigInt(sum) * 10n ** BigInt(decimals)) / BigInt(price)).padStart(decimals + 1, '0');
  return decimals ? `${coins.slice(0, -decimals)}.${coins.slice(-decimals)}` : coins;
}
