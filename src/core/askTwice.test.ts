/*
 * Runs `askTwice` on a fake clock, with a first request that fails or hangs and a second that
 * answers after two seconds.
 */
import { askTwice } from './askTwice';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// Second row: the repeat leaves at 2000, the first fails at 3000, the repeat's answer wins at
// 4000.
test.each([
  ['breaks off soon', 1000, 'broken', 1],
  ['breaks off while the other is on its way', 3000, 'the other', 2],
  ['never ends', 1e9, 'the other', 2],
])('where the first request %s', async (_, after, end, times) => {
  const ask = jest.fn(
    (isAgain: boolean) =>
      new Promise<string>((resolve, reject) => {
        if (isAgain) setTimeout(resolve, 2000, 'the other');
        else setTimeout(reject, after, 'broken');
      }),
  );
  const asked = askTwice(ask).catch((failure) => failure);
  await jest.advanceTimersByTimeAsync(10_000);
  expect(await asked).toBe(end);
  expect(ask).toHaveBeenCalledTimes(times);
});
