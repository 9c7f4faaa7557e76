/*
 * Draws two dots from one looped animation: `way` carries the sideways travel, `turn` the progress
 * of a round, from which the sizes are read. The right dot takes the negated travel and the
 * reversed sizes, so while the left one swells to 1.2 the right one shrinks to 0.78.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { useNativeDriver } from '@/platform/nativeDriver';
import { AppTheme } from '@/theme/AppTheme';

const ROUND = 800;
const WAY = 25;
const SIZES = [1, 1.2, 1, 0.78, 1];
const QUARTERS = [0, 0.25, 0.5, 0.75, 1];
const easing = Easing.bezier(0.7, 0.3, 0.3, 0.7);

const move = (value: Animated.Value, toValue: number, duration: number) =>
  Animated.timing(value, { toValue, duration, easing, useNativeDriver });

/** Two dots that change places, one passing before the other. They need a row about 33 wide. */
export function LoadingDots({ colour }: { colour?: string }) {
  const [way] = useState(() => new Animated.Value(0));
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const thereAndBack = Animated.sequence([move(way, WAY, ROUND / 2), move(way, 0, ROUND / 2)]);
    // Both parts last 800 ms, since the way there and back takes 400 each, so neither waits for
    // the other. A round ends with `way` at 0 and both sizes at 1, just as the next begins, and
    // the restart shows no jump.
    const movement = Animated.loop(Animated.parallel([thereAndBack, move(turn, 1, ROUND)]));
    movement.start();
    return () => movement.stop();
  }, [way, turn]);

  const fill = colour ? { backgroundColor: colour } : undefined;
  const scale = (sizes: number[]) => turn.interpolate({ inputRange: QUARTERS, outputRange: sizes });
  const back = Animated.multiply(way, -1);
  return (
    <View style={styles.row}>
      <Animated.View
        style={[styles.dot, styles.left, fill, { transform: [{ translateX: way }, { scale: scale(SIZES) }] }]}
      />
      <Animated.View
        style={[
          styles.dot,
          styles.right,
          fill,
          { transform: [{ translateX: back }, { scale: scale([...SIZES].reverse()) }] },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  dot: { width: 9, height: 9, borderRadius: 5 },
  left: { backgroundColor: AppTheme.DOT_LEFT },
  right: { backgroundColor: AppTheme.DOT_RIGHT },
});
