/*
 * Gives a member a past by letting the ledger and the orders do their usual work now and then
 * setting the times back. `twoMonths` gathers deposits, withdrawals, gifts and visits as events,
 * runs them from the oldest to the newest and adds the daily rebates last. `past` redates ledger
 * entries, `pastOrder` also the order and its number. The balances are lifted before and put back
 * at the end, so nothing in between should rely on them.
 */
import type { EntryKind, Purse } from '../state/Ledger.ts';
import type { Member } from '../state/Members.ts';
import { type Cents, coinsFor, shareOf } from '../state/money.ts';
import type { Order } from '../state/Orders.ts';
import { payRakeBack } from '../state/rakeBack.ts';
import type { SiteState } from '../state/SiteState.ts';
import { siteDay, startOfDay } from '../state/siteDay.ts';
import { gamesOf, providers } from './games/catalogue.ts';
import { entranceOf } from './games/entrances.ts';
import { channels } from './money/channels.ts';
import { coinOf } from './money/coins.ts';

const MINUTE = 60_000;
const DAY = 1440 * MINUTE;
const DAYS = 60;
/**
 * Four of them fall into the last hours; the other 36 are spread over 60 days, one every 40 hours.
 */
const VISITS = 40;
const BETS_A_VISIT = 5;
/** So many visits are of the last hours: whoever looks at today's bets finds more than a page of them. */
const VISITS_NOW = 4;

interface PastDeposit {
  /**
   * May be a fraction: 0.12 is a little under three hours ago.
   */
  daysAgo: number;
  method: number;
  /** In yuan, or as many coins. */
  sum: number;
  /** Paid unless it says otherwise. */
  ends?: 'open' | 'failure';
  /**
   * In yuan, also when the deposit is made in coins.
   */
  bonus?: number;
  purse?: 'diamonds';
}

/** One for each way that a deposit's record can look. */
const DEPOSITS: PastDeposit[] = [
  { daysAgo: 59, method: 101, sum: 2000, bonus: 888 },
  { daysAgo: 55, method: 701, sum: 100 },
  { daysAgo: 48, method: 302, sum: 500 },
  { daysAgo: 44, method: 401, sum: 300, ends: 'failure' },
  { daysAgo: 39, method: 704, sum: 0.01 },
  { daysAgo: 33, method: 901, sum: 5000 },
  { daysAgo: 27, method: 703, sum: 1000 },
  { daysAgo: 20, method: 201, sum: 3000, bonus: 60 },
  { daysAgo: 16, method: 501, sum: 100, purse: 'diamonds' },
  { daysAgo: 9, method: 705, sum: 0.1 },
  { daysAgo: 4, method: 801, sum: 500 },
  { daysAgo: 0.12, method: 102, sum: 500, ends: 'open' },
  { daysAgo: 0.1, method: 202, sum: 1000, ends: 'open' },
  { daysAgo: 0.08, method: 603, sum: 200, ends: 'failure' },
];

/**
 * Left out, `ends` means paid. `sum` and `deducted` are in yuan, even where the money leaves as
 * coins.
 */
interface PastWithdrawal {
  daysAgo: number;
  /**
   * 'bank', or a code that `coinOf` may know; if it does, the order gets a coin deal and the
   * higher fee rate.
   */
  way: string;
  sum: number;
  /** The site has paid; the bank hasn't yet. */
  ends?: 'failure' | 'lssuing';
  deducted?: number;
}

const WITHDRAWALS: PastWithdrawal[] = [
  { daysAgo: 52, way: 'bank', sum: 800 },
  { daysAgo: 41, way: 'USDT', sum: 1500 },
  { daysAgo: 30, way: 'e-cny', sum: 600, ends: 'failure' },
  { daysAgo: 23, way: 'BTC', sum: 2000 },
  { daysAgo: 14, way: 'bank', sum: 1200, deducted: 60 },
  { daysAgo: 7, way: 'velqa', sum: 400 },
  { daysAgo: 2, way: 'bank', sum: 1000, ends: 'lssuing' },
];

/**
 * In cents. The first eight are weekly: week 0 is 1 day ago with 1240, week 7 is 50 days ago with
 * 1240 + 7 * 385 = 3935.
 */
const GIFTS: [daysAgo: number, kind: EntryKind, sum: Cents][] = [
  ...Array.from({ length: 8 }, (_, week): [number, EntryKind, Cents] => [
    week * 7 + 1,
    'backwater',
    1240 + week * 385,
  ]),
  [50, 'recommend', 3800],
  [36, 'favorable', 1880],
  [18, 'recommend', 6600],
  [5, 'favorable', 8800],
  [0.09, 'backwater', 2618],
];

