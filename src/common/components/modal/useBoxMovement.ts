import { useCallback, useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { animPresets } from '@/core/animPresets';

export type AnimeType = 'slide-up' | 'shake' | 'slide-right' | 'none';

const OUTSIDE = 2000;
const GONE = -1000;
const LEAVING = 500;

/** How a dialog's box comes and goes. `leave` runs `onGone` once the box has left. */
export function useBoxMovement(animeType: AnimeType, onGone?: () => void) {
  const [position] = useState(() => new Animated.Value(OUTSIDE));
  const [scale] = useState(() => new Animated.Value(1));
  const leaving = useRef<ReturnType<typeof setTimeout>>(undefined);
  const gone = useRef(onGone);
  useEffect(() => {
    gone.current = onGone;
  }, [onGone]);

  useEffect(() => {
    const coming = animeType === 'shake' ? animPresets.scale(scale) : animPresets.slide(position, 0);
    coming.start();
    return () => coming.stop();
  }, [animeType, position, scale]);
  useEffect(() => () => clearTimeout(leaving.current), []);

  const leave = useCallback(() => {
    if (leaving.current !== undefined) return;
    animPresets.slide(position, GONE).start();
    // Not the animation's own end: a box that doesn't slide must go as well.
    leaving.current = setTimeout(() => gone.current?.(), LEAVING);
  }, [position]);

  const movements = {
    'slide-up': { transform: [{ translateY: position }] },
    'slide-right': { transform: [{ translateX: position }] },
    shake: { transform: [{ scale }] },
    none: undefined,
  };
  return { movement: movements[animeType], leave };
}
