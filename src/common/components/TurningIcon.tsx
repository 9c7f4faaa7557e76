/*
 * Runs one animated value from 0 to 1 over and over while `isTurning` holds, and maps it to an
 * angle for the picture. The effect owns the loop: its cleanup stops it and sets the value back to
 * 0, so the icon stands upright again.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, type ImageProps } from 'react-native';
import { useNativeDriver } from '@/platform/nativeDriver';

interface Props extends ImageProps {
  isTurning: boolean;
  /** Against the clock. */
  isBackwards?: boolean;
}

/** An icon that turns once a second while something is under way. */
export function TurningIcon({ isTurning, isBackwards = false, style, ...picture }: Props) {
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!isTurning) return;
    const round = Animated.timing(turn, {
      toValue: 1,
      duration: 1000,
      easing: Easing.linear,
      useNativeDriver,
    });
    const turning = Animated.loop(round);
    turning.start();
    return () => {
      turning.stop();
      turn.setValue(0);
    };
  }, [isTurning, turn]);
  const end = isBackwards ? '-360deg' : '360deg';
  // Both ends look alike, so the jump from 1 to 0 between rounds can't be seen. At 0.25 the icon
  // stands at 90deg, or at -90deg backwards.
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', end] });
  return <Animated.Image {...picture} style={[style, { transform: [{ rotate }] }]} />;
}
