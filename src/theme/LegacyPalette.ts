import type { Theme, ThemeRecord } from './Theme';

/** What every operator settles; the rest of a palette follows from it. */
export type CoreColours = Pick<
  Theme,
  | 'MAIN_BG_COLOR'
  | 'SECTION_COLOR'
  | 'MINOR_BG_COLOR'
  | 'MAIN_TXT_COLOR'
  | 'ASSIST_FONT_COLOR'
  | 'SUB_FONT_COLOR'
  | 'LINE_COLOR'
  | 'PRIMARY_BTN'
  | 'BUTTON_PRIMARY_FONT_COLOR'
  | 'BUTTON_DISABLED_BG_COLOR'
  | 'NAV_COLORS'
  | 'HEADER_TXT_COLOR'
  | 'TAB_UNDERLINE_COLOR'
  | 'OUTSTAND_FONT_COLOR'
  | 'WARNING_FONT_COLOR'
  | 'ACTIVE_COLOR'
  | 'INACTIVE_COLOR'
  | 'TABBAR_BG_COLOR'
>;

/** What nothing else follows from, and no screen does without. */
type OwnShape = Pick<
  Theme,
  | 'SKIN_TYPE'
  | 'DARKCOLOR'
  | 'STATUSBAR'
  | 'BUTTON_LINEAR_ANGLE'
  | 'TABBAR_HEIGHT'
  | 'TABBAR_FONT_SIZE'
  | 'TABBAR_ICON_SIZE'
  | 'TABBAR_MINE_ICON'
  | 'TABBAR_MINE_SELECTED_ICON'
>;

/** An operator's theme in the older, flat form: it names its semantic keys itself. */
export type LegacyPalette = Readonly<ThemeRecord> & OwnShape & CoreColours;
