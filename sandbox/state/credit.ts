import type { EntryKind, Purse } from './Ledger.ts';
import type { Member } from './Members.ts';
import { asAmount, type Cents } from './money.ts';
import type { Push, Pushes } from './Pushes.ts';
import type { SiteState } from './SiteState.ts';

/** The purses whose balance the app is told of by itself. */
export type ToldPurse = Extract<Purse, 'main' | 'diamonds'>;

const KINDS = {
  main: { push: 'user_balance_change', wallet: {} },
  diamonds: { push: 'live_user_balance_change', wallet: { walletType: 'liveWallet' } },
} as const;

/** Tells the member's app what the purse holds now, and what has just come into it. */
export function tellBalance(pushes: Pushes, member: Member, added: Cents = 0, purse: ToldPurse = 'main') {
  const { push, wallet } = KINDS[purse];
  const news: Push[] = [[push, { balanceAfter: asAmount(member.ledger.of(purse)) }]];
  if (added) news.push(['user_balance_add', { balanceAdd: asAmount(added), ...wallet }]);
  pushes.send(member, ...news);
}

/** Gives a member money, and tells the member's app. */
export function credit(
  { pushes }: SiteState,
  member: Member,
  sum: Cents,
  kind: EntryKind = 'favorable',
): void {
  member.ledger.move(kind, sum, { to: 'main' });
  tellBalance(pushes, member, sum);
}
