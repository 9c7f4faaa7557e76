import { useRef, useState } from 'react';
import { PanResponder } from 'react-native';
import { statusBarHeight } from '@/core/screenMetrics';

export interface Size {
  width: number;
  height: number;
}

export const BAR: Size = { width: 100, height: 35 };
const MARGIN = { top: 15, right: 5 };
/** A shorter way is a tap that slipped. */
const SLACK = 5;

const within = (value: number, room: number) => Math.min(Math.max(value, 0), Math.max(room, 0));

/** Lets a finger move the bar; where it is let go it stays, and never beyond the screen's edge. */
export function useBarDrag({ width, height }: Size) {
  const [place, setPlace] = useState(() => ({
    top: statusBarHeight + MARGIN.top,
    left: width - BAR.width - MARGIN.right,
  }));
  const [isDragged, setDragged] = useState(false);
  const now = useRef({ place, width, height });
  now.current = { place, width, height };
  const [handlers] = useState(() => {
    let start = place;
    const end = () => {
      setDragged(false);
      setPlace(({ left, top }) => ({
        left: within(left, now.current.width - BAR.width),
        top: within(top, now.current.height - BAR.height),
      }));
    };
    return PanResponder.create({
      onMoveShouldSetPanResponderCapture: (_event, { dx, dy }) =>
        Math.max(Math.abs(dx), Math.abs(dy)) > SLACK,
      onPanResponderGrant: () => {
        start = now.current.place;
        setDragged(true);
      },
      onPanResponderMove: (_event, { dx, dy }) => setPlace({ left: start.left + dx, top: start.top + dy }),
      onPanResponderRelease: end,
      onPanResponderTerminate: end,
    }).panHandlers;
  });
  // After a turn the old place may lie outside.
  const shown = isDragged
    ? place
    : { left: within(place.left, width - BAR.width), top: within(place.top, height - BAR.height) };
  return { place: shown, isDragged, handlers };
}