/** Lets something happen at an earlier moment: everything it leaves behind is of that time. */
function past(member: Member, at: number, happen: () => unknown): void {
  // Counts on new entries being added at the end of this same array: those beyond the old length
  // are the ones that `happen` made.
  const { entries } = member.ledger;
  const before = entries.length;
  happen();
  const added = entries.slice(before);
  for (const entry of added) entry.at = at;
}

/** The same for an order, whose number tells its day. */
function pastOrder(member: Member, at: number, place: () => Order | undefined): void {
  past(member, at, () => {
    // Placed inside `past`, so the entries that the order books are redated as well.
    const order = place();
    if (!order) return;
    // Both are read before the order changes; the old number is still needed to find its entries.
    const { no, doneAt } = order;
    // 2031-03-07 becomes 310307.
    const day = new Date(at).toISOString().slice(2, 10).replaceAll('-', '');
    // The first six digits in a row give way to the day. Only an order that is done gets a
    // `doneAt`, four minutes after it was placed; an open one stays without.
    Object.assign(order, {
      at,
      no: no.replace(/\d{6}/, day),
      ...(doneAt ? { doneAt: at + 4 * MINUTE } : {}),
    });
    // Entries point to their order by its number and would lose it without this.
    for (const entry of member.ledger.entries) if (entry.about === no) entry.about = order.no;
  });
}

function deposit({ orders, settings }: SiteState, member: Member, given: PastDeposit): Order | undefined {
  const { method: id, ends, bonus, purse = 'main' } = given;
  const channel = channels.find(({ methods }) => methods.some((method) => method.id === id));
  const method = channel?.methods.find((entry) => entry.id === id);
  // An unknown method places no order.
  if (!channel || !method) return undefined;
  // Only a coin sent directly has a price here; a method that goes by link is reckoned in yuan.
  const coin = channel.kind === 'coin' && !method.byLink && coinOf(method.bankCode, settings.currency);
  // Prices are in cents for one coin: 100 coins at 700 make 70,000 cents, just as 700 yuan do.
  // Rounding keeps whole cents for parts of a coin.
  const sum = Math.round(given.sum * (coin ? coin.price : 100));
  // A fee can go either way: the share is taken of its size and the sign put back. Below zero it
  // lessens what arrives, above zero it adds to it.
  const fee = method.fee ? Math.sign(method.fee) * shareOf(sum, Math.abs(method.fee)) : 0;
  // Diamonds arrive at ten for a cent, without the fee. An offer's audit is three times deposit
  // and bonus: 2000 yuan with 888 give (200,000 + 88,800) * 3 = 866,400 cents.
  const order = orders.deposit(member, {
    channel: channel.code,
    method: id,
    sum,
    fee,
    purse,
    arrives: purse === 'diamonds' ? sum * 10 : sum + fee,
    ...(bonus ? { offer: { id: '5102', bonus: bonus * 100, audit: (sum + bonus * 100) * 3 } } : {}),
    ...(coin ? { deal: { code: method.bankCode, coins: String(given.sum), price: coin.price } } : {}),
    payer: { 'result.payerName': member.realName, 'result.txid': coin ? `0x5a4d${id}b0e1c7f2` : '' },
  });
  // Settled here, while the order still has the number it was given; `pastOrder` changes it
  // afterwards. An 'open' one is left waiting.
  if (order && ends === 'failure') orders.refuse(order.no);
  else if (order && !ends) orders.approve(order.no);
  return order;
}

function withdraw({ orders, settings }: SiteState, member: Member, given: PastWithdrawal): Order | undefined {
  const { way, ends, deducted = 0 } = given;
  const sum = given.sum * 100;
  const coin = coinOf(way, settings.currency);
  const fees = {
    counterFee: shareOf(sum, coin ? 10 : 2),
    administrativeFee: 0,
    deductFavorable: deducted * 100,
  };
  // `administrativeFee` is left out because it is 0 here; another value would have to be taken off
  // too.
  const pays = sum - fees.counterFee - fees.deductFavorable;
  const order = orders.withdraw(member, {
    way,
    account: member.payoutAccounts.get('bank')?.bankcardNumber ?? '',
    sum,
    ...fees,
    pays,
    ...(coin
      ? { deal: { code: way, coins: coinsFor(pays, coin.price, coin.decimals), price: coin.price } }
      : {}),
  });
  if (!order) return undefined;
  // One that is 'lssuing' is approved as well and then marked as being paid.
  if (ends === 'failure') orders.refuse(order.no);
  else orders.approve(order.no);
  if (ends === 'lssuing') order.isBeingPaid = true;
  return order;
}

/**
 * A visit needs a game to bet on and a provider that lets members in.
 */
const openProviders = providers.filter(({ id, games }) => games.length && entranceOf(id) !== 'closed');

