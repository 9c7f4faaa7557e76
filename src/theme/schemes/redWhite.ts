/*
 * Builds the red v5 scheme on the light base.
 */
import { v5Scheme } from './v5Scheme';

/**
 * `COLOR_D` and `COLOR_S` are tints of `COLOR_2`; `COLOR_R` is `COLOR_3` at 15%.
 */
const redWhite = v5Scheme('light', {
  SKIN_TYPE: 'red',
  INFO_TYPE: 'redWhite',
  COLOR_1: ['#FF4D4D', '#DF2620'],
  COLOR_2: '#F5413F',
  COLOR_3: '#EF1912',
  COLOR_D: 'rgba(245, 65, 63, 0.2)',
  COLOR_R: 'rgba(239, 25, 18, 0.15)',
  COLOR_S: 'rgba(245, 65, 63, 0.6)',
  COLOR_W: '#F46261',
  VIP_HEADER_BG: ['#ff4d4d', '#f33e3c'],
});

export default redWhite;
