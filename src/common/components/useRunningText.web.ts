import { type ComponentRef, useEffect, useRef } from 'react';
import type { Text } from 'react-native';
import { type RunningText, SPEED } from './runningText';

/** Props that let a text run. The browser moves it by itself: an Animated value would draw it anew 60 times a second. */
export function useRunningText({ room, length }: RunningText) {
  const ref = useRef<ComponentRef<typeof Text>>(null);
  useEffect(() => {
    const element = ref.current as unknown as HTMLElement | null;
    if (!room || !length || !element) return;
    const duration = (room + length) / SPEED;
    const ends = [room, -length].map((place) => ({ transform: `translateX(${place}px)` }));
    const movement = element.animate(ends, { duration, iterations: Number.POSITIVE_INFINITY });
    // The first time the text begins where the eye looks for it.
    movement.currentTime = room / SPEED;
    return () => movement.cancel();
  }, [room, length]);
  return { ref, style: undefined };
}
