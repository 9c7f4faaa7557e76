import { FlatList, type FlatListProps, StyleSheet } from 'react-native';

type Handed = 'ListFooterComponent' | 'onEndReached' | 'refreshing' | 'onRefresh' | 'style';

interface Props<Row> extends Pick<FlatListProps<Row>, Handed> {
  rows: readonly Row[];
  rowHeight: number;
  /** Keep it the same while the rows should stay as they are. */
  renderRow: (row: Row) => React.ReactElement;
}

/**
 * A list for thousands of rows of one height: only those near the screen exist, and their places are known without
 * measuring.
 */
export function FixedRows<Row>({ rows, rowHeight, renderRow, style, ...list }: Props<Row>) {
  return (
    <FlatList
      {...list}
      style={[styles.list, style]}
      data={rows}
      renderItem={({ item }) => renderRow(item)}
      keyExtractor={(_row, index) => String(index)}
      getItemLayout={(_rows, index) => ({ length: rowHeight, offset: rowHeight * index, index })}
      onEndReachedThreshold={0.1}
      initialNumToRender={8}
      windowSize={5}
    />
  );
}

const styles = StyleSheet.create({ list: { flex: 1 } });
