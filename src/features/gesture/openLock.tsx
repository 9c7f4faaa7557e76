import { AppState, StyleSheet, View } from 'react-native';
import { appEvents } from '@/core/events';
import { t } from '@/core/i18n/i18n';
import { openLoginAfresh } from '@/core/navigation/entrance';
import { overlayHost } from '@/core/overlay/overlayHost';
import { session } from '@/core/session';
import { logoutCallback } from '@/store/actions/sessionActions';
import { currentStore } from '@/store/currentStore';
import { AppTheme } from '@/theme/AppTheme';
import { askAgain, GestureLock } from './GestureLock';

/**
 * Locks the app until the member's pattern is drawn or the session ends. `isProven`: they have proved otherwise who they
 * are, and may set another pattern first.
 */
export function openLock(isProven = false): void {
  if (overlayHost.isLocked()) {
    askAgain();
    return;
  }
  appEvents.emit('showGesture');
  let mayGo = false;
  const remove = overlayHost.add(
    <GestureLock
      title={t('view.container.homePage.verifyPassword')}
      isProven={isProven}
      onUnlock={() => {
        // Whoever comes back needn't be the one who drew the pattern on leaving.
        if (AppState.currentState === 'background') return;
        mayGo = true;
        remove();
      }}
    />,
    () => {
      if (mayGo) return;
      // It couldn't be drawn, say. Without it the app isn't left open.
      currentStore().dispatch(logoutCallback());
      openLoginAfresh();
    },
    'lock',
  );
  session.keep(() => {
    mayGo = true;
    remove();
  });
}

/** Draws nothing but the background, above all there is, until the result is called. */
export const coverApp = (): (() => void) =>
  overlayHost.add(<View style={styles.cover} />, undefined, 'lockToast');

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, backgroundColor: AppTheme.MAIN_BG_COLOR },
});
