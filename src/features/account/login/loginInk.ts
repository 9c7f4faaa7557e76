import { AppTheme } from '@/theme/AppTheme';
import { inkOn } from '@/theme/engine/contrast';

/** Texts and icons on the page. */
export { BRAND_INK as INK } from '@/theme/ink';
/** Hints and lines. */
export const FAINT_INK = inkOn(AppTheme.COLOR_1, AppTheme.COLOR_N);
