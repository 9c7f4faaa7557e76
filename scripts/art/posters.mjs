// The two large pictures: what fills the screen while the app starts, and what pops up over the lobby.
import { brandDefs, logo } from './brand.mjs';
import { defs, image } from './cover.mjs';
import { looks } from './looks.mjs';
import { randomOf } from './random.mjs';
import { scenes, starlight } from './scenes.mjs';
import { symbol } from './symbols.mjs';

/**
 * Returns finished markup, unlike the kit's helper of the same name, which yields a transform. The
 * symbol has to be awaited, and `shadow` must name a filter that the picture defines.
 */
const place = async (name, x, y, size, turn, shadow = 'far') =>
  image(await symbol(name), x, y, size, turn, `filter="url(#${shadow})"`);

/**
 * Seven arcs of 140 make 980, so even a shift of 110 leaves 870 for a width of 750. Each `t`
 * mirrors the arc before it, so crests and troughs alternate, swinging half of `height` from `y`.
 * The fill runs to 1400, below the picture's end.
 */
const wave = (y, height, colour, shift) =>
  `<path d="M${-shift} ${y}q70-${height} 140 0t140 0 140 0 140 0 140 0 140 0 140 0V1400H${-shift}Z" fill="${colour}"/>`;

// With these the stars keep clear of the lettering.
const STARS = starlight(randomOf(5644), 13);

/** The start-up advertisement, 750 by 1334. */
export async function advertisement() {
  const look = looks.jewel;
  // The order is the painting order: the whale comes last and covers whatever it overlaps.
  const things = [
    await place('gem-stone', 132, 640, 132, -16),
    await place('red-envelope', 622, 634, 150, 16),
    await place('crown', 375, 546, 180, 0),
    await place('coin', 92, 806, 104, -20),
    await place('coin', 664, 812, 116, 18),
    await place('cards:As.Kh', 196, 812, 224, -14),
    await place('dice:5.6', 566, 846, 196, 10),
    await place('coin', 250, 668, 62, 14),
    await place('coin', 516, 682, 70, -12),
    await place('spouting-whale', 375, 816, 356, 0, 'near'),
  ];
  // The waves follow the things, so whatever hangs below their line looks sunk in water. They go
  // from the highest and lightest to the lowest and darkest, each covering the foot of the one
  // before, and the small print comes after them to stay readable.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="750" height="1334">
    ${defs(look, ['#3a8dff', '#0a1350'])}<defs>${brandDefs}</defs>
    <rect width="750" height="1334" fill="url(#ground)"/>
    <g transform="translate(-352 96) scale(6.06)" opacity="0.8">${scenes.rays(randomOf(5), '#9fe0ff')}</g>
    <g transform="translate(0 10) scale(3.125)">${STARS}</g>
    <circle cx="375" cy="760" r="430" fill="url(#halo)" opacity="0.9"/>
    <g transform="translate(218 76) scale(0.87)">${logo(true)}</g>
    <g text-anchor="middle" font-weight="700" font-family="Noto Sans CJK SC">
      <text x="375" y="322" font-size="104" letter-spacing="6" fill="url(#letters)" stroke="#0a1350" stroke-width="12" stroke-linejoin="round" paint-order="stroke" filter="url(#print)">金秋嘉年华</text>
      <rect x="135" y="362" width="480" height="66" rx="33" fill="#fff" opacity="0.16"/>
      <text x="375" y="408" font-size="36" fill="#fff">首存加赠 100% · 最高 1888 元</text>
    </g>
    ${things.join('')}
    ${wave(938, 46, '#1f6fe8', 40)}${wave(982, 40, '#1552c4', 110)}${wave(1034, 36, '#0e3a9a', 10)}${wave(1096, 30, '#0a2a78', 80)}
    <g text-anchor="middle" font-family="Noto Sans CJK SC" fill="#fff">
      <text x="375" y="1176" font-size="32" font-weight="700" letter-spacing="4">真人 · 电子 · 棋牌 · 捕鱼 · 体育</text>
      <text x="375" y="1226" font-size="23" opacity="0.75">理性娱乐，量力而行。未满十八岁禁止参与</text>
    </g>
  </svg>`;
}

/**
 * Size and spacing belong to the wording, since a title has to fit the sheet of 540: four Chinese
 * characters at 76 with 8 between take about 330, while the longer English title is set smaller
 * and unspaced.
 */
const welcome = {
  zh: { title: '新人礼包', size: 76, spacing: 8, terms: '首次存款 加赠一倍', button: '立即领取' },
  en: {
    title: 'Welcome gift',
    size: 66,
    spacing: 0,
    terms: 'Your first deposit, doubled',
    button: 'Claim now',
  },
};

/** The pop-up for newcomers, 640 by 760, cut out of its ground. */
export async function welcomeAdvert(language) {
  // A language without an entry in `welcome` makes the returned promise reject.
  const { title, size, spacing, terms, button } = welcome[language];
  const look = looks.imperial;
  // Replaces the look's own tones for the ground, while letters and edge still come from the look.
  // The dark one is written out again for the button's text.
  const tone = ['#ff6a3c', '#a80f2a'];
  // Nothing is painted behind the sheet, so the ground stays transparent. The frame is inset by 4
  // and its stroke is 8 wide, so its outer edge falls on the sheet's at 50. Coins and gift are
  // drawn outside the clip and can stand over the sheet's rim.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="640" height="760">
    ${defs(look, tone)}
    <circle cx="320" cy="250" r="250" fill="url(#halo)"/>
    <clipPath id="sheet"><rect x="50" y="180" width="540" height="560" rx="44"/></clipPath>
    <g clip-path="url(#sheet)">
      <rect x="50" y="180" width="540" height="560" fill="url(#ground)"/>
      <g transform="translate(-40 170) scale(3)">${scenes.rays(randomOf(3), '#ffe28a')}</g>
    </g>
    <rect x="54" y="184" width="532" height="552" rx="40" fill="none" stroke="url(#edge)" stroke-width="8"/>
    ${await place('coin', 104, 150, 96, -18)}${await place('coin', 540, 132, 110, 16)}
    ${await place('gem-stone', 92, 300, 84, -12)}${await place('money-bag', 552, 292, 112, 10)}
    ${await place('wrapped-gift', 320, 186, 320, 0, 'near')}
    <g text-anchor="middle" font-weight="700" font-family="Noto Sans CJK SC">
      <text x="320" y="434" font-size="${size}" letter-spacing="${spacing}" fill="url(#letters)" stroke="#6e0718" stroke-width="9" stroke-linejoin="round" paint-order="stroke" filter="url(#print)">${title}</text>
      <text x="320" y="496" font-size="34" fill="#fff">${terms}</text>
      <text x="320" y="586" font-size="72" fill="#ffe27a" stroke="#6e0718" stroke-width="7" stroke-linejoin="round" paint-order="stroke">¥1,888</text>
      <rect x="170" y="622" width="300" height="78" rx="39" fill="url(#letters)" filter="url(#far)"/>
      <rect x="178" y="627" width="284" height="32" rx="16" fill="#fff" opacity="0.5"/>
      <text x="320" y="673" font-size="36" fill="#a80f2a">${button}</text>
    </g>
  </svg>`;
}

