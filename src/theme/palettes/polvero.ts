/*
 * Defines the blue `polvero` palette in one `definePalette` call, with the tab bar pictures taken
 * from `usualTabs`. `polvero-vip` starts from the object exported here.
 */
import { definePalette } from '../engine/definePalette';
import { usualTabs } from './tabPictures';

/**
 * `usualTabs` is spread last, so its pictures would replace a tab icon key written above it.
 * `TABBAR_HEIGHT` is more than the bar's own size: some promotion list variants add it as a bottom
 * margin.
 */
const polvero = definePalette(
  {
    TEMPLATE_NAME: 'polvero',
    SKIN_TYPE: 'blue',
    DARKCOLOR: false,
    STATUSBAR: 'light-content',
    TABBAR_HEIGHT: 50,
    TABBAR_FONT_SIZE: 9,
    TABBAR_ICON_SIZE: 20,
    BUTTON_LINEAR_ANGLE: 90,
    MAIN_BG_COLOR: '#ffffff',
    SECTION_COLOR: '#ffffff',
    MINOR_BG_COLOR: '#F5F5F5',
    MAIN_TXT_COLOR: '#333333',
    ASSIST_FONT_COLOR: '#999999',
    SUB_FONT_COLOR: '#CCCCCC',
    LINE_COLOR: '#E6E6E6',
    PRIMARY_BTN: '#3D59AD',
    BUTTON_PRIMARY_FONT_COLOR: '#ffffff',
    BUTTON_DISABLED_BG_COLOR: '#E6E6E6',
    NAV_COLORS: ['#839EC8', '#2C4B9F'],
    HEADER_TXT_COLOR: '#FFFFFF',
    TAB_UNDERLINE_COLOR: '#ffffff',
    OUTSTAND_FONT_COLOR: '#0079FF',
    WARNING_FONT_COLOR: '#FF4D4D',
    ACTIVE_COLOR: '#FFFFFF',
    INACTIVE_COLOR: 'rgba(255, 255, 255, 0.6)',
    TABBAR_BG_COLOR: ['#3884D9', '#3CB4CE'],
    ...usualTabs,
  },
  {
    base: 'light',
    vip: 'light',
    vipColours: {
      VIP_HEADER_BG: ['#1564b9', '#10549e'],
      VIP_PRIMARY_COLOR: '#3D59AD',
      VIP_OUTSTANDING_TEXT_COLOR: '#0079FF',
    },
    open: ['WITHDRAWAL_NOTICE_ICON_COLOR'],
  },
);

export default polvero;
