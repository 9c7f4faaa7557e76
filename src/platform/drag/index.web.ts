import type { ViewStyle } from 'react-native';

/** Else the browser scrolls the page or selects text under the moving finger, and the drag ends. */
export const dragStyle = { touchAction: 'none', userSelect: 'none' } as ViewStyle;
