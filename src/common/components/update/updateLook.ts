import { StyleSheet } from 'react-native';
import { UIMacro } from '@/core/screenMetrics';
import { AppTheme } from '@/theme/AppTheme';
import { onWhite } from '@/theme/ink';

const { WIDTH_PERCENT, HEIGHT_PERCENT } = UIMacro;

/** What both kinds of update have in common below the title. */
export const updateStyles = StyleSheet.create({
  text: { fontSize: 15, lineHeight: 23, color: onWhite(AppTheme.MODAL_FONT_COLOR ?? '#333333') },
  assist: { color: onWhite(AppTheme.ASSIST_FONT_COLOR) },
  hint: {
    fontSize: 13,
    lineHeight: 19,
    color: onWhite(AppTheme.GRADIENT_END || AppTheme.OUTSTAND_FONT_COLOR),
  },
  button: {
    width: 255 * WIDTH_PERCENT,
    height: Math.max(45, 45 * HEIGHT_PERCENT),
    alignSelf: 'center',
  },
  // In some languages it takes two lines.
  buttonText: { fontSize: 15, lineHeight: 20 },
});
