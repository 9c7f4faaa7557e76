import type { TextStyle, ViewStyle } from 'react-native';
import type {
  ActiveChannelColours,
  ChannelColours,
  Colour,
  FundsColours,
  Gradient,
  Picture,
  PromotionCardStyle,
  RedPacketColours,
  SignColours,
  SignStyle,
  TaskColours,
} from './themeValues';
import type { UnreadThemeKeys } from './UnreadThemeKeys';

/**
 * What screens read. Every theme has the keys without a question mark; for the others the reader brings its own
 * default. The odd spellings are the names that themes and screens have agreed on.
 */
export interface Theme {
  // Who the theme is; what its operator's members find different beyond looks stands in operatorTraits.ts
  /** The operator template; none in the plain colour schemes. */
  TEMPLATE_NAME?: string;
  /** Goes to the server with every request. */
  SKIN_TYPE: string;
  DARKCOLOR: boolean;
  STATUSBAR: 'light-content' | 'dark-content';
  APP_NAME?: string;
  SKIN?: string;
  /** "v5" in the plain colour schemes; the operator palettes have none. */
  TEMPLATE?: string;
  /** What the sports package calls this colour scheme. */
  INFO_TYPE?: string;
  KO_SKIN_TYPE?: string;
  skin?: string;

  // Bottom tab bar and in-screen tab strips
  TABBAR_BG_COLOR: Colour | Gradient;
  TABBAR_HOME_ICON?: Picture;
  TABBAR_HOME_SELECTED_ICON?: Picture;
  TABBAR_DEPOSIT_ICON?: Picture;
  TABBAR_DEPOSIT_SELECTED_ICON?: Picture;
  TABBAR_PROMO_ICON?: Picture;
  TABBAR_PROMO_SELECTED_ICON?: Picture;
  TABBAR_SERVICE_ICON?: Picture;
  TABBAR_SERVICE_SELECTED_ICON?: Picture;
  TABBAR_MINE_ICON: Picture;
  TABBAR_MINE_SELECTED_ICON: Picture;
  TABBAR_GAME_ICON?: Picture;
  TABBAR_GAME_SELECTED_ICON?: Picture;
  TABBAR_HEIGHT: number;
  TABBAR_FONT_SIZE: number;
  TABBAR_ICON_SIZE: number;
  INACTIVE_TINT_COLOR: Colour;
  APP_LINE_COLOR: Colour;
  SPECIAL_ROUTE_NAME?: string;
  SPECIAL_ROUTE_FONT_COLOR?: Colour;
  SPECIALSTYLE?: ViewStyle;
  NEWBUBBLETHEMES?: number;
  TABBARTHEMES?: number;
  TAB_UNDERLINE_COLOR: Colour;
  ACTIVE_COLOR: Colour;
  INACTIVE_COLOR: Colour;
  TABBAR_ASSISET_BG_COLOR?: Colour;
  TABBAR_SQUARE_ICON?: Picture;
  TABBAR_SQUARE_SELECTED_ICON?: Picture;
  TABBAR_TASK_ICON?: Picture;
  TABBAR_TASK_SELECTED_ICON?: Picture;
  TABBAR_SPREAD_ICON?: Picture;
  TABBAR_SPREAD_SELECTED_ICON?: Picture;

  // Header and navigation
  NAV_COLORS: Gradient;
  GRADIENT_START: Colour;
  GRADIENT_END: Colour;
  HEADER_TXT_COLOR: Colour;
  HEADER_RIGHT_TXT_COLOR: Colour;
  HEADER_RIGHT_BTN_BORDER_COLOR: Colour;
  HEADERView?: { readonly darkIcon?: boolean };
  HEADER_FORGETPOSSWORDSMS_BG_COLOR?: Gradient;

  // Surfaces and text
  MAIN_BG_COLOR: Colour;
  /** The page background as a gradient; one colour twice where the theme has a plain page. */
  MAIN_BG_COLORS: Gradient;
  SECTION_COLOR: Colour;
  MINOR_BG_COLOR: Colour;
  MAIN_TXT_COLOR: Colour;
  ASSIST_FONT_COLOR: Colour;
  SUB_FONT_COLOR: Colour;
  LINE_COLOR: Colour;
  OUTSTAND_FONT_COLOR: Colour;
  WARNING_FONT_COLOR: Colour;
  PROMPT_FONT_COLOR: Colour;
  PROMPT_FONT_COLOR1: Colour;
  CONTACT_SERVICE_FONT_COLOR: Colour;
  HELPER_FONT_COLOR: Colour;
  TEXT_COLOR: Colour;
  PLACEHOLDERCOLOR: Colour;
  SKIN_COLOR: Colour;
  DATEPICKER_TITLE_TXT_COLOR?: Colour;
  PICKER_OK_COLOR?: Colour;
  PICKER_DISMISS_COLOR?: Colour;
  MAIN_HTML_BG_COLOR_LINEAR?: boolean;
  DATA_PICKER_LINE_COLOR?: Colour;
  PickerOkStyle?: TextStyle;
  PickerDismissStyle?: TextStyle;

