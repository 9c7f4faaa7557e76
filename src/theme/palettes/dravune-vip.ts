/*
 * Renames `dravune` and recolours its VIP header; palettes.test.ts fails if any other key comes to
 * differ.
 */
import { varyPalette } from '../engine/varyPalette';
import dravune from './dravune';

const dravuneVip = varyPalette(dravune, {
  TEMPLATE_NAME: 'dravune-vip',
  VIP_HEADER_BG: ['#009563', '#009663'],
});

export default dravuneVip;
