// What lies behind the logo of the sign-in page, on whatever colours the operator has.
import { cardPaper, coin, glyph, picture, playingCard, solid, spark } from './kit.mjs';

const WIDTH = 375;
const HEIGHT = 146;

// The middle stays free for the logo.
const table = [
  cardPaper,
  playingCard([8, 98], 46, -34, 'spade', '#232a3d'),
  playingCard([26, 100], 46, -10, 'heart', '#e8324f'),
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
