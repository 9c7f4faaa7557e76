/*
 * Builds the v5 scheme `coffee_black` on the dark base plus `specialDarkColors`, which `warmDark`
 * adds.
 */
import { inboxBorder, v5Scheme } from './v5Scheme';

/**
 * `COLOR_R` is `COLOR_3` at 15%: #e57135 is 229, 113, 53.
 */
const coffeeBlack = v5Scheme(
  'warmDark',
  {
    SKIN_TYPE: 'coffee_black',
    INFO_TYPE: 'coffeeBlack',
    COLOR_1: ['#9D471B', '#4A220C'],
    COLOR_2: '#8a3e17',
    COLOR_3: '#e57135',
    COLOR_D: 'rgba(187, 157, 83, 0.2)',
    COLOR_R: 'rgba(229, 113, 53, 0.15)',
    COLOR_S: 'rgba(138, 62, 23, 0.6)',
    COLOR_W: '#DEBE85',
    VIP_HEADER_BG: ['#9d471b', '#7f3a16'],
  },
  inboxBorder,
);

export default coffeeBlack;
