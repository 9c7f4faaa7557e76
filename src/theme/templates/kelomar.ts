import { changeOpacity } from '../changeOpacity';
import { BaseColor } from '../engine/BaseColor';
import redBlack from '../schemes/redBlack';
import { signStyle } from './signStyle';

const kelomar = BaseColor.theme(redBlack).extends({
  TEMPLATE_NAME: 'kelomar',
  TEMPLATE: 'kelomar',
  SKIN_TYPE: 'red_black',
  INFO_TYPE: undefined,
  skin: 'example',
  DARKCOLOR: true,
  COLOR_1: ['#1E1E1E', '#1E1E1E'],
  COLOR_2: '#AAD110',
  COLOR_3: '#AAD110',
  COLOR_5: '#FFFFFF',
  COLOR_6: '#7F8889',
  COLOR_7: '#50595B',
  COLOR_8: changeOpacity('#C2C2C2', 0.2),
  COLOR_9: '#373939',
  COLOR_10: '#262828',
  COLOR_A: '#FFC700',
  COLOR_C: '#FF4D4D',
  COLOR_D: changeOpacity('#AAD110', 0.1),
  COLOR_G: '#1D1D1D',
  COLOR_M: '#303131',
  COLOR_R: changeOpacity('#AAD110', 0.15),
  COLOR_S: changeOpacity('#AAD110', 0.6),
  COLOR_Y: changeOpacity('#AAD110', 0.8),
  COLOR_S01: '#323C3C',
  COLOR_S02: '#FFA200',
  COLOR_S03: '#FFB300',
  COLOR_S04: '#FFCA4D',
  STATUSBAR: 'light-content',
  TABBAR_HEIGHT: 65,
  TABBAR_FONT_SIZE: 12,
  VIP_HEADER_BG: ['#009462', '#009462'],
  FUND_COLOR: '#AAD110',
  DEPOSIT_CHANNEL_ACTIVE: {
    border: '#AAD110',
    background: changeOpacity('#AAD110', 0.1),
    lineColor: '#AAD110',
    fontColor: '#AAD110',
  },
  REAL_TIME_BETTING_LINE_COLOR: '#3E4E6B',
  REAL_TIME_BETTING_GREEN_COLOR: '#4CD964',
  REAL_TIME_BETTING_RED_COLOR: '#FF4D4D',
  HOMEPAGE_TEXT: '#b2babb',
  SIGN_STYLE: signStyle,
});

export default kelomar;
