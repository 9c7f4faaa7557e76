/*
 * Derives a palette from `lorvenk` with other weak buttons, minor text and VIP header.
 */
import { varyPalette } from '../engine/varyPalette';
import lorvenk from './lorvenk';

/**
 * `TASK` starts from lorvenk's group because changes replace a group whole; without the spread
 * only `money_font_color` would be left.
 */
const lorvenkVip = varyPalette(lorvenk, {
  TEMPLATE_NAME: 'lorvenk-vip',
  SUB_FONT_COLOR: '#CCCCCC',
  BUTTON_WEAK_BG_COLOR: '#E0F0FF',
  BUTTON_WEAK_FONT_COLOR: '#0061B5',
  WITHDRAWAL_NOTICE_ICON_COLOR: '#0088FE',
  TASK: { ...lorvenk.TASK, money_font_color: '#8A2BD6' },
  VIP_HEADER_BG: ['#4cacfd', '#4cacfd'],
});

export default lorvenkVip;
