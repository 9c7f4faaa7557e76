// Draws what the sandbox site shows where money is paid in and out. node scripts/art/drawMoney.mjs
import { mkdir } from 'node:fs/promises';
import sharp from 'sharp';
import { glyph, picture, place, solid } from './kit.mjs';

const HOME = 'sandbox/pictures/deposit';

const SIZE = 44;
/**
 * The ids are the same in every picture, with different colours behind them. That works because
 * each picture is an SVG document of its own; two of these blocks in one document would clash.
 */
const shades = ([light, dark]) => `
  <linearGradient id="tile" x1="0.2" y1="0" x2="0.8" y2="1"><stop offset="0" stop-color="${light}"/><stop offset="1" stop-color="${dark}"/></linearGradient>
  <linearGradient id="shine" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#fff" stop-opacity="0.42"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></linearGradient>`;

/**
 * The sign is drawn twice: a faint dark copy centred at y 22.9, then the white one 1.1 higher at
 * 21.8, so the dark copy shows as a shadow along the lower edges. The order matters, since the
 * second covers the first.
 */
const mark = (name, size, dark) => `
  <g transform="${place([22, 22.9], size)}" fill="${dark}" opacity="0.45">${glyph(name)}</g>
  <g transform="${place([22, 21.8], size)}" fill="#fff">${glyph(name)}</g>`;

/** The sign of a bank or wallet. */
const tile = ([name, light, dark]) =>
  picture(
    SIZE,
    SIZE,
    `${shades([light, dark])}<rect x="1" y="1" width="42" height="42" rx="11.5" fill="url(#tile)"/>
    <path d="M1 12.5A11.5 11.5 0 0 1 12.500 1H31.500A11.5 11.5 0 0 1 43 12.500V15Q22 24 1 15Z" fill="url(#shine)"/>${mark(name, 29, dark)}`,
  );

/** A coin with its sign. */
const coin = ([name, light, dark]) =>
  picture(
    SIZE,
    SIZE,
    `${shades([light, dark])}<circle cx="22" cy="22.8" r="20.6" fill="${dark}"/><circle cx="22" cy="21.4" r="20.6" fill="url(#tile)"/>
    <circle cx="22" cy="21.4" r="16.8" fill="none" stroke="#fff" stroke-opacity="0.4" stroke-width="1.3"/>${mark(name, 27, dark)}`,
  );

/**
 * Here the colour is a named tone handed to solid, not a pair of hex values, so rows for this
 * function have two entries where those for tile and coin have three.
 */
const object = ([name, tone]) =>
  picture(SIZE, SIZE, solid(glyph(name), { at: [22, 20.6], size: 45, tone, depth: 18 }));

/**
 * The key becomes the file name. Each row is the glyph's name, the light colour at the top of the
 * gradient and the dark one at its foot; the dark one also tints the shadow under the sign.
 */
const signs = {
  whale_bank: ['fish-simple', '#58b0ff', '#1554c8'],
  harbour_bank: ['anchor-simple', '#4fd0c8', '#0b7d8a'],
  islands_bank: ['tree-palm', '#6fdc8c', '#0f8a50'],
  lighthouse_bank: ['lighthouse', '#ff9a7a', '#d0382f'],
  tide_bank: ['waves', '#7f9bff', '#3a3fc4'],
  coral_bank: ['flower-lotus', '#ff9dc4', '#cc3577'],
  alipay: ['wallet', '#5ab2ff', '#1766e0'],
  wechatpay: ['chats-circle', '#6fe08a', '#12a150'],
  unionpay: ['barcode', '#ff8a7a', '#c42a3c'],
  qqwallet: ['chat-teardrop-dots', '#6fd0ff', '#1b82d8'],
  jdwallet: ['shopping-bag', '#ff8a6a', '#d82a2a'],
  bdwallet: ['compass', '#7aa0ff', '#2f46d0'],
  onecodepay: ['qr-code', '#ffc25a', '#e07a10'],
  bank: ['bank', '#8ea2c8', '#4d628f'],
  other: ['dots-three-circle', '#b4c2dc', '#6d80a8'],
  'e-cny': ['device-mobile', '#ff8f80', '#c9283a'],
  velqa: ['shooting-star', '#ff9a7a', '#cf2f4a'],
  pix: ['arrows-left-right', '#5fdcc8', '#128f88'],
};

/**
 * Rows have the same layout as in signs but are drawn round. The last one uses the same glyph and
 * colours as velqa, so a change of that look has to be made in both tables.
 */
const coins = {
  USDT: ['currency-dollar', '#5fdcb0', '#128a66'],
  BTC: ['currency-btc', '#ffc25a', '#ee8a12'],
  ETH: ['currency-eth', '#a3b2f5', '#5468c8'],
  ownCoin: ['shooting-star', '#ff9a7a', '#cf2f4a'],
};

/**
 * A row is the glyph's name and a tone, the shape that object expects.
 */
const channels = {
  online: ['bank', 'blue'],
  company: ['buildings', 'aqua'],
  scan: ['qr-code', 'green'],
  ewallet: ['wallet', 'violet'],
  digiccy: ['coins', 'gold'],
  counter: ['storefront', 'bronze'],
  colcashy: ['money', 'green'],
  fast: ['lightning', 'gold'],
  agent: ['crown-simple', 'violet'],
};

/** A thumb up in the corner of what the site recommends. */
const recommend = picture(
  30,
  30,
  `${shades(['#ffb04a', '#f0502f'])}<path d="M30 11.500V25.500Q30 30 25.500 30H11.500Z" fill="url(#tile)"/>
  <g transform="${place([24.8, 24.6], 9.5)}" fill="#fff">${glyph('thumbs-up')}</g>`,
);

await mkdir(HOME, { recursive: true });
/**
 * All the tables are gathered into this one object and end up in one folder, so a key has to be
 * unique across them. A repeated key would silently replace the earlier drawing.
 */
const drawn = { recommend };
// Each table is paired with the function that understands its rows. A new table needs a matching
// pair here, or its pictures are never drawn.
for (const [draw, table] of [
  [tile, signs],
  [coin, coins],
  [object, channels],
]) {
  for (const [name, look] of Object.entries(table)) drawn[name] = draw(look);
}
// Drawing is finished by now, and only the encoding runs side by side. If one file fails the
// script ends with that error, though others may already be written.
await Promise.all(
  Object.entries(drawn).map(([name, svg]) =>
    sharp(Buffer.from(svg)).webp({ quality: 84, alphaQuality: 84, effort: 6 }).toFile(`${HOME}/${name}.webp`),
  ),
);
