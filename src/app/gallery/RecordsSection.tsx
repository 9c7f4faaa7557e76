/*
 * Builds a full record page from a search header, a table of 2000 sample records and a totals bar,
 * and below it the transaction form of the same header. Both headers run the same search on the
 * one list, so searching from the lower header reloads the table above. The chosen type is state
 * held here and goes along with each search.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { CombinedTotalBar } from '@/common/components/dateRange/CombinedTotalBar';
import { DatePickerProvider } from '@/common/components/dateRange/DatePickerProvider';
import { RecordFilterHeader } from '@/common/components/records/RecordFilterHeader';
import { RecordList } from '@/common/components/records/RecordList';
import { usePagedList } from '@/common/components/records/usePagedList';
import { formatMoney } from '@/common/tools/formatMoney';
import { t } from '@/core/i18n/i18n';
import { AppTheme } from '@/theme/AppTheme';
import { type SampleRecord, sampleRecords } from './sampleRecords';

/**
 * One width for each column, shared by titles and records so that they line up. The sum, 140 + 100
 * + 3 × 120 = 600, must equal the `width` given in `columns`.
 */
const WIDTHS = [140, 100, 120, 120, 120];

/**
 * Matches texts to widths by position, so the order of the texts must follow `WIDTHS`. A sixth
 * text would get no width. Two lines at most keeps a long text inside the fixed row height.
 */
function Cells({ texts }: { texts: readonly string[] }) {
  return texts.map((text, column) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: a column keeps its place
    <Text key={column} style={[styles.cell, { width: WIDTHS[column] }]} numberOfLines={2}>
      {text}
    </Text>
  ));
}

/**
 * The five texts stand in the same order as those in `Titles`; change both together.
 */
const drawRecord = ({ id, game, day, stake, won }: SampleRecord) => (
  <View style={styles.row}>
    <Cells texts={[`${id} ${game}`, day, formatMoney(stake), formatMoney(won), '已结算']} />
  </View>
);

const Titles = () => (
  <View style={[styles.row, styles.titles]}>
    <Cells texts={['游戏名称', '投注时间', '投注额', '派彩', '状态']} />
  </View>
);

/**
 * The picked `value` is kept in a tuple of one, the form in which `type` is also sent with the
 * search.
 */
const types = [
  { value: '', label: '所有' },
  { value: 'deposit', label: '存款' },
];

/** Whole pages of records, with what they are searched by and what they add up to. */
export default function RecordsSection() {
  // Made once through the initialiser, so the 2000 records aren't built again on each render.
  const [pages] = useState(() => sampleRecords(2000));
  const bets = usePagedList(pages, { opensWith: {} });
  const [type, setType] = useState<[string]>(['']);
  // Reads `type` from the current render, so a search after a pick uses the new type. `void` drops
  // the result, since the headers have no use for it.
  const search = () => void bets.search({ type });
  return (
    <>
      <View style={styles.page}>
        <DatePickerProvider>
          <RecordFilterHeader
            dateTitle={`${t('view.local.bettingRecord.betsDate')}:`}
            btnTxt1={t('view.local.bettingRecord.search')}
            onSearch={search}
          />
        </DatePickerProvider>
        <RecordList
          list={bets}
          rowHeight={60}
          renderRow={drawRecord}
          columns={{ width: 600, titles: <Titles /> }}
        />
        <CombinedTotalBar data={[{ label: t('view.local.bettingRecord.totalHandle'), value: 1234.5 }]} />
      </View>
      <View style={styles.wide}>
        <DatePickerProvider>
          <RecordFilterHeader
            type="transaction"
            dateTitle={t('view.local.transactionRecord.creationDate')}
            onSearch={search}
            onSelect={() => undefined}
            transactionTypes={types}
            transactionType={type}
            setTransactionType={setType}
            transactionObj={{ withdrawSum: 1200, transferSum: '35.5' }}
          />
        </DatePickerProvider>
      </View>
    </>
  );
}

/**
 * `row` must stay 60 high, as `rowHeight` tells the list. `titles` comes later in the style array,
 * so its 45 replaces the 60 for the title row.
 */
const styles = StyleSheet.create({
  page: { height: 600, marginHorizontal: -12 },
  wide: { marginHorizontal: -12 },
  row: {
    height: 60,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: AppTheme.LINE_COLOR,
  },
  titles: { height: 45, backgroundColor: AppTheme.SECTION_COLOR },
  cell: { paddingHorizontal: 6, fontSize: 13, textAlign: 'center', color: AppTheme.MAIN_TXT_COLOR },
});
