/*
 * Builds the blue v5 scheme on the light base.
 */
import { v5Scheme } from './v5Scheme';

/**
 * The extras are a plain record here, which `v5Scheme` applies after the common colours, so the
 * font size comes later than those.
 */
const blueWhite = v5Scheme(
  'light',
  {
    SKIN_TYPE: 'blue',
    INFO_TYPE: 'blue',
    COLOR_1: ['#20d4f3', '#0890fc'],
    COLOR_2: '#0890fc',
    COLOR_3: '#0079ff',
    COLOR_D: 'rgba(64, 155, 255, 0.2)',
    COLOR_R: 'rgba(0, 121, 255, 0.15)',
    COLOR_S: 'rgba(8, 144, 252, 0.6)',
    COLOR_W: '#26BCF7',
    VIP_HEADER_BG: ['#0891fc', '#20d3f3'],
  },
  { TABBAR_FONT_SIZE: 12 },
);

export default blueWhite;
