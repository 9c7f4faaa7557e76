import type { RewardGrade } from '@/api/share';
import { figureIn } from '@/core/decimals';

export const isReached = ({ effectivePlayer }: RewardGrade, received: number): boolean =>
  received >= (figureIn(effectivePlayer) ?? 0);

/** The grade that the ladder opens at: the one after the last that is reached, or the last of all. */
export function startIndex(grades: readonly RewardGrade[], received: number): number {
  const next = grades.reduce((after, grade, index) => (isReached(grade, received) ? index + 1 : after), 0);
  return Math.max(0, Math.min(next, grades.length - 1));
}
