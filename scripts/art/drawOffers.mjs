// Draws the pictures of the sandbox site's offers for binding a phone or a card. node scripts/art/drawOffers.mjs
import { mkdir } from 'node:fs/promises';
import sharp from 'sharp';
import { coin, dice, glyph, picture, solid, spark } from './kit.mjs';

const HOME = 'sandbox/pictures/bind';
const [WIDTH, HEIGHT] = [355, 199];

/** A thing in a shower of coins, on a stage with light behind it. */
function scene([light, middle, dark], seed, thing) {
  // All the coins of a scene share this one generator, and each takes four values in turn: height,
  // size, turn and tilt. An extra call, or a change in their order, alters the coins that follow
  // too.
  const random = dice(seed);
  const coins = Array.from({ length: 15 }, (_, place) => {
    // Fifteen coins 23.5 apart run from x 14 to 343, which spans the 355 wide picture.
    const x = 14 + place * 23.5;
    // Coins within 62 of the middle, the sixth to the tenth, would end up behind the main object.
    // For random values from 0 to 1 they stay between y 4 and 26, near the top edge, while the
    // rest spread from 16 to 134.
    const isBehind = Math.abs(x - WIDTH / 2) < 62;
    const y = (isBehind ? 4 : 16) + random() * (isBehind ? 22 : 118);
    return coin([x, y], 15 + random() * 17, { turn: random() * 60 - 30, tilt: 0.45 + random() * 0.55 });
  });
  // Eighteen rays at steps of 20 degrees close the full circle. Their length of 260 exceeds the
  // 205 or so from the centre of the light to the farthest corner, so their ends stay out of
  // sight.
  const rays = Array.from(
    { length: 18 },
    (_, ray) =>
      `<path d="M0 0L-17 -260L17 -260Z" fill="#fff" opacity="0.07" transform="rotate(${ray * 20})"/>`,
  );
  // Painting runs from back to front: wall, rays, stage, scattered coins, shadow, the object, and
  // last the three fixed coins and the sparks, which therefore overlap the object's foot.
  return picture(
    WIDTH,
    HEIGHT,
    `<linearGradient id="wall" x1="0" y1="0" x2="1" y2="1"><stop offset="0" stop-color="${light}"/><stop offset="0.5" stop-color="${middle}"/><stop offset="1" stop-color="${dark}"/></linearGradient>
    <radialGradient id="halo"><stop offset="0" stop-color="#fff" stop-opacity="0.75"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></radialGradient>
    <rect width="${WIDTH}" height="${HEIGHT}" fill="url(#wall)"/><g transform="translate(177.5 96)">${rays.join('')}<circle r="118" fill="url(#halo)"/></g>
    <ellipse cx="177.5" cy="196" rx="200" ry="34" fill="${dark}"/><ellipse cx="177.5" cy="192" rx="186" ry="27" fill="${middle}"/>
    ${coins.join('')}<ellipse cx="177.5" cy="176" rx="62" ry="8" fill="#0d1a33" opacity="0.35" filter="url(#soft)"/>${thing}
    ${coin([112, 172], 30, { turn: -14 })}${coin([246, 174], 34, { turn: 12 })}${coin([222, 182], 22, { turn: -6 })}
    ${spark(118, 44, 7, '#fff', 0.9)}${spark(247, 62, 9, '#fff', 0.95)}${spark(262, 116, 4, '#fff', 0.8)}`,
    2,
  );
}

const thing = (name, tone, at, size, turn = 0) => solid(glyph(name), { at, size, tone, turn, depth: 16 });

/**
 * The gift comes second in each sum, so it is painted over the phone or the card.
 */
const pictures = {
  phone: scene(
    ['#79b6ff', '#2e6fe6', '#16357f'],
    7,
    thing('device-mobile', 'white', [172, 98], 156, -8) + thing('gift', 'red', [210, 136], 70, 8),
  ),
  bank: scene(
    ['#ffb56b', '#ee5a36', '#8f1a34'],
    11,
    thing('credit-card', 'blue', [174, 96], 158, -9) + thing('gift', 'red', [222, 138], 68, 8),
  ),
};

await mkdir(HOME, { recursive: true });
for (const [name, svg] of Object.entries(pictures)) {
  await sharp(Buffer.from(svg)).webp({ quality: 76, effort: 6 }).toFile(`${HOME}/${name}.webp`);
}
