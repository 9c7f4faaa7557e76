import { AppTheme } from '@/theme/AppTheme';
import { changeOpacity } from '@/theme/changeOpacity';
import { solidColour } from '@/theme/colour';
import { contrast, readable } from '@/theme/engine/contrast';

const TEXT = AppTheme.HEADER_TXT_COLOR;
/** Themes lay veils of white over the drawer; on a pale one nobody would see them. */
const isPale = contrast('#ffffff', solidColour(AppTheme.COLOR_1)) < 1.4;

export const drawerLook = {
  text: TEXT,
  money: AppTheme.COLOR_B,
  /** Yellow on a light blue is hard to read, and this is what the member looks for. */
  moneyShadow: contrast(AppTheme.COLOR_B, AppTheme.COLOR_1[0]) < 3 && {
    textShadowColor: 'rgba(0,0,0,0.45)',
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 2,
  },
  line: isPale ? changeOpacity(TEXT, 0.2) : AppTheme.COLOR_O,
  thinLine: isPale ? changeOpacity(TEXT, 0.15) : changeOpacity(AppTheme.COLOR_O, 0.15),
  button: isPale ? changeOpacity(TEXT, 0.1) : AppTheme.COLOR_O,
  foot: isPale ? changeOpacity(TEXT, 0.06) : AppTheme.COLOR_P,
  badge: AppTheme.COLOR_U,
  badgeText: readable(AppTheme.COLOR_T, AppTheme.COLOR_U),
};
