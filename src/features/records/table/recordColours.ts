/*
 * Passes the colours of record cells through `onPage`, with fixed fallbacks where the theme names
 * no success or failure colour.
 */
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';

export const INK = onPage(AppTheme.MAIN_TXT_COLOR);
export const FAINT = onPage(AppTheme.ASSIST_FONT_COLOR);
export const NEUTRAL = onPage('#878C9A');
export const SUCCESS = onPage(AppTheme.LIST_ITEM?.success_color ?? '#42D15A');
export const FAILURE = onPage(AppTheme.LIST_ITEM?.fail_color ?? '#FF4D4D');
