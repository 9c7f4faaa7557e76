import { Animated, Easing, type EasingFunction } from 'react-native';
import { useNativeDriver } from '@/platform/nativeDriver';

interface Timing {
  duration?: number;
  delay?: number;
  easing?: EasingFunction;
}

const to = (value: Animated.Value, toValue: number, timing: Timing) =>
  Animated.timing(value, { toValue, useNativeDriver, ...timing });

/** The app's movements. Each gives an animation of the value, for the caller to start. */
export const animPresets = {
  /** A short pulse. */
  scale: (value: Animated.Value) =>
    Animated.sequence([
      to(value, 1.05, { duration: 100, easing: Easing.ease }),
      to(value, 0.95, { duration: 100, easing: Easing.ease }),
      to(value, 1, { duration: 30, easing: Easing.ease }),
    ]),
  slide: (
    value: Animated.Value,
    target: number,
    { duration = 500, delay = 0, easing = Easing.ease }: Timing = {},
  ) => to(value, target, { duration, delay, easing }),
  /** Ends at 1: set the value back to 0 before another turn. */
  rotate: (value: Animated.Value, duration = 1000, easing: EasingFunction = Easing.linear) =>
    to(value, 1, { duration, easing }),
  fade: (
    value: Animated.Value,
    target: number,
    { duration = 600, delay = 0, easing = Easing.cubic }: Timing = {},
  ) => to(value, target, { duration, delay, easing }),
  /** Ends at +distance, not where it began. */
  bounce: (value: Animated.Value, { distance = 2, duration = 600, delay = 0 } = {}) =>
    Animated.sequence([
      to(value, -distance, { duration, delay, easing: Easing.cubic }),
      to(value, distance, { duration, delay, easing: Easing.cubic }),
    ]),
};
