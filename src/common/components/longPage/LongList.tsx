import { type ComponentRef, type ReactNode, use, useRef, useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { ViewportContext } from './Viewport';
import { rowsAtOnce, visibleRows } from './visibleRows';

interface Props {
  count: number;
  rowHeight: number;
  renderRow: (row: number) => ReactNode;
}

/** Rows of one height, as many as there may be, somewhere on a `LongPage`. */
export function LongList({ count, rowHeight, renderRow }: Props) {
  const viewport = use(ViewportContext);
  const list = useRef<ComponentRef<typeof View>>(null);
  const [start, setStart] = useState<number>();
  // As a text, because only what has changed is drawn anew.
  const range = useSyncExternalStore(viewport.subscribe, () =>
    visibleRows(viewport, { count, height: rowHeight, start }).join(),
  );
  const [first = 0, end = 0] = range.split(',').map(Number);

  const findStart = () => {
    const content = viewport.content.current;
    if (content) list.current?.measureLayout(content, (_left, top) => setStart(top));
  };
  // A row that has left at one end comes in again at the other, as another. It keeps its place among the views: one
  // that comes in above the others would have a browser move them all.
  const atOnce = rowsAtOnce(viewport.height, rowHeight);
  const rows = Array.from({ length: end - first }, (_, place) => first + place);
  rows.sort((one, other) => (one % atOnce) - (other % atOnce));
  return (
    <View ref={list} style={{ height: count * rowHeight }} onLayout={findStart}>
      {rows.map((row) => (
        <View key={row % atOnce} style={[styles.row, { top: row * rowHeight }]}>
          {renderRow(row)}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { position: 'absolute', left: 0, right: 0 } });
