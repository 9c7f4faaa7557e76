import { type ReactNode, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { overlayHost } from '@/core/overlay/overlayHost';

/**
 * Holds the member's pages, which aren't drawn while the lock is up: it gives way to the site's error pages, and those fade
 * in and out over whatever is there.
 */
export function BelowLock({ children }: { children: ReactNode }) {
  const isLocked = useSyncExternalStore(overlayHost.subscribe, overlayHost.isLocked);
  return (
    // A view that comes with the lock would take all screens out of the window and put them back.
    <View style={[styles.pages, isLocked && styles.unseen]} collapsable={false}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ pages: { flex: 1 }, unseen: { opacity: 0 } });
