/*
 * Draws the titles of a table and, below them, whatever the state of its list calls for: a notice
 * or the rows. The list is made and searched by the parent; this component only reads it and
 * offers a retry after a failure. Titles and rows are handed the same sideways place, so both work
 * from one position.
 */
import { useCallback } from 'react';
import { View } from 'react-native';
import { LongList } from '@/common/components/longPage/LongList';
import { ListEmpty, ListFailed, ListLoading } from '@/common/components/records/ListNotice';
import { ColumnTitles, SidewaysRows, useSideways } from '@/common/components/records/sideways';
import type { ShownList } from '@/common/components/records/usePagedList';
import { t } from '@/core/i18n/i18n';
import { type RecordColumn, RecordRow, ROW_HEIGHT, tableTitles } from '../../records/table/RecordTable';

interface Props<Query, Data, Row> {
  list: ShownList<Query, Data, Row>;
  columns: readonly RecordColumn<Row>[];
  timezone: string;
  /** Says that there are none. */
  emptyText?: string;
}

/** A table of records on a `LongPage` that holds more than them. */
export function PageRecords<Query, Data, Row>({
  list,
  columns,
  timezone,
  emptyText = t('view.local.nationalPromotion.dataAreAvailable'),
}: Props<Query, Data, Row>) {
  const { phase, rows, question, retry } = list;
  const place = useSideways(question);
  const titles = tableTitles(columns, !rows.length);
  const drawRow = useCallback(
    (index: number) => {
      const row = rows[index];
      return row ? <RecordRow item={row} columns={columns} timezone={timezone} /> : null;
    },
    [rows, columns, timezone],
  );
  // The phase is checked before the rows are counted; otherwise a list still loading would be
  // announced as empty. A phase other than failed, loading or shown draws nothing under the
  // titles.
  const drawContent = () => {
    if (phase === 'failed') return <ListFailed onRetry={() => void retry()} />;
    if (phase !== 'shown') return phase === 'loading' ? <ListLoading /> : null;
    if (!rows.length) return <ListEmpty text={emptyText} />;
    return (
      <SidewaysRows width={titles.width} place={place}>
        <LongList count={rows.length} rowHeight={ROW_HEIGHT} renderRow={drawRow} />
      </SidewaysRows>
    );
  };
  return (
    <View style={{ minHeight: 240 }}>
      <ColumnTitles {...titles} place={place} />
      {drawContent()}
    </View>
  );
}
