import type { ReactNode } from 'react';
import { Platform } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';

/**
 * Holds what lies above the navigation. On iOS a screen may be a window of its own, which covers all that is
 * drawn in the app's tree; only another such layer comes above it. Android keeps its screens in the tree.
 */
export function TopLayer({ children }: { children: ReactNode }) {
  return Platform.OS === 'ios' ? <FullWindowOverlay>{children}</FullWindowOverlay> : children;
}
