/*
 * Runs the countdown on fake timers and moves the clock between two ticks, to show that a jump
 * forward counts and one backwards adds nothing.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useCountdown } from './useCountdown';

afterEach(() => jest.useRealTimers());

it.each([
  ['counts on from where it stood when the clock is set back', -3_600_000, 69],
  ['counts the time that the app spent in the background', 30_000, 38],
  ['ends in the background', 80_000, undefined],
])('%s', async (_, jump, left) => {
  jest.useFakeTimers();
  const { result } = await renderHook(useCountdown);
  await act(() => result.current.start());
  await act(() => jest.advanceTimersByTime(20_000));
  expect(result.current.left).toBe(70);
  jest.setSystemTime(Date.now() + jump);
  // Two ticks: the first meets the jump. Set back, it counts 0 and the second 1 s, so 90 - 21 =
  // 69.
  await act(() => jest.advanceTimersByTime(2000));
  expect(result.current.left).toBe(left);
});
