import { AppTheme } from '@/theme/AppTheme';
import { readable } from '@/theme/engine/contrast';

/** A grid of pictures, or one row for each game. */
export type Layout = 'simple' | 'line';

/** Texts and icons on the lobby's header. */
export const HEADER_INK = AppTheme.ELECTRONIC?.navTxt ?? 'white';
/** What a field there says while it is empty. */
export const HEADER_HINT = readable(
  AppTheme.ELECTRONIC_PLACEHOLDER_COLOR ?? AppTheme.COLOR_N,
  ...AppTheme.NAV_COLORS,
);
