/*
 * Types leftover keys so that ThemeRecord, which takes them in as optional, still accepts palettes
 * that set them. Theme does not include them, so code that reads one through Theme does not
 * compile.
 */
import type { Colour, Gradient } from './themeValues';

/** Themes carry these from older versions of the app; no screen reads them any more. */
export interface UnreadThemeKeys {
  BACK_GROUND_STATUS_BAR: Colour;
  BUTTON_BORDER: Colour;
  BUTTON_CUSTOM_FONT_COLOR: Colour;
  DRAWER_FONT_COLOR: Colour;
  DRAWER_LEFT_COMMUNITY: Colour;
  DRAWER_LINE_COLOR: Colour;
  DRAWER_RIGHT_FOOTER: Colour;
  ELECTRONIC_GAMES_LIST_PRIMARY_BTN: Colour;
  FOCUS_COLOR: Colour;
  HOMEPAGE_TEXT: Colour;
  HOME_BG_COLOR: Colour;
  IS_MARGIN_BOTTOM: number | false;
  LEGACY_PRIMARY_COLORS: Gradient;
  LEGACY_TABBAR_HEIGHT: number;
  MAIN_FONT_COLOR: Colour;
  MONEY_FONT_COLOR: Colour;
  /**
   * Unlike LEGACY_PRIMARY_COLORS, this may also be an empty list.
   */
  PRIMARY_COLORS: Gradient | readonly [];
  PRIMARY_FONT_COLOR: Colour;
  PROMOTE_BAR_BTN_TEXT: Colour;
  REAL_TIME_BETTING_GREEN_COLOR: Colour;
  REAL_TIME_BETTING_LINE_COLOR: Colour;
  REAL_TIME_BETTING_RED_COLOR: Colour;
  RED_REWARD_CONTENT_FONT_COLOR: Colour;
  TAB_COLOR: Colour;
  TAB_COLOR_IN_ACTIVE: Colour;
  TEXT_COLOR_ONE: Colour;
  TEXT_COLOR_TWO: Colour;
  TeamRecordV2_BG: Colour;
  VIPLEVEL_MONEY: Colour;
  VIP_BACK_GROUND_COLOR: Colour;
  WELCOME_TEXT_BG_COLOR: Colour;
  WELCOME_TEXT_COLOR: Colour;
  WITHDRAWAL_TAB_UNDERLINE_COLOR: Colour;
  /**
   * A separate key from MAIN_FONT_COLOR, as names are case-sensitive: setting one leaves the other
   * unset.
   */
  mainFontColor: Colour;
}
