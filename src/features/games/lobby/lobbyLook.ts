import { AppTheme } from '@/theme/AppTheme';
import { changeOpacity } from '@/theme/changeOpacity';

/** A grid of pictures, or one row for each game. */
export type Layout = 'simple' | 'line';

const { ELECTRONIC, ELECTRONIC_PLACEHOLDER_COLOR, COLOR_N } = AppTheme;

/** Texts and icons on the lobby's header. */
export const HEADER_INK = ELECTRONIC?.navTxt ?? 'white';
/** What a field there says while it is empty. Where texts are dark, the common hint is too pale. */
export const HEADER_HINT =
  ELECTRONIC_PLACEHOLDER_COLOR ?? (ELECTRONIC?.navTxt ? changeOpacity(HEADER_INK, 0.6) : COLOR_N);
