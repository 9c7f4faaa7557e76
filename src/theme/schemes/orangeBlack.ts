/*
 * Builds the v5 scheme `orange_black` on the warm dark base, with the inbox border.
 */
import { inboxBorder, v5Scheme } from './v5Scheme';

/**
 * `COLOR_R` is `COLOR_3` at 15%: #ff9c10 is 255, 156, 16.
 */
const orangeBlack = v5Scheme(
  'warmDark',
  {
    SKIN_TYPE: 'orange_black',
    INFO_TYPE: 'orangeBlack',
    COLOR_1: ['#ffba1a', '#ff6d00'],
    COLOR_2: '#fe7702',
    COLOR_3: '#ff9c10',
    COLOR_D: 'rgba(138, 62, 23, 0.2)',
    COLOR_R: 'rgba(255, 156, 16, 0.15)',
    COLOR_S: 'rgba(254, 119, 2, 0.6)',
    COLOR_W: '#FFAF40',
    VIP_HEADER_BG: ['#ffba1a', '#ff9e11'],
  },
  inboxBorder,
);

export default orangeBlack;
