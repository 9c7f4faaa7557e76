import { randomUUID } from 'node:crypto';
import { type ToldPurse, tellBalance } from './credit.ts';
import type { Member } from './Members.ts';
import type { Cents } from './money.ts';
import type { Pushes } from './Pushes.ts';

export type OrderStatus = 'pending' | 'success' | 'failure';

export interface CoinDeal {
  code: string;
  /** How many. */
  coins: string;
  /** Of one. */
  price: Cents;
}

interface Placed {
  no: string;
  member: Member;
  at: number;
  /** When it was decided. */
  doneAt?: number;
  status: OrderStatus;
}

export interface DepositDetails {
  /** By the ids of the site's tables. */
  channel: string;
  method: number;
  sum: Cents;
  /** More than 0 is given back, less is charged. */
  fee: Cents;
  purse: ToldPurse;
  /** In the purse's own unit, without the offer. */
  arrives: Cents;
  offer?: { id: string; bonus: Cents; audit: Cents };
  deal?: CoinDeal;
  /** Taken out of the member's coin wallet at once. */
  ownCoins?: Cents;
  /** What the payer filled in. */
  payer: Record<string, string>;
}

export interface Deposit extends Placed, DepositDetails {
  kind: 'deposit';
  /** Opens its payment page. */
  ticket: string;
  /** What the member said went wrong. */
  problem?: string;
}

export interface WithdrawalDetails {
  /** The way to pay out, by its code. */
  way: string;
  account: string;
  sum: Cents;
  counterFee: Cents;
  administrativeFee: Cents;
  deductFavorable: Cents;
  /** What is left of the sum after all three. */
  pays: Cents;
  deal?: CoinDeal;
}

export interface Withdrawal extends Placed, WithdrawalDetails {
  kind: 'withdrawals';
  /** The site has paid, the member's bank hasn't yet. */
  isBeingPaid?: boolean;
}

export type Order = Deposit | Withdrawal;

/** Deposits and withdrawals, until somebody decides them and afterwards. Each is decided once. */
export class Orders {
  /** Newest first. */
  readonly all: readonly Order[] = [];
  private readonly pushes: Pushes;
  private readonly nextId: () => number;

  constructor(pushes: Pushes, nextId: () => number) {
    this.pushes = pushes;
    this.nextId = nextId;
  }

  of(member: Member): Order[] {
    return this.all.filter((order) => order.member === member);
  }

  pending(): Order[] {
    return this.all.filter(({ status }) => status === 'pending');
  }

  /** The member's withdrawal that is not decided yet. There is one at a time. */
  running(member: Member): Withdrawal | undefined {
    return this.of(member).find(
      (order): order is Withdrawal => order.kind === 'withdrawals' && order.status === 'pending',
    );
  }

  paidAt(ticket: string | null | undefined): Deposit | undefined {
    return this.all.find((order): order is Deposit => order.kind === 'deposit' && order.ticket === ticket);
  }

  /** Nothing when the member's own coins don't cover it. */
  deposit(member: Member, details: DepositDetails): Deposit | undefined {
    const placed = this.place('D', member);
    const { ownCoins = 0 } = details;
    if (!member.ledger.move('coins', ownCoins, { from: 'coins', about: placed.no })) return undefined;
    return this.keep({ kind: 'deposit', ticket: randomUUID(), ...placed, ...details });
  }

  /** Nothing when there is less in the wallet, or another one is running. */
  withdraw(member: Member, details: WithdrawalDetails): Withdrawal | undefined {
    const placed = this.place('W', member);
    const way = { from: 'main', to: 'withdrawing', about: placed.no } as const;
    if (this.running(member) || !member.ledger.move('withdrawals', details.sum, way)) return undefined;
    tellBalance(this.pushes, member);
    return this.keep({ kind: 'withdrawals', ...placed, ...details });
  }

  /** The money has come, or is paid out. False when the order was decided before. */
  approve(no: string): boolean {
    const order = this.decide(no, 'success');
    if (!order) return false;
    const { member } = order;
    if (order.kind === 'withdrawals') {
      return member.ledger.move('withdrawals', order.sum, { from: 'withdrawing', about: no });
    }
    const { purse, arrives, offer } = order;
    member.ledger.move('deposit', arrives, { to: purse, about: no });
    if (offer) member.ledger.move('favorable', offer.bonus, { to: purse, about: no });
    tellBalance(this.pushes, member, arrives + (offer?.bonus ?? 0), purse);
    return true;
  }

  /** Whatever was taken for the order goes back. */
  refuse(no: string): boolean {
    const order = this.decide(no, 'failure');
    if (!order) return false;
    const { member } = order;
    if (order.kind === 'deposit') {
      return member.ledger.move('coins', order.ownCoins ?? 0, { to: 'coins', about: no });
    }
    member.ledger.move('withdrawals', order.sum, { from: 'withdrawing', to: 'main', about: no });
    tellBalance(this.pushes, member);
    return true;
  }

  private decide(no: string, status: OrderStatus): Order | undefined {
    const order = this.all.find((entry) => entry.no === no);
    if (order?.status !== 'pending') return undefined;
    return Object.assign(order, { status, doneAt: Date.now() });
  }

  private place(letter: string, member: Member): Placed {
    const at = Date.now();
    const day = new Date(at).toISOString().slice(2, 10).replaceAll('-', '');
    return { no: `${letter}${day}${this.nextId()}`, member, at, status: 'pending' };
  }

  private keep<Kind extends Order>(order: Kind): Kind {
    (this.all as Order[]).unshift(order);
    return order;
  }
}
