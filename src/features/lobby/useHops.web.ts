import { type ComponentRef, useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { HOP } from './hop';

/** Props that let a view hop now and then. The browser moves it by itself, as it does running texts. */
export function useHops() {
  const ref = useRef<ComponentRef<typeof View>>(null);
  useEffect(() => {
    const duration = HOP.duration + HOP.pause;
    const places = HOP.offsets.map((offset, index) => ({
      transform: `translateY(${offset}px)`,
      offset: ((HOP.times[index] ?? 1) * HOP.duration) / duration,
    }));
    const rest = { transform: places.at(-1)?.transform, offset: 1 };
    const element = ref.current as unknown as HTMLElement;
    const movement = element.animate([...places, rest], { duration, iterations: Number.POSITIVE_INFINITY });
    return () => movement.cancel();
  }, []);
  return { ref };
}
