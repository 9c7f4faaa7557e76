import type { DepositTutorial } from '@/api/deposit';
import { figureIn } from '@/core/decimals';
import { recordsIn } from '@/core/http/read';

/** A link, which is the same in every language. */
export const isLink = ({ tutorialsType }: DepositTutorial): boolean => figureIn(tutorialsType) === 5;

/** The tutorial that a method of digital currency shows in a language, if it has one. */
export function tutorialIn(
  language: string,
  tutorials?: readonly DepositTutorial[],
): DepositTutorial | undefined {
  const first = recordsIn(tutorials).find(
    (tutorial) => isLink(tutorial) || tutorial.local?.replace('_', '-') === language,
  );
  return figureIn(first?.tutorialsType) === 4 ? undefined : first;
}
