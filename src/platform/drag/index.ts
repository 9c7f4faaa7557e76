import type { ViewStyle } from 'react-native';

/** Lies on whatever a finger draws on or drags: only a browser has ideas of its own about that. */
export const dragStyle: ViewStyle = {};

/** Has no drag with the mouse count as a press. */
export function ignoreDrags(): void {}
