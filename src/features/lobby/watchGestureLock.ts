import { AppState } from 'react-native';
import { credentials } from '@/core/credentials';
import { appEvents } from '@/core/events';
import { t } from '@/core/i18n/i18n';
import { overlayHost } from '@/core/overlay/overlayHost';
import { openLock } from '@/features/security/gesture/openLock';
import { currentStore } from '@/store/currentStore';

/** The app has been out of the member's sight, and whoever brings it back may be somebody else. */
let wasAway = false;
/** Once passed or given up, the lock leaves the sign-ins of this run alone. */
let isAskedAtSignIn = true;

/** Asks for the gesture lock, where the member has one. */
async function navigateToGesturePsw(): Promise<void> {
  if (!(await credentials.hasLock())) return;
  appEvents.emit('showGesture');
  openLock(t('view.container.homePage.verifyPassword'));
}

function isMember(): boolean {
  const { isLogin, guestPlayer } = currentStore().getState().user;
  return isLogin && !guestPlayer;
}

/** Has the gesture lock asked for when it is due. The result ends that. */
export function watchGestureLock(): () => void {
  const sight = AppState.addEventListener('change', (state) => {
    if (state === 'background') wasAway = true;
    else if (state === 'active' && wasAway && isMember()) void navigateToGesturePsw();
  });
  const ends = [
    () => sight.remove(),
    appEvents.on('gesture', () => {
      wasAway = false;
      isAskedAtSignIn = false;
    }),
    appEvents.on('rn_login_out', () => {
      // Whoever signs in again with what the device remembers has yet to pass it.
      if (overlayHost.isLocked()) isAskedAtSignIn = true;
    }),
    appEvents.on('loginSuccess', async ({ hadPassword }) => {
      if (!isAskedAtSignIn || !isMember()) return;
      // A password that the device filled in proves nothing, also when it is not to be kept any longer.
      if (hadPassword || (await credentials.hasPassword())) await navigateToGesturePsw();
    }),
  ];
  return () => {
    for (const end of ends) end();
  };
}
