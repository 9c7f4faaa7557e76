import { AppTheme } from '@/theme/AppTheme';
import { inkOn, LEGIBLE, readableUnder } from '@/theme/engine/contrast';

/** A grid of pictures, or one row for each game. */
export type Layout = 'simple' | 'line';

const { ELECTRONIC, ELECTRONIC_NAV_COLORS, ELECTRONIC_PLACEHOLDER_COLOR, COLOR_N } = AppTheme;

/** Texts and icons on the lobby's header. */
export const HEADER_INK = inkOn(ELECTRONIC_NAV_COLORS, ELECTRONIC?.navTxt ?? '#ffffff');
export const HEADER_FILL = readableUnder(HEADER_INK, ELECTRONIC_NAV_COLORS, LEGIBLE);
/** What a field there says while it is empty. */
export const HEADER_HINT = inkOn(ELECTRONIC_NAV_COLORS, ELECTRONIC_PLACEHOLDER_COLOR ?? COLOR_N);
