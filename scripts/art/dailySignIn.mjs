// The panel in which a member signs in once a day: its head, the envelopes of the days, the gifts.
import { coin, disc, glyph, picture, solid, spark } from './kit.mjs';
import { calendar } from './vip.mjs';

/** Says that a reward has been taken. */
const done = (x, y, size) => `${solid(disc, { at: [x, y], size, tone: 'green', depth: 20 })}
  <path transform="translate(${x} ${y}) scale(${size / 20})" d="M-4.6 .4L-1.4 3.6L4.8-3.2" fill="none" stroke="#fff" stroke-width="2.8" stroke-linecap="round" stroke-linejoin="round"/>`;

/**
 * The front of an open envelope, with a hollow upper edge. It has to be painted after the coins,
 * so that they seem to stick out of it. Middle and size match the envelope in `closed`, and `won`
 * reuses it at 2.38 times the size.
 */
const pocket = (tone) =>
  solid('<path d="M34 112C76 142 180 142 222 112V212a28 28 0 0 1-28 28H62a28 28 0 0 1-28-28z"/>', {
    at: [21, 24],
    size: 50,
    tone,
    depth: 10,
  });

/**
 * Lies over the tip of the flap, which ends at y 24, and is therefore the last thing in `closed`.
 * `tone` colours the disc and `mark` the star; both are materials.
 */
const seal = (tone, mark) => `${solid(disc, { at: [21, 24.5], size: 17, tone, depth: 24 })}
  ${solid(glyph('star'), { at: [21, 24.3], size: 11, tone: mark, depth: 0, gloss: false })}`;

/** An envelope of 42 × 50 points; `paper`, `trim` and `star` are materials. */
const closed = (paper, trim, star) => `
  ${solid('<rect x="34" y="16" width="188" height="224" rx="28"/>', { at: [21, 24], size: 50, tone: paper, depth: 10 })}
  <path d="M2.7 12.5V8a5.5 5.5 0 0 1 5.5-5.5H33.9A5.5 5.5 0 0 1 39.4 8V12.5C35 20.5 28 24 21 24S7 20.5 2.7 12.5z" fill="#3d0512" opacity="0.28" transform="translate(0 1.3)"/>
  ${solid('<path d="M34 68V44a28 28 0 0 1 28-28H194a28 28 0 0 1 28 28V68C200 108 164 126 128 126S56 108 34 68z"/>', { at: [21, 24], size: 50, tone: paper, depth: 0 })}
  <path d="M2.7 12.6C7 20.5 14 24 21 24S35 20.5 39.4 12.6" fill="none" stroke="#ffe9a3" stroke-width="1" opacity="0.9"/>${seal(trim, star)}`;

/**
 * Painted from back to front: raised flap, coins, pocket, tick. `paper` is a material for `solid`,
 * whereas `shade` goes straight into a fill and has to be a colour.
 */
const opened = (paper, shade) => `
  <path d="M3.5 22L18.5 3.2a3.4 3.4 0 0 1 5 0L38.5 22V34H3.5z" fill="${shade}"/>
  ${coin([14.5, 17], 17, { turn: -12 })}${coin([27.5, 16], 17, { turn: 12 })}${coin([21, 20.5], 19)}${pocket(paper)}${done(33.5, 41.5, 14)}`;

/**
 * The frame is added only here, since the head uses the bare markup of `closed` inside a larger
 * picture, where it is moved and turned.
 */
const envelope = (body) => ({ svg: picture(42, 50, body) });

/**
 * Both loops first, then the knot over the place where they meet. The bow has its own middle and
 * size, (30, 9.5) and 36, unlike box and lid, so it doesn't follow when those are moved.
 */
const bow = (tone) => `
  ${solid('<path d="M122 130C84 142 26 138 24 102C22 66 84 74 122 120z"/><path d="M134 130C172 142 230 138 232 102C234 66 172 74 134 120z"/>', { at: [30, 9.5], size: 36, tone, depth: 14 })}
  ${solid('<rect x="100" y="94" width="56" height="50" rx="18"/>', { at: [30, 9.5], size: 36, tone, depth: 12 })}`;

/**
 * The ribbon has to come after the box it runs over. The box reaches up to 100 on its grid while
 * the lid ends at 120, so a closed gift shows no gap as long as the lid is painted later.
 */
const box = (tone, ribbon) => `
  ${solid('<rect x="34" y="100" width="188" height="136" rx="20"/>', { at: [30, 28], size: 60, tone, depth: 12 })}
  ${solid('<rect x="108" y="100" width="40" height="136"/>', { at: [30, 28], size: 60, tone: ribbon, depth: 0, gloss: false })}`;
