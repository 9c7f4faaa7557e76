// The lobby's and the running game's own pictures, besides the categories.
import { coin, cross, dice, disc, glyph, padBody, picture, place, solid, spark } from './kit.mjs';

/**
 * The corner radius is 15% of the side, so 120 gives 18. The gradient's id is fixed, which allows
 * one tile colouring per picture.
 */
const tile = (size, light, dark) => `
  <linearGradient id="tile" x1="0.1" y1="0" x2="0.8" y2="1"><stop offset="0" stop-color="${light}"/><stop offset="1" stop-color="${dark}"/></linearGradient>
  <rect width="${size}" height="${size}" rx="${size * 0.15}" fill="url(#tile)"/>`;

/**
 * Offsets on the controller's grid of 256, forming a diamond. `pad` lifts them by 16 and then
 * shrinks them by 0.78 across and 0.9 down, so the gold one ends at 54.6, -37.8 before scaling to
 * size.
 */
const buttons = [
  [70, -26, 'gold'],
  [44, 0, 'green'],
  [96, 0, 'red'],
  [70, 26, 'aqua'],
];

/** A game controller with its middle at `at`. */
const pad = ([x, y], size, { tone = 'blue', turn = -8, depth = 16 } = {}) => {
  // Turns grid units into picture units: at size 94 the cross, 52 left of the middle, lands about
  // 19 left of it.
  const part = size / 256;
  // The group does the moving and turning, so the body sits at 0, 0 and the cross and buttons are
  // placed relative to it. They turn with the body, and being drawn after it they lie on top.
  return `<g transform="translate(${x} ${y}) rotate(${turn})">${solid(padBody, { at: [0, 0], size, tone, depth })}
    ${solid(cross, { at: [-52 * part, -16 * part], size: size * 0.21, tone: 'white', depth: 26 })}
    ${buttons.map(([left, top, colour]) => solid(disc, { at: [left * part * 0.78, (top - 16) * part * 0.9], size: size * 0.085, tone: colour, depth: 30 })).join('')}</g>`;
};

/** Stands in for a game's cover: the controller is only pressed into the tile. */
const missing = (light, dark, pressed, edge) => ({
  svg: picture(
    78,
    78,
    `${tile(78, light, dark)}
    <g transform="rotate(-8 39 39)"><g fill="${edge}" transform="${place([39, 40.2], 50)}">${padBody}</g><g fill="${pressed}" transform="${place([39, 39], 50)}">${padBody}</g>
      <g fill="${dark}"><g transform="${place([29, 36], 10)}">${cross}</g><circle cx="49.5" cy="31.5" r="2"/><circle cx="45.5" cy="35.5" r="2"/><circle cx="53.5" cy="35.5" r="2"/><circle cx="49.5" cy="39.5" r="2"/></g></g>
    ${spark(62, 17, 4, pressed)}${spark(15, 60, 3, pressed)}`,
  ),
});

/** A tab that rises out of the bottom edge of the screen. */
const footer = (mark) => ({
  svg: picture(
    79.5,
    44.5,
    `<linearGradient id="face" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#6dbbff"/><stop offset="0.5" stop-color="#2f86f3"/><stop offset="1" stop-color="#1a5fd0"/></linearGradient>
    <path d="M2 46C11 46 11 35 14.5 27C19 15 28 9 40 9S61 15 65.5 27C69 35 69 46 78 46Z" fill="#0d1a33" opacity="0.4" filter="url(#soft)"/>
    <path d="M1 46C10.5 46 10.5 34 14 25C18.5 12 27.5 5.5 39.75 5.5S61 12 65.5 25C69 34 69 46 78.5 46Z" fill="url(#face)"/>
    <path d="M16.8 22.5C21 12 29 6.9 39.75 6.9S58.5 12 62.7 22.5" fill="none" stroke="#fff" stroke-width="1.2" stroke-linecap="round" opacity="0.7"/>${mark}`,
  ),
});
/**
 * Round caps reach 1.5 beyond the end points. The path for the picture of 18 by 10 therefore
 * starts at 2.5 and ends at 15.5, leaving 1 free at either side.
 */
