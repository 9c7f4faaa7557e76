/*
 * Derives `renquil-vip` from `renquil`, passing just a template name and a `SKIN`.
 */
import { varyPalette } from '../engine/varyPalette';
import renquil from './renquil';

const renquilVip = varyPalette(renquil, {
  TEMPLATE_NAME: 'renquil-vip',
  SKIN: 'renquil_vip',
});

export default renquilVip;
