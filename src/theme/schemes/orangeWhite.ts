/*
 * Builds the v5 scheme `orange_white` on the light base.
 */
import { v5Scheme } from './v5Scheme';

/**
 * `COLOR_D`, `COLOR_R` and `COLOR_S` are all tints of `COLOR_3`, 254, 119, 2.
 */
const orangeWhite = v5Scheme('light', {
  SKIN_TYPE: 'orange_white',
  INFO_TYPE: 'orangeWhite',
  COLOR_1: ['#FFBA1A', '#FF6D00'],
  COLOR_2: '#F98725',
  COLOR_3: '#FE7702',
  COLOR_D: 'rgba(254, 119, 2, 0.2)',
  COLOR_R: 'rgba(254, 119, 2, 0.15)',
  COLOR_S: 'rgba(254, 119, 2, 0.6)',
  COLOR_W: '#FFAF40',
  VIP_HEADER_BG: ['#ffba1a', '#ff9e11'],
});

export default orangeWhite;
