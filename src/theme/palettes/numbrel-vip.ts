/*
 * Copies `numbrel` under another name; palettes.test.ts fails if anything else differs.
 */
import { varyPalette } from '../engine/varyPalette';
import numbrel from './numbrel';

const numbrelVip = varyPalette(numbrel, {
  TEMPLATE_NAME: 'numbrel-vip',
});

export default numbrelVip;
