/*
 * Translates the numbered and lettered colours of a base palette into the named keys that screens
 * use. `getCommonLegacyColors` supplies the older keys with their defaults by colour scheme,
 * `semanticColors` supplies the larger set by role, and `mapCommonLegacyTheme` merges the two into
 * a new object. Both read the same theme and neither sees the other's result, so a fallback has to
 * name a key of the theme and not one that was just derived. `semanticColors` relies on the
 * `COLOR_` entries being filled in, as many of its keys copy one with no default.
 */
import type { ThemeRecord } from '../Theme';
import { getCommonLegacyColors } from './getCommonLegacyColors';

/** Everything that screens read of a builder theme, made from its base palette. Leaves the theme as it is. */
export function mapCommonLegacyTheme(theme: ThemeRecord): ThemeRecord {
  // The order matters for the ten keys that both sides produce. With an own `PRIMARY_BTN` of
  // #000001, the first call answers with `COLOR_2` and the second with #000001, which has to win.
  // `SECONDARY_BTN` likewise ends as `COLOR_4` and not as the scheme's default. A spread copies
  // `undefined` too, so a missing `COLOR_` entry on the right would wipe out a good default on the
  // left. The result holds derived keys alone: `SKIN_TYPE`, `DARKCOLOR` and the `COLOR_` entries
  // aren't carried over, so whoever needs them must keep the theme as well.
  return { ...getCommonLegacyColors(theme), ...semanticColors(theme) };
}

/**
 * Where a key falls back with `||`, the theme's own value wins; every other key replaces what the theme may have
 * set for it.
 */
