/*
 * Feeds scroll events by hand to a pager of three pages, because the test renderer doesn't scroll,
 * and checks which page it reports once the timers have run.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Pager } from './Pager';

const WIDTH = 100;
/**
 * `Pages` sets both at each render, so the tests can read the current page and choose another from
 * outside.
 */
let shown = 0;
let show: (index: number) => void;

function Pages() {
  [shown, show] = useState(0);
  return <Pager width={WIDTH} count={3} index={shown} onIndex={show} renderPage={() => null} />;
}

beforeEach(async () => {
  jest.useFakeTimers();
  await render(<Pages />);
});
afterEach(() => jest.useRealTimers());

const moveTo = (x: number) =>
  fireEvent.scroll(screen.root as NonNullable<typeof screen.root>, {
    nativeEvent: { contentOffset: { x, y: 0 }, layoutMeasurement: { width: WIDTH, height: 1 } },
  });
const wait = (time: number) => act(async () => jest.advanceTimersByTime(time));

it('slides on to the page that was chosen, however slowly that begins', async () => {
  await moveTo(0);
  await act(async () => show(1));
  // Offsets of 1 to 3 still count as page 0, and each pause outlasts the 60 ms of rest. Only the
  // longer wait for the page being left keeps the pager from reporting 0 and undoing the choice.
  for (const x of [1, 2, 3]) {
    await wait(100);
    await moveTo(x);
  }
  await wait(100);
  expect(shown).toBe(1);
  for (const x of [50, WIDTH]) await moveTo(x);
  await wait(1000);
  expect(shown).toBe(1);
});

// At 2 the pages never got clear of page 0, so it is reported after 60 + 600 ms. At 50 they did,
// so back at 0 the 60 ms suffice.
it.each([
  ['right after the slide had begun', [2]],
  ['on its way', [50, 0]],
])('goes by the finger that has held the pages back %s', async (_, way) => {
  await act(async () => show(1));
  for (const x of way) await moveTo(x);
  await wait(1000);
  expect(shown).toBe(0);
});
