import { View } from 'react-native';
import type { Slop } from './types';

/** Browsers know no `hitSlop`: a part of the button that nobody sees reaches beyond its edges. */
export function TouchRoom({ slop }: { slop: Slop }) {
  if (!slop) return null;
  const {
    top = 0,
    right = 0,
    bottom = 0,
    left = 0,
  } = typeof slop === 'number' ? { top: slop, right: slop, bottom: slop, left: slop } : slop;
  return <View style={{ position: 'absolute', top: -top, right: -right, bottom: -bottom, left: -left }} />;
}
