/*
 * Turns an entry of a table into the SVG text of a banner, in the language asked for. The entry
 * names a look, one of its tones, a scene, three texts and the symbols; the symbols are loaded
 * first, then put at fixed places, and the texts are shrunk by an estimate of their width.
 * Gradients and filters come from the same `defs` as those of the covers, so ids such as `ground`,
 * `letters` and `far` have to exist there. The result is a string; nothing is drawn or written to
 * disk here.
 */
import { defs, image } from './cover.mjs';
import { looks } from './looks.mjs';
import { randomOf } from './random.mjs';
import { scenes } from './scenes.mjs';
import { symbol } from './symbols.mjs';

/**
 * The size reaches only the frame and the two full-size rectangles. There is no viewBox, and the
 * places of symbols and texts are absolute, so another width or height would crop or extend the
 * banner rather than scale it.
 */
const WIDTH = 750;
const HEIGHT = 280;

/** The promotions' banners: what stands on them in both languages, and their symbols from the middle outwards. */
export const banners = {
  welcome: {
    look: 'jewel',
    tone: 0,
    scene: 'rays',
    text: {
      zh: ['新会员首存礼', '最高送 1888 元', '立即领取'],
      en: ['First deposit gift', 'Up to 1,888 yuan', 'Claim now'],
    },
    art: 'wrapped-gift money-bag red-envelope coin coin gem-stone',
  },
  live: {
    look: 'velvet',
    tone: 0,
    scene: 'stage',
    text: {
      zh: ['真人百家乐周榜', '每周瓜分百万奖金', '进入牌桌'],
      en: ['Baccarat race', 'One million every week', 'Take a seat'],
    },
    art: 'cards:As.Kh.9d trophy chips chips crown dice:5.6',
  },
  fishing: {
    look: 'ocean',
    tone: 0,
    scene: 'deep',
    text: {
      zh: ['捕鱼嘉年华', '全场金币翻倍', '马上开炮'],
      en: ['Fishing carnival', 'Double coins all week', 'Cast off'],
    },
    art: 'shark tropical-fish octopus coin jellyfish coral',
  },
  sports: {
    look: 'pitch',
    tone: 0,
    scene: 'stage',
    text: {
      zh: ['体育返水加码', '天天返 1.2% 无上限', '查看赛事'],
      en: ['Sports rebate up', '1.2% a day, no limit', 'See matches'],
    },
    art: 'soccer-ball trophy basketball tennis sports-medal coin',
  },
  deposit: {
    look: 'mystic',
    tone: 1,
    scene: 'stars',
    text: {
      zh: ['数字币充值', '笔笔加赠 2%', '去充值'],
      en: ['Pay in by coin', '2% extra every time', 'Deposit'],
    },
    art: 'coin money-with-wings gem-stone coin rocket coin',
  },
  vip: {
    look: 'imperial',
    tone: 1,
    scene: 'rays',
    text: {
      zh: ['尊享会员', '逐级有礼 生日惊喜', '查看等级'],
      en: ['VIP club', 'Gifts at every level', 'My level'],
    },
    art: 'crown gem-stone trophy ring glowing-star coin',
  },
  register: {
    look: 'ocean',
    tone: 1,
    scene: 'rays',
    text: {
      zh: ['注册就送彩金', '新朋友见面礼 18 元', '马上领取'],
      en: ['Welcome aboard', '18 yuan for signing up', 'Claim now'],
    },
    art: 'ticket wrapped-gift party-popper coin glowing-star coin',
  },
  second: {
    look: 'emerald',
    tone: 0,
    scene: 'rays',
    text: {
      zh: ['二存加赠 30%', '最高 888 元', '去存款'],
      en: ['30% on the 2nd', 'Deposit again, up to 888', 'Deposit'],
    },
    art: 'money-bag 2nd-place-medal coin gem-stone coin coin',
  },
  third: {
    look: 'safari',
    tone: 0,
    scene: 'rays',
    text: {
      zh: ['三存再送 20%', '最高 588 元', '去存款'],
      en: ['20% on the 3rd', 'One more, up to 588', 'Deposit'],
    },
    art: 'money-bag 3rd-place-medal coin glowing-star coin coin',
  },
  morning: {
    look: 'imperial',
    tone: 1,
    scene: 'rays',
    text: {
      zh: ['每日首存礼', '每天第一笔多送 38 元', '今日领取'],
      en: ['Daily first deposit', '38 yuan extra every day', 'Claim today'],
    },
    art: 'sun alarm-clock money-bag coin coin sparkles',
  },
  bets: {
    look: 'velvet',
    tone: 1,
    scene: 'stage',
    text: {
      zh: ['流水达标奖', '有效投注越多奖金越高', '立即报名'],
      en: ['Turnover prize', 'The more you bet, the more', 'Sign up'],
    },
    art: 'slot-machine chips game-die coin bullseye coin',
  },
  rescue: {
    look: 'mystic',
    tone: 3,
    scene: 'stars',
    text: {
      zh: ['盈亏陪伴金', '赢有加奖 输有救援', '立即报名'],
      en: ['Win or lose', 'A prize or a hand up', 'Sign up'],
    },
    art: 'ring-buoy chart-increasing handshake coin shield coin',
  },
  packets: {
    look: 'imperial',
    tone: 2,
    scene: 'clouds',
    text: {
      zh: ['天天红包雨', '每天三次 最高 18.88 元', '拆红包'],
      en: ['Red packet rain', 'Three a day, up to 18.88', 'Open one'],
    },
    art: 'red-envelope firecracker coin party-popper coin sparkles',
  },
  autumn: {
    look: 'imperial',
    tone: 3,
    scene: 'clouds',
    text: {
      zh: ['中秋团圆礼', '月圆人圆 礼金已派完', '活动回顾'],
      en: ['Harvest moon', 'All gifts have been given', 'Look back'],
    },
    art: 'full-moon moon-cake red-envelope glowing-star sparkles sparkles',
  },
  winter: {
    look: 'ocean',
    tone: 2,
    scene: 'stars',
    text: {
      zh: ['冰雪嘉年华', '百万奖池 即将开启', '敬请期待'],
      en: ['Winter carnival', 'A million in prizes, soon', 'Coming up'],
    },
    art: 'snowman snowflake wrapped-gift coin christmas-tree snowflake',
  },
};

