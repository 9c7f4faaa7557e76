/*
 * Checks that pulling the bar with a mouse scrolls the rows from where the current table stands.
 * No rows are rendered: a fake `scrollTo` takes their place, and made-up touch events are given
 * straight to the bar's handlers.
 */
import { act, render, screen } from '@testing-library/react-native';
import { type GestureResponderEvent, Text } from 'react-native';
import { UIMacro } from '@/core/screenMetrics';
import { ColumnTitles, useSideways } from './sideways';

// Without a mouse `usePull` returns no handlers, and `thumb` would find nothing.
jest.mock('@/platform/pointer', () => ({ hasMouse: true }));

const scrollTo = jest.fn();
let place: ReturnType<typeof useSideways>;

function Table({ question }: { question: number }) {
  place = useSideways(question);
  place.rows.current = { scrollTo } as never;
  // Twice as wide as the screen, so the share in view is 0.5 and the bar has something to pull.
  return <ColumnTitles width={2 * UIMacro.SCREEN_WIDTH} titles={<Text>titles</Text>} hasBar place={place} />;
}

/** What of the bar can be pulled. */
const thumb = () => screen.container.queryAll(({ props }) => Boolean(props.onResponderGrant))[0];

/**
 * Holds what `PanResponder` reads to work out a move: the distance is taken from the touch
 * history, not from the native event.
 */
function mouse(x: number, lastX: number, time: number) {
  const touch = {
    ...{ touchActive: true, currentTimeStamp: time, previousTimeStamp: time - 16 },
    ...{ currentPageX: x, currentPageY: 0, previousPageX: lastX, previousPageY: 0 },
  };
  const touchHistory = {
    ...{ numberActiveTouches: 1, indexOfSingleActiveTouch: 0 },
    ...{ mostRecentTimeStamp: time, touchBank: [touch] },
  };
  return { nativeEvent: { touches: [{}] }, touchHistory } as unknown as GestureResponderEvent;
}

// The first table is moved by 60, then a new question brings a new place that starts at 0. The
// mouse goes from 10 to 15, so dx is 5, and 5 / 0.5 gives 10. Handlers still bound to the old
// place would give 70.
it('pulls a table from where it stands, also after another has been moved', async () => {
  const { rerender } = await render(<Table question={1} />);
  await act(() => place.moved.setValue(60));
  await rerender(<Table question={2} />);
  const { onResponderGrant, onResponderMove } = thumb()?.props ?? {};
  onResponderGrant(mouse(10, 10, 1));
  onResponderMove(mouse(15, 10, 17));
  expect(scrollTo).toHaveBeenLastCalledWith({ x: 10, animated: false });
});
