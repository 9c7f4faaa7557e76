import { BaseColor } from '../engine/BaseColor';
import redBlack from '../schemes/redBlack';
import { rizeviColours } from './rizeviColours';
import { signStyle } from './signStyle';

const rizevi_gonderi = BaseColor.theme(redBlack).extends({
  ...rizeviColours,
  TEMPLATE_NAME: 'rizevi_gonderi',
  TEMPLATE: 'rizevi_gonderi',
  SKIN_TYPE: 'red_black',
  INFO_TYPE: undefined,
  skin: 'example',
  DARKCOLOR: true,
  PROMOTION_HIDDEN_TITLE: true,
  SIGN_STYLE: {
    ...signStyle,
    dots_text_color: '#FFFFFF',
    gift_bg_color: '#303B56',
    processBar: '#303B56',
    dot_bg_color: { achieved: '#FFB300', notAchieved: '#303B56' },
    signContent_bg_color: '#1F2B46',
    grandTotalDays_text_color: '#FFFFFF',
    dailySign_bg_color: { available: '#0FC8A3', received: '#CFF5ED', unAvailable: '#303B56' },
    dailySign_text_color: { available: '#FFFFFF', received: '#0FC8A3', unAvailable: '#FFFFFF' },
    signContentTopDecorate_bg_color: '#303B56',
    signDaysImgAvailable: { width: 36, height: 36, marginTop: 3 },
    signinImg: { width: 183, height: 102 },
  },
});

export default rizevi_gonderi;
