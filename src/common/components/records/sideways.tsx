import { type ReactElement, type ReactNode, useMemo, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useNativeDriver } from '@/platform/nativeDriver';
import { AppTheme } from '@/theme/AppTheme';

export interface Columns {
  /** Of the whole table. */
  width: number;
  titles: ReactElement;
  /** A bar that always shows how much there is at the sides: where the columns end with the screen, nothing else does. */
  hasBar?: boolean;
}

/** How far a table has been moved to the left. Another question's table begins where it should. */
export function useSideways(question: number): Animated.Value {
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new question is what counts
  return useMemo(() => new Animated.Value(0), [question]);
}

/** The titles of a table's columns. They stay in sight, and move sideways with the rows. */
export function ColumnTitles({ width, titles, hasBar, place }: Columns & { place: Animated.Value }) {
  const translateX = useMemo(() => Animated.multiply(place, -1), [place]);
  return (
    <View style={styles.frame}>
      <Animated.View style={[styles.table, { width, transform: [{ translateX }] }]}>{titles}</Animated.View>
      {hasBar ? <Bar width={width} place={place} /> : null}
    </View>
  );
}

function Bar({ width, place }: { width: number; place: Animated.Value }) {
  const [frame, setFrame] = useState(0);
  const share = frame / width;
  const translateX = useMemo(() => Animated.multiply(place, share), [place, share]);
  return (
    <View style={styles.bar} onLayout={({ nativeEvent }) => setFrame(nativeEvent.layout.width)}>
      {share < 1 ? (
        <Animated.View style={[styles.thumb, { width: frame * share, transform: [{ translateX }] }]} />
      ) : null}
    </View>
  );
}

interface RowsProps {
  width: number;
  place: Animated.Value;
  children: ReactNode;
}

export function SidewaysRows({ width, place, children }: RowsProps) {
  const follow = useMemo(
    () => Animated.event([{ nativeEvent: { contentOffset: { x: place } } }], { useNativeDriver }),
    [place],
  );
  return (
    <Animated.ScrollView
      horizontal
      nestedScrollEnabled
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={follow}
      style={styles.rows}
      contentContainerStyle={styles.content}
    >
      <View style={[styles.table, { width }]}>{children}</View>
    </Animated.ScrollView>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  bar: { height: 3, backgroundColor: AppTheme.LINE_COLOR },
  thumb: { height: 3, borderRadius: 2, backgroundColor: AppTheme.PRIMARY_BTN },
  rows: { flexGrow: 0, flexShrink: 0 },
  content: { minWidth: '100%' },
  table: { minWidth: '100%' },
});
