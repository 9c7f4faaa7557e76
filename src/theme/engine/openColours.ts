/*
 * Works out colours for the keys beyond an operator's core from the few that the operator settled.
 * Backgrounds are fixed first, each from the operator's value or from a default fitted to a
 * settled label, and the texts are then chosen against those backgrounds. `readable` may shift a
 * colour until it reaches 4.5, while `inkOn` leaves the fill alone and picks an ink that reaches
 * 3. The result has all keys, also those the operator settled; `pickOpenColours` selects from it
 * and `definePalette` lays the operator's values on top.
 */
import { changeOpacity } from '../changeOpacity';
import type { LegacyPalette } from '../LegacyPalette';
import type { ThemeRecord } from '../Theme';
import type { Colour, Gradient } from '../themeValues';
import { inkOn, readable } from './contrast';

/**
 * A starting point for notices and prompts: as text it goes through `onPage` or `readable`, which
 * may darken it.
 */
const AMBER = '#fcb308';
const GREEN = '#4cd964';
/**
 * On white this reaches only about 3.3, so `SAVING_PROMOTION` comes out as #cc3e3e, four steps of
 * a twentieth towards black.
 */
const RED = '#ff4d4d';
/** Dialogs are white in every theme. */
const WHITE = '#ffffff';

/**
 * For keys that hold a gradient but should show one even colour.
 */
const twice = (colour: Colour): Gradient => [colour, colour];
/**
 * Makes a list of either form, so that `readable` gets every stop as an argument of its own and
 * holds the text to the weakest one.
 */
const stops = (fill: Colour | Gradient): readonly Colour[] => (typeof fill === 'string' ? [fill] : fill);

/**
 * The colours that an operator left to us. Text can be read where it stands, also where the operator settled only
 * one of text and background. The brand's own colours stay as they are: what is drawn on them goes by `inkOn`.
 */
