/*
 * Differs from `emberlo` only in its name and in white text at the header's right;
 * palettes.test.ts holds it to these two keys.
 */
import { varyPalette } from '../engine/varyPalette';
import emberlo from './emberlo';
import { legacyNamedColors as named } from './legacyNamedColors';

const emberloVip = varyPalette(emberlo, {
  TEMPLATE_NAME: 'emberlo-vip',
  HEADER_RIGHT_TXT_COLOR: named.fontStressedColor,
});

export default emberloVip;
