/*
 * Lists the rebate payments that fall within a chosen range of days. The range comes from the date
 * context, which both the opening query and the filter's searches pass through queryOf to become
 * day text. One paged list holds the answers: it supplies the rows, and its data also gives the
 * earliest day that the filter is handed.
 */
import { useCallback, useMemo, useState } from 'react';
import { type Days, useDateContext, withDays } from '@/common/components/dateRange/DatePickerProvider';
import { ListEmpty } from '@/common/components/records/ListNotice';
import { RecordFilterHeader } from '@/common/components/records/RecordFilterHeader';
import { RecordList } from '@/common/components/records/RecordList';
import { usePagedList } from '@/common/components/records/usePagedList';
import { TitledPage } from '@/common/components/TitledPage';
import type { ScreenProps } from '@/containers/createContainer';
import { t } from '@/core/i18n/i18n';
import { dayText } from '@/core/siteClock';
import { wholeList } from '@/core/wholeList';
import { earliestDay } from '@/features/records/table/earliestDay';
import { RecordRow, ROW_HEIGHT, tableTitles } from '@/features/records/table/RecordTable';
import { useRangeSearch } from '@/features/records/table/useRangeSearch';
import { RebateContainer } from '../promotionContainers';
import { type PaymentRow, paymentColumns } from './rebateColumns';

/**
 * Both ends go out as days without a time. At 20:00 UTC on 10 January a member at GMT+08:00 is
 * already in the 11th, so the page's test expects 2024-01-11 and 2024-01-12.
 */
const queryOf = ({ startTime, endTime }: Days) => ({
  startTime: dayText(startTime),
  endTime: dayText(endTime),
});

function Filter({ minDate, onSearch }: { minDate?: Date; onSearch: (days: () => Days) => void }) {
  const search = useRangeSearch(onSearch);
  return (
    <RecordFilterHeader
      dateTitle={t('view.local.minePage.rakeBackDate')}
      btnTxt1={t('view.local.bettingRecord.search')}
      minDate={minDate}
      onSearch={search}
    />
  );
}

/** The rebates that the member has taken. */
function RakeBackRecordView({ store }: ScreenProps<typeof RebateContainer>) {
  const { timezone = '', getRealTimeRakebackRecords } = store;
  // The initializer runs once per mount, so the list keeps one source object across renders. A
  // later change of the store's function doesn't reach it.
  const [source] = useState(() => wholeList(getRealTimeRakebackRecords, (data) => data?.rakebacks));
  const { shownDays } = useDateContext();
  const payments = usePagedList(source, { opensWith: () => queryOf(shownDays()) });
  // The titles are translated at the first render and kept. The stable array also lets drawPayment
  // change with the timezone alone.
  const columns = useMemo(paymentColumns, []);
  const drawPayment = useCallback(
    (payment: PaymentRow) => <RecordRow item={payment} columns={columns} timezone={timezone} />,
    [columns, timezone],
  );
  return (
    <TitledPage title={t('view.local.minePage.record')}>
      <Filter
        minDate={earliestDay(payments.data?.minDate, timezone)}
        onSearch={(days) => void payments.search(() => queryOf(days()))}
      />
      <RecordList
        list={payments}
        rowHeight={ROW_HEIGHT}
        renderRow={drawPayment}
        columns={{ ...tableTitles(columns, false), hasBar: false }}
        empty={<ListEmpty text={t('view.local.deposit.audit.temporarilyNoData')} />}
      />
    </TitledPage>
  );
}

/**
 * The view calls useDateContext, so withDays has to wrap it directly; the store is handed in from
 * outside and passes through.
 */
export default RebateContainer(withDays(RakeBackRecordView));
