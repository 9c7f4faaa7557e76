/*
 * Lists the friends who registered within a range of days, in four equal columns. The exported tab
 * puts a date provider around the list, and the list reads its days and time zone from that
 * context. A choice in the quick-select bar starts a search, the range becomes two day texts for
 * the controller's request, and the paged list hands the rows to the table.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PlayerRecommendRecord } from '@/api/share';
import { DatePickerProvider, useDateContext } from '@/common/components/dateRange/DatePickerProvider';
import { DateQuickSelectBar } from '@/common/components/dateRange/DateQuickSelectBar';
import { usePagedList } from '@/common/components/records/usePagedList';
import { stringFromTimestampYMD } from '@/common/tools/formatDate';
import { formatMoney } from '@/common/tools/formatMoney';
import { getFastSelect } from '@/common/tools/quickRanges';
import { t } from '@/core/i18n/i18n';
import { AppToast } from '@/core/overlay/AppToast';
import { UIMacro } from '@/core/screenMetrics';
import { dayText } from '@/core/siteClock';
import { wholeList } from '@/core/wholeList';
import { startsAfresh } from '../../records/startsAfresh';
import { type RecordColumn, sumLine } from '../../records/table/RecordTable';
import { PageRecords } from '../records/PageRecords';
import { useFriendShareController } from './FriendShareContext';

/**
 * A quarter of the screen for each of the four columns, worked out once when the module loads.
 */
const width = UIMacro.SCREEN_WIDTH / 4;

/**
 * A function and not a constant, so that the titles are translated when the list mounts, not when
 * the module is imported.
 */
const columns = (): RecordColumn<PlayerRecommendRecord>[] => [
  {
    title: t('view.local.mySharePage.friendsAccount'),
    width,
    read: ({ recommendUserName }) => [{ text: recommendUserName }],
  },
  {
    title: t('view.local.mySharePage.registrationTime'),
    width,
    read: ({ createTime }, timezone) => [{ text: stringFromTimestampYMD(createTime, timezone).trim() }],
  },
  {
    title: t('view.local.mySharePage.status'),
    width,
    read: ({ status }) => [{ text: status, wraps: 2 }],
  },
  {
    title: t('view.local.mySharePage.referralBonuses'),
    width,
    // A missing amount is formatted as 0.
    read: ({ rewardAmount }) => [sumLine(formatMoney(rewardAmount || 0))],
  },
];

/** Always searches the days that the fields show. */
function ShareRecordList() {
  const { getPlayerRecommendRecord } = useFriendShareController();
  const { startTime, endTime, timezone, shownDays } = useDateContext();
  // Given as an initialiser, so the columns are built once for each mount and stay the same array
  // between renders.
  const [shownColumns] = useState(columns);
  // Also built once: the source keeps the request function of the first render, and a later one
  // would not be picked up.
  const [source] = useState(() =>
    wholeList(
      (range: { startTime: string; endTime: string }) =>
        getPlayerRecommendRecord({ 'search.startTime': range.startTime, 'search.endTime': range.endTime }),
      (data) => data?.command,
    ),
  );
  const list = usePagedList(source);
  // Without a range this checks the days of the context. A start equal to the end passes, so a
  // single day can be searched; a later start shows the error and sends nothing.
  const getCommandFn = (range?: [Date, Date]) => {
    const [start, end] = range ?? [startTime, endTime];
    if (start > end) {
      AppToast.error(t('view.container.mine.transactionRecord.datePickerCheck'));
      return;
    }
    // A range handed in is searched as it stands. Otherwise shownDays is called inside the
    // search's callback, so the days are read when the search asks for them.
    const days = range ? () => ({ startTime: start, endTime: end }) : shownDays;
    void list.search(() => {
      const shown = days();
      return { startTime: dayText(shown.startTime), endTime: dayText(shown.endTime) };
    });
  };
  return (
    <>
      <View style={styles.search}>
        <DateQuickSelectBar
          getCommandFn={getCommandFn}
          onChangeTime={(choice) => void list.search(getFastSelect(choice, timezone))}
        />
      </View>
      <PageRecords
        list={list}
        columns={shownColumns}
        timezone={timezone}
        emptyText={t('view.local.mySharePage.notDate')}
      />
    </>
  );
}

/** The friends who have registered in a range of days. */
export const ShareRecordsTab = startsAfresh(function ShareRecords() {
  // The provider has to be above the list, which calls useDateContext as it renders.
  return (
    <DatePickerProvider>
      <ShareRecordList />
    </DatePickerProvider>
  );
});

const styles = StyleSheet.create({ search: { paddingHorizontal: 14 } });