export function semanticColors(record: ThemeRecord): ThemeRecord {
  // Builder themes start from the common palette, so its entries are there.
  const theme = record as Required<ThemeRecord>;
  // `||` counts 0 and the empty string as not set: a `TABBAR_HEIGHT` of 0 becomes 50. `DARKCOLOR`
  // picks between two values for lines and the service link, so `LINE_COLOR` is `COLOR_9` on dark
  // themes and `COLOR_8` on others. Groups are not merged field by field: a theme's `FUNDS`
  // replaces the default whole and must bring all the fields it needs, while `SIGN`, `TASK` and
  // `DEPOSIT_CHANNEL` are built anew whatever the theme holds. Fills that take a gradient repeat
  // one colour, which gives them an even look.
  return {
    // Text, lines and backgrounds
    MAIN_TXT_COLOR: theme.COLOR_5,
    mainFontColor: theme.COLOR_5,
    MAIN_BG_COLOR: theme.COLOR_G,
    MINOR_BG_COLOR: theme.COLOR_9,
    SECTION_COLOR: theme.COLOR_10,
    LINE_COLOR: theme.DARKCOLOR ? theme.COLOR_9 : theme.COLOR_8,
    APP_LINE_COLOR: theme.COLOR_8,
    VERTICAL_LINE_COLOR: theme.COLOR_8,
    SUB_FONT_COLOR: theme.COLOR_7,
    OUTSTAND_FONT_COLOR: theme.COLOR_3,
    WARNING_FONT_COLOR: theme.COLOR_C,
    PROMPT_FONT_COLOR: theme.PROMPT_FONT_COLOR || theme.COLOR_A,
    PROMPT_FONT_COLOR1: theme.COLOR_4,
    MONEY_FONT_COLOR: theme.COLOR_B,
    RED_REWARD_CONTENT_FONT_COLOR: theme.COLOR_A,
    BTC_REMARK_FONT_COLOR: theme.COLOR_A,
    CONTACT_SERVICE_FONT_COLOR: theme.DARKCOLOR ? '#409CFF' : '#0079FF',
    COPY_FONT_COLOR: theme.COLOR_0,
    INBOX_DETAIL_APPLY: theme.COLOR_J,
    SAVE_QRCODE: theme.COLOR_3,
    ASSISET_BG_COLOR: theme.COLOR_9,

    // Buttons and controls
    PRIMARY_BTN: theme.PRIMARY_BTN || theme.COLOR_2,
    SECONDARY_BTN: theme.COLOR_4,
    ASSIST_BTN: theme.COLOR_H,
    WAKE_UP_BTN: theme.COLOR_4,
    BUTTON_PRIMARY_FONT_COLOR: theme.BUTTON_PRIMARY_FONT_COLOR || theme.COLOR_0,
    BUTTON_SECTION_FONT_COLOR: theme.COLOR_0,
    BUTTON_WEAK_BG_COLOR: theme.COLOR_9,
    BUTTON_WEAK_FONT_COLOR: theme.COLOR_0,
    BUTTON_ASSIST_FONT_COLOR: theme.ASSIST_FONT_COLOR || theme.COLOR_J,
    BUTTON_AUDIT_BG_COLOR: theme.BUTTON_AUDIT_BG_COLOR || theme.COLOR_2,
    BUTTON_AUDIT_FONT_COLOR: theme.BUTTON_AUDIT_FONT_COLOR || theme.COLOR_0,
    BUTTON_DISABLED_BG_COLOR: theme.COLOR_7,
    BUTTON_SEND_MESSAGE_CANCEL_FONT_BTN: theme.BUTTON_SEND_MESSAGE_CANCEL_FONT_BTN || theme.COLOR_5,
    BUTTON_LINEAR_ANGLE: 60,
    BUTTON_LINEAR_BG_COLOR: [],
    TOO_SMALL_BTN_LEFT_COLOR: theme.TOO_SMALL_BTN_LEFT_COLOR || theme.COLOR_10,
    ALERT_BTN_LEFT_COLOR: [theme.COLOR_H, theme.COLOR_H],
    ALERT_BTN_RIGHT_COLOR: [theme.COLOR_2, theme.COLOR_2],
    GAME_LOADING_FILLEDCOLOR: theme.COLOR_2,
    GAME_LOADING_UNFILLEDCOLOR: theme.COLOR_0,
    SETTING_SWITCH_USE_IMG: true,

    // Header, navigation and tabs
    NAV_COLORS: theme.COLOR_1,
    ELECTRONIC_NAV_COLORS: theme.COLOR_1,
    HEADER_TXT_COLOR: theme.HEADER_TXT_COLOR || theme.COLOR_0,
    HEADER_RIGHT_TXT_COLOR: theme.HEADER_RIGHT_TXT_COLOR || theme.COLOR_0,
    HEADER_RIGHT_BTN_BORDER_COLOR: theme.HEADER_RIGHT_BTN_BORDER_COLOR || theme.COLOR_O,
    HEADER_RIGHT_BG_COLOR: theme.COLOR_E,
    STATUSBAR: theme.STATUSBAR || 'light-content',
    ACTIVE_COLOR: theme.ACTIVE_COLOR || theme.COLOR_0,
    INACTIVE_COLOR: theme.INACTIVE_COLOR || theme.COLOR_N,
    INACTIVE_TINT_COLOR: theme.COLOR_6,
    TAB_UNDERLINE_COLOR: theme.TAB_UNDERLINE_COLOR || theme.COLOR_0,
    TAB_DOT_BG_ACTIVE_COLOR: theme.COLOR_3,
    BANNER_DOT_BG_COLOR: theme.COLOR_7,
    DOT_LEFT: theme.COLOR_L,
    DOT_RIGHT: theme.COLOR_2,
    TABBAR_HEIGHT: theme.TABBAR_HEIGHT || 50,
    TABBAR_FONT_SIZE: theme.TABBAR_FONT_SIZE || 9,
    TABBAR_ICON_SIZE: theme.TABBAR_ICON_SIZE || 18,
    ICONBADGE_ICON: require('@/images/inbox/icon_new.webp'),

    // Promotions, sharing and games
    PROMOTION_LIST_BORDER_COLOR: theme.PROMOTION_LIST_BORDER_COLOR || theme.COLOR_9,
    PROMOTION_APPLY_TYPE_FONT_COLOR: theme.COLOR_7,
    ELECTRONIC_LINE_COLOR: theme.ELECTRONIC_LINE_COLOR || theme.COLOR_8,
    SHARE_FRIEND_NUM_FONT_COLOR: theme.COLOR_3,
    SHARE_FRIEND_TAB_ACTIVE_TXT_COLOR: theme.COLOR_3,
    SHARE_FRIEND_TAB_INACTIVE_TXT_COLOR: theme.COLOR_5,
    SHARE_FRIEND_TAB_UNDERLINE_COLOR: theme.COLOR_3,

    // Funds, wallet, withdrawal and drawer
    DRAWER_BALANCE_COLOR: theme.COLOR_6,
    FUND_API_DISABLED_FONT_COLOR: theme.COLOR_C,
    FUND_API_ITEM_COLOR: theme.COLOR_6,
    FUND_FREE_MONEY_FONT_COLOR: theme.COLOR_6,
    WALLET_MONEY_FONT_COLOR: theme.COLOR_3,
    WITHDRAWAL_NOTICE_ICON_COLOR: theme.COLOR_7,
    WITHDRAWAL_TAB_UNDERLINE_COLOR: theme.COLOR_3,
    WITHDRAWAL_TYPE_ACTIVE_COLOR: theme.COLOR_3,
    WITHDRAWAL_TYPE_INACTIVE_COLOR: theme.COLOR_5,
    RECORD_RULE_LIST_TOP_BG_COLOR: theme.COLOR_9,

    // Dialogs, toasts and notices
    MODAL_CONTENT_BG_COLOR: theme.COLOR_5,
    MODAL_LEFT_FONT_COLOR: theme.COLOR_5,
    TOAST_BG_COLOR: theme.COLOR_F,
    TOAST_TITLE_COLOR: theme.COLOR_0,
    NOTICE_BG_COLOR: theme.NOTICE_BG_COLOR || theme.COLOR_A,
    NOTICE_FONT_COLOR: theme.NOTICE_FONT_COLOR || theme.COLOR_0,

    // VIP pages
    VIP_PROGRESS_BG_COLOR: theme.COLOR_4,
    VIP_HEADER_BG: theme.VIP_HEADER_BG || theme.COLOR_1 || ['#222633', '#222633'],
    VIP_TOP_BG: require('@/images/vip/vipbenefits_img_topbg.webp'),
    VIP_LINE_BLOCK: theme.DARKCOLOR ? 'rgba(255, 255, 255, 0.1)' : 'rgba(204, 204, 204, 0.15)',
    VIP_SHORT_LINE_BLOCK: theme.DARKCOLOR ? 'rgba(255, 255, 255, 0.1)' : 'rgba(230, 230, 230, 1)',
    VIP_ICON_ADVANCE_BONUS:
      theme.VIP_ICON_ADVANCE_BONUS || require('@/images/vip/vipbenefits_img_promotionbonus.webp'),
    VIP_ICON_WEEKLY_BONUS:
      theme.VIP_ICON_WEEKLY_BONUS || require('@/images/vip/vipbenefits_img_weeklybonus.webp'),
    VIP_ICON_MONTHLY_BONUS:
      theme.VIP_ICON_MONTHLY_BONUS || require('@/images/vip/vipbenefits_img_monthlybonus.webp'),
    VIP_PRIMARY_COLOR: theme.VIP_PRIMARY_COLOR || theme.COLOR_2,
    VIP_OUTSTANDING_TEXT_COLOR: theme.VIP_OUTSTANDING_TEXT_COLOR || theme.COLOR_3,
    VIP_TITLE_COLOR: theme.VIP_TITLE_COLOR || theme.COLOR_5,
    VIP_WEAK_TEXT_COLOR: theme.VIP_WEAK_TEXT_COLOR || theme.COLOR_6,
    VIP_WARN_TEXT_COLOR: theme.VIP_WARN_TEXT_COLOR || theme.COLOR_A,
    VIP_WHITE_TEXT_COLOR: theme.VIP_WHITE_TEXT_COLOR || theme.COLOR_0,
    VIP_PLACEHOLDER_TEXT_COLOR: theme.VIP_PLACEHOLDER_TEXT_COLOR || theme.COLOR_7,
    VIP_INPUT_BGC_COLOR: theme.VIP_INPUT_BGC_COLOR || theme.COLOR_10,
    VIP_PRIMARY_BGC_COLOR: theme.VIP_PRIMARY_BGC_COLOR || theme.COLOR_G,

    // Nested groups
    FUNDS: theme.FUNDS || {
      title_color: theme.COLOR_6,
      sub_font_color: theme.COLOR_7,
      line_color: theme.COLOR_8,
    },
    SIGN: {
      button_color: [theme.COLOR_2, theme.COLOR_2],
      title_color: theme.COLOR_J,
      rule_color: theme.COLOR_3,
      top_backgroundColor: theme.COLOR_O,
    },
    TASK: {
      section_background_color: theme.COLOR_10,
      background_color: theme.COLOR_G,
      row_background_color: theme.COLOR_9,
      button_background_color: theme.COLOR_2,
      txt_color: theme.COLOR_5,
      money_font_color: theme.COLOR_A,
      progress_bar_color: theme.COLOR_3,
    },
    DEPOSIT_CHANNEL: {
      background: theme.COLOR_9,
      shadowColor: 'rgba(0, 0, 0, 1)',
      fontColor: theme.COLOR_5,
      quickSelectMoney: theme.COLOR_6,
    },
  };
}
