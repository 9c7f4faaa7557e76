/** Money is counted in whole numbers of the smallest unit and leaves as text: no sum is ever a fraction. */
export type Cents = number;

/** A sum as it was typed, digits and one point; nothing when it is none. */
export function fromAmount(text: string): Cents | undefined {
  const [, whole, part = ''] = /^(\d{1,12})(?:\.(\d{1,2}))?$/.exec(text) ?? [];
  return whole === undefined ? undefined : Number(whole) * 100 + Number(part.padEnd(2, '0'));
}

export function asAmount(cents: Cents): string {
  const whole = Math.trunc(Math.abs(cents) / 100);
  return `${cents < 0 ? '-' : ''}${whole}.${String(Math.abs(cents) % 100).padStart(2, '0')}`;
}
