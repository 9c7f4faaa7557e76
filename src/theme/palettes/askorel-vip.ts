/*
 * Derives a palette from `askorel` with a few values of its own. The five `open` colours are
 * worked out from askorel's palette and replace any that it has under those keys.
 */
import { varyPalette } from '../engine/varyPalette';
import askorel from './askorel';

const askorelVip = varyPalette(
  askorel,
  {
    TEMPLATE_NAME: 'askorel-vip',
    SPORTTHEMES: 5,
    HOT_MODULE_BG: require('@/images/hot_module_bg.webp'),
  },
  {
    open: [
      'HOT_MODULE_TITLE_COLOR',
      'TAB_TEXT_COLOR',
      'TAB_DOT_BG_COLOR',
      'TAB_DOT_BG_ACTIVE_COLOR',
      'RECOMMEND_BTNCOLOR',
    ],
  },
);

export default askorelVip;
