import { useCallback, useRef, useState } from 'react';
import { Animated, PanResponder } from 'react-native';
import { screenWidth, UIMacro } from '@/core/screenMetrics';
import { useNativeDriver } from '@/platform/nativeDriver';

export const DRAWER_WIDTH = 250 * UIMacro.WIDTH_PERCENT;
/** A closed drawer is pulled in from here: further inside, a swipe belongs to the page. */
const EDGE = 30;
/** A shorter way is a tap that slipped. */
const SLACK = 8;
/** A finger this fast means it, however far it has come. */
const FLICK = 0.3;

/** Where the drawer is, from 0 (outside) to 1 (open), and what moves it. */
export function useDrawerMovement() {
  const [place] = useState(() => new Animated.Value(0));
  const [isDrawn, setDrawn] = useState(false);
  const isOpen = useRef(false);

  const move = useCallback(
    (to: 'open' | 'close' | 'toggle') => {
      const opens = to === 'toggle' ? !isOpen.current : to === 'open';
      isOpen.current = opens;
      if (opens) setDrawn(true);
      const way = { toValue: opens ? 1 : 0, duration: 250, useNativeDriver };
      Animated.timing(place, way).start(({ finished }) => {
        if (finished && !opens) setDrawn(false);
      });
    },
    [place],
  );

  const [swipes] = useState(() => {
    const placeAfter = (way: number) => Math.min(Math.max(Number(isOpen.current) - way / DRAWER_WIDTH, 0), 1);
    const release = (way: number, speed: number) => {
      if (Math.abs(speed) > FLICK) move(speed < 0 ? 'open' : 'close');
      else move(placeAfter(way) > 0.5 ? 'open' : 'close');
    };
    let start = 0;
    return PanResponder.create({
      // The gesture's own start is known only once it is ours.
      onStartShouldSetPanResponderCapture: ({ nativeEvent }) => {
        start = nativeEvent.pageX;
        return false;
      },
      // Before the page below takes the movement for its own.
      onMoveShouldSetPanResponderCapture: (_event, { dx, dy }) =>
        Math.abs(dx) > Math.max(SLACK, Math.abs(dy)) && (isOpen.current || start > screenWidth - EDGE),
      onPanResponderGrant: () => setDrawn(true),
      onPanResponderMove: (_event, { dx }) => place.setValue(placeAfter(dx)),
      onPanResponderRelease: (_event, { dx, vx }) => release(dx, vx),
      onPanResponderTerminate: (_event, { dx }) => release(dx, 0),
    }).panHandlers;
  });

  return { place, isDrawn, move, swipes };
}
