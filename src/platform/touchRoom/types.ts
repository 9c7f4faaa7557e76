import type { PressableProps } from 'react-native';

/** How far beyond its edges a button can be touched. */
export type Slop = PressableProps['hitSlop'];