  // Buttons
  PRIMARY_BTN: Colour;
  BUTTON_PRIMARY_FONT_COLOR: Colour;
  BUTTON_DISABLED_BG_COLOR: Colour;
  BUTTON_LINEAR_ANGLE: number;
  SECONDARY_BTN: Colour | Gradient;
  BUTTON_SECTION_FONT_COLOR: Colour;
  BUTTON_SECTION_BORDER_COLOR?: Colour;
  ASSIST_BTN: Colour;
  BUTTON_ASSIST_FONT_COLOR: Colour;
  BUTTON_WEAK_BG_COLOR: Colour;
  BUTTON_WEAK_FONT_COLOR: Colour;
  BUTTON_FONT_COLOR?: Colour;
  BUTTON_DETAIL_FONT_COLOR?: Colour;
  BUTTON_TRANSACTION_SEARCH_FONT_COLOR?: Colour;
  BUTTON_VERIFY_DISABLED_BG_COLOR?: Colour;
  BUTTON_SEND_MESSAGE_CANCEL_FONT_BTN?: Colour;
  BUTTON_AUDIT_BG_COLOR?: Colour;
  BUTTON_AUDIT_FONT_COLOR?: Colour;
  BUTTON_LINEAR_USE?: boolean;
  BUTTON_LINEAR_BG_COLOR?: Gradient | readonly [];
  BUTTON_BORDER_RADIUS?: number;
  TOO_SMALL_BTN_LEFT_COLOR?: Colour;

  // Modals, alerts and toasts
  MODAL_HEADER_FONT_COLOR: Colour;
  MODAL_CONTENT_BG_COLOR: Colour;
  MODAL_FULL_TITLE_FONT_COLOR: Colour;
  MODAL_FONT_COLOR?: Colour;
  MODAL_LEFT_FONT_COLOR?: Colour;
  MODAL_DETAIL_LEFT_FONT_COLOR?: Colour;
  ALERT_BTN_LEFT_COLOR: Gradient;
  ALERT_BTN_RIGHT_COLOR: Gradient;
  ALERT_BTN_LEFT_FONT_COLOR?: Colour;
  ALERT_BTN_LEFT_BORDER_COLOR?: Colour;
  ALERT_BTN_RIGHT_BORDER_COLOR?: Colour;
  SUCCESS_SUBMIT_FONT_COLOR?: Colour;
  SUCCESS_SUBMIT_DESC_COLOR?: Colour;
  UPDATE_POP_TOP_BG: Picture;
  HOME_ITEM_BG_COLOR: Colour;
  TOAST_BG_COLOR: Colour;
  TOAST_TITLE_COLOR: Colour;
  TOAST_LOADING_COLOR: Colour;
  DOT_LEFT: Colour;
  DOT_RIGHT: Colour;
  ANNOUNCE_MODAL_DOT_LEFT?: Colour;
  NOTICE_BG_COLOR: Colour;
  NOTICE_FONT_COLOR: Colour;
  DEVILED_COLOR: Colour;
  RISKWARNINGTHEMES?: number;
  MODAL_HEADER_BG_COLOR?: Colour;

  // Drawer and shell
  HEADER_RIGHT_BG_COLOR?: Colour;
  DRAWER_BALANCE_COLOR?: Colour;
  IS_UNDRAWER?: boolean;

  // Home lobby, banners and game area
  BANNER_DOT_BG_COLOR: Colour;
  BANNER_DOT_BG_ACTIVE_COLOR?: Colour;
  HOT_MODULE_BG?: Picture;
  HOT_MODULE_TITLE_COLOR?: Colour;
  RECOMMEND_BTNCOLOR?: Gradient | false;
  RECOMMEND_ANGLE: number | false;
  SPORTTHEMES?: number;
  TAB_TEXT_COLOR?: Colour;
  TAB_DOT_BG_COLOR?: Colour;
  TAB_DOT_BG_ACTIVE_COLOR?: Colour;
  HOT_MODULE_BTN?: Picture;
  INFO_TABBAR_ACTIVE_FONT_COLOR?: Colour;
  INFO_TABBAR_INACTIVE_FONT_COLOR?: Colour;
  RECOMMENDTABTHEMES?: number;