export function openColours(own: LegacyPalette) {
  const { MAIN_BG_COLOR: page, SECTION_COLOR: section, MINOR_BG_COLOR: minor, LINE_COLOR: line } = own;
  const { PRIMARY_BTN: primary, OUTSTAND_FONT_COLOR: accent, BUTTON_PRIMARY_FONT_COLOR: buttonText } = own;
  // `header` is read by position for `GRADIENT_START` and `GRADIENT_END`, so it needs both stops
  // even when they are the same colour.
  const { MAIN_TXT_COLOR: text, ASSIST_FONT_COLOR: hint, HEADER_TXT_COLOR: title, NAV_COLORS: header } = own;

  // One shade has to work on all three surfaces, since the same key may be drawn on any of them.
  // #757A98 reaches about 3.4 on a `minor` of #E6E6E6 and becomes #5e627a. `page` comes first
  // because a translucent colour is blended with the first background before it is shifted.
  const onPage = (colour: Colour) => readable(colour, page, section, minor);
  // The operator's title colour if it reaches 3 on every stop, else white or near-black. One ink
  // serves all header text, so buttons and titles match.
  const headerInk = inkOn(header, title);
  const onDialog = (colour: Colour) => readable(colour, WHITE);
  const onPrimary = inkOn(primary, buttonText);
  /** A background for text whose colour is settled already. */
  const under = (colour: Colour, label: Colour | undefined) => (label ? readable(colour, label) : colour);

  // The fill has to be known before its text. A settled fill stays untouched; without one, amber
  // is shifted only if a settled label can't be read on it. With neither settled, amber stays and
  // the white text gives way further down.
  const noticeFill = own.NOTICE_BG_COLOR ?? under(AMBER, own.NOTICE_FONT_COLOR);
  // #333333 carries a white title with about 12.6, so it changes only under a darker title.
  const toastFill = own.TOAST_BG_COLOR ?? under('#333333', own.TOAST_TITLE_COLOR);
  const assistFill = own.ASSIST_BTN ?? under(minor, own.BUTTON_ASSIST_FONT_COLOR);
  const weakFill = own.BUTTON_WEAK_BG_COLOR ?? under(minor, own.BUTTON_WEAK_FONT_COLOR);
  // No `under` here: the default is the brand's button colour, which must not shift, so the label
  // adapts through `inkOn`.
  const auditFill = own.BUTTON_AUDIT_BG_COLOR ?? primary;
  // The button text stands in for a missing label, so green is fitted to some label either way.
  // Black text leaves #4cd964 as it is; white reaches only about 1.8 on it and makes it darker.
  const secondaryFill = own.SECONDARY_BTN ?? under(GREEN, own.BUTTON_SECTION_FONT_COLOR ?? buttonText);
  // Shared by both groups for the chosen channel. The border keeps the accent as it is, but the
  // text has to be readable, and only on `section`, which is its background.
  const channel = { border: accent, background: section, fontColor: readable(accent, section) };

  // `satisfies` checks the keys but keeps the exact shape, from which `OpenKey` in `definePalette`
  // is derived: a key or group field removed here can no longer be asked for there. Lines, dots
  // and brand fills are passed on unshifted; text on a surface goes through `onPage`, `onDialog`
  // or `readable`. When a fill changes, the text that stands on it must be measured against the
  // new one.
  return {
    // Tab bar and header
    INACTIVE_TINT_COLOR: readable(hint, ...stops(own.TABBAR_BG_COLOR)),
    // Not the accent: the tab would look chosen for good.
    SPECIAL_ROUTE_FONT_COLOR: readable(AMBER, ...stops(own.TABBAR_BG_COLOR)),
    APP_LINE_COLOR: line,
    TABBAR_ASSISET_BG_COLOR: header[0],
    GRADIENT_START: header[0],
    GRADIENT_END: header[1],
    HEADER_RIGHT_TXT_COLOR: headerInk,
    HEADER_RIGHT_BTN_BORDER_COLOR: headerInk,
    HEADER_FORGETPOSSWORDSMS_BG_COLOR: twice(page),
    REBATE: { headerRight: headerInk },

    // Surfaces and text
    PROMPT_FONT_COLOR: onPage(AMBER),
    PROMPT_FONT_COLOR1: onPage(GREEN),
    CONTACT_SERVICE_FONT_COLOR: onPage(own.DARKCOLOR ? '#409CFF' : '#0079FF'),
    HELPER_FONT_COLOR: onPage(text),
    TEXT_COLOR: onPage(text),
    PLACEHOLDERCOLOR: onPage(hint),
    SKIN_COLOR: page,
    MENU_COLOR: section,
    DEVILED_COLOR: line,
    DATEPICKER_TITLE_TXT_COLOR: onPage(text),
    PICKER_OK_COLOR: onDialog(accent),
    PICKER_DISMISS_COLOR: onDialog(hint),

    // Buttons
    SECONDARY_BTN: secondaryFill,
    BUTTON_SECTION_FONT_COLOR: readable(buttonText, ...stops(secondaryFill)),
    BUTTON_SECTION_BORDER_COLOR: accent,
    ASSIST_BTN: assistFill,
    BUTTON_ASSIST_FONT_COLOR: readable(text, assistFill),
    BUTTON_WEAK_BG_COLOR: weakFill,
    BUTTON_WEAK_FONT_COLOR: readable(text, weakFill),
    BUTTON_SEND_MESSAGE_CANCEL_FONT_BTN: readable(text, weakFill),
    BUTTON_AUDIT_BG_COLOR: auditFill,
    BUTTON_AUDIT_FONT_COLOR: inkOn(auditFill, buttonText),
    BUTTON_FONT_COLOR: onPrimary,
    BUTTON_TRANSACTION_SEARCH_FONT_COLOR: onPrimary,
    BUTTON_DETAIL_FONT_COLOR: WHITE,
    BUTTON_VERIFY_DISABLED_BG_COLOR: own.BUTTON_DISABLED_BG_COLOR,
    COPY_FONT_COLOR: onPrimary,
    SAVING_THIRDPOP: { btnTxtColor: onPrimary },
    RECOMMEND_BTNCOLOR: twice(primary),
    APPLYDISCOUNTBTNBG: primary,
    CUSTOM_SWITCH_THUMB_COLOR: WHITE,
    CUSTOM_SWITCH_TRACK_FALSE_COLOR: own.BUTTON_DISABLED_BG_COLOR,
    CUSTOM_SWITCH_TRACK_TRUE_COLOR: GREEN,

    // Dialogs, toasts and notices
    MODAL_HEADER_FONT_COLOR: headerInk,
    MODAL_CONTENT_BG_COLOR: section,
    MODAL_FULL_TITLE_FONT_COLOR: onPage(text),
    MODAL_FONT_COLOR: '#333333',
    MODAL_LEFT_FONT_COLOR: onPage(text),
    MODAL_DETAIL_LEFT_FONT_COLOR: onPage(hint),
    ALERT_BTN_LEFT_COLOR: twice('#f5f5f5'),
    ALERT_BTN_LEFT_FONT_COLOR: '#555555',
    ALERT_BTN_LEFT_BORDER_COLOR: '#cccccc',
    ALERT_BTN_RIGHT_COLOR: twice(primary),
    ALERT_BTN_RIGHT_BORDER_COLOR: primary,
    SUCCESS_SUBMIT_FONT_COLOR: '#333333',
    SUCCESS_SUBMIT_DESC_COLOR: '#666666',
    HOME_ITEM_BG_COLOR: 'transparent',
    TOAST_BG_COLOR: toastFill,
    TOAST_TITLE_COLOR: readable(WHITE, toastFill),
    TOAST_LOADING_COLOR: section,
    DOT_LEFT: own.SUB_FONT_COLOR,
    DOT_RIGHT: primary,
    ANNOUNCE_MODAL_DOT_LEFT: own.SUB_FONT_COLOR,
    NOTICE_BG_COLOR: noticeFill,
    NOTICE_FONT_COLOR: readable(WHITE, noticeFill),

    // Lobby, games and start screen
    BANNER_DOT_BG_COLOR: own.SUB_FONT_COLOR,
    BANNER_DOT_BG_ACTIVE_COLOR: primary,
    TAB_DOT_BG_COLOR: own.SUB_FONT_COLOR,
    TAB_DOT_BG_ACTIVE_COLOR: primary,
    TAB_TEXT_COLOR: onPage(hint),
    HOT_MODULE_TITLE_COLOR: onPage(text),
    ELECTRONIC_NAV_COLORS: header,
    ELECTRONIC_LINE_COLOR: changeOpacity(title, 0.3),
    ELECTRONIC_PLACEHOLDER_COLOR: inkOn(header, changeOpacity(headerInk, 0.75)),
    ELECTRONIC: { electronic_shadow_color: 'rgba(0, 0, 0, 0.2)', navTxt: headerInk },
    GAME_LOADING_FILLEDCOLOR: primary,
    GAME_LOADING_UNFILLEDCOLOR: line,
    LOADING_MENU_GAME: 'rgba(255, 255, 255, 0.8)',
    LINE_CHECK_PROGRESSBAR_BG: primary,

    // Deposit, withdrawal and funds
    DEPOSIT_CHANNEL: {
      background: minor,
      shadowColor: 'rgba(0, 0, 0, 0.2)',
      fontColor: onPage(text),
      deposit_method_color: minor,
      quickSelectMoney: readable(hint, minor),
    },
    DEPOSIT_CHANNEL_ACTIVE: { ...channel, formBGColor: section },
    CUSTOM_TEMPLATE_DEPOSIT_CHANNEL_ACTIVE: channel,
    DEPOSIT_LABEL: onPage(hint),
    DEPOSIT_LINE_COLOR: line,
    SAVING_PROMOTION: readable(RED, WHITE),
    SAVE_QRCODE: onPage(accent),
    WAKE_UP_BTN: onPage(GREEN),
    ASSISET_BG_COLOR: minor,
    BTC_REMARK_FONT_COLOR: onPage(AMBER),
    WALLET_MONEY_FONT_COLOR: onPage(accent),
    DRAWER_BALANCE_COLOR: onPage(hint),
    WITHDRAWAL_TYPE_ACTIVE_COLOR: onPage(accent),
    WITHDRAWAL_TYPE_INACTIVE_COLOR: onPage(text),
    WITHDRAWAL_NOTICE_ICON_COLOR: hint,
    FILTER_ICON_BG_COLOR: minor,
    VERTICAL_LINE_COLOR: line,
    FUND_BOTTOM_COLOR: minor,
    FUND_COLOR: onPage(accent),
    FUND_FREE_MONEY_FONT_COLOR: onPage(hint),
    FUND_API_DISABLED_FONT_COLOR: onPage(own.WARNING_FONT_COLOR),
    FUND_API_ITEM_COLOR: onPage(text),
    FUND_WALLET_BGCOLOR: minor,
    FUNDS: { title_color: onPage(text), sub_font_color: onPage(hint), line_color: line },

    // Live streaming
    STREAMER_HOT_FONT_COLOR: onPage(accent),
    FUND_HEADER_CHANGE_BG_COLOR: header,
    FUND_ERROR_FONT_COLOR: onPage(own.WARNING_FONT_COLOR),
    TABS_ACTIVE_BG_COLOR: primary,
    SEARCH_BTN_COLOR: primary,
    WEAK_COLOR: onPage(hint),

    // Promotions, tasks, sign-in and referral; state badges carry white text
    PROMOTION_LIST_BORDER_COLOR: minor,
    PROMOTION_LIST_CARD_COLOR: section,
    PROMOTION_APPLY_TYPE_FONT_COLOR: onPage(hint),
    PROMOTION_ITEM_BOTTOM_BG_COLOR: section,
    PROMOTIONRECORDSBOTTOMBG: minor,
    PRAMOTION_STATE_PROCESSING: readable(GREEN, WHITE),
    PRAMOTION_STATE_FINISHED: readable('#999999', WHITE),
    PRAMOTION_STATE_NOTSTARTED: readable(AMBER, WHITE),
    SECOND_ACTIVE_TAB_BG_COLOR: primary,
    SECOND_ACTIVE_TAB_COLOR: onPrimary,
    SECOND_INACTIVE_TAB_COLOR: onPage(hint),
    TASK: {
      section_background_color: section,
      background_color: page,
      row_background_color: minor,
      button_background_color: primary,
      money_font_color: onPage(AMBER),
      progress_bar_color: [accent, primary] as Gradient,
    },
    // The panel under the sign-in picture is white.
    SIGN: {
      button_color: twice(primary),
      signed_button_color: twice('#707070'),
      button_cancel_color: twice('#707070'),
      title_color: '#333333',
      rule_color: onDialog(accent),
      rule_return_color: '#707070',
      continue_num_color: '#FFEB00',
      no_sign_text: { color: inkOn(primary, WHITE) },
    },
    DAILY_SIGN_BG_COLOR: [WHITE, '#FDEBCD'] as Gradient,
    SHARE_FRIEND_TAB_ACTIVE_TXT_COLOR: onPage(accent),
    SHARE_FRIEND_TAB_INACTIVE_TXT_COLOR: onPage(text),
    SHARE_FRIEND_TAB_UNDERLINE_COLOR: accent,
    SHARE_FRIEND_NUM_FONT_COLOR: onPage(accent),
    RECORD_RULE_LIST_TOP_BG_COLOR: minor,

    // Gesture lock, records and inbox
    GUESTURE_COLOR: minor,
    GUESTURE_LINE_COLOR: accent,
    GUESTURE_ACTIVE_LINE_COLOR: accent,
    GUESTURE_WARNING_COLOR: own.WARNING_FONT_COLOR,
    LIST_ITEM: { success_color: onPage(GREEN), fail_color: onPage(own.WARNING_FONT_COLOR) },
    TRANSACTION_RECORD: page,
    INBOX_DETAIL_APPLY: onPage(text),
    INBOX_DETAIL_BORDER: line,

    // Base palette
    COLOR_G: page,
    COLOR_J: '#333333',
  } satisfies ThemeRecord;
}
