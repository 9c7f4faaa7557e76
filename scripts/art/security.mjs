// The security centre: the shield and the rings that turn around it.
import { glyph, picture, solid, spark } from './kit.mjs';

const SIZE = 190;
const middle = SIZE / 2;
const light = '#d3e9ff';

/**
 * The origin moves to the middle of the square, so the rings can be given by radius and angle
 * alone.
 */
const layer = (body) => ({
  svg: picture(SIZE, SIZE, `<g transform="translate(${middle} ${middle})">${body}</g>`),
});

/**
 * Zero degrees points right and angles grow clockwise. The values come back as strings with two
 * decimals, fit for markup but not for further sums.
 */
const at = (radius, degrees) => {
  const angle = (degrees * Math.PI) / 180;
  return [radius * Math.cos(angle), radius * Math.sin(angle)].map((value) => value.toFixed(2));
};

/** Pieces of a ring, all of one length. */
const arcs = (radius, starts, length, width, opacity = 1) =>
  starts
    .map((start) => {
      const [x, y] = at(radius, start);
      // The arc is drawn with the large-arc flag at 0, so a length must stay below 180 degrees.
      // The ones used are 76 and 26.
      const [endX, endY] = at(radius, start + length);
      return `<path d="M${x} ${y}A${radius} ${radius} 0 0 1 ${endX} ${endY}" fill="none" stroke="${light}"
        stroke-width="${width}" stroke-linecap="round" opacity="${opacity}"/>`;
    })
    .join('');

/**
 * The circles lie over one another, so their light adds up towards the middle: one layer of 0.17
 * at the rim, about 0.53 where all four overlap.
 */
const halo = [94, 78, 62, 46]
  .map((radius) => `<circle r="${radius}" fill="#5fb0ff" opacity="0.17"/>`)
  .join('');

/**
 * Sixty ticks of 6 degrees close the circle. Every fifth, at steps of 30 degrees, is longer and
 * brighter.
 */
const ticks = Array.from({ length: 60 }, (_, index) => {
  const [x, y] = at(68, index * 6);
  const [endX, endY] = at(index % 5 ? 72 : 75, index * 6);
  return `<path d="M${x} ${y}L${endX} ${endY}" stroke="${light}" stroke-width="1" opacity="${index % 5 ? 0.35 : 0.8}"/>`;
}).join('');

const comet = [0, 120, 240]
  .map((start) => {
    const [x, y] = at(84, start);
    // The tail begins 26 degrees before the head and ends at it, so it trails a clockwise turn.
    return `${arcs(84, [start - 26], 26, 1.4, 0.55)}<circle cx="${x}" cy="${y}" r="3.2" fill="#fff"/>`;
  })
  .join('');

/** In the order in which they lie on each other. */
const layers = [
  layer(`${halo}<circle r="84" fill="none" stroke="${light}" stroke-width="0.8" opacity="0.4"/>`),
  layer(ticks),
  layer(arcs(58, [10, 130, 250], 76, 3, 0.85)),
  layer(comet),
  {
    svg: picture(
      55,
      60,
      `${solid(glyph('shield'), { at: [27.5, 28], size: 64, tone: 'white', depth: 12 })}
      ${solid(glyph('shield'), { at: [27.5, 28.5], size: 50, tone: 'blue', depth: 0 })}
      <path d="M19 28L25.500 34.500L37 22" fill="none" stroke="#fff" stroke-width="4.6" stroke-linecap="round" stroke-linejoin="round"/>
      ${spark(44, 9, 4, '#fff', 0.95)}`,
    ),
  },
];

/**
 * The file number comes from the place in layers, with the halo as 1 and the shield as 5. Moving
 * an entry renames the files.
 */
export const security = Object.fromEntries(
  layers.map((drawn, index) => [`security/security_dynamic_img${index + 1}.webp`, drawn]),
);
