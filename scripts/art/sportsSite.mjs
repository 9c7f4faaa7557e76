// Who and what the sandbox site's sports pages show: portraits of experts and anchors, and scenes from their sports.
import { glyph, picture, place, solid } from './kit.mjs';

/**
 * The lengths of these lists are part of the result. portrait() picks by remainder, so adding or
 * removing an entry gives many existing numbers another look.
 */
const skins = ['#f6d2b3', '#e8b48c', '#c98d62', '#8d5a3c'];
const hairs = ['#2b2320', '#5a3620', '#8a5a2b', '#d2a04f', '#7a7f8c', '#3a2f5c'];
const walls = [
  ['#7db4ff', '#3b6fe0'],
  ['#ffb27a', '#e0621a'],
  ['#8fe0b4', '#2f9e6e'],
  ['#c9a6ff', '#6b4bd0'],
  ['#ffd76e', '#d99a1c'],
  ['#ff9aa8', '#d04a64'],
];
/** Each leaves the face free. */
const cuts = [
  'M24 47c0-21 11-31 26-31s26 10 26 31c-3-9-9-15-17-17-11 4-25 4-30 4-2 4-4 8-5 13Z',
  'M21 70c-3-34 6-55 29-55s32 21 29 55l-9 2c4-17 3-29-3-36-11 5-24 3-32-3-6 8-8 21-4 39Z',
  'M26 44c-2-17 9-29 25-29 17 0 26 11 23 29-4-6-8-9-12-10 0 0-20 4-36 10Z',
];

/**
 * The same number gives the same person each time, since nothing here is random. Number 5 gets
 * skin 25 % 4 = 1, hair 35 % 6 = 5, wall 5, the coat of wall 1, cut 2, and glasses. The looks
 * repeat after 12 numbers, so 12 looks like 0. It needs a whole number from 0 up: a negative
 * remainder finds no wall, and unpacking it throws.
 */
export function portrait(number) {
  const skin = skins[(number * 5) % skins.length];
  const hair = hairs[(number * 7) % hairs.length];
  const [light, dark] = walls[number % walls.length];
  // Two places further in the same list, wrapping at its end, so the coat never has the colour of
  // the wall behind it. Number 4 wraps round to wall 0.
  const [coat] = walls[(number + 2) % walls.length];
  // One number in four wears them: 1, 5, 9. The circles are centred on 41 and 59, just outside the
  // eyes at 42 and 58.
  const glasses =
    number % 4 === 1
      ? '<g fill="none" stroke="#2b3550" stroke-width="2"><circle cx="41" cy="50" r="7"/><circle cx="59" cy="50" r="7"/><path d="M48 50h4"/></g>'
      : '';
  // Later shapes cover earlier ones, so the order matters: coat, neck, face, then hair over the
  // forehead, eyes, and glasses over the eyes. The shoulders run down to 104, past the lower edge,
  // so that no wall shows beneath them.
  return picture(
    100,
    100,
    `<linearGradient id="wall" x2="0.6" y2="1"><stop offset="0" stop-color="${light}"/><stop offset="1" stop-color="${dark}"/></linearGradient>
    <rect width="100" height="100" fill="url(#wall)"/><circle cx="50" cy="44" r="36" fill="#fff" opacity="0.14"/>
    <path d="M12 104c2-22 18-31 38-31s36 9 38 31Z" fill="${coat}"/><path d="M12 104c2-22 18-31 38-31s36 9 38 31Z" fill="#1b2440" opacity="0.25"/>
    <path d="M41 64h18v12a9 9 0 0 1-18 0Z" fill="${skin}"/><path d="M41 66c5 5 13 5 18 0v4c-5 5-13 5-18 0Z" fill="#000" opacity="0.12"/>
    <ellipse cx="50" cy="48" rx="20" ry="23" fill="${skin}"/><path d="${cuts[number % cuts.length]}" fill="${hair}"/>
    <g fill="#2b2320"><circle cx="42" cy="50" r="2.2"/><circle cx="58" cy="50" r="2.2"/></g>${glasses}
    <path d="M43 60c4 4 10 4 14 0" fill="none" stroke="#a8513f" stroke-width="2.2" stroke-linecap="round"/>`,
    2,
  );
}

/**
 * Glyph, tone of the solid object, then the light and dark ends of the ground.
 */
const grounds = [
  ['soccer-ball', 'white', '#1f7a4d', '#0c3b28'],
  ['basketball', 'gold', '#b5622a', '#4a2410'],
  ['tennis-ball', 'green', '#b4532f', '#4f2013'],
  ['volleyball', 'blue', '#d9a552', '#6b4a1c'],
  ['game-controller', 'violet', '#3a2f8c', '#151038'],
  ['trophy', 'gold', '#24408c', '#0c1738'],
  ['megaphone', 'red', '#2f6b8c', '#0f2a3b'],
  ['sneaker-move', 'aqua', '#6b3f8c', '#28143b'],
];

/**
 * The ground repeats after 8 numbers, but the object's turn has a cycle of 30, so two scenes with
 * the same object usually differ in tilt. The turn stays between -15 and 14 degrees: number 0
 * gives -15, number 1 gives -2, and number 8, again the soccer ball, gives -1.
 */
export function scene(number) {
  const [thing, tone, light, dark] = grounds[number % grounds.length];
  // The dark ellipse is painted before the object and lies 60 below its centre, about half its
  // size of 118, so the object seems to stand on the court. The faint second glyph comes last,
  // over everything else.
  return picture(
    320,
    200,
    `<linearGradient id="ground" x2="0.3" y2="1"><stop offset="0" stop-color="${light}"/><stop offset="1" stop-color="${dark}"/></linearGradient>
    <radialGradient id="lamp"><stop offset="0" stop-color="#fff" stop-opacity="0.5"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></radialGradient>
    <rect width="320" height="200" fill="url(#ground)"/><path d="M40 0L150 200H-70ZM280 0L390 200H170Z" fill="#fff" opacity="0.06"/>
    <ellipse cx="40" cy="0" rx="90" ry="60" fill="url(#lamp)"/><ellipse cx="280" cy="0" rx="90" ry="60" fill="url(#lamp)"/>
    <g fill="none" stroke="#fff" stroke-opacity="0.28" stroke-width="2"><path d="M-10 158H330M160 128V200"/><ellipse cx="160" cy="158" rx="58" ry="18"/></g>
    <ellipse cx="160" cy="164" rx="46" ry="9" fill="#000" opacity="0.3"/>
    ${solid(glyph(thing), { at: [160, 104], size: 118, tone, turn: ((number * 13) % 30) - 15, depth: 16 })}
    <g fill="#fff" opacity="0.12" transform="${place([284, 168], 60, -12)}">${glyph(thing)}</g>`,
    2,
  );
}
