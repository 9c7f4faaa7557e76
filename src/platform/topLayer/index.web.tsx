import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { LayerProps } from './types';

/** In a browser what is drawn last lies on top. */
export function TopLayer({ children }: { isModal: boolean; children: ReactNode }) {
  return children;
}

/** Browsers take `aria-modal` at its word, wherever the dialog stands. */
export function Layer({ isCovered: _isCovered, ...props }: LayerProps) {
  return <View pointerEvents="box-none" {...props} />;
}