/** What stands on the site's own pages, the main thing first. */
export const pageArt = {
  maintenance: 'whale gear wrench building-construction',
  region: 'globe-showing-asia-australia locked compass cloud',
  service: 'headphone speech-balloon whale envelope',
};

/** A page's illustration, 480 by 360, cut out of its ground. */
export async function pagePicture(art) {
  // Names are split at single spaces, so a name cannot contain one. For `maintenance` the whale is
  // the hero and the gear goes to the first place, at 92, 108.
  const [hero, ...others] = art.split(' ');
  // Room for three companions: a fourth would find no place to spread and make the promise reject,
  // while fewer leave a spot empty.
  const places = [
    [92, 108, 110, -12],
    [394, 98, 112, 12],
    [404, 262, 100, 6],
  ];
  // The results keep the order of the names whichever symbol is ready first, so the painting order
  // is stable.
  const around = await Promise.all(others.map((name, index) => place(name, ...places[index])));
  return `<svg xmlns="http://www.w3.org/2000/svg" width="480" height="360">
    ${defs(looks.ocean, looks.ocean.tones[0])}
    <circle cx="240" cy="180" r="178" fill="url(#halo)" opacity="0.7"/>
    <ellipse cx="240" cy="326" rx="150" ry="16" fill="#05123c" opacity="0.4"/>
    ${around.join('')}${await place(hero, 240, 194, 238, 0, 'near')}
  </svg>`;
}
