// Things of the gaming table, drawn on a square of 100.

const SUITS = {
  s: [
    '#1b2033',
    'M50 12C62 34 88 44 88 64a18 18 0 0 1-32 11q1 10 9 16H35q8-6 9-16A18 18 0 0 1 12 64C12 44 38 34 50 12Z',
  ],
  h: ['#e0203c', 'M50 88C20 62 10 50 10 34A20 20 0 0 1 50 26 20 20 0 0 1 90 34C90 50 80 62 50 88Z'],
  c: [
    '#1b2033',
    'M50 10a18 18 0 0 1 15 28 18 18 0 1 1-9 34q1 12 9 18H35q8-6 9-18a18 18 0 1 1-9-34A18 18 0 0 1 50 10Z',
  ],
  d: ['#e0203c', 'M50 8Q64 32 82 50 64 68 50 92 36 68 18 50 36 32 50 8Z'],
};

/**
 * Here turn is only a flag: any truthy value moves x2 to 1 and makes the gradient diagonal, while
 * the default empty string leaves it running straight down. The result has to be placed in the
 * same picture as the shapes that refer to its id, and an id may occur only once there.
 */
const gradient = (id, from, to, turn = '') =>
  `<linearGradient id="${id}" x1="0" y1="0" x2="${turn ? 1 : 0}" y2="1"><stop offset="0" stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`;

/** "As.Kh": the ace of spades and the king of hearts, fanned out. */
function cards(text) {
  const hand = text.split('.');
  // A single card is handled apart because the division would be by zero. Otherwise the fan spans
  // 34 degrees however many cards there are: two cards stand at -17 and 17, three at -17, 0 and
  // 17.
  const spread = hand.length === 1 ? 0 : 34 / (hand.length - 1);
  const drawn = hand.map((card, index) => {
    // The suit is the last character and the rank is all that stands before it, so "10h" gives
    // "10" and "h". A letter that SUITS lacks makes the destructuring below throw.
    const rank = card.slice(0, -1);
    const [ink, shape] = SUITS[card.at(-1)];
    const turn = hand.length === 1 ? 6 : -17 + index * spread;
    const size = rank.length > 1 ? 17 : 21;
    // The pivot at 50,108 lies below the card's lower edge at 89, so the cards spread as if held
    // in a hand. Later cards cover earlier ones, yet the rank in the upper left corner of each
    // stays in view.
    return `<g transform="rotate(${turn} 50 108)">
      <rect x="24" y="15" width="52" height="74" rx="7" fill="#0b1020" opacity="0.35" transform="translate(1.5 2.5)"/>
      <rect x="24" y="15" width="52" height="74" rx="7" fill="url(#paper)" stroke="#c8d0e4" stroke-width="1"/>
      <text x="35" y="35" text-anchor="middle" font-family="DejaVu Sans Condensed" font-weight="700" font-size="${size}" fill="${ink}">${rank}</text>
      <path d="${shape}" fill="${ink}" transform="translate(29 38) scale(0.13)"/>
      <path d="${shape}" fill="${ink}" transform="translate(36 42) scale(0.38)"/>
    </g>`;
  });
  return `<defs>${gradient('paper', '#ffffff', '#dde5f5')}</defs>${drawn.join('')}`;
}

/**
 * Coordinates are relative to the middle of the chip's upper face. The dark ellipse 7 lower comes
 * first, so that the face covers all of it but a rim, which reads as thickness.
 */
const chip = (x, y, colour, dark) => `<g transform="translate(${x} ${y})">
  <ellipse cy="7" rx="27" ry="13" fill="${dark}"/>
  <ellipse rx="27" ry="13" fill="${colour}"/>
  <ellipse rx="27" ry="13" fill="none" stroke="#fff" stroke-width="5" stroke-dasharray="9 12"/>
  <ellipse rx="17" ry="8" fill="${dark}" stroke="#fff" stroke-width="1.5"/>
  <ellipse cx="-5" cy="-2" rx="8" ry="3" fill="#fff" opacity="0.35"/></g>`;

function chips() {
  // Level 0 lies at y and each further chip 8 higher, so five chips from 58 stand at 58, 50, 42,
  // 34 and 26. They are joined from the bottom up because each chip must cover the one under it.
  const stack = (x, y, count, colour, dark) =>
    Array.from({ length: count }, (_, level) => chip(x, y - level * 8, colour, dark)).join('');
  // The stacks run from back to front, with y at 58, 68 and 82, so that the nearer ones overlap
  // those behind.
  return (
    stack(68, 58, 5, '#2f7df0', '#123f92') +
    stack(34, 68, 4, '#e8324f', '#8a1028') +
    stack(62, 82, 2, '#23b573', '#0b5c39')
  );
}

/**
 * Zero degrees is the top and angles grow clockwise, hence sine for x and minus cosine for y:
 * point(0, 39) gives "50 11". The text goes straight into path data.
 */
