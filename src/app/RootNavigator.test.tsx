/*
 * Mounts the navigator on a new store with the line search replaced by spies, and counts how often
 * the first screen asks for a start and for a retry.
 */
import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { startTranslations } from '@/core/i18n/i18n';
import { navigation, navigationRef } from '@/core/navigation/navigation';
import { createReduxStore } from '@/store/createReduxStore';
import { StartUpWorker } from './lineDetection/StartUpWorker';
import { RootNavigator } from './RootNavigator';

// Runs the callback at once, so the search doesn't depend on the test machine's network.
jest.mock('@/platform/network', () => ({ onceConnected: (start: () => void) => start() }));

it('looks for a line once when the app opens, and again when the member comes back from an error page', async () => {
  await startTranslations('zh-CN');
  // Spying on the prototype catches the calls whichever instance the page makes.
  const start = jest.spyOn(StartUpWorker.prototype, 'start').mockResolvedValue();
  const retry = jest.spyOn(StartUpWorker.prototype, 'retry').mockResolvedValue();
  await render(
    <Provider store={createReduxStore()}>
      <RootNavigator />
    </Provider>,
  );
  expect([start.mock.calls.length, retry.mock.calls.length]).toEqual([1, 0]);
  await act(async () => navigation.openErrorPage('error605'));
  await act(async () => navigationRef.goBack());
  expect([start.mock.calls.length, retry.mock.calls.length]).toEqual([1, 1]);
});
