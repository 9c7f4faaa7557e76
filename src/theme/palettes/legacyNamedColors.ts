import type { Colour, Gradient } from '../themeValues';

/** Colours that operators' palettes share by name. */
export const legacyNamedColors = {
  activeColor: '#4cd964',
  subColor: '#ffffff',
  hintColor: '#fcb308',
  warningColor: '#ff4d4d',
  modalMainColor: '#333333',
  modalVerifyFontColor: '#8CCAFB',
  bgImgColor: 'rgba(255, 255, 255, 0.3)',
  signProgressColor: ['#fc9e08', '#ff4d4d'],
  fontStressedColor: '#ffffff',
  fontSecondColor: 'rgba(255, 255, 255, 0.6)',
  fontModalColor: '#333333',
  fontModalWeakenColor: '#999999',
  fontWarnColor: '#fc9e08',
  fontDangerColor: '#ff4d4d',
  fontPassColor: '#4cd15a',
} satisfies Record<string, Colour | Gradient>;
