import { gradientFill } from '@/common/components/gradientFill';
import { AppTheme } from '@/theme/AppTheme';
import { contrast, inkOn, LEGIBLE, readableUnder } from '@/theme/engine/contrast';
import { onWhite } from '@/theme/ink';
import type { Gradient } from '@/theme/themeValues';

/** Less contrast than this and a thing melts into the page. */
const APART = 1.8;

const { COLOR_1, COLOR_2, OUTSTAND_FONT_COLOR } = AppTheme;
const own: Gradient = [OUTSTAND_FONT_COLOR, COLOR_2];
const color = inkOn(own, '#ffffff');

/** The theme's own colours where they stand out from the page, white where the page has them itself. */
export const loginButtonLook = COLOR_1.every((stop) => contrast(COLOR_2, stop) >= APART)
  ? { fill: gradientFill(readableUnder(color, own, LEGIBLE)), text: { color } }
  : { fill: { backgroundColor: '#ffffff' }, text: { color: onWhite(COLOR_2) } };
