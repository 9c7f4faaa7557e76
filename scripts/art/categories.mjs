// The categories of games, for when the site's own icon can't be had. Each is drawn on a square of 100.
import {
  cardPaper,
  cross,
  disc,
  glyph,
  padBody,
  picture,
  playingCard,
  solid,
  spark,
  sphere,
} from './kit.mjs';

/**
 * Edge of the finished icon. The drawings are scaled from 100 by fixed factors and the tile is
 * written out for 40, so changing this number alone would only change the frame.
 */
const SIZE = 40;

/**
 * Gives a point on a circle around the wheel's middle (50, 47) as "x y" for a path. Degrees count
 * clockwise from the top, hence sine for x and a subtracted cosine for y, which grows downwards:
 * at(0, 35) is "50.00 12.00" and at(90, 35) is "85.00 47.00".
 */
const at = (degrees, radius) => {
  const angle = (degrees * Math.PI) / 180;
  return `${(50 + radius * Math.sin(angle)).toFixed(2)} ${(47 - radius * Math.cos(angle)).toFixed(2)}`;
};

/** A roulette wheel from above. */
const wheel = (() => {
  // Twelve pockets of 30 degrees close the circle; the count, the step of 30 and the half step of
  // 15 belong together.
  const pockets = Array.from({ length: 12 }, (_, index) => {
    // Zero is tested first, because as an even number it would otherwise come out dark.
    const colour = index === 0 ? '#16a05d' : index % 2 ? '#e0303f' : '#252b40';
    // A wedge from the middle out to the rim and along it. The first one spans -15 to 15 degrees,
    // from "40.94 13.19" to "59.06 13.19", so it is centred on the top.
    return `<path d="M50 47L${at(index * 30 - 15, 35)}A35 35 0 0 1 ${at(index * 30 + 15, 35)}Z" fill="${colour}" stroke="#ffe9a3" stroke-width="1.4"/>`;
  }).join('');
  return `${solid(disc, { at: [50, 47], size: 98, tone: 'gold', depth: 20 })}${pockets}
    <circle cx="50" cy="47" r="35" fill="none" stroke="#7a3d05" stroke-opacity="0.55" stroke-width="2"/>
    ${solid(disc, { at: [50, 47], size: 42, tone: 'gold', depth: 10 })}
    ${solid('<path d="M108 20h40v88h88v40h-88v88h-40v-88H20v-40h88z" stroke-linejoin="round"/>', { at: [50, 46], size: 32, tone: 'bronze', turn: 45, depth: 14, gloss: false })}
    ${solid(disc, { at: [50, 45], size: 13, tone: 'white', depth: 24 })}${sphere([72, 25], 6.5, ['#fff', '#a9b7d2'], 'ball')}`;
})();

/**
 * The reels start at x 13, 33 and 53 and are 18 wide, so their middles are 22, 42 and 62, where
 * the sevens stand. Move reels and sevens together.
 */
const slots = `
  <path d="M86 66V34" stroke="#8092b3" stroke-width="6" stroke-linecap="round"/>${sphere([86, 27], 8.5, ['#ff8a80', '#b3122b'], 'knob')}
  ${solid('<rect x="78" y="4" width="100" height="70" rx="26"/>', { at: [46, 50], size: 100, tone: 'gold', depth: 10 })}
  ${solid('<rect x="20" y="44" width="216" height="188" rx="38"/>', { at: [42, 50], size: 92, tone: 'red', depth: 18 })}
  ${solid(glyph('star'), { at: [43, 13], size: 19, tone: 'white', depth: 14, gloss: false })}
  <rect x="10" y="30" width="64" height="36" rx="7" fill="#7d1322"/>
  <linearGradient id="reel" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#b7c4dc"/><stop offset="0.3" stop-color="#fff"/><stop offset="0.75" stop-color="#fff"/><stop offset="1" stop-color="#b7c4dc"/></linearGradient>
  ${[13, 33, 53].map((x) => `<rect x="${x}" y="33" width="18" height="30" rx="3.5" fill="url(#reel)"/>`).join('')}
  ${[22, 42, 62].map((x) => solid(glyph('number-seven', 'bold'), { at: [x, 47.5], size: 27, tone: 'red', depth: 8, gloss: false })).join('')}
  ${solid('<rect x="40" y="100" width="176" height="56" rx="26"/>', { at: [42, 76], size: 56, tone: 'gold', depth: 14 })}`;

