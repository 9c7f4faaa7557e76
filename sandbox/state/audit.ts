/*
 * Works out whether a member has bet enough to withdraw, and what it costs if not. The orders
 * since the last withdrawal give the deposits to judge, and the member's stakes are dealt out to
 * them, the oldest deposit first. What each deposit receives decides its fee and whether its bonus
 * is lost, and the totals are added up from that.
 */
import type { AuditEntry } from '../../src/api/deposit.ts';
import type { AuditAlertData } from '../../src/api/types.ts';
import type { Member } from './Members.ts';
import { asAmount, type Cents, shareOf } from './money.ts';
import type { Deposit, Orders } from './Orders.ts';

/** What a withdrawal costs of a deposit that was not bet once, in thousandths. */
const ADMINISTRATIVE_FEE = 100;

interface Audited {
  deposit: Deposit;
  bet: Cents;
  needs: Cents;
  fee: Cents;
  offerNeeds: Cents;
  offerFee: Cents;
}

export interface Audit {
  isPassed: boolean;
  administrativeFee: Cents;
  deductFavorable: Cents;
  sums: AuditAlertData;
  /** Newest first. */
  entries: AuditEntry[];
}

/**
 * How far the member's bets have come since the last withdrawal. A deposit must be bet once and its offer several
 * times; a bet counts for the oldest deposit that still needs it.
 */
export function auditOf(member: Member, orders: Orders): Audit {
  const mine = orders.of(member).filter(({ status }) => status !== 'failure');
  // The orders come newest first, so this is the last withdrawal. Failed ones are already gone and
  // start no new period.
  const since = mine.find(({ kind }) => kind === 'withdrawals')?.at ?? 0;
  const deposits = mine.filter(
    (order): order is Deposit =>
      order.kind === 'deposit' && order.status === 'success' && order.purse === 'main' && order.at > since,
  );
  // Copies, oldest first, whose rest can be used up without touching the member's own bets.
  const bets = member.bets.map(({ at, stake }) => ({ at, left: stake })).reverse();
  const take = (from: number, wanted: Cents) => {
    let taken = 0;
    for (const bet of bets) {
      // A bet from before the deposit was completed gives nothing, and what one deposit takes is
      // gone for the next.
      const part = bet.at < from ? 0 : Math.min(bet.left, wanted - taken);
      bet.left -= part;
      taken += part;
    }
    return taken;
  };
  const audited = deposits.reverse().map((deposit): Audited => {
    const { sum: needs, offer, doneAt = 0 } = deposit;
    const offerNeeds = offer?.audit ?? 0;
    // The same stakes serve both demands, so only the larger is taken. With deposits of 10000 and
    // then 5000, no offers and 12000 bet after both, the first takes 10000 and the second 2000,
    // which costs it a fee of 500.
    const bet = take(doneAt, Math.max(needs, offerNeeds));
    return {
      deposit,
      bet,
      needs,
      fee: bet < needs ? shareOf(needs, ADMINISTRATIVE_FEE) : 0,
      offerNeeds,
      offerFee: bet < offerNeeds ? (offer?.bonus ?? 0) : 0,
    };
  });
  const sum = (read: (entry: Audited) => Cents) => audited.reduce((total, entry) => total + read(entry), 0);
  const [administrativeFee, deductFavorable] = [sum(({ fee }) => fee), sum(({ offerFee }) => offerFee)];
  return {
    isPassed: administrativeFee + deductFavorable === 0,
    administrativeFee,
    deductFavorable,
    sums: {
      depositEffNeed: asAmount(sum(({ needs, bet }) => Math.max(0, needs - bet))),
      depositSum: asAmount(administrativeFee),
      favorableEffNeed: asAmount(sum(({ offerNeeds, bet }) => Math.max(0, offerNeeds - bet))),
      favorableSum: asAmount(deductFavorable),
    },
    entries: audited.reverse().map(({ deposit, bet, needs, fee, offerNeeds, offerFee }) => ({
      createTime: deposit.at,
      rechargeAmount: asAmount(deposit.sum),
      rechargeRemindAudit: asAmount(Math.min(bet, needs)),
      rechargeAudit: asAmount(needs),
      rechargeFee: asAmount(fee),
      favorableAmount: asAmount(deposit.offer?.bonus ?? 0),
      favorableRemindAudit: asAmount(Math.min(bet, offerNeeds)),
      favorableAudit: asAmount(offerNeeds),
      favorableFee: asAmount(offerFee),
    })),
  };
}
