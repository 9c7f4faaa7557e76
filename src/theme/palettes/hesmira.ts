/*
 * Defines a light palette with a blue header gradient from a set of core values, and asks for the
 * light VIP colours and one open colour besides. `hesmira-vip` is made from the result, so a
 * change here reaches that edition too.
 */
import { definePalette } from '../engine/definePalette';
import { usualTabs } from './tabPictures';

/**
 * Some colours are repeated by hand: '#0890FC' is the button, the header's deep end and the VIP
 * primary colour, and '#0079FF' the outstanding text in both arguments. Change each set together.
 */
const hesmira = definePalette(
  {
    TEMPLATE_NAME: 'hesmira',
    SKIN_TYPE: 'blue',
    DARKCOLOR: false,
    STATUSBAR: 'light-content',
    TABBAR_HEIGHT: 50,
    TABBAR_FONT_SIZE: 9,
    TABBAR_ICON_SIZE: 18,
    BUTTON_LINEAR_ANGLE: 60,
    SPORTTHEMES: 4,
    IS_UNDRAWER: true,
    MAIN_BG_COLOR: '#ffffff',
    SECTION_COLOR: '#ffffff',
    MINOR_BG_COLOR: '#F5F5F5',
    MAIN_TXT_COLOR: '#333333',
    ASSIST_FONT_COLOR: '#999999',
    SUB_FONT_COLOR: '#CCCCCC',
    LINE_COLOR: '#E6E6E6',
    PRIMARY_BTN: '#0890FC',
    BUTTON_PRIMARY_FONT_COLOR: '#ffffff',
    BUTTON_DISABLED_BG_COLOR: '#E6E6E6',
    NAV_COLORS: ['#20D4F3', '#0890FC'],
    HEADER_TXT_COLOR: '#FFFFFF',
    TAB_UNDERLINE_COLOR: '#ffffff',
    OUTSTAND_FONT_COLOR: '#0079FF',
    WARNING_FONT_COLOR: '#FF4D4D',
    ACTIVE_COLOR: '#FFFFFF',
    INACTIVE_COLOR: 'rgba(255, 255, 255, 0.6)',
    TABBAR_BG_COLOR: '#FFFFFF',
    ...usualTabs,
  },
  {
    vip: 'light',
    vipColours: {
      VIP_HEADER_BG: ['#11a5f7', '#21d4f3'],
      VIP_PRIMARY_COLOR: '#0890FC',
      VIP_OUTSTANDING_TEXT_COLOR: '#0079FF',
    },
    open: ['WITHDRAWAL_NOTICE_ICON_COLOR'],
  },
);

export default hesmira;
