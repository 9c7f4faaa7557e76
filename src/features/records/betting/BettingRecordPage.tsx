/*
 * Draws a searchable, paged table of bets, with totals below it and the site's page for one bet on
 * top when a row is tapped. The days in the date fields become a query, which `usePagedList` runs
 * through the store's `getBettingRecords` and `pagingFn`; the rows, the totals and the earliest
 * day all come from what it hands back. The view reads both a store and a date context, so it
 * works only inside the wrappers of the default export.
 */
import { useCallback, useMemo, useState } from 'react';
import type { BettingRecordRow } from '@/api/records';
import { CombinedTotalBar } from '@/common/components/dateRange/CombinedTotalBar';
import { type Days, useDateContext, withDays } from '@/common/components/dateRange/DatePickerProvider';
import { RecordFilterHeader } from '@/common/components/records/RecordFilterHeader';
import { RecordList } from '@/common/components/records/RecordList';
import { usePagedList } from '@/common/components/records/usePagedList';
import { TitledPage } from '@/common/components/TitledPage';
import type { ScreenProps } from '@/containers/createContainer';
import { i18n, t } from '@/core/i18n/i18n';
import { lazyView } from '@/core/lazyView';
import { dayText } from '@/core/siteClock';
import { BettingRecordContainer } from '../recordContainers';
import { startsAfresh } from '../startsAfresh';
import { earliestDay } from '../table/earliestDay';
import { RecordRow, ROW_HEIGHT, tableTitles } from '../table/RecordTable';
import { useRangeSearch } from '../table/useRangeSearch';
import { bettingColumns } from './bettingColumns';

const BettingRecordDetails = lazyView(() => import('./BettingRecordDetails'));

/**
 * The container spreads these keys into its request as they stand, so they must match the names in
 * `BettingQuery`.
 */
const queryOf = ({ startTime, endTime }: Days) => ({
  'search.beginBetTime': dayText(startTime),
  'search.endBetTime': dayText(endTime),
});

interface FilterProps {
  minDate?: Date;
  onSearch: (days: () => Days) => void;
}

/**
 * Passes on a function that reads the days, not the days themselves: the view calls it only when
 * the query is built.
 */
function Filter({ minDate, onSearch }: FilterProps) {
  const search = useRangeSearch(onSearch);
  return (
    <RecordFilterHeader
      dateTitle={`${t('view.local.bettingRecord.betsDate')}:`}
      btnTxt1={t('view.local.bettingRecord.search')}
      minDate={minDate}
      onSearch={search}
    />
  );
}

/** What the member bet, at which game, and what came of it. */
function BettingRecordView({ store }: ScreenProps<typeof BettingRecordContainer>) {
  const { timezone = '', getBettingRecords, pagingFn } = store;
  const { shownDays } = useDateContext();
  // The opening query is built from the shown days in the same way as a later search, so the first
  // rows agree with the date fields.
  const bets = usePagedList(
    { first: getBettingRecords, next: pagingFn },
    { opensWith: () => queryOf(shownDays()) },
  );
  const { phase, rows, data } = bets;
  // Undefined means that no bet is open. The details report closing with null, which the handler
  // below turns back into undefined.
  const [detailUrl, setDetailUrl] = useState<string>();
  const columns = useMemo(bettingColumns, []);
  // Keeps its identity while columns and time zone stay the same, so opening a bet doesn't hand
  // the list a new row renderer.
  const drawBet = useCallback(
    (bet: BettingRecordRow) => (
      <RecordRow
        item={bet}
        columns={columns}
        timezone={timezone}
        onSubmit={({ url }) => {
          // A bet without a url ignores the tap. The url must already have a `?`, as both
          // parameters are joined on with `&`; a language of `zh-CN` is sent as `zh_CN`.
          if (url) setDetailUrl(`${url}&showHeader=false&language=${i18n.language.replace('-', '_')}`);
        }}
      />
    ),
    [columns, timezone],
  );
  // Until an answer with statistics is there, the totals show 0.
  const { single = 0, profit = 0, effective = 0 } = data?.statisticsData ?? {};
  return (
    <TitledPage title={t('view.local.bettingRecord.bettingRecord')}>
      <Filter
        minDate={earliestDay(data?.minDate, timezone)}
        onSearch={(days) => void bets.search(() => queryOf(days()))}
      />
      <RecordList
        list={bets}
        rowHeight={ROW_HEIGHT}
        renderRow={drawBet}
        columns={tableTitles(columns, phase !== 'loading' && !rows.length)}
      />
      <CombinedTotalBar
        data={[
          { label: t('view.local.bettingRecord.totalHandle'), value: single },
          { label: t('view.local.bettingRecord.sendBonuses'), value: profit },
          { label: t('view.local.bettingRecord.validBetAmount'), value: effective },
          { label: t('view.local.bettingRecord.bettingSeveral'), value: data?.totalSize ?? 0 },
        ]}
      />
      {detailUrl ? (
        <BettingRecordDetails
          recordDetailsURL={detailUrl}
          onDetailsModalCloseHandel={() => setDetailUrl(undefined)}
        />
      ) : null}
    </TitledPage>
  );
}

/**
 * The order matters: `startsAfresh` changes its key on `goback`, which remounts the date wrapper
 * and the view together, so dates, rows and an open bet all begin anew. The container stands
 * outside that key and isn't remounted.
 */
export default BettingRecordContainer(startsAfresh(withDays(BettingRecordView)));
