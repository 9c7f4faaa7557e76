import { buildTheme } from '../engine/buildTheme';
import { contrast, READABLE } from '../engine/contrast';
import type { LegacyPalette } from '../LegacyPalette';
import { resolveTheme } from '../resolveTheme';
import themeRegistry from '../themeRegistry.json';

const load = (name: string): LegacyPalette => require(resolveTheme(name)).default;
const palettes = Object.entries(themeRegistry)
  .filter(([, file]) => file.startsWith('palettes/'))
  .map(([name]) => load(name));

/** How many operators set a key or a field of a group; what all 49 set is not listed. */
const SET_BY: Record<number, string> = {
  48: `TEMPLATE_NAME`,
  47: `BTC_REMARK_FONT_COLOR TABBAR_SERVICE_ICON TABBAR_SERVICE_SELECTED_ICON`,
  45: `TABBAR_HOME_ICON TABBAR_HOME_SELECTED_ICON`,
  44: `TABBAR_PROMO_ICON TABBAR_PROMO_SELECTED_ICON WITHDRAWAL_NOTICE_ICON_COLOR`,
  41: `TABBAR_DEPOSIT_ICON TABBAR_DEPOSIT_SELECTED_ICON`,
  38: `NEWBUBBLETHEMES`,
  37: `PORMOTIONTHEMES TABBARTHEMES`,
  35: `DAILY_SIGN_BG_COLOR`,
  32: `FUNDS FUNDS.sub_font_color`,
  31: `DRAWER_BALANCE_COLOR`,
  30: `FUNDS.title_color`,
  29: `PROMOTIONISSHOWSTATE`,
  28: `PROMOTION_ITEM_BOTTOM_BG_COLOR SIGN.signed_button_color`,
  25: `FUNDFOOTERTHEMES`,
  24: `PRAMOTION_STATE_FINISHED PRAMOTION_STATE_NOTSTARTED PRAMOTION_STATE_PROCESSING`,
  23: `FUNDS.line_color HOT_MODULE_BG`,
  22: `DEPOSIT_CHANNEL.quickSelectMoney RECOMMEND_BTNCOLOR`,
  21: `DEPOSIT_CHANNEL.deposit_method_color SIGN.rule_color`,
  20: `TAB_TEXT_COLOR`,
  19: `CUSTOMERHASHEADER`,
  18: `TABBAR_ASSISET_BG_COLOR`,
  17: `BUTTON_AUDIT_BG_COLOR COLOR_G COLOR_J IS_MARGIN_BOTTOM SAVINGTHEMES TAB_DOT_BG_COLOR`,
  16: `BUTTON_AUDIT_FONT_COLOR`,
  15: `ALONESAVING`,
  13: `COLOR_A COLOR_C COLOR_L COLOR_N`,
  12: `COLOR_2 COLOR_6 COLOR_P SIGN.button_cancel_color TAB_DOT_BG_ACTIVE_COLOR`,
  11: `
    COLOR_0 COLOR_1 COLOR_10 COLOR_3 COLOR_4 COLOR_5 COLOR_7 COLOR_8 COLOR_9 COLOR_B COLOR_D COLOR_E
    COLOR_F COLOR_H COLOR_I COLOR_K COLOR_M COLOR_O COLOR_Q COLOR_R COLOR_S COLOR_T COLOR_U COLOR_V
    COLOR_W HEADER_RIGHT_BG_COLOR ICONBADGE_ICON`,
  10: `FUND_WALLET_HAS_BGCOLOR HOT_MODULE_TITLE_COLOR`,
  9: `BUTTON_FONT_COLOR DEPOSIT_CHANNEL_ACTIVE.formBGColor FUND_API_ITEM_COLOR SHARE_FRIEND_NUM_FONT_COLOR`,
  8: `
    ALERT_BTN_LEFT_BORDER_COLOR BUTTON_SECTION_BORDER_COLOR BUTTON_TRANSACTION_SEARCH_FONT_COLOR
    LOADING_MENU_GAME`,
  7: `BUTTON_DETAIL_FONT_COLOR PRAMOTION_STATE_OWN_STYLE SKIN_COLOR`,
  6: `
    ANNOUNCE_MODAL_DOT_LEFT BUTTON_VERIFY_DISABLED_BG_COLOR HEADER_FORGETPOSSWORDSMS_BG_COLOR
    INBOX_DETAIL_APPLY ISOWNECUSTOMER MODAL_DETAIL_LEFT_FONT_COLOR MODAL_LEFT_FONT_COLOR
    PICKER_DISMISS_COLOR PICKER_OK_COLOR SIGN.continue_num_color SIGN.no_sign_text SKIN SPORTTHEMES`,
  5: `
    ALERT_BTN_RIGHT_BORDER_COLOR FUND_WALLET_BGCOLOR INBOX_DETAIL_BORDER LINECHECKTHEMES
    PRAMOTION_STATE_OWN_STYLE.themeType RECOMMEND_ANGLE TABBAR_GAME_ICON TABBAR_GAME_SELECTED_ICON`,
  4: `
    CUSTOM_TEMPLATE_DEPOSIT_CHANNEL_ACTIVE CUSTOM_TEMPLATE_DEPOSIT_CHANNEL_ACTIVE.background
    CUSTOM_TEMPLATE_DEPOSIT_CHANNEL_ACTIVE.border CUSTOM_TEMPLATE_DEPOSIT_CHANNEL_ACTIVE.fontColor
    FILTER_ICON_BG_COLOR IS_UNDRAWER KO_SKIN_TYPE LINE_CHECK_PROGRESSBAR_BG SAVING_THIRDPOP
    SAVING_THIRDPOP.btnTxtColor TRANSACTION_RECORD`,
  3: `ALERT_BTN_LEFT_FONT_COLOR`,
  2: `
    APP_NAME CUSTOM_SWITCH_THUMB_COLOR CUSTOM_SWITCH_TRACK_FALSE_COLOR CUSTOM_SWITCH_TRACK_TRUE_COLOR
    DEVILED_COLOR ELECTRONIC GUESTURE_WARNING_COLOR HOME_ITEM_BG_COLOR ISOWNUPGRADE MENU_COLOR
    PLACEHOLDERCOLOR PRAMOTION_STATE_OWN_STYLE.backgroundColor SPECIALSTYLE SPECIALSTYLE.left
    SPECIALSTYLE.position SPECIALSTYLE.top SPECIAL_ROUTE_FONT_COLOR SPECIAL_ROUTE_NAME
    SUCCESS_SUBMIT_DESC_COLOR SUCCESS_SUBMIT_FONT_COLOR TEXT_COLOR`,
  1: `
    APPLYDISCOUNTBTNBG BUTTON_SEND_MESSAGE_CANCEL_FONT_BTN DATEPICKER_TITLE_TXT_COLOR DEPOSIT_LINE_COLOR
    ELECTRONIC.electronic_shadow_color ELECTRONIC.navTxt FUND_ERROR_FONT_COLOR
    FUND_HEADER_CHANGE_BG_COLOR GRADIENT_END GRADIENT_START HEADERView HEADERView.darkIcon ISOWNREGISTER
    LIST_ITEM LIST_ITEM.fail_color LIST_ITEM.success_color PROMOTIONRECORDSBOTTOMBG
    PROMOTION_LIST_CARD_COLOR REBATE REBATE.headerRight RISKWARNINGTHEMES SEARCH_BTN_COLOR
    SECOND_ACTIVE_TAB_BG_COLOR SECOND_ACTIVE_TAB_COLOR SECOND_INACTIVE_TAB_COLOR SETTING_SWITCH_USE_IMG
    SIGN.rule_return_color SIGNEVERYDAY STREAMER_HOT_FONT_COLOR TABS_ACTIVE_BG_COLOR WEAK_COLOR`,
};

