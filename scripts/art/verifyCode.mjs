// The knob of the slider captcha, and the sign that fetches another picture.
import { glyph, picture, place } from './kit.mjs';

const SIZE = 60;

/** A tile as high as the slider's track, with room for its shadow; `fill` runs from top to bottom. */
function knob([top, bottom], edge, mark, colour) {
  const drawn = `<linearGradient id="tile" x1="0" y1="0" x2="0" y2="1">
      <stop offset="0" stop-color="${top}"/><stop offset="1" stop-color="${bottom}"/></linearGradient>
    <rect x="8" y="10" width="44" height="44" rx="9" fill="#0d1a33" opacity="0.32" filter="url(#soft)"/>
    <rect x="6.5" y="6.5" width="47" height="47" rx="9" fill="url(#tile)" stroke="${edge}" stroke-width="0.6"/>
    <g fill="${colour}" transform="${place([SIZE / 2, SIZE / 2], 25)}">${glyph(mark, 'bold')}</g>`;
  return { svg: picture(SIZE, SIZE, drawn) };
}

const blue = ['#5aadff', '#1a73e6'];
const red = ['#ff7d74', '#d9323c'];
const slate = ['#4a5468', '#333c4e'];

export const verifyCode = {
  'verifyCode/code_btn_arrow.webp': knob(['#ffffff', '#f1f5fb'], '#c6d0e0', 'arrow-right', '#1a73e6'),
  'verifyCode/code_btn_arrow_dark.webp': knob(slate, '#232a38', 'arrow-right', '#ffffff'),
  'verifyCode/code_btn_slide.webp': knob(blue, '#1a73e6', 'arrow-right', '#ffffff'),
  'verifyCode/code_btn_slide_dark.webp': knob(['#3f93fb', '#16469c'], '#16469c', 'arrow-right', '#ffffff'),
  'verifyCode/code_btn_wrong.webp': knob(red, '#d9323c', 'x', '#ffffff'),
  'verifyCode/code_btn_wrong_dark.webp': knob(['#d9424a', '#951d2b'], '#951d2b', 'x', '#ffffff'),
  'verifyCode/code_btn_refresh.webp': {
    svg: picture(
      18,
      18,
      `<g fill="#7d8496" transform="${place([9, 9], 18)}">${glyph('arrows-clockwise', 'bold')}</g>`,
    ),
    lossless: true,
  },
};
