/*
 * Builds the SVG text of a game's cover and lends its `image` and `defs` to the banners. The look
 * gives colours, font and possible scenes, while the seed picks among them and starts the random
 * numbers. Those are drawn in a fixed order, first by the scene, then by the companion, last for
 * the tilt of the main symbol, so an additional draw early on changes everything after it.
 */
import { looks } from './looks.mjs';
import { randomOf } from './random.mjs';
import { scenes } from './scenes.mjs';
import { symbol } from './symbols.mjs';

const SIDE = 240;

/** Small things that look better many at a time. */
const SCATTERED = new Set([
  'coin',
  'sparkles',
  'bubbles',
  'fire',
  'snowflake',
  'star',
  'glowing-star',
  'high-voltage',
  'cherry-blossom',
  'candle',
  'balloon',
]);

/**
 * `x` and `y` are the middle of the picture, not its corner, and it also turns around that point:
 * 120, 101 with size 150 starts at 45, 26. `rest` is put in as further attributes.
 */
export const image = (href, x, y, size, turn = 0, rest = '') =>
  `<image href="${href}" x="${x - size / 2}" y="${y - size / 2}" width="${size}" height="${size}" transform="rotate(${turn} ${x} ${y})" ${rest}/>`;

/**
 * A symbol that isn't in SCATTERED appears once, large, to the left or right at equal distance
 * from the middle (120 - 62 and 120 + 62), leaning outwards. The others are strewn as five small
 * copies.
 */
function companion(href, name, random) {
  if (!SCATTERED.has(name)) {
    const left = random() < 0.5;
    return image(href, left ? 58 : 182, random(56, 70), 92, left ? -12 : 12, 'filter="url(#far)"');
  }
  const places = [
    [36, 44, 50],
    [204, 40, 58],
    [28, 128, 42],
    [214, 122, 46],
    [122, 22, 34],
  ];
  return places
    .map(([x, y, size]) =>
      image(href, x + random(-6, 6), y + random(-6, 6), size, random(-35, 35), 'filter="url(#far)"'),
    )
    .join('');
}

/**
 * Takes a look's colour pairs and one tone. In `near` the symbol's outline is widened, softened
 * and filled with gold, then merged between shadow and symbol to form a rim. The filter areas
 * reach beyond the symbol so that shadows aren't cut off.
 */
export const defs = ({ gold, edge }, [light, dark]) => `<defs>
  <radialGradient id="ground" cx="0.5" cy="0.4" r="0.78"><stop offset="0" stop-color="${light}"/><stop offset="1" stop-color="${dark}"/></radialGradient>
  <radialGradient id="halo"><stop offset="0" stop-color="#fff" stop-opacity="0.85"/><stop offset="0.4" stop-color="${gold[1]}" stop-opacity="0.4"/><stop offset="1" stop-color="${gold[1]}" stop-opacity="0"/></radialGradient>
  <linearGradient id="shade" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="${dark}" stop-opacity="0"/><stop offset="0.6" stop-color="${dark}" stop-opacity="0.85"/><stop offset="1" stop-color="#05040c" stop-opacity="0.95"/></linearGradient>
  <linearGradient id="letters" x1="0" y1="0" x2="0" y2="1"><stop offset="0.2" stop-color="${gold[0]}"/><stop offset="0.9" stop-color="${gold[1]}"/></linearGradient>
  <linearGradient id="edge" x1="0" y1="0" x2="1" y2="1"><stop offset="0" stop-color="${edge[0]}"/><stop offset="0.5" stop-color="${edge[1]}"/><stop offset="1" stop-color="${edge[0]}"/></linearGradient>
  <linearGradient id="gloss" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#fff" stop-opacity="0.38"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></linearGradient>
  <filter id="near" x="-0.2" y="-0.2" width="1.4" height="1.5">
    <feDropShadow dx="0" dy="6" stdDeviation="5" flood-color="#06030f" flood-opacity="0.65" result="shadowed"/>
    <feMorphology in="SourceAlpha" operator="dilate" radius="1.6"/><feGaussianBlur stdDeviation="0.7" result="grown"/>
    <feFlood flood-color="${gold[0]}"/><feComposite in2="grown" operator="in" result="rim"/>
    <feMerge><feMergeNode in="shadowed"/><feMergeNode in="rim"/><feMergeNode in="SourceGraphic"/></feMerge>
  </filter>
  <filter id="far" x="-0.2" y="-0.2" width="1.4" height="1.4"><feDropShadow dx="0" dy="3" stdDeviation="3" flood-color="#06030f" flood-opacity="0.5"/></filter>
  <filter id="print" x="-0.1" y="-0.2" width="1.2" height="1.6"><feDropShadow dx="0" dy="2.5" stdDeviation="1.6" flood-color="#000" flood-opacity="0.75"/></filter>
</defs>`;

/** A game's cover: its symbols on a scene, its name below. */
export async function cover(name, art, lookName, seed) {
  const look = looks[lookName];
  const random = randomOf(seed);
  // `seed` has to be a whole number from 0 up, as it becomes an index. Halving it for the scene
  // lets tone and scene vary apart: 4 and 5 share a scene, but not the tone if there are several.
  const tone = look.tones[seed % look.tones.length];
  const scene = look.scenes[Math.floor(seed / 2) % look.scenes.length];
  // Further names in `art` are ignored; with a single one `second` is undefined and the companion
  // is left out.
  const [hero, second] = art.split(' ');
  // Every character counts as a full em. Four would allow 53.5 and get 47, six get about 35.7.
  const size = Math.min(47, 214 / [...name].length);
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${SIDE}" height="${SIDE}" viewBox="0 0 240 240">
    ${defs(look, tone)}
    <clipPath id="card"><rect width="240" height="240" rx="34"/></clipPath>
    <g clip-path="url(#card)">
      <rect width="240" height="240" fill="url(#ground)"/>
      ${scenes[scene](random, look.gold[1])}
      <circle cx="120" cy="102" r="112" fill="url(#halo)"/>
      ${second ? companion(await symbol(second), second, random) : ''}
      ${image(await symbol(hero), 120, 101, 150, random(-5, 5), 'filter="url(#near)"')}
      <rect y="136" width="240" height="104" fill="url(#shade)"/>
      <path d="M0 0H240V26Q120 62 0 26Z" fill="url(#gloss)" opacity="0.55"/>
    </g>
    <text x="120" y="${201 + size * 0.3}" text-anchor="middle" font-family="${look.font}" font-weight="700" font-size="${size}" fill="url(#letters)" stroke="#1a0710" stroke-width="6" stroke-linejoin="round" paint-order="stroke" filter="url(#print)">${name}</text>
    <rect x="3" y="3" width="234" height="234" rx="31" fill="none" stroke="url(#edge)" stroke-width="6"/>
  </svg>`;
}
