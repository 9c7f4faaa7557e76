/*
 * Builds the v5 scheme `purple_white` on the light base.
 */
import { v5Scheme } from './v5Scheme';

/**
 * `COLOR_D` and `COLOR_R` are tints of `COLOR_3`, while `COLOR_S` is `COLOR_2` at 60%.
 */
const purpleWhite = v5Scheme('light', {
  SKIN_TYPE: 'purple_white',
  INFO_TYPE: 'purpleWhite',
  COLOR_1: ['#5A0091', '#320153'],
  COLOR_2: '#9F03D9',
  COLOR_3: '#7717B1',
  COLOR_D: 'rgba(119, 23, 177, 0.2)',
  COLOR_R: 'rgba(119, 23, 177, 0.15)',
  COLOR_S: 'rgba(159, 3, 217, 0.6)',
  COLOR_W: '#8F26F7',
  VIP_HEADER_BG: ['#5a0091', '#4b007a'],
});

export default purpleWhite;
