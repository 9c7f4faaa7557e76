import { readAmount } from '@/common/tools/readAmount';

/** The sum that a member typed, ready for an address; 0 for none, nothing for what is no sum or could be two. */
export function plainAmount(typed: string): string | 0 | undefined {
  if (!typed.trim()) return 0;
  const amount = readAmount(typed);
  return amount === undefined || /[1-9]/.test(amount) ? amount : 0;
}