/**
 * The clip repeats the ball's middle (50, 48) and radius 41, so that the outer patches can run
 * beyond the edge and be cut to it. Change the sphere and the clip together. The highlight comes
 * after the clipped group to lie over the patches.
 */
const football = `
  ${sphere([50, 48], 41, ['#f4f8ff', '#8fa6d0'], 'skin')}
  <clipPath id="round"><circle cx="50" cy="48" r="41"/></clipPath>
  <g clip-path="url(#round)" fill="#1d4fae" stroke="#1d4fae" stroke-width="2" stroke-linejoin="round">
    <path d="M50 31L66 43L60 61H40L34 43Z"/><path d="M50 14V31M66 43L84 37M60 61L71 77M40 61L29 77M34 43L16 37" fill="none" stroke-width="3"/>
    <path d="M34 6L50 14L66 6V-4H34ZM84 37L78 19L92 8L104 30ZM71 77L89 74L96 90L70 98ZM29 77L11 74L4 90L30 98ZM16 37L22 19L8 8L-4 30Z"/></g>
  <path d="M20 30C26 18 36 11 48 10" fill="none" stroke="#fff" stroke-width="4" stroke-linecap="round" opacity="0.75"/>`;

/** A lottery ball with its number. */
const drawn = ([x, y], radius, colours, digit, id) => `${sphere([x, y], radius, colours, id)}
  <circle cx="${x}" cy="${y}" r="${radius * 0.58}" fill="#fff"/>
  ${solid(glyph(`number-${digit}`, 'bold'), { at: [x, y], size: radius * 1.25, tone: 'slate', depth: 0, gloss: false }).replaceAll('url(#slate)', '#27304a')}`;

/**
 * Each ball needs an id of its own, since all three end up in one SVG. Neighbours overlap, the
 * lower two by 5 (their middles are 47 apart, the radii add up to 52), and the later ball lies on
 * top.
 */
const lottery = [
  drawn([50, 29], 26, ['#ffd45c', '#d67a05'], 'eight', 'b1'),
  drawn([27, 68], 26, ['#ff8a80', '#b3122b'], 'six', 'b2'),
  drawn([74, 68], 26, ['#7cc0ff', '#1546a8'], 'nine', 'b3'),
].join('');

/**
 * The middle card comes after the two tilted ones so that it covers their inner edges; the chip
 * and its crown follow to lie on all three.
 */
const hand = `${cardPaper}
  ${playingCard([29, 49], 46, -18, 'club', '#252b40', -1)}${playingCard([73, 50], 46, 18, 'spade', '#252b40', 1)}${playingCard([51, 43], 46, 0, 'diamond', '#e0303f')}
  ${solid(disc, { at: [50, 82], size: 30, tone: 'gold', depth: 20 })}${solid(glyph('crown-simple'), { at: [50, 81], size: 19, tone: 'white', depth: 10, gloss: false })}`;

/**
 * Coordinates count from the middle of the square, because the group moves there before it tilts.
 * The buttons stand 8 away from (21, -8), the mirror image of the cross at (-21, -8).
 */
const pad = `<g transform="translate(50 50) rotate(-8)">
  ${solid(padBody, { at: [0, -3], size: 102, tone: 'violet', depth: 18 })}
  ${solid(cross, { at: [-21, -8], size: 23, tone: 'white', depth: 26 })}
  ${[
    [21, -16, 'gold'],
    [13, -8, 'green'],
    [29, -8, 'red'],
    [21, 0, 'aqua'],
  ]
    .map(([x, y, tone]) => solid(disc, { at: [x, y], size: 9, tone, depth: 30 }))
    .join('')}</g>`;

/**
 * The order of painting builds the fish: tail and back fin first, so that the body hides their
 * roots, then scales, eye and side fin on top. The solid parts share the same middle and size,
 * which keeps their paths on one common grid.
 */
