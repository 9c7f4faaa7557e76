/*
 * Builds a PNG from raw pixels: signature, header, one compressed data chunk and an empty end
 * chunk.
 */
import { crc32, deflateSync } from 'node:zlib';

function chunk(type: string, data: Buffer): Buffer {
  const body = Buffer.concat([Buffer.from(type), data]);
  const size = Buffer.alloc(4);
  size.writeUInt32BE(data.length);
  const check = Buffer.alloc(4);
  // The checksum covers type and data, whereas the size counts the data alone.
  check.writeUInt32BE(crc32(body));
  return Buffer.concat([size, body, check]);
}

/** A PNG of these pixels, three bytes each in colour, one in grey. Phones show no SVG. */
export function encodePng(width: number, height: number, pixels: Buffer): Buffer {
  const bytes = pixels.length / (width * height);
  const header = Buffer.alloc(13);
  header.writeUInt32BE(width, 0);
  header.writeUInt32BE(height, 4);
  // Eight bits per channel, then colour type 2 for RGB or 0 for grey; the last three bytes stay
  // zero.
  header.set([8, bytes === 3 ? 2 : 0], 8);
  // Each row starts with filter byte 0, meaning its pixels are stored unfiltered.
  const rows = Array.from({ length: height }, (_, y) => [
    Buffer.from([0]),
    pixels.subarray(y * width * bytes, (y + 1) * width * bytes),
  ]);
  return Buffer.concat([
    Buffer.from('\x89PNG\r\n\x1a\n', 'latin1'),
    chunk('IHDR', header),
    chunk('IDAT', deflateSync(Buffer.concat(rows.flat()))),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}
