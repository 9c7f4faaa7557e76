import { BaseColor } from '../engine/BaseColor';
import redBlack from '../schemes/redBlack';
import { rizeviColours } from './rizeviColours';
import { signStyle } from './signStyle';

const rizevi_vip = BaseColor.theme(redBlack).extends({
  ...rizeviColours,
  TEMPLATE_NAME: 'rizevi-vip',
  TEMPLATE: 'rizevi',
  SKIN_TYPE: 'red_black',
  INFO_TYPE: undefined,
  skin: 'example',
  DARKCOLOR: true,
  STATUSBAR: 'light-content',
  TABBAR_HEIGHT: 55,
  TABBAR_FONT_SIZE: 12,
  HIDE_SHARING_BACK: true,
  PROMOTE_BAR_BTN_TEXT: '#606474',
  SIGN_STYLE: signStyle,
});

export default rizevi_vip;
