// The lucky wheels: plates, the frames and pointers of the three kinds, the start button, the prizes.
import { coin, disc, glyph, picture, place, solid, spark, sphere } from './kit.mjs';

/**
 * The drawing in plate() has half of this, 134, written out as its centre and outer radius; those
 * numbers must change along with it.
 */
const PLATE = 268;
/**
 * Its half, 160, is written out in frame(). The ring's inner edge lies at 132.3, so at equal scale
 * the plate's rim of 134 reaches under it and leaves no gap.
 */
const FRAME = 320;

/**
 * Degrees run clockwise from the top, unlike the usual angle from the right, and y grows downwards
 * as in svg. So 0 degrees at radius 128 gives [0, -128], and 90 degrees gives [128, 0] but for
 * rounding.
 */
const at = (degrees, radius) => {
  const angle = (degrees * Math.PI) / 180;
  return [radius * Math.sin(angle), -radius * Math.cos(angle)];
};
/**
 * The same point as text for path data, cut to two decimals. Drawings that still calculate with
 * the numbers use at() instead.
 */
const point = (degrees, radius) =>
  at(degrees, radius)
    .map((value) => value.toFixed(2))
    .join(' ');

// Pale, because amounts are written on them; the third one parts the ends of an odd row.
const PAPER = ['#fff8e2', '#ffdfa6', '#ffc9b0'];

/** The first slot has its middle at the top. */
function plate(slots) {
  const step = 360 / slots;
  const reach = 128;
  const drawn = Array.from({ length: slots }, (_, slot) => {
    // Neighbours alternate between two papers. With an odd count the last slot would match the
    // first, which it touches, so it takes the third: of 13 slots, number 12 gets paper 2 instead
    // of 0. With 10 slots the third paper isn't used.
    const colour = slots % 2 && slot === slots - 1 ? 2 : slot % 2;
    // Half a step back puts the middle of slot 0 at the top: with 10 slots it runs from -18 to 18
    // degrees and slot 1 from 18 to 54.
    const [from, to] = [slot * step - step / 2, slot * step + step / 2];
    // The arc flags ask for the short way round, clockwise, which suits slots of up to 180
    // degrees. A single slot would start and end at the same point and draw nothing.
    return `<path d="M0 0L${point(from, reach)}A${reach} ${reach} 0 0 1 ${point(to, reach)}Z" fill="${PAPER[colour]}"/>`;
  });
  // Collected apart from the slots and painted after all of them. Drawn along with its slot, each
  // line would lose half its width to the next slot's fill.
  const spokes = Array.from({ length: slots }, (_, slot) => {
    const turn = slot * step + step / 2;
    return `<path d="M0 0L${point(turn, reach)}" stroke="#e09a2c" stroke-width="1.6"/>`;
  });
  // The discs of radius 134 and 131 show only as rims round the slots, which end at 128. The
  // shading uses absolute units centred on 0,0, so it works only inside the group that is moved to
  // the middle.
  return {
    svg: picture(
      PLATE,
      PLATE,
      `<radialGradient id="depth" gradientUnits="userSpaceOnUse" cx="0" cy="0" r="134"><stop offset="0.3" stop-color="#b3610c" stop-opacity="0.32"/><stop offset="0.52" stop-color="#b3610c" stop-opacity="0"/><stop offset="0.86" stop-color="#b3610c" stop-opacity="0"/><stop offset="1" stop-color="#b3610c" stop-opacity="0.35"/></radialGradient>
      <g transform="translate(134 134)"><circle r="134" fill="#c67a16"/><circle r="131" fill="#ffd97a"/>${drawn.join('')}${spokes.join('')}<circle r="128" fill="url(#depth)"/>
      <circle r="129" fill="none" stroke="#b3610c" stroke-width="2"/></g>`,
      2,
    ),
    quality: 62,
  };
}

