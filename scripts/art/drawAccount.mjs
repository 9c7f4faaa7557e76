// Draws what the sandbox site shows while somebody signs in or up: puzzles and flags. node scripts/art/drawAccount.mjs
import { mkdir } from 'node:fs/promises';
import sharp from 'sharp';
import { gaps, PICTURE, PIECE, wordPictures } from '../../sandbox/content/puzzles.ts';
import { flags } from './flags.mjs';
import { landscape } from './landscape.mjs';

const PUZZLES = 'sandbox/pictures/captcha';
const FLAGS = 'sandbox/pictures/area';

/**
 * The outline has tabs at the top and right and notches at the bottom and left. It starts near the
 * origin, so a single translate is enough to place it in a picture.
 */
const SHAPE =
  'M2 28H30A16 16 0 1 1 58 28H88V58A16 16 0 1 1 88 86V114H58A16 16 0 1 0 30 114H2V86A16 16 0 1 0 2 58Z';

const svg = ({ width, height }, content) =>
  Buffer.from(`<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${content}</svg>`);

const save = (image, name, quality) =>
  sharp(image).webp({ quality, effort: 6 }).toFile(`${PUZZLES}/${name}.webp`);

/**
 * The hole and the piece come from the same view and the same x and y, which is what makes them
 * fit. With x 120 and y 40 the hole is drawn at (120, 40), and the piece shifts the view by (-120,
 * -40) so that this spot lands on its origin. The index, the entry's position in gaps, ties the
 * two file names together.
 */
async function slider({ scene, x, y }, index) {
  const view = landscape(scene);
  const at = `transform="translate(${x} ${y})"`;
  const hole = `<path d="${SHAPE}" ${at} fill="#000" fill-opacity="0.52" stroke="#fff" stroke-opacity="0.75" stroke-width="2"/>`;
  // The clip sits on the outer group and the shift on the inner one. On a single group the clip
  // path would move along with the view and cut out the wrong part.
  const piece = `<clipPath id="cut"><path d="${SHAPE}"/></clipPath><g clip-path="url(#cut)"><g transform="translate(${-x} ${-y})">${view}</g></g><path d="${SHAPE}" fill="none" stroke="#fff" stroke-width="3"/>`;
  await save(svg(PICTURE, view + hole), `gap-${index}`, 68);
  await save(svg({ width: PIECE, height: PIECE }, piece), `piece-${index}`, 80);
}

async function words({ scene, language, words }, index) {
  const [size, font] = language === 'zh' ? [62, 'Noto Sans CJK SC'] : [44, 'DejaVu Sans'];
  // Moving the baseline down by 0.36 of the size roughly centres a word on its point, so it turns
  // about its middle: 62 gives 22.32. Painting the stroke first keeps the thick outline from
  // eating into the white letters.
  const written = words.map(
    ([text, x, y, turn]) =>
      `<text transform="translate(${x} ${y}) rotate(${turn})" y="${size * 0.36}" text-anchor="middle" font-family="${font}" font-weight="700" font-size="${size}" fill="#fff" stroke="#123a86" stroke-width="7" stroke-linejoin="round" paint-order="stroke">${text}</text>`,
  );
  await save(svg(PICTURE, landscape(scene) + written.join('')), `words-${index}`, 68);
}

// Both folders must exist before the writes begin, as sharp's toFile does not create them.
await mkdir(PUZZLES, { recursive: true });
await mkdir(FLAGS, { recursive: true });
await Promise.all([
  ...gaps.map(slider),
  ...wordPictures.map(words),
  ...Object.entries(flags).map(([code, flag]) =>
    sharp(Buffer.from(flag)).png({ palette: true, effort: 10 }).toFile(`${FLAGS}/${code}.png`),
  ),
]);
