/*
 * Feeds made-up touches to the drawer's swipe handlers and checks which movements they claim.
 */
import { renderHook } from '@testing-library/react-native';
import type { GestureResponderEvent } from 'react-native';
import { screenWidth } from '@/core/screenMetrics';
import { useDrawerMovement } from './useDrawerMovement';

/** A finger as the touch system reports it: where it is, and where it was a moment ago. */
function finger([x, y]: number[], [lastX, lastY]: number[], time: number) {
  const touch = {
    ...{ touchActive: true, currentTimeStamp: time, previousTimeStamp: time - 16 },
    ...{ currentPageX: x, currentPageY: y, previousPageX: lastX, previousPageY: lastY },
  };
  const touchHistory = {
    ...{ numberActiveTouches: 1, indexOfSingleActiveTouch: 0 },
    ...{ mostRecentTimeStamp: time, touchBank: [touch] },
  };
  // PanResponder starts a new gesture when the event has exactly one touch, hence the single empty
  // entry.
  return { nativeEvent: { pageX: x, touches: [{}] }, touchHistory } as unknown as GestureResponderEvent;
}

// The pull starts within 30 of the edge and goes 37 across against 5 down, so it is taken. The
// swipe goes far enough but starts too far inside. The scroll goes 12 across against 60 up.
it.each([
  ['a pull from the edge', [screenWidth - 3, 300], [screenWidth - 40, 305], true],
  ['a swipe inside the page', [200, 300], [120, 300], false],
  ['a page that is scrolled at the edge', [screenWidth - 3, 300], [screenWidth - 15, 240], false],
])('takes for the drawer what is meant for it: %s', async (_, from, to, isTaken) => {
  const { result } = await renderHook(useDrawerMovement);
  const { swipes } = result.current;
  // The start comes first, since it records where the finger went down. The time then moves from 1
  // to 17, as PanResponder skips a move whose timestamp it has already counted.
  swipes.onStartShouldSetResponderCapture?.(finger(from, from, 1));
  expect(swipes.onMoveShouldSetResponderCapture?.(finger(to, from, 17))).toBe(isTaken);
});
