import type { ViewStyle } from 'react-native';
import { gradientFill } from '@/common/components/gradientFill';
import { AppTheme } from '@/theme/AppTheme';
import { covered, inkOn, readable } from '@/theme/engine/contrast';
import type { ActiveChannelColours, Colour } from '@/theme/themeValues';

const {
  DEPOSIT_CHANNEL: plain,
  DEPOSIT_CHANNEL_ACTIVE: active,
  CUSTOM_TEMPLATE_DEPOSIT_CHANNEL_ACTIVE: custom = active,
  MAIN_BG_COLORS,
  SECTION_COLOR,
} = AppTheme;

interface Look {
  box: ViewStyle;
  /** For the texts in the box. */
  ink: Colour;
}

/** Some themes lay a veil of colour over the page: what can be read there depends on both. */
const on = (fill: Colour, text: Colour) =>
  readable(text, ...MAIN_BG_COLORS.map((page) => covered(page, fill)));

const plainLook = (fill: Colour): Look => ({
  box: { backgroundColor: fill, borderColor: 'transparent' },
  ink: on(fill, plain.fontColor),
});

function chosenLook({ background, border, fontColor = border }: ActiveChannelColours): Look {
  const { linearBackground } = active;
  if (linearBackground) {
    return {
      box: { ...gradientFill(linearBackground, 180), borderColor: border },
      ink: inkOn(linearBackground, fontColor),
    };
  }
  return { box: { backgroundColor: background, borderColor: border }, ink: on(background, fontColor) };
}

/** How what the deposit page offers looks, chosen and not: the channels, and the tags of methods, coins and agents. */
export const channelLook = { plain: plainLook(SECTION_COLOR), chosen: chosenLook(active) };
export const tagLook = {
  plain: plainLook(plain.deposit_method_color ?? plain.background),
  chosen: chosenLook(custom),
};
