/*
 * Draws a code into a buffer of three bytes per pixel and hands it to `encodePng`. Paper goes
 * first, then the digits, then four wavy lines across them, since later paint covers earlier.
 */
import { randomInt } from 'node:crypto';
import { encodePng } from './png.ts';

// Five dots wide and seven high, a row per number.
const DIGITS = [
  [14, 17, 19, 21, 25, 17, 14],
  [4, 12, 4, 4, 4, 4, 14],
  [14, 17, 1, 2, 4, 8, 31],
  [31, 2, 4, 2, 1, 17, 14],
  [2, 6, 10, 18, 31, 2, 2],
  [31, 16, 30, 1, 1, 17, 14],
  [6, 8, 16, 30, 17, 17, 14],
  [31, 1, 2, 4, 8, 8, 8],
  [14, 17, 17, 14, 17, 17, 14],
  [14, 17, 17, 15, 1, 2, 12],
];
const WIDTH = 140;
const HEIGHT = 52;
const DOT = 5;
const PAPER = [236, 242, 252];
const INKS = [
  [28, 78, 160],
  [150, 46, 96],
  [30, 120, 92],
  [150, 88, 20],
];

/** A picture of digits that a person reads and types, as PNG: phones show no SVG. */
export function codePicture(code: string): Buffer {
  const pixels = Buffer.alloc(WIDTH * HEIGHT * 3);
  const paint = (x: number, y: number, colour: number[]) => {
    // Slanted digits and waves can leave the picture: a fourth digit may reach x = 8 + 99 + 4 + 24
    // + 6.4, about 141, past 139. Unchecked, it would wrap onto the next row, and an offset
    // outside the buffer would throw.
    if (x >= 0 && y >= 0 && x < WIDTH && y < HEIGHT)
      pixels.set(colour, (Math.round(y) * WIDTH + Math.floor(x)) * 3);
  };
  for (let at = 0; at < WIDTH * HEIGHT; at += 1) pixels.set(PAPER, at * 3);
  [...code].forEach((digit, index) => {
    const left = 8 + index * 33 + randomInt(5);
    const top = 5 + randomInt(9);
    const lean = (randomInt(7) - 3) / 16;
    const ink = INKS[randomInt(INKS.length)] ?? [0, 0, 0];
    for (let y = 0; y < 7 * DOT; y += 1) {
      for (let x = 0; x < 5 * DOT; x += 1) {
        const row = DIGITS[Number(digit)]?.[Math.floor(y / DOT)] ?? 0;
        // 16 is the leftmost of five bits: row 14 is 01110, so the middle three dots are inked.
        if (row & (16 >> Math.floor(x / DOT))) paint(left + x - lean * y, top + y, ink);
      }
    }
  });
  for (let line = 0; line < 4; line += 1) {
    const [from, to, ink] = [randomInt(HEIGHT), randomInt(HEIGHT), INKS[line] ?? []];
    for (let x = 0; x < WIDTH; x += 0.5) {
      const y = Math.round(from + ((to - from) * x) / WIDTH + 4 * Math.sin(x / 14));
      paint(x, y, ink);
    }
  }
  return encodePng(WIDTH, HEIGHT, pixels);
}
