/*
 * Builds the black v5 scheme on the dark base, with the inbox border.
 */
import { inboxBorder, v5Scheme } from './v5Scheme';

/**
 * `COLOR_R` is `COLOR_3` at 15%: #409cff is 64, 156, 255.
 */
const black = v5Scheme(
  'dark',
  {
    SKIN_TYPE: 'black',
    INFO_TYPE: 'black',
    COLOR_1: ['#29303e', '#1c1f29'],
    COLOR_2: '#1766bb',
    COLOR_3: '#409cff',
    COLOR_D: 'rgba(23, 41, 177, 0.2)',
    COLOR_R: 'rgba(64, 156, 255, 0.15)',
    COLOR_S: 'rgba(8, 144, 252, 0.6)',
    COLOR_W: '#262C39',
    VIP_HEADER_BG: ['#29303e', '#29303e'],
  },
  inboxBorder,
);

export default black;
