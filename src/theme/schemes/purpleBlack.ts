/*
 * Builds the v5 scheme `purple_black` on the dark base, with the inbox border.
 */
import { inboxBorder, v5Scheme } from './v5Scheme';

/**
 * `COLOR_D` and `COLOR_S` are both `COLOR_2`, at 20% and 60%; `COLOR_R` follows `COLOR_3`.
 */
const purpleBlack = v5Scheme(
  'dark',
  {
    SKIN_TYPE: 'purple_black',
    INFO_TYPE: 'purpleBlack',
    COLOR_1: ['#320153', '#5a0091'],
    COLOR_2: '#7717b1',
    COLOR_3: '#d667ff',
    COLOR_D: 'rgba(119, 23, 177, 0.2)',
    COLOR_R: 'rgba(214, 103, 255, 0.15)',
    COLOR_S: 'rgba(119, 23, 177, 0.6)',
    COLOR_W: '#8f26f7',
    VIP_HEADER_BG: ['#5a0091', '#4b007a'],
  },
  inboxBorder,
);

export default purpleBlack;
