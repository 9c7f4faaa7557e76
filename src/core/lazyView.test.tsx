import { fireEvent, render, screen } from '@testing-library/react-native';
import { Component, type ReactNode } from 'react';
import { Text } from 'react-native';
import { lazyView } from './lazyView';

/** The place that shows the component, with a button to try again. */
class Place extends Component<{ children: ReactNode }> {
  override state = { failed: false };
  static getDerivedStateFromError = () => ({ failed: true });
  override render() {
    if (!this.state.failed) return this.props.children;
    return <Text onPress={() => this.setState({ failed: false })}>again</Text>;
  }
}

it('asks again for code that did not arrive, and once for code that did', async () => {
  jest.spyOn(console, 'error').mockReturnValue();
  const load = jest
    .fn(async () => ({ default: ({ name }: { name: string }) => <Text>{name}</Text> }))
    .mockRejectedValueOnce(new Error('no network'));
  const Screen = lazyView(load, <Text>Loading...</Text>);
  const { rerender } = await render(
    <Place>
      <Screen name="first" />
    </Place>,
  );
  await fireEvent.press(await screen.findByText('again'));
  expect(await screen.findByText('first')).toBeTruthy();

  await rerender(<Screen name="second" />);
  expect(screen.getByText('second')).toBeTruthy();
  expect(load).toHaveBeenCalledTimes(2);
});

it('offers to try again in its own place where it has something for that', async () => {
  const load = jest
    .fn(async () => ({ default: () => <Text>here</Text> }))
    .mockRejectedValueOnce(new Error('no network'));
  const Screen = lazyView(load, null, ({ onRetry }) => <Text onPress={onRetry}>again</Text>);
  await render(<Screen />);
  await fireEvent.press(await screen.findByText('again'));
  expect(await screen.findByText('here')).toBeTruthy();
});
