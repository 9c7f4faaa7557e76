/*
 * Derives a palette from `paludor`, with four more colours worked out from paludor's palette and
 * laid over it.
 */
import { varyPalette } from '../engine/varyPalette';
import paludor from './paludor';

const paludorVip = varyPalette(
  paludor,
  {
    TEMPLATE_NAME: 'paludor-vip',
    SPORTTHEMES: 3,
  },
  { open: ['TAB_TEXT_COLOR', 'TAB_DOT_BG_COLOR', 'TAB_DOT_BG_ACTIVE_COLOR', 'RECOMMEND_BTNCOLOR'] },
);

export default paludorVip;
