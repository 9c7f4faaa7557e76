/*
 * Builds the lists of bets, money movements and promotions that a member can look through. Each
 * list is first filtered or merged in full, then counted and cut to the page asked for, so counts
 * and sums cover the whole selection. Stored sums are in hundredths and become amounts only as the
 * rows and totals are written.
 */
import type { PromotionRecordRow, PromotionRecords } from '../../src/api/activity.ts';
import type { BettingRecordAnswer, BettingRecordRow, FundRecordAnswer } from '../../src/api/records.ts';
import { gamesOf, providerWith } from '../content/games/catalogue.ts';
import { promotions } from '../content/promotions.ts';
import { say } from '../content/say.ts';
import type { Application } from '../state/Applications.ts';
import type { Bet } from '../state/Members.ts';
import { asAmount } from '../state/money.ts';
import type { Deposit, OrderStatus } from '../state/Orders.ts';
import { siteOffset, siteTime } from '../state/siteDay.ts';
import { asDetail, asRow, fundRecords, TYPES } from './fundRecords.ts';
import { type ApiTable, type Call, forMembers, ok, refused, tell } from './types.ts';

const DAY = 86_400_000;
/** The site keeps records so long. */
const KEPT = 90 * DAY;

/**
 * Worked out anew on each call, so the limit moves on with the clock while the site runs.
 */
export const minDate = () => Date.now() - KEPT;

/** Whether a moment lies within the days asked for, on the site's clock. The last day itself is not among them. */
export function within({ state }: Call, first = '', end = ''): (record: { at: number }) => boolean {
  // A plain date is parsed as midnight UTC, and taking off the site's offset gives the site's
  // midnight: with 8 hours, a day begins at 16:00 UTC on the day before.
  const from = Date.parse(first) - siteOffset(state);
  const to = Date.parse(end) - siteOffset(state);
  // The same date twice means that one day and not an empty range. Otherwise the end is left out:
  // 1 May to 3 May covers the 1st and the 2nd.
  const until = to === from ? from + DAY : to;
  // A missing or unreadable date is NaN. As a start it turns into 0, so the limit on age decides.
  // As an end it makes `at >= until` false and so sets no upper bound; written as `at < until`,
  // the test would drop every record.
  return ({ at }) => at >= Math.max(from || 0, minDate()) && !(at >= until);
}

/**
 * Pages count from 1: with size 10, page 3 takes the rows at 20 to 29. A size that is missing, 0
 * or no number becomes 10, and a page past the end gives an empty list.
 */
export function pageOf<Row>(rows: readonly Row[], { fields }: Call): Row[] {
  const size = Number(fields['paging.pageSize']) || 10;
  const page = Math.max(1, Number(fields['paging.pageNumber']) || 1);
  return rows.slice((page - 1) * size, page * size);
}

/**
 * Open is looked at first, so an open bet is pending whatever isCancelled says.
 */
const stateOf = ({ isOpen, isCancelled }: Bet): BettingRecordRow['orderState'] => {
  if (isOpen) return 'pending_settle';
  return isCancelled ? 'cancel' : 'settle';
};

/**
 * An unknown provider or game leaves its name undefined instead of failing. An open bet has no
 * profitAmount at all, not a zero; a settled one with stake 500 and won 800 shows a profit of 300
 * hundredths.
 */
export function betRow(bet: Bet, locale?: string): BettingRecordRow {
  const provider = providerWith(bet.apiId);
  const game = provider && gamesOf(provider, locale).find(({ gameId }) => gameId === bet.gameId);
  return {
    id: bet.id,
    url: `/bet/?id=${bet.id}`,
    apiName: provider && say(locale, provider.name, provider.english),
    gameName: game?.name,
    betTime: bet.at,
    singleAmount: asAmount(bet.stake),
    ...(bet.isOpen ? {} : { profitAmount: asAmount(bet.won - bet.stake) }),
    orderState: stateOf(bet),
  };
}

/**
 * `satisfies` demands an entry for each order status and still keeps the tuples, whose last two
 * texts stateRow spreads into say.
 */
const CHECKS = {
  pending: ['1', '待审核', 'In review'],
  success: ['2', '已发放', 'Paid'],
  failure: ['3', '未通过', 'Refused'],
} satisfies Record<OrderStatus, [state: string, chinese: string, english: string]>;

/**
 * Takes deposits and applications alike, as both carry a time and one of the statuses above.
 */
const stateRow = ({ at, status }: Deposit | Application, locale?: string) => {
  const [checkState, ...name] = CHECKS[status];
  return { checkState, checkStateName: say(locale, ...name), applyTime: at };
};

/** An offer that came with a deposit. */
const offerRow = (order: Deposit, locale?: string): PromotionRecordRow => ({
  ...stateRow(order, locale),
  activityName: say(locale, '存款优惠', 'Deposit bonus'),
  preferentialValue: (order.offer?.bonus ?? 0) / 100,
  preferentialAudit: asAmount(order.offer?.audit ?? 0),
  preferentialAuditName: say(locale, '有效投注', 'to be bet'),
});

