import { StyleSheet } from 'react-native';
import { screenWidth } from '@/core/screenMetrics';
import { AppTheme } from '@/theme/AppTheme';
import { covered, readable } from '@/theme/engine/contrast';

/** Toasts stand on whatever page is there: a veil that lets a white one through would take the text along. */
const fill = readable(covered('#ffffff', AppTheme.TOAST_BG_COLOR), AppTheme.TOAST_TITLE_COLOR);

/** What all toasts that say something have in common. */
export const toastLook = StyleSheet.create({
  bubble: {
    maxWidth: screenWidth - 25,
    paddingHorizontal: 30,
    borderRadius: 25,
    backgroundColor: fill,
  },
  text: {
    paddingVertical: 11,
    fontSize: 17,
    lineHeight: 24,
    textAlign: 'center',
    color: AppTheme.TOAST_TITLE_COLOR,
  },
});
