// What every drawing shares: colours, glyphs, solid shapes and letters. All measures are points as the app
// shows them; a picture is rendered at three times its size.
import { readFileSync } from 'node:fs';
import { join } from 'node:path';

const glyphs = 'node_modules/@phosphor-icons/core/assets';

/** Light, middle, dark and edge of each material. */
const tones = {
  blue: ['#8ecbff', '#3f93fb', '#1d63d8', '#16469c'],
  gold: ['#ffe9a3', '#ffc042', '#f08f14', '#b3610c'],
  red: ['#ffa29a', '#f5564f', '#d32f3a', '#951d2b'],
  green: ['#96f2c3', '#35cf8a', '#13a167', '#0b6e47'],
  slate: ['#dfe8f6', '#aebdd6', '#8092b3', '#5d6e8f'],
  white: ['#f7faff', '#e6eefb', '#bccbe5', '#8194b8'],
  bronze: ['#ffd9b5', '#d98e58', '#9f5829', '#6b3714'],
  aqua: ['#c5f7ff', '#4fc8ea', '#1b86c4', '#115a8c'],
  violet: ['#e0c4ff', '#a06af8', '#6b35d6', '#45209a'],
};

const ramps = Object.entries(tones)
  .map(
    ([name, [light, middle, dark]]) => `
    <linearGradient id="${name}" gradientUnits="userSpaceOnUse" x1="96" y1="20" x2="160" y2="236">
      <stop offset="0" stop-color="${light}"/><stop offset="0.45" stop-color="${middle}"/><stop offset="1" stop-color="${dark}"/>
    </linearGradient>`,
  )
  .join('');

