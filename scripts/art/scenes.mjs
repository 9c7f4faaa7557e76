// What lies behind a cover's symbols; each is drawn on a square of 240.

const list = (count, draw) => Array.from({ length: count }, (_, index) => draw(index)).join('');

/**
 * A triangle from 120,104, with angles clockwise from the right. The reach of 260 exceeds the
 * distance to the farthest corner, about 181, so its outer edge never shows.
 */
const ray = (angle, spread, light) => {
  const at = (degrees) => {
    const turn = (degrees * Math.PI) / 180;
    return `${120 + 260 * Math.cos(turn)},${104 + 260 * Math.sin(turn)}`;
  };
  return `<polygon points="120,104 ${at(angle)} ${at(angle + spread)}" fill="${light}" opacity="0.17"/>`;
};

/**
 * The opacity belongs to the group and not to the single shapes; otherwise the places where the
 * circles overlap would stand out.
 */
const cloud = (x, y, size, light, opacity) =>
  `<g transform="translate(${x} ${y}) scale(${size})" fill="${light}" opacity="${opacity}"><circle r="18"/><circle cx="22" cy="-9" r="22"/><circle cx="48" cy="0" r="17"/><rect x="-18" y="0" width="83" height="17" rx="8"/></g>`;

const star = (x, y, size, light, opacity) =>
  `<path transform="translate(${x} ${y}) scale(${size})" d="M0-5Q.6-.6 5 0 .6.6 0 5-.6.6-5 0-.6-.6 0-5Z" fill="${light}" opacity="${opacity}"/>`;

/**
 * Every star draws its numbers in the order x, y, size, opacity. Nothing starts below 190, which
 * keeps the lowest part of the square clear.
 */
export const starlight = (random, count) =>
  list(count, () => star(random(0, 240), random(0, 190), random(0.5, 1.9), '#fff', random(0.35, 0.95)));

/**
 * Each scene takes a random function, called with a lower and an upper bound, and a light colour.
 * With a seeded function the order and number of the calls are part of the picture: one call more
 * or less shifts all values after it.
 */
