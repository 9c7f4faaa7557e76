/*
 * Defines the red look on white for `ko_ve`, on top of the values that its looks share in `koVe`.
 * The exported palette is a copy in which one field of the sign-in group is replaced after the
 * palette has been defined.
 */
import { definePalette } from '../../engine/definePalette';
import { legacyNamedColors as named } from '../legacyNamedColors';
import { koVe, koVeColours } from './koVe';

/**
 * `koVe` is spread first so that the look's own values win. '#DD3E36' and '#D13333' each stand
 * once in the core and once in the VIP colours, and have to be changed in both places.
 */
const redWhite = definePalette(
  {
    ...koVe,
    SKIN_TYPE: 'white',
    KO_SKIN_TYPE: 'redWhite',
    DARKCOLOR: false,
    MAIN_BG_COLOR: '#ffffff',
    SECTION_COLOR: '#FFFFFF',
    MINOR_BG_COLOR: '#F5F5F5',
    MAIN_TXT_COLOR: '#333333',
    ASSIST_FONT_COLOR: '#999999',
    SUB_FONT_COLOR: '#918F8E',
    LINE_COLOR: '#E6E6E6',
    PRIMARY_BTN: '#DD3E36',
    BUTTON_PRIMARY_FONT_COLOR: '#FFFFFF',
    BUTTON_DISABLED_BG_COLOR: '#918F8E',
    NAV_COLORS: ['#E65538', '#D93535'],
    HEADER_TXT_COLOR: named.fontStressedColor,
    TAB_UNDERLINE_COLOR: '#FFFFFF',
    OUTSTAND_FONT_COLOR: '#D13333',
    WARNING_FONT_COLOR: named.warningColor,
    ACTIVE_COLOR: '#FFFFFF',
    INACTIVE_COLOR: 'rgba(255, 255, 255, .6)',
    TABBAR_BG_COLOR: '#FFFFFF',
    COLOR_G: '#333333',
    PRAMOTION_STATE_OWN_STYLE: { themeType: 'white' },
  },
  {
    vip: 'light',
    vipColours: {
      VIP_HEADER_BG: ['#222633', '#222633'],
      VIP_PRIMARY_COLOR: '#DD3E36',
      VIP_OUTSTANDING_TEXT_COLOR: '#D13333',
    },
    open: [...koVeColours, 'TAB_DOT_BG_COLOR'],
  },
);

/**
 * `SIGN` is spread again because a bare `SIGN` with one field would drop the rest of the group.
 */
export default { ...redWhite, SIGN: { ...redWhite.SIGN, no_sign_text: '' } };
