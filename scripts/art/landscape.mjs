// Wide views behind the sign-in puzzles: enough going on everywhere that a gap has to be looked for.
import { randomOf } from './random.mjs';

/**
 * Calls `draw` with 0 to count - 1 in order and joins without a separator, so random draws follow
 * the index and no commas get into the markup.
 */
const list = (count, draw) => Array.from({ length: count }, (_, index) => draw(index)).join('');
/**
 * Spreads the stops evenly from top to bottom: three colours land at 0, 0.5 and 1. It needs at
 * least two, since one would divide 0 by 0.
 */
const blend = (id, stops) =>
  `<linearGradient id="${id}" x1="0" y1="0" x2="0" y2="1">${stops
    .map((colour, index) => `<stop offset="${index / (stops.length - 1)}" stop-color="${colour}"/>`)
    .join('')}</linearGradient>`;

/**
 * The point (x, y) is the middle of the left circle, not of the cloud, which runs from -18 to 70
 * before scaling.
 */
const cloud = (x, y, size, colour) =>
  `<g transform="translate(${x} ${y}) scale(${size})" fill="${colour}"><circle r="18"/><circle cx="24" cy="-10" r="23"/><circle cx="52" r="18"/><rect x="-18" width="88" height="18" rx="9"/></g>`;

const gull = (x, y, size) =>
  `<path transform="translate(${x} ${y}) scale(${size})" d="M-16-6Q-8-14 0 0 8-14 16-6" fill="none" stroke="#fff" stroke-width="3.4" stroke-linecap="round"/>`;

/** A row of rounded hills from edge to edge. */
function hills(random, top, height, colour) {
  let path = `M0 ${top}`;
  // The step is the random width added in the body, so the last hill may overrun the right edge
  // but never stops short of it.
  for (let x = 0; x < 620; ) {
    const width = random(70, 150);
    // A quadratic curve rises only half as far as its control point: a lift of 60 gives a crest
    // about 30 above `top`.
    path += `Q${x + width / 2} ${top - random(height / 2, height)} ${x + width} ${top + random(-6, 6)}`;
    x += width;
  }
  return `<path d="${path}V320H0Z" fill="${colour}"/>`;
}

/**
 * Rows go from far to near. Each starts 34 lower and is filled down to 320, so it covers the foot
 * of the row before.
 */
const waves = (random, top, colours) =>
  colours
    .map((colour, row) => {
      const y = top + row * 34;
      // Fourteen crests of 48 make 672, enough to pass the width of 620.
      const crests = list(14, (index) => `Q${index * 48 + 24} ${y - random(8, 15)} ${index * 48 + 48} ${y}`);
      return `<path d="M0 ${y}${crests}V320H0Z" fill="${colour}"/>`;
    })
    .join('');

/**
 * The origin lies on the deck line: the mast rises 74 above it and the hull hangs 26 below.
 */
const boat = (x, y, size, sail, hull) =>
  `<g transform="translate(${x} ${y}) scale(${size})"><path d="M-2-74V0M4-70Q46-40 44-8H4Z" fill="${sail}" stroke="#5b3a24" stroke-width="3"/><path d="M-8-58Q-34-30-34-8H-8Z" fill="#fff"/><path d="M-44 0H54Q46 26 24 26H-20Q-38 24-44 0Z" fill="${hull}"/></g>`;

const lighthouse = (x, y, size) =>
  `<g transform="translate(${x} ${y}) scale(${size})"><path d="M-20 0L-12-92H12L20 0Z" fill="#fff"/><path d="M-18-22L-16-44H16L18-22ZM-14-66L-13-84H13L14-66Z" fill="#f0565a"/><rect x="-11" y="-110" width="22" height="18" fill="#ffe27a"/><path d="M-16-110L0-126 16-110Z" fill="#c3343e"/></g>`;

const fir = (x, y, size, colour) =>
  `<path transform="translate(${x} ${y}) scale(${size})" d="M0-96L22-60H12L30-30H16L38 0H-38L-16-30H-30L-12-60H-22Z" fill="${colour}"/>`;

