/** Money is counted in whole numbers of the smallest unit and leaves as text: no sum is ever a fraction. */
export type Cents = number;

export function asAmount(cents: Cents): string {
  const whole = Math.trunc(Math.abs(cents) / 100);
  return `${cents < 0 ? '-' : ''}${whole}.${String(Math.abs(cents) % 100).padStart(2, '0')}`;
}