const fish = `
  ${solid('<path d="M12 66C34 84 46 104 58 122C46 142 34 166 12 190C4 176 22 150 24 128C22 106 4 82 12 66z"/>', { at: [50, 50], size: 100, tone: 'red', depth: 12 })}
  ${solid('<path d="M96 74C112 40 150 26 186 34C182 56 182 66 190 84z"/>', { at: [50, 50], size: 100, tone: 'red', depth: 10 })}
  ${solid('<path d="M46 128C70 78 120 58 166 62C208 66 236 98 246 128C236 162 206 192 164 194C118 196 70 176 46 128z"/>', { at: [50, 50], size: 100, tone: 'gold', depth: 16 })}
  <path d="M68 25.5C60 38 60 64 68 76" fill="none" stroke="#b3610c" stroke-width="3" stroke-linecap="round" opacity="0.6"/>
  <path d="M32 39C37 46 37 56 32 63M43 32C49 44 49 60 43 70M54 28C61 42 61 60 54 74" fill="none" stroke="#fff3c4" stroke-width="3.4" stroke-linecap="round" opacity="0.75"/>
  <circle cx="79" cy="43" r="7" fill="#fff"/><circle cx="80.5" cy="43.5" r="4.2" fill="#27304a"/><circle cx="82" cy="42" r="1.4" fill="#fff"/>
  ${solid('<path d="M118 130C140 128 156 142 160 164C140 172 120 160 118 130z"/>', { at: [50, 50], size: 100, tone: 'red', depth: 8 })}
  ${sphere([88, 14], 6, ['#c5f7ff', '#1b86c4'], 'bubble1')}${sphere([74, 8], 4, ['#c5f7ff', '#1b86c4'], 'bubble2')}`;

/**
 * The two outer flames are written on the larger grid that `solid` scales down, the innermost one
 * directly in points of the square of 100, so its numbers can't be compared with theirs.
 */
const flame = `
  ${solid('<path d="M140 6C150 50 226 84 226 158C226 212 184 250 128 250C72 250 30 212 30 160C30 124 50 96 66 78C70 96 78 106 90 112C86 70 104 28 140 6z"/>', { at: [50, 49], size: 102, tone: 'red', depth: 12 })}
  ${solid('<path d="M138 88C146 120 188 134 188 182C188 218 162 240 128 240C94 240 68 218 68 184C68 160 80 146 90 136C94 146 100 152 108 154C106 126 118 102 138 88z"/>', { at: [50, 49.5], size: 102, tone: 'gold', depth: 0 })}
  <path d="M53 61C55 69 64 73 64 83C64 91 58 95.5 50 95.5C42 95.5 36 91 36 84C36 77 41 74 43 71C44 75 46 76 48 76C47 70 49 64 53 61z" fill="#fff7d6"/>`;

/**
 * The outline has the colour of the filling and is 2 wide, so a face grows by 1 on each side and
 * gets round corners. In `points` a minus sign also separates numbers: "0-20" is x 0, y -20.
 */
const face = (points, fill) =>
  `<path d="M${points}Z" fill="${fill}" stroke="${fill}" stroke-width="2" stroke-linejoin="round"/>`;
/**
 * The side faces stop at x -1 and 1, and start 2 below the edges of the top. The outlines of
 * `face` fill just these gaps, so a different stroke width there would make the faces overlap or
 * part.
 */
const cube = ([x, y], size, [top, left, right]) =>
  `<g transform="translate(${x} ${y}) scale(${size})">${face('0-20L18-10L0 0L-18-10', top)}${face('-18-8L-1 1.5V21L-18 11.5', left)}${face('18-8L1 1.5V21L18 11.5', right)}
    <path d="M-15-10L0-18.3L15-10" fill="none" stroke="#fff" stroke-width="1.6" stroke-linecap="round" stroke-linejoin="round" opacity="0.7"/></g>`;

/**
 * The same triangle is drawn twice, the thin light line on the broad one, to look like a round
 * bar. The cubes come last and hide its corners.
 */
const chain = `
  <path d="M50 27L24 70H76Z" fill="none" stroke="#ffc042" stroke-width="7" stroke-linejoin="round"/><path d="M50 27L24 70H76Z" fill="none" stroke="#ffe9a3" stroke-width="2.5" stroke-linejoin="round"/>
  ${cube([50, 25], 1.15, ['#9be3ff', '#2f9be6', '#1763b5'])}${cube([23, 72], 1.15, ['#bff5d6', '#2fc482', '#0f8054'])}${cube([77, 72], 1.15, ['#e0c4ff', '#8f58f0', '#552ab0'])}`;