/** Light, middle and dark of the metal, then of the band on which the lamps stand. */
const kinds = {
  Silver: [
    ['#ffffff', '#b9c6dd', '#6f80a3'],
    ['#7fb6ff', '#2f6fe0', '#173f96'],
  ],
  Gold: [
    ['#fff3c4', '#ffc042', '#b3610c'],
    ['#ff8a6b', '#e0353f', '#93142c'],
  ],
  Diamond: [
    ['#e6fbff', '#7fd6f5', '#2b7fc4'],
    ['#b28bff', '#6b3bdc', '#3a1b8c'],
  ],
};

/**
 * The ids must differ within one picture: frame() uses metal and band, arrow() metal and gem.
 */
const slope = (id, [light, middle, dark]) =>
  `<linearGradient id="${id}" x1="0.2" y1="0" x2="0.8" y2="1"><stop offset="0" stop-color="${light}"/><stop offset="0.5" stop-color="${middle}"/><stop offset="1" stop-color="${dark}"/></linearGradient>`;

/**
 * The width spreads evenly to both sides of the radius, so ring(146, 26) covers 133 to 159. `rest`
 * is put into the tag as it stands, for further attributes.
 */
const ring = (radius, width, stroke, rest = '') =>
  `<circle r="${radius}" fill="none" stroke="${stroke}" stroke-width="${width}" ${rest}/>`;

function frame([metal, band]) {
  // 24 lamps at 15 degrees close the circle. The count has to stay even, or the first and last
  // lamps would have the same colour side by side.
  const lamps = Array.from({ length: 24 }, (_, lamp) => {
    // The half step keeps the top free, where the pointer stands: the nearest lamps are at 7.5 and
    // 352.5 degrees.
    const [x, y] = at(lamp * 15 + 7.5, 146.5);
    const [glow, light] = lamp % 2 ? ['#ffffff', '#ffffff'] : ['#ffd45c', '#ffe9a3'];
    return `<circle cx="${x}" cy="${y}" r="7" fill="${glow}" opacity="0.28"/><circle cx="${x}" cy="${y}" r="4" fill="${light}"/><circle cx="${x - 1}" cy="${y - 1}" r="1.5" fill="#fff"/>`;
  });
  // The broad band comes first and the two metal rings then cover its edges at 133 and 159. The
  // outermost ring ends at 159.5, just inside the picture's half of 160, so nothing is cut off.
  return {
    svg: picture(
      FRAME,
      FRAME,
      `${slope('metal', metal)}${slope('band', band)}
      <g transform="translate(160 160)">
      ${ring(146, 26, 'url(#band)')}${ring(156, 7, 'url(#metal)')}${ring(135.5, 6, 'url(#metal)')}${ring(159, 1, '#fff', 'opacity="0.6"')}${ring(138, 1, '#fff', 'opacity="0.5"')}${ring(132.8, 1, metal[2])}${ring(152.4, 1, metal[2], 'opacity="0.7"')}${lamps.join('')}</g>`,
      2,
    ),
    quality: 62,
  };
}

/** It stands on the frame's upper edge and points down at the plate. */
const arrow = ([metal, band]) => ({
  svg: picture(
    35,
    48,
    `${slope('metal', metal)}${slope('gem', band)}
    <path d="M17.5 47L6 24A14.5 14.5 0 1 1 29 24Z" fill="#0d1a33" opacity="0.35" filter="url(#soft)"/>
    <path d="M17.5 46L4.5 23A15.2 15.2 0 1 1 30.5 23Z" fill="${metal[2]}" stroke="${metal[2]}" stroke-width="2" stroke-linejoin="round"/>
    <path d="M17.5 43L5.5 21.8A14 14 0 1 1 29.5 21.8Z" fill="url(#metal)"/>
    <circle cx="17.5" cy="15.5" r="8.6" fill="${metal[2]}"/><circle cx="17.5" cy="15" r="7.8" fill="url(#gem)"/><ellipse cx="15.5" cy="11.6" rx="4" ry="2.4" fill="#fff" opacity="0.6" transform="rotate(-24 15.5 11.6)"/>`,
  ),
});

