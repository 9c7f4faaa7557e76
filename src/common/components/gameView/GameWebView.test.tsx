import { act, render } from '@testing-library/react-native';
import type { GameViewProps } from '@/platform/webView/types';
import { GameWebView } from './GameWebView';

let view: GameViewProps;
function MockGameView(props: GameViewProps) {
  view = props;
  return null;
}
jest.mock('@/platform/webView/GameView', () => ({ GameView: MockGameView }));

it.each([
  [true, [['0.46'], ['1.00'], ['1.00']], 1],
  [false, [], 0],
])('tells its host how a page loads if that is a game: %s', async (isGame, progress, closings) => {
  jest.useFakeTimers();
  const [onLoadStart, onLoadProgress, onLoadingClose] = [jest.fn(), jest.fn(), jest.fn()];
  const calls = { onLoadStart, onLoadProgress, onLoadingClose };
  await render(<GameWebView gameURL="https://game.example/" isGame={isGame} {...calls} />);
  for (const part of [0.456, 0.999]) view.onProgress(part);
  // 0.999 is told as "1.00" too, yet even 5 s later nothing closes: only exactly 1 starts the
  // closing second.
  await act(() => jest.advanceTimersByTime(5000));
  expect(onLoadingClose).not.toHaveBeenCalled();
  view.onProgress(1);
  await act(() => jest.advanceTimersByTime(1000));
  expect(onLoadProgress.mock.calls).toEqual(progress);
  expect(onLoadingClose).toHaveBeenCalledTimes(closings);
  expect(onLoadStart).toHaveBeenCalledTimes(closings);
  jest.useRealTimers();
});
