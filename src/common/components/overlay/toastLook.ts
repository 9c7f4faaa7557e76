import { StyleSheet } from 'react-native';
import { screenWidth } from '@/core/screenMetrics';
import { AppTheme } from '@/theme/AppTheme';

/** What all toasts that say something have in common. */
export const toastLook = StyleSheet.create({
  bubble: {
    maxWidth: screenWidth - 25,
    paddingHorizontal: 30,
    borderRadius: 25,
    backgroundColor: AppTheme.TOAST_BG_COLOR,
  },
  text: {
    paddingVertical: 13,
    fontSize: 17,
    lineHeight: 20,
    textAlign: 'center',
    color: AppTheme.TOAST_TITLE_COLOR,
  },
});
