/*
 * Turns an operator's flat palette into a full record by laying three layers over each other:
 * shared defaults, colours derived from the semantic keys, then the palette itself.
 */
import { changeOpacity } from '../changeOpacity';
import type { LegacyPalette } from '../LegacyPalette';
import type { ThemeRecord } from '../Theme';
import { commonColors } from './commonColors';
import { inkOn, readable } from './contrast';
import { getCommonLegacyColors } from './getCommonLegacyColors';

/**
 * Sign-in, lobby and member area read the base palette without defaults of their own, and most operator palettes
 * have none: there it follows from the semantic colours.
 */
export function completePalette(palette: LegacyPalette): ThemeRecord {
  const { MAIN_BG_COLOR: page, SECTION_COLOR: section, MINOR_BG_COLOR: minor } = palette;
  const header = palette.NAV_COLORS;
  // COLOR_N and COLOR_O are this colour at 0.75 and 0.3, so a COLOR_0 that the palette names
  // itself does not change them.
  const title = inkOn(header, palette.HEADER_TXT_COLOR);
  // Passes all three surfaces, since page, section and minor become COLOR_G, COLOR_10 and COLOR_9
  // below.
  const onPage = (colour: string) => readable(colour, page, section, minor);
  // The order matters: the palette comes last, so a base key it sets itself beats the derived one.
  return {
    ...getCommonLegacyColors(),
    ...commonColors,
    COLOR_0: title,
    COLOR_1: header,
    COLOR_2: palette.PRIMARY_BTN,
    COLOR_3: onPage(palette.OUTSTAND_FONT_COLOR),
    COLOR_5: onPage(palette.MAIN_TXT_COLOR),
    COLOR_6: onPage(palette.ASSIST_FONT_COLOR),
    COLOR_7: onPage(palette.SUB_FONT_COLOR),
    COLOR_8: palette.LINE_COLOR,
    COLOR_9: minor,
    COLOR_10: section,
    COLOR_A: palette.PROMPT_FONT_COLOR,
    COLOR_B: inkOn(header, commonColors.COLOR_B),
    COLOR_C: onPage(palette.WARNING_FONT_COLOR),
    COLOR_G: page,
    COLOR_I: readable(commonColors.COLOR_I, '#ffffff'),
    COLOR_N: inkOn(header, changeOpacity(title, 0.75)),
    COLOR_O: changeOpacity(title, 0.3),
    ...palette,
  };
}