/** Some bets at one provider. The money goes there before and comes back afterwards. */
function play(state: SiteState, member: Member, visit: number, begin: number): void {
  const { ledger } = member;
  // Steps of 7 keep visits that follow each other at different providers, unless the list's length
  // divides 7.
  const provider = openProviders[(visit * 7) % openProviders.length];
  if (!provider) return;
  const purse: Purse = `provider:${provider.id}`;
  // What already lay there stays; only the rest goes back at the end.
  const kept = ledger.of(purse);
  const games = gamesOf(provider);
  // Visits run oldest first, so the newest one has the last word.
  member.signedInAt = begin;
  const isLast = visit === VISITS - 1;
  const transfer = (at: number, sum: Cents, from: Purse, to: Purse) =>
    past(member, at, () => ledger.move('transfers', sum, { from, to, about: `T${state.nextId()}` }));
  // 50,000 cents cover five stakes, at most 13,500 together, even if all are lost.
  transfer(begin, 50_000, 'main', purse);
  for (let index = 0; index < BETS_A_VISIT; index += 1) {
    // Bets fall on minutes 1, 4, 7, 10 and 13, before the money returns at 18.
    const at = begin + (index * 3 + 1) * MINUTE;
    // Any order will do, as long as it is the same each time.
    const luck = (visit * 31 + index * 17) % 10;
    const stake = [500, 1000, 2000, 5000][(visit + index) % 4] ?? 500;
    // The last two bets of the newest visit are still undecided.
    const isOpen = isLast && index > 2;
    const isCancelled = !isOpen && luck === 9;
    // Luck 0 to 4 wins, at a rate from 1100 up to 2500; 5 and above loses.
    const prize = luck > 4 ? 0 : shareOf(stake, 1100 + luck * 350);
    // A cancelled bet gives the stake back, an open one nothing yet.
    const won = isCancelled ? stake : isOpen ? 0 : prize;
    const id = state.nextId();
    const gameId = games[(visit + index) % games.length]?.gameId ?? 0;
    past(member, at, () => {
      ledger.move('bet', stake, { from: purse, about: String(id) });
      ledger.move('bet', won, { to: purse, about: String(id) });
    });
    // Put in front, so the newest bet comes first.
    member.bets.unshift({ id, apiId: provider.id, gameId, stake, won, at, isOpen, isCancelled });
    member.played.set(gameId, [...(member.played.get(gameId) ?? []), at]);
  }
  transfer(begin + 18 * MINUTE, ledger.of(purse) - kept, purse, 'main');
}

/**
 * Two months of a member's life: bets at every provider, money that came and went in every way. At the end the member
 * has what the account began with.
 */
export function twoMonths(state: SiteState, member: Member): void {
  const { ledger } = member;
  const now = Date.now();
  const before = { main: ledger.of('main'), coins: ledger.of('coins'), diamonds: ledger.of('diamonds') };
  // Enough for the transfers and withdrawals to come.
  ledger.set('main', before.main + 1_000_000);
  // A day before the first event, so what the account began with stays the oldest.
  for (const entry of ledger.entries) entry.at = now - (DAYS + 1) * DAY;

  // The last four visits were 80, 60, 40 and 20 minutes ago; the one before them 40 hours.
  const events: [at: number, happen: (at: number) => void][] = [
    ...DEPOSITS.map((given): (typeof events)[number] => [
      now - given.daysAgo * DAY,
      (at) => pastOrder(member, at, () => deposit(state, member, given)),
    ]),
    ...WITHDRAWALS.map((given): (typeof events)[number] => [
      now - given.daysAgo * DAY,
      (at) => pastOrder(member, at, () => withdraw(state, member, given)),
    ]),
    ...GIFTS.map(([daysAgo, kind, sum]): (typeof events)[number] => [
      now - daysAgo * DAY,
      (at) => past(member, at, () => ledger.move(kind, sum, { to: 'main' })),
    ]),
    ...Array.from({ length: VISITS }, (_, visit): (typeof events)[number] => {
      const left = VISITS - visit;
      const ago =
        left <= VISITS_NOW ? left * 20 * MINUTE : ((left - VISITS_NOW) * DAYS * DAY) / (VISITS - VISITS_NOW);
      return [now - ago, (at) => play(state, member, visit, at)];
    }),
  ];
  // The order matters: ids, the list of bets and the last sign-in follow the order in which events
  // run.
  for (const [at, happen] of events.sort(([one], [other]) => one - other)) happen(at);
  // The member took the rebate of each day in its evening.
  for (let day = siteDay(state) - DAYS; day < siteDay(state); day += 1) {
    // Five minutes before the day ends, and only once all bets are in. Today is left out, as it
    // isn't over.
    past(member, startOfDay(state, day + 1) - 5 * MINUTE, () => payRakeBack(member, state, day));
  }
  for (const [purse, sum] of Object.entries(before)) ledger.set(purse as keyof typeof before, sum);
}