/**
 * Wider than the box by 14 on either side, with a ribbon of 44 over one of 40, so that it seems to
 * reach around it. It is kept apart from the box because an emptied gift shows it tilted in the
 * air.
 */
const lid = (tone, ribbon) => `
  ${solid('<rect x="20" y="66" width="216" height="54" rx="18"/>', { at: [30, 28], size: 60, tone, depth: 12 })}
  ${solid('<rect x="106" y="66" width="44" height="54"/>', { at: [30, 28], size: 60, tone: ribbon, depth: 0, gloss: false })}`;

/** A gift of 60 points; the later ones have `extras` in front of them. */
const gift = (tone, ribbon, extras) => ({
  svg: picture(60, 60, box(tone, ribbon) + lid(tone, ribbon) + bow(ribbon) + extras),
});
/**
 * The lid comes before the coins and the box after them, which hides the coins' lower parts
 * inside. The lid's transforms work from right to left: its point (30, 22) goes to the origin, is
 * shrunk to 0.52 and turned by 30 degrees there, and then lands at (43.5, 10.5). Extras and tick
 * are added last to stay in front.
 */
const emptied = (tone, ribbon, extras) => ({
  svg: picture(
    60,
    60,
    `<radialGradient id="glow"><stop offset="0" stop-color="#fff0b8" stop-opacity="0.95"/><stop offset="1" stop-color="#ffc042" stop-opacity="0"/></radialGradient>
    <ellipse cx="30" cy="21" rx="27" ry="19" fill="url(#glow)"/>
    <g transform="translate(43.5 10.5) rotate(30) scale(0.52) translate(-30 -22)">${lid(tone, ribbon)}</g>
    ${coin([19, 22], 14, { turn: -14 })}${coin([41, 22], 14, { turn: 16 })}${coin([30, 18], 16)}${coin([25, 23], 14)}${coin([35.5, 23], 14)}${spark(13, 12, 3.5, '#ffc042')}${spark(24, 5, 2.6, '#ffd97a')}
    ${box(tone, ribbon)}${extras}${done(48, 49, 17)}`,
  ),
});

/**
 * Placed at the lower left, so that it leaves the tick of an emptied gift at (48, 49) uncovered.
 */
const few = coin([10, 50], 14, { turn: -10 });
/**
 * The second coin is painted over the first, which stands a little higher and further left.
 */
const many = `${coin([9, 46], 13, { turn: -14 })}${coin([17, 52], 14, { turn: 8 })}`;
/**
 * The key is the number in the file names, the list the arguments of both `gift` and `emptied`:
 * material of the box, material of the ribbon, extras. The extras have to be a string even if
 * there are none, since they are joined with + and a missing item would put the word "undefined"
 * into the markup.
 */
const gifts = { 10: ['blue', 'white', ''], 30: ['violet', 'gold', few], 60: ['red', 'gold', many] };

/** The head's upper edge is free, so that calendar and coins stand above the panel. Its lower half is for two lines of text. */
const head = ([light, middle, dark], ray) => ({
  svg: picture(
    320,
    160,
    `<linearGradient id="wall" x1="0" y1="0" x2="0.4" y2="1"><stop offset="0" stop-color="${light}"/><stop offset="0.5" stop-color="${middle}"/><stop offset="1" stop-color="${dark}"/></linearGradient>
    <radialGradient id="lamp"><stop offset="0" stop-color="#fff" stop-opacity="0.4"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></radialGradient>
    <clipPath id="panel"><path d="M0 160V54a10 10 0 0 1 10-10H310a10 10 0 0 1 10 10V160z"/></clipPath>
    <g clip-path="url(#panel)"><rect y="44" width="320" height="116" fill="url(#wall)"/>
      ${Array.from({ length: 14 }, (_, n) => `<path d="M160 62L138-160H182Z" fill="${ray}" opacity="0.1" transform="rotate(${(n * 360) / 14} 160 62)"/>`).join('')}
      <circle cx="160" cy="50" r="70" fill="url(#lamp)"/>
      <g fill="#fff" opacity="0.09"><circle cx="14" cy="150" r="44"/><circle cx="306" cy="152" r="52"/><circle cx="306" cy="152" r="32"/></g></g>
    <ellipse cx="160" cy="86" rx="42" ry="4" fill="#3d0512" opacity="0.35" filter="url(#soft)"/>
    <g transform="translate(84 44) rotate(-14) scale(0.92)"><g transform="translate(-21 -24)">${closed('red', 'gold', 'red')}</g></g>
    <g transform="translate(236 46) rotate(13) scale(0.92)"><g transform="translate(-30 -28)">${box('violet', 'gold')}${lid('violet', 'gold')}${bow('gold')}</g></g>
    <g transform="translate(120 4) scale(1.96)">${calendar('red', '<path d="M12.5 23.5L18 29L28.5 18" fill="none" stroke="#13a167" stroke-width="4.4" stroke-linecap="round" stroke-linejoin="round"/>')}</g>
    ${coin([117, 76], 21, { turn: -16, tilt: 0.86 })}${coin([205, 74], 24, { turn: 14, tilt: 0.9 })}${coin([34, 62], 17, { turn: 24, tilt: 0.75 })}${coin([286, 66], 15, { turn: -20, tilt: 0.75 })}
    ${spark(56, 78, 5, '#fff', 0.9)}${spark(270, 88, 4, '#fff', 0.9)}${spark(120, 18, 5, '#ffd97a')}${spark(214, 20, 4, '#ffd97a')}${spark(18, 96, 3.5, '#ffe9a3', 0.9)}${spark(304, 98, 3.5, '#ffe9a3', 0.9)}`,
  ),
  quality: 78,
});

