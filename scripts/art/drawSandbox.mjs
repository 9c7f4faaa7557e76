// Draws every picture of the sandbox site into sandbox/pictures/: node scripts/art/drawSandbox.mjs
// symbols.mjs says what it needs besides the project's own packages; the Noto CJK and DejaVu fonts write the names.
import { mkdir } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import sharp from 'sharp';
import { gameIdOf, providers } from '../../sandbox/content/games/catalogue.ts';
import { banner, banners } from './banner.mjs';
import { brandDefs, emblem, logo } from './brand.mjs';
import { cover } from './cover.mjs';
import { advertisement, pageArt, pagePicture, welcomeAdvert } from './posters.mjs';
import {
  categories,
  categoryIcon,
  crest,
  crests,
  languageIcon,
  languages,
  newBadge,
  providerTile,
} from './small.mjs';
import { portrait, scene } from './sportsSite.mjs';

const HOME = 'sandbox/pictures';

let bytes = 0;

/**
 * Names may contain folders, so each save makes its own; the recursive mkdir accepts one that
 * already exists, which matters as many saves run at once. The svg is awaited, so a drawing
 * function may return either a string or a promise of one.
 */
async function save(name, svg, quality = 72) {
  const file = join(HOME, `${name}.webp`);
  await mkdir(dirname(file), { recursive: true });
  const { size } = await sharp(Buffer.from(await svg))
    .webp({ quality, alphaQuality: 80, effort: 6 })
    .toFile(file);
  // The size is awaited first and added in a separate step. Written as one expression with the
  // await inside, the old total would be read before waiting, and sizes added by other saves in
  // the meantime would be lost.
  bytes += size;
}

/**
 * The defs have to be in the same document as the logo or emblem, since these find their gradients
 * there by id.
 */
const brand = (width, height, content) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><defs>${brandDefs}</defs>${content}</svg>`;

// All pictures are started together, and one failure rejects the whole list, so the closing line
// appears only after a complete run. Portraits and scenes are counted from 0 for drawing but from
// 1 in their file names: index 0 becomes people/1. Names with .en hold the English version beside
// the Chinese one.
await Promise.all([
  save('site/logo', brand(360, 120, logo()), 85),
  save('site/icon', brand(192, 192, `<g transform="scale(1.92)">${emblem}</g>`), 85),
  save('start/advertisement', advertisement(), 70),
  save('advert/welcome', welcomeAdvert('zh'), 74),
  save('advert/welcome.en', welcomeAdvert('en'), 74),
  ...Object.entries(pageArt).map(([page, art]) => save(`page/${page}`, pagePicture(art))),
  save('badge/new', newBadge),
  save('category/picks', cover('精选推荐', 'glowing-star sparkles', 'jewel', 6)),
  ...Object.keys(banners).flatMap((name) => [
    save(`banner/${name}`, banner(name, 'zh'), 78),
    save(`banner/${name}.en`, banner(name, 'en'), 78),
  ]),
  ...Object.entries(categories).flatMap(([type, look]) => [
    save(`category/${type}`, categoryIcon(look, false)),
    save(`category/${type}_active`, categoryIcon(look, true)),
  ]),
  ...Array.from({ length: 12 }, (_, index) => save(`people/${index + 1}`, portrait(index))),
  ...Array.from({ length: 8 }, (_, index) => save(`scene/${index + 1}`, scene(index))),
  ...Object.entries(crests).map(([club, look]) => save(`team/${club}`, crest(look))),
  ...Object.entries(languages).map(([code, look]) => save(`language/${code}`, languageIcon(look))),
  ...providers.map((provider) => save(`provider/${provider.id}`, providerTile(provider))),
  ...providers.flatMap((provider) =>
    provider.games.map(([name, , art], index) => {
      // The id comes from the provider and the game's position in its list, and it names the file
      // as well as being passed to the cover.
      const id = gameIdOf(provider, index);
      return save(`game/${id}`, cover(name, art, provider.look, id));
    }),
  ),
]);
console.log(`${(bytes / 1024 / 1024).toFixed(2)} MB of pictures`);