export const scenes = {
  rays: (random, light) => {
    // The rays repeat every 30 degrees, so a start between 0 and 30 already covers every position.
    // Each is 14 wide and leaves a gap of 16.
    const start = random(0, 30);
    return list(12, (index) => ray(start + index * 30, 14, light));
  },
  // The beams start 54 apart above the square, but their feet move by only a fifth of x, 10.8
  // apart. Each foot is 220 wide, so the three overlap on the lit floor.
  stage: (random, light) =>
    [-62, -8, 46]
      .map(
        (x) =>
          `<polygon points="${x + 66},-20 ${x + 84},-20 ${x + 190 - x * 0.8},250 ${x - 30 - x * 0.8},250" fill="${light}" opacity="0.13"/>`,
      )
      .join('') +
    `<ellipse cx="120" cy="196" rx="${random(112, 130)}" ry="30" fill="${light}" opacity="0.2"/>`,
  // The height is fixed by the index, from 30 to 174, and only x and size vary, so the clouds
  // cannot all gather at one height.
  clouds: (random, light) =>
    list(5, (index) => cloud(random(-20, 200), 30 + index * 36, random(0.8, 1.5), light, 0.15)),
  arch: (random, light) =>
    list(3, (index) => {
      // The radius below is 120 minus this inset, half the width between the legs, so the half
      // circle always meets them. An inset of 14 gives legs at 14 and 226 and a radius of 106.
      const inset = 14 + index * 20 + random(0, 3);
      return `<path d="M${inset} 260V${110 + index * 8}A${120 - inset} ${120 - inset} 0 0 1 ${240 - inset} ${110 + index * 8}V260Z" fill="${light}" opacity="0.09" stroke="${light}" stroke-width="1.5"/>`;
    }),
  bokeh: (random, light) =>
    list(
      20,
      () =>
        `<circle cx="${random(0, 240)}" cy="${random(0, 200)}" r="${random(4, 26)}" fill="${light}" opacity="${random(0.06, 0.2)}"/>`,
    ),
  // The stripes start at -100 and are 400 long so that they still reach the corners once turned.
  stripes: (random, light) =>
    list(
      9,
      (index) =>
        `<rect x="${index * 44 - 100}" y="-60" width="20" height="400" transform="rotate(${24 + random(0, 1)} 120 120)" fill="${light}" opacity="0.14"/>`,
    ),
  grid: (random, light) =>
    list(
      9,
      (index) =>
        `<path d="M${120 + (index - 4) * 16} 128L${120 + (index - 4) * 78} 250" stroke="${light}" stroke-width="1.6" opacity="0.5"/>`,
    ) +
    [130, 138, 150, 167, 190, 220]
      .map((y) => `<path d="M0 ${y}H240" stroke="${light}" stroke-width="1.6" opacity="0.5"/>`)
      .join('') +
    list(16, () => star(random(0, 240), random(0, 110), random(0.5, 1.4), '#fff', 0.7)),
  streaks: (random, light) =>
    list(
      15,
      () =>
        `<rect x="${random(-60, 200)}" y="${random(0, 230)}" width="${random(50, 150)}" height="${random(1.5, 5)}" rx="2" fill="${light}" opacity="${random(0.15, 0.5)}" transform="rotate(-22 120 120)"/>`,
    ),
  stars: (random, light) =>
    `<circle cx="${random(30, 210)}" cy="42" r="26" fill="${light}" opacity="0.25"/>${starlight(random, 34)}`,
  hills: (random, light) =>
    `<circle cx="${random(40, 200)}" cy="70" r="34" fill="${light}" opacity="0.45"/>` +
    list(3, (index) => {
      const top = 118 + index * 30;
      // T mirrors the control point before it, so the ridge passes its middle without a corner.
      // Nearer hills lie 30 lower and are darker, from 0.16 to 0.28.
      return `<path d="M-10 ${top + 24}Q${random(20, 70)} ${top - 34} ${random(95, 130)} ${top}T250 ${top - 8}V250H-10Z" fill="#001018" opacity="${0.16 + index * 0.06}"/>`;
    }),
  leaves: (random, light) =>
    list(
      14,
      () =>
        `<path transform="translate(${random(0, 240)} ${random(0, 220)}) rotate(${random(0, 360)}) scale(${random(0.8, 2)})" d="M0 0Q18-14 40 0 18 14 0 0Z" fill="${light}" opacity="0.16"/>`,
    ),
  facets: (random, light) =>
    list(16, () => {
      const [x, y, size] = [random(-20, 240), random(-20, 200), random(24, 70)];
      return `<polygon points="${x},${y} ${x + size},${y + size * 0.3} ${x + size * 0.4},${y + size}" fill="${light}" opacity="${random(0.06, 0.2)}"/>`;
    }),
  waves: (random, light) =>
    list(5, (index) => {
      const y = 70 + index * 32;
      // Six arcs of 60 make a wave 360 long that starts at -60 minus the shift. At the largest
      // shift it runs from -120 to 240 and just reaches the right edge, so a larger shift needs
      // more arcs.
      const shift = random(0, 60);
      return `<path d="M${-60 - shift} ${y}q30-20 60 0t60 0 60 0 60 0 60 0 60 0V260H-80Z" fill="${light}" opacity="0.1"/>`;
    }),
  deep: (random, light) =>
    list(
      6,
      (index) =>
        `<polygon points="${index * 44 - 10},-10 ${index * 44 + 12},-10 ${index * 54 - 30 + random(0, 30)},240 ${index * 54 - 80},240" fill="${light}" opacity="0.12"/>`,
    ) +
    list(
      14,
      () =>
        `<circle cx="${random(0, 240)}" cy="${random(20, 220)}" r="${random(2, 8)}" fill="none" stroke="#fff" stroke-width="1.4" opacity="0.5"/>`,
    ),
  // Folds 26 apart, bright and faint by turns; each one's edges bulge to the side between the same
  // top and bottom.
  curtain: (random, light) =>
    list(
      10,
      (index) =>
        `<path d="M${index * 26 - 8} -5h15q${random(2, 8)} 120 0 250h-15q-8-130 0-250Z" fill="${light}" opacity="${index % 2 ? 0.08 : 0.2}"/>`,
    ),
};
