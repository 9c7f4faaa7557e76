// The flags beside the phone codes, 3 by 2 each whatever the country's own proportion.

const WIDTH = 90;
/**
 * With 90 across this gives 3 to 2. Many drawings place their parts by literals such as the middle
 * 45 30, so the two measures can't be changed alone.
 */
const HEIGHT = 60;

const rect = (x, y, width, height, fill) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" fill="${fill}"/>`;

/** Bands from top to bottom as [colour, share]. */
function bands(rows) {
  // Shares count against their sum, not as percentages: 2, 1 and 1 add up to 4 and give bands of
  // 30, 15 and 15.
  const whole = rows.reduce((sum, [, share]) => sum + share, 0);
  let top = 0;
  return rows
    .map(([colour, share]) => {
      const height = (share / whole) * HEIGHT;
      // The extra 0.1 runs under the next band, which is drawn later, so no hairline shows at the
      // seam. It isn't added to `top`, and below the last band the picture's edge cuts it off.
      const drawn = rect(0, top, WIDTH, height + 0.1, colour);
      top += height;
      return drawn;
    })
    .join('');
}

/** A star with its first point upwards, turned by `turn` degrees. */
function star(x, y, radius, fill, { points = 5, inner = 0.382, turn = 0 } = {}) {
  const corners = Array.from({ length: points * 2 }, (_, index) => {
    // One step is half a turn divided by `points`, 36 degrees for five. Taking off a quarter turn
    // puts corner 0 at the top, since y grows downwards, and a positive `turn` goes clockwise.
    const angle = (index * Math.PI) / points - Math.PI / 2 + (turn * Math.PI) / 180;
    const length = index % 2 ? radius * inner : radius;
    return `${(x + length * Math.cos(angle)).toFixed(2)},${(y + length * Math.sin(angle)).toFixed(2)}`;
  });
  return `<polygon points="${corners.join(' ')}" fill="${fill}"/>`;
}

/** A small star that points at the large one. */
const towards = ([x, y], [toX, toY]) =>
  star(x, y, 3, '#ffde00', { turn: (Math.atan2(toY - y, toX - x) * 180) / Math.PI + 90 });

/**
 * Grows upwards from the origin, so the group that holds it has to move the origin to the middle
 * of the flower; five turns of 72 degrees close the circle.
 */
const petal = (turn) =>
  `<g transform="rotate(${turn})"><path d="M0 0C-9-4-10-15-3-20C4-21 8-14 5-9C3-5 1-3 0 0Z" fill="#fff"/><path d="M0-3C-3-7-3-11-1-14" fill="none" stroke="#de2910" stroke-width="0.9"/>${star(-1, -14.6, 1.5, '#de2910')}</g>`;

/**
 * `lines` runs from top to bottom, true for a whole bar. Rows start at -5, -1.25 and 2.5 and the
 * last ends at 5, so the sign turns about its own middle. A broken bar is two of 6.9 with 1.2
 * between, 15 in all like a whole one.
 */
const trigram = (x, y, turn, lines) =>
  `<g transform="translate(${x} ${y}) rotate(${turn})" fill="#000">${lines
    .map((whole, row) => {
      const top = -5 + row * 3.75;
      return whole
        ? rect(-7.5, top, 15, 2.5, '#000')
        : rect(-7.5, top, 6.9, 2.5, '#000') + rect(0.6, top, 6.9, 2.5, '#000');
    })
    .join('')}</g>`;

/**
 * The spokes stand 15 degrees apart, 24 × 15 = 360. At length 8 they end inside the stroke of the
 * ring, which covers radii 7.75 to 9.05.
 */
const chakra = Array.from(
  { length: 24 },
  (_, index) => `<path d="M0 0V-8" stroke="#000080" stroke-width="0.6" transform="rotate(${index * 15})"/>`,
).join('');

