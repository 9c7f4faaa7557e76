/** What a field for sums keeps of a typed or pasted text: digits and the marks between them, as they stand. */
export const amountText = (typed: string): string => typed.replace(/[^\d.,]/g, '');

/** A point and two digits. */
export function drawAddOn(): string {
  return `.${String(Math.floor(Math.random() * 100)).padStart(2, '0')}`;
}
