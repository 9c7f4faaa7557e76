/*
 * Builds the older set of theme keys from a base palette and the defaults of a colour scheme. A
 * value usually comes from the theme's own key or a `COLOR_` entry first and from the scheme's
 * default last, while some keys are plain copies or constants. `mapCommonLegacyTheme` lays
 * `semanticColors` over the result, so for keys that both produce, the values here don't survive
 * there.
 */
import type { ThemeRecord } from '../Theme';
import type { Colour } from '../themeValues';
import {
  activeChannelBySkin,
  type SkinId,
  skinColours,
  startButtonAngleBySkin,
  startButtonBySkin,
} from './skinDefaults';

/**
 * What themes of every kind rest on: keys copied from the base palette, or else chosen by the colour scheme.
 * Without a theme every scheme's common value stands; an operator palette is laid over that.
 */
export function getCommonLegacyColors(theme: ThemeRecord = {}): ThemeRecord {
  // The cast checks nothing: the scheme may be absent or have no entry in a table, so every lookup
  // by `skin` needs a fallback.
  const skin = theme.SKIN_TYPE as SkinId;
  // Takes the scheme's own colour or else `other`. With no theme, `GRADIENT_START` is #20D4F3;
  // with "black" it is #29303E.
  const bySkin = (key: keyof typeof skinColours): Colour => {
    // The wider type lets any scheme be looked up, even in a row that has no colour for it.
    const colours: { readonly [Skin in SkinId]?: Colour } & { readonly other: Colour } = skinColours[key];
    return colours[skin] ?? colours.other;
  };
  // `||` passes over empty strings, but the start button needs `??`: "black" has `false` there,
  // which must stand and not give way to `COLOR_1`. A theme's `DEPOSIT_CHANNEL_ACTIVE` is taken
  // whole; otherwise the scheme's fields are spread last and beat the ones above them. Keys set to
  // `undefined` still count as keys of the result.
  return {
    TAB_COLOR: theme.COLOR_0,
    TAB_COLOR_IN_ACTIVE: theme.COLOR_N,
    PLACEHOLDERCOLOR: theme.PLACEHOLDERCOLOR || theme.COLOR_7 || bySkin('PLACEHOLDERCOLOR'),
    SKIN_COLOR: theme.SKIN_COLOR || bySkin('SKIN_COLOR'),
    ELECTRONIC_GAMES_LIST_PRIMARY_BTN: '#2876A9',
    LEGACY_TABBAR_HEIGHT: 50,
    LEGACY_PRIMARY_COLORS: ['#2876A9', '#2876A9'],
    MAIN_FONT_COLOR: theme.COLOR_0,
    MODAL_HEADER_FONT_COLOR: theme.MODAL_HEADER_FONT_COLOR || theme.COLOR_0,
    RED_PACKET: { primary: theme.COLOR_B, title: '#ff4d4d', content: '#ff4d4d', bg: '#D0312C' },
    UPDATE_POP_TOP_BG: require('@/images/tabBar/pop_up_update_bg.webp'),
    BUTTON_BORDER: undefined,
    FOCUS_COLOR: undefined,
    MENU_COLOR: undefined,
    PRIMARY_COLORS: [],
    NAV_COLORS: theme.COLOR_1,
    DEVILED_COLOR: '#e6e6e6',
    HOME_ITEM_BG_COLOR: 'transparent',
    PROMOTION_LIST_BORDER_COLOR: bySkin('PROMOTION_LIST_BORDER_COLOR'),
    DRAWER_RIGHT_FOOTER: bySkin('DRAWER_RIGHT_FOOTER'),
    DRAWER_LEFT_COMMUNITY: theme.COLOR_10,
    DRAWER_LINE_COLOR: theme.COLOR_8,
    DRAWER_FONT_COLOR: theme.COLOR_0,
    GUESTURE_COLOR: bySkin('GUESTURE_COLOR'),
    GUESTURE_LINE_COLOR: bySkin('GUESTURE_LINE_COLOR'),
    TEXT_COLOR: bySkin('TEXT_COLOR'),
    TEXT_COLOR_ONE: bySkin('TEXT_COLOR_ONE'),
    TEXT_COLOR_TWO: theme.COLOR_7 || bySkin('TEXT_COLOR_TWO'),
    PRIMARY_FONT_COLOR: bySkin('PRIMARY_FONT_COLOR'),
    GRADIENT_START: bySkin('GRADIENT_START'),
    GRADIENT_END: bySkin('GRADIENT_END'),
    HOME_BG_COLOR: bySkin('HOME_BG_COLOR'),
    DEPOSIT_CHANNEL_ACTIVE: theme.DEPOSIT_CHANNEL_ACTIVE || {
      border: theme.COLOR_3 || '#409BFF',
      background: theme.COLOR_D || 'rgba(64,155,255,0.2)',
      lineColor: '#E6E6E6',
      fontColor: theme.COLOR_3,
      ...activeChannelBySkin[skin],
    },
    DEPOSIT_LABEL: theme.COLOR_7 || bySkin('DEPOSIT_LABEL'),
    DOT_LEFT: theme.COLOR_L || bySkin('DOT_LEFT'),
    DOT_RIGHT: theme.COLOR_2 || bySkin('DOT_RIGHT'),
    FUND_BOTTOM_COLOR: theme.COLOR_M || bySkin('FUND_BOTTOM_COLOR'),
    FUND_COLOR: theme.FUND_COLOR || bySkin('FUND_COLOR'),
    ACTIVE_COLOR: theme.COLOR_0 || '#fff',
    INACTIVE_COLOR: 'rgba(255, 255, 255, 0.6)',
    PRIMARY_BTN: theme.COLOR_2 || bySkin('PRIMARY_BTN'),
    RECORD_RULE_LIST_TOP_BG_COLOR: theme.COLOR_9 || bySkin('RECORD_RULE_LIST_TOP_BG_COLOR'),
    SAVING_PROMOTION: theme.COLOR_C,
    SECONDARY_BTN: bySkin('SECONDARY_BTN'),
    TABBAR_BG_COLOR: theme.COLOR_10 || bySkin('TABBAR_BG_COLOR'),
    TOAST_BG_COLOR: theme.COLOR_F || bySkin('TOAST_BG_COLOR'),
    TOAST_LOADING_COLOR: theme.COLOR_10 || bySkin('TOAST_LOADING_COLOR'),
    RECOMMEND_BTNCOLOR: startButtonBySkin[skin] ?? theme.COLOR_1,
    RECOMMEND_ANGLE: startButtonAngleBySkin[skin] ?? 90,
  };
}
