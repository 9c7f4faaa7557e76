/*
 * Builds the v5 scheme `red_black` on the warm dark base, with the inbox border.
 */
import { inboxBorder, v5Scheme } from './v5Scheme';

/**
 * `COLOR_S` is `COLOR_2` at 60%: #c82721 is 200, 39, 33.
 */
const redBlack = v5Scheme(
  'warmDark',
  {
    SKIN_TYPE: 'red_black',
    INFO_TYPE: 'redBlack',
    COLOR_1: ['#d5261f', '#a0150f'],
    COLOR_2: '#c82721',
    COLOR_3: '#ff6b65',
    COLOR_D: 'rgba(221, 64, 58, 0.2)',
    COLOR_R: 'rgba(255, 107, 101, 0.15)',
    COLOR_S: 'rgba(200, 39, 33, 0.6)',
    COLOR_W: '#B9A6A6',
    VIP_HEADER_BG: ['#d5261f', '#c22019'],
  },
  inboxBorder,
);

export default redBlack;
