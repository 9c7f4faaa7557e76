import { BaseColor } from '../engine/BaseColor';
import roseWhite from '../schemes/roseWhite';

const example = BaseColor.theme(roseWhite).extends({
  TEMPLATE_NAME: 'example',
  TEMPLATE: 'example',
  SKIN_TYPE: 'black_white',
  INFO_TYPE: undefined,
  skin: 'example',
});

export default example;
