// Pictures of the sports pages. They stand on near-black whatever the app's look.
import { emptyStates } from './emptyStates.mjs';
import { icon } from './icons.mjs';
import { glyph, picture, place } from './kit.mjs';

/**
 * Pairs of colours such as this one feed gradients: fade() unpacks exactly two stops, first and
 * last. The same pair also goes to icon(), so the highlighted icons, the pick's corner and the
 * bubble change together when it is edited.
 */
const accent = ['#ffd60a', '#f6a800'];
/**
 * Must stay a single string. halfTime and letters() write it straight into a stroke attribute,
 * where a pair would turn into two colours joined by a comma and no longer be a valid paint.
 */
const muted = '#a9a6a4';
const white = '#ffffff';
const dark = '#333333';
const hot = ['#ff8a3c', '#f6440b'];
/**
 * Spans 56 to 200 on both axes round the point 128,128. my_img_user01 passes it along as `behind`;
 * my_img_user, with the same glyph, does without.
 */
const paper = '<circle cx="128" cy="128" r="72" fill="#fff"/>';

/** Letters as strokes, each in a box 10 high. */
const strokes = {
  H: [7, 'M0 0V10M7 0V10M0 5H7'],
  T: [7, 'M0 0H7M3.5 0V10'],
  L: [5.5, 'M0 0V10H5.5'],
  I: [0, 'M0 0V10'],
  V: [7.5, 'M0 0L3.75 10L7.5 0'],
  E: [5.5, 'M5.5 0H0V10H5.5M0 5H4.6'],
};

/**
 * Writes text as stroked paths, so the result doesn't depend on the fonts of the machine that
 * renders it. The text is centred on [x, y], both across and down. Each character needs an entry
 * in `strokes`: a small letter, a space or a digit has none, and unpacking its missing entry
 * throws.
 */
function letters(text, { at: [x, y], height, colour = white, weight = 1.7 }) {
  let left = 0;
  const drawn = [...text].map((letter) => {
    const [width, path] = strokes[letter];
    // Kept before `left` moves on, because the path below is placed where this letter begins, not
    // where the next one will.
    const from = left;
    left += width + 3.4;
    return `<path transform="translate(${from} 0)" d="${path}"/>`;
  });
  const scale = height / 10;
  // The last letter has added a gap that nothing follows, so it comes off before halving. LIVE at
  // height 6.4 is 28.7 * 0.64 = 18.4 wide; centred on 15 it starts at 5.8 and ends at 24.2.
  const start = x - ((left - 3.4) * scale) / 2;
  // The weight is given in the units of the 10-high box and shrinks with the group's scale. Small
  // text therefore needs a larger number: 1.9 at height 5.4 gives a line of 1.03, close to the
  // 1.09 that 1.7 gives at height 6.4.
  return `<g transform="translate(${start} ${y - height / 2}) scale(${scale})" fill="none" stroke="${colour}"
    stroke-width="${weight}" stroke-linecap="round" stroke-linejoin="round">${drawn.join('')}</g>`;
}

/**
 * The default angle runs from the top left to the bottom right of whatever shape is filled, so one
 * gradient fits shapes of different sizes. The id has to be unique within a picture and match the
 * url(#...) that uses it; an id may return in another picture, as each is an svg of its own.
 */
const fade = (id, [from, to], angle = 'x2="1" y2="1"') =>
  `<linearGradient id="${id}" ${angle}><stop offset="0" stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`;

/** A plate that the member's level is written on. */
const level = (colours) =>
  picture(
    30,
    16,
    `${fade('plate', colours)}
    <rect x="5" y="2" width="24.5" height="12" rx="6" fill="url(#plate)"/>
    <g fill="url(#plate)" stroke="#242121" stroke-width="10" transform="${place([8, 8], 17)}">${glyph('seal')}</g>
    <g fill="#fff" transform="${place([8, 8], 9)}">${glyph('crown-simple')}</g>`,
  );

/**
 * The radius of 7 is half the height, which makes the ends full half circles. The word takes up
 * 3.8 to 10.2 of the 14 units in height.
 */
