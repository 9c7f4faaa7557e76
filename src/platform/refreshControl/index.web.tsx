import { type ComponentRef, useRef, useState } from 'react';
import {
  ActivityIndicator,
  type GestureResponderEvent,
  type RefreshControlProps,
  StyleSheet,
  View,
} from 'react-native';

/** So far the page has to be pulled, and no farther does the sign follow. */
const FAR_ENOUGH = 60;
const FARTHEST = 90;

/** A page that is pulled down from its top loads anew; browsers have nothing of the kind for a part of a page. */
export function RefreshControl({ refreshing, onRefresh, style, children }: RefreshControlProps) {
  const box = useRef<ComponentRef<typeof View>>(null);
  /** Where the finger was when the page stood at its top. */
  const start = useRef<number>(undefined);
  const [pulled, setPulled] = useState(0);

  const isAtTop = () => {
    const page = (box.current as unknown as HTMLElement).lastElementChild as HTMLElement;
    // Else the browser takes the same gesture for a wish to load the whole app anew.
    page.style.overscrollBehaviorY = 'contain';
    return page.scrollTop <= 0;
  };
  /** While a finger moves, a browser tells of it now and then; only where it left is certain. */
  const follow = ({ nativeEvent: { changedTouches } }: GestureResponderEvent): number => {
    const place = changedTouches[0]?.pageY;
    start.current = refreshing || !isAtTop() ? undefined : (start.current ?? place);
    const way = (place ?? 0) - (start.current ?? place ?? 0);
    return Math.min(Math.max(0, way) / 2, FARTHEST);
  };
  const end = (event: GestureResponderEvent) => {
    const isFar = follow(event) >= FAR_ENOUGH;
    start.current = undefined;
    setPulled(0);
    if (isFar) onRefresh?.();
  };
  const shown = refreshing ? FAR_ENOUGH : pulled;
  return (
    <View
      ref={box}
      style={[style, styles.box]}
      onTouchStart={follow}
      onTouchMove={(event) => setPulled(follow(event))}
      onTouchEnd={end}
      onTouchCancel={end}
    >
      {shown ? (
        <View
          style={[styles.sign, { transform: [{ translateY: shown - 40 }] }]}
          role="progressbar"
          aria-label="↻"
        >
          <ActivityIndicator
            color="#0A7DFE"
            animating={refreshing || pulled >= FAR_ENOUGH}
            hidesWhenStopped={false}
          />
        </View>
      ) : null}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  sign: {
    position: 'absolute',
    zIndex: 1,
    top: 0,
    alignSelf: 'center',
    padding: 8,
    borderRadius: 20,
    backgroundColor: '#fff',
    boxShadow: '0px 1px 6px rgba(0, 0, 0, 0.3)',
  },
});
