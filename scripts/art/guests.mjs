// Heads of the two notices to guests: what an account without a name risks, and what a full one brings.
import { coin, disc, glyph, picture, solid, spark } from './kit.mjs';

const stage = (colour) => `
  <ellipse cx="80" cy="52" rx="62" ry="44" fill="${colour}" opacity="0.12"/><ellipse cx="80" cy="93" rx="58" ry="9" fill="${colour}" opacity="0.22"/>
  <ellipse cx="80" cy="92" rx="30" ry="4.5" fill="#0d1a33" opacity="0.3" filter="url(#soft)"/>`;

/**
 * The card turns by `turn` inside `solid`, its details by the group's `rotate`. Both use the point
 * 74 50 and -6 degrees and have to change together, or the details slide off the card.
 */
const badge = (tone) => `
  ${solid('<rect x="30" y="20" width="196" height="216" rx="30"/>', { at: [74, 50], size: 86, tone: 'white', turn: -6, depth: 12 })}
  <g transform="translate(74 50) rotate(-6)"><rect x="-8" y="-32" width="16" height="4" rx="2" fill="#8fa3c4"/>${solid(disc, { at: [0, -6], size: 36, tone, depth: 8 })}
    <circle cy="-10.5" r="5.8" fill="#fff"/><path d="M-10.5 5a10.8 10.8 0 0 1 21 0a18 18 0 0 1-21 0z" fill="#fff"/>
    <path d="M-16 20h32M-9 28h18" stroke="#9db0cf" stroke-width="4" stroke-linecap="round"/></g>`;

/**
 * The dot of the warning sign is a stroke only 0.1 long: its round caps make it a dot 5.4 wide.
 */
const risk = `${stage('#ffb52e')}${badge('slate')}
  ${solid('<path d="M128 24C142 24 150 32 158 46L234 186C246 210 232 232 206 232H50C24 232 10 210 22 186L98 46C106 32 114 24 128 24z"/>', { at: [108, 66], size: 52, tone: 'gold', depth: 18 })}
  <path d="M108 57V68M108 76.5V76.6" stroke="#7a3d05" stroke-width="5.4" stroke-linecap="round"/>
  ${spark(30, 30, 5, '#ffc042')}${spark(134, 28, 4, '#8fa6cc')}${spark(24, 70, 3.2, '#8fa6cc')}`;

/**
 * The parts overlap in this order: card, crown, seal, tick, coins. A tick drawn before the seal
 * would be hidden.
 */
const full = `${stage('#3f93fb')}${badge('blue')}${solid(glyph('crown-simple'), { at: [69, 7], size: 32, tone: 'gold', turn: -8, depth: 18 })}
  ${solid(glyph('seal'), { at: [108, 68], size: 50, tone: 'green', depth: 14 })}
  <path d="M99 68L105.5 74.5L117.5 61.5" fill="none" stroke="#fff" stroke-width="5.4" stroke-linecap="round" stroke-linejoin="round"/>
  ${coin([30, 78], 19, { turn: -14, tilt: 0.86 })}${coin([136, 40], 15, { turn: 20, tilt: 0.75 })}
  ${spark(28, 34, 5, '#ffc042')}${spark(124, 18, 5, '#7db4ff')}${spark(142, 74, 3.4, '#ffc042')}`;

/**
 * Moves the whole drawing down by 9. The crown needs it: its box of 32 around y 7 begins at -9 and
 * would be cut off at the top. The floor's lower edge moves from 102 to 111, still inside the
 * height of 112.
 */
const head = (body) => picture(160, 112, `<g transform="translate(0 9)">${body}</g>`);

export const guests = {
  'tourist/warning.webp': { svg: head(risk) },
  'tourist/upgraded.webp': { svg: head(full) },
};
