import { AppTheme } from '@/theme/AppTheme';
import { changeOpacity } from '@/theme/changeOpacity';
import { contrast, covered, inkOn, isDarkInk, LEGIBLE } from '@/theme/engine/contrast';
import { BRAND_INK } from '@/theme/ink';

/** Texts and icons on the page. */
export { BRAND_INK as INK } from '@/theme/ink';
/** Hints and lines. */
export const FAINT_INK = inkOn(AppTheme.COLOR_1, AppTheme.COLOR_N);

const VEIL = changeOpacity(BRAND_INK, 0.14);
const isRead = AppTheme.COLOR_1.every((stop) => contrast(BRAND_INK, covered(stop, VEIL)) >= LEGIBLE);
/** Under a text: where a veil of the ink's own colour would swallow it, one of the opposite takes its place. */
export const BUTTON_VEIL = isRead ? VEIL : changeOpacity(isDarkInk(BRAND_INK) ? '#ffffff' : '#000000', 0.14);
