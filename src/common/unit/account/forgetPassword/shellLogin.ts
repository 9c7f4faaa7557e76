import type { History } from '@/containers/convertHistory';

/** A shell may bring a login view of its own, and says so outside the app's code. */
interface Shell {
  noneLoginPage?: boolean;
  showLoginByNonePage?: () => void;
}

export const shellLogin = {
  isOwn: (): boolean => Boolean((globalThis as Shell).noneLoginPage),
  /** Ends the way to a new password where the member can use it. */
  replaceBy(history: Pick<History, 'replace'>): void {
    if (shellLogin.isOwn()) (globalThis as Shell).showLoginByNonePage?.();
    else history.replace('login');
  },
};
