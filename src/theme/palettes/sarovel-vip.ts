/*
 * Varies `sarovel`, itself a variation of `untitledBlack`, into `sarovel-vip`. The four keys under
 * `without` are those that `sarovel` lists as `open`.
 */
import { varyPalette } from '../engine/varyPalette';
import sarovel from './sarovel';

const sarovelVip = varyPalette(
  sarovel,
  {
    TEMPLATE_NAME: 'sarovel-vip',
    HOT_MODULE_BG: require('@/images/hot_module_bg.webp'),
  },
  {
    open: ['TAB_DOT_BG_COLOR', 'TAB_DOT_BG_ACTIVE_COLOR', 'RECOMMEND_BTNCOLOR'],
    without: ['HOME_ITEM_BG_COLOR', 'DEVILED_COLOR', 'MENU_COLOR', 'SKIN_COLOR'],
  },
);

export default sarovelVip;
