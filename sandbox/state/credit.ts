import type { Member } from './Members.ts';
import { asAmount, type Cents } from './money.ts';
import type { SiteState } from './SiteState.ts';

/** Gives a member money, and tells the member's app. */
export function credit({ pushes }: SiteState, member: Member, sum: Cents): void {
  member.balance += sum;
  pushes.send(
    member,
    ['user_balance_change', { balanceAfter: asAmount(member.balance) }],
    ['user_balance_add', { balanceAdd: asAmount(sum) }],
  );
}
