// The sandbox site's own sign: a whale before the sun, and its name.

const gradient = (id, from, to, rest = 'x2="0" y2="1"') =>
  `<linearGradient id="${id}" x1="0" y1="0" ${rest}><stop offset="0" stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`;

/**
 * The colours that `emblem` and `logo` refer to by id, so this text has to stand once in every SVG
 * that uses either of them; without it their gradient fills have nothing to point to. The emblem
 * needs `sea`, `whale` and `sunlight`. The logo contains the emblem and needs one more:
 * `nameLight` when `light` is true, otherwise `name`. Gradients run straight down unless a fourth
 * argument gives another end point, as `sea` does to lean to the right. The id `coin` is taken
 * too, by the clip path that the emblem declares itself.
 */
export const brandDefs =
  gradient('sea', '#4cc9f0', '#1546c8', 'x2="0.7" y2="1"') +
  gradient('whale', '#ffffff', '#cfe8ff') +
  gradient('sunlight', '#ffe27a', '#ff9d2e') +
  gradient('name', '#35a7ff', '#1450c8') +
  gradient('nameLight', '#ffffff', '#bfe2ff');

/** The sign on a square of 100. */
export const emblem = `
  <clipPath id="coin"><circle cx="50" cy="50" r="48"/></clipPath>
  <circle cx="50" cy="50" r="48" fill="url(#sea)"/>
  <g clip-path="url(#coin)">
    <circle cx="67" cy="33" r="15" fill="url(#sunlight)"/>
    <g transform="translate(1 8) scale(0.88)"><path d="M12 53C13 38 30 30 47 32 62 34 69 45 77 46 83 46 85 39 84 32 78 31 74 27 73 21 80 20 86 23 88 27 91 22 97 20 103 22 102 30 96 34 92 35 94 58 82 73 58 76 32 78 11 70 12 53Z" fill="url(#whale)"/>
    <path d="M13 58C28 66 48 66 64 60 60 72 48 76 40 76 24 75 13 68 13 58Z" fill="#8fc4f2"/>
    <circle cx="29" cy="50" r="2.8" fill="#123a86"/>
    <path d="M36 27Q35 18 27 18M36 27Q37 15 46 16" fill="none" stroke="#fff" stroke-width="3.4" stroke-linecap="round"/></g>
    <path d="M-4 78Q9 68 22 77T48 77 74 77 104 76V104H-4Z" fill="#0e3da8"/>
    <path d="M-4 86Q9 78 22 86T48 86 74 86 104 86V104H-4Z" fill="#0a2c80"/>
  </g>
  <circle cx="50" cy="50" r="46.5" fill="none" stroke="#fff" stroke-width="3" opacity="0.85"/>`;

/** Sign and name in one line of 360 by 120; `light` is for dark grounds only. */
export const logo = (light = false) => `
  <g transform="translate(4 8) scale(1.04)">${emblem}</g>
  <g font-weight="700" fill="url(#${light ? 'nameLight' : 'name'})" ${light ? '' : 'stroke="#fff" stroke-width="6" stroke-linejoin="round" paint-order="stroke"'}>
    <text x="122" y="69" font-family="Noto Sans CJK SC" font-size="56" letter-spacing="3">鲸屿娱乐</text>
    <text x="125" y="104" font-family="DejaVu Sans" font-size="23" letter-spacing="10.5">WHALISLE</text>
  </g>`;
