import { appEvents } from '@/core/events';
import { setIsLogin } from '@/sportsInfo/boundary';

/** The sports-information package knows nothing of the app's store: it is told who is signed in. */
export function informInfoPackage(): void {
  appEvents.on('loginSuccess', ({ username }) => setIsLogin(true, username));
  appEvents.on('rn_login_out', () => setIsLogin(false));
}
