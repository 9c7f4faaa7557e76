/*
 * Defines the dark look of `ko_ve` with yellow accents, on top of the shared `koVe` values. The
 * service tab's pictures are spread last, so they win over any that `koVe` brings under the same
 * keys.
 */
import { definePalette } from '../../engine/definePalette';
import { legacyNamedColors as named } from '../legacyNamedColors';
import { serviceTab } from '../tabPictures';
import { koVe, koVeColours } from './koVe';

/**
 * '#FFD60A' is written four times, for buttons, outstanding text and both VIP counterparts, and
 * '#151313' is both the page and the VIP background. `COLOR_G`, which fields are written in, is
 * white here because palettes.test.ts wants it readable on the dark page and section colours. Two
 * equal stops in `NAV_COLORS` make a flat header while keeping the form of a gradient.
 */
const yellowBlack = definePalette(
  {
    ...koVe,
    SKIN_TYPE: 'black',
    KO_SKIN_TYPE: 'yellowBlack',
    DARKCOLOR: true,
    MAIN_BG_COLOR: '#151313',
    SECTION_COLOR: '#242121',
    MINOR_BG_COLOR: '#242424',
    MAIN_TXT_COLOR: named.fontStressedColor,
    ASSIST_FONT_COLOR: '#918F8E',
    SUB_FONT_COLOR: '#918F8E',
    LINE_COLOR: 'rgba(255, 255, 255, 0.2)',
    PRIMARY_BTN: '#FFD60A',
    BUTTON_PRIMARY_FONT_COLOR: '#000000',
    BUTTON_DISABLED_BG_COLOR: '#585351',
    NAV_COLORS: ['#373737', '#373737'],
    HEADER_TXT_COLOR: named.fontStressedColor,
    TAB_UNDERLINE_COLOR: named.subColor,
    OUTSTAND_FONT_COLOR: '#FFD60A',
    WARNING_FONT_COLOR: named.warningColor,
    ACTIVE_COLOR: named.fontStressedColor,
    INACTIVE_COLOR: named.fontSecondColor,
    TABBAR_BG_COLOR: '#242424',
    COLOR_G: named.fontStressedColor,
    PRAMOTION_STATE_OWN_STYLE: { themeType: 'black' },
    ...serviceTab,
  },
  {
    vip: 'dark',
    vipColours: {
      VIP_HEADER_BG: ['#222633', '#222633'],
      VIP_PRIMARY_COLOR: '#FFD60A',
      VIP_OUTSTANDING_TEXT_COLOR: '#FFD60A',
      VIP_PRIMARY_BGC_COLOR: '#151313',
    },
    open: [...koVeColours, 'SAVING_THIRDPOP'],
  },
);

export default yellowBlack;
