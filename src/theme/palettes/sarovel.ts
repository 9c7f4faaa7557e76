/*
 * Varies `untitledBlack` into `sarovel` with the base `dark`, and serves in turn as the starting
 * point of `sarovel-vip`.
 */
import { commonColors } from '../engine/commonColors';
import { varyPalette } from '../engine/varyPalette';
import untitledBlack from './untitledBlack';

const sarovel = varyPalette(
  untitledBlack,
  {
    TEMPLATE_NAME: 'sarovel',
    DRAWER_BALANCE_COLOR: commonColors.COLOR_6,
    VIP_HEADER_BG: ['#16195a', '#16195a'],
  },
  { base: 'dark', open: ['HOME_ITEM_BG_COLOR', 'DEVILED_COLOR', 'MENU_COLOR', 'SKIN_COLOR'] },
);

export default sarovel;
