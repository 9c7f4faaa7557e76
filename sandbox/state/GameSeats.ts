import { randomUUID } from 'node:crypto';
import type { Member } from './Members.ts';
import type { Cents } from './money.ts';
import type { Session } from './Sessions.ts';

const TRIAL_PURSE = 1_000_000;

/** Somebody at a game. */
export interface Seat {
  apiId: number;
  gameId: number;
  /** Without one it is a trial, and nobody's money. */
  player?: { member: Member; session: Session };
  trialPurse: Cents;
  locale?: string;
}

/** Who plays what. The ticket is all that a game's page knows of its player. */
export class GameSeats {
  private seats = new Map<string, Seat>();

  take(seat: Omit<Seat, 'trialPurse'>): string {
    const ticket = randomUUID();
    this.seats.set(ticket, { ...seat, trialPurse: TRIAL_PURSE });
    return ticket;
  }

  /** Nothing once the member has gone: the money is not for whoever holds an old page. */
  at(ticket: string | null | undefined): Seat | undefined {
    const seat = this.seats.get(ticket ?? '');
    const { member, session } = seat?.player ?? {};
    return session && (session.member !== member || session.takenOver) ? undefined : seat;
  }
}

/** What lies on the table: the member's money at this provider. */
export const purseOf = ({ player, apiId, trialPurse }: Seat): Cents =>
  player ? player.member.ledger.of(`provider:${apiId}`) : trialPurse;

/** Takes the stake and pays what it won; false when the purse holds less than the stake. */
export function settle(seat: Seat, stake: Cents, won: Cents, about: string): boolean {
  if (!seat.player) {
    if (stake > seat.trialPurse) return false;
    seat.trialPurse += won - stake;
    return true;
  }
  const { ledger } = seat.player.member;
  const purse = `provider:${seat.apiId}` as const;
  return ledger.move('bet', stake, { from: purse, about }) && ledger.move('bet', won, { to: purse, about });
}
