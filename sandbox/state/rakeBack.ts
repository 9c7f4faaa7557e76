import { providers } from '../content/games/catalogue.ts';
import { effectiveBets } from './activity.ts';
import type { Entry } from './Ledger.ts';
import type { Member } from './Members.ts';
import type { Cents } from './money.ts';
import type { SiteState } from './SiteState.ts';
import { siteDay, startOfDay } from './siteDay.ts';

/** What comes back of the bets on each kind of game, in thousandths. */
export const RATES: Readonly<Record<number, number>> = { 1: 6, 2: 8, 5: 7, 4: 4, 3: 5, 6: 5 };

/** It is booked with its provider and the bets that it was paid for. */
const PAID = /^rake:(\d+):(\d+)$/;

interface Payment extends Entry {
  apiId: number;
  bets: Cents;
}

/** Oldest first. */
export const rakeBackPaid = ({ ledger }: Member): Payment[] =>
  ledger.entries.flatMap((entry) => {
    const [, apiId, bets] = PAID.exec(entry.about ?? '') ?? [];
    return apiId ? { ...entry, apiId: Number(apiId), bets: Number(bets) } : [];
  });

interface Account {
  apiId: number;
  apiTypeId: number;
  bets: Cents;
  /** Those that nothing was paid for yet. */
  openBets: Cents;
  paid: Cents;
  due: Cents;
}

/** How it stands with each provider on a day of the site. */
export function rakeBackOf(member: Member, state: SiteState, day = siteDay(state)): Account[] {
  const range = { from: startOfDay(state, day), until: startOfDay(state, day + 1) };
  const payments = rakeBackPaid(member).filter(({ at }) => siteDay(state, at) === day);
  return providers.map(({ id: apiId, apiTypeId }) => {
    const own = payments.filter((payment) => payment.apiId === apiId);
    const bets = effectiveBets(member, { ...range, apiId });
    const paid = own.reduce((sum, payment) => sum + payment.sum, 0);
    const paidFor = own.reduce((sum, payment) => sum + payment.bets, 0);
    // Reckoned for the day as a whole: many small payments come to what one would.
    const due = Math.max(0, Math.floor((bets * (RATES[apiTypeId] ?? 0)) / 1000) - paid);
    return { apiId, apiTypeId, bets, openBets: bets - paidFor, paid, due };
  });
}

/** Pays what is due for a day. Gives the sum. */
export function payRakeBack(member: Member, state: SiteState, day?: number): Cents {
  const accounts = rakeBackOf(member, state, day).filter(({ due }) => due > 0);
  for (const { apiId, openBets, due } of accounts) {
    member.ledger.move('backwater', due, { to: 'main', about: `rake:${apiId}:${openBets}` });
  }
  return accounts.reduce((sum, { due }) => sum + due, 0);
}
