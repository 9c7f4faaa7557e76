import { AppTheme } from './AppTheme';
import { changeOpacity } from './changeOpacity';
import { contrast, inkOn, LEGIBLE, READABLE, readable, readableUnder } from './engine/contrast';
import type { Theme } from './Theme';
import type { Colour, Gradient } from './themeValues';

/*
 * A theme's colours stay as its operator gave them, and some can't be read on one another. So whatever draws a text
 * or an icon takes its colour from here: the theme's own where that can be read, else the nearest that can.
 */

const { MAIN_BG_COLORS, SECTION_COLOR, MINOR_BG_COLOR, COLOR_9, COLOR_10, NAV_COLORS } = AppTheme;

/** For texts on pages, and on the cards and strips that lie there. */
export const onPage = (colour: Colour): Colour =>
  readable(colour, ...MAIN_BG_COLORS, SECTION_COLOR, MINOR_BG_COLOR, COLOR_9, COLOR_10);

/** For texts in dialogs, which are white in every theme. */
export const onWhite = (colour: Colour): Colour => readable(colour, '#ffffff');

/** For titles and icons on the header's colours, `NAV_COLORS`. */
export const HEADER_INK = inkOn(NAV_COLORS, AppTheme.HEADER_TXT_COLOR);
/** `NAV_COLORS`; a gradient from pale to deep, on which no one colour can be read throughout, begins a little deeper. */
export const HEADER_FILL = readableUnder(HEADER_INK, NAV_COLORS, LEGIBLE);
const paler = changeOpacity(HEADER_INK, 0.75);
/** For titles that stand back, such as those of other tabs: paler only where they can be read all the same. */
export const RESTING_HEADER_INK = HEADER_FILL.every((stop) => contrast(paler, stop) >= READABLE)
  ? paler
  : HEADER_INK;

/** For what stands on the colours behind the sign-in page and the menu, `COLOR_1`. */
export const BRAND_INK = inkOn(AppTheme.COLOR_1, AppTheme.COLOR_0);

/** For the labels of buttons in `PRIMARY_BTN`. */
export const BUTTON_INK = inkOn(AppTheme.PRIMARY_BTN, AppTheme.BUTTON_PRIMARY_FONT_COLOR);

/** The status bar's icons over a fill: as the theme's `STATUSBAR` has them where they can be told from it. */
function barOn(fill: Gradient): Theme['STATUSBAR'] {
  const isLight = AppTheme.STATUSBAR === 'light-content';
  return inkOn(fill, isLight ? '#ffffff' : '#000000') === '#ffffff' ? 'light-content' : 'dark-content';
}
/** Above a header, and above the sign-in page. */
export const HEADER_BAR = barOn(HEADER_FILL);
export const BRAND_BAR = barOn(AppTheme.COLOR_1);
