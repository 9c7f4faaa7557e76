// The signs of the accounts that members may sign in with, in the colours they are known by.
import { glyph, picture, place } from './kit.mjs';

const SIZE = 24;
const radians = (degrees) => (degrees * Math.PI) / 180;

/** A piece of a ring round the middle, clockwise from the first angle; 0 points to the right. */
function ring(from, to, colour) {
  const at = (degrees) => {
    const [x, y] = [Math.cos(radians(degrees)), Math.sin(radians(degrees))];
    return `${(12 + 8.6 * x).toFixed(2)} ${(12 + 8.6 * y).toFixed(2)}`;
  };
  return `<path d="M${at(from)}A8.6 8.6 0 0 1 ${at(to)}" fill="none" stroke="${colour}" stroke-width="4.4"/>`;
}

const google = [
  ring(205, 318, '#ea4335'),
  ring(150, 206, '#fbbc05'),
  ring(48, 151, '#34a853'),
  ring(0, 49, '#4285f4'),
  '<path d="M12 9.8H22.7A10.8 10.8 0 0 1 22.8 12V14.2H12Z" fill="#4285f4"/>',
].join('');

const zalo = `<rect x="1" y="2" width="22" height="18" rx="6" fill="#0068ff"/><path d="M6 18L5 23L11 19.5Z" fill="#0068ff"/>
  <g fill="none" stroke="#fff" stroke-width="1.5" stroke-linecap="round" stroke-linejoin="round">
    <path d="M4.6 7.6H8.4L4.6 14H8.6"/><circle cx="11.6" cy="12.1" r="1.8"/><path d="M13.5 10.2V14M15.8 7.4V14"/>
    <circle cx="19" cy="12.1" r="1.8"/></g>`;

const facebook = `<circle cx="12" cy="12" r="10.7" fill="#fff"/><g fill="#1877f2" transform="${place([12, 12], 27)}">${glyph('facebook-logo')}</g>`;

const sign = (drawn) => ({ svg: picture(SIZE, SIZE, drawn), lossless: true });

export const socialLogos = {
  'social/Google.webp': sign(google),
  'social/Facebook.webp': sign(facebook),
  'social/Zalo.webp': sign(zalo),
};
