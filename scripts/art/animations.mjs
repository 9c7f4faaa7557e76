// The two moving pictures: the money bag of the money tip and the ball of the loading box.
import { coin, picture, solid, spark } from './kit.mjs';

/**
 * How far x has come on the way, held within 0 and 1: between(30, 40, 35) is 0.5, and 50 gives 1.
 */
const between = (from, to, x) => Math.min(1, Math.max(0, (x - from) / (to - from)));
const easeOut = (x) => 1 - (1 - x) ** 3;

// ---- Money bag: 34 frames of 20 a second. It hops in, swallows two coins and keeps a glint.

const sack =
  '<path d="M128 74C152 74 166 84 178 102C208 140 238 172 238 206C238 234 214 244 186 244H70C42 244 18 234 18 206C18 172 48 140 78 102C90 84 104 74 128 74z"/>';
const ruffle =
  '<path d="M80 20C94 32 108 14 128 25C148 14 162 32 176 20C190 28 174 54 162 74H94C82 54 66 28 80 20z"/>';
const tie = '<rect x="82" y="64" width="92" height="24" rx="12"/>';

const falling = (frame, start, side) => {
  // A fall lasts nine counts; before and after it there is no coin at all.
  const fall = between(start, start + 9, frame);
  if (fall <= 0 || fall >= 1) return '';
  const tilt = 0.55 + 0.45 * Math.abs(Math.cos(fall * 5 + side));
  // The coin starts ten units to its side and drifts to the middle, while the power of 1.8 makes
  // it drop faster and faster.
  const at = [50 + side * (1 - fall) * 10, 13 + 28 * fall ** 1.8];
  return `<g opacity="${between(0, 0.3, fall)}">${coin(at, 23, { turn: side * 24 * (1 - fall), tilt })}</g>`;
};

/** Down and up again after `at`, fading out. */
const wobble = (frame, at) => {
  const time = frame - at;
  return time < 0 ? 0 : Math.sin(time * 0.85) * Math.exp(-time * 0.28);
};

/** `frame` counts 25ths of a second. */
function bagFrame(frame) {
  const arrival = easeOut(between(0, 7, frame));
  // The first wobble is the landing, the other two come two counts before each coin ends its fall
  // at 17 and 25. A positive squash makes the bag wider and lower.
  const squash = 0.12 * wobble(frame, 5) + 0.13 * wobble(frame, 15) + 0.11 * wobble(frame, 23);
  const glints = Array.from({ length: 8 }, (_, n) => {
    // The glints start in three groups, at 15, 17 and 19, and live 19 counts, so the last are out
    // at 38.
    const life = between(15 + (n % 3) * 2, 34 + (n % 3) * 2, frame);
    const angle = (n / 8) * Math.PI * 2 + 0.3;
    const reach = 24 + 22 * easeOut(life);
    // Half a sine wave: a glint grows from nothing and shrinks back to nothing.
    const size = 5.5 * Math.sin(Math.PI * life);
    return size > 0.2
      ? spark(
          50 + Math.cos(angle) * reach,
          52 + Math.sin(angle) * reach * 0.86,
          size,
          n % 2 ? '#ffe9a3' : '#ffc042',
        )
      : '';
  }).join('');
  const rest = 4 * easeOut(between(30, 40, frame));
  // Scaling is about the point (50, 94), so that point stays put while the bag grows from half its
  // size and wobbles.
  const bag = `<g transform="translate(50 94) scale(${(0.5 + 0.5 * arrival) * (1 + squash)} ${(0.5 + 0.5 * arrival) * (1 - squash)})" opacity="${between(0, 3, frame + 1)}">
    ${solid(ruffle, { at: [0, -34], size: 70, tone: 'red', depth: 10 })}${solid(sack, { at: [0, -34], size: 70, tone: 'red', depth: 10 })}
    ${solid(tie, { at: [0, -34], size: 70, tone: 'gold', depth: 8, gloss: false })}${coin([0, -20], 25, { depth: 14 })}</g>`;
  // Later shapes cover earlier ones: the coins must come before the bag to vanish behind it.
  return picture(
    100,
    100,
    `${falling(frame, 8, 1)}${falling(frame, 16, -1)}${bag}${glints}${rest > 0.3 ? spark(78, 34, rest * 1.4, '#ffe9a3') + spark(20, 48, rest, '#ffc042') : ''}`,
    1.5,
  );
}

// ---- Ball: 11 frames of 22 a second, seen eight times. It turns about a corner of its pattern, which looks the
// same after every fifth of a turn, so each hop can begin like the last one.

const unit = (point) => point.map((value) => value / Math.hypot(...point));
const dot = (a, b) => a[0] * b[0] + a[1] * b[1] + a[2] * b[2];
const cross = (a, b) => [a[1] * b[2] - a[2] * b[1], a[2] * b[0] - a[0] * b[2], a[0] * b[1] - a[1] * b[0]];
/**
 * The straight line between two points runs inside the ball; unit lifts the result back onto its
 * surface.
 */
const mix = (a, b, part) => unit(a.map((value, n) => value + (b[n] - value) * part));
/**
 * Rodrigues' rotation formula; it holds only for an axis of length 1.
 */
const turned = (point, axis, angle) => {
  const [cos, sin, along, side] = [Math.cos(angle), Math.sin(angle), dot(axis, point), cross(axis, point)];
  return point.map((value, n) => value * cos + side[n] * sin + axis[n] * along * (1 - cos));
};

const golden = (1 + Math.sqrt(5)) / 2;
/**
 * The twelve corners of an icosahedron, pushed out to the unit sphere. Each is the middle of a
 * dark patch.
 */