/** Where the symbols stand, the first in front. */
const PLACES = [
  [580, 142, 214, 0],
  [696, 178, 128, 10],
  [462, 196, 108, -12],
  [686, 62, 84, 18],
  [470, 62, 76, -16],
  [420, 146, 50, 14],
];

/** A line of Latin letters is about this wide per point of size. */
const widthOf = (text) => [...text].reduce((sum, letter) => sum + (letter > '⺀' ? 1 : 0.58), 0);

/**
 * `name` has to be a key of `banners` and `language` either `zh` or `en`; with anything else the
 * destructuring fails and the promise is rejected. The same holds for a seventh symbol in `art`,
 * as PLACES has six entries. Fewer symbols just leave the last places empty.
 */
export async function banner(name, language) {
  const { look: lookName, tone, scene, text, art } = banners[name];
  const look = looks[lookName];
  const [headline, line, button] = text[language];
  // Promise.all keeps the order of `art` whichever symbol is ready first, so the first name stays
  // the one in front. One symbol that fails makes the whole banner fail. Note that map also hands
  // `symbol` the index and the list, which matters if it is ever given a second parameter.
  const hrefs = await Promise.all(art.split(' ').map(symbol));
  // Index 0 gets the `near` filter with its golden rim, the others the plain shadow of `far`,
  // which sets the main symbol off from the rest.
  const placed = hrefs.map((href, index) => {
    const [x, y, size, turn] = PLACES[index];
    return image(href, x, y, size, turn, `filter="url(#${index ? 'far' : 'near'})"`);
  });
  // The headline may take 390 points but is never larger than 62. Six Chinese characters count as
  // 6, and 390 / 6 = 65 is cut to 62; the 18 letters of "First deposit gift" count as 10.44 and
  // give about 37.4. The baseline below moves with the size, so a small headline stays centred
  // near y 76.
  const size = Math.min(62, 390 / widthOf(headline));
  const small = Math.min(31, 360 / widthOf(line));
  // 23 is the font size of the button's text and has to change with it; 52 leaves 26 on either
  // side. Four Chinese characters give 4 × 23 + 52 = 144, which puts the middle of the text at 38
  // + 72 = 110.
  const buttonWidth = widthOf(button) * 23 + 52;
  // SVG paints in the order of the text: ground, scene, the `side` veil that keeps the left calm
  // under the words, halo, symbols, words. The scene is made for a cover of 240, so it is enlarged
  // to 516 and shifted until its middle lies near x 603, behind the symbols. `reverse` turns
  // `placed` round in place, so that the first symbol is painted last and lies on top.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${HEIGHT}">
    ${defs(look, look.tones[tone])}
    <rect width="${WIDTH}" height="${HEIGHT}" fill="url(#ground)"/>
    <g transform="translate(345 -130) scale(2.15)">${scenes[scene](randomOf(11), look.gold[1])}</g>
    <linearGradient id="side"><stop offset="0" stop-color="${look.tones[tone][1]}"/><stop offset="0.45" stop-color="${look.tones[tone][1]}" stop-opacity="0.75"/><stop offset="0.75" stop-color="${look.tones[tone][1]}" stop-opacity="0"/></linearGradient>
    <rect width="${WIDTH}" height="${HEIGHT}" fill="url(#side)"/>
    <circle cx="580" cy="140" r="190" fill="url(#halo)"/>
    ${placed.reverse().join('')}
    <g font-family="${look.font}" font-weight="700">
      <text x="36" y="${76 + size * 0.36}" font-size="${size}" fill="url(#letters)" stroke="#12060f" stroke-opacity="0.55" stroke-width="5" stroke-linejoin="round" paint-order="stroke" filter="url(#print)">${headline}</text>
      <text x="38" y="160" font-family="Noto Sans CJK SC" font-size="${small}" fill="#fff" filter="url(#print)">${line}</text>
      <rect x="38" y="190" width="${buttonWidth}" height="50" rx="25" fill="url(#letters)" filter="url(#far)"/>
      <rect x="42" y="193" width="${buttonWidth - 8}" height="21" rx="10" fill="#fff" opacity="0.45"/>
      <text x="${38 + buttonWidth / 2}" y="223" text-anchor="middle" font-family="Noto Sans CJK SC" font-size="23" fill="${look.tones[tone][1]}">${button}</text>
    </g>
  </svg>`;
}
