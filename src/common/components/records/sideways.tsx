import {
  type ComponentRef,
  type ReactElement,
  type ReactNode,
  type RefObject,
  useMemo,
  useRef,
  useState,
} from 'react';
import { Animated, PanResponder, type ScrollView, StyleSheet, View } from 'react-native';
import { UIMacro } from '@/core/screenMetrics';
import { dragStyle } from '@/platform/drag';
import { useNativeDriver } from '@/platform/nativeDriver';
import { hasMouse } from '@/platform/pointer';
import { AppTheme } from '@/theme/AppTheme';

export interface Columns {
  /** Of the whole table. */
  width: number;
  titles: ReactElement;
  /** A bar that always shows how much there is at the sides: where the columns end with the screen, nothing else does. */
  hasBar?: boolean;
}

interface Place {
  /** How far the table has been moved to the left. */
  moved: Animated.Value;
  rows: RefObject<ComponentRef<typeof ScrollView> | null>;
}

/** Where a table stands. Another question's table begins where it should. */
export function useSideways(question: number): Place {
  const rows = useRef<ComponentRef<typeof ScrollView>>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new question is what counts
  return useMemo(() => ({ moved: new Animated.Value(0), rows }), [question]);
}

/** The titles of a table's columns. They stay in sight, and move sideways with the rows. */
export function ColumnTitles({ width, titles, hasBar, place }: Columns & { place: Place }) {
  const translateX = useMemo(() => Animated.multiply(place.moved, -1), [place]);
  return (
    <View style={styles.frame}>
      <Animated.View style={[styles.table, { width, transform: [{ translateX }] }]}>{titles}</Animated.View>
      {hasBar || hasMouse ? <Bar width={width} place={place} hasTrack={hasBar} /> : null}
    </View>
  );
}

/** A finger moves the rows themselves; a mouse has nothing but this to pull them by. */
function usePull({ moved, rows }: Place, share: number) {
  return useMemo(() => {
    if (!hasMouse) return {};
    let from = 0;
    return PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onPanResponderGrant: () => {
        moved.stopAnimation((value) => {
          from = value;
        });
      },
      onPanResponderMove: (_event, { dx }) => {
        rows.current?.scrollTo({ x: from + dx / share, animated: false });
      },
    }).panHandlers;
  }, [moved, rows, share]);
}

function Bar({ width, place, hasTrack }: { width: number; place: Place; hasTrack?: boolean }) {
  // Most tables are as wide as the screen: none jumps once its width is known.
  const [frame, setFrame] = useState<number>(UIMacro.SCREEN_WIDTH);
  const share = frame / width;
  const translateX = useMemo(() => Animated.multiply(place.moved, share), [place, share]);
  const pull = usePull(place, share);
  return (
    <View
      style={share < 1 && [styles.bar, hasTrack && styles.track]}
      onLayout={({ nativeEvent }) => setFrame(nativeEvent.layout.width)}
    >
      {share < 1 ? (
        <Animated.View
          {...pull}
          style={[styles.thumb, dragStyle, { width: frame * share, transform: [{ translateX }] }]}
        />
      ) : null}
    </View>
  );
}

interface RowsProps {
  width: number;
  place: Place;
  children: ReactNode;
}

export function SidewaysRows({ width, place, children }: RowsProps) {
  const follow = useMemo(
    () => Animated.event([{ nativeEvent: { contentOffset: { x: place.moved } } }], { useNativeDriver }),
    [place],
  );
  return (
    <Animated.ScrollView
      ref={place.rows}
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

const THICKNESS = hasMouse ? 8 : 3;

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  bar: { height: THICKNESS },
  track: { backgroundColor: AppTheme.LINE_COLOR },
  thumb: { height: THICKNESS, borderRadius: THICKNESS / 2, backgroundColor: AppTheme.PRIMARY_BTN },
  rows: { flexGrow: 0, flexShrink: 0 },
  content: { minWidth: '100%' },
  table: { minWidth: '100%' },
});
