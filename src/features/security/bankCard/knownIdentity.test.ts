/*
 * Checks that the defaults for identity papers hold both without a card entry and with a null
 * pattern list.
 */
import type { BankCardEntry } from '@/api/types';
import { knownIdentity } from './knownIdentity';

it('starts with the usual paper where the site names none', () => {
  const nothingAsked = { idCardsPattern: null } as unknown as BankCardEntry;
  for (const card of [undefined, nothingAsked]) {
    expect(knownIdentity(card)).toMatchObject({ types: [], first: 'CC', id: undefined });
  }
});
