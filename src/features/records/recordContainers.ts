/*
 * Builds the stores behind the betting and transaction pages. Each picks the member's time zone,
 * derives a one-day range from it as starting values, and wraps a records service in a `pagedList`
 * whose first and next loaders the page calls.
 */
import { paging } from '@/api/paging';
import type { BettingQuery, FundQuery } from '@/api/records';
import type { Paging } from '@/api/types';
import { createContainer } from '@/containers/createContainer';
import { t } from '@/core/i18n/i18n';
import { pagedList } from '@/core/pagedList';
import { dayOf, formatSearchDate } from '@/core/siteClock';

const RECORDS = 10;

/** A search begins with the member's today. */
function today({ timezone }: { timezone?: string }) {
  // At 20:00 UTC on 10 March, a member at GMT+05:30 already has the 11th, so the range runs from
  // 2024-03-11 to 2024-03-12.
  const startTime = formatSearchDate(Date.now(), timezone || undefined);
  return { startTime, endTime: dayOf(startTime, 1) };
}

export const BettingRecordContainer = createContainer({
  rebuild: 'never',
  pick: ({ user, config }) => ({ timezone: user.timezone, config }),
  values: today,
  services: ({ records }) => {
    const bets = pagedList({
      pageSize: RECORDS,
      // The query is spread last and would override the paging fields, so its type leaves them
      // out. The statistics asked for here feed the page's totals.
      ask: (page, query: Omit<BettingQuery, keyof Paging>) =>
        records.getBettingRecords({ ...paging(page, RECORDS), isShowStatistics: true, ...query }),
      read: (data) => ({ rows: data?.list, total: data?.totalSize }),
      key: ({ id }) => id,
    });
    // Refreshing is the same call as a first search.
    return { getBettingRecords: bets.first, refreshFn: bets.first, pagingFn: bets.next };
  },
});

export const TransactionRecordsContainer = createContainer({
  rebuild: 'never',
  pick: ({ user }) => ({ timezone: user.timezone }),
  values: today,
  services: ({ records }) => {
    const movements = pagedList({
      pageSize: RECORDS,
      ask: (page, query: Omit<FundQuery, keyof Paging>) =>
        records.getTransactionRecords({ ...paging(page, RECORDS), ...query }),
      // This service names its rows and total differently from the betting one; `read` evens that
      // out for `pagedList`.
      read: (data) => ({ rows: data?.fundListApps, total: data?.totalCount }),
      key: ({ id }) => id,
    });
    return {
      getTransactionRecords: movements.first,
      refreshFn: movements.first,
      pagingFn: movements.next,
      getTransactionRecordsDetail: records.getTransactionRecordsDetail,
      /** The types to choose from, all of them first. */
      async getTransactionType() {
        const answer = await records.getTransactionTypes({});
        // A refusal gives undefined, which a caller can tell from a success without types: that
        // still holds the entry for all.
        if (answer?.code !== '0') return undefined;
        // `{ deposit: '存款' }` becomes one choice with the value `deposit` and the label `存款`.
        const types = Object.entries(answer.data ?? {}).map(([value, label]) => ({ value, label }));
        return [{ value: '', label: t('view.container.mine.transactionRecord.all') }, ...types];
      },
    };
  },
});
