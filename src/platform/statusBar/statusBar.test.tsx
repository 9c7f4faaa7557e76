/*
 * Checks that the mounted bars merge into one set of screen options, each option coming from the
 * last bar that states it.
 */
import { render, renderHook } from '@testing-library/react-native';
import { StatusBar, useStatusBar } from '.';

it("tells an iPhone's screens what the last of the mounted bars says", async () => {
  const { result } = await renderHook(useStatusBar);
  const look = () => [result.current.statusBarStyle, result.current.statusBarHidden];
  const page = await render(<StatusBar barStyle="dark-content" />);
  expect(look()).toEqual(['dark', false]);
  const game = await render(<StatusBar hidden />);
  expect(look()).toEqual(['dark', true]);
  await page.rerender(<StatusBar barStyle="light-content" hidden={false} />);
  // The rerendered page keeps its place before the game, whose `hidden` still counts.
  expect(look()).toEqual(['light', true]);
  await game.unmount();
  expect(look()).toEqual(['light', false]);
});
