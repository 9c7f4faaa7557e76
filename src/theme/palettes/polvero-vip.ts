/*
 * Derives `polvero-vip` from `polvero` through `varyPalette`; `SPORTTHEMES` 2 makes `sportStyle`
 * return its wide match cards.
 */
import { varyPalette } from '../engine/varyPalette';
import polvero from './polvero';

const polveroVip = varyPalette(
  polvero,
  {
    TEMPLATE_NAME: 'polvero-vip',
    SPORTTHEMES: 2,
  },
  { open: ['TAB_TEXT_COLOR', 'TAB_DOT_BG_COLOR', 'TAB_DOT_BG_ACTIVE_COLOR', 'RECOMMEND_BTNCOLOR'] },
);

export default polveroVip;
