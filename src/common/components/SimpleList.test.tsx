import { fireEvent, render, screen } from '@testing-library/react-native';
import { type RefreshControlProps, Text } from 'react-native';
import { SimpleList } from './SimpleList';

// The one that browsers have too: React Native's own does nothing there.
jest.mock('@/platform/refreshControl', () => {
  const { Text } = jest.requireActual('react-native');
  return { RefreshControl: ({ onRefresh }: RefreshControlProps) => <Text onPress={onRefresh}>pull</Text> };
});

it('can be pulled wherever the app runs', async () => {
  const onRefresh = jest.fn();
  await render(
    <SimpleList
      data={['row']}
      renderItem={({ item }) => <Text>{item}</Text>}
      onRefresh={onRefresh}
      refreshing
    />,
  );
  await fireEvent.press(screen.getByText('pull'));
  expect(onRefresh).toHaveBeenCalledTimes(1);
});
