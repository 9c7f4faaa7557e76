/*
 * Lets the member choose a span of days and a type of award, and lists the matching records in a
 * table. The choices live in this view's state and become a query only when one is asked for, at
 * the opening and at a press of the search button. The type also decides the columns, which change
 * as soon as it is chosen, before any new rows arrive.
 */
import { useCallback, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WHOLE_LIST } from '@/api/paging';
import type { RecommendRecord, ReferralQuery } from '@/api/share';
import { ListEmpty } from '@/common/components/records/ListNotice';
import { RecordList } from '@/common/components/records/RecordList';
import { usePagedList } from '@/common/components/records/usePagedList';
import type { ScreenProps } from '@/containers/createContainer';
import { t } from '@/core/i18n/i18n';
import { wholeList } from '@/core/wholeList';
import { RecordRow, ROW_HEIGHT, tableTitles } from '../../records/table/RecordTable';
import { AwardRecordContainer } from '../referralContainers';
import { type AwardType, awardColumns } from './awardColumns';
import { type Choice, RecordFilterBar } from './RecordFilterBar';
import { type Span, spanOf } from './spans';

/**
 * Each value is both a key that spanOf understands and the tail of a translation key, so a new one
 * needs both.
 */
const spans = ['today', 'yesterday', 'thisWeek', 'sevenDays'] as const;

/** What the programme has paid the member: bonuses, or rewards for friends. */
function AwardRecordView({ store, redux }: ScreenProps<typeof AwardRecordContainer>) {
  const { getRecommendRecords } = store;
  const { timezone, showReward, showDividend } = redux.config;
  const types: Choice<AwardType>[] = [
    { value: '1', label: t('view.container.allPersonRecommend.reward') },
    { value: '0', label: t('view.container.allPersonRecommend.referralBonuses') },
  ];
  // With just one of the two awards switched on, only its type is offered: rewards alone leave
  // '1', dividends alone leave '0'. When both flags are equal, both types stay.
  const isSingle = showReward !== showDividend;
  const offered = isSingle ? types.filter(({ value }) => (value === '1') === showReward) : types;
  const [time, setTime] = useState<Span>('sevenDays');
  const [type, setType] = useState<AwardType>(isSingle && showReward ? '1' : '0');
  /** Made when it is asked: the page may stay open past midnight. */
  const query = () => ({ ...spanOf(time, timezone), type });
  // Kept in state so that the source is made once and stays the same object through every render.
  // WHOLE_LIST is spread last, so its fields win over those of the query.
  const [source] = useState(() =>
    wholeList(
      (asked: ReferralQuery) => getRecommendRecords({ ...asked, ...WHOLE_LIST }),
      (data) => data?.records,
    ),
  );
  const list = usePagedList(source, { opensWith: query() });
  const columns = useMemo(() => awardColumns(type), [type]);
  const drawRow = useCallback(
    (row: RecommendRecord) => <RecordRow item={row} columns={columns} timezone={timezone} />,
    [columns, timezone],
  );
  return (
    <View style={styles.page}>
      <RecordFilterBar
        times={spans.map((value) => ({ value, label: t(`view.container.allPersonRecommend.${value}`) }))}
        time={time}
        onTime={setTime}
        types={offered}
        type={type}
        onType={(next) => {
          // Rows of one type say nothing under the titles of the other.
          list.clear();
          // Choosing a type empties the table until the next search, whereas choosing a time
          // leaves the old rows standing.
          setType(next);
        }}
        onSearch={() => void list.search(query())}
      />
      <RecordList
        list={list}
        rowHeight={ROW_HEIGHT}
        renderRow={drawRow}
        columns={tableTitles(columns, !list.rows.length)}
        empty={<ListEmpty text={t('view.local.nationalPromotion.dataAreAvailable')} />}
      />
    </View>
  );
}

export const AwardRecord = AwardRecordContainer(AwardRecordView);

const styles = StyleSheet.create({ page: { flex: 1 } });
