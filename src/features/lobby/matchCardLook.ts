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
