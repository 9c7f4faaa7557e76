// QR codes of level M in byte mode, versions 1 to 6: up to 106 bytes, enough for any account or address.

interface Version {
  /** Blocks, and the bytes of data in each. */
  blocks: [count: number, bytes: number];
  /** Bytes in each block that mend it. */
  mending: number;
}

const VERSIONS: Version[] = [
  { blocks: [1, 16], mending: 10 },
  { blocks: [1, 28], mending: 16 },
  { blocks: [1, 44], mending: 26 },
  { blocks: [2, 32], mending: 18 },
  { blocks: [2, 43], mending: 24 },
  { blocks: [4, 27], mending: 16 },
];

const dataBytes = ({ blocks: [count, bytes] }: Version) => count * bytes;

// Powers of 2 in the field of 256 elements that the code reckons in, and their exponents.
const EXP: number[] = [];
const LOG: number[] = [];
for (let power = 0, value = 1; power < 255; power += 1) {
  EXP[power] = value;
  LOG[value] = power;
  value = value & 128 ? (value << 1) ^ 0x11d : value << 1;
}
const exp = (power: number) => EXP[power % 255] ?? 0;
const times = (one: number, other: number) => (one && other ? exp((LOG[one] ?? 0) + (LOG[other] ?? 0)) : 0);

/** What is left of the data when it is divided by the code's polynomial. */
function mendingOf(data: number[], length: number): number[] {
  let divisor = [1];
  for (let power = 0; power < length; power += 1) {
    divisor = [...divisor, 0].map((factor, at) => factor ^ times(divisor[at - 1] ?? 0, exp(power)));
  }
  const rest = [...data, ...Array<number>(length).fill(0)];
  for (let at = 0; at < data.length; at += 1) {
    const lead = rest[at] ?? 0;
    divisor.forEach((factor, offset) => {
      rest[at + offset] = (rest[at + offset] ?? 0) ^ times(factor, lead);
    });
  }
  return rest.slice(data.length);
}

const bitsOf = (value: number, length: number) =>
  Array.from({ length }, (_, at) => (value >> (length - 1 - at)) & 1);

/** The text between its marks, filled up, in blocks that take turns. */
function codewords(bytes: Buffer, version: Version): number[] {
  const room = dataBytes(version);
  const BYTE_MODE = [0, 1, 0, 0];
  const END = [0, 0, 0, 0];
  const text = [...bytes].flatMap((byte) => bitsOf(byte, 8));
  const bits = [...BYTE_MODE, ...bitsOf(bytes.length, 8), ...text, ...END];
  const data = Array.from({ length: bits.length / 8 }, (_, at) =>
    Number.parseInt(bits.slice(at * 8, at * 8 + 8).join(''), 2),
  );
  for (let at = 0; data.length < room; at += 1) data.push(at % 2 ? 17 : 236);
  const [count, size] = version.blocks;
  const blocks = Array.from({ length: count }, (_, at) => data.slice(at * size, (at + 1) * size));
  const inTurn = (parts: number[][]) =>
    (parts[0] ?? []).flatMap((_, at) => parts.map((part) => part[at] ?? 0));
  return [...inTurn(blocks), ...inTurn(blocks.map((block) => mendingOf(block, version.mending)))];
}

const MASKS: ((x: number, y: number) => boolean)[] = [
  (x, y) => (x + y) % 2 === 0,
  (_, y) => y % 2 === 0,
  (x) => x % 3 === 0,
  (x, y) => (x + y) % 3 === 0,
  (x, y) => (Math.floor(y / 2) + Math.floor(x / 3)) % 2 === 0,
  (x, y) => ((x * y) % 2) + ((x * y) % 3) === 0,
  (x, y) => (((x * y) % 2) + ((x * y) % 3)) % 2 === 0,
  (x, y) => (((x + y) % 2) + ((x * y) % 3)) % 2 === 0,
];

/** Level and mask, with the bits that mend them. Level M is 0. */
function formatBits(mask: number): number[] {
  let rest = mask << 10;
  for (let at = 14; at >= 10; at -= 1) if (rest & (1 << at)) rest ^= 0x537 << (at - 10);
  return bitsOf(((mask << 10) | rest) ^ 0x5412, 15);
}

