import type { RewardGrade } from '@/api/share';

export const isReached = ({ effectivePlayer }: RewardGrade, received: number): boolean =>
  received >= effectivePlayer;

/** The grade that the ladder opens at: the one after the last that is reached, or the last of all. */
export function startIndex(grades: readonly RewardGrade[], received: number): number {
  const next = grades.reduce((after, grade, index) => (isReached(grade, received) ? index + 1 : after), 0);
  return Math.max(0, Math.min(next, grades.length - 1));
}
