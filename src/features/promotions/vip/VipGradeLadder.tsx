import { type ComponentRef, useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
  StyleSheet,
} from 'react-native';
import type { VipGrade } from '@/api/vip';
import { AppPressable } from '@/common/components/AppPressable';
import { UIMacro } from '@/core/screenMetrics';
import { useNativeDriver } from '@/platform/nativeDriver';
import { badgeOf, gradeNumber } from './vipGrades';
import { TITLE, WEAK } from './vipInk';

/** From the middle of one badge to that of the next. */
const STEP = 102;
const LARGE = 1.5;
/** The badge in the middle is so much larger that its neighbours give way. */
const ROOM = 20.5;
/** Milliseconds without movement: a browser doesn't say when one has ended. */
const AT_REST = 120;

interface Props {
  grades: readonly VipGrade[];
  /** The place of the grade that the member is on the way to. Those below it are behind them. */
  next: number;
  /** The place of the grade that the page tells about. */
  focused: number;
  onFocus: (place: number) => void;
}

/** All grades in a row, to be swiped or tapped. The one in the middle is large, and never one that is behind. */
export function VipGradeLadder({ grades, next, focused, onFocus }: Props) {
  const strip = useRef<ComponentRef<typeof ScrollView>>(null);
  const [offset] = useState(() => new Animated.Value(focused * STEP));
  const at = useRef(focused * STEP);
  const isHeld = useRef(false);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);

  const nearest = () => Math.min(grades.length - 1, Math.max(next, Math.round(at.current / STEP)));
  const moveTo = (place: number, animated = true) => strip.current?.scrollTo({ x: place * STEP, animated });
  const settle = () => {
    clearTimeout(rest.current);
    rest.current = setTimeout(() => {
      if (!isHeld.current && Math.abs(at.current - nearest() * STEP) > 1) moveTo(nearest());
    }, AT_REST);
  };
  const hold = (held: boolean) => () => {
    isHeld.current = held;
    if (!held) settle();
  };
  const listener = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    at.current = nativeEvent.contentOffset.x;
    if (nearest() !== focused) onFocus(nearest());
    settle();
  };

  const follow = useEffectEvent((place: number) => {
    if (nearest() !== place) moveTo(place);
  });
  useEffect(() => follow(focused), [focused]);
  useEffect(() => () => clearTimeout(rest.current), []);

  return (
    <Animated.ScrollView
      ref={strip}
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      snapToInterval={STEP}
      decelerationRate="fast"
      scrollEventThrottle={16}
      onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: offset } } }], {
        useNativeDriver,
        listener,
      })}
      onTouchStart={hold(true)}
      onTouchEnd={hold(false)}
      onTouchCancel={hold(false)}
      onScrollBeginDrag={hold(true)}
      onScrollEndDrag={hold(false)}
      // Also when it shows again: a browser forgets how far something was moved that it doesn't show.
      onLayout={({ nativeEvent }) => nativeEvent.layout.width && moveTo(focused, false)}
      onContentSizeChange={() => moveTo(focused, false)}
      contentContainerStyle={styles.strip}
      role="tablist"
    >
      {grades.map((grade, place) => {
        const range = [(place - 1) * STEP, place * STEP, (place + 1) * STEP];
        const move = (outputRange: number[]) =>
          offset.interpolate({ inputRange: range, outputRange, extrapolate: 'clamp' });
        const isFocused = place === focused;
        return (
          <AppPressable
            key={grade.gradCode}
            style={styles.cell}
            role="tab"
            disabled={place < next}
            aria-selected={isFocused}
            onPress={() => moveTo(place)}
          >
            <Animated.View
              style={[
                styles.grade,
                { transform: [{ translateX: move([ROOM, 0, -ROOM]) }, { scale: move([1, LARGE, 1]) }] },
              ]}
            >
              <Animated.Image
                source={badgeOf(gradeNumber(grade), place > next)}
                style={styles.badge}
                resizeMode="contain"
              />
              <Animated.Text style={[styles.name, isFocused && styles.large]} numberOfLines={1}>
                {grade.gradAlias}
              </Animated.Text>
            </Animated.View>
          </AppPressable>
        );
      })}
    </Animated.ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { paddingHorizontal: (UIMacro.SCREEN_WIDTH - STEP) / 2 },
  cell: { width: STEP, height: 132, alignItems: 'center', justifyContent: 'center' },
  grade: { alignItems: 'center', gap: 3 },
  badge: { width: 82, height: 60 },
  name: { maxWidth: 82, fontSize: 12, fontWeight: 'bold', color: WEAK },
  large: { color: TITLE },
});
