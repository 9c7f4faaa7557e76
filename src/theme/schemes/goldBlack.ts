/*
 * Builds the golden v5 scheme on the warm dark base, with the inbox border.
 */
import { inboxBorder, v5Scheme } from './v5Scheme';

/**
 * `COLOR_S` is `COLOR_2` at 60%: #d2a556 is 210, 165, 86.
 */
const goldBlack = v5Scheme(
  'warmDark',
  {
    SKIN_TYPE: 'golden',
    INFO_TYPE: 'goldBlack',
    COLOR_1: ['#d9b980', '#d2a454'],
    COLOR_2: '#d2a556',
    COLOR_3: '#eca643',
    COLOR_D: 'rgba(187, 157, 83, 0.2)',
    COLOR_R: 'rgba(236, 166, 67, 0.15)',
    COLOR_S: 'rgba(210, 165, 86, 0.6)',
    COLOR_W: '#DEBE85',
    VIP_HEADER_BG: ['#d9b980', '#d7b170'],
  },
  inboxBorder,
);

export default goldBlack;