/**
 * The play sign sits at 47, two to the right of the discs' centre, because a triangle has its bulk
 * on the left and looks off-centre otherwise. Its dark copy lies 1.5 lower and is drawn first, as
 * a shadow.
 */
const button = (tone, rim, colour) => ({
  svg: picture(
    90,
    90,
    `<circle cx="45" cy="47" r="40" fill="#0d1a33" opacity="0.35" filter="url(#soft)"/>
    ${solid(disc, { at: [45, 43.5], size: 86, tone: rim, depth: 12 })}${solid(disc, { at: [45, 43], size: 70, tone, depth: 10 })}
    <g transform="translate(0 1.5)" fill="#3d0512" opacity="0.3"><g transform="${place([47, 43], 38)}">${glyph('play')}</g></g><g fill="${colour}" transform="${place([47, 43], 38)}">${glyph('play')}</g>`,
  ),
});

/**
 * A coin lying flat: the dark ellipse 2.6 below the face shows as its edge.
 */
const flat = (x, y) =>
  `<g transform="translate(${x} ${y})"><ellipse cy="2.6" rx="8" ry="3.5" fill="#b3610c"/><ellipse rx="8" ry="3.5" fill="url(#gold)"/><ellipse rx="8" ry="3.5" fill="#ffd45c"/><ellipse rx="5.4" ry="2.2" fill="none" stroke="#b3610c" stroke-opacity="0.6" stroke-width="0.8"/></g>`;
/**
 * y belongs to the lowest coin, and each further one lies 2.9 higher and is painted over those
 * before. stack(18.5, 27, 5) therefore has its top face at 15.4.
 */
const stack = (x, y, count) => Array.from({ length: count }, (_, n) => flat(x, y - n * 2.9)).join('');
const gem = (x, y, size, tone) => solid(glyph('sketch-logo'), { at: [x, y], size, tone, depth: 16 });

/** From one coin to a treasure. */
const prizes = [
  coin([18.5, 18.5], 25),
  `${coin([13, 21], 21, { turn: -10 })}${coin([24, 17], 22, { turn: 8 })}`,
  stack(18.5, 27, 5),
  `${stack(12, 24, 5)}${stack(25, 28, 3)}`,
  `${stack(18.5, 20, 5)}${stack(10, 28, 4)}${stack(27, 28, 5)}`,
  `${stack(12, 20, 5)}${stack(25, 20, 6)}${stack(9, 29, 3)}${stack(28, 29, 4)}${gem(18.5, 27, 17, 'aqua')}`,
  `${stack(11, 20, 5)}${stack(26, 20, 5)}${solid(glyph('crown'), { at: [18.5, 10], size: 22, tone: 'gold', depth: 16 })}${stack(8.5, 30, 3)}${stack(28.5, 30, 3)}${gem(18.5, 26, 20, 'violet')}${sphere([9, 25], 3, ['#ff8a80', '#b3122b'], 'ruby')}${spark(32, 8, 3, '#fff')}`,
];

/**
 * Keys of `kinds` become part of the file names, two pictures for each kind. Prizes are numbered
 * from 1 by their place in the list, so reordering them changes which picture a number shows.
 */
export const turntable = {
  'turntable/TurntablePlate10.webp': plate(10),
  'turntable/TurntablePlate13.webp': plate(13),
  ...Object.fromEntries(
    Object.entries(kinds).flatMap(([kind, look]) => [
      [`turntable/Turntable${kind}Frame.webp`, frame(look)],
      [`turntable/Turntable${kind}Arrow.webp`, arrow(look)],
    ]),
  ),
  'turntable/TurntableButtonStart.webp': button('red', 'gold', '#fff'),
  'turntable/TurntableButtonDisable.webp': button('slate', 'white', '#e6eefb'),
  ...Object.fromEntries(
    prizes.map((prize, index) => [
      `turntable/TurntableMoney_${index + 1}.webp`,
      { svg: picture(37, 37, prize) },
    ]),
  ),
};
