import { BaseColor } from '../engine/BaseColor';
import blueWhite from '../schemes/blueWhite';

const mivano_vip = BaseColor.theme(blueWhite).extends({
  TEMPLATE_NAME: 'mivano-vip',
  TEMPLATE: 'mivano',
  SKIN_TYPE: 'blue_white',
  INFO_TYPE: undefined,
  skin: 'example',
  COLOR_1: ['#1CA9E0', '#31BEF5'],
  COLOR_2: '#1CA9E0',
  COLOR_3: '#31BEF5',
  COLOR_S01: '#B9E7FF',
  COLOR_S02: '#EEF9FF',
  COLOR_S03: '#F8F8F8',
  COLOR_S04: '#FFFFFF',
  COLOR_S05: 'rgba(230, 230, 230, 0.7)',
  COLOR_S06: ['#1CA9E0', '#31BEF5'],
  COLOR_S07: '#0164D2',
  COLOR_S08: '#FFB300',
  COLOR_S09: '#FFCA4D',
  HIDE_SHARING_BACK: true,
  VIP_HEADER_BG: ['#30bdf6', '#22afe9'],
});

export default mivano_vip;
