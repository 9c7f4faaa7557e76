/*
 * Builds the v5 scheme `black_white` on the light base.
 */
import { v5Scheme } from './v5Scheme';

/**
 * `COLOR_R` repeats `COLOR_3` and `COLOR_S` repeats `COLOR_2`, so change them in pairs.
 */
const blackWhite = v5Scheme('light', {
  SKIN_TYPE: 'black_white',
  INFO_TYPE: 'blackWhite',
  COLOR_1: ['#29303E', '#1C1F29'],
  COLOR_2: '#1766BB',
  COLOR_3: '#036AD9',
  COLOR_D: 'rgba(23, 41, 177, 0.2)',
  COLOR_R: 'rgba(3, 106, 217, 0.15)',
  COLOR_S: 'rgba(23, 102, 187, 0.6)',
  COLOR_W: '#1C1F29',
  VIP_HEADER_BG: ['#29303e', '#29303e'],
});

export default blackWhite;
