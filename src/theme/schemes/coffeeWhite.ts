/*
 * Builds the v5 scheme `coffee_white` on the light base.
 */
import { v5Scheme } from './v5Scheme';

/**
 * `COLOR_D` and `COLOR_S` are both `COLOR_2`, at 20% and 60%; `COLOR_R` follows `COLOR_3`.
 */
const coffeeWhite = v5Scheme('light', {
  SKIN_TYPE: 'coffee_white',
  INFO_TYPE: 'coffeeWhite',
  COLOR_1: ['#9D471B', '#4A220C'],
  COLOR_2: '#8A3E17',
  COLOR_3: '#672301',
  COLOR_D: 'rgba(138, 62, 23, 0.2)',
  COLOR_R: 'rgba(103, 35, 1, 0.15)',
  COLOR_S: 'rgba(138, 62, 23, 0.6)',
  COLOR_W: '#966044',
  VIP_HEADER_BG: ['#9d471b', '#7e3915'],
});

export default coffeeWhite;
