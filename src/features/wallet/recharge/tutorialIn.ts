import type { DepositTutorial } from '@/api/deposit';

/** The tutorial that a method of digital currency shows in a language, if it has one. */
export function tutorialIn(
  language: string,
  tutorials: readonly DepositTutorial[] = [],
): DepositTutorial | undefined {
  const first = tutorials.find(
    ({ tutorialsType, local }) => tutorialsType === '5' || local?.replace('_', '-') === language,
  );
  return first?.tutorialsType === '4' ? undefined : first;
}