/** By the code that names the picture. */
const drawings = {
  CN:
    rect(0, 0, WIDTH, HEIGHT, '#de2910') +
    star(15, 15, 9, '#ffde00') +
    [
      [30, 6],
      [36, 12],
      [36, 21],
      [30, 27],
    ]
      .map((at) => towards(at, [15, 15]))
      .join(''),
  HK:
    rect(0, 0, WIDTH, HEIGHT, '#de2910') +
    `<g transform="translate(45 30)">${[0, 72, 144, 216, 288].map(petal).join('')}</g>`,
  MY:
    bands(Array.from({ length: 14 }, (_, row) => [row % 2 ? '#fff' : '#cc0001', 1])) +
    rect(0, 0, 45, (HEIGHT * 8) / 14, '#010066') +
    '<path d="M27.5 8.1A11 11 0 1 0 27.5 26.2A9.2 9.2 0 1 1 27.5 8.1Z" fill="#fc0"/>' +
    star(29.5, 17.1, 8, '#fc0', { points: 14, inner: 0.55 }),
  VN: rect(0, 0, WIDTH, HEIGHT, '#da251d') + star(45, 31, 18, '#ff0'),
  JP: `${rect(0, 0, WIDTH, HEIGHT, '#fff')}<circle cx="45" cy="30" r="18" fill="#bc002d"/>`,
  IN:
    bands([
      ['#ff9933', 1],
      ['#fff', 1],
      ['#138808', 1],
    ]) +
    `<g transform="translate(45 30)"><circle r="8.4" fill="none" stroke="#000080" stroke-width="1.3"/><circle r="1.6" fill="#000080"/>${chakra}</g>`,
  CO: bands([
    ['#fcd116', 2],
    ['#003893', 1],
    ['#ce1126', 1],
  ]),
  BR:
    rect(0, 0, WIDTH, HEIGHT, '#009b3a') +
    '<path d="M45 6L82 30 45 54 8 30Z" fill="#fedf00"/><clipPath id="globe"><circle cx="45" cy="30" r="15"/></clipPath><circle cx="45" cy="30" r="15" fill="#002776"/>' +
    '<g clip-path="url(#globe)"><path d="M28 27Q46 22 62 37" fill="none" stroke="#fff" stroke-width="2.6"/></g>' +
    [
      [36, 33],
      [41, 37],
      [46, 34],
      [50, 39],
      [44, 41],
      [53, 23],
    ]
      .map(([x, y]) => star(x, y, 1.2, '#fff'))
      .join(''),
  TH: bands([
    ['#a51931', 1],
    ['#f4f5f8', 1],
    ['#2d2a4a', 2],
    ['#f4f5f8', 1],
    ['#a51931', 1],
  ]),
  ID: bands([
    ['#ce1126', 1],
    ['#fff', 1],
  ]),
  KR:
    rect(0, 0, WIDTH, HEIGHT, '#fff') +
    '<g transform="translate(45 30) rotate(33.7)"><circle r="15" fill="#0047a0"/><path d="M-15 0A15 15 0 0 1 15 0A7.5 7.5 0 0 1 0 0A7.5 7.5 0 0 0-15 0Z" fill="#cd2e3a"/></g>' +
    trigram(20, 13.3, -56.3, [true, true, true]) +
    trigram(70, 46.7, -56.3, [false, false, false]) +
    trigram(70, 13.3, 56.3, [false, true, false]) +
    trigram(20, 46.7, 56.3, [true, false, true]),
};

/**
 * The frame comes last and sits half a unit in, so its stroke of 1 lies wholly inside the picture;
 * it gives white flags an edge on a white page.
 */
const framed = (drawing) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${HEIGHT}">${drawing}<rect x="0.5" y="0.5" width="${WIDTH - 1}" height="${HEIGHT - 1}" fill="none" stroke="#000" stroke-opacity="0.16"/></svg>`;

/**
 * The values are bare SVG text, without the `{ svg }` wrapper that `icon` in icons.mjs gives.
 */
export const flags = Object.fromEntries(Object.entries(drawings).map(([code, art]) => [code, framed(art)]));
