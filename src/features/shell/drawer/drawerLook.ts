import { AppTheme } from '@/theme/AppTheme';
import { changeOpacity } from '@/theme/changeOpacity';
import { solidColour } from '@/theme/colour';
import { contrast, covered, inkOn, LEGIBLE, readable } from '@/theme/engine/contrast';
import { BRAND_INK as TEXT } from '@/theme/ink';

const { COLOR_1, COLOR_O, COLOR_P } = AppTheme;
/** Themes lay veils of white over the menu; on a pale one nobody would see them. */
const isPale = contrast('#ffffff', solidColour(COLOR_1)) < 1.4;

/** A veil under a text: one that would swallow it gives way to a dark one. */
const under = (veil: string, share: number) => {
  const isRead = COLOR_1.every((stop) => contrast(TEXT, covered(stop, veil)) >= LEGIBLE);
  if (isRead && !isPale) return veil;
  return contrast(TEXT, '#ffffff') > contrast(TEXT, '#000000')
    ? changeOpacity(TEXT, share)
    : `rgba(0,0,0,${share})`;
};

export const drawerLook = {
  text: TEXT,
  money: inkOn(COLOR_1, AppTheme.COLOR_B),
  line: isPale ? changeOpacity(TEXT, 0.2) : COLOR_O,
  thinLine: changeOpacity(isPale ? TEXT : COLOR_O, 0.15),
  button: under(COLOR_O, 0.15),
  foot: under(COLOR_P, 0.08),
  badge: AppTheme.COLOR_U,
  badgeText: readable(AppTheme.COLOR_T, AppTheme.COLOR_U),
};
