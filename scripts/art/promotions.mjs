// Pictures of the promotions that a member can apply for, and of what comes of it.
import { coin, disc, glyph, picture, place, solid, spark } from './kit.mjs';

/** What an offer rewards: file behind "discount_icon_", glyph, material, and a count for the first deposits. */
const offers = [
  ['transaction', 'poker-chip', 'violet'],
  ['debate', 'scales', 'aqua'],
  ['deposit', 'piggy-bank', 'gold'],
  ['register', 'user-circle-plus', 'blue'],
  ['dailyfirst', 'sun', 'gold'],
  ['firstdeposit', 'wallet', 'blue', 'number-one'],
  ['seconddeposit', 'wallet', 'green', 'number-two'],
  ['thirddeposit', 'wallet', 'violet', 'number-three'],
  ['packet', 'envelope', 'red'],
  ['other', 'gift', 'red'],
  ['exchange', 'treasure-chest', 'gold'],
];

/**
 * Skips the file name, which only the table of files needs. Rows without a fourth entry leave
 * `count` undefined and get no badge. The numeral is stroked in its own fill colour to thicken it,
 * as it is small.
 */
const offer = ([, shape, tone, count]) => `
  <ellipse cx="41" cy="68" rx="20" ry="3.6" fill="#0d1a33" opacity="0.22" filter="url(#soft)"/>
  ${solid(glyph(shape), { at: [40, 38], size: 62, tone, depth: 14 })}
  ${spark(13, 20, 4.4, '#ffc042', 0.95)}${spark(71, 59, 3.2, '#7db4ff', 0.9)}
  ${
    count
      ? `${solid(disc, { at: [62, 21], size: 27, tone: 'red', depth: 14 })}
        <g transform="${place([62, 21], 21)}" fill="#fff" stroke="#fff" stroke-width="8">${glyph(count, 'bold')}</g>`
      : ''
  }`;

const stage = (tint) => `
  <ellipse cx="95" cy="62" rx="66" ry="50" fill="${tint}" opacity="0.12"/>
  <ellipse cx="95" cy="112" rx="66" ry="11" fill="${tint}" opacity="0.18"/>
  <ellipse cx="95" cy="109" rx="34" ry="5" fill="#0d1a33" opacity="0.25" filter="url(#soft)"/>`;

/**
 * Built once and shared by both outcomes. The path has its own grid, 38 to 204 across and 24 to
 * 234 down, and `size` brings it to scale.
 */
const form = solid(
  '<path d="M52 24h104l48 48v148a14 14 0 0 1-14 14H52a14 14 0 0 1-14-14V38a14 14 0 0 1 14-14z"/>',
  { at: [90, 58], size: 96, tone: 'white', depth: 12 },
);
/**
 * Drawn in the picture's coordinates, not the form's, so these must be moved by hand if the form
 * moves.
 */
const lines =
  '<path d="M70 44h24M70 56h38M70 68h30" stroke="#9db0cf" stroke-width="4.4" stroke-linecap="round"/>';

/**
 * The seal comes after form and lines to lie over the sheet's lower right. Its middle, 122, 82, is
 * given twice, for disc and glyph, and both must agree.
 */
const outcome = (tint, tone, mark, sparks) =>
  picture(
    190,
    130,
    `${stage(tint)}${form}${lines}${solid(disc, { at: [122, 82], size: 46, tone, depth: 16 })}
    <g transform="${place([122, 82], 30)}" fill="#fff">${glyph(mark, 'bold')}</g>${sparks}`,
  );

/**
 * The white circle lies beneath the glyph and shows through any gaps near its middle, so the sign
 * reads on every background.
 */
const mark = (shape, colour) =>
  picture(
    20,
    20,
    `<circle cx="10" cy="10" r="6" fill="#fff"/><g transform="${place([10, 10], 22)}" fill="${colour}">${glyph(shape)}</g>`,
  );
/**
 * The glyph's box is a tenth larger than the picture, 16.5 for 15, so a shape that fills its box
 * would be cut at the edges.
 */
const white = (shape, size) =>
  picture(
    size,
    size,
    `<g transform="${place([size / 2, size / 2], size * 1.1)}" fill="#fff">${glyph(shape, 'bold')}</g>`,
  );

/**
 * The first entry of each offer becomes its path, such as `discount/discount_icon_packet.webp`.
 * The small flat icons are stored lossless, while the shaded pictures leave that setting out.
 */
export const promotions = {
  ...Object.fromEntries(
    offers.map((row) => [`discount/discount_icon_${row[0]}.webp`, { svg: picture(83, 83, offer(row)) }]),
  ),
  'promotion/my_signin_icon_mrrw.webp': { svg: picture(20, 20, coin([10, 9.6], 18, { depth: 20 })) },
  'discount_icon_refresh_white.webp': { svg: white('arrows-clockwise', 15), lossless: true },
  'promotion/header_icon_records.webp': { svg: white('clock-counter-clockwise', 22), lossless: true },
  'promotion/list_success.webp': { svg: mark('check-circle', '#13a167'), lossless: true },
  'promotion/list_error.webp': { svg: mark('x-circle', '#e0392f'), lossless: true },
  'promotion/icon_apply_success.webp': {
    svg: outcome(
      '#35b88a',
      'green',
      'check',
      spark(40, 36, 7, '#ffc042', 0.95) + spark(152, 40, 5, '#5fd6a5'),
    ),
  },
  'promotion/icon_apply_fail.webp': {
    svg: outcome('#8fa6cc', 'red', 'x', spark(40, 36, 5, '#8fa6cc', 0.8)),
  },
};