  // Deposit, withdrawal and wallet
  DEPOSIT_CHANNEL: ChannelColours;
  DEPOSIT_CHANNEL_ACTIVE: ActiveChannelColours;
  CUSTOM_TEMPLATE_DEPOSIT_CHANNEL_ACTIVE?: ActiveChannelColours;
  DEPOSIT_LABEL: Colour;
  DEPOSIT_LINE_COLOR?: Colour;
  SAVING_PROMOTION: Colour;
  SAVE_QRCODE: Colour;
  WAKE_UP_BTN: Colour;
  ASSISET_BG_COLOR: Colour;
  COPY_FONT_COLOR: Colour;
  BTC_REMARK_FONT_COLOR?: Colour;
  WALLET_MONEY_FONT_COLOR: Colour;
  WITHDRAWAL_TYPE_ACTIVE_COLOR: Colour;
  WITHDRAWAL_TYPE_INACTIVE_COLOR: Colour;
  WITHDRAWAL_NOTICE_ICON_COLOR?: Colour;
  FILTER_ICON_BG_COLOR?: Colour;
  SAVING_THIRDPOP?: { readonly btnTxtColor?: Colour };
  ALONESAVING?: boolean;
  SAVINGTHEMES?: number;

  // Fund centre
  FUND_BOTTOM_COLOR: Colour;
  FUND_COLOR: Colour;
  FUND_FREE_MONEY_FONT_COLOR: Colour;
  FUND_API_DISABLED_FONT_COLOR: Colour;
  FUND_API_ITEM_COLOR?: Colour;
  VERTICAL_LINE_COLOR: Colour;
  FUNDS?: FundsColours;
  FUND_WALLET_HAS_BGCOLOR?: boolean;
  FUND_WALLET_BGCOLOR?: Colour;
  FUNDFOOTERTHEMES?: number;

  // Promotions and rake-back
  PROMOTION_LIST_BORDER_COLOR: Colour;
  PROMOTION_APPLY_TYPE_FONT_COLOR: Colour;
  PROMOTION_ITEM_BOTTOM_BG_COLOR?: Colour;
  PROMOTION_LIST_CARD_COLOR?: Colour;
  PRAMOTION_STATE_PROCESSING?: Colour;
  PRAMOTION_STATE_FINISHED?: Colour;
  PRAMOTION_STATE_NOTSTARTED?: Colour;
  PROMOTIONISSHOWSTATE?: boolean;
  PORMOTIONTHEMES?: number;
  PRAMOTION_STATE_OWN_STYLE?: ViewStyle & { readonly themeType?: 'black' | 'white' };
  SECOND_ACTIVE_TAB_COLOR?: Colour;
  SECOND_INACTIVE_TAB_COLOR?: Colour;
  SECOND_ACTIVE_TAB_BG_COLOR?: Colour;
  APPLYDISCOUNTBTNBG?: Colour;
  PROMOTIONRECORDSBOTTOMBG?: Colour;
  REBATE?: { readonly headerRight?: Colour };
  PROMOTION_STYLE?: PromotionCardStyle;
  PROMOTION_HIDDEN_TITLE?: boolean;
  HAS_PROMOTION_PADDING_BOTTOM?: number;

  // Tasks and daily sign-in
  TASK: TaskColours;
  SIGN: SignColours;
  DAILY_SIGN_BG_COLOR?: Gradient;
  SIGNEVERYDAY?: string;
  RED_PACKET: RedPacketColours;
  SIGN_STYLE?: SignStyle;

  // Referral and sharing
  SHARE_FRIEND_TAB_ACTIVE_TXT_COLOR: Colour;
  SHARE_FRIEND_TAB_INACTIVE_TXT_COLOR: Colour;
  SHARE_FRIEND_TAB_UNDERLINE_COLOR: Colour;
  SHARE_FRIEND_NUM_FONT_COLOR?: Colour;
  RECORD_RULE_LIST_TOP_BG_COLOR: Colour;
  HIDE_SHARING_BACK?: boolean;

  // VIP page
  VIP_HEADER_BG: Gradient;
  VIP_PRIMARY_BGC_COLOR: Colour;
  VIP_TOP_BG: Picture;
  VIP_ICON_ADVANCE_BONUS: Picture;
  VIP_ICON_WEEKLY_BONUS: Picture;
  VIP_ICON_MONTHLY_BONUS: Picture;
  VIP_PRIMARY_COLOR: Colour;
  VIP_OUTSTANDING_TEXT_COLOR: Colour;
  VIP_TITLE_COLOR: Colour;
  VIP_WHITE_TEXT_COLOR: Colour;
  VIP_WARN_TEXT_COLOR: Colour;
  VIP_WEAK_TEXT_COLOR: Colour;
  VIP_PLACEHOLDER_TEXT_COLOR: Colour;
  VIP_LINE_BLOCK: Colour;
  VIP_SHORT_LINE_BLOCK: Colour;
  VIP_INPUT_BGC_COLOR?: Colour;
  VIP_PROGRESS_BG_COLOR?: Colour;