const views = {
  day: {
    sky: ['#2f9bf0', '#8fd6ff', '#e8f8ff'],
    draw: (random) =>
      `<circle cx="508" cy="64" r="34" fill="#ffe27a"/><circle cx="508" cy="64" r="52" fill="#ffe27a" opacity="0.3"/>${list(5, (index) => cloud(40 + index * 128, random(34, 110), random(0.6, 1.1), '#ffffffd0'))}${list(6, () => gull(random(40, 580), random(30, 130), random(0.6, 1)))}${hills(random, 184, 74, '#63c29a')}${lighthouse(66, 190, 0.9)}${waves(random, 196, ['#38a9e4', '#2390d6', '#1a74be', '#155f9f'])}${boat(230, 214, 0.8, '#ff9d5c', '#8a4a2b')}${boat(446, 246, 1, '#ffd35c', '#3d5a80')}`,
  },
  dusk: {
    sky: ['#553a8e', '#e0637c', '#ffc27a'],
    // The sun reaches down to 222 and is drawn before both ranges of hills, so they hide its lower
    // part.
    draw: (random) =>
      `<circle cx="300" cy="164" r="58" fill="#ffe9a8"/><circle cx="300" cy="164" r="90" fill="#ffe9a8" opacity="0.25"/>${list(6, (index) => cloud(20 + index * 106, random(30, 120), random(0.5, 1), '#ffd6c866'))}${hills(random, 190, 100, '#7b3f74')}${hills(random, 208, 60, '#5d2f66')}${waves(random, 222, ['#a0506f', '#7c3d6a', '#5a2f5f'])}${boat(140, 246, 0.9, '#ffe0b0', '#402244')}${boat(512, 230, 0.7, '#ffb08a', '#402244')}${list(5, () => gull(random(60, 560), random(40, 130), random(0.5, 0.9)))}`,
  },
  night: {
    sky: ['#0b1445', '#1d2f7c', '#4d5fb8'],
    // The crescent is a pale disc partly covered by one in nearly the sky's colour at that height,
    // about #121e5a. House tops lie at 166 or higher and feet at 206 or lower, while windows keep
    // between 170 and 203, so they stay on the wall whatever is drawn.
    draw: (random) =>
      `${list(60, () => `<circle cx="${random(0, 620)}" cy="${random(0, 180)}" r="${random(0.8, 2.8)}" fill="#fff" opacity="${random(0.4, 1)}"/>`)}<circle cx="120" cy="70" r="36" fill="#fff2c4"/><circle cx="136" cy="60" r="32" fill="#14205e"/>${hills(random, 192, 88, '#26357f')}${list(11, (index) => `<rect x="${286 + index * 28}" y="${random(116, 166)}" width="24" height="90" fill="#182360"/>${list(4, (row) => `<rect x="${291 + index * 28}" y="${random(170, 172) + row * 9}" width="${random(4, 13)}" height="4" fill="#ffd773"/>`)}`)}${waves(random, 212, ['#1f3a92', '#172c76', '#101f59'])}${lighthouse(222, 214, 1)}${boat(424, 252, 0.8, '#b9c8ff', '#0a1238')}`,
  },
  forest: {
    sky: ['#6fc7c4', '#c8efd8', '#fdf6d4'],
    draw: (random) =>
      `<circle cx="150" cy="76" r="32" fill="#fff7c9"/><path d="M180 214L300 62 356 132 408 88 520 214Z" fill="#8fb7c9"/><path d="M300 62L270 100 292 94 304 108 322 92 334 104ZM408 88L390 104 402 102 412 112 424 104Z" fill="#fff"/>${cloud(430, 52, 0.9, '#ffffffc0')}${cloud(40, 120, 0.7, '#ffffffa0')}${hills(random, 206, 66, '#79b77b')}${list(22, (index) => fir(index * 30 + random(-8, 8), random(214, 238), random(0.5, 0.85), index % 2 ? '#3f8a63' : '#2f7556'))}${hills(random, 262, 30, '#4f9a58')}${list(9, (index) => fir(30 + index * 72 + random(-12, 12), random(290, 318), random(0.8, 1.15), index % 2 ? '#1f5f47' : '#27704f'))}`,
  },
};

/** Defs and drawing of a view, 620 by 320. */
export function landscape(name) {
  // A name that is not a key of `views` throws here.
  const { sky, draw } = views[name];
  // The number depends on the name alone: day gives 3 * 37 + 100 = 211 and dusk 248. Two names of
  // equal length and first letter would share it.
  return `<defs>${blend('sky', sky)}</defs><rect width="620" height="320" fill="url(#sky)"/>${draw(randomOf(name.length * 37 + name.charCodeAt(0)))}`;
}
