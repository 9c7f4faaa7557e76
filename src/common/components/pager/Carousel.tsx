import { type ReactNode, use, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useReducedMotion } from '@/common/tools/useReducedMotion';
import { CoveredContext } from '@/platform/topLayer/CoveredContext';
import { Pager } from './Pager';

const EVERY = 4000;

interface Props {
  width: number;
  count: number;
  renderItem: (index: number) => ReactNode;
  scrollEnabled?: boolean;
  dot: StyleProp<ViewStyle>;
  activeDot: StyleProp<ViewStyle>;
  dotsStyle?: StyleProp<ViewStyle>;
  /** Drawn over the pages; its buttons can turn them. */
  renderOver?: (turn: (by: 1 | -1) => void) => ReactNode;
  tabIndex?: 0;
}

/**
 * Pages that follow each other by themselves, round and round, but not while the member touches them or something lies
 * over them, nor for members who have asked for less movement. Beyond either end stands a copy of the page at the other:
 * once one has come to rest, the real page takes its place unseen.
 */
export function Carousel({
  width,
  count,
  renderItem,
  scrollEnabled = true,
  dot,
  activeDot,
  dotsStyle,
  renderOver,
  tabIndex,
}: Props) {
  const [place, setPlace] = useState(1);
  const [isTouched, setTouched] = useState(false);
  const isCovered = use(CoveredContext);
  const isStill = useReducedMotion() || isCovered;
  const goesRound = count > 1;
  const itemAt = (at: number) => (at - 1 + count) % count;
  const turn = (by: 1 | -1) => setPlace(itemAt(place) + 1 + by);

  useEffect(() => {
    if (!goesRound || isTouched || isStill) return;
    const timer = setTimeout(turn, EVERY, 1);
    return () => clearTimeout(timer);
  });

  if (!goesRound) return count ? <View style={{ width }}>{renderItem(0)}</View> : null;
  const shown = itemAt(place);
  const distance = (item: number) => Math.min((item - shown + count) % count, (shown - item + count) % count);
  return (
    <View style={{ width }}>
      <Pager
        width={width}
        count={count + 2}
        index={place}
        onIndex={(at) => setPlace(itemAt(at) + 1)}
        isReady={(at) => distance(itemAt(at)) <= 1}
        renderPage={(at) => renderItem(itemAt(at))}
        scrollEnabled={scrollEnabled}
        onTouch={setTouched}
        tabIndex={tabIndex}
      />
      {renderOver?.(turn)}
      <View style={[styles.dots, dotsStyle]}>
        {Array.from({ length: count }, (_, item) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a dot keeps its place
          <View key={item} style={[styles.dot, dot, item === shown && activeDot]} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  dots: {
    position: 'absolute',
    bottom: 8,
    width: '100%',
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 5,
    pointerEvents: 'none',
  },
  dot: { borderRadius: 5 },
});
