import { useRef, useState } from 'react';
import { Animated, type GestureResponderEvent, PanResponder, StyleSheet } from 'react-native';
import { dragStyle } from '@/platform/drag';
import { CacheableImage } from '../infoWidgetKit/CacheableImage';

const NEAREST = 4;
const TAPPED = 2.5;
const DOUBLE_TAP = 300;

interface Props {
  uri: string;
  width: number;
  height: number;
  /** The picture is larger than its place: a finger then moves it, not the pages. */
  onNear: (isNear: boolean) => void;
}

/** How far apart two fingers are. */
function spread({ nativeEvent: { touches } }: GestureResponderEvent): number {
  const [one, other] = touches;
  return one && other ? Math.hypot(one.pageX - other.pageX, one.pageY - other.pageY) : 0;
}

/** A picture that two fingers or two taps bring nearer, and one finger moves. */
export function ZoomPicture({ uri, width, height, onNear }: Props) {
  const [scale] = useState(() => new Animated.Value(1));
  const [place] = useState(() => new Animated.ValueXY());
  const now = useRef({ scale: 1, x: 0, y: 0, spread: 0, from: { scale: 1, x: 0, y: 0 }, tappedAt: 0 });

  const show = (wanted: number, x: number, y: number) => {
    const state = now.current;
    state.scale = Math.min(NEAREST, Math.max(1, wanted));
    // No farther than to the picture's edges.
    const [mostX, mostY] = [width, height].map((side) => ((state.scale - 1) * side) / 2);
    state.x = Math.min(mostX ?? 0, Math.max(-(mostX ?? 0), x));
    state.y = Math.min(mostY ?? 0, Math.max(-(mostY ?? 0), y));
    scale.setValue(state.scale);
    place.setValue({ x: state.x, y: state.y });
  };
  const begin = (event: GestureResponderEvent) => {
    const { scale: size, x, y } = now.current;
    Object.assign(now.current, { spread: spread(event), from: { scale: size, x, y } });
  };
  const [fingers] = useState(() =>
    PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onMoveShouldSetPanResponder: (event) => now.current.scale > 1 || spread(event) > 0,
      onPanResponderTerminationRequest: () => now.current.scale === 1,
      // Android's pages would not turn under a finger that the picture has no use for.
      onShouldBlockNativeResponder: () => now.current.scale > 1,
      onPanResponderGrant: begin,
      // Two fingers mean the picture. Pages that turned with them would take them away.
      onPanResponderStart: (event) => {
        if (spread(event)) onNear(true);
      },
      onPanResponderMove: (event, { dx, dy }) => {
        const state = now.current;
        const apart = spread(event);
        // The second finger has just come, or gone.
        if (Boolean(apart) !== Boolean(state.spread)) begin(event);
        const { from } = state;
        if (apart && state.spread) show((from.scale * apart) / state.spread, from.x, from.y);
        else if (state.scale > 1) show(state.scale, from.x + dx, from.y + dy);
      },
      onPanResponderRelease: (_event, { dx, dy }) => {
        const state = now.current;
        const isTap = Math.abs(dx) + Math.abs(dy) < 8;
        if (isTap && Date.now() - state.tappedAt < DOUBLE_TAP) show(state.scale > 1 ? 1 : TAPPED, 0, 0);
        state.tappedAt = isTap ? Date.now() : 0;
        onNear(state.scale > 1);
      },
      onPanResponderTerminate: () => onNear(now.current.scale > 1),
    }),
  );
  return (
    <Animated.View
      {...fingers.panHandlers}
      style={[{ width, height, transform: [...place.getTranslateTransform(), { scale }] }, dragStyle]}
    >
      <CacheableImage uri={uri} placeholder={false} resizeMode="contain" style={StyleSheet.absoluteFill} />
    </Animated.View>
  );
}
