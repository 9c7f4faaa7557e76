import { render, screen } from '@testing-library/react-native';
import { hideSplash } from '@/platform/splash';
import { AppRoot } from './AppRoot';

jest.mock('@/platform/splash', () => ({ hideSplash: jest.fn() }));
jest.mock('react-native-safe-area-context', () => ({
  ...jest.requireActual('react-native-safe-area-context'),
  SafeAreaProvider: () => {
    throw new Error('broken');
  },
}));

it('shows what went wrong in the first picture instead of the splash screen', async () => {
  jest.spyOn(console, 'error').mockReturnValue();
  await render(<AppRoot onStore={jest.fn()} />);
  expect(screen.getByText('broken')).toBeOnTheScreen();
  expect(hideSplash).toHaveBeenCalled();
});
