import { appEvents } from '@/core/events';

async function tell(isLogin: boolean, username: string): Promise<void> {
  const { setIsLogin } = await import('@/packages/zafturo/boundary');
  setIsLogin(isLogin, username);
}

/** The sports-information package knows nothing of the app's store: it is told who is signed in. */
export function informInfoPackage(): void {
  appEvents.on('loginSuccess', ({ username }) => void tell(true, username));
  appEvents.on('rn_login_out', () => void tell(false, ''));
}
