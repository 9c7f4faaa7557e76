/*
 * Builds the green v5 scheme on the warm dark base, with the inbox border.
 */
import { inboxBorder, v5Scheme } from './v5Scheme';

/**
 * `COLOR_D` is `COLOR_W` at 20%: #1EA37A is 30, 163, 122.
 */
const greenBlack = v5Scheme(
  'warmDark',
  {
    SKIN_TYPE: 'green',
    INFO_TYPE: 'greenBlack',
    COLOR_1: ['#009d67', '#00533e'],
    COLOR_2: '#14805e',
    COLOR_3: '#17bf63',
    COLOR_D: 'rgba(30, 163, 122, 0.2)',
    COLOR_R: 'rgba(23, 191, 99, 0.15)',
    COLOR_S: 'rgba(20, 128, 94, 0.6)',
    COLOR_W: '#1EA37A',
    VIP_HEADER_BG: ['#009663', '#009663'],
  },
  inboxBorder,
);

export default greenBlack;
