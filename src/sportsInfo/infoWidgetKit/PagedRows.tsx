/*
 * Picks what a paged list shows by its phase, then hands the rows to `LongList`, which asks for
 * them by index. The list's state lives with the caller; this code only reads it and passes on
 * `retry` and `onNearEnd`.
 */
import type { ReactElement } from 'react';
import { LongList } from '@/common/components/longPage/LongList';
import type { ShownList } from '@/common/components/records/usePagedList';
import { InnerLoading } from './InnerLoading';
import { ListFooter } from './ListFooter';
import { LoadFailed } from './LoadFailed';
import { NoData } from './NoData';

interface Props<Row> {
  list: Pick<
    ShownList<unknown, unknown, Row>,
    'phase' | 'rows' | 'isEnd' | 'nextFailed' | 'retry' | 'onNearEnd'
  >;
  /** Of the lowest row. */
  rowHeight: number;
  isUneven?: boolean;
  renderRow: (row: Row, index: number) => ReactElement;
  empty?: ReactElement;
}

/** A list that comes in pages, on a `LongPage` that holds more than the list. */
export function PagedRows<Row>({
  list,
  rowHeight,
  isUneven,
  renderRow,
  empty = <NoData height={240} />,
}: Props<Row>) {
  const { phase, rows, retry, onNearEnd } = list;
  // This is a list without rows to show; a later page that fails keeps the rows and is told by the
  // footer.
  if (phase === 'failed') return <LoadFailed onRetry={() => void retry()} />;
  // Phases other than these three draw nothing.
  if (phase !== 'shown') return phase === 'loading' ? <InnerLoading height={200} /> : null;
  if (!rows.length) return empty;
  return (
    <>
      <LongList
        count={rows.length}
        rowHeight={rowHeight}
        isUneven={isUneven}
        onNearEnd={onNearEnd}
        renderRow={(index) => {
          // An index past the end of the rows draws nothing, so `renderRow` needn't expect
          // `undefined`.
          const row = rows[index];
          return row === undefined ? null : renderRow(row, index);
        }}
      />
      <ListFooter list={list} />
    </>
  );
}
