/*
 * Builds the v5 scheme `blue_black` on the dark base, without `inboxBorder`.
 */
import { v5Scheme } from './v5Scheme';

/**
 * `COLOR_S` is `COLOR_2` at 60%: #1766bb is 23, 102, 187.
 */
const blueBlack = v5Scheme('dark', {
  SKIN_TYPE: 'blue_black',
  INFO_TYPE: 'blueBlack',
  COLOR_1: ['#1564b9', '#0a3f79'],
  COLOR_2: '#1766bb',
  COLOR_3: '#036ad9',
  COLOR_D: 'rgba(23, 41, 177, 0.2)',
  COLOR_R: 'rgba(3, 106, 217, 0.15)',
  COLOR_S: 'rgba(23, 102, 187, 0.6)',
  COLOR_W: '#267EF7',
  VIP_HEADER_BG: ['#1564b9', '#1156a2'],
});

export default blueBlack;
