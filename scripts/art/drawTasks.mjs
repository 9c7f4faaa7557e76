// Draws the pictures of the sandbox site's tasks. node scripts/art/drawTasks.mjs
import { mkdir } from 'node:fs/promises';
import sharp from 'sharp';
import { coin, glyph, picture, solid, spark } from './kit.mjs';
import { calendar } from './vip.mjs';

/**
 * Relative to the folder the script is started in, as is the glyph folder in kit.mjs, so it has to
 * run from the project's root.
 */
const HOME = 'sandbox/pictures/task';
/**
 * In points, so 249 pixels a side at three per point. `tile` repeats the 83 and its half 41.5 as
 * literals; change them together.
 */
const SIZE = 83;

/** Things on a tile with some light behind them. */
const tile = ([light, dark], things) =>
  picture(
    SIZE,
    SIZE,
    `<linearGradient id="tile" x1="0.2" y1="0" x2="0.8" y2="1"><stop offset="0" stop-color="${light}"/><stop offset="1" stop-color="${dark}"/></linearGradient>
    <radialGradient id="halo"><stop offset="0" stop-color="#fff" stop-opacity="0.55"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></radialGradient>
    <rect width="83" height="83" rx="16" fill="url(#tile)"/><circle cx="41.5" cy="41" r="40" fill="url(#halo)"/>
    ${things}${spark(15, 18, 3.4, '#fff', 0.9)}${spark(69, 25, 2.6, '#fff', 0.8)}`,
  );

const thing = (name, tone, at, size, turn = 0) => solid(glyph(name), { at, size, tone, turn, depth: 14 });

/**
 * Each key becomes a file name. Glyphs are read from disk while this table is built, so a wrong
 * glyph name stops the run before anything is written.
 */
const pictures = {
  deposits: tile(
    ['#6fb4ff', '#1c4fd0'],
    `${thing('piggy-bank', 'red', [41, 45], 62)}${coin([55, 17], 17, { turn: 12 })}`,
  ),
  week: tile(
    ['#7fe3c4', '#0c8f7c'],
    `<g transform="translate(17 15) scale(1.15)">${calendar('blue', '')}</g>${coin([41, 50], 25)}${coin([61, 62], 20, { turn: 14 })}`,
  ),
  bets: tile(
    ['#c79bff', '#5b2bc4'],
    `${thing('poker-chip', 'red', [50, 34], 46, 12)}${thing('dice-five', 'white', [32, 50], 46, -12)}`,
  ),
  giveaway: tile(
    ['#ffc27a', '#f0641e'],
    `${thing('gift', 'red', [41, 43], 60)}${coin([17, 63], 18, { turn: -14 })}${coin([66, 64], 21, { turn: 14 })}`,
  ),
  coin: picture(SIZE / 4, SIZE / 4, coin([SIZE / 8, SIZE / 8], SIZE / 4.6)),
};

await mkdir(HOME, { recursive: true });
for (const [name, svg] of Object.entries(pictures)) {
  // sharp takes a string for a file path, so the SVG text has to go in as a buffer.
  await sharp(Buffer.from(svg))
    .webp({ quality: 84, alphaQuality: 84, effort: 6 })
    .toFile(`${HOME}/${name}.webp`);
}
