import { useSyncExternalStore } from 'react';
import { infoSettings, onLoginChange } from './infoSettings';

/** Whether a member is signed in, as the host last said. */
export const useIsLogin = (): boolean => useSyncExternalStore(onLoginChange, () => infoSettings.isLogin);

/** The host's login, for what only members may do; it leads back here. */
export const askToSignIn = (): void => infoSettings._onHandleShowLogin();

/** Does what only members may do, or asks a visitor to sign in. */
export function asMember(act: () => void): void {
  if (infoSettings.isLogin) act();
  else askToSignIn();
}
