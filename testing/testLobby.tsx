import { act, render } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';
import { OverlayView } from '@/common/components/overlay/OverlayView';
import { CacheTool } from '@/core/cache/CacheTool';
import { credentials } from '@/core/credentials';
import { FALLBACK, loadLanguage, startTranslations } from '@/core/i18n/i18n';
import { overlayHost } from '@/core/overlay/overlayHost';
import { runtime } from '@/core/runtime';
import { logoutCallback } from '@/store/actions/sessionActions';
import { update_user } from '@/store/actions/userActions';
import { type AppStore, createReduxStore } from '@/store/createReduxStore';

const GATHERED = 700;

/**
 * For tests: a lobby that holds one pop-up, on a device that remembers nothing. The clock stands still between the
 * test's steps.
 */
export function testLobby() {
  const lobby = {
    store: undefined as unknown as AppStore,
    /** Lets time pass, and everything that was asked meanwhile be answered. */
    wait: async (milliseconds = GATHERED) => {
      for (let step = 0; step < 3; step += 1)
        await act(() => jest.advanceTimersByTimeAsync(milliseconds / 3));
    },
    async open(popup: ReactElement, isLogin = true) {
      if (isLogin) lobby.store.dispatch(update_user({ isLogin, username: 'ming' }));
      const drawn = await render(
        <Provider store={lobby.store}>
          {popup}
          <OverlayView />
        </Provider>,
      );
      await lobby.wait();
      return drawn;
    },
  };
  beforeAll(async () => {
    await startTranslations(FALLBACK);
    await loadLanguage(FALLBACK);
  });
  beforeEach(async () => {
    await CacheTool.clearAll(null);
    credentials.refused = undefined;
    lobby.store = createReduxStore();
    runtime.CurrentStore = lobby.store;
    jest.useFakeTimers();
  });
  afterEach(async () => {
    await act(async () => {
      lobby.store.dispatch(logoutCallback());
      overlayHost.clear();
    });
    jest.useRealTimers();
  });
  return lobby;
}
