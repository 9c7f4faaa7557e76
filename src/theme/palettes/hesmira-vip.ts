/*
 * Takes over `hesmira` without its withdrawal notice colour, so that screens fall back to the
 * default there.
 */
import { varyPalette } from '../engine/varyPalette';
import hesmira from './hesmira';

const hesmiraVip = varyPalette(
  hesmira,
  {
    TEMPLATE_NAME: 'hesmira-vip',
  },
  { without: ['WITHDRAWAL_NOTICE_ICON_COLOR'] },
);

export default hesmiraVip;