/**
 * An application whose promotion is not found in the content keeps its row, with an empty name.
 */
function applicationRow(application: Application, locale?: string): PromotionRecordRow {
  const promotion = promotions.find(({ searchId }) => searchId === application.promotion);
  return {
    ...stateRow(application, locale),
    activityName: promotion ? say(locale, promotion.name, promotion.english) : '',
    preferentialValue: application.bonus / 100,
    preferentialAuditName: say(locale, '无流水要求', 'Nothing to be bet'),
  };
}

/** What the member bet, what came and went of the member's money, and the promotions behind it. */
export const records: ApiTable = {
  '/mobile-api/v5/mineOrigin/getBettingList.html': forMembers((call) => {
    const { member, fields } = call;
    const bets = member.bets.filter(within(call, fields['search.beginBetTime'], fields['search.endBetTime']));
    // Runs over all bets in the range, not just the page. An open bet counts in `single` alone; a
    // cancelled one counts in `profit` too, but not in `effective`.
    const sum = (read: (bet: Bet) => number) => asAmount(bets.reduce((total, bet) => total + read(bet), 0));
    return ok<BettingRecordAnswer>({
      list: pageOf(bets, call).map((bet) => betRow(bet, fields.locale)),
      totalSize: bets.length,
      statisticsData: {
        single: sum(({ stake }) => stake),
        profit: sum(({ isOpen, won, stake }) => (isOpen ? 0 : won - stake)),
        effective: sum(({ isOpen, isCancelled, stake }) => (isOpen || isCancelled ? 0 : stake)),
        totalSize: bets.length,
      },
      minDate: siteTime(call.state, minDate()),
    });
  }),
  '/mobile-api/v5/mineOrigin/getFundRecord.html': forMembers((call) => {
    const { member, fields } = call;
    const wanted = fields['search.transactionType'];
    // Dates are applied before the type because the totals below need the range without the type:
    // choosing a type changes the list and its count, not the sums.
    const inRange = fundRecords(call).filter(
      within(call, fields['search.beginCreateTime'], fields['search.endCreateTime']),
    );
    const shown = wanted ? inRange.filter(({ type }) => type === wanted) : inRange;
    // Only successful records count, and by size without sign, so one of -5000 adds 5000 to its
    // total.
    const sumOf = (...types: string[]) =>
      asAmount(
        inRange.reduce(
          (sum, record) =>
            record.status === 'success' && types.includes(record.type) ? sum + Math.abs(record.sum) : sum,
          0,
        ),
      );
    // withdrawSum and transferSum are what the ledger holds at this moment, whatever dates were
    // asked for.
    return ok<FundRecordAnswer>({
      fundListApps: pageOf(shown, call).map((record) => asRow(record, fields.locale)),
      totalCount: shown.length,
      withdrawSum: asAmount(member.ledger.of('withdrawing')),
      transferSum: asAmount(member.ledger.of('transferring')),
      sumPlayerMap: {
        recharge: sumOf('deposit'),
        withdraw: sumOf('withdrawals'),
        favorable: sumOf('favorable', 'recommend'),
        rakeback: sumOf('backwater'),
      },
      minDate: minDate(),
    });
  }),
  '/mobile-api/v5/mineOrigin/getFundRecordDetails.html': forMembers((call) => {
    // Looks through the caller's own records, so the id of somebody else's record is simply not
    // found.
    const record = fundRecords(call).find(({ id }) => id === call.fields.searchId);
    if (!record) return refused('1', tell(call, '记录不存在', 'There is no such record'));
    return ok(asDetail(record, call.fields.locale));
  }),
  '/mobile-api/v5/mineOrigin/getTransactionType.html': forMembers(({ fields }) =>
    ok(
      Object.fromEntries(
        Object.entries(TYPES).map(([type, name]) => [
          type,
          say(fields.locale, ...(name as [string, string])),
        ]),
      ),
    ),
  ),
  '/activity-api/v5/mineOrigin/getMyPromo.html': forMembers((call) => {
    const { state, member, fields } = call;
    // Deposits without an offer are left out; the type guard in the filter lets offerRow take the
    // rest as deposits.
    const offers = state.orders
      .of(member)
      .filter((order): order is Deposit => order.kind === 'deposit' && order.offer !== undefined)
      .map((order) => offerRow(order, fields.locale));
    const applied = state.applications.of(member).map((entry) => applicationRow(entry, fields.locale));
    // Merged and sorted, newest first, before the page is cut; paging the two lists separately
    // would break the order across pages.
    const all = [...offers, ...applied].sort((one, other) => Number(other.applyTime) - Number(one.applyTime));
    return ok<PromotionRecords>({ list: pageOf(all, call), totalCount: all.length });
  }),
};