const point = (degrees, radius) => {
  const turn = (degrees * Math.PI) / 180;
  return `${50 + radius * Math.sin(turn)} ${50 - radius * Math.cos(turn)}`;
};

function wheel() {
  // Twenty pockets of 18 degrees close the circle. Each reaches 9 degrees to both sides of its
  // middle, so pocket 0 sits centred at the top. Another count needs another angle.
  const pockets = Array.from({ length: 20 }, (_, index) => {
    // The green pocket parts the red ones at 19 and 1, so no two neighbours share a colour. This
    // relies on the count being even.
    const colour = index === 0 ? '#16a05d' : index % 2 ? '#d3203a' : '#171b2c';
    return `<path d="M50 50L${point(index * 18 - 9, 39)}A39 39 0 0 1 ${point(index * 18 + 9, 39)}Z" fill="${colour}" stroke="#f3d27a" stroke-width="0.7"/>`;
  }).join('');
  // The pockets are wedges that meet in the middle, and the disc of radius 25 drawn after them
  // hides their points. Each bar runs right through the centre, so four bars at steps of 45
  // degrees make eight spokes.
  return `<defs>${gradient('rim', '#ffe9a8', '#a8691a', 1)}${gradient('hub', '#fff3c4', '#c98a2b', 1)}</defs>
    <circle cx="50" cy="50" r="47" fill="url(#rim)"/><circle cx="50" cy="50" r="41" fill="#5b2d0f"/>${pockets}
    <circle cx="50" cy="50" r="25" fill="#6b3413" stroke="#f3d27a"/><circle cx="50" cy="50" r="19" fill="url(#rim)"/>
    ${[0, 45, 90, 135].map((turn) => `<rect x="47.5" y="22" width="5" height="56" rx="2.5" fill="url(#hub)" transform="rotate(${turn} 50 50)"/>`).join('')}
    <circle cx="50" cy="50" r="8" fill="url(#hub)" stroke="#8a5717"/><circle cx="74" cy="28" r="4.5" fill="#fff" stroke="#b9c3d8"/>
    <path d="M14 36A40 40 0 0 1 60 9" fill="none" stroke="#fff" stroke-width="3" opacity="0.55" stroke-linecap="round"/>`;
}

/**
 * Pip places as steps from the middle of a die, x to the right and y down. The dice function
 * multiplies them by 9.5, so [-1, 1] lands at -9.5, 9.5, in the lower left.
 */
const PIPS = {
  1: [[0, 0]],
  2: [
    [-1, -1],
    [1, 1],
  ],
  3: [
    [-1, -1],
    [0, 0],
    [1, 1],
  ],
  4: [
    [-1, -1],
    [1, 1],
    [-1, 1],
    [1, -1],
  ],
  5: [
    [-1, -1],
    [1, 1],
    [-1, 1],
    [1, -1],
    [0, 0],
  ],
  6: [
    [-1, -1],
    [1, 1],
    [-1, 1],
    [1, -1],
    [-1, 0],
    [1, 0],
  ],
};

/** "4.5.6": dice that show these numbers. */
function dice(text) {
  const values = text.split('.');
  // Three dice form a triangle; any other number takes the layout for two. Each place is x, y and
  // a tilt in degrees. The text may therefore hold three numbers at most, as a die without a place
  // would throw.
  const places =
    values.length === 3
      ? [
          [29, 66, -12],
          [71, 68, 9],
          [50, 30, 4],
        ]
      : [
          [32, 60, -12],
          [68, 44, 11],
        ];
  const drawn = values.map((value, index) => {
    const [x, y, turn] = places[index];
    // The value stays a string, which works as a key of PIPS and is why it is compared with '1'
    // and '4'. A one gets a larger red pip, and the pips of a four are red too.
    const pips = PIPS[value].map(
      ([a, b]) =>
        `<circle cx="${a * 9.5}" cy="${b * 9.5}" r="${value === '1' ? 6.5 : 4.2}" fill="${value === '1' || value === '4' ? '#d3203a' : '#1b2033'}"/>`,
    );
    // The die is moved first and then turned, so it tilts about its own middle. The grey square 3
    // lower shows as its edge.
    return `<g transform="translate(${x} ${y}) rotate(${turn})"><rect x="-19" y="-16" width="38" height="38" rx="8" fill="#8d97b5"/><rect x="-19" y="-19" width="38" height="38" rx="8" fill="url(#bone)" stroke="#fff"/>${pips.join('')}</g>`;
  });
  return `<defs>${gradient('bone', '#ffffff', '#d3dcef')}</defs>${drawn.join('')}`;
}

const BALLS = [
  ['#ff6b6b', '#b3122b'],
  ['#5aa9ff', '#1546a8'],
  ['#ffcf4a', '#c77a05'],
  ['#5fdc8c', '#0c7a45'],
];