const live = picture(
  30,
  14,
  `${fade('live', ['#ff4d4d', '#f66b00'])}<rect width="30" height="14" rx="7" fill="url(#live)"/>
  ${letters('LIVE', { at: [15, 7], height: 6.4 })}`,
);

/**
 * The frame is inset by 0.6, half of its stroke, so the line's outer edge falls exactly on the
 * picture's border. With a smaller inset the border would cut the line thinner.
 */
const halfTime = picture(
  18,
  12,
  `<rect x="0.6" y="0.6" width="16.8" height="10.8" rx="3" fill="none" stroke="${muted}" stroke-width="1.2"/>
  ${letters('HT', { at: [9, 6], height: 5.4, colour: muted, weight: 1.9 })}`,
);

/** The mark in the corner of the expert's pick. */
const pick = picture(
  28,
  21,
  `${fade('pick', accent)}<path d="M10 0H28L14 21H0V10A10 10 0 0 1 10 0Z" fill="url(#pick)"/>
  <g fill="${dark}" transform="${place([9.5, 9], 12)}">${glyph('check', 'bold')}</g>`,
);

/** Points at the letter that it repeats. */
const bubble = picture(
  56,
  44,
  `${fade('bubble', accent)}<path d="M22 0A22 22 0 1 0 37 38.1L56 22L37 5.9A22 22 0 0 0 22 0Z" fill="url(#bubble)"/>`,
);

/** Behind an expert's name: a stadium at night. */
const stadium = picture(
  375,
  300,
  `<linearGradient id="night" x2="0" y2="1"><stop offset="0" stop-color="#4a3a0c"/><stop offset="0.55" stop-color="#2a2312"/><stop offset="1" stop-color="#151313"/></linearGradient>
  <radialGradient id="lamp"><stop offset="0" stop-color="#ffe9a3" stop-opacity="0.55"/><stop offset="1" stop-color="#ffd60a" stop-opacity="0"/></radialGradient>
  <rect width="375" height="300" fill="url(#night)"/>
  <path d="M40 0L150 300H-120Z M335 0L495 300H225Z" fill="#ffe08a" opacity="0.07"/>
  <ellipse cx="40" cy="6" rx="120" ry="90" fill="url(#lamp)"/><ellipse cx="335" cy="6" rx="120" ry="90" fill="url(#lamp)"/>
  <g fill="none" stroke="#ffe08a" stroke-opacity="0.13" stroke-width="1.4">
    <path d="M-20 250H395M187.5 190V300"/><ellipse cx="187.5" cy="250" rx="84" ry="26"/></g>
  <linearGradient id="page" x2="0" y2="1"><stop offset="0.35" stop-color="#151313" stop-opacity="0"/><stop offset="0.97" stop-color="#151313"/></linearGradient>
  <rect width="375" height="300" fill="url(#page)"/>`,
  2,
);

/**
 * Turns a bare svg into an entry with its encoding settings. The second argument replaces the
 * default as a whole and isn't merged with it: the stadium, given { quality: 80 }, carries no
 * `lossless` at all.
 */
const still = (svg, more = { lossless: true }) => ({ svg, ...more });

/**
 * The keys are the file names without folder and ending, so renaming a key renames the picture.
 * Results of icon() go in as they are, while hand-drawn svgs pass through still() first.
 * default_no_data reuses the entry of another module, whose key does include the ending.
 */
