// Pictures for lists without content and for pages that ask the member to do something first.
import { cross, disc, glyph, padBody, picture, solid, spark } from './kit.mjs';

/**
 * In points; `picture` makes 570 × 390 pixels of the two. Stages and scenes are laid out by
 * literals around x = 95, half of this width, so a new width moves nothing by itself.
 */
const width = 190;
const height = 130;

const plainStage = `
  <ellipse cx="95" cy="62" rx="66" ry="50" fill="#6f9fe8" opacity="0.1"/>
  <ellipse cx="95" cy="112" rx="70" ry="12" fill="#6f9fe8" opacity="0.16"/>
  <ellipse cx="95" cy="110" rx="48" ry="8" fill="#6f9fe8" opacity="0.26"/>
  <g fill="#8fa6cc">
    <circle cx="24" cy="70" r="2.6" opacity="0.6"/><circle cx="168" cy="40" r="3.4" opacity="0.55"/>
    <circle cx="158" cy="88" r="1.9" opacity="0.7"/>
  </g>
  ${spark(34, 34, 6.5, '#7db4ff', 0.9)}${spark(160, 62, 4.5, '#ffc042', 0.95)}${spark(48, 92, 3.4, '#8fa6cc', 0.8)}`;

/**
 * The group's origin is the middle of the pitch, so its ellipses need no centre of their own. The
 * halfway line runs from -13.4 to 13.4, the `ry` of the outline, and so ends exactly on it.
 */
const pitchStage = `
  <ellipse cx="95" cy="60" rx="66" ry="50" fill="#35b88a" opacity="0.1"/>
  <g transform="translate(95 108)">
    <ellipse rx="78" ry="16" fill="#1f9d6b" opacity="0.32"/>
    <ellipse rx="70" ry="13.4" fill="none" stroke="#e9fff6" stroke-width="1.2" opacity="0.75"/>
    <ellipse rx="25" ry="4.8" fill="none" stroke="#e9fff6" stroke-width="1.2" opacity="0.75"/>
    <path d="M0-13.4V13.4" stroke="#e9fff6" stroke-width="1.2" opacity="0.75"/>
  </g>
  ${spark(32, 40, 6.5, '#5fd6a5', 0.9)}${spark(164, 50, 4.5, '#ffc042', 0.95)}`;

/**
 * With depth 0 `solid` adds no edge layers, so the ball gets no thick side. The dark disc under it
 * shows wherever the glyph leaves an opening; without it the pitch would show through.
 */
const ball = `<ellipse cx="36" cy="114" rx="13" ry="3" fill="#0b3b29" opacity="0.35"/>
  <circle cx="36" cy="101" r="12.4" fill="#2b3550"/>${solid(glyph('soccer-ball'), { at: [36, 101], size: 31, tone: 'white', depth: 0 })}`;

/**
 * The filter `soft` is defined by `picture`, so this works only inside a body handed to it. It has
 * to come first in a scene: SVG paints in order, and it would otherwise lie over the things.
 */
const shadow = (rx = 34) =>
  `<ellipse cx="95" cy="109" rx="${rx}" ry="5" fill="#0d1a33" opacity="0.28" filter="url(#soft)"/>`;

/** A sheet of paper with lines on it. */
const sheet = (x, y, turn, tone) => `<g transform="translate(${x} ${y}) rotate(${turn})">
  ${solid('<path d="M52 24h104l48 48v148a14 14 0 0 1-14 14H52a14 14 0 0 1-14-14V38a14 14 0 0 1 14-14z"/>', { at: [0, 0], size: 78, tone, depth: 10 })}
  <path d="M8.6-31.6v11a3.8 3.8 0 0 0 3.8 3.8h10.8z" fill="#8fa3c4" opacity="0.75"/>
  <path d="M-17-9h30M-17 0h34M-17 9h22" stroke="#9db0cf" stroke-width="3.6" stroke-linecap="round"/></g>`;

/**
 * `depth` counts in the shape's 256 box and shrinks with `size`: the body's 16 at size 118 is
 * about 7.4 points, a button's 40 at size 8.6 only about 1.3. So small parts need the larger
 * numbers to look raised at all.
 */