type Grid = (boolean | undefined)[][];

/** Everything that a camera finds the code by; format bits are kept free. */
function frame(size: number): Grid {
  const grid: Grid = Array.from({ length: size }, () => Array<boolean | undefined>(size).fill(undefined));
  const paint = (x: number, y: number, dark: boolean) => {
    const row = grid[y];
    if (row && x >= 0 && x < size) row[x] = dark;
  };
  const rings = (middleX: number, middleY: number, reach: number, light: number[]) => {
    for (let y = -reach; y <= reach; y += 1) {
      for (let x = -reach; x <= reach; x += 1) {
        paint(middleX + x, middleY + y, !light.includes(Math.max(Math.abs(x), Math.abs(y))));
      }
    }
  };
  for (let at = 8; at < size - 8; at += 1) {
    paint(at, 6, at % 2 === 0);
    paint(6, at, at % 2 === 0);
  }
  if (size > 21) rings(size - 7, size - 7, 2, [1]);
  rings(3, 3, 4, [2, 4]);
  rings(size - 4, 3, 4, [2, 4]);
  rings(3, size - 4, 4, [2, 4]);
  writeFormat(grid, 0);
  return grid;
}

function writeFormat(grid: Grid, mask: number): void {
  const size = grid.length;
  const paint = (x: number, y: number, dark: boolean) => {
    const row = grid[y];
    if (row) row[x] = dark;
  };
  formatBits(mask).forEach((bit, at) => {
    const along = at < 6 ? at : at === 6 ? 7 : size - 15 + at;
    const down = at < 7 ? size - 1 - at : at < 9 ? 15 - at : 14 - at;
    paint(along, 8, bit === 1);
    paint(8, down, bit === 1);
  });
  paint(8, size - 8, true);
}

/** Lays the bits in columns of two, up and down from the right. */
function fill(grid: Grid, words: number[], mask: number): boolean[][] {
  const size = grid.length;
  const bits = words.flatMap((word) => bitsOf(word, 8));
  const drawn = grid.map((row) => [...row]);
  let next = 0;
  let up = true;
  for (let right = size - 1; right > 0; right -= 2) {
    if (right === 6) right -= 1;
    for (let step = 0; step < size; step += 1) {
      const y = up ? size - 1 - step : step;
      for (const x of [right, right - 1]) {
        const row = drawn[y];
        if (!row || row[x] !== undefined) continue;
        row[x] = (bits[next] === 1) !== MASKS[mask]?.(x, y);
        next += 1;
      }
    }
    up = !up;
  }
  writeFormat(drawn, mask);
  return drawn as boolean[][];
}

/** Long runs and large blocks of one colour confuse a camera. */
function unrest(drawn: boolean[][]): number {
  const columns = drawn.map((_, x) => drawn.map((row) => row[x]));
  let points = 0;
  for (const line of [...drawn, ...columns]) {
    const text = line.map((dark) => (dark ? 1 : 0)).join('');
    for (const [run] of text.matchAll(/0{5,}|1{5,}/g)) points += run.length - 2;
    for (const _ of text.matchAll(/(?=10111010000|00001011101)/g)) points += 40;
  }
  drawn.forEach((row, y) => {
    row.forEach((dark, x) => {
      const [right, below, across] = [row[x + 1], drawn[y + 1]?.[x], drawn[y + 1]?.[x + 1]];
      if (right === dark && below === dark && across === dark) points += 3;
    });
  });
  return points;
}

/** The rows of the code, dark ones true. Throws when the text is longer than it can hold. */
export function qrCode(text: string): boolean[][] {
  const bytes = Buffer.from(text);
  const index = VERSIONS.findIndex((version) => bytes.length + 2 <= dataBytes(version));
  const version = VERSIONS[index];
  if (!version) throw new RangeError('The text is too long for a QR code');
  const words = codewords(bytes, version);
  const grid = frame(21 + 4 * index);
  const drawn = MASKS.map((_, mask) => fill(grid, words, mask));
  return drawn.reduce((best, other) => (unrest(other) < unrest(best) ? other : best));
}
