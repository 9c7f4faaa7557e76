/*
 * Lists the member's money movements for a range of days and a type, and opens the details of a
 * record on request. The header hands a function that yields the days to the paged list, which
 * loads pages through the store with the fields that queryOf builds. Rows, earliest day and totals
 * are all drawn from what that list holds. A submitted row goes through the step to fetch its
 * details, and an accepted answer is reshaped into the props of the details view, which is shown
 * as long as that state is set.
 */
import { useCallback, useEffect, useMemo, useState } from 'react';
import type { FundRecordRow } from '@/api/records';
import { CombinedTotalBar } from '@/common/components/dateRange/CombinedTotalBar';
import { type Days, useDateContext, withDays } from '@/common/components/dateRange/DatePickerProvider';
import { RecordFilterHeader } from '@/common/components/records/RecordFilterHeader';
import { RecordList } from '@/common/components/records/RecordList';
import type { TransactionProps } from '@/common/components/records/TransactionFilter';
import { usePagedList } from '@/common/components/records/usePagedList';
import { TitledPage } from '@/common/components/TitledPage';
import { stringFromTimestampWithHms } from '@/common/tools/formatDate';
import type { ScreenProps } from '@/containers/createContainer';
import { createStep } from '@/core/createStep';
import { appEvents } from '@/core/events';
import { t } from '@/core/i18n/i18n';
import { lazyView } from '@/core/lazyView';
import { paramsOf } from '@/core/navigation/convertHistory';
import { dayText } from '@/core/siteClock';
import { TransactionRecordsContainer } from '../recordContainers';
import { startsAfresh } from '../startsAfresh';
import { earliestDay } from '../table/earliestDay';
import { RecordRow, ROW_HEIGHT, tableTitles } from '../table/RecordTable';
import { useRangeSearch } from '../table/useRangeSearch';
import type { TransactionDetail } from './detailCards';
import { fundColumns } from './fundColumns';

const TransactionRecordDetails = lazyView(() => import('./TransactionRecordDetails'));

/**
 * The dotted names are flat field names, not paths into an object. An empty type is what the page
 * opens with, before one has been chosen.
 */
const queryOf = (type: string, { startTime, endTime }: Days) => ({
  'search.transactionType': type,
  'search.beginCreateTime': dayText(startTime),
  'search.endCreateTime': dayText(endTime),
});

interface FilterProps extends TransactionProps {
  minDate?: Date;
  /**
   * Receives a function rather than the days themselves, so the days are read when the query is
   * built and not when the button was drawn.
   */
  onSearch: (days: () => Days) => void;
}

function Filter({ onSearch, ...props }: FilterProps) {
  const search = useRangeSearch(onSearch);
  return (
    <RecordFilterHeader
      type="transaction"
      dateTitle={t('view.local.transactionRecord.creationDate')}
      onSearch={search}
      {...props}
    />
  );
}

/** Where the member's money came from and where it went. */
function TransactionRecordView({ store }: ScreenProps<typeof TransactionRecordsContainer>) {
  const { timezone = '', history, getTransactionRecords, pagingFn, getTransactionType } = store;
  const { getTransactionRecordsDetail } = store;
  const [types, setTypes] = useState<TransactionProps['transactionTypes']>();
  // A tuple of one, of which the search reads type[0]. The initial '' matches the query the list
  // opens with.
  const [type, setType] = useState<[string]>(['']);
  const [detail, setDetail] = useState<TransactionDetail>();
  // createStep is handed over uncalled, so React runs it for the first render and keeps the
  // result. The step's stable identity also keeps drawRecord from changing on each render.
  const [step] = useState(createStep);
  const { shownDays } = useDateContext();
  const funds = usePagedList(
    { first: getTransactionRecords, next: pagingFn },
    { opensWith: () => queryOf('', shownDays()) },
  );
  const { phase, rows, data } = funds;

  // The void matters: React takes whatever an effect returns for its cleanup, and a promise is not
  // one.
  useEffect(() => void getTransactionType().then(setTypes), [getTransactionType]);
  // The effect only returns a cleanup, so nothing happens on opening. The parameters are read at
  // the moment of leaving.
  useEffect(
    () => () => {
      // The withdrawal below may have been decided meanwhile.
      if (paramsOf(history, 'transactionRecordPage').pagename === 'withdraw') appEvents.emit('bindbanksucc');
    },
    [history],
  );

  // Built once per mount. A new array on each render would give drawRecord a new identity every
  // time and defeat its useCallback.
  const columns = useMemo(fundColumns, []);
  const drawRecord = useCallback(
    (record: FundRecordRow) => {
      const getDetails = async ({ id, transactionType, transactionTypeName }: FundRecordRow) => {
        // An answer counts only with code '0' and data in it; otherwise no details open.
        const answer = await step(() => getTransactionRecordsDetail({ searchId: id }), {
          accepts: ({ code, data: found }) => code === '0' && Boolean(found),
        });
        if (!answer?.data) return;
        const { createTime, poundage } = answer.data;
        // The order matters: the answer is spread first, so that the formatted time and the row's
        // type name replace its own. The sign of the fee is read from its text: '-1' gives true,
        // while 0, null or no fee gives false.
        setDetail({
          moneyModalData: {
            ...answer.data,
            createTime: stringFromTimestampWithHms(createTime, timezone),
            transactionTypeName,
          },
          isPositive: String(poundage ?? '').includes('-'),
          transactionModalType: transactionType,
        });
      };
      return (
        <RecordRow
          item={record}
          columns={columns}
          timezone={timezone}
          onSubmit={(row) => void getDetails(row)}
        />
      );
    },
    [columns, timezone, step, getTransactionRecordsDetail],
  );
  // The totals read 0 until the first answer is there, and also where the answer has no sums.
  const { recharge = 0, withdraw = 0, favorable = 0, rakeback = 0 } = data?.sumPlayerMap ?? {};
  return (
    <TitledPage title={t('view.local.transactionRecord.moneyRecord')}>
      <Filter
        minDate={earliestDay(data?.minDate, timezone)}
        transactionTypes={types}
        transactionType={type}
        setTransactionType={setType}
        transactionObj={data}
        onSearch={(days) => void funds.search(() => queryOf(type[0], days()))}
      />
      <RecordList
        list={funds}
        rowHeight={ROW_HEIGHT}
        renderRow={drawRecord}
        columns={tableTitles(columns, phase !== 'loading' && !rows.length)}
      />
      <CombinedTotalBar
        data={[
          { label: t('view.local.transactionRecord.amountTotal'), value: recharge },
          { label: t('view.local.transactionRecord.amountWithdrawal'), value: withdraw },
          { label: t('view.local.transactionRecord.amountDiscount'), value: favorable },
          { label: t('view.local.transactionRecord.amountKilling'), value: rakeback },
        ]}
      />
      {detail ? <TransactionRecordDetails {...detail} onClose={() => setDetail(undefined)} /> : null}
    </TitledPage>
  );
}

/**
 * The view reads its days through useDateContext, so withDays has to stay around it.
 */
export default TransactionRecordsContainer(startsAfresh(withDays(TransactionRecordView)));
