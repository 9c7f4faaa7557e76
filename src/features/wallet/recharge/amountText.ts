/**
 * What a field for sums keeps of a typed or pasted text: digits and the marks between them, as they stand. Chinese and
 * Japanese keyboards have wide ones, too, and a full stop of their own: without it 100。50 would be 10050.
 */
export const amountText = (typed: string): string =>
  typed
    .normalize('NFKC')
    .replace(/。/g, '.')
    .replace(/[^\d.,]/g, '');

/** A point and two digits. */
export function drawAddOn(): string {
  return `.${String(Math.floor(Math.random() * 100)).padStart(2, '0')}`;
}
