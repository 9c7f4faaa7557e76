/*
 * Derives a palette from `neon_electronic` with four colours changed. Its `TEMPLATE_NAME` is also
 * the key under which `operatorTraits` lists `ownPaymentCard`, so both must be renamed together.
 */
import { varyPalette } from '../engine/varyPalette';
import neonElectronic from './neon_electronic';

const neonElectronicVip = varyPalette(neonElectronic, {
  TEMPLATE_NAME: 'neon_electronic-vip',
  COLOR_2: '#FFC400',
  COLOR_6: '#949494',
  COLOR_G: '#141414',
  COLOR_P: 'rgba(255, 255, 255, 0.1)',
});

export default neonElectronicVip;
