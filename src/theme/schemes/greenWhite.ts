/*
 * Builds the v5 scheme `green_white` on the light base.
 */
import { v5Scheme } from './v5Scheme';

/**
 * `COLOR_D` and `COLOR_R` are both `COLOR_3`, at 20% and 15%; `COLOR_S` follows `COLOR_2`.
 */
const greenWhite = v5Scheme('light', {
  SKIN_TYPE: 'green_white',
  INFO_TYPE: 'greenWhite',
  COLOR_1: ['#00BE7B', '#008259'],
  COLOR_2: '#00C786',
  COLOR_3: '#00AD75',
  COLOR_D: 'rgba(0, 173, 117, 0.2)',
  COLOR_R: 'rgba(0, 173, 117, 0.15)',
  COLOR_S: 'rgba(0, 199, 134, 0.6)',
  COLOR_W: '#33B88A',
  VIP_HEADER_BG: ['#009663', '#00a86f'],
});

export default greenWhite;