  // Games lobby and game launch
  ELECTRONIC_NAV_COLORS: Gradient;
  ELECTRONIC_LINE_COLOR: Colour;
  ELECTRONIC_PLACEHOLDER_COLOR?: Colour;
  ELECTRONIC?: { readonly electronic_shadow_color?: Colour; readonly navTxt?: Colour };
  GAME_LOADING_FILLEDCOLOR: Colour;
  GAME_LOADING_UNFILLEDCOLOR: Colour;
  LOADING_MENU_GAME?: Colour;

  // Gesture lock
  GUESTURE_COLOR: Colour;
  GUESTURE_LINE_COLOR: Colour;
  GUESTURE_ACTIVE_LINE_COLOR?: Colour;
  GUESTURE_WARNING_COLOR?: Colour;
  GUESTURE_BORDER_COLOR?: Colour;

  // Records
  LIST_ITEM?: { readonly success_color?: Colour; readonly fail_color?: Colour };
  TRANSACTION_RECORD?: Colour;

  // Live streaming
  STREAMER_HOT_FONT_COLOR?: Colour;
  FUND_HEADER_CHANGE_BG_COLOR?: Gradient;
  FUND_ERROR_FONT_COLOR?: Colour;
  TABS_ACTIVE_BG_COLOR?: Colour;
  SEARCH_BTN_COLOR?: Colour;
  WEAK_COLOR?: Colour;

  // Inbox, settings, customer service and start screen
  MENU_COLOR?: Colour;
  ICONBADGE_ICON?: Picture;
  INBOX_DETAIL_APPLY?: Colour;
  INBOX_DETAIL_BORDER?: Colour;
  SETTING_SWITCH_USE_IMG?: boolean;
  CUSTOM_SWITCH_THUMB_COLOR?: Colour;
  CUSTOM_SWITCH_TRACK_FALSE_COLOR?: Colour;
  CUSTOM_SWITCH_TRACK_TRUE_COLOR?: Colour;
  CUSTOMERHASHEADER?: boolean;
  ISOWNECUSTOMER?: boolean;
  ISOWNUPGRADE?: boolean;
  ISOWNREGISTER?: boolean;
  LINECHECKTHEMES?: number;
  LINE_CHECK_PROGRESSBAR_BG?: Colour | Gradient;

  // Base palette
  COLOR_0: Colour;
  COLOR_1: Gradient;
  COLOR_2: Colour;
  COLOR_3: Colour;
  COLOR_4?: Colour;
  COLOR_5: Colour;
  COLOR_6: Colour;
  COLOR_7: Colour;
  COLOR_8: Colour;
  COLOR_9: Colour;
  COLOR_10: Colour;
  COLOR_A: Colour;
  COLOR_B: Colour;
  COLOR_C: Colour;
  COLOR_D?: Colour;
  COLOR_E?: Colour;
  COLOR_F?: Colour;
  /** The page, but the text of input boxes for the operator ko_ve: paint pages in MAIN_BG_COLORS. */
  COLOR_G: Colour;
  COLOR_H?: Colour;
  COLOR_I: Colour;
  COLOR_J: Colour;
  COLOR_K: Colour;
  COLOR_L: Colour;
  COLOR_M?: Colour;
  COLOR_N: Colour;
  COLOR_O: Colour;
  COLOR_P: Colour;
  COLOR_Q?: Colour;
  COLOR_R?: Colour;
  COLOR_S?: Colour;
  COLOR_T: Colour;
  COLOR_U: Colour;
  COLOR_V?: Gradient;
  COLOR_W?: Colour | Gradient;
  COLOR_X?: Colour;
  COLOR_Y?: Colour;
  COLOR_S01?: Colour;
  COLOR_S02?: Colour;
  COLOR_S03?: Colour;
  COLOR_S04?: Colour;
  COLOR_S05?: Colour;
  COLOR_S06?: Gradient;
  COLOR_S07?: Colour;
  COLOR_S08?: Colour;
  COLOR_S09?: Colour;
}

/** May still be a gradient while the theme is being built; screens get one colour. */
type PageFill = 'MAIN_BG_COLOR' | 'COLOR_G' | 'VIP_PRIMARY_BGC_COLOR';

/** A theme that is being built: any key may be missing or empty. */
export type ThemeRecord = {
  [Key in Exclude<keyof Theme, 'MAIN_BG_COLORS'>]?: Key extends PageFill ? Colour | Gradient : Theme[Key];
} & Partial<UnreadThemeKeys>;