const gamePad = `<g transform="translate(95 62) rotate(-8)">
  ${solid(padBody, { at: [0, 0], size: 118, depth: 16 })}
  ${solid(cross, { at: [-24, -6], size: 23, tone: 'white', depth: 26 })}
  ${[
    [24, -15, 'gold'],
    [15, -6, 'green'],
    [33, -6, 'red'],
    [24, 3, 'white'],
  ]
    .map(([x, y, tone]) => solid(disc, { at: [x, y], size: 8.6, tone, depth: 40 }))
    .join('')}</g>`;

const memberCard = `<g transform="translate(86 60) rotate(-7)">
  ${solid('<rect x="40" y="16" width="176" height="224" rx="24"/>', { at: [0, 0], size: 100, tone: 'white', depth: 12 })}
  <rect x="-9" y="-37" width="18" height="4.4" rx="2.2" fill="#8fa3c4"/>
  ${solid(disc, { at: [0, -9], size: 38, depth: 8 })}
  <circle cy="-13.5" r="6" fill="#fff"/><path d="M-11 2.5a11.5 11.5 0 0 1 22 0a19 19 0 0 1-22 0z" fill="#fff"/>
  <path d="M-17 20h34M-10 29h20" stroke="#9db0cf" stroke-width="4.4" stroke-linecap="round"/></g>`;

/**
 * Each string goes into two pictures, plain and sport. `solid` takes a new id for its mask at each
 * call, so ids repeat between files but not within one, as long as no picture holds the same
 * string twice.
 */
const scenes = {
  noData: `${shadow(38)}${sheet(84, 62, -9, 'white')}
    <circle cx="117.5" cy="75.5" r="17" fill="#cfe6ff" opacity="0.55"/>
    ${solid(glyph('magnifying-glass', 'bold'), { at: [122, 80], size: 58, depth: 16 })}`,
  disconnect: `${shadow(44)}
    ${solid('<path d="M66 204a52 52 0 0 1-5-103.7a74 74 0 0 1 141-9a57 57 0 0 1-8 112.7z"/>', { at: [95, 54], size: 108, tone: 'white', depth: 12 })}
    ${solid(glyph('plugs'), { at: [96, 76], size: 70, depth: 16 })}${spark(97, 75, 7, '#ffc042')}`,
  noGame: shadow(46) + gamePad,
  noLike: `${shadow(36)}${solid(glyph('heart'), { at: [92, 60], size: 100, tone: 'red', turn: -6, depth: 16 })}
    ${solid(disc, { at: [129, 85], size: 30, tone: 'white', depth: 20 })}
    <path d="M129 78.5v13M122.5 85h13" stroke="#e4474c" stroke-width="4" stroke-linecap="round"/>`,
  securityCode: `${shadow(36)}${solid(glyph('shield'), { at: [95, 58], size: 108, depth: 14 })}
    <rect x="86" y="52" width="18" height="18" fill="#7a3d05"/>${solid(glyph('lock-key'), { at: [95, 57], size: 56, tone: 'gold', depth: 14 })}`,
  upgrade: `${shadow(40)}${memberCard}${solid(glyph('arrow-fat-up'), { at: [128, 76], size: 54, tone: 'gold', depth: 16 })}`,
};

const plain = (scene) => ({ svg: picture(width, height, plainStage + scene) });
/**
 * The ball comes last and covers the scene where they meet, from about x 24 to 48 and y 89 to 113.
 */
const sport = (scene) => ({ svg: picture(width, height, pitchStage + scene + ball) });

export const emptyStates = {
  'default_no_data.webp': plain(scenes.noData),
  'default_disconnect.webp': plain(scenes.disconnect),
  'subpage/default_no_game.webp': plain(scenes.noGame),
  'collection/default_no_like.webp': plain(scenes.noLike),
  'default_securitycode.webp': plain(scenes.securityCode),
  'default_upgrade.webp': plain(scenes.upgrade),
  'lmsport/default_no_data.webp': sport(scenes.noData),
  'lmsport/default_disconnect.webp': sport(scenes.disconnect),
  'lmsport/default_no_game.webp': sport(scenes.noGame),
  'lmsport/default_no_like.webp': sport(scenes.noLike),
  'lmsport/default_securitycode.webp': sport(scenes.securityCode),
  'lmsport/default_upgrade.webp': sport(scenes.upgrade),
};
