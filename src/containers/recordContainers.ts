/*
 * Sets up containers for two message lists and two record searches, each built on a pagedList. The
 * list gets two functions: ask fetches one page, and read finds the rows and the total in its
 * data. A screen starts with first, also offered as refreshFn, and goes on with pagingFn. Since
 * services runs once per mounted screen, these work on the same list even when the store is built
 * again.
 */
import { paging } from '@/api/paging';
import type { BettingQuery, FundQuery } from '@/api/records';
import type { Paging } from '@/api/types';
import { t } from '@/core/i18n/i18n';
import { pagedList } from '@/core/pagedList';
import { dayOf, formatSearchDate } from '@/core/siteClock';
import { system, unreadCount } from '@/store/actions/messageActions';
import { updataUserFn } from '@/store/actions/userActions';
import type { RootState } from '@/store/createReduxStore';
import { createContainer } from './createContainer';

/**
 * Goes both to pagedList and into the request through paging; one constant keeps the two sizes
 * equal.
 */
const MESSAGES = 20;
const RECORDS = 10;

const inboxPage = {
  pick: ({ user }: RootState) => ({ user }),
  actions: { system, unreadCount, updataUserFn },
};

export const SystemMessageContainer = createContainer({
  ...inboxPage,
  services: ({ message }) => {
    const notices = pagedList({
      pageSize: MESSAGES,
      ask: (page) => message.getSiteSysNotice(paging(page, MESSAGES)),
      // The answers name their total differently: pageTotal here, then total, totalSize and
      // totalCount in the lists below.
      read: (data) => ({ rows: data?.list, total: data?.pageTotal }),
    });
    // There is no search here, so the query is fixed to an empty one and arguments from the screen
    // are dropped.
    const first = () => notices.first({});
    return {
      getSiteSysNotice: first,
      refreshFn: first,
      pagingFn: notices.next,
      getSiteSysNoticeDetail: message.getSiteSysNoticeDetail,
      setSiteSysNoticeStatus: message.setSiteSysNoticeStatus,
      setDeleteSiteSysNotice: message.setDeleteSiteSysNotice,
    };
  },
});

export const MineMessageContainer = createContainer({
  ...inboxPage,
  services: ({ message }) => {
    const messages = pagedList({
      pageSize: MESSAGES,
      ask: (page) => message.getAdvisoryMessage(paging(page, MESSAGES)),
      read: (data) => ({ rows: data?.dataList, total: data?.total }),
    });
    const first = () => messages.first({});
    return {
      getAdvisoryMessage: first,
      refreshFn: first,
      pagingFn: messages.next,
      getAdvisoryMessageDetail: message.getAdvisoryMessageDetail,
      setSelectAdvisoryMessageIds: message.setSelectAdvisoryMessageIds,
      setDeleteAdvisoryMessage: message.setDeleteAdvisoryMessage,
    };
  },
});

/** A search begins with the member's today. */
function today({ timezone }: { timezone?: string }) {
  // Runs once, when the screen opens, because both containers that use it have rebuild 'never';
  // the range stays put past midnight. An empty timezone is passed on as undefined.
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
      // query is spread last, so it could override isShowStatistics; its type leaves out the
      // paging fields, which protects the page that the list asks for.
      ask: (page, query: Omit<BettingQuery, keyof Paging>) =>
        records.getBettingRecords({ ...paging(page, RECORDS), isShowStatistics: true, ...query }),
      read: (data) => ({ rows: data?.list, total: data?.totalSize }),
    });
    // first is handed over bare, unlike in the message lists, so that the screen can pass its
    // search.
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
      read: (data) => ({ rows: data?.fundListApps, total: data?.totalCount }),
    });
    return {
      getTransactionRecords: movements.first,
      refreshFn: movements.first,
      pagingFn: movements.next,
      getTransactionRecordsDetail: records.getTransactionRecordsDetail,
      /** The types to choose from, all of them first. */
      async getTransactionType() {
        const answer = await records.getTransactionTypes({});
        // A missing answer and a refusal both give undefined, which differs from an empty set of
        // types: that still offers the entry for all.
        if (answer?.code !== '0') return undefined;
        // { 3: 'Bonus' } becomes { value: '3', label: 'Bonus' }. Keys that are whole numbers come
        // first in ascending order, whatever order the server sent.
        const types = Object.entries(answer.data ?? {}).map(([value, label]) => ({ value, label }));
        return [{ value: '', label: t('view.container.mine.transactionRecord.all') }, ...types];
      },
    };
  },
});