/**
 * The pips are not part of the solids, so each group repeats the middle and turn of its die: (38,
 * 58) with -10 and (72, 32) with 14. Alter one and the pips slide off.
 */
const dice = `
  ${solid('<rect x="20" y="20" width="216" height="216" rx="48"/>', { at: [38, 58], size: 76, tone: 'blue', turn: -10, depth: 20 })}
  <g fill="#fff" transform="translate(38 58) rotate(-10)"><circle r="5.5"/><circle cx="-15" cy="-15" r="5.5"/><circle cx="15" cy="15" r="5.5"/><circle cx="15" cy="-15" r="5.5"/><circle cx="-15" cy="15" r="5.5"/></g>
  ${solid('<rect x="20" y="20" width="216" height="216" rx="48"/>', { at: [72, 32], size: 54, tone: 'white', turn: 14, depth: 20 })}
  <g fill="#e0303f" transform="translate(72 32) rotate(14)"><circle cx="-9" cy="9" r="5"/><circle cx="9" cy="-9" r="5"/></g>`;

/** Drawing, and the light and dark colour of the tile that it stands on while chosen. */
const categories = {
  live: [wheel, '#8f7bff', '#4a2fd0'],
  casino: [slots, '#4fd0f5', '#1767c9'],
  sports: [football, '#5fdc8c', '#0f8f5a'],
  lottery: [lottery, '#ff9dd0', '#c8358a'],
  card: [hand, '#ff8a7a', '#c9283f'],
  hq: [pad, '#ffd36b', '#ee8a1c'],
  blockchain: [chain, '#5f7bb8', '#26376b'],
  fish: [fish, '#4fdcec', '#1578cf'],
  hot: [flame, '#ffe08a', '#ff9a2b'],
  missing: [dice, '#a9c4f0', '#5b78b8'],
};

/**
 * 100 × 0.38 = 38, which leaves a margin of 1 on each side of the 40.
 */
const resting = (body) => ({
  svg: picture(SIZE, SIZE, `<g transform="translate(1 1) scale(0.38)">${body}</g>`),
});

/**
 * Puts the same drawing on a coloured tile, smaller than at rest: 100 × 0.304 = 30.4, from x 4.8
 * to 35.2. The dark rectangle ends 2 below the bright one and shows as the tile's lower edge.
 * `tile` and `shine` are declared in the same SVG as the body, so no drawing may use these ids.
 */
const chosen = (body, light, dark) => ({
  svg: picture(
    SIZE,
    SIZE,
    `<linearGradient id="tile" x1="0.2" y1="0" x2="0.7" y2="1"><stop offset="0" stop-color="${light}"/><stop offset="1" stop-color="${dark}"/></linearGradient>
    <linearGradient id="shine" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#fff" stop-opacity="0.55"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></linearGradient>
    <rect x="1" y="2" width="38" height="38" rx="12" fill="${dark}"/><rect x="1" y="0.5" width="38" height="37.5" rx="12" fill="url(#tile)"/>
    <path d="M1 12.5A12 12 0 0 1 13 .5H27A12 12 0 0 1 39 12.5V14Q20 22 1 14Z" fill="url(#shine)"/>
    <rect x="1.7" y="1.2" width="36.6" height="36.1" rx="11.3" fill="none" stroke="#fff" stroke-width="1" opacity="0.55"/>
    <ellipse cx="20" cy="33.5" rx="11" ry="2.5" fill="#0d1a33" opacity="0.35" filter="url(#soft)"/>
    <g transform="translate(4.8 3.9) scale(0.304)">${body}</g>${spark(33.5, 6.5, 2.6, '#fff', 0.95)}`,
  ),
});

/**
 * Each category yields two files, for instance `nav_btn_live.webp` and `nav_btn_live_active.webp`;
 * flatMap puts both pairs into one flat list for fromEntries. A new row in `categories` is enough
 * to get both.
 */
export const categoryIcons = Object.fromEntries(
  Object.entries(categories).flatMap(([name, [body, light, dark]]) => [
    [`apiIcon/nav_btn_${name}.webp`, resting(body)],
    [`apiIcon/nav_btn_${name}_active.webp`, chosen(body, light, dark)],
  ]),
);