const chevron = (path) =>
  `<path d="${path}" fill="none" stroke="#fff" stroke-width="3" stroke-linecap="round" stroke-linejoin="round"/>`;

/** The icon of a provider that has none. */
const provider = `${tile(40, '#7fc0ff', '#2467dd')}
  <path d="M0 6A6 6 0 0 1 6 0H34A6 6 0 0 1 40 6V13Q20 21 0 13Z" fill="#fff" opacity="0.18"/>${pad([20, 20.5], 31, { tone: 'white', depth: 18 })}`;

/**
 * Painted from back to front. The twelve rays, 30 degrees apart, reach 120 from the middle and so
 * pass the corners; the clip cuts them off at radius 18, which has to match the tile's 120 * 0.15.
 * The lamp shares that clip, while coins, gem and dice are drawn outside it.
 */
const ownGame = `${tile(120, '#8a6bff', '#2b1f9c')}
  <radialGradient id="lamp"><stop offset="0" stop-color="#d7c8ff" stop-opacity="0.9"/><stop offset="1" stop-color="#a98bff" stop-opacity="0"/></radialGradient>
  <clipPath id="edge"><rect width="120" height="120" rx="18"/></clipPath><g clip-path="url(#edge)">
  ${Array.from({ length: 12 }, (_, ray) => `<path d="M60 60L50-60H70Z" fill="#fff" opacity="0.07" transform="rotate(${ray * 30} 60 60)"/>`).join('')}
  <circle cx="60" cy="56" r="54" fill="url(#lamp)"/></g>
  <ellipse cx="60" cy="98" rx="36" ry="6" fill="#120a4a" opacity="0.5" filter="url(#soft)"/>
  ${coin([24, 32], 22, { turn: -18, tilt: 0.8 })}${coin([98, 30], 17, { turn: 22, tilt: 0.72 })}
  ${solid(glyph('sketch-logo'), { at: [80, 27], size: 27, tone: 'aqua', turn: 10, depth: 16 })}
  ${pad([60, 63], 94, { tone: 'gold' })}${solid(glyph('dice-five'), { at: [99, 93], size: 27, tone: 'red', turn: 12, depth: 22 })}${coin([21, 94], 19, { turn: 12, tilt: 0.85 })}
  ${spark(48, 22, 5, '#fff', 0.95)}${spark(104, 62, 4, '#ffe9a3')}${spark(14, 62, 4, '#fff', 0.8)}
  <rect x="1" y="1" width="118" height="118" rx="17" fill="none" stroke="#fff" stroke-width="1.5" opacity="0.35"/>`;

/**
 * The gold disc is 45 wide and the face on it has a radius of 18, which leaves a rim of about 4.5.
 * Shoulders and head are clipped to the same circle, so the bust cannot spill onto the rim.
 */
const member = `${solid(disc, { at: [22.5, 21.5], size: 45, tone: 'gold', depth: 12 })}
  <linearGradient id="face" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#bfe0ff"/><stop offset="1" stop-color="#3f8ff0"/></linearGradient>
  <clipPath id="round"><circle cx="22.5" cy="21.5" r="18"/></clipPath><circle cx="22.5" cy="21.5" r="18" fill="url(#face)"/>
  <g clip-path="url(#round)"><path d="M7 42a15.5 13.5 0 0 1 31 0z" fill="#1d4fae"/><path d="M18 27.5h9v4a4.5 4.5 0 0 1-9 0z" fill="#eebd95"/>
    <circle cx="22.5" cy="19.5" r="7.6" fill="#ffd9b5"/><path d="M14.4 20C13 11 18 8.5 23 8.8C29 9 32.5 13 30.6 20C29.5 16.5 27.5 15.5 25 15.4C21 15.4 17 15.5 14.4 20z" fill="#3a2a20"/></g>`;

