import type { Bet, Member } from './Members.ts';
import type { Cents } from './money.ts';
import type { SiteState } from './SiteState.ts';

interface Range {
  from?: number;
  until?: number;
  /** Only at this provider. */
  apiId?: number;
}

const within = (at: number, { from = 0, until = Number.POSITIVE_INFINITY }: Range) =>
  at >= from && at < until;

/** A bet counts once it is decided. */
const counts = ({ isOpen, isCancelled }: Bet) => !isOpen && !isCancelled;

/** What a member has bet, as rewards count it. */
export const effectiveBets = ({ bets }: Member, range: Range = {}): Cents =>
  bets
    .filter((bet) => counts(bet) && within(bet.at, range) && (range.apiId ?? bet.apiId) === bet.apiId)
    .reduce((sum, { stake }) => sum + stake, 0);

/** What a member has paid in, as rewards count it. */
export const paidIn = (member: Member, { orders }: SiteState, range: Range = {}): Cents =>
  orders.of(member).reduce((sum, order) => {
    const isPaid = order.kind === 'deposit' && order.status === 'success' && order.purse === 'main';
    return isPaid && within(order.doneAt ?? order.at, range) ? sum + order.sum : sum;
  }, 0);
