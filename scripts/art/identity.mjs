// The app's own face: logo, start-up background and the icons of phone builds and browsers.
import { dice, picture, solid, word } from './kit.mjs';

/**
 * Reaches 120 up and down and 104 sideways from its middle at 128. `mark` scales it by 100 / 256
 * and moves it up by 2, which gives the corners its facets use: 104 becomes 40.6, the top -48.9. A
 * new outline needs new facets there.
 */
const gem = '<path d="M128 8L232 68V188L128 248L24 188V68z"/>';

/** The sign of the app, a cut stone with a V, in a box of `size`. */
const mark = ([x, y], size) => `<g transform="translate(${x} ${y}) scale(${size / 100})">
  ${solid(gem, { at: [0, -2], size: 100, depth: 14, gloss: false })}
  <path d="M0-48.900L40.6-25.400L0-2L-40.6-25.400z" fill="#fff" opacity="0.24"/>
  <path d="M-40.6-25.400L0-2V44.900L-40.6 21.400z" fill="#0b2f80" opacity="0.14"/>
  <g fill="none" stroke-width="12" stroke-linecap="round" stroke-linejoin="round">
    <path d="M-20-19L0 20L20-19" stroke="#0b2760" opacity="0.3" transform="translate(0 3)"/><path d="M-20-19L0 20L20-19" stroke="#fff"/></g></g>`;

const metal = `<linearGradient id="metal" gradientUnits="userSpaceOnUse" x1="0" y1="0" x2="0" y2="100">
  <stop offset="0" stop-color="#ffffff"/><stop offset="0.5" stop-color="#dfeaff"/><stop offset="1" stop-color="#8fb9f7"/></linearGradient>`;
/**
 * `word` throws for a character that has no entry in its table of letters. These seven take 634
 * units without the last gap, about 139 points at scale 0.22, so from 72 the name ends near 212,
 * or 214 with its stroke, within the logo's 220.
 */
const name = word('PLAY V5', { at: [72, 18], height: 22, weight: 21, gap: 36, stroke: 'url(#metal)' });

const night = `<linearGradient id="night" x1="0" y1="0" x2="0.25" y2="1">
  <stop offset="0" stop-color="#1b2d59"/><stop offset="0.55" stop-color="#0f1730"/><stop offset="1" stop-color="#090c14"/></linearGradient>
  <radialGradient id="glow"><stop offset="0" stop-color="#3d8bfd" stop-opacity="0.4"/><stop offset="1" stop-color="#3d8bfd" stop-opacity="0"/></radialGradient>`;

const beams = [
  [40, -18, '#2f7fe0', 0.2],
  [180, 4, '#5aa9ff', 0.14],
  [310, 20, '#7a5cff', 0.18],
]
  .map(
    ([x, turn, colour, strength]) =>
      `<polygon points="-13,0 13,0 140,800 -140,800" transform="translate(${x} -66) rotate(${turn})" fill="${colour}" opacity="${strength}"/>`,
  )
  .join('');

const random = dice(7);
/**
 * Each spark takes four numbers in a fixed order: x, y, radius, opacity. One more call or a new
 * order would shift the sparks that follow. The radius stays between 0.3 and 1.4.
 */
const sparks = Array.from(
  { length: 90 },
  () =>
    `<circle cx="${random() * 360}" cy="${random() * 640}" r="${0.3 + random() * 1.1}" fill="#cfe4ff" opacity="${0.12 + random() * 0.5}"/>`,
).join('');

/**
 * The floor is painted last and darkens beams and sparks from y 400 down; its gradient starts
 * fully clear, so no edge shows there.
 */
const startBackground = `${night}
  <linearGradient id="floor" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#070a12" stop-opacity="0"/><stop offset="1" stop-color="#070a12" stop-opacity="0.85"/></linearGradient>
  <rect width="360" height="640" fill="url(#night)"/><filter id="haze"><feGaussianBlur stdDeviation="17"/></filter><g filter="url(#haze)">${beams}</g>
  <ellipse cx="180" cy="220" rx="210" ry="180" fill="url(#glow)"/>${sparks}
  <rect y="400" width="360" height="240" fill="url(#floor)"/>`;

/**
 * Fills its square to the edges, which suits the icon marked `opaque`; the other builds below use
 * the mark alone.
 */
const tile = `${night}<rect width="100" height="100" fill="url(#night)"/><circle cx="50" cy="48" r="52" fill="url(#glow)"/>${mark([50, 50], 66)}`;

export const identity = {
  'app_logo.webp': { svg: picture(220, 58, `${metal}${mark([32, 29], 54)}${name.body}`) },
  'bg_image.webp': { svg: picture(360, 640, startBackground, 2), quality: 66 },
};

/** These belong to the builds, not to the screens: they lie in assets/. */
export const buildAssets = {
  'icon.png': { svg: picture(100, 100, tile, 10.24), opaque: true },
  // Android cuts the layer to any shape: only the middle two thirds are sure to be seen.
  'adaptive-icon.png': { svg: picture(100, 100, mark([50, 50], 52), 10.24) },
  'splash.png': { svg: picture(100, 100, mark([50, 50], 96), 6) },
  'favicon.png': { svg: picture(100, 100, mark([50, 50], 100), 0.96) },
};
