import { tellBalance } from './credit.ts';
import type { EntryKind } from './Ledger.ts';
import type { Member } from './Members.ts';
import type { Cents } from './money.ts';
import type { SiteState } from './SiteState.ts';

/** Whether the member has had this reward: the ledger itself remembers it, by the name it was booked under. */
export const isRewarded = ({ ledger }: Member, name: string): boolean =>
  ledger.entries.some(({ about }) => about === name);

/** Gives a reward and tells the member's app. False, and nothing is given, when the member has had it. */
export function reward(
  { pushes }: SiteState,
  member: Member,
  name: string,
  sum: Cents,
  kind: EntryKind = 'favorable',
): boolean {
  if (isRewarded(member, name)) return false;
  member.ledger.move(kind, sum, { to: 'main', about: name });
  tellBalance(pushes, member, sum);
  return true;
}
