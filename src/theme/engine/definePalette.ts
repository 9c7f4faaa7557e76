import type { LegacyPalette } from '../LegacyPalette';
import type { Theme, ThemeRecord } from '../Theme';
import { commonColors, commonDarkColors, commonLightColors } from './commonColors';
import { getLegacyVipColors } from './getLegacyVipColors';
import { openColours } from './openColours';

type OpenColours = ReturnType<typeof openColours>;
type GroupKey = 'SIGN' | 'TASK' | 'FUNDS' | 'DEPOSIT_CHANNEL' | 'DEPOSIT_CHANNEL_ACTIVE' | 'ELECTRONIC';

/** A key, or one field of a nested group: "SIGN.rule_color". */
export type OpenKey =
  | Exclude<keyof OpenColours, GroupKey>
  | { [Key in GroupKey]: `${Key}.${keyof OpenColours[Key] & string}` }[GroupKey];

/** Every palette has these, whether its operator gave a value or not. */
const COMMON: readonly OpenKey[] = [
  'INACTIVE_TINT_COLOR',
  'APP_LINE_COLOR',
  'HEADER_RIGHT_TXT_COLOR',
  'HEADER_RIGHT_BTN_BORDER_COLOR',
  'PROMPT_FONT_COLOR',
  'PROMPT_FONT_COLOR1',
  'CONTACT_SERVICE_FONT_COLOR',
  'HELPER_FONT_COLOR',
  'SECONDARY_BTN',
  'BUTTON_SECTION_FONT_COLOR',
  'ASSIST_BTN',
  'BUTTON_ASSIST_FONT_COLOR',
  'BUTTON_WEAK_BG_COLOR',
  'BUTTON_WEAK_FONT_COLOR',
  'MODAL_HEADER_FONT_COLOR',
  'MODAL_CONTENT_BG_COLOR',
  'MODAL_FULL_TITLE_FONT_COLOR',
  'MODAL_FONT_COLOR',
  'ALERT_BTN_LEFT_COLOR',
  'ALERT_BTN_RIGHT_COLOR',
  'TOAST_BG_COLOR',
  'TOAST_TITLE_COLOR',
  'TOAST_LOADING_COLOR',
  'DOT_LEFT',
  'DOT_RIGHT',
  'NOTICE_BG_COLOR',
  'NOTICE_FONT_COLOR',
  'BANNER_DOT_BG_COLOR',
  'BANNER_DOT_BG_ACTIVE_COLOR',
  'DEPOSIT_CHANNEL.background',
  'DEPOSIT_CHANNEL.shadowColor',
  'DEPOSIT_CHANNEL.fontColor',
  'DEPOSIT_CHANNEL_ACTIVE.border',
  'DEPOSIT_CHANNEL_ACTIVE.background',
  'DEPOSIT_CHANNEL_ACTIVE.fontColor',
  'DEPOSIT_LABEL',
  'SAVING_PROMOTION',
  'SAVE_QRCODE',
  'WAKE_UP_BTN',
  'ASSISET_BG_COLOR',
  'COPY_FONT_COLOR',
  'BTC_REMARK_FONT_COLOR',
  'WALLET_MONEY_FONT_COLOR',
  'WITHDRAWAL_TYPE_ACTIVE_COLOR',
  'WITHDRAWAL_TYPE_INACTIVE_COLOR',
  'FUND_BOTTOM_COLOR',
  'FUND_COLOR',
  'FUND_FREE_MONEY_FONT_COLOR',
  'FUND_API_DISABLED_FONT_COLOR',
  'VERTICAL_LINE_COLOR',
  'PROMOTION_LIST_BORDER_COLOR',
  'PROMOTION_APPLY_TYPE_FONT_COLOR',
  'TASK.section_background_color',
  'TASK.background_color',
  'TASK.row_background_color',
  'TASK.button_background_color',
  'TASK.money_font_color',
  'TASK.progress_bar_color',
  'SIGN.button_color',
  'SIGN.title_color',
  'SHARE_FRIEND_TAB_ACTIVE_TXT_COLOR',
  'SHARE_FRIEND_TAB_INACTIVE_TXT_COLOR',
  'SHARE_FRIEND_TAB_UNDERLINE_COLOR',
  'RECORD_RULE_LIST_TOP_BG_COLOR',
  'ELECTRONIC_NAV_COLORS',
  'ELECTRONIC_LINE_COLOR',
  'ELECTRONIC_PLACEHOLDER_COLOR',
  'GAME_LOADING_FILLEDCOLOR',
  'GAME_LOADING_UNFILLEDCOLOR',
  'GUESTURE_COLOR',
  'GUESTURE_LINE_COLOR',
  'GUESTURE_ACTIVE_LINE_COLOR',
];

/** The base palettes of the colour schemes, for operators that build on them. */
export const basePalettes = {
  light: { ...commonColors, ...commonLightColors, HEADER_RIGHT_BG_COLOR: commonColors.COLOR_E },
  dark: { ...commonColors, ...commonDarkColors, HEADER_RIGHT_BG_COLOR: commonColors.COLOR_E },
} satisfies Record<string, ThemeRecord>;

/** The groups that every palette has. */
type FullPalette = LegacyPalette & Pick<Theme, 'SIGN' | 'TASK'>;

interface Recipe {
  base?: keyof typeof basePalettes;
  vip: 'light' | 'dark';
  /** The operator's own VIP colours, over that set, which lacks two. */
  vipColours: Partial<Pick<Theme, Extract<keyof Theme, `VIP_${string}`>>> &
    Pick<Theme, 'VIP_PRIMARY_COLOR' | 'VIP_OUTSTANDING_TEXT_COLOR'>;
  /** What this palette has beyond the common keys, in colours that follow from its core. */
  open?: readonly OpenKey[];
  /** Common keys that this palette does without. */
  without?: readonly OpenKey[];
}

/** An operator's palette from what the operator settled; `own` wins over every colour that follows from it. */
export function definePalette(own: LegacyPalette, recipe: Recipe): FullPalette {
  const { base, vip, vipColours, open = [], without = [] } = recipe;
  const keys = [...COMMON, ...open].filter((key) => !without.includes(key));
  return {
    ...(base && basePalettes[base]),
    UPDATE_POP_TOP_BG: require('@/images/tabBar/pop_up_update_bg.webp'),
    ...pickOpenColours(own, keys),
    ...own,
    ...getLegacyVipColors(vip),
    ...vipColours,
  } as FullPalette;
}

/** The colours that follow from `own`, only those that are asked for. */
export function pickOpenColours(own: LegacyPalette, keys: readonly OpenKey[]): Partial<LegacyPalette> {
  const all: Record<string, unknown> = openColours(own);
  const picked: Record<string, unknown> = {};
  for (const name of keys) {
    const [key = '', field] = name.split('.');
    const value = all[key];
    picked[key] = field
      ? { ...(picked[key] as object), [field]: (value as Record<string, unknown>)[field] }
      : value;
  }
  return picked;
}
