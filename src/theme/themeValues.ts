import type { ImageSourcePropType, TextStyle, ViewStyle } from 'react-native';

/** "#rgb", "#rrggbb", "rgba(r, g, b, a)" or "transparent". */
export type Colour = string;

/** The stops of a linear gradient, start first. */
export type Gradient = readonly [Colour, Colour, ...Colour[]];

export type Picture = ImageSourcePropType;

export interface FundsColours {
  readonly title_color?: Colour;
  readonly sub_font_color?: Colour;
  readonly line_color?: Colour;
}

export interface ChannelColours {
  readonly background: Colour;
  readonly shadowColor: Colour;
  readonly fontColor: Colour;
  readonly deposit_method_color?: Colour;
  readonly quickSelectMoney?: Colour;
}

export interface ActiveChannelColours {
  readonly border: Colour;
  readonly background: Colour;
  readonly fontColor?: Colour;
  readonly lineColor?: Colour;
  readonly formBGColor?: Colour;
  readonly linearBackground?: Gradient;
}

export interface TaskColours {
  readonly section_background_color: Colour;
  readonly background_color: Colour | Gradient;
  readonly row_background_color: Colour;
  readonly button_background_color: Colour;
  readonly txt_color?: Colour;
  readonly money_font_color: Colour;
  readonly progress_bar_color: Colour | Gradient;
}

export interface SignColours {
  readonly button_color: Gradient;
  readonly signed_button_color?: Gradient;
  readonly button_cancel_color?: Gradient;
  readonly title_color: Colour;
  readonly rule_color?: Colour;
  readonly rule_return_color?: Colour;
  readonly continue_num_color?: Colour;
  /** Lies over the label of the sign button; "" for the panel's own. */
  readonly no_sign_text?: TextStyle | '';
  readonly top_backgroundColor?: Colour;
}

export interface RedPacketColours {
  readonly primary?: Colour;
  readonly title: Colour;
  readonly content: Colour;
  readonly bg: Colour;
}

interface SignDayColours {
  readonly available: Colour;
  readonly received: Colour;
  readonly unAvailable: Colour;
}

/** The sign-in panel of the templates that draw it in their own way. */
export interface SignStyle {
  readonly text_color: Colour;
  readonly dots_text_color: Colour;
  readonly gift_bg_color: Colour;
  readonly insideDots_bg_color: Colour;
  readonly rewardTip_bg_color: Colour;
  readonly processBar: Colour;
  readonly dot_bg_color: { readonly achieved: Colour; readonly notAchieved: Colour };
  readonly signContent_bg_color: Colour;
  readonly grandTotal_text_color: Colour;
  readonly disabled_color: Colour;
  readonly grandTotalDays_text_color: Colour;
  readonly insideProcessBar: Colour;
  readonly dailySign_bg_color: SignDayColours;
  readonly dailySign_text_color: SignDayColours;
  readonly signContentTopDecorate_bg_color: Colour;
  readonly signDaysImgAvailable?: ViewStyle;
  readonly signinImg?: ViewStyle;
}

/** Styles that lie over a card of the promotion list. */
export interface PromotionCardStyle {
  readonly itemWrapper?: ViewStyle;
  readonly itemContainer?: ViewStyle;
  readonly imgStyle?: { readonly width: number; readonly height: number };
}
