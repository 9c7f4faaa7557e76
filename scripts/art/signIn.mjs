// What lies behind the logo of the sign-in page, on whatever colours the operator has.
import { coin, glyph, picture, solid, spark } from './kit.mjs';

const WIDTH = 375;
const HEIGHT = 146;

/** A playing card with its suit large in the middle. */
const card = (
  [x, y],
  width,
  turn,
  suit,
  colour,
) => `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${width / 100})">
    <rect x="-47" y="-66" width="100" height="140" rx="13" fill="#0d1a33" opacity="0.28" filter="url(#soft)"/>
    <rect x="-50" y="-70" width="100" height="140" rx="13" fill="#c3cfe6"/>
    <rect x="-50" y="-72" width="100" height="139" rx="13" fill="url(#paper)"/>
    <g fill="${colour}"><g transform="translate(0 -2) scale(0.26) translate(-128 -128)">${glyph(suit)}</g>
    <g transform="translate(-34 -54) scale(0.09) translate(-128 -128)">${glyph(suit)}</g>
    <g transform="translate(34 50) rotate(180) scale(0.09) translate(-128 -128)">${glyph(suit)}</g></g></g>`;

const paper = `<linearGradient id="paper" x1="0" y1="0" x2="0.4" y2="1"><stop offset="0" stop-color="#fff"/><stop offset="1" stop-color="#dfe7f6"/></linearGradient>`;

// The middle stays free for the logo.
const table = [
  paper,
  card([8, 98], 46, -34, 'spade', '#232a3d'),
  card([26, 100], 46, -10, 'heart', '#e8324f'),
  coin([62, 146], 26, { turn: -14, tilt: 0.82 }),
  coin([14, 162], 18, { turn: 22, tilt: 0.7 }),
  solid(glyph('dice-five'), { at: [350, 92], size: 56, tone: 'red', turn: 16, depth: 26 }),
  solid(glyph('dice-three'), { at: [322, 140], size: 34, tone: 'white', turn: -14, depth: 26 }),
  coin([360, 150], 28, { turn: 18, tilt: 0.84 }),
  coin([306, 56], 16, { turn: 24, tilt: 0.7 }),
  spark(72, 58, 6, '#fff', 0.8),
  spark(96, 160, 4, '#ffe9a3', 0.9),
  spark(284, 162, 5, '#fff', 0.7),
  spark(330, 52, 4, '#ffe9a3', 0.9),
  spark(94, 76, 3, '#fff', 0.6),
].join('');

export const signIn = {
  'login/table.webp': {
    svg: picture(WIDTH, HEIGHT, `<g transform="translate(0 -44)">${table}</g>`),
    quality: 84,
  },
};
