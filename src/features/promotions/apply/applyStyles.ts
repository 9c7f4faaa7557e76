import { StyleSheet } from 'react-native';
import { buttonFill } from '@/common/components/buttonFill';
import { AppTheme } from '@/theme/AppTheme';
import { BUTTON_INK, onPage } from '@/theme/ink';

/** What the views of an application share. */
export const applyStyles = StyleSheet.create({
  card: {
    paddingHorizontal: 14,
    borderRadius: 10,
    backgroundColor: AppTheme.SECTION_COLOR,
    boxShadow: '0px 1px 6px rgba(0, 0, 0, 0.12)',
  },
  text: { flexShrink: 1, fontSize: 14, lineHeight: 20, color: onPage(AppTheme.MAIN_TXT_COLOR) },
  faint: { fontSize: 13, lineHeight: 19, textAlign: 'center', color: onPage(AppTheme.ASSIST_FONT_COLOR) },
  outcome: { alignItems: 'center', gap: 8, paddingVertical: 20 },
  picture: { width: 190, height: 130 },
  headline: { fontSize: 17, lineHeight: 24, fontWeight: '600', textAlign: 'center' },
  button: {
    minWidth: 200,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 24,
    borderRadius: 22,
    backgroundColor: AppTheme.PRIMARY_BTN,
    ...buttonFill,
  },
  buttonText: { fontSize: 16, color: BUTTON_INK },
});
