// Lays the pictures out on white and on near-black, to be looked at:
//   node scripts/art/sheet.mjs sheet.png src/images/tabBar 2
// The number is the size of a point in pixels.
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import sharp from 'sharp';

const [, , target = 'sheet.png', folder = 'src/images', point = '1'] = process.argv;
const width = 1400;
const gap = 10;

const files = readdirSync(folder, { recursive: true })
  .filter((file) => /\.(webp|png)$/.test(file))
  .sort();
let [x, y, row] = [gap, gap, 0];
const tiles = [];
for (const file of files) {
  const source = sharp(join(folder, file));
  const size = await source.metadata();
  // Files are taken to hold three pixels to a point: 1029 pixels at a point size of 2 become 686.
  // The lower limit of 1 keeps a tiny picture from being rounded to no width.
  const tile = await source
    .resize(Math.max(1, Math.round((size.width / 3) * Number(point))))
    .png()
    .toBuffer();
  const drawn = await sharp(tile).metadata();
  // A tile that would cross the right margin opens a new row below the tallest tile of the last
  // one.
  if (x + drawn.width + gap > width) [x, y, row] = [gap, y + row + gap, 0];
  tiles.push({ input: tile, left: x, top: y });
  x += drawn.width + gap;
  row = Math.max(row, drawn.height);
}
const height = y + row + gap;
/**
 * In each half the background comes before its tiles, because later entries are laid on top. The
 * second half repeats the same places, moved down by one height.
 */
const halves = ['#ffffff', '#1b1e28'].flatMap((background, half) => [
  { input: { create: { width, height, channels: 3, background } }, left: 0, top: half * height },
  ...tiles.map((tile) => ({ ...tile, top: tile.top + half * height })),
]);
await sharp({ create: { width, height: height * 2, channels: 3, background: '#888' } })
  .composite(halves)
  .png()
  .toFile(target);
console.log(`${files.length} pictures in ${target}`);