/** "8.18.28": numbered lottery balls. */
function balls(text) {
  const numbers = text.split('.');
  // Layouts by number of balls, each place being x, y and radius. Only one to three balls have a
  // layout.
  const places = {
    1: [[50, 50, 40]],
    2: [
      [34, 58, 30],
      [68, 38, 27],
    ],
    3: [
      [30, 66, 27],
      [72, 66, 25],
      [50, 30, 27],
    ],
  }[numbers.length];
  // The first number picks where the colours start, so different texts vary while the same text
  // keeps its colours. "6.8.9" gives 6 % 4 = 2 and so yellow, green and red; "8.18.28" starts at 0
  // with red.
  const shift = Number(numbers[0]) % BALLS.length;
  const drawn = numbers.map((number, index) => {
    const [x, y, radius] = places[index];
    const [light, dark] = BALLS[(index + shift) % BALLS.length];
    // Every ball carries its own gradient, numbered by index, because the colours differ. All
    // sizes follow the radius: two digits on a ball of 30 are set at 19.2, with the baseline 7.5
    // below the middle.
    return `<radialGradient id="ball${index}" cx="0.35" cy="0.28" r="0.85"><stop offset="0" stop-color="#fff"/><stop offset="0.22" stop-color="${light}"/><stop offset="1" stop-color="${dark}"/></radialGradient>
      <circle cx="${x}" cy="${y}" r="${radius}" fill="url(#ball${index})"/><circle cx="${x}" cy="${y}" r="${radius * 0.56}" fill="#fff"/>
      <text x="${x}" y="${y + radius * 0.25}" text-anchor="middle" font-family="DejaVu Sans Condensed" font-weight="700" font-size="${radius * (number.length > 1 ? 0.64 : 0.74)}" fill="#1b2033">${number}</text>`;
  });
  return drawn.join('');
}

/** "東南": mahjong tiles with these signs. */
function tiles(text) {
  // Signs not listed here are drawn in the dark ink given as the fallback below.
  const inks = { 發: '#0c8a4a', 二: '#d3203a', 一: '#d3203a', 八: '#1546a8', 九: '#1546a8' };
  // Spreading splits by code point, so a sign that takes two UTF-16 units stays whole.
  const signs = [...text];
  // The middles lie 44 apart, at 27 and 71, and the second tile stands 6 higher and leans the
  // other way. Two signs fill the square; the middle of a third would be at 115, outside it.
  return `<defs>${gradient('ivory', '#ffffff', '#e4e9f3')}${gradient('back', '#2fbf7f', '#0b6a43')}</defs>${signs
    .map((sign, index) => {
      const x = 27 + index * 44;
      return `<g transform="translate(${x} ${54 - index * 6}) rotate(${index ? 7 : -7})">
        <rect x="-21" y="-26" width="42" height="62" rx="7" fill="url(#back)"/><rect x="-21" y="-31" width="42" height="60" rx="7" fill="url(#ivory)" stroke="#cbd3e2"/>
        <text y="12" text-anchor="middle" font-family="Noto Serif CJK SC" font-weight="700" font-size="33" fill="${inks[sign] ?? '#1b2033'}">${sign}</text></g>`;
    })
    .join('')}`;
}

/** Round pieces: red and white ones, or pieces with these signs. */
function discs(text = '') {
  const signs = [...text];
  const places = [
    [32, 36],
    [68, 34],
    [34, 70],
    [70, 68],
  ];
  // Signs need room, so they get two large discs, and signs past the second are not drawn. Without
  // text there are four small plain discs.
  const shown = signs.length
    ? [
        [33, 56],
        [68, 42],
      ]
    : places;
  // With signs both discs are white, and red only means the ink of the first one's ring and sign.
  // Without signs, red fills discs 1 and 2, which face each other across the diagonal. If just one
  // sign is given, the second disc gets the plain inner ring instead.
  return `<defs>${gradient('white', '#ffffff', '#c9d3e8')}${gradient('red', '#ff6b6b', '#b3122b')}</defs>${shown
    .map(([x, y], index) => {
      const radius = signs.length ? 28 : 18;
      const red = signs.length ? index === 0 : index === 1 || index === 2;
      const sign = signs[index]
        ? `<circle cx="${x}" cy="${y}" r="${radius - 5}" fill="none" stroke="${red ? '#b3122b' : '#1b2033'}" stroke-width="1.6"/><text x="${x}" y="${y + 12}" text-anchor="middle" font-family="Noto Serif CJK SC" font-weight="700" font-size="32" fill="${red ? '#b3122b' : '#1b2033'}">${signs[index]}</text>`
        : `<circle cx="${x}" cy="${y}" r="${radius - 6}" fill="none" stroke="#fff" stroke-width="2" opacity="0.6"/>`;
      return `<circle cx="${x}" cy="${y + 4}" r="${radius}" fill="#000" opacity="0.35"/><circle cx="${x}" cy="${y}" r="${radius}" fill="url(#${red && !signs.length ? 'red' : 'white'})" stroke="#fff"/>${sign}`;
    })
    .join('')}`;
}

/**
 * The functions return markup without an svg element around it, so the caller has to supply one
 * that fits the square of 100.
 */
export const props = { cards, chips, wheel, dice, balls, tiles, discs };
