// The lobby's small pictures: providers, categories, clubs, languages and badges.
import { defs, image } from './cover.mjs';
import { looks } from './looks.mjs';
import { randomOf } from './random.mjs';
import { scenes } from './scenes.mjs';
import { symbol } from './symbols.mjs';

/** What a provider has for a sign. */
const SIGNS = {
  11: 'water-wave',
  12: 'crescent-moon',
  13: 'swan',
  21: 'dragon-face',
  22: 'tangerine',
  23: 'cat',
  24: 'feather',
  25: 'long-drum',
  26: 'bear',
  27: 'sun',
  28: 'red-paper-lantern',
  31: 'soccer-ball',
  32: 'basketball',
  33: 'tennis',
  41: 'abacus',
  42: 'dove',
  51: 'evergreen-tree',
  52: 'cards:As.Kh',
  53: 'pine-decoration',
  61: 'fire',
  62: 'headphone',
  71: 'coral',
  72: 'anchor',
};

/** A provider's tile: its sign on a medal, its name in both languages. */
export async function providerTile({ id, name, english, look: lookName }) {
  const look = looks[lookName];
  // The remainder ties the tone to the id, so a provider keeps its colours as long as the list of
  // tones keeps its length and order. With three tones, id 23 takes the one at index 2.
  const tone = look.tones[id % look.tones.length];
  // Long names shrink to stay about 200 wide: up to five characters keep 40, and eight get 25.
  // Spreading counts characters and not UTF-16 units.
  const size = Math.min(40, 200 / [...name].length);
  // The same for the English name, which stays at 16 up to 15 letters; 20 letters get 12.5.
  const small = Math.min(16, 250 / english.length);
  // Only the clip path "card" is defined here; the other ids have to come from defs. The facets
  // are seeded with the id, so a tile looks the same each time it is drawn. The border is 6 wide
  // and inset by 3, so its outer edge, with radius 31 + 3, follows the card's corners of 34
  // exactly.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="240" height="240">
    ${defs(look, tone)}
    <clipPath id="card"><rect width="240" height="240" rx="34"/></clipPath>
    <g clip-path="url(#card)">
      <rect width="240" height="240" fill="url(#ground)"/>
      ${scenes.facets(randomOf(id), look.gold[1])}
      <rect y="120" width="240" height="120" fill="url(#shade)"/>
    </g>
    <circle cx="120" cy="86" r="66" fill="url(#edge)" filter="url(#far)"/>
    <circle cx="120" cy="86" r="59" fill="${tone[1]}"/>
    <circle cx="120" cy="86" r="59" fill="url(#halo)" opacity="0.75"/>
    ${image(await symbol(SIGNS[id]), 120, 86, 92, 0, 'filter="url(#far)"')}
    <g text-anchor="middle" font-weight="700">
      <text x="120" y="${182 + size * 0.3}" font-family="Noto Sans CJK SC" font-size="${size}" fill="url(#letters)" filter="url(#print)">${name}</text>
      <text x="120" y="221" font-family="DejaVu Sans" font-size="${small}" letter-spacing="1" fill="#fff" opacity="0.85">${english.toUpperCase()}</text>
    </g>
    <rect x="3" y="3" width="234" height="234" rx="31" fill="none" stroke="url(#edge)" stroke-width="6"/>
  </svg>`;
}

/**
 * Each entry is symbol, light colour and dark colour, in the order categoryIcon unpacks them.
 * Looping over the keys does not follow the order written here: 1 to 6 come first, ascending, and
 * then -2, -1 and -3, as negative keys do not count as indices.
 */
export const categories = {
  '-2': ['fire', '#ff8a3d', '#e8324f'],
  1: ['cards:As.Kh', '#c04bff', '#5a3df0'],
  2: ['slot-machine', '#ffb02e', '#f0563f'],
  '-1': ['shark', '#2fd0ee', '#2a63e8'],
  5: ['mahjong-red-dragon', '#5fdc8c', '#0f8f6a'],
  4: ['balls:6.8.9', '#ff8fc7', '#d13b8f'],
  3: ['soccer-ball', '#8be04e', '#179a4b'],
  6: ['video-game', '#62c8ff', '#5a3df0'],
  '-3': ['wrapped-gift', '#ffd05c', '#f08a24'],
};

/** A category's icon; the chosen one stands on a lit disc. */
export async function categoryIcon([name, light, dark], active) {
  const href = await symbol(name);
  const disc = `<rect x="4" y="4" width="112" height="112" rx="38" fill="url(#disc)"/><rect x="12" y="9" width="96" height="44" rx="26" fill="#fff" opacity="0.22"/>`;
  // On the disc the symbol shrinks from 100 to 82 so that a margin of colour shows around it. The
  // shadow filter is defined here, outside the condition, because both states use it.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="120" height="120"><defs>
    <linearGradient id="disc" x1="0" y1="0" x2="0.6" y2="1"><stop offset="0" stop-color="${light}"/><stop offset="1" stop-color="${dark}"/></linearGradient>
    <filter id="far" x="-0.2" y="-0.2" width="1.4" height="1.4"><feDropShadow dx="0" dy="3" stdDeviation="3" flood-color="#06030f" flood-opacity="0.4"/></filter></defs>
    ${active ? disc : ''}${image(href, 60, 60, active ? 82 : 100, 0, 'filter="url(#far)"')}</svg>`;
}

