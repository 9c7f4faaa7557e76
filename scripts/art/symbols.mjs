// The symbols on the pictures: our own props, and drawings of the Fluent Emoji set (MIT, see NOTICE beside the
// pictures). That set is large and only drawing needs it:
//   npm install --no-save @iconify-json/fluent-emoji@1.2.7
import { readFile } from 'node:fs/promises';
import sharp from 'sharp';
import { props } from './props.mjs';

const SET = process.env.EMOJI_SET ?? 'node_modules/@iconify-json/fluent-emoji/icons.json';
const { icons } = JSON.parse(await readFile(SET, 'utf8'));

const drawn = new Map();

function source(name) {
  const [kind, detail] = name.split(':');
  if (props[kind]) return ['0 0 100 100', props[kind](detail)];
  if (!icons[name]) throw new Error(`No symbol is called ${name}`);
  return ['0 0 32 32', icons[name].body];
}

/** A symbol as a picture to place in a drawing. Its colours and ids can't get mixed up with others then. */
export async function symbol(name) {
  if (!drawn.has(name)) {
    const [box, body] = source(name);
    const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="320" height="320" viewBox="${box}">${body}</svg>`;
    // Each set leaves margins of its own; without them all symbols are of one size.
    const bare = sharp(Buffer.from(svg)).trim();
    const square = { width: 320, height: 320, fit: 'contain', background: '#0000' };
    drawn.set(name, bare.resize(square).png().toBuffer());
  }
  const png = await drawn.get(name);
  return `data:image/png;base64,${png.toString('base64')}`;
}
