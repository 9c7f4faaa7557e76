import { FRIEND, GRADES, TIERS } from '../content/friends.ts';
import { tellBalance } from './credit.ts';
import type { Friend } from './Friends.ts';
import type { Member } from './Members.ts';
import type { Cents } from './money.ts';
import { isRewarded } from './reward.ts';
import type { SiteState } from './SiteState.ts';
import { siteDay, siteSpan, startOfDay } from './siteDay.ts';

/** So many weeks a bonus can still be claimed. */
const WEEKS = 5;

/** Something that friends have brought. It is booked under its id. */
export interface Earned {
  id: string;
  sum: Cents;
  at: number;
}

/** A week's share of what the team has bet. */
export interface WeeklyBonus extends Earned {
  /** What the friends' own teams brought them. */
  teamSum: Cents;
}

export const counts = (friend: Friend): boolean =>
  friend.paidIn() >= FRIEND.paidIn && friend.bets() >= FRIEND.bets;

/** The share of a week's bets that a team brings. */
function bonusOf(bets: Cents, friends: number): Cents {
  const tier = TIERS.filter((row) => friends >= row.friends && bets >= row.bets).at(-1);
  return tier
    ? Math.min(Math.floor((bets * tier.perMille) / 1000), tier.most ?? Number.POSITIVE_INFINITY)
    : 0;
}

/** The bonuses of the weeks that are over, the latest first. */
export function weeklyBonuses(member: Member, state: SiteState): WeeklyBonus[] {
  const friends = state.friends.of(member);
  const [monday] = siteSpan(state, 'week');
  return Array.from({ length: WEEKS }, (_, week) => {
    const until = startOfDay(state, monday - 7 * week);
    const span = { from: startOfDay(state, monday - 7 * (week + 1)), until };
    const team = friends.filter(({ joinedAt }) => joinedAt < until);
    const bets = team.reduce((sum, friend) => sum + friend.bets(span), 0);
    const sum = bonusOf(bets, team.filter(counts).length);
    return { id: `week${monday - 7 * (week + 1)}`, sum, teamSum: Math.floor(sum / 4), at: until };
  }).filter(({ sum }) => sum > 0);
}

/** Everything that a member's friends have brought so far, claimed or not. */
export function earned(member: Member, state: SiteState): Earned[] {
  const counting = state.friends.of(member).filter(counts);
  return [
    ...weeklyBonuses(member, state),
    ...counting.map(({ username, joinedAt }) => ({
      id: `friend-${username}`,
      sum: FRIEND.reward,
      at: joinedAt,
    })),
    ...GRADES.filter(([friends]) => counting.length >= friends).map(([friends, sum]) => ({
      id: `grade${friends}`,
      sum,
      at: Date.now(),
    })),
  ];
}

export const due = (member: Member, state: SiteState): Earned[] =>
  earned(member, state).filter(({ id }) => !isRewarded(member, id));

/** Pays what of these is due, each of it once. Gives the sum. */
export function payDue(member: Member, state: SiteState, ids: readonly string[]): Cents {
  const owed = due(member, state).filter(({ id }) => ids.includes(id));
  for (const { id, sum } of owed) member.ledger.move('recommend', sum, { to: 'main', about: id });
  const total = owed.reduce((all, { sum }) => all + sum, 0);
  if (total) tellBalance(state.pushes, member, total);
  return total;
}

/** Whether a moment is of this day of the site. */
export const isToday = (at: number, state: SiteState): boolean => siteDay(state, at) === siteDay(state);
