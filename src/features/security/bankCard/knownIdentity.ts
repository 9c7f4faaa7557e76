import type { BankCardEntry } from '@/api/types';

const ID_TYPES = ['CC', 'CE'];

/** What a site that asks for identity papers accepts, and what it knows of the member's already. */
export function knownIdentity(bankCard?: Partial<BankCardEntry>) {
  const patterns = bankCard?.idCardsPattern ?? [];
  const accepted = patterns.filter(({ code }) => ID_TYPES.includes(code));
  return {
    types: accepted.map(({ code, trans }) => ({ value: code, label: trans || code })),
    /** What the form starts with. */
    first: accepted.some(({ code }) => code === 'CC') ? 'CC' : (accepted[0]?.code ?? 'CC'),
    /** The server's words for a number of the wrong form, by kind of paper. */
    messages: Object.fromEntries(accepted.map(({ code, i18n }) => [code, i18n])) as Record<
      string,
      string | undefined
    >,
    id: accepted.findLast(({ remark }) => remark),
    email: patterns.find(({ code }) => code === 'EMAIL')?.remark,
  };
}
