/**
 * The sum that a member typed, ready for an address; 0 for none, nothing for what is no sum. A comma counts as
 * the decimal point that many phones have on their number keys, but not where it may group thousands.
 */
export function plainAmount(typed: string): string | 0 | undefined {
  const amount = typed.trim().replace(/,(\d{1,2})$/, '.$1');
  if (!amount) return 0;
  if (!/^\d+(\.\d+)?$/.test(amount)) return undefined;
  return /[1-9]/.test(amount) ? amount : 0;
}
