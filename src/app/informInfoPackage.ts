import { appEvents } from '@/core/events';

const tell = (isLogin: boolean, username: string) =>
  import('@/sportsInfo/boundary').then(
    ({ setIsLogin }) => setIsLogin(isLogin, username),
    // A package that can't be fetched is missed on its own pages, not here.
    () => undefined,
  );

/** The sports-information package knows nothing of the app's store: it is told who is signed in. */
export function informInfoPackage(): void {
  appEvents.on('loginSuccess', ({ username }) => void tell(true, username));
  appEvents.on('rn_login_out', () => void tell(false, ''));
}
