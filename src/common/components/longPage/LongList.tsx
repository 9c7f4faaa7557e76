import {
  type ComponentRef,
  type ReactNode,
  use,
  useEffect,
  useEffectEvent,
  useMemo,
  useReducer,
  useRef,
  useState,
  useSyncExternalStore,
} from 'react';
import { StyleSheet, View } from 'react-native';
import { RowPlaces } from './RowPlaces';
import { UnevenRow } from './UnevenRow';
import { ViewportContext } from './Viewport';
import { isNearEnd, rowsAtOnce, visibleRows } from './visibleRows';

interface Props {
  count: number;
  /** Of every row; if they differ, of the lowest. */
  rowHeight: number;
  isUneven?: boolean;
  renderRow: (row: number) => ReactNode;
  /** The member has nearly come to the last row. Leave it out while there is nothing more to ask for. */
  onNearEnd?: () => void;
}

/** Rows, as many as there may be, somewhere on a `LongPage`. */
export function LongList({ count, rowHeight, isUneven = false, renderRow, onNearEnd }: Props) {
  const viewport = use(ViewportContext);
  const list = useRef<ComponentRef<typeof View>>(null);
  const [start, setStart] = useState<number>();
  const places = useMemo(() => new RowPlaces(rowHeight), [rowHeight]);
  const [, placeAnew] = useReducer((times: number) => times + 1, 0);
  const rowsNow = { count, places, start };
  // As a text, because only what has changed is drawn anew.
  const range = useSyncExternalStore(viewport.subscribe, () => visibleRows(viewport, rowsNow).join());
  const [first = 0, end = 0] = range.split(',').map(Number);
  const isNear = useSyncExternalStore(viewport.subscribe, () => isNearEnd(viewport, rowsNow));

  // With every page that comes the question is a new one.
  // biome-ignore lint/correctness/useExhaustiveDependencies: a page that has come may still leave the end in sight
  useEffect(() => {
    if (isNear) onNearEnd?.();
  }, [isNear, count, onNearEnd]);

  const findStart = () => {
    const content = viewport.content.current;
    if (content) list.current?.measureLayout(content, (_left, top) => setStart(top));
  };
  const findAgain = useEffectEvent(findStart);
  useEffect(() => {
    let { length } = viewport;
    return viewport.subscribe(() => {
      if (viewport.length === length) return;
      length = viewport.length;
      // Something above the list may have grown, which the list itself is not told.
      findAgain();
    });
  }, [viewport]);
  const measure = (row: number, height: number) => {
    if (places.measure(row, height)) placeAnew();
  };
  // A row that has left at one end comes in again at the other, as another. It keeps its place among the views: one
  // that comes in above the others would have a browser move them all.
  const atOnce = rowsAtOnce(viewport.height, rowHeight);
  const rows = Array.from({ length: end - first }, (_, place) => first + place);
  rows.sort((one, other) => (one % atOnce) - (other % atOnce));
  return (
    <View ref={list} style={{ height: places.topOf(count) }} onLayout={findStart}>
      {rows.map((row) => {
        const place = [styles.row, { top: places.topOf(row) }];
        return isUneven ? (
          <UnevenRow key={row % atOnce} row={row} style={place} onHeight={measure}>
            {renderRow(row)}
          </UnevenRow>
        ) : (
          <View key={row % atOnce} style={place}>
            {renderRow(row)}
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({ row: { position: 'absolute', left: 0, right: 0 } });
