/*
 * Runs one value evenly from 0 to 1 in an endless loop and maps it to a vertical shift, so the
 * uneven rhythm comes from the shared table of times and offsets alone.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { useNativeDriver } from '@/platform/nativeDriver';
import { HOP } from './hop';

/** Props that let an animated view hop now and then. */
export function useHops() {
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const hop = Animated.timing(progress, {
      toValue: 1,
      duration: HOP.duration,
      easing: Easing.linear,
      useNativeDriver,
    });
    // A round lasts 1000 ms of movement plus 600 ms at rest. The offsets begin and end at 1, so
    // the restart doesn't jump.
    const movement = Animated.loop(Animated.sequence([hop, Animated.delay(HOP.pause)]));
    movement.start();
    return () => movement.stop();
  }, [progress]);
  const translateY = progress.interpolate({ inputRange: HOP.times, outputRange: HOP.offsets });
  return { style: { transform: [{ translateY }] } };
}
