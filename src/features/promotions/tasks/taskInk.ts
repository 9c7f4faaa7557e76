import { AppTheme } from '@/theme/AppTheme';
import { readable } from '@/theme/engine/contrast';
import type { Colour } from '@/theme/themeValues';

const { TASK, DARKCOLOR, MAIN_TXT_COLOR, COLOR_6, COLOR_I } = AppTheme;

/** For texts on a task's card and on the rows of its steps. */
const onCard = (colour: Colour): Colour =>
  readable(colour, TASK.section_background_color, TASK.row_background_color);

export const TEXT = onCard(DARKCOLOR ? MAIN_TXT_COLOR : '#666666');
export const MONEY = onCard(TASK.money_font_color);
/** For what is over. */
export const DONE = onCard(DARKCOLOR ? COLOR_6 : COLOR_I);
