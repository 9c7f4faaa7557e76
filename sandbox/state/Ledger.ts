import type { Cents } from './money.ts';

/** Where a member's money can be. Coins and diamonds are no money: each is counted in hundredths of itself. */
export type Purse = 'main' | 'transferring' | 'withdrawing' | 'coins' | 'diamonds' | `provider:${number}`;

/** The first six are what the app calls the kinds of its fund records. */
export type EntryKind =
  | 'deposit'
  | 'withdrawals'
  | 'transfers'
  | 'favorable'
  | 'backwater'
  | 'recommend'
  | 'bet'
  | 'coins'
  | 'correction';

/** One movement. Without `from` it came from outside, without `to` it left. */
export interface Entry {
  kind: EntryKind;
  sum: Cents;
  from?: Purse;
  to?: Purse;
  /** The number of the order or bet that it belongs to. */
  about?: string;
  at: number;
}

/** All of one member's money. It changes through entries alone, and no purse ever holds less than nothing. */
export class Ledger {
  /** Oldest first. */
  readonly entries: readonly Entry[] = [];
  private sums = new Map<Purse, Cents>();

  /** What a purse holds. */
  of(purse: Purse): Cents {
    return this.sums.get(purse) ?? 0;
  }

  /** The providers that hold some of it. */
  providers(): number[] {
    return [...this.sums].flatMap(([purse, sum]) =>
      purse.startsWith('provider:') && sum ? [Number(purse.slice('provider:'.length))] : [],
    );
  }

  /** All money, wherever it is. */
  total(): Cents {
    const held = this.providers().reduce((total, apiId) => total + this.of(`provider:${apiId}`), 0);
    return this.of('main') + this.of('transferring') + held;
  }

  /** False, and nothing has moved, when the purse holds less than that. */
  move(kind: EntryKind, sum: Cents, way: Pick<Entry, 'from' | 'to' | 'about'>): boolean {
    if (!Number.isSafeInteger(sum) || sum < 0) throw new RangeError(`${sum} is no sum of money`);
    const { from, to } = way;
    if (from && this.of(from) < sum) return false;
    if (sum === 0) return true;
    if (from) this.sums.set(from, this.of(from) - sum);
    if (to) this.sums.set(to, this.of(to) + sum);
    (this.entries as Entry[]).push({ kind, sum, ...way, at: Date.now() });
    return true;
  }

  /** Makes a purse hold just this, for demo accounts and for tests. */
  set(purse: Purse, sum: Cents): void {
    const more = sum - this.of(purse);
    this.move('correction', Math.abs(more), more < 0 ? { from: purse } : { to: purse });
  }
}