const drawings = {
  common_btn_more01: icon(12, 'caret-right', muted, { weight: 'bold' }),
  common_btn_more02: icon(12, 'caret-right', accent, { weight: 'bold' }),
  common_btn_back_black: icon(24, 'caret-left', dark, { weight: 'bold' }),
  common_btn_back_white: icon(24, 'caret-left', white, { weight: 'bold' }),
  common_btn_close01: icon(20, 'x', muted, { weight: 'bold' }),
  common_btn_emoticon: icon(24, 'smiley', muted, { weight: 'regular', fit: 1.1 }),
  common_btn_emoticon_small: icon(16, 'smiley', muted, { weight: 'regular', fit: 1.1 }),
  common_btn_good: icon(24, 'thumbs-up', muted, { weight: 'regular', fit: 1.1 }),
  common_btn_good_active: icon(24, 'thumbs-up', accent, { fit: 1.1 }),
  common_btn_submit01: icon(24, 'paper-plane-right', muted, { fit: 1.05 }),
  common_btn_submit02: icon(24, 'paper-plane-right', accent, { fit: 1.05 }),
  common_img_comment: icon(12, 'chat-circle-dots', muted, { fit: 1.15 }),
  common_img_good01: icon(12, 'thumbs-up', muted, { fit: 1.1 }),
  common_img_good02: icon(12, 'thumbs-up', accent, { fit: 1.1 }),
  common_img_level01: still(level(['#f0a95c', '#b4652a'])),
  common_img_level02: still(level(['#c9d6ea', '#7d8fae'])),
  common_img_level03: still(level(['#ffd75e', '#e08a10'])),
  common_img_level04: still(level(['#b58cff', '#6b35d6'])),
  common_img_notice: icon(16, 'warning-circle', accent, { fit: 1.15 }),
  common_img_warning_small: icon(12, 'warning', accent, { fit: 1.15 }),
  common_img_watch: icon(12, 'eye', muted, { fit: 1.2 }),
  square_btn_allgod: icon(28, 'users-three', accent, { fit: 1.05 }),
  square_img_basketball: icon(20, 'basketball', ['#ffa04a', '#e0621a'], { fit: 1.15 }),
  square_img_football: icon(20, 'soccer-ball', ['#ffffff', '#c9ced8'], { fit: 1.15 }),
  square_img_otherball: icon(20, 'volleyball', ['#8fe07a', '#3fae4e'], { fit: 1.15 }),
  square_img_hot: icon(16, 'fire', hot, { fit: 1.15 }),
  square_img_focus_god: icon(16, 'heart', ['#ff7b8a', '#f0324a'], { fit: 1.15 }),
  square_img_predict: still(pick),
  godpage_img_bg: still(stadium, { quality: 80 }),
  sport_btn_arrowdown01: icon(10, 'caret-down', dark, { fit: 1.3 }),
  common_img_date: icon(14, 'calendar-dots', accent, { fit: 1.15 }),
  common_img_filter01: icon(14, 'funnel', accent, { fit: 1.15 }),
  common_img_cornerkick: icon(12, 'flag', accent, { fit: 1.15 }),
  common_img_ht: still(halfTime),
  common_img_news: icon(20, 'newspaper', accent, { fit: 1.1 }),
  common_img_live_small: icon(10, 'broadcast', white, { weight: 'bold', fit: 1.2 }),
  common_btn_reward: icon(28, 'gift', accent, { weight: 'duotone', fit: 1.05 }),
  common_img_live: still(live),
  common_img_diamond: icon(16, 'sketch-logo', ['#6fd6ff', '#2277ee'], { fit: 1.1 }),
  common_btn_arrowdown01: icon(12, 'caret-down', muted, { weight: 'bold', fit: 1.1 }),
  common_btn_arrowup01: icon(12, 'caret-up', muted, { weight: 'bold', fit: 1.1 }),
  common_img_team: icon(32, 'shield-star', ['#8f8c8a', '#55524f'], { fit: 1.1 }),
  sport_img_choice: still(bubble),
  sport_img_tick: icon(12, 'check', dark, { weight: 'bold', fit: 1.1 }),
  default_no_data: emptyStates['default_no_data.webp'],
  my_img_user: icon(44, 'user-circle', ['#8f8c8a', '#5e5c5c'], { fit: 1.2 }),
  my_img_user01: icon(64, 'user-circle', ['#a9a6a4', '#6f6b69'], { fit: 1.2, behind: paper }),
};

/**
 * Adds the folder and the ending to each key: common_img_ht becomes sportsInfo/common_img_ht.webp.
 * The entries themselves are passed on unchanged.
 */
export const sportsInfo = Object.fromEntries(
  Object.entries(drawings).map(([name, drawing]) => [`sportsInfo/${name}.webp`, drawing]),
);
