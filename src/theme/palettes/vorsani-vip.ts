/*
 * Varies `vorsani` into `vorsani-vip` with three values of its own, and hands `varyPalette` two
 * key names as `open` and eight as `without`.
 */
import { varyPalette } from '../engine/varyPalette';
import vorsani from './vorsani';

const vorsaniVip = varyPalette(
  vorsani,
  {
    TEMPLATE_NAME: 'vorsani-vip',
    FUNDFOOTERTHEMES: 8,
    HEADER_RIGHT_TXT_COLOR: '#333333',
  },
  {
    open: ['TAB_TEXT_COLOR', 'RECOMMEND_BTNCOLOR'],
    without: [
      'HOME_ITEM_BG_COLOR',
      'DEVILED_COLOR',
      'MENU_COLOR',
      'TEXT_COLOR',
      'GRADIENT_START',
      'GRADIENT_END',
      'SKIN_COLOR',
      'PROMOTION_LIST_CARD_COLOR',
    ],
  },
);

export default vorsaniVip;