/** A picture of the given size in points; `pixels` per point is 3, the densest screens in use. */
export function picture(width, height, body, pixels = 3) {
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${Math.round(width * pixels)}" height="${Math.round(height * pixels)}" viewBox="0 0 ${width} ${height}">
  <defs>${ramps}
    <filter id="soft" x="-60%" y="-60%" width="220%" height="220%"><feGaussianBlur stdDeviation="2.4"/></filter>
    <filter id="softer" x="-100%" y="-100%" width="300%" height="300%"><feGaussianBlur stdDeviation="9"/></filter>
  </defs>${body}</svg>`;
}

/** The paths of an icon of the set, in its own 256 × 256 box. */
export function glyph(name, weight = 'fill') {
  const file = weight === 'regular' ? name : `${name}-${weight}`;
  const svg = readFileSync(join(glyphs, weight, `${file}.svg`), 'utf8');
  return svg.replace(/^<svg[^>]*>|<\/svg>\s*$/g, '');
}

export const place = ([x, y], size, turn = 0) =>
  `translate(${x} ${y}) rotate(${turn}) scale(${size / 256}) translate(-128 -128)`;

let ids = 0;

/** A shape from a 256 × 256 box as a thick, lit object with its middle at `at`. */
export function solid(shape, { at, size, tone = 'blue', turn = 0, depth = 14, gloss = true }) {
  const id = `s${ids++}`;
  const edge = tones[tone][3];
  const layers = Array.from(
    { length: Math.ceil(depth / 2) },
    (_, step) => `<g transform="translate(0 ${depth - step * 2})">${shape}</g>`,
  );
  return `<g transform="${place(at, size, turn)}">
    <g fill="${edge}">${layers.join('')}</g>
    <g fill="url(#${tone})">${shape}</g>
    <mask id="${id}"><g fill="#fff">${shape}</g><g fill="#000" transform="translate(0 6)">${shape}</g></mask>
    <rect width="256" height="256" fill="#fff" opacity="0.6" mask="url(#${id})"/>
    ${gloss ? `<clipPath id="${id}c">${shape}</clipPath><g clip-path="url(#${id}c)"><ellipse cx="84" cy="52" rx="130" ry="76" transform="rotate(-18 84 52)" fill="#fff" opacity="0.15"/></g>` : ''}
  </g>`;
}

export const disc = '<circle cx="128" cy="128" r="118"/>';
export const cross = '<path d="M100 20h56v80h80v56h-80v80h-56v-80H20v-56h80z"/>';
/** The body of a game controller. */
export const padBody =
  '<path d="M78 62h100c32 0 48 24 57 64l11 50c5 25-8 41-28 41-17 0-27-11-37-25l-10-14H85l-10 14c-10 14-20 25-37 25-20 0-33-16-28-41l11-50C30 86 46 62 78 62z"/>';

/** A ball lit from the upper left; `id` is its own within the picture. */
export const sphere = ([x, y], radius, [light, dark], id) => `
  <radialGradient id="${id}" cx="0.36" cy="0.28" r="0.85"><stop offset="0" stop-color="#fff"/><stop offset="0.2" stop-color="${light}"/><stop offset="1" stop-color="${dark}"/></radialGradient>
  <circle cx="${x}" cy="${y}" r="${radius}" fill="url(#${id})"/>`;

/** A coin, seen from `tilt` (1 is from the front). */
export const coin = ([x, y], size, { turn = 0, tilt = 1, depth = 26 } = {}) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${tilt} 1)">
    ${solid(disc, { at: [0, 0], size, tone: 'gold', depth })}
    <circle r="${size * 0.34}" fill="none" stroke="#b3610c" stroke-opacity="0.5" stroke-width="${size * 0.035}"/>
    ${solid(glyph('star'), { at: [0, 0], size: size * 0.5, tone: 'bronze', depth: 0, gloss: false })}</g>`;

/** What cards are made of; it goes into the picture once. */
export const cardPaper = `<linearGradient id="cardPaper" x1="0" y1="0" x2="0.4" y2="1"><stop offset="0" stop-color="#fff"/><stop offset="1" stop-color="#dfe7f6"/></linearGradient>`;

/** A playing card with its suit large in the middle, or on the `side` (-1 or 1) that the next card leaves free. */
export function playingCard([x, y], width, turn, suit, ink, side = 0) {
  const pip = (left, top, scale, rest = '') =>
    `<g transform="translate(${left} ${top}) ${rest} scale(${scale}) translate(-128 -128)">${glyph(suit)}</g>`;
  const marks = side
    ? pip(side * 17, 4, 0.2) + pip(side * 34, -54, 0.1)
    : pip(0, -2, 0.26) + pip(-34, -54, 0.09) + pip(34, 50, 0.09, 'rotate(180)');
  return `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${width / 100})">
    <rect x="-47" y="-66" width="100" height="140" rx="13" fill="#0d1a33" opacity="0.28" filter="url(#soft)"/>
    <rect x="-50" y="-70" width="100" height="140" rx="13" fill="#c3cfe6"/>
    <rect x="-50" y="-72" width="100" height="139" rx="13" fill="url(#cardPaper)"/>
    <g fill="${ink}">${marks}</g></g>`;
}

/** A four-pointed star. */
export const spark = (x, y, size, colour, opacity = 1) =>
  `<path transform="translate(${x} ${y}) scale(${size})" fill="${colour}" opacity="${opacity}" d="M0-1C.12-.3 .3-.12 1 0C.3 .12 .12 .3 0 1C-.12 .3-.3 .12-1 0C-.3-.12-.12-.3 0-1Z"/>`;

/** Letters drawn as strokes, so that no picture depends on the fonts of the machine that renders it. */
const letters = {
  P: [62, 'M0 100V0H34a28 28 0 0 1 0 56H0'],
  L: [52, 'M0 0V100H52'],
  A: [80, 'M0 100L40 0L80 100M15 66H65'],
  Y: [72, 'M0 0L36 48L72 0M36 48V100'],
  V: [78, 'M0 0L39 100L78 0'],
  5: [60, 'M56 0H12L7 44C22 32 60 34 60 67C60 104 14 108 0 86'],
  N: [62, 'M0 100V0L62 100V0'],
  E: [54, 'M54 0H0V100H54M0 49H46'],
  W: [104, 'M0 0L26 100L52 16L78 100L104 0'],
  ' ': [14, ''],
};

/** `text` with the upper left corner of its first letter at `at`; gives the drawing and its width. */
export function word(text, { at: [x, y], height, weight = 18, gap = 34, stroke = '#fff' }) {
  let left = 0;
  const drawn = [...text].map((letter) => {
    const [width, path] = letters[letter];
    const from = left;
    left += width + gap;
    return `<path transform="translate(${from} 0)" d="${path}"/>`;
  });
  const scale = height / 100;
  return {
    width: (left - gap) * scale,
    body: `<g transform="translate(${x} ${y}) scale(${scale})" fill="none" stroke="${stroke}" stroke-width="${weight}" stroke-linecap="round" stroke-linejoin="round">${drawn.join('')}</g>`,
  };
}

/** The same row of random numbers at every run, so that a new run changes no file. */
export function dice(seed) {
  let state = seed;
  return () => {
    state = (state * 16807) % 2147483647;
    return state / 2147483647;
  };
}