const centres = [-1, 1].flatMap((a) =>
  [-golden, golden].flatMap((b) => [unit([0, a, b]), unit([a, b, 0]), unit([b, 0, a])]),
);
/**
 * Adjacent corners have a dot product of 1/√5, about 0.447; the others give -0.447 or -1, and a
 * corner with itself 1. The tolerance only absorbs rounding.
 */
const neighbours = (centre) =>
  centres.filter((other) => Math.abs(dot(centre, other) - 1 / Math.sqrt(5)) < 0.01);
/**
 * Just one corner fits, about (0.53, -0.85, 0). It lies in the picture plane and, as y runs
 * downwards, points up and to the right.
 */
const axis = centres.find(([x, y]) => x > 0 && y < -0.8);

/** The five neighbours of a patch in the order in which one meets them going round it. */
const around = (centre) => {
  const [first, ...others] = neighbours(centre);
  const side = cross(centre, first);
  // The angle round the centre, counted from the first neighbour. Unsorted corners would give a
  // patch whose edges cross.
  const angle = (point) =>
    Math.atan2(dot(point, side), dot(point, first) - dot(centre, first) * dot(centre, point));
  return [first, ...others].sort((a, b) => angle(a) - angle(b));
};
const patches = centres.map((centre) => {
  const corners = around(centre).map((other) => mix(centre, other, 1 / 3));
  // Two points between neighbouring corners let the edges bend with the ball; the remainder by 5
  // closes the ring.
  return corners.flatMap((corner, n) =>
    [0, 0.34, 0.67].map((part) => mix(corner, corners[(n + 1) % 5], part)),
  );
});
/**
 * A seam joins the nearest corners of two patches, a third and two thirds of the way between their
 * centres. Comparing indexes keeps each pair once, which makes 30 seams.
 */
const seams = centres.flatMap((centre, index) =>
  neighbours(centre)
    .filter((other) => centres.indexOf(other) > index)
    .map((other) => [1 / 3, 0.44, 0.56, 2 / 3].map((part) => mix(centre, other, part))),
);

/**
 * Leaving out z is the projection: the ball is seen straight along that axis.
 */
const trace = (points) => `M${points.map(([x, y]) => `${x.toFixed(3)} ${y.toFixed(3)}`).join('L')}`;
/** What lies behind the ball is pulled to its rim. */
const visible = (points) => points.map(([x, y, z]) => (z < 0 ? unit([x, y, 0]) : [x, y, z]));

function ballFrame(moment, { skin, ink, line, rim }) {
  // From 0 to 1 the moment covers one hop and a fifth of a turn, 72 degrees.
  const angle = moment * ((Math.PI * 2) / 5);
  const lift = Math.sin(moment * Math.PI);
  // Flattest on the ground, by 7 %, and round again once the lift reaches 0.35.
  const flat = 0.07 * (1 - between(0, 0.35, lift));
  const turn = (points) => points.map((point) => turned(point, axis, angle));
  // A patch stays while any of its points is in front, and its hidden points go to the rim. A seam
  // is dropped as soon as one point nears the rim.
  const dark = patches.map(turn).filter((points) => points.some(([, , z]) => z > 0));
  const joints = seams.map(turn).filter((points) => points.every(([, , z]) => z > 0.02));
  return picture(
    52,
    52,
    `<radialGradient id="skin" cx="0.36" cy="0.3" r="0.8"><stop offset="0" stop-color="${skin[0]}"/><stop offset="1" stop-color="${skin[1]}"/></radialGradient>
    <ellipse cx="30" cy="48.5" rx="${12 - lift * 4}" ry="1.8" fill="#0a1226" opacity="${0.34 - lift * 0.16}"/>
    <g transform="translate(30 ${47.5 - lift * 8}) scale(${1 + flat} ${1 - flat}) translate(0 -16.5) scale(16.5)">
      <clipPath id="ball"><circle r="1"/></clipPath><circle r="1" fill="url(#skin)"/>
      <g clip-path="url(#ball)">
      <path d="${dark.map((points) => `${trace(visible(points))}Z`).join('')}" fill="${ink}"/>
      <path d="${joints.map(trace).join('')}" fill="none" stroke="${line}" stroke-width="0.07" stroke-linecap="round"/></g>
      <circle r="0.965" fill="none" stroke="${rim}" stroke-width="0.07"/></g>`,
  );
}

/**
 * The moments end at 10/11, since 1 would look like 0 and show that picture twice. One hop takes
 * half a second, the eight together four.
 */
const ball = (colours) => ({
  frames: Array.from({ length: 11 }, (_, frame) => ballFrame(frame / 11, colours)),
  delay: 1000 / 22,
  loop: 8,
  quality: 70,
});

/**
 * Delays are in milliseconds. The bag's 50 are 1.25 of its counts, so its last frame is at 41.25,
 * when the glints are out and the two resting sparks are at full size.
 */
export const animations = {
  'lottie/BalanceChange/images/deposit_icon_moneybag.webp': {
    frames: Array.from({ length: 34 }, (_, frame) => bagFrame(frame * 1.25)),
    delay: 50,
    loop: 1,
    quality: 50,
  },
  'lottie/CommonImgLoadingBlack/images/loading_ball.webp': ball({
    skin: ['#ffffff', '#b9cdf0'],
    ink: '#2f7df0',
    line: '#7fa6e0',
    rim: '#8fb4ee',
  }),
  'lottie/CommonImgLoadingWhite/images/loading_ball.webp': ball({
    skin: ['#ffffff', '#cfe0fb'],
    ink: '#1d63d8',
    line: '#6f9be0',
    rim: '#2f7df0',
  }),
};
