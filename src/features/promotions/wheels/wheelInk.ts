import { AppTheme } from '@/theme/AppTheme';
import { readable } from '@/theme/engine/contrast';
import { HEADER_FILL, HEADER_INK } from '@/theme/ink';

/** The page of the wheels has the header's colours throughout. */
export const FILL = HEADER_FILL;
export const INK = HEADER_INK;
export const WARNING = readable(AppTheme.WARNING_FONT_COLOR, ...HEADER_FILL);
/** For what stands on a button that is filled with the ink. */
export const ON_INK = readable(HEADER_FILL[0], HEADER_INK);
