/*
 * Moves a text from right to left without end, at a steady speed whatever its length. Once both
 * sizes are known, a shortened first pass runs and then full passes loop; a change of either size
 * stops the movement and starts it over.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { useNativeDriver } from '@/platform/nativeDriver';
import { type RunningText, SPEED } from './runningText';

/** Props that let an animated text run. */
export function useRunningText({ room, length }: RunningText) {
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // Until both are measured nothing moves, and `way` can't be 0 in the divisions below.
    if (!room || !length) return;
    const way = room + length;
    const run = (from: number) =>
      Animated.timing(progress, {
        toValue: 1,
        duration: ((1 - from) * way) / SPEED,
        easing: Easing.linear,
        useNativeDriver,
      });
    // The first time the text begins where the eye looks for it.
    const start = room / way;
    progress.setValue(start);
    const movement = Animated.sequence([run(start), Animated.loop(run(0))]);
    movement.start();
    return () => movement.stop();
  }, [progress, room, length]);
  // With room 100 and length 300, `start` is 0.25, which puts the text at 100 - 0.25 * 400 = 0,
  // the left edge. The first pass then takes 7500 ms, each later one 10 000.
  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [room, -length] });
  return { style: { transform: [{ translateX }] } };
}