export const crests = {
  qinglan: ['mountain', '#35c9a5', '#0b5f6b'],
  haiou: ['dove', '#5aa9ff', '#1546a8'],
  tieqiao: ['castle', '#9aa6bd', '#3a445c'],
  beisha: ['camel', '#ffcf6b', '#b3651a'],
  jinsui: ['sheaf-of-rice', '#3fae5a', '#0f5a34'],
  yunxi: ['droplet', '#e8f4ff', '#4f8fd8'],
  chiyu: ['phoenix-bird', '#ff8f5c', '#8a1028'],
  shuangya: ['wolf', '#bfe8ff', '#2a5fa8'],
  lingdian: ['bullseye', '#c78bff', '#4a1fa0'],
  heiyan: ['volcano', '#8b93a8', '#1b2033'],
};

/** A club's crest. */
export async function crest([name, light, dark]) {
  // One outline serves as filling, clip and border, so a change of shape is made only here.
  const shield = 'M60 4Q84 16 110 16 114 78 60 116 6 78 10 16 36 16 60 4Z';
  // The clip keeps the shaded right half and the pale band inside the shield. The border is two
  // strokes on one path: the dark one of 2 lies over the white one of 5 and leaves 1.5 of white on
  // each side.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="120" height="120"><defs>
    <linearGradient id="field" x1="0" y1="0" x2="0.4" y2="1"><stop offset="0" stop-color="${light}"/><stop offset="1" stop-color="${dark}"/></linearGradient>
    <clipPath id="shield"><path d="${shield}"/></clipPath></defs>
    <path d="${shield}" fill="url(#field)"/><g clip-path="url(#shield)"><rect x="60" width="60" height="120" fill="#000" opacity="0.14"/><rect y="74" width="120" height="9" fill="#fff" opacity="0.35"/></g>
    ${image(await symbol(name), 60, 54, 62, 0)}
    <path d="${shield}" fill="none" stroke="#fff" stroke-width="5"/><path d="${shield}" fill="none" stroke="${dark}" stroke-width="2"/></svg>`;
}

/**
 * Each entry is the sign, the light colour and the dark colour. A sign is one character or two
 * Latin letters, the two cases languageIcon has sizes for.
 */
export const languages = {
  zh_CN: ['中', '#ff6b5c', '#c4162f'],
  en_US: ['EN', '#5aa9ff', '#1546a8'],
  zh_TW: ['繁', '#ff9a5c', '#c4560f'],
  ja_JP: ['日', '#ff8fa3', '#b8233f'],
  ko_KR: ['한', '#7fb2ff', '#2a3fa8'],
  hi_IN: ['HI', '#ffb35c', '#1f8a4c'],
  in_ID: ['ID', '#ff7b6b', '#a81c2c'],
  vi_VN: ['VI', '#ff8f4a', '#c41f16'],
  th_TH: ['TH', '#8f9bff', '#2c2f9a'],
  pt_BR: ['PT', '#5fd67f', '#0f7a3f'],
  es_CO: ['ES', '#ffd34a', '#c47a0f'],
  es_MX: ['MX', '#5fcf9a', '#0f6b4a'],
};

/**
 * Two letters are set at 40 instead of 50 to fit the disc, and their baseline rises from 66 to 62
 * so that the lower text still looks centred. The length counts UTF-16 units, which is one for
 * each of the single signs above.
 */
export const languageIcon = ([
  sign,
  light,
  dark,
]) => `<svg xmlns="http://www.w3.org/2000/svg" width="96" height="96">
  <defs><linearGradient id="disc" x1="0" y1="0" x2="0.5" y2="1"><stop offset="0" stop-color="${light}"/><stop offset="1" stop-color="${dark}"/></linearGradient></defs>
  <circle cx="48" cy="48" r="46" fill="url(#disc)"/>
  <text x="48" y="${sign.length > 1 ? 62 : 66}" text-anchor="middle" font-family="Noto Sans CJK SC" font-weight="700" font-size="${sign.length > 1 ? 40 : 50}" fill="#fff">${sign}</text></svg>`;

/**
 * The tail of the bubble points to the lower left. With half of the stroke outside the path, the
 * shape runs from 1 to 103 across and so stays within the width of 104.
 */
export const newBadge = `<svg xmlns="http://www.w3.org/2000/svg" width="104" height="72">
  <defs><linearGradient id="flag" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#ff7a59"/><stop offset="1" stop-color="#e01f45"/></linearGradient></defs>
  <path d="M18 4H86A15 15 0 0 1 101 19V43A15 15 0 0 1 86 58H34L12 69 15 57A15 15 0 0 1 3 43V19A15 15 0 0 1 18 4Z" fill="url(#flag)" stroke="#fff" stroke-width="4"/>
  <text x="52" y="43" text-anchor="middle" font-family="DejaVu Sans Condensed" font-weight="700" font-size="34" fill="#fff">NEW</text></svg>`;
