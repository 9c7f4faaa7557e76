/*
 * Makes the tree below AppRoot crash on purpose, then checks that the crash panel stands in its
 * place and that a restart empties the storage except for the lock's entry.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { CacheTool } from '@/core/cache/CacheTool';
import { hideSplash } from '@/platform/splash';
import { deviceStore } from '@/platform/storage';
import { AppRoot } from './AppRoot';

jest.mock('@/platform/splash', () => ({ hideSplash: jest.fn() }));
jest.mock('react-native-safe-area-context', () => ({
  ...jest.requireActual('react-native-safe-area-context'),
  SafeAreaProvider: () => {
    throw new Error('broken');
  },
}));

it('shows what went wrong in place of the splash screen, and opens nobody’s lock by a new start', async () => {
  await deviceStore.setItem('ming', '{"data":"U2FsdGVkX1+lock"}');
  await CacheTool.set('lang', 'en-US');
  jest.spyOn(console, 'error').mockReturnValue();
  await render(<AppRoot onStore={jest.fn()} />);
  expect(screen.getByText('broken')).toBeOnTheScreen();
  expect(hideSplash).toHaveBeenCalled();
  await fireEvent.press(screen.getByText('重启应用'));
  // The button doesn't hand back the restart's promise, so the test polls until the language is
  // gone; only then does the list of remaining keys mean anything.
  await waitFor(async () => expect(await CacheTool.getData('lang')).toBeNull());
  expect(await deviceStore.getAllKeys()).toEqual(['ming']);
});
