// The VIP page: badges of the five tiers, the bonus icons and the light behind the head.
import { dice, glyph, picture, solid, spark } from './kit.mjs';

/**
 * Drawn for the right wing; badge() mirrors them for the left. The third feather is painted last
 * and overlaps the others.
 */
const feathers = [
  'M52 196C92 204 138 196 170 166C168 214 112 238 70 226z',
  'M34 166C96 170 168 146 214 88C214 164 138 212 56 204z',
  'M20 136C92 126 196 88 248 4C256 104 166 170 38 178z',
];

/**
 * badge() draws it twice on the same centre, at 78 in metal and at 61 in the tier's tone, which
 * leaves a metal rim all round.
 */
const gem = '<path d="M128 8L232 68V188L128 248L24 188V68z"/>';
const crown = glyph('crown-simple');

/** A tier's badge: a cut stone that grows wings and a crown on the way up. */
function badge(tier, tone, metal) {
  // `side` is 1 or -1: it shifts the wing 24 from the middle and a scale of -1 mirrors it. Higher
  // tiers have feathers that are larger and further out and up: size 55 at tier 2, 68.5 at tier 5.
  const wing = (side) =>
    `<g transform="translate(${88 + side * 24} 70) scale(${side} 1)">${feathers.map((path) => solid(`<path d="${path}"/>`, { at: [17 + tier * 1.8, -5 - tier], size: 46 + tier * 4.5, tone: metal, depth: 10 })).join('')}</g>`;
  const stars = Array.from({ length: tier }, (_, n) => {
    // Spreads the stars evenly about the middle, 17 degrees apart: tier 1 gives 0, tier 2 gives
    // -8.5 and 8.5, tier 3 gives -17, 0 and 17.
    const turn = (n - (tier - 1) / 2) * 17;
    // Each star swings round 88,34 on an arc of radius 87 below the stone. Svg turns clockwise,
    // which moves a low point to the left, so the minus makes the row run from left to right.
    return `<g transform="rotate(${-turn} 88 34)">${solid(glyph('star'), { at: [88, 121], size: 16, tone: 'gold', depth: 18, gloss: false })}</g>`;
  }).join('');
  // Wings start at tier 2 and are painted first, behind the stone. The crown starts at tier 3,
  // with sizes 39, 42 and 45 up to tier 5.
  return {
    svg: picture(
      176,
      136,
      `${tier > 1 ? wing(-1) + wing(1) : ''}
      ${solid(gem, { at: [88, 70], size: 78, tone: metal, depth: 16 })}
      ${solid(gem, { at: [88, 70], size: 61, tone, depth: 0 })}
      <path d="M88 41L113 55.500L88 70L63 55.500z" fill="#fff" opacity="0.2"/>
      <path d="M76 60L88 83L100 60" fill="none" stroke="#0d1a33" stroke-opacity="0.25" stroke-width="7.5" stroke-linecap="round" stroke-linejoin="round" transform="translate(0 2)"/>
      <path d="M76 60L88 83L100 60" fill="none" stroke="#fff" stroke-width="7.5" stroke-linecap="round" stroke-linejoin="round"/>
      ${tier > 2 ? solid(crown, { at: [88, 24], size: 30 + tier * 3, tone: 'gold', depth: 16 }) : ''}
      ${stars}
      ${spark(42, 26, 4, '#fff', 0.9)}${spark(140, 40, 5, '#fff', 0.9)}${spark(128, 14, 3, '#ffe9a3')}`,
    ),
  };
}

/**
 * Tone of the stone, then of its rim and wings. The place in the list is the tier, so the order
 * must be kept.
 */
const tiers = [
  ['bronze', 'bronze'],
  ['blue', 'white'],
  ['red', 'gold'],
  ['aqua', 'gold'],
  ['violet', 'gold'],
];

const badges = Object.fromEntries(
  tiers.flatMap(([tone, metal], index) => {
    // Drawn once for both files; the grey entry is a copy with the same svg and one more flag, and
    // the coloured entry stays without it.
    const drawn = badge(index + 1, tone, metal);
    const file = `vip/vipbenefits_img_vip${index + 1}`;
    return [
      [`${file}.webp`, drawn],
      [`${file}_gray.webp`, { ...drawn, grey: true }],
    ];
  }),
);

