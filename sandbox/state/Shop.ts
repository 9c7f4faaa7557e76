import { randomUUID } from 'node:crypto';
import type { Purse } from './Ledger.ts';
import type { Member } from './Members.ts';

export interface ShopVisit {
  member: Member;
  /** What is for sale: money in the wallet, or the site's own coins. */
  sells: Extract<Purse, 'main' | 'coins'>;
}

/** Pages outside the app where members pay in by themselves. The ticket is all that such a page knows of them. */
export class Shop {
  private visits = new Map<string, ShopVisit>();

  enter(member: Member, sells: ShopVisit['sells']): string {
    for (const [ticket, visit] of this.visits) {
      if (visit.member === member && visit.sells === sells) return ticket;
    }
    const ticket = randomUUID();
    this.visits.set(ticket, { member, sells });
    return ticket;
  }

  at(ticket: string | null | undefined): ShopVisit | undefined {
    return this.visits.get(ticket ?? '');
  }
}
