/*
 * Calls the responder handlers directly and checks when the picture claims the touch for itself.
 */
import { act, render, screen } from '@testing-library/react-native';
import { ZoomPicture } from './ZoomPicture';

/**
 * The least that `PanResponder` needs to work out a gesture's movement; nothing moves, so each
 * release counts as a tap.
 */
const touch = { touchActive: true, currentPageX: 100, currentPageY: 100, currentTimeStamp: 1 };
/**
 * Fingers stand 100 apart: two give a spread of 100, one gives 0.
 */
const event = (fingers: number) => ({
  nativeEvent: { touches: Array.from({ length: fingers }, (_, place) => ({ pageX: 100 * place, pageY: 0 })) },
  touchHistory: {
    touchBank: [touch],
    numberActiveTouches: 1,
    indexOfSingleActiveTouch: 0,
    mostRecentTimeStamp: 1,
  },
});

it('takes a finger away from the pages only while it is near, or two have come', async () => {
  const onNear = jest.fn();
  await render(<ZoomPicture uri="" width={375} height={667} onNear={onNear} />);
  const { onResponderGrant, onResponderStart, onResponderRelease } = screen.root?.props ?? {};
  // What a phone is told: whether its own scrolling has to wait.
  expect(onResponderGrant(event(1))).toBe(false);
  onResponderStart(event(1));
  expect(onNear).not.toHaveBeenCalled();
  onResponderStart(event(2));
  expect(onNear).toHaveBeenLastCalledWith(true);
  // The first tap: the scale is still 1.
  onResponderRelease(event(0));
  expect(onNear).toHaveBeenLastCalledWith(false);
  // A second tap within 300 ms enlarges to 2.5, hence the true below.
  await act(() => onResponderRelease(event(0)));
  expect(onNear).toHaveBeenLastCalledWith(true);
  expect(onResponderGrant(event(1))).toBe(true);
});
