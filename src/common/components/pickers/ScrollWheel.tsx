import {
  type ComponentRef,
  type ReactNode,
  type Ref,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { useWheelScroll } from './useWheelScroll';

interface ScrollWheelHandle<Entry> {
  /** Brings a row under the band at once. */
  scrollToIndex(index: number): void;
  getSelected(): Entry | undefined;
}

interface Props<Entry> {
  dataSource: readonly Entry[];
  /** The row under the band; with -1 the wheel stands at the first row and marks none. */
  selectedIndex?: number;
  renderItem?: (entry: Entry, index: number, isSelected: boolean) => ReactNode;
  onValueChange?: (entry: Entry, index: number) => void;
  itemHeight?: number;
  wrapperHeight?: number;
  wrapperColor?: string;
  highlightColor?: string;
  style?: ViewStyle;
  /** What is chosen here, where there is more than one wheel. */
  label?: string;
  ref?: Ref<ScrollWheelHandle<Entry>>;
}

/** Rows that turn behind a band; the one that comes to rest under it is chosen. */
export function ScrollWheel<Entry>({
  dataSource,
  selectedIndex = 0,
  renderItem = plainRow,
  onValueChange,
  itemHeight = 30,
  style,
  wrapperHeight = typeof style?.height === 'number' ? style.height : 5 * itemHeight,
  wrapperColor = '#fafafa',
  highlightColor = '#333',
  label,
  ref,
}: Props<Entry>) {
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null);
  /** Where the rows stand or are moving to. */
  const place = useRef(0);
  const [selected, setSelected] = useState(selectedIndex);
  const padding = (wrapperHeight - itemHeight) / 2;

  const scrollTo = (index: number, animated: boolean) => {
    place.current = index;
    scroller.current?.scrollTo({ y: index * itemHeight, animated });
  };
  const choose = (index: number) => {
    const entry = dataSource[index];
    if (entry === undefined || index === selected) return;
    place.current = index;
    setSelected(index);
    onValueChange?.(entry, index);
  };
  const wheel = useWheelScroll({
    itemHeight,
    padding,
    onRest(offset) {
      const index = Math.round(offset / itemHeight);
      if (Math.abs(offset - index * itemHeight) > 0.5) scrollTo(index, false);
      choose(index);
    },
  });

  useEffect(() => {
    setSelected(selectedIndex);
    const index = Math.max(selectedIndex, 0);
    // The owner only repeats what the wheel has told it: a new movement may be under way.
    if (index === place.current) return;
    // On the next turn: before the rows are laid out there is nothing to scroll.
    const timer = setTimeout(() => {
      place.current = index;
      scroller.current?.scrollTo({ y: index * itemHeight, animated: false });
    }, 0);
    return () => clearTimeout(timer);
  }, [selectedIndex, itemHeight]);

  useImperativeHandle(ref, () => ({
    scrollToIndex(index) {
      setSelected(index);
      scrollTo(index, false);
    },
    getSelected: () => dataSource[selected],
  }));

  return (
    <View style={[{ height: wrapperHeight, backgroundColor: wrapperColor }, style]}>
      <ScrollView
        {...wheel}
        ref={scroller}
        contentContainerStyle={{ paddingVertical: padding }}
        showsVerticalScrollIndicator={false}
        bounces={false}
        overScrollMode="never"
        nestedScrollEnabled
        role="radiogroup"
        aria-label={label}
      >
        {dataSource.map((entry, index) => (
          <Pressable
            // biome-ignore lint/suspicious/noArrayIndexKey: a row is its place on the wheel
            key={index}
            style={[styles.row, { height: itemHeight }]}
            onPress={() => {
              choose(index);
              scrollTo(index, true);
            }}
            role="radio"
            aria-checked={index === selected}
            // One stop for the keyboard; its arrows turn the wheel from there.
            tabIndex={index === Math.max(selected, 0) ? 0 : -1}
          >
            {renderItem(entry, index, index === selected)}
          </Pressable>
        ))}
      </ScrollView>
      <View
        style={[styles.band, { top: padding, height: itemHeight, borderColor: highlightColor }]}
        pointerEvents="none"
      />
    </View>
  );
}

function plainRow(entry: unknown, _index: number, isSelected: boolean) {
  return <Text style={{ color: isSelected ? '#333' : '#767676' }}>{String(entry)}</Text>;
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', justifyContent: 'center' },
  band: { position: 'absolute', left: 0, right: 0, borderTopWidth: 1, borderBottomWidth: 1 },
});