/** A big open envelope with coins springing out of it. */
const won = `
  <radialGradient id="glow"><stop offset="0" stop-color="#ffd45c" stop-opacity="0.55"/><stop offset="1" stop-color="#ffc042" stop-opacity="0"/></radialGradient>
  <ellipse cx="95" cy="62" rx="92" ry="62" fill="url(#glow)"/><ellipse cx="95" cy="121" rx="44" ry="5" fill="#0d1a33" opacity="0.3" filter="url(#soft)"/>
  <g transform="translate(45 8) scale(2.38)"><path d="M3.5 22L18.5 3.2a3.4 3.4 0 0 1 5 0L38.5 22V34H3.5z" fill="#8f1428"/></g>
  ${coin([70, 44], 30, { turn: -20 })}${coin([120, 42], 30, { turn: 18 })}${coin([95, 30], 34)}${coin([82, 58], 30, { turn: -8 })}${coin([110, 58], 30, { turn: 10 })}
  <g transform="translate(45 8) scale(2.38)">${pocket('red')}</g>${solid(glyph('star'), { at: [95, 96], size: 34, tone: 'gold', depth: 14 })}
  ${coin([30, 40], 20, { turn: -24, tilt: 0.75 })}${coin([160, 34], 22, { turn: 26, tilt: 0.75 })}${coin([24, 92], 16, { turn: 18, tilt: 0.7 })}${coin([168, 88], 17, { turn: -16, tilt: 0.7 })}
  ${spark(48, 20, 6, '#ffc042')}${spark(142, 14, 5, '#ffc042')}${spark(16, 64, 4, '#f5564f')}${spark(176, 60, 4.5, '#3f93fb')}${spark(40, 112, 3.5, '#3f93fb')}${spark(150, 112, 3.5, '#f5564f')}`;

/**
 * The pictures by path. The envelope of the seventh day is the usual one with paper and trim
 * exchanged: gold paper, red seal, gold star. Its opened form needs a darker gold for the back
 * flap, as this can't be derived from the material's name. Every row of `gifts` adds two files,
 * such as `gift_10.webp` and `gift_10_received.webp`, drawn from the same arguments so that both
 * show the same gift. The heads also carry a `quality` next to their `svg`, which the other
 * entries don't have, so whoever reads this table has to do without it.
 */
export const dailySignIn = {
  'sign/header.webp': head(['#ef5a42', '#cf2938', '#a5163a'], '#ffe9a3'),
  'sign/header_light.webp': head(['#fff0c0', '#ffd368', '#ffb53a'], '#ffffff'),
  'sign/envelope.webp': envelope(closed('red', 'gold', 'red')),
  'sign/envelope_received.webp': envelope(opened('red', '#8f1428')),
  'sign/envelope_seventh.webp': envelope(closed('gold', 'red', 'gold')),
  'sign/envelope_seventh_received.webp': envelope(opened('gold', '#a55a0a')),
  ...Object.fromEntries(
    Object.entries(gifts).flatMap(([days, look]) => [
      [`sign/gift_${days}.webp`, gift(...look)],
      [`sign/gift_${days}_received.webp`, emptied(...look)],
    ]),
  ),
  'sign/success.webp': { svg: picture(190, 130, won) },
};
