import { useSyncExternalStore } from 'react';
import { navigation, navigationRef } from '@/core/navigation/navigation';
import { type OverlayLevel, overlayHost } from '@/core/overlay/overlayHost';

const onMove = (listener: () => void) => navigationRef.addListener('state', listener);

/** The others, toasts and tips, cover nothing. */
export const isDialog = (level: OverlayLevel): boolean => level === 'dialog' || level === 'lock';

/** What lies above the navigation now, and the place of the uppermost dialog: it covers whatever is below. */
export function useShownEntries() {
  const entries = useSyncExternalStore(overlayHost.subscribe, overlayHost.entries);
  // Nobody can answer a dialog there: it waits until the member is back. Toasts may still say why.
  const isClosed = useSyncExternalStore(onMove, navigation.hasErrorPage);
  const isLocked = !isClosed && overlayHost.isLocked();
  const shown = entries.filter(({ level }) => {
    if (isDialog(level)) return !isClosed;
    // What the pages have to say is not for whoever stands before the lock, and a screen reader would say it.
    return level !== 'toast' || !isLocked;
  });
  const dialog = shown.map(({ level }) => isDialog(level)).lastIndexOf(true);
  return { shown, dialog };
}
