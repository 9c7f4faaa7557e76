// Large quiet pictures that texts or other pictures lie on.
import { coin, disc, glyph, picture, solid, spark } from './kit.mjs';

/** The card of the hot-match carousel, 355 × 97 points, with room for its shadow. */
function matchCard({ top, bottom, line, light, shadow }) {
  // The picture is 373 wide while the card takes 355, which leaves 9 on either side, 3 above and
  // 10 below for the blurred shadow. Beams and lines are mirrored about x 186.5, so each pair of x
  // values adds up to 373 (16 and 357, 62 and 311); move one and its twin has to follow. They run
  // past the card on purpose and are cut by the clip. The border sits half a point inside, so its
  // stroke of 1 ends exactly on the card's edge. Its opacity hangs on the exact text `#ffffff` for
  // `light`: `#fff` would get the faint 0.08.
  return {
    svg: picture(
      373,
      110,
      `<linearGradient id="field" x1="0" y1="0" x2="0.3" y2="1"><stop offset="0" stop-color="${top}"/><stop offset="1" stop-color="${bottom}"/></linearGradient>
      <linearGradient id="beam" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="${light}" stop-opacity="0.9"/><stop offset="1" stop-color="${light}" stop-opacity="0"/></linearGradient>
      <clipPath id="card"><rect x="9" y="3" width="355" height="97" rx="10"/></clipPath>
      <rect x="13" y="9" width="347" height="92" rx="12" fill="${shadow}" opacity="0.3" filter="url(#soft)"/>
      <rect x="9" y="3" width="355" height="97" rx="10" fill="url(#field)"/>
      <g clip-path="url(#card)">
        <g fill="url(#beam)" opacity="0.6" filter="url(#soft)"><polygon points="16,-6 40,-6 196,112 66,112"/><polygon points="357,-6 333,-6 177,112 307,112"/></g>
        <g fill="none" stroke="${line}" stroke-width="1.4">
          <path d="M-20 74H393M186.5 74V110"/><ellipse cx="186.5" cy="102" rx="62" ry="17"/>
          <path d="M-10 84H62L40 110M383 84H311L333 110"/></g>
      </g>
      <rect x="9.5" y="3.5" width="354" height="96" rx="9.5" fill="none" stroke="#fff" stroke-opacity="${light === '#ffffff' ? 0.9 : 0.08}"/>`,
    ),
  };
}

/** Stands in for pictures of any shape, so nothing in it minds being stretched. */
const placeholder = `
  <linearGradient id="air" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#8fa9d6" stop-opacity="0.3"/><stop offset="1" stop-color="#6f8fc6" stop-opacity="0.42"/></linearGradient>
  <rect width="80" height="60" fill="url(#air)"/>
  <path d="M0 40C14 24 24 22 36 34S60 46 80 24V60H0z" fill="#7f9fd6" opacity="0.35"/>
  <path d="M0 52C18 38 30 42 44 49S68 52 80 42V60H0z" fill="#5f84c4" opacity="0.4"/>`;

/** A red packet; the lower half stays calm for the panel's texts. */
const packet = `
  <linearGradient id="paper" x1="0" y1="0" x2="0.3" y2="1"><stop offset="0" stop-color="#ff6a55"/><stop offset="0.5" stop-color="#e5393f"/><stop offset="1" stop-color="#b81c33"/></linearGradient>
  <linearGradient id="flap" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#ff8466"/><stop offset="1" stop-color="#ea4343"/></linearGradient>
  <radialGradient id="warm"><stop offset="0" stop-color="#ffcf6b" stop-opacity="0.5"/><stop offset="1" stop-color="#ffcf6b" stop-opacity="0"/></radialGradient>
  <ellipse cx="187" cy="226" rx="187" ry="226" fill="url(#warm)"/>
  <rect x="50" y="40" width="275" height="408" rx="26" fill="#5d0a1c" opacity="0.45" filter="url(#softer)"/>
  <rect x="46" y="32" width="283" height="406" rx="24" fill="#8f1428"/><rect x="46" y="26" width="283" height="406" rx="24" fill="url(#paper)"/>
  <g fill="none" stroke="#ffd27a" stroke-opacity="0.3" stroke-width="2"><rect x="58" y="38" width="259" height="382" rx="16"/>
    <path d="M58 384q22 0 22 36M317 384q-22 0-22 36"/></g>
  <path d="M46 128V50a24 24 0 0 1 24-24H305a24 24 0 0 1 24 24V128C282 168 232 182 187.5 182S93 168 46 128z" fill="#8f1428" opacity="0.5" transform="translate(0 7)"/>
  <path d="M46 128V50a24 24 0 0 1 24-24H305a24 24 0 0 1 24 24V128C282 168 232 182 187.5 182S93 168 46 128z" fill="url(#flap)"/>
  <path d="M46 128C93 168 143 182 187.5 182S282 168 329 128" fill="none" stroke="#ffd27a" stroke-width="3"/>
  ${solid(disc, { at: [187.5, 160], size: 92, tone: 'gold', depth: 16 })}
  <circle cx="187.5" cy="160" r="34" fill="none" stroke="#b3610c" stroke-opacity="0.45" stroke-width="2.4"/>
  ${solid(glyph('star'), { at: [187.5, 159], size: 50, tone: 'red', depth: 12 })}
  ${coin([46, 398], 62, { turn: -18, tilt: 0.8 })}${coin([334, 412], 52, { turn: 20, tilt: 0.7 })}${coin([322, 38], 36, { turn: 30, tilt: 0.75 })}
  ${spark(84, 70, 9, '#ffe9a3')}${spark(282, 96, 7, '#ffe9a3')}${spark(22, 214, 8, '#ffd27a')}${spark(354, 190, 9, '#ffd27a')}`;

/**
 * Each key is the path of a picture and each value an object with its finished markup under `svg`.
 * The three match cards share one drawing and differ only in colours, so a change of shape in
 * matchCard reaches all of them. The first has `light` set to white and therefore gets the bright
 * border of 0.9; the dark two get 0.08. All markup is built once, when the module is loaded. The
 * placeholder's shapes are written for 80 × 60 and the packet's for 375 × 476, so the sizes handed
 * to picture have to change together with the drawings.
 */
export const backgrounds = {
  'hot_module_bg.webp': matchCard({
    top: '#f6faff',
    bottom: '#d5e6fb',
    line: '#ffffff',
    light: '#ffffff',
    shadow: '#4f79b5',
  }),
  'hot_module_bg_dark.webp': matchCard({
    top: '#39456a',
    bottom: '#222941',
    line: '#56648f',
    light: '#6f86c4',
    shadow: '#000000',
  }),
  'black_hot_module_bg.webp': matchCard({
    top: '#253029',
    bottom: '#131a16',
    line: '#34463b',
    light: '#4c7a60',
    shadow: '#000000',
  }),
  'image_placeholder.png': { svg: picture(80, 60, placeholder) },
  'redPacket/red_packet.webp': { svg: picture(375, 476, packet, 2) },
};
