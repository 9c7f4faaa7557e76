import { useSyncExternalStore } from 'react';
import { navigation, navigationRef } from '@/core/navigation/navigation';
import { overlayHost } from '@/core/overlay/overlayHost';

const onMove = (listener: () => void) => navigationRef.addListener('state', listener);

/** What lies above the navigation now, and how many of them a dialog covers: toasts and tips cover nothing. */
export function useShownEntries() {
  const entries = useSyncExternalStore(overlayHost.subscribe, overlayHost.entries);
  // Nobody can answer a dialog there: it waits until the member is back. Toasts may still say why.
  const isClosed = useSyncExternalStore(onMove, navigation.hasErrorPage);
  const shown = entries.filter(({ onTop }) => onTop || !isClosed);
  const dialog = shown.map(({ onTop }) => onTop).lastIndexOf(false);
  return { shown, dialog };
}