/** The palette's keys, and those of its groups behind a dot; pictures are objects too, but no groups. */
const keysOf = (palette: LegacyPalette) =>
  Object.entries(palette).flatMap(([key, value]) =>
    value && typeof value === 'object' && !Array.isArray(value) && !('testUri' in value)
      ? [key, ...Object.keys(value).map((field) => `${key}.${field}`)]
      : [key],
  );

test('each key is set by as many operators as want it', () => {
  const counts: Record<string, number> = {};
  for (const key of palettes.flatMap(keysOf)) counts[key] = (counts[key] ?? 0) + 1;
  const expected = Object.entries(SET_BY).flatMap(([count, keys]) =>
    keys
      .trim()
      .split(/\s+/)
      .map((key) => [key, Number(count)]),
  );
  expect(Object.fromEntries(Object.entries(counts).filter(([, count]) => count < 49))).toEqual(
    Object.fromEntries(expected),
  );
  expect(palettes.filter((palette) => palette.DARKCOLOR)).toHaveLength(18);
  expect(palettes.filter((palette) => palette.STATUSBAR === 'light-content')).toHaveLength(31);
});

test.each([
  ['dravune', 'dravune-vip', 'TEMPLATE_NAME VIP_HEADER_BG'],
  [
    'polvero',
    'polvero-vip',
    'RECOMMEND_BTNCOLOR SPORTTHEMES TAB_DOT_BG_ACTIVE_COLOR TAB_DOT_BG_COLOR TAB_TEXT_COLOR TEMPLATE_NAME',
  ],
  ['hesmira', 'hesmira-vip', 'TEMPLATE_NAME WITHDRAWAL_NOTICE_ICON_COLOR'],
  [
    'lorvenk',
    'lorvenk-vip',
    'BUTTON_WEAK_BG_COLOR BUTTON_WEAK_FONT_COLOR SUB_FONT_COLOR TASK TEMPLATE_NAME VIP_HEADER_BG WITHDRAWAL_NOTICE_ICON_COLOR',
  ],
  ['numbrel', 'numbrel-vip', 'TEMPLATE_NAME'],
  ['emberlo', 'emberlo-vip', 'HEADER_RIGHT_TXT_COLOR TEMPLATE_NAME'],
  ['renquil', 'renquil-vip', 'SKIN TEMPLATE_NAME'],
])('%s and %s differ in nothing but what sets the editions apart', (name, edition, keys) => {
  const [one, other] = [load(name), load(edition)] as Record<string, unknown>[];
  const all = Object.keys({ ...one, ...other });
  expect(
    all
      .filter((key) => JSON.stringify(one?.[key]) !== JSON.stringify(other?.[key]))
      .sort()
      .join(' '),
  ).toBe(keys);
});

test("an edition without a key gets the default, not its sister edition's value", () => {
  expect(buildTheme(load('vorsani'))).toMatchObject({ DEVILED_COLOR: '#E6E6E6', SKIN_COLOR: '#F9F9F9' });
  const theme = buildTheme(load('vorsani-vip'));
  expect(theme).toMatchObject({ DEVILED_COLOR: '#e6e6e6', SKIN_COLOR: '#ffffff', COLOR_9: '#f5f5f5' });
  expect(theme.PROMOTION_LIST_CARD_COLOR).toBeUndefined();
});

test.each(['redBlack', 'redWhite', 'yellowBlack', 'yellowWhite'])(
  'input of ko_ve in %s can be read',
  (look) => {
    const theme = buildTheme(load(`ko_ve-${look}`));
    for (const fill of [theme.SECTION_COLOR, theme.MAIN_BG_COLOR]) {
      expect(contrast(theme.COLOR_G, fill)).toBeGreaterThanOrEqual(READABLE);
    }
  },
);
