/*
 * Defines a light palette with a blue header from a set of core values, and asks for the light VIP
 * colours and four open ones, two of them fields of `DEPOSIT_CHANNEL`. `paludor-vip` is made from
 * the result and takes over whatever changes here.
 */
import { definePalette } from '../engine/definePalette';
import { usualTabs } from './tabPictures';

/**
 * '#00A4E9' is written four times, for buttons, outstanding text and both VIP counterparts, and
 * nothing keeps these in step. The tab bar has larger text and icons than `tabBarDefaults`, 12 and
 * 22 against 9 and 18, in the same height of 50, so there is less room to spare.
 */
const paludor = definePalette(
  {
    TEMPLATE_NAME: 'paludor',
    SKIN_TYPE: 'paludor',
    DARKCOLOR: false,
    STATUSBAR: 'light-content',
    TABBAR_HEIGHT: 50,
    TABBAR_FONT_SIZE: 12,
    TABBAR_ICON_SIZE: 22,
    BUTTON_LINEAR_ANGLE: 60,
    NEWBUBBLETHEMES: 11,
    MAIN_BG_COLOR: '#ffffff',
    SECTION_COLOR: '#ffffff',
    MINOR_BG_COLOR: '#F5F5F5',
    MAIN_TXT_COLOR: '#333333',
    ASSIST_FONT_COLOR: '#999999',
    SUB_FONT_COLOR: '#606474',
    LINE_COLOR: '#E6E6E6',
    PRIMARY_BTN: '#00A4E9',
    BUTTON_PRIMARY_FONT_COLOR: '#ffffff',
    BUTTON_DISABLED_BG_COLOR: '#E6E6E6',
    NAV_COLORS: ['#00A1E6', '#23BDFF'],
    HEADER_TXT_COLOR: '#FFFFFF',
    TAB_UNDERLINE_COLOR: '#ffffff',
    OUTSTAND_FONT_COLOR: '#00A4E9',
    WARNING_FONT_COLOR: '#FF4D4D',
    ACTIVE_COLOR: '#FFFFFF',
    INACTIVE_COLOR: '#ffffff',
    TABBAR_BG_COLOR: 'rgba(255, 255, 255, 1)',
    ...usualTabs,
  },
  {
    vip: 'light',
    vipColours: {
      VIP_HEADER_BG: ['#0891fc', '#20d3f3'],
      VIP_PRIMARY_COLOR: '#00A4E9',
      VIP_OUTSTANDING_TEXT_COLOR: '#00A4E9',
    },
    open: [
      'WITHDRAWAL_NOTICE_ICON_COLOR',
      'DRAWER_BALANCE_COLOR',
      'DEPOSIT_CHANNEL.deposit_method_color',
      'DEPOSIT_CHANNEL.quickSelectMoney',
    ],
  },
);

export default paludor;