/** A calendar of 40 points with `marks` on its page. */
export const calendar = (tone, marks) => `
  ${solid('<rect x="14" y="30" width="228" height="212" rx="38"/>', { at: [20, 20], size: 39, tone: 'white', depth: 16, gloss: false })}
  ${solid('<path d="M14 68a38 38 0 0 1 38-38h152a38 38 0 0 1 38 38v34H14z"/>', { at: [20, 20], size: 39, tone, depth: 0 })}
  <path d="M12 2.800v5.600M28 2.800v5.6" stroke="#5d6e8f" stroke-width="3.2" stroke-linecap="round"/>${marks}`;

const day = (x, y, colour) => `<rect x="${x}" y="${y}" width="5.6" height="5.6" rx="1.6" fill="${colour}"/>`;
/**
 * Three columns of two days, with 3 between columns and 2.6 between rows.
 */
const month = [8.6, 17.2, 25.8].flatMap((x) => [19, 27.2].map((y) => day(x, y, '#f59a1c'))).join('');
/**
 * The bar runs from 8.6 to 31.4, exactly as wide as the three days below it.
 */
const week = `<rect x="8.6" y="19" width="22.8" height="5.6" rx="1.6" fill="#f59a1c"/>${[8.6, 17.2, 25.8].map((x) => day(x, 27.2, '#b7c4dc')).join('')}`;

/**
 * Rays and glitter share this one source, rays first with three draws each. Another draw or
 * another ray would shift the values that all the sparks get.
 */
const random = dice(11);
const rays = Array.from({ length: 24 }, (_, n) => {
  const spread = 12 + random() * 22;
  // Each ray has its tip at 0,0 and is moved to 187,104, the centre of the halo. The gradient is
  // measured from that tip and is clear by 250, so the ray's cut end at 340 doesn't show.
  return `<polygon points="0,0 ${-spread},340 ${spread},340" transform="translate(187 104) rotate(${n * 15 + random() * 8})" fill="url(#ray)" opacity="${(0.25 + random() * 0.55).toFixed(2)}"/>`;
}).join('');
const glitter = Array.from({ length: 34 }, () => {
  // The cube keeps most sparks small: a draw of 0.5 gives 1.4, while the largest come near 5.8.
  // The centres stay within the upper 250 of the picture's 324.
  const [x, y, size] = [random() * 375, random() * 250, 0.8 + random() ** 3 * 5];
  return spark(x, y, size, random() < 0.4 ? '#ffe2a0' : '#ffffff', 0.35 + random() * 0.5);
}).join('');

/**
 * The ray gradient is defined here because `rays` refers to it by id. The glitter stands outside
 * the filtered group and comes last, over the halo.
 */
const head = `
  <radialGradient id="ray" gradientUnits="userSpaceOnUse" cx="0" cy="0" r="250">
    <stop offset="0" stop-color="#cfe4ff" stop-opacity="0.5"/><stop offset="1" stop-color="#cfe4ff" stop-opacity="0"/></radialGradient>
  <radialGradient id="halo"><stop offset="0" stop-color="#9cc8ff" stop-opacity="0.42"/><stop offset="1" stop-color="#9cc8ff" stop-opacity="0"/></radialGradient>
  <g filter="url(#soft)">${rays}</g><ellipse cx="187" cy="104" rx="180" ry="150" fill="url(#halo)"/>${glitter}`;

export const vip = {
  ...badges,
  'vip/vipbenefits_img_promotionbonus.webp': {
    svg: picture(40, 40, solid(crown, { at: [20, 19], size: 42, tone: 'gold', depth: 20 })),
  },
  'vip/vipbenefits_img_weeklybonus.webp': { svg: picture(40, 40, calendar('blue', week)) },
  'vip/vipbenefits_img_monthlybonus.webp': { svg: picture(40, 40, calendar('red', month)) },
  // Soft light loses nothing at a third of the size, but shows every step of a coarse transparency.
  'vip/vipbenefits_img_topbg.webp': { svg: picture(375, 324, head, 0.8), quality: 95 },
};
