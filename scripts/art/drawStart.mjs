// Draws the start-up screen's background and the app's own logo. Run it after changing the drawings.
import sharp from 'sharp';

/**
 * Each row is x, turn in degrees, colour and opacity. A beam starts 80 wide at 200 above the
 * canvas, so its narrow end stays out of view, and widens to 840 over a length of 2400, enough to
 * run off the bottom.
 */
const beams = [
  [120, -18, '#2f7fe0', 0.2],
  [540, 4, '#5aa9ff', 0.14],
  [930, 20, '#7a5cff', 0.18],
]
  .map(
    ([x, turn, colour, strength]) => `
  <g transform="translate(${x} -200) rotate(${turn})">
    <polygon points="-40,0 40,0 420,2400 -420,2400" fill="${colour}" opacity="${strength}" filter="url(#soft)"/>
  </g>`,
  )
  .join('');

/**
 * The fixed start makes every run place the sparks alike. It must not be 0, because multiplying
 * would then give 0 for ever.
 */
let seed = 7;
const random = () => {
  // The largest product is about 3.6e13, well below 2^53, so the arithmetic stays exact. From 7
  // the first step gives 117649, which is returned as roughly 0.00005.
  seed = (seed * 16807) % 2147483647;
  return seed / 2147483647;
};
/**
 * Four values are used per spark, in the order size, x, y, opacity, so changing that order moves
 * all ninety. Radii run from 1 to 4.4 and opacities from 0.12 to 0.62.
 */
const sparks = Array.from({ length: 90 }, () => {
  const size = 1 + random() * 3.4;
  return `<circle cx="${random() * 1080}" cy="${random() * 1920}" r="${size}" fill="#cfe4ff" opacity="${0.12 + random() * 0.5}"/>`;
}).join('');

/**
 * The soft filter states its own large region because the default margin is only a tenth of the
 * shape: 84 beside a beam 840 wide, while a blur of 46 spreads visibly to about 138 and would be
 * cut off in a straight edge. The floor is painted last, so it also darkens the sparks below y
 * 1200.
 */
const background = `<svg xmlns="http://www.w3.org/2000/svg" width="1080" height="1920">
  <defs>
    <linearGradient id="night" x1="0" y1="0" x2="0.25" y2="1">
      <stop offset="0" stop-color="#17264a"/><stop offset="0.55" stop-color="#0f1629"/><stop offset="1" stop-color="#090c14"/>
    </linearGradient>
    <linearGradient id="floor" x1="0" y1="0" x2="0" y2="1">
      <stop offset="0" stop-color="#070a12" stop-opacity="0"/><stop offset="1" stop-color="#070a12" stop-opacity="0.85"/>
    </linearGradient>
    <radialGradient id="glow" cx="0.5" cy="0.5" r="0.5">
      <stop offset="0" stop-color="#3d8bfd" stop-opacity="0.4"/><stop offset="1" stop-color="#3d8bfd" stop-opacity="0"/>
    </radialGradient>
    <filter id="soft" filterUnits="userSpaceOnUse" x="-1500" y="-1500" width="4500" height="6000"><feGaussianBlur stdDeviation="46"/></filter>
  </defs>
  <rect width="1080" height="1920" fill="url(#night)"/>
  ${beams}
  <ellipse cx="540" cy="700" rx="620" ry="520" fill="url(#glow)"/>
  ${sparks}
  <rect y="1200" width="1080" height="720" fill="url(#floor)"/>
</svg>`;

/**
 * The text is drawn with an installed font, so the result depends on the machine: without DejaVu
 * Sans another sans-serif steps in with other widths. It starts at x 196, clear of the emblem,
 * which ends at 164.
 */
const logo = `<svg xmlns="http://www.w3.org/2000/svg" width="660" height="174">
  <defs>
    <linearGradient id="metal" x1="0" y1="0" x2="0" y2="1">
      <stop offset="0" stop-color="#ffffff"/><stop offset="0.55" stop-color="#d8e6ff"/><stop offset="1" stop-color="#8db7f5"/>
    </linearGradient>
    <linearGradient id="gem" x1="0" y1="0" x2="1" y2="1">
      <stop offset="0" stop-color="#62b0ff"/><stop offset="1" stop-color="#1766bb"/>
    </linearGradient>
  </defs>
  <g transform="translate(24 17)">
    <path d="M70 0 L140 40 V100 L70 140 L0 100 V40 Z" fill="url(#gem)"/>
    <path d="M70 0 L140 40 L70 70 L0 40 Z" fill="#fff" opacity="0.28"/>
    <path d="M38 48 L70 104 L102 48" fill="none" stroke="#fff" stroke-width="15" stroke-linecap="round" stroke-linejoin="round"/>
  </g>
  <text x="196" y="112" font-family="DejaVu Sans, sans-serif" font-weight="700" font-size="72" letter-spacing="4" fill="url(#metal)">PLAY V5</text>
</svg>`;

// Only the width is given, so the height follows the ratio and 1080 by 1920 becomes 720 by 1280.
await sharp(Buffer.from(background)).resize(720).webp({ quality: 72 }).toFile('src/images/bg_image.webp');
await sharp(Buffer.from(logo)).webp({ quality: 88 }).toFile('src/images/app_logo.webp');
