// Draws what moves on the sandbox site: the symbols of its game and the red packet. node scripts/art/drawGames.mjs
import { mkdir } from 'node:fs/promises';
import sharp from 'sharp';
import { brandDefs, emblem } from './brand.mjs';
import { coin, glyph, picture, solid, spark } from './kit.mjs';

const HOME = 'sandbox/pictures';

async function save(name, svg, quality = 80) {
  await sharp(Buffer.from(svg)).webp({ quality, alphaQuality: 80, effort: 6 }).toFile(`${HOME}/${name}.webp`);
}

/**
 * The key becomes the file name under play/, and the pair holds the glyph's name and the tone for
 * solid.
 */
const SYMBOLS = {
  seven: ['number-seven', 'red'],
  crown: ['crown', 'gold'],
  gem: ['sketch-logo', 'aqua'],
  star: ['star', 'violet'],
  anchor: ['anchor-simple', 'blue'],
  clover: ['clover', 'green'],
};

const symbol = (name, tone) =>
  picture(64, 64, solid(glyph(name), { at: [32, 31], size: 58, tone, depth: 20 }));

const whale = `<svg xmlns="http://www.w3.org/2000/svg" width="192" height="192" viewBox="0 0 100 100"><defs>${brandDefs}</defs>${emblem}</svg>`;

const WIDTH = 375;
const HEIGHT = 476;
/**
 * The packet's parts refer to these gradients by id, so every picture built from them has to carry
 * this block; the calls at the end prepend it. The gradients span the bounding box of whatever
 * they fill, which lets the same trim serve a small seal and a wide button.
 */
const shades = `<defs>
  <linearGradient id="paper" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#f5483f"/><stop offset="1" stop-color="#b8141f"/></linearGradient>
  <linearGradient id="flap" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#ff6a55"/><stop offset="1" stop-color="#dc2c2c"/></linearGradient>
  <linearGradient id="trim" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#ffeeb0"/><stop offset="1" stop-color="#f6a92a"/></linearGradient>
  <radialGradient id="shine"><stop offset="0" stop-color="#ffe9a3" stop-opacity="0.95"/><stop offset="1" stop-color="#ffc042" stop-opacity="0"/></radialGradient>
</defs>`;

/**
 * The packet is 279 wide and starts at x 48, which leaves 48 on the other side of the 375 canvas.
 * Its top edge is at y 96, and the flap, the coins and the inside are all placed against that
 * line.
 */
const body = `<rect x="48" y="96" width="279" height="352" rx="26" fill="url(#paper)"/>
  <rect x="56" y="104" width="263" height="336" rx="20" fill="none" stroke="#ffd773" stroke-opacity="0.5" stroke-width="1.5"/>
  <path d="M48 392Q118 364 187 392T327 392V422Q327 448 301 448H74Q48 448 48 422Z" fill="#8f0d18" opacity="0.55"/>`;

/** The inside that shows when the flap is up. */
const opened = `<path d="M66 100L187 20L309 100Z" fill="#a3121c"/><path d="M76 98L187 26L299 98Z" fill="#7e0b14"/>`;
/**
 * The upper corners follow the body's: from x 48 the curve reaches the top edge at 74, which is
 * the body's radius of 26. A change to either shape has to be made in both.
 */
const pocket =
  '<path d="M48 122Q48 96 74 96H301Q327 96 327 122Q258 190 187 190T48 122Z" fill="url(#flap)" stroke="url(#trim)" stroke-width="4"/>';

const seal = `<circle cx="187.5" cy="176" r="42" fill="url(#trim)"/><circle cx="187.5" cy="176" r="35" fill="none" stroke="#b3610c" stroke-opacity="0.45" stroke-width="2"/>
  ${solid(glyph('envelope-open'), { at: [187.5, 175], size: 46, tone: 'red', depth: 8 })}`;

/**
 * Each row is x, y, size and turn. Later rows are painted over earlier ones, so the largest coin,
 * last in the list, lies in front of the others.
 */
const rain = [
  [96, 74, 44, -20],
  [280, 66, 40, 24],
  [148, 34, 34, 12],
  [232, 28, 38, -14],
  [188, 66, 58, 0],
]
  .map(([x, y, size, turn]) => coin([x, y], size, { turn, tilt: 0.86 }))
  .join('');

/**
 * The order of the parts is the order of depth. In the winning picture the glow comes first, then
 * the raised flap and the coins, and the body and pocket follow, hiding whatever hangs below the
 * opening so that the coins seem to rise out of it. The losing one has the same open packet
 * without coins and a face on the pocket.
 */
const packet = {
  sealed: `${body}${pocket}${seal}${spark(78, 150, 9, '#ffe9a3', 0.8)}${spark(300, 226, 7, '#ffe9a3', 0.7)}`,
  win: `<circle cx="187" cy="110" r="170" fill="url(#shine)"/>${opened}${rain}${body}${pocket}${spark(70, 60, 13, '#fff7d6')}${spark(312, 40, 10, '#fff7d6')}${spark(330, 150, 8, '#fff7d6')}`,
  lose: `${opened}${body}${pocket}<g fill="none" stroke="#ffd773" stroke-width="5" stroke-linecap="round" opacity="0.75"><path d="M150 132Q158 124 166 132M209 132Q217 124 225 132"/><path d="M172 158Q187 150 203 158"/></g>`,
};

/**
 * The pill is inset by 1 on the 140 by 45 canvas so that its stroke is not cut off, and a radius
 * of 21.5, half its height of 43, makes the ends round. The text goes into the markup unescaped,
 * so it must not hold characters such as & or <.
 */
const button = (text) =>
  `<rect x="1" y="1" width="138" height="43" rx="21.5" fill="url(#trim)" stroke="#fff6d2" stroke-width="1.5"/><text x="70" y="29" text-anchor="middle" font-family="Noto Sans CJK SC" font-weight="700" font-size="17" fill="#8a1a10">${text}</text>`;

/**
 * This is laid out on the full packet's coordinates and shrunk by 0.21 when saved: the body's
 * edges at 48 and 327 land near 19 and 78 on the 100 wide canvas, and its foot at 448 lands near
 * 96.
 */
const icon = `${opened}${rain}${body}${pocket}${seal}`;

// These folders have to be there before the saves below, which all run at once and create none
// themselves.
await mkdir(`${HOME}/play`, { recursive: true });
await mkdir(`${HOME}/redPacket`, { recursive: true });
// The outer key is a suffix to the file name, so the English pair is saved as confirm.en and
// again.en. The inner pair is read by position: the confirming text first, the repeating one
// second.
await Promise.all([
  save('play/whale', whale),
  ...Object.entries(SYMBOLS).map(([name, [icon, tone]]) => save(`play/${name}`, symbol(icon, tone))),
  ...Object.entries(packet).map(([name, art]) =>
    save(`redPacket/${name}`, picture(WIDTH, HEIGHT, shades + art, 2)),
  ),
  save('redPacket/icon', picture(100, 100, `${shades}<g transform="translate(9 2) scale(0.21)">${icon}</g>`)),
  ...Object.entries({ '': ['确定', '再来一次'], '.en': ['OK', 'Once more'] }).flatMap(
    ([language, [confirm, again]]) => [
      save(`redPacket/confirm${language}`, picture(140, 45, shades + button(confirm))),
      save(`redPacket/again${language}`, picture(140, 45, shades + button(again))),
    ],
  ),
]);
