import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Has a phone's screen reader say what comes up by itself. A browser's does so by the role `alert`. */
export function useAnnouncement(text: string): void {
  useEffect(() => AccessibilityInfo.announceForAccessibility(text), [text]);
}
