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
  const room = { left: width - BAR.width, top: height - BAR.height };
  const [dropped, setDropped] = useState({
    left: room.left - MARGIN.right,
    top: statusBarHeight + MARGIN.top,
  });
  const [dragged, setDragged] = useState<typeof dropped>();
  // Anew each time: after a turn the last place may lie outside.
  const resting = { left: within(dropped.left, room.left), top: within(dropped.top, room.top) };
  const last = useRef({ resting, dragged });
  last.current = { resting, dragged };
  const hasMoved = useRef(false);

  const [handlers] = useState(() => {
    let start = resting;
    const drop = () => {
      if (last.current.dragged) setDropped(last.current.dragged);
      setDragged(undefined);
    };
    return PanResponder.create({
      onStartShouldSetPanResponderCapture: () => {
        hasMoved.current = false;
        return false;
      },
      onMoveShouldSetPanResponderCapture: (_event, { dx, dy }) =>
        Math.max(Math.abs(dx), Math.abs(dy)) > SLACK,
      onPanResponderGrant: () => {
        hasMoved.current = true;
        start = last.current.resting;
      },
      onPanResponderMove: (_event, { dx, dy }) => setDragged({ left: start.left + dx, top: start.top + dy }),
      onPanResponderRelease: drop,
      onPanResponderTerminate: drop,
    }).panHandlers;
  });
  return {
    place: dragged ?? resting,
    isDragged: Boolean(dragged),
    handlers,
    /** A mouse that lets go of the bar clicks on it too. */
    unlessMoved: (press: () => void) => () => {
      if (!hasMoved.current) press();
    },
  };
}
