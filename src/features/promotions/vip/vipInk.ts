import { AppTheme } from '@/theme/AppTheme';
import { inkOn, readable } from '@/theme/engine/contrast';
import type { Colour } from '@/theme/themeValues';

const { VIP_PRIMARY_BGC_COLOR, COLOR_10 } = AppTheme;

/** The VIP page has colours of its own: this is for texts on it and on its cards. */
const onVipPage = (colour: Colour): Colour => readable(colour, VIP_PRIMARY_BGC_COLOR, COLOR_10);

export const TITLE = onVipPage(AppTheme.VIP_TITLE_COLOR);
export const WEAK = onVipPage(AppTheme.VIP_WEAK_TEXT_COLOR);
export const WARN = onVipPage(AppTheme.VIP_WARN_TEXT_COLOR);
export const OUTSTANDING = onVipPage(AppTheme.VIP_OUTSTANDING_TEXT_COLOR);

/** For what stands on `VIP_HEADER_BG`. */
export const HEAD_INK = inkOn(AppTheme.VIP_HEADER_BG, AppTheme.VIP_WHITE_TEXT_COLOR);
