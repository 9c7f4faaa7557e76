/*
 * Runs a carousel of three pages on fake timers and reads from its dots which page shows: it has
 * to turn while uncovered, stand still while covered and go on afterwards.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Layer } from '@/platform/topLayer';
import { Carousel } from './Carousel';

afterEach(() => jest.useRealTimers());

it('turns by itself, but not under something else', async () => {
  jest.useFakeTimers();
  // The inner layer is never covered itself, so the carousel can stand still only if the outer
  // layer's state reaches through it.
  const draw = (isCovered: boolean) => (
    <Layer isCovered={isCovered}>
      <Layer isCovered={false}>
        <Carousel
          width={300}
          count={3}
          renderItem={(index) => <Text>{index}</Text>}
          dot={{ opacity: 0.5 }}
          activeDot={{ opacity: 1 }}
        />
      </Layer>
    </Layer>
  );
  const { rerender } = await render(draw(false));
  const shown = () =>
    screen.container
      .queryAll(({ props }) => [props.style].flat(3).some((style) => style?.opacity === 0.5))
      .findIndex(({ props }) => [props.style].flat(3).some((style) => style?.opacity === 1));
  // 4500 ms is enough for one turn of 4000, but not for two.
  const wait = () => act(() => jest.advanceTimersByTimeAsync(4500));
  await wait();
  expect(shown()).toBe(1);
  await rerender(draw(true));
  await wait();
  expect(shown()).toBe(1);
  await rerender(draw(false));
  await wait();
  expect(shown()).toBe(2);
});
