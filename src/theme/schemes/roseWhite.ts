/*
 * Builds the pink v5 scheme on the light base.
 */
import { v5Scheme } from './v5Scheme';

/**
 * `COLOR_D` and `COLOR_R` are tints of `COLOR_3`; `COLOR_S` is `COLOR_2` at 60%.
 */
const roseWhite = v5Scheme('light', {
  SKIN_TYPE: 'pink',
  INFO_TYPE: 'roseWhite',
  COLOR_1: ['#FF638E', '#F2205F'],
  COLOR_2: '#F86591',
  COLOR_3: '#F73870',
  COLOR_D: 'rgba(247, 56, 112, 0.2)',
  COLOR_R: 'rgba(247, 56, 112, 0.15)',
  COLOR_S: 'rgba(248, 101, 145, 0.6)',
  COLOR_W: '#FA6C95',
  VIP_HEADER_BG: ['#ff638e', '#fa4b7d'],
});

export default roseWhite;
