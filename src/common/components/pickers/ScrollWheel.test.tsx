/*
 * Plays the events of a scroll view to the wheel and checks which entry it reports at rest. Time
 * is faked, because the end of a drag counts only after a short wait.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollWheel } from './ScrollWheel';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const chosen = jest.fn();

async function turnWheel() {
  chosen.mockClear();
  await render(<ScrollWheel dataSource={['a', 'b', 'c']} onValueChange={chosen} />);
  const [wheel] = screen.container.queryAll(({ props }) => Boolean(props.onScrollEndDrag));
  if (!wheel) throw new Error('no wheel');
  const event = (name: string, y = 0) => fireEvent(wheel, name, { nativeEvent: { contentOffset: { y } } });
  const wait = (time: number) => act(() => jest.advanceTimersByTime(time));
  return { event, wait };
}

// Rows are 30 high by default: 44 / 30 is about 1.47 and rounds to row 1, while 46 / 30 is about
// 1.53 and rounds to row 2.
it.each([
  [44, 'b', 1],
  [46, 'c', 2],
])('released at %i, chooses the nearest row', async (offset, entry, index) => {
  const { event, wait } = await turnWheel();
  await event('scrollBeginDrag');
  await event('scrollEndDrag', offset);
  await wait(10);
  expect(chosen.mock.calls).toEqual([[entry, index]]);
});

it('chooses nothing while it still turns', async () => {
  const { event, wait } = await turnWheel();
  await event('scrollBeginDrag');
  await event('scrollEndDrag', 30);
  // Cancels the wait begun by the drag, so offset 30 is never reported; the end at 60 gives row 2.
  await event('momentumScrollBegin', 30);
  await wait(1000);
  expect(chosen).not.toHaveBeenCalled();
  await event('momentumScrollEnd', 60);
  expect(chosen.mock.calls).toEqual([['c', 2]]);
});
