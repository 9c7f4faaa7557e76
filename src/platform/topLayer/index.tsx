import { type ReactNode, use } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import { CoveredContext } from './CoveredContext';
import type { LayerProps } from './types';

interface Props {
  /** A dialog is among them: nothing else is there for a screen reader. Toasts alone leave the page in reach. */
  isModal: boolean;
  children: ReactNode;
}

/**
 * Holds what lies above the navigation. On iOS a screen may be a window of its own, which covers all that is
 * drawn in the app's tree; only another such layer comes above it. Android keeps its screens in the tree.
 */
export function TopLayer({ isModal, children }: Props) {
  if (Platform.OS !== 'ios') return children;
  return (
    <FullWindowOverlay unstable_accessibilityContainerViewIsModal={isModal}>
      {/* The layer itself puts each new child on top, whatever its place. Only a view of its own keeps them in order. */}
      <View style={StyleSheet.absoluteFill} pointerEvents="box-none" collapsable={false}>
        {children}
      </View>
    </FullWindowOverlay>
  );
}

/** No page in the app may fill a phone's screen by itself. */
export function endFullScreen(): void {}

/**
 * What something may cover. `aria-modal` alone silences only what stands right beside it. It has a view of its own all
 * the time: one that comes and goes would take all screens out of the window and put them back, with each dialog.
 */
export function Layer({ isCovered, ...props }: LayerProps) {
  const isBelow = use(CoveredContext);
  return (
    <CoveredContext value={isCovered || isBelow}>
      <View pointerEvents="box-none" {...props} aria-hidden={isCovered} collapsable={false} />
    </CoveredContext>
  );
}
