import { type ComponentType, memo, type ReactElement, useCallback } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { RefreshControl } from '@/platform/refreshControl';
import { LongList } from '../longPage/LongList';
import { LongPage } from '../longPage/LongPage';
import { type FooterProps, type FooterTexts, ListFooter } from './ListFooter';
import { ListEmpty, ListFailed, ListLoading } from './ListNotice';
import { type Columns, ColumnTitles, SidewaysRows, useSideways } from './sideways';
import type { ShownList } from './usePagedList';

/** What stands around the rows. */
interface ListLook {
  Loading: ComponentType;
  Failed: ComponentType<{ onRetry: () => void }>;
  Footer: ComponentType<FooterProps>;
}

const appLook: ListLook = { Loading: ListLoading, Failed: ListFailed, Footer: ListFooter };

interface Props<Query, Data, Row> {
  list: Omit<ShownList<Query, Data, Row>, 'edit'>;
  /** Of every row; if they differ, of the lowest. */
  rowHeight: number;
  isUneven?: boolean;
  /** Keep it the same while the rows should stay as they are. */
  renderRow: (row: Row, index: number) => ReactElement;
  /** For a table: titles that stay above the rows. Where it is wider than the screen, both move sideways. */
  columns?: Columns;
  /** What shows when no row matches; by default a picture that says so. */
  empty?: ReactElement;
  footer?: FooterTexts;
  /** For pages that don't follow the app's theme. */
  look?: ListLook;
  style?: StyleProp<ViewStyle>;
}

interface CellProps<Row> {
  row: Row;
  index: number;
  renderRow: (row: Row, index: number) => ReactElement;
}

const Cell = memo(<Row,>({ row, index, renderRow }: CellProps<Row>) => renderRow(row, index)) as <Row>(
  props: CellProps<Row>,
) => ReactElement;

/** A page of its own for a list that comes in pages, in whatever state it is. `usePagedList` gives the list. */
export function RecordList<Query, Data, Row>({
  list,
  rowHeight,
  isUneven,
  renderRow,
  columns,
  empty = <ListEmpty />,
  footer,
  look: { Loading, Failed, Footer } = appLook,
  style,
}: Props<Query, Data, Row>) {
  const { phase, rows, question, isRefreshing, refresh, retry, onNearEnd } = list;
  const place = useSideways(question);
  const drawRow = useCallback(
    (index: number) => {
      const row = rows[index];
      return row === undefined ? null : <Cell row={row} index={index} renderRow={renderRow} />;
    },
    [rows, renderRow],
  );

  const drawContent = () => {
    if (phase === 'failed') return <Failed onRetry={() => void retry()} />;
    if (phase !== 'shown') return phase === 'loading' ? <Loading /> : null;
    if (!rows.length) return empty;
    const table = (
      <LongList
        count={rows.length}
        rowHeight={rowHeight}
        isUneven={isUneven}
        renderRow={drawRow}
        onNearEnd={onNearEnd}
      />
    );
    return (
      <>
        {columns ? (
          <SidewaysRows width={columns.width} place={place}>
            {table}
          </SidewaysRows>
        ) : (
          table
        )}
        <Footer list={list} {...footer} />
      </>
    );
  };
  return (
    <View style={[styles.list, style]}>
      {columns ? <ColumnTitles {...columns} place={place} /> : null}
      <LongPage
        key={question}
        style={styles.list}
        contentContainerStyle={styles.content}
        refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={() => void refresh()} />}
      >
        {drawContent()}
      </LongPage>
    </View>
  );
}

const styles = StyleSheet.create({ list: { flex: 1 }, content: { flexGrow: 1 } });
