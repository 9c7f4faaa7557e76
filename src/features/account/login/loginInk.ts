import { AppTheme } from '@/theme/AppTheme';
import { changeOpacity } from '@/theme/changeOpacity';
import { contrast } from '@/theme/engine/contrast';
import { APART } from './loginButtonLook';

const { COLOR_0, COLOR_1, COLOR_N, MAIN_TXT_COLOR } = AppTheme;

/** Some themes paint the page in the very colour that others write with. */
const isLost = COLOR_1.every((stop) => contrast(COLOR_0, stop) < APART);

/** Texts and icons on the page. */
export const INK = isLost ? MAIN_TXT_COLOR : COLOR_0;
/** Hints and lines. */
export const FAINT_INK = isLost ? changeOpacity(INK, 0.6) : COLOR_N;
