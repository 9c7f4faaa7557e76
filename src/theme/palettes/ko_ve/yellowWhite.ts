/*
 * Defines the yellow look on white for `ko_ve`, on top of the shared `koVe` values. It has dark
 * text and icons where the red look has white, since its header runs from one yellow to another.
 */
import { definePalette } from '../../engine/definePalette';
import { legacyNamedColors as named } from '../legacyNamedColors';
import { serviceTab } from '../tabPictures';
import { koVe, koVeColours } from './koVe';

/**
 * Inactive tabs take the active colour at 60%: '#333333' is 51, 51, 51, hence rgba(51, 51, 51,
 * .6), so the two change together. '#FFD60A' stands for the button, the header's first stop and
 * the VIP primary colour, and '#F6BD00' for outstanding text in both arguments.
 */
const yellowWhite = definePalette(
  {
    ...koVe,
    SKIN_TYPE: 'white',
    KO_SKIN_TYPE: 'yellowWhite',
    DARKCOLOR: false,
    CUSTOMERHASHEADER: true,
    HEADERView: { darkIcon: true },
    MAIN_BG_COLOR: '#ffffff',
    SECTION_COLOR: '#FFFFFF',
    MINOR_BG_COLOR: '#F5F5F5',
    MAIN_TXT_COLOR: '#333333',
    ASSIST_FONT_COLOR: '#999999',
    SUB_FONT_COLOR: '#918F8E',
    LINE_COLOR: '#E6E6E6',
    PRIMARY_BTN: '#FFD60A',
    BUTTON_PRIMARY_FONT_COLOR: '#000000',
    BUTTON_DISABLED_BG_COLOR: '#918F8E',
    NAV_COLORS: ['#FFD60A', '#FFBB00'],
    HEADER_TXT_COLOR: '#333333',
    TAB_UNDERLINE_COLOR: '#333333',
    OUTSTAND_FONT_COLOR: '#F6BD00',
    WARNING_FONT_COLOR: named.warningColor,
    ACTIVE_COLOR: '#333333',
    INACTIVE_COLOR: 'rgba(51, 51, 51, .6)',
    TABBAR_BG_COLOR: '#FFFFFF',
    COLOR_G: '#333333',
    PRAMOTION_STATE_OWN_STYLE: { themeType: 'white' },
    ...serviceTab,
  },
  {
    vip: 'light',
    vipColours: {
      VIP_HEADER_BG: ['#222633', '#222633'],
      VIP_PRIMARY_COLOR: '#FFD60A',
      VIP_OUTSTANDING_TEXT_COLOR: '#F6BD00',
    },
    open: [...koVeColours, 'TAB_DOT_BG_COLOR', 'ELECTRONIC.navTxt', 'REBATE', 'SAVING_THIRDPOP'],
  },
);

export default yellowWhite;
