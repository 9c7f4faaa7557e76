// Pictures of the pages on which members invite their friends.
import { coin, disc, glyph, picture, place, solid, spark } from './kit.mjs';

/** A flat icon in one colour. */
const line = (shape, size, colour, weight = 'bold') => ({
  svg: picture(
    size,
    size,
    `<g transform="${place([size / 2, size / 2], size * 0.95)}" fill="${colour}">${glyph(shape, weight)}</g>`,
  ),
  lossless: true,
});
/**
 * The symbol nearly fills the 28 points and sits half a point above the middle. Unlike line, the
 * result carries no lossless mark.
 */
const thing = (shape, tone) => ({
  svg: picture(28, 28, solid(glyph(shape), { at: [14, 13.5], size: 27, tone, depth: 14 })),
});
const WHITE = '#ffffff';

/**
 * Markup for a picture of exactly 343 by 142, drawn from back to front: sky, glow, wave, shadow,
 * gift, coins and sparks. The group's clip path cuts all of them to the rounded corners, so the
 * coins and glow may run over the edge. The filter "soft" is not defined in this text and has to
 * stand elsewhere in the finished picture.
 */
const banner = `
  <linearGradient id="sky" x1="0" y1="0" x2="1" y2="1"><stop offset="0" stop-color="#1c4fd0"/><stop offset="0.55" stop-color="#2f7af0"/><stop offset="1" stop-color="#5b2bc4"/></linearGradient>
  <radialGradient id="glow"><stop offset="0" stop-color="#9fd0ff" stop-opacity="0.75"/><stop offset="1" stop-color="#9fd0ff" stop-opacity="0"/></radialGradient>
  <clipPath id="frame"><rect width="343" height="142" rx="12"/></clipPath>
  <g clip-path="url(#frame)"><rect width="343" height="142" fill="url(#sky)"/>
  <ellipse cx="270" cy="70" rx="120" ry="92" fill="url(#glow)"/>
  <path d="M0 118C70 92 130 146 208 120S310 104 343 118V142H0z" fill="#fff" opacity="0.08"/>
  <ellipse cx="272" cy="124" rx="54" ry="7" fill="#0d1a33" opacity="0.35" filter="url(#soft)"/>
  ${solid(glyph('gift'), { at: [270, 76], size: 96, tone: 'red', depth: 14 })}
  ${coin([222, 106], 34, { turn: -14 })}${coin([318, 104], 38, { turn: 16 })}${coin([312, 36], 22, { turn: 10 })}
  ${spark(228, 34, 7, '#ffe9a3')}${spark(200, 70, 4, '#fff', 0.9)}${spark(326, 66, 4, '#fff', 0.9)}${spark(256, 14, 3.4, '#fff')}</g>`;

/**
 * The tick and its green disc share the centre 23,23, so they must be moved together. They follow
 * the coin because later shapes cover earlier ones.
 */
const done = `${coin([16, 16], 29)}${solid(disc, { at: [23, 23], size: 16, tone: 'green', depth: 10, gloss: false })}
  <g transform="${place([23, 23], 11)}" fill="#fff">${glyph('check', 'bold')}</g>`;

/**
 * Keys are file paths, and their mixed capitals matter wherever the file system tells case apart.
 * The size passed to picture has to match the coordinates of the drawing, such as 32 by 32 for
 * done. All pictures are composed as the module loads, so the constants above must come first.
 */
export const referral = {
  'share/promotion_img_dividendbackground.webp': { svg: picture(343, 142, banner) },
  'share/common_btn_copy.webp': line('copy', 20, '#3f5f95', 'regular'),
  'share/common_btn_copy_dark.webp': line('copy', 20, WHITE, 'regular'),
  'share/icon_share.webp': line('share-network', 16, WHITE),
  'share/icon_downloadqr.webp': line('download-simple', 16, WHITE),
  'share/share_icon_rule.webp': line('info', 22, WHITE),
  'share/promotion_icon_myteam.webp': thing('users-three', 'blue'),
  'share/promotion_icon_recommend.webp': thing('user-plus', 'violet'),
  'share/promotion_icon_dividend.webp': thing('hand-coins', 'gold'),
  'share/Promotion_icon_coin.webp': { svg: picture(32, 32, coin([16, 16], 29)) },
  'share/Promotion_icon_Finish.webp': { svg: picture(32, 32, done) },
  'share/Promotion_icon_gift.webp': {
    svg: picture(32, 32, solid(glyph('gift'), { at: [16, 15.5], size: 32, tone: 'red', depth: 16 })),
  },
  'share/Promotion_icon_people.webp': line('user', 12, '#7f90ad', 'fill'),
};
