import type { ImageStyle } from 'react-native';
import { UIMacro } from '@/core/screenMetrics';
import { themeStyles } from '@/core/themeStyles';
import { AppTheme } from '@/theme/AppTheme';
import { readable } from '@/theme/engine/contrast';
import type { Colour, Gradient, Picture } from '@/theme/themeValues';

interface Card {
  picture: Picture;
  /** The deepest and the palest behind its texts. */
  colours: Gradient;
}

const light: Card = { picture: require('@/images/hot_module_bg.webp'), colours: ['#e0ebfc', '#ffffff'] };
const dark: Card = { picture: require('@/images/hot_module_bg_dark.webp'), colours: ['#2a314c', '#3d4668'] };
const green: Card = {
  picture: require('@/images/black_hot_module_bg.webp'),
  colours: ['#19211d', '#353f3a'],
};

// The card need not go with the pages: dark themes have light ones, too.
const own = [light, dark, green].find(({ picture }) => picture === AppTheme.HOT_MODULE_BG);

export const { picture: cardPicture, colours: cardColours } = own ?? (AppTheme.DARKCOLOR ? dark : light);

/** For texts on the card of a match. */
export const onCard = (colour: Colour): Colour => readable(colour, ...cardColours);

const { WIDTH_PERCENT, HEIGHT_PERCENT } = UIMacro;
const { wrapper, tabWrap, containerStyle, bgImage } = themeStyles.sportStyle;
/** Texts don't shrink with the screen, so what they stand on doesn't either. */
const tall = (height: unknown) => Number(height) / Math.min(1, HEIGHT_PERCENT);

export const CARD_WIDTH = Math.floor(Number(wrapper?.width ?? 355 * WIDTH_PERCENT));
export const CARD_HEIGHT = tall(wrapper?.height ?? 97 * HEIGHT_PERCENT);
/** A match within its card: some themes leave it more room than the card has. */
export const MATCH_MARGIN = Number(tabWrap?.marginVertical ?? 0);
export const MATCH_HEIGHT = Math.min(tall(tabWrap?.height ?? CARD_HEIGHT), CARD_HEIGHT - 2 * MATCH_MARGIN);
/** What the dots take at its foot. */
export const DOTS_ROOM = containerStyle
  ? Number(containerStyle.bottom) + Number(containerStyle.paddingBottom) + 5
  : 8;

/** The card's shadow is part of our picture, which so reaches beyond the card; a theme's own size replaces ours. */
export const pictureSize: ImageStyle = bgImage
  ? { ...bgImage, height: tall(bgImage.height) }
  : {
      position: 'absolute',
      left: (-9 / 355) * CARD_WIDTH,
      top: -3 * HEIGHT_PERCENT,
      width: (373 / 355) * CARD_WIDTH,
      height: CARD_HEIGHT + 13 * HEIGHT_PERCENT,
    };
