import { useEffect, useSyncExternalStore } from 'react';
import { infoSettings, onLoginChange } from './infoSettings';

/** Whether a member is signed in, as the host last said. */
export const useIsLogin = (): boolean => useSyncExternalStore(onLoginChange, () => infoSettings.isLogin);

/** Asks again for what the server tells members otherwise than visitors, once one has signed in over an open page. */
export function useSignedIn(reload: () => unknown): void {
  useEffect(
    () =>
      onLoginChange(() => {
        if (infoSettings.isLogin) void reload();
      }),
    [reload],
  );
}

/** The host's login, for what only members may do; it leads back here. */
export const askToSignIn = (): void => infoSettings._onHandleShowLogin();

/** Does what only members may do, or asks a visitor to sign in. */
export function asMember(act: () => void): void {
  if (infoSettings.isLogin) act();
  else askToSignIn();
}
