// Draws the pictures that the sandbox site explains its referral programme with. node scripts/art/drawReferral.mjs
import { mkdir } from 'node:fs/promises';
import sharp from 'sharp';
import { coin, disc, glyph, picture, place, solid, spark } from './kit.mjs';

const HOME = 'sandbox/pictures/referral';

/**
 * The first two shapes on a canvas are these: the gradient and the rectangle that uses it. It has
 * to come before the drawing, or it would cover it.
 */
const ground = (width, height) => `
  <linearGradient id="ground" x1="0" y1="0" x2="1" y2="1"><stop offset="0" stop-color="#e9f2ff"/><stop offset="1" stop-color="#cfe0ff"/></linearGradient>
  <rect width="${width}" height="${height}" rx="14" fill="url(#ground)"/>`;
const person = (at, size, tone) => solid(glyph('user-circle'), { at, size, tone, depth: 12 });
/**
 * Takes any number of points and joins them into one dashed line: [70, 92] and [172, 92] give the
 * path "M70 92L172 92".
 */
const way = (...points) =>
  `<path d="M${points.map((point) => point.join(' ')).join('L')}" fill="none" stroke="#8fb0e8" stroke-width="3" stroke-dasharray="5 5" stroke-linecap="round"/>`;
const gain = ([x, y], size = 20) => coin([x, y], size, { turn: 10 });

/** Somebody, whom they have brought, and whom those have brought. */
const tree = (width, top, step, rows = 3) => {
  // Rows are laid out around this x, so an odd row has somebody exactly on it and an even row
  // leaves it free.
  const middle = width / 2;
  // There is one tone for each level, so a tree with more than three rows would need more entries
  // here.
  const tones = ['gold', 'blue', 'aqua'];
  const places = Array.from({ length: rows }, (_, row) => {
    // This gives 1, 3 and 4 people for rows 0, 1 and 2.
    const count = row ? row * 2 + (row === 1 ? 1 : 0) : 1;
    // A row takes up to 82% of the width. At width 375 that is 307.5: three people stand 102.5
    // apart at 85, 187.5 and 290, and four stand 76.875 apart. A lone person has an offset of zero
    // and stands in the middle.
    return Array.from({ length: count }, (_, n) => [
      middle + (n - (count - 1) / 2) * ((width * 0.82) / Math.max(count, 3)),
      top + row * step,
    ]);
  });
  // As the first row is cut off, the index here is one behind and so already points at the row
  // above in places.
  const ways = places.slice(1).flatMap((row, above) =>
    row.map((at, n) => {
      const parents = places[above];
      // The children are shared out evenly from left to right. With four below three, n * 3 / 4
      // gives 0, 0.75, 1.5 and 2.25, so the parents are 0, 0, 1 and 2.
      return way(parents[Math.min(parents.length - 1, Math.floor((n * parents.length) / row.length))], at);
    }),
  );
  // Each level down is 12 smaller: 62, 50, 38.
  const people = places.flatMap((row, depth) => row.map((at) => person(at, 62 - depth * 12, tones[depth])));
  // The lines go first so that the figures cover their ends.
  return ways.join('') + people.join('');
};

/**
 * Three cards of 248 stand 268 apart, and the last one ends at y 802 on the 827 high canvas. The
 * cards show the same tree with one, two and three coins, counted by team.
 */
const relations = () => {
  const teams = [0, 1, 2].map(
    (team) => `<g transform="translate(0 ${team * 268})">
      <rect x="16" y="18" width="343" height="248" rx="16" fill="#fff" opacity="0.72"/>
      ${tree(375, 62, 80)}${gain([230, 50], 26)}${team ? gain([262, 60], 22) : ''}${team > 1 ? gain([292, 50], 26) : ''}
      ${spark(40, 44, 6, '#ffc042')}</g>`,
  );
  return picture(375, 827, ground(375, 827) + teams.join(''), 2);
};

const chart = (height, things) => picture(345, height, ground(345, height) + things, 2);
const badge = (at, mark) => `${solid(disc, { at, size: 26, tone: 'green', depth: 10 })}
  <g transform="${place(at, 17)}" fill="#fff">${glyph(mark, 'bold')}</g>`;

const icon = (shape, tone) =>
  picture(
    40,
    40,
    `${solid(disc, { at: [20, 19.5], size: 38, tone, depth: 8 })}<g transform="${place([20, 19.5], 22)}" fill="#fff">${glyph(shape)}</g>`,
  );

/**
 * Keys become file names. In cumulated, the four bars stand on y 190 and grow by 32 a step: 34,
 * 66, 98 and 130 high. What sits on a bar is placed from its top, a coin centred 22 above the
 * first three and the gift 32 above the last.
 */
const pictures = {
  relations: relations(),
  bonus: chart(
    280,
    `${tree(345, 62, 82)}${gain([220, 44], 30)}${gain([252, 62], 24)}${spark(52, 40, 7, '#ffc042')}`,
  ),
  reward: chart(
    185,
    `${way([70, 92], [172, 92], [276, 92])}${person([70, 92], 78, 'blue')}${solid(glyph('piggy-bank'), { at: [172, 90], size: 76, tone: 'red', depth: 14 })}
    ${coin([276, 92], 66)}${badge([96, 122], 'plus')}${badge([200, 122], 'check')}${spark(312, 48, 7, '#ffc042')}`,
  ),
  cumulated: chart(
    210,
    `${[0, 1, 2, 3]
      .map((step) => {
        const [x, high] = [32 + step * 74, 34 + step * 32];
        return `<rect x="${x}" y="${190 - high}" width="60" height="${high}" rx="8" fill="#5d97f5" opacity="${0.45 + step * 0.17}"/>
          ${step < 3 ? coin([x + 30, 168 - high], 36 + step * 5) : solid(glyph('gift'), { at: [x + 30, 158 - high], size: 60, tone: 'red', depth: 14 })}`;
      })
      .join('')}${spark(60, 40, 8, '#ffc042')}${spark(150, 26, 5, '#7db4ff')}`,
  ),
  medal: picture(
    343,
    160,
    `<linearGradient id="medal" x1="0" y1="0" x2="1" y2="1"><stop offset="0" stop-color="#123a9c"/><stop offset="1" stop-color="#5b2bc4"/></linearGradient>
    <rect width="343" height="160" rx="12" fill="url(#medal)"/><circle cx="171" cy="70" r="120" fill="#fff" opacity="0.07"/><circle cx="171" cy="70" r="76" fill="#fff" opacity="0.08"/>
    ${solid(glyph('medal'), { at: [50, 78], size: 92, tone: 'gold', depth: 14 })}${solid(glyph('trophy'), { at: [293, 78], size: 88, tone: 'gold', depth: 14 })}
    ${spark(112, 28, 6, '#ffe9a3')}${spark(236, 24, 5, '#fff')}${spark(98, 128, 4, '#fff')}`,
    2,
  ),
  chat: icon('chat-circle-dots', 'green'),
  channel: icon('megaphone', 'blue'),
  group: icon('users-three', 'violet'),
};

await mkdir(HOME, { recursive: true });
for (const [name, svg] of Object.entries(pictures)) {
  await sharp(Buffer.from(svg))
    .webp({ quality: 80, alphaQuality: 84, effort: 6 })
    .toFile(`${HOME}/${name}.webp`);
}
