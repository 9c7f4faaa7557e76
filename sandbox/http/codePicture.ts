import { randomInt } from 'node:crypto';
import { crc32, deflateSync } from 'node:zlib';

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

function chunk(type: string, data: Buffer): Buffer {
  const body = Buffer.concat([Buffer.from(type), data]);
  const size = Buffer.alloc(4);
  size.writeUInt32BE(data.length);
  const check = Buffer.alloc(4);
  check.writeUInt32BE(crc32(body));
  return Buffer.concat([size, body, check]);
}

function encodePng(pixels: Buffer): Buffer {
  const header = Buffer.alloc(13);
  header.writeUInt32BE(WIDTH, 0);
  header.writeUInt32BE(HEIGHT, 4);
  header.set([8, 2], 8);
  const rows = Array.from({ length: HEIGHT }, (_, y) => [
    Buffer.from([0]),
    pixels.subarray(y * WIDTH * 3, (y + 1) * WIDTH * 3),
  ]);
  return Buffer.concat([
    Buffer.from('\x89PNG\r\n\x1a\n', 'latin1'),
    chunk('IHDR', header),
    chunk('IDAT', deflateSync(Buffer.concat(rows.flat()))),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}

/** A picture of digits that a person reads and types, as PNG: phones show no SVG. */
export function codePicture(code: string): Buffer {
  const pixels = Buffer.alloc(WIDTH * HEIGHT * 3);
  const paint = (x: number, y: number, colour: number[]) => {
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
  return encodePng(pixels);
}