/** A round button of the menu that lies over a running game. */
const action = (tone, shape, { mark = '#fff', weight = 'bold' } = {}) => ({
  svg: picture(
    40,
    40,
    `${solid(disc, { at: [20, 18.6], size: 38, tone, depth: 16 })}
    <g fill="${mark}" transform="${place([20, 18.6], 21)}">${glyph(shape, weight)}</g>`,
  ),
});

/**
 * Called without arguments and used as a fraction, unlike the `random(from, to)` of the
 * landscapes. The sparks take their draws from it one after another while the module loads, so an
 * added or moved call changes all the sparks after it.
 */
const random = dice(23);
const glitter = Array.from({ length: 26 }, () => {
  // A reach between 70 and 175 from the middle at 187.5 keeps the centre free for the cover and
  // the sparks off the border: at least 12.5 remain, and a spark's size stays within 6.5.
  const [angle, reach] = [random() * Math.PI * 2, 70 + random() * 105];
  const [x, y] = [187.5 + Math.cos(angle) * reach, 187.5 + Math.sin(angle) * reach];
  // Squaring the draw favours small sparks: 0.5 gives a size of 2.75 instead of 4. The order of
  // the calls matters here too: size, then colour, then opacity.
  return spark(x, y, 1.5 + random() ** 2 * 5, random() < 0.5 ? '#ffc042' : '#7db4ff', 0.4 + random() * 0.5);
}).join('');
/** Light behind the cover of a game that is being loaded, on any ground. */
const stageLight = `
  <radialGradient id="ray" gradientUnits="userSpaceOnUse" cx="187.5" cy="187.5" r="187"><stop offset="0.15" stop-color="#7fb4ff" stop-opacity="0.34"/><stop offset="0.9" stop-color="#7fb4ff" stop-opacity="0"/></radialGradient>
  <g filter="url(#softer)">${Array.from({ length: 12 }, (_, n) => `<path d="M187.5 187.5L${n % 2 ? 160 : 148}-10H${n % 2 ? 215 : 227}Z" fill="url(#ray)" transform="rotate(${n * 30 + 8} 187.5 187.5)"/>`).join('')}</g>
  <circle cx="187.5" cy="187.5" r="187" fill="url(#ray)"/>${glitter}`;

/**
 * Keys are the output paths, folders included, and each value holds the drawing plus any encoding
 * settings. For `missing`, the last colour is the copy of the controller drawn 1.2 lower, which
 * shows as a lip along the bottom: white on the light tile, nearly black on the dark one.
 */
export const lobby = {
  'game_icon_missing_small_white.webp': missing('#f3f6fb', '#dde5f1', '#c3cfe2', '#fff'),
  'game_icon_missing_small_black.webp': missing('#30384d', '#212736', '#46506b', '#181d29'),
  'icon_api_tab.webp': { svg: picture(40, 40, provider) },
  'ravix_gameIcon.webp': { svg: picture(120, 120, ownGame) },
  'footer_btn_open.webp': footer(''),
  'footer_btn_close.webp': footer(chevron('M32 20L39.75 27.5L47.5 20')),
  'footer_btn_up.webp': { svg: picture(18, 10, chevron('M2.5 8L9 2.2L15.5 8')) },
  'drawer/user.webp': { svg: picture(45, 45, member) },
  'entergame/game_menu.webp': { svg: picture(38, 23, pad([19, 9.9], 32, { turn: 0 })) },
  'entergame/game_loading_light.webp': { svg: picture(375, 375, stageLight, 0.7), quality: 92 },
  'entergame/pop_up_btn_like.webp': action('white', 'heart', { mark: '#f0525a' }),
  'entergame/pop_up_btn_like_active.webp': action('red', 'heart', { weight: 'fill' }),
  'entergame/pop_up_btn_refresh.webp': action('blue', 'arrows-clockwise'),
  'entergame/pop_up_btn_rotating.webp': action('violet', 'device-rotate'),
  'entergame/pop_up_btn_leave.webp': action('gold', 'sign-out'),
};
