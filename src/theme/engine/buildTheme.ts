import { solidColour } from '../colour';
import type { OperatorPalette, Theme, ThemeRecord } from '../Theme';
import type { Gradient } from '../themeValues';
import { BaseColor } from './BaseColor';
import { commonColors } from './commonColors';
import { getCommonLegacyColors } from './getCommonLegacyColors';

/** What the file of a theme exports. */
export type ThemeEntry = BaseColor | OperatorPalette;

/** Everything that screens read, from one theme. */
export function buildTheme(entry: ThemeEntry): Readonly<Theme> {
  // Expanding writes into the builder, and templates copy their scheme as it was before.
  const record = entry instanceof BaseColor ? BaseColor.theme(entry).get() : completePalette(entry);
  const page = record.MAIN_BG_COLOR ?? '#ffffff';
  return Object.freeze({
    ...(record as Theme),
    MAIN_BG_COLOR: solidColour(page),
    MAIN_BG_COLORS: typeof page === 'string' ? ([page, page] as Gradient) : page,
    COLOR_G: solidColour(record.COLOR_G ?? page),
    VIP_PRIMARY_BGC_COLOR: solidColour(record.VIP_PRIMARY_BGC_COLOR ?? page),
  });
}

/**
 * Sign-in, lobby and member area read the base palette without defaults of their own, and most operator palettes
 * have none: there it follows from the semantic colours.
 */
function completePalette(palette: OperatorPalette): ThemeRecord {
  return {
    ...getCommonLegacyColors(),
    ...commonColors,
    COLOR_0: palette.HEADER_TXT_COLOR,
    COLOR_1: palette.NAV_COLORS,
    COLOR_2: palette.PRIMARY_BTN,
    COLOR_3: palette.OUTSTAND_FONT_COLOR,
    COLOR_5: palette.MAIN_TXT_COLOR,
    COLOR_6: palette.ASSIST_FONT_COLOR,
    COLOR_7: palette.SUB_FONT_COLOR,
    COLOR_8: palette.LINE_COLOR,
    COLOR_9: palette.MINOR_BG_COLOR,
    COLOR_10: palette.SECTION_COLOR,
    COLOR_A: palette.PROMPT_FONT_COLOR,
    COLOR_C: palette.WARNING_FONT_COLOR,
    COLOR_G: palette.MAIN_BG_COLOR,
    COLOR_N: palette.INACTIVE_COLOR,
    ...palette,
  };
}
