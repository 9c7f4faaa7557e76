// Pictures of dialogs and badges.
import { disc, picture, solid, spark, word } from './kit.mjs';

/** A coin-like sign with a halo; `mark` is drawn on it in white around the origin, 20 points high. */
function sign(size, tone, halo, mark) {
  // One above the halo's middle, which lets the shadow at 57 show under the disc. The group around
  // the mark repeats these numbers as 35 34, so change both together. All of it is laid out for 70
  // points and scaled: a size of 68 gives 0.97.
  const middle = [35, 34];
  return {
    svg: picture(
      size,
      size,
      `<g transform="scale(${size / 70})">
      <circle cx="35" cy="35" r="34.5" fill="${halo}" opacity="0.13"/><circle cx="35" cy="35" r="29.5" fill="${halo}" opacity="0.2"/>
      <ellipse cx="35" cy="57" rx="17" ry="4" fill="#0d1a33" opacity="0.3" filter="url(#soft)"/>
      ${solid(disc, { at: middle, size: 48, tone, depth: 18 })}
      <g transform="translate(35 34)" fill="none" stroke="#fff" stroke-width="5.4" stroke-linecap="round" stroke-linejoin="round">
        <g stroke="#0d1a33" opacity="0.18" transform="translate(0 1.6)">${mark}</g>${mark}</g></g>`,
    ),
  };
}

/**
 * The marks carry no colour or width of their own. `sign` draws each twice, first dark and 1.6
 * lower as a shadow, and both copies inherit their stroke from the group around them.
 */
const tick = '<path d="M-9.5 .8L-3 7.300L10-6.5"/>';
/**
 * The dot is a stroke only 0.1 long; its round caps swell it to the full width of 5.4.
 */
const exclamation = '<path d="M0-10V3M0 10.300v.1"/>';
const cross = '<path d="M-7.5-7.500L7.5 7.500M7.5-7.500L-7.5 7.5"/>';

/** Head of the update dialog: its title lies over the left half, which stays plain. */
const updateHead = `
  <linearGradient id="sky" x1="0" y1="0" x2="1" y2="1">
    <stop offset="0" stop-color="#2466cc"/><stop offset="0.5" stop-color="#1f5ed0"/><stop offset="1" stop-color="#1c44ae"/></linearGradient>
  <clipPath id="banner"><path d="M0 26a10 10 0 0 1 10-10H310a10 10 0 0 1 10 10V92C262 120 214 84 150 97C94 108 48 112 0 92z"/></clipPath>
  <path d="M0 90v8C48 119 96 114 152 103C214 91 262 126 320 99v-9z" fill="#7db8ff" opacity="0.4"/>
  <g clip-path="url(#banner)">
    <rect width="320" height="115" fill="url(#sky)"/>
    <circle cx="34" cy="24" r="64" fill="#fff" opacity="0.05"/><circle cx="20" cy="18" r="38" fill="#fff" opacity="0.05"/>
    <circle cx="276" cy="70" r="56" fill="#fff" opacity="0.08"/><circle cx="276" cy="70" r="38" fill="#fff" opacity="0.08"/>
    <g fill="#fff" opacity="0.2"><ellipse cx="46" cy="98" rx="44" ry="16"/><ellipse cx="88" cy="106" rx="40" ry="14"/><ellipse cx="250" cy="108" rx="46" ry="14"/><ellipse cx="306" cy="98" rx="36" ry="17"/></g>
    ${spark(232, 34, 3.4, '#ffe08a')}${spark(306, 36, 3.4, '#fff', 0.8)}
  </g>
  <g transform="translate(270 50) rotate(24)">
    <path d="M-8 30C-13 40-6 46 0 58C6 46 13 40 8 30z" fill="#ffb02e"/><path d="M-4 30C-7 38-3 41 0 48C3 41 7 38 4 30z" fill="#fff1c2"/>
    <path d="M-12 8C-24 14-25 26-23 34L-9 25zM12 8C24 14 25 26 23 34L9 25z" fill="#f5564f"/>
    <path d="M0-44C16-30 19-6 11 28H-11C-19-6-16-30 0-44z" fill="#f3f7ff"/>
    <path d="M0-44C16-30 19-6 11 28H3C9-6 8-30 0-44z" fill="#b9c9e6"/>
    <path d="M0-44C6-39 10-32 12.5-24H-12.500C-10-32-6-39 0-44z" fill="#f5564f"/>
    <circle cy="-9" r="7.4" fill="#1d4fae"/><circle cy="-9" r="5" fill="#8ecbff"/></g>`;

/**
 * A star centred at 128, 128 whose corners alternate between the two radii, so 14 points take 28
 * corners. `inner` has to be the smaller one for the points to stick out.
 */
const burst = (points, outer, inner) => {
  const corners = Array.from({ length: points * 2 }, (_, n) => {
    const far = n % 2 ? inner : outer;
    // Measured clockwise from the top: corner 0 with radius 122 lies at 128, 6, and corner 7 of
    // 28, an inner one, at 230, 128.
    const angle = (n * Math.PI) / points;
    return `${(128 + far * Math.sin(angle)).toFixed(1)},${(128 - far * Math.cos(angle)).toFixed(1)}`;
  });
  return `<polygon points="${corners.join(' ')}" stroke-linejoin="round"/>`;
};

/**
 * `y` is the top of the letters: on the badge 11.3 plus half of 6.2 gives 14.4, the middle of the
 * star.
 */
const newWord = (x, y, height, weight) => word('NEW', { at: [x, y], height, weight, gap: 32 }).body;

const newBadge = `${solid(burst(14, 122, 102), { at: [15, 14.4], size: 29, tone: 'red', depth: 14 })}
  <g transform="rotate(-10 15 14.4)">${newWord(6.3, 11.3, 6.2, 21)}</g>`;

/**
 * The fill names a gradient that is defined after it, which SVG allows because references go by
 * id.
 */
const newPill = `<path d="M6 .5H18a5.5 5.5 0 0 1 0 11H7L2.5 12l.9-2.200A5.5 5.5 0 0 1 6 .5z" fill="url(#pill)"/>
  <linearGradient id="pill" x1="0" y1="0" x2="1" y2="1"><stop offset="0" stop-color="#ff7a5c"/><stop offset="1" stop-color="#e02c45"/></linearGradient>
  ${newWord(5, 3.4, 5.2, 20)}`;

/**
 * The two `icon_new` files differ in shape and size, so their folders must stay in the keys.
 */
export const popUps = {
  'pop_up_success.webp': sign(70, 'green', '#2fcf86', tick),
  'pop_up_warning.webp': sign(70, 'gold', '#ffb52e', exclamation),
  'pop_up_error.webp': sign(70, 'red', '#f5564f', cross),
  'common_img_success.webp': sign(68, 'blue', '#3f93fb', tick),
  'tabBar/pop_up_update_bg.webp': { svg: picture(320, 115, updateHead) },
  'inbox/icon_new.webp': { svg: picture(30, 30, newBadge) },
  'tabBar/icon_new.webp': { svg: picture(24, 12, newPill) },
};
