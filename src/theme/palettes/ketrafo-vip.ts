/*
 * Derives a palette from `ketrafo`, with four more colours worked out from the same core.
 */
import { varyPalette } from '../engine/varyPalette';
import ketrafo from './ketrafo';

/**
 * With a new `TEMPLATE_NAME` and no `APP_NAME`, the palette carries no name that `operatorTraits`
 * lists, so it doesn't get ketrafo's `plainPromotions`.
 */
const ketrafoVip = varyPalette(
  ketrafo,
  {
    TEMPLATE_NAME: 'ketrafo-vip',
    PORMOTIONTHEMES: 2,
    FUNDFOOTERTHEMES: 3,
    HOT_MODULE_BG: require('@/images/hot_module_bg.webp'),
  },
  {
    open: ['TAB_TEXT_COLOR', 'RECOMMEND_BTNCOLOR', 'FUNDS.title_color', 'FUNDS.sub_font_color'],
    without: ['APP_NAME'],
  },
);

export default ketrafoVip;
