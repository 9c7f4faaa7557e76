import { useEffect, useRef } from 'react';
import type { ScrollViewProps, ViewStyle } from 'react-native';
import type { WheelScroll } from './wheelScroll';

const QUIET = 120;

/** What makes a scroll view stop at whole rows and tell the offset where it has come to rest. */
export function useWheelScroll({ itemHeight, padding, onRest }: WheelScroll): ScrollViewProps {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return {
    // The browser then brings a row to the edge of the padding by itself.
    pagingEnabled: true,
    style: { scrollPaddingTop: padding } as ViewStyle,
    scrollEventThrottle: 16,
    // A browser tells no end of a movement, only that nothing moves any more.
    onScroll({ nativeEvent }) {
      const offset = Math.round(nativeEvent.contentOffset.y / itemHeight) * itemHeight;
      clearTimeout(timer.current);
      timer.current = setTimeout(() => onRest(offset), QUIET);
    },
  };
}
