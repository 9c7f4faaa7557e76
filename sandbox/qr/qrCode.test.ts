/*
 * Checks the QR encoder by decoding its output with a separate reader. The reader finds the mask,
 * walks the modules in the standard's zigzag, sorts the bytes into blocks, tests the error
 * correction and extracts the text. The tests expect the same text back with every block whole,
 * and a RangeError for text that does not fit.
 */
import { qrCode } from './qrCode.ts';

/** Reads a code as a camera would, by the standard's own tables for its size. */
function read(code: boolean[][]): { text: string; isWhole: boolean } {
  const size = code.length;
  const dark = (x: number, y: number) => Number(code[y]?.[x]);
  // Column 6 is skipped because it belongs to the timing pattern. Bits 2 to 4 hold the mask
  // number, itself XORed with 101 by the standard.
  const format = [0, 1, 2, 3, 4, 5, 7].map((x) => dark(x, 8)).join('');
  const mask = (Number.parseInt(format.slice(2, 5), 2) ^ 0b101) & 7;
  const flips = [
    (x: number, y: number) => (x + y) % 2,
    (_: number, y: number) => y % 2,
    (x: number) => x % 3,
    (x: number, y: number) => (x + y) % 3,
    (x: number, y: number) => (Math.floor(y / 2) + Math.floor(x / 3)) % 2,
    (x: number, y: number) => ((x * y) % 2) + ((x * y) % 3),
    (x: number, y: number) => (((x * y) % 2) + ((x * y) % 3)) % 2,
    (x: number, y: number) => (((x + y) % 2) + ((x * y) % 3)) % 2,
  ];
  // Modules that carry no data: timing lines, the three corners with their format bits, and the
  // alignment square, which the smallest size lacks.
  const isFrame = (x: number, y: number) =>
    x === 6 ||
    y === 6 ||
    (x < 9 && (y < 9 || y >= size - 8)) ||
    (x >= size - 8 && y < 9) ||
    (size > 21 && Math.abs(x - (size - 7)) < 3 && Math.abs(y - (size - 7)) < 3);
  let bits = '';
  const rows = [...code.keys()];
  // Right-hand column of each pair, stepping over column 6. For size 21: 20, 18 and so on to 8,
  // then 5, 3, 1.
  const pairs = [...Array((size - 1) / 2).keys()].map(
    (pair) => size - 1 - 2 * pair - (size - 1 - 2 * pair <= 6 ? 1 : 0),
  );
  pairs.forEach((right, pair) => {
    for (const y of pair % 2 ? rows : [...rows].reverse()) {
      for (const x of [right, right - 1]) {
        if (!isFrame(x, y)) bits += dark(x, y) ^ Number(flips[mask]?.(x, y) === 0);
      }
    }
  });
  const words = (bits.match(/.{8}/g) ?? []).map((word) => Number.parseInt(word, 2));
  // Blocks, data and all bytes of each, by the code's version.
  const [blocks = 1, data = 0, all = 0] =
    { 21: [1, 16, 26], 25: [1, 28, 44], 29: [1, 44, 70], 33: [2, 32, 50], 41: [4, 27, 43] }[size] ?? [];
  // Bytes of the blocks are interleaved: with two blocks, the second takes bytes 1, 3, 5 and so
  // on.
  const inOrder = [...Array(blocks).keys()].map((block) =>
    [...Array(all).keys()].map((at) => words[at * blocks + block] ?? 0),
  );
  // Doubling in the code's 256-element field: 128 becomes 256, which 0x11d brings back to 29.
  const double = (value: number) => (value & 128 ? (value << 1) ^ 0x11d : value << 1);
  // Without damage, the polynomial of each block is 0 at every one of these powers of 2.
  const isWhole = inOrder.every((block) =>
    [...Array(all - data).keys()].every((power) => {
      // Horner's scheme: multiply the sum by the power of 2, then add the next byte with XOR.
      const value = block.reduce((sum, word) => {
        let product = sum;
        for (let step = 0; step < power; step += 1) product = double(product);
        return product ^ word;
      }, 0);
      return value === 0;
    }),
  );
  const stream = inOrder
    .flatMap((block) => block.slice(0, data))
    .map((word) => word.toString(2).padStart(8, '0'));
  // Skips 4 bits of mode and 8 bits of length.
  const text = stream.join('').slice(12);
  const length = Number.parseInt(stream.join('').slice(4, 12), 2);
  const bytes = (text.match(/.{8}/g) ?? []).slice(0, length).map((byte) => Number.parseInt(byte, 2));
  return { text: Buffer.from(bytes).toString(), isWhole };
}

test.each([
  'a',
  'pay401@whalisle.example',
  'TSandboxDemoAddressDoNotPay1111111',
  'x'.repeat(60),
  '鲸屿'.repeat(17),
])('a camera reads %s', (text) => {
  expect(read(qrCode(text))).toEqual({ text, isWhole: true });
});

test('a text that is too long is refused, not cut', () => {
  // The largest size read here holds 4 × 27 = 108 data bytes. The 12 header bits leave room for
  // 106, so 107 is the first length that fails.
  expect(() => qrCode('x'.repeat(107))).toThrow(RangeError);
});
