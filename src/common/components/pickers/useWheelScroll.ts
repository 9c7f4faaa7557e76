import { useEffect, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollViewProps } from 'react-native';
import type { WheelScroll } from './wheelScroll';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/** What makes a scroll view stop at whole rows and tell the offset where it has come to rest. */
export function useWheelScroll({ itemHeight, onRest }: WheelScroll): ScrollViewProps {
  const state = useRef<{ dragging: boolean; timer?: ReturnType<typeof setTimeout> }>({ dragging: false });
  useEffect(() => () => clearTimeout(state.current.timer), []);
  return {
    snapToInterval: itemHeight,
    decelerationRate: 'fast',
    onScrollBeginDrag() {
      clearTimeout(state.current.timer);
      state.current = { dragging: true };
    },
    onScrollEndDrag({ nativeEvent }: ScrollEvent) {
      const offset = nativeEvent.contentOffset.y;
      // A movement of its own may follow; it then tells the end.
      state.current = { dragging: false, timer: setTimeout(() => onRest(offset), 10) };
    },
    onMomentumScrollBegin: () => clearTimeout(state.current.timer),
    onMomentumScrollEnd({ nativeEvent }: ScrollEvent) {
      if (!state.current.dragging) onRest(nativeEvent.contentOffset.y);
    },
  };
}
