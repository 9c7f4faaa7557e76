import { qrCode } from '../qr/qrCode.ts';
import { encodePng } from './png.ts';

const DOT = 8;
/** A camera needs four dots of paper around the code. */
const MARGIN = 4;

/** The text as a QR code, as PNG. */
export function qrPicture(text: string): Buffer {
  const code = qrCode(text);
  const side = (code.length + 2 * MARGIN) * DOT;
  const pixels = Buffer.alloc(side * side);
  for (let y = 0; y < side; y += 1) {
    const row = code[Math.floor(y / DOT) - MARGIN];
    for (let x = 0; x < side; x += 1) {
      pixels[y * side + x] = row?.[Math.floor(x / DOT) - MARGIN] ? 0 : 255;
    }
  }
  return encodePng(side, side, pixels);
}
