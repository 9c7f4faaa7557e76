import { parseColour } from '../colour';
import type { Colour, Gradient } from '../themeValues';

type Channels = readonly [number, number, number];

/** What text needs against its background to be read by everyone (WCAG 2, level AA). */
export const READABLE = 4.5;
/** What text needs at least where an operator settled its background. */
export const LEGIBLE = 3;
/** What is meant to stand out (WCAG 2, level AAA). */
const STRONG = 7;
/** Colours nearer to each other than this, of 442 from black to white, pass for one. */
const ALIKE = 60;

const WHITE: Channels = [255, 255, 255];
const BLACK: Channels = [0, 0, 0];

const mix = (from: Channels, to: Channels, share: number) =>
  from.map((channel, at) => channel + ((to[at] ?? 0) - channel) * share) as unknown as Channels;

/** How the colour looks on a background; a fill itself is taken as opaque. */
function seen(colour: Colour, background: Channels = WHITE): Channels {
  const { red, green, blue, alpha } = parseColour(colour) ?? { red: 0, green: 0, blue: 0, alpha: 0 };
  return mix(background, [red, green, blue], alpha);
}

function luminance(channels: Channels): number {
  const [red = 0, green = 0, blue = 0] = channels.map((channel) => {
    const share = channel / 255;
    return share <= 0.04045 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4;
  });
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

function ratio(one: Channels, other: Channels): number {
  const [darker = 0, lighter = 0] = [luminance(one), luminance(other)].sort((a, b) => a - b);
  return (lighter + 0.05) / (darker + 0.05);
}

/** From 1 (the same) to 21 (black on white). */
export function contrast(text: Colour, background: Colour): number {
  const fill = seen(background);
  return ratio(seen(text, fill), fill);
}

/** Whether icons beside a text of this colour are the dark ones. */
export const isDarkInk = (ink: Colour): boolean => contrast(ink, '#ffffff') >= READABLE;

/** What is seen where a veil lies over a background. */
export const covered = (background: Colour, veil: Colour): Colour => toHex(seen(veil, seen(background)));

const toHex = (channels: Channels) =>
  `#${channels.map((channel) => Math.round(channel).toString(16).padStart(2, '0')).join('')}`;

const weakest = (text: Colour, fills: readonly Colour[]) =>
  Math.min(...fills.map((fill) => contrast(text, fill)));

/** The text's own colour where it can be read on a brand's colours, else white or near-black: the brand stays. */
export function inkOn(fill: Colour | Gradient, own: Colour): Colour {
  const fills = typeof fill === 'string' ? [fill] : fill;
  return [own, '#ffffff', '#1f1f1f'].find((ink) => weakest(ink, fills) >= LEGIBLE) ?? own;
}

/**
 * The colour itself where it can be told from all the others given, else the nearest lighter or darker shade that
 * can. It serves text on a background as well as a background under text.
 */
export const readable = (colour: Colour, ...others: readonly Colour[]): Colour =>
  nearest(colour, others, READABLE);

function nearest(colour: Colour, others: readonly Colour[], least: number): Colour {
  const worst = (candidate: Colour) => weakest(candidate, others);
  if (worst(colour) >= least) return colour;
  const start = seen(colour, seen(others[0] ?? '#ffffff'));
  const ends = [toHex(WHITE), toHex(BLACK)];
  for (let step = 1; step <= 20; step++) {
    const shade = [WHITE, BLACK]
      .map((end) => toHex(mix(start, end, step / 20)))
      .find((it) => worst(it) >= least);
    if (shade) return shade;
  }
  return ends.reduce((best, end) => (worst(end) > worst(best) ? end : best));
}

/** The gradient itself, or its nearest shades on which the text can be read. */
export function readableUnder(text: Colour, [start, end, ...more]: Gradient, least = READABLE): Gradient {
  const shade = (stop: Colour) => nearest(stop, [text], least);
  return [shade(start), shade(end), ...more.map(shade)];
}

/**
 * What is chosen and what isn't, on the same fill. On one of middling brightness, readable shades of both come so close
 * that nobody can tell them apart: there the chosen one is the stronger by far.
 */
export function toldApart(chosen: Colour, other: Colour, fill: Colour): readonly [Colour, Colour] {
  const [one, two] = [readable(chosen, fill), readable(other, fill)];
  const [ones, twos] = [seen(one), seen(two)];
  if (Math.hypot(...ones.map((channel, at) => channel - (twos[at] ?? 0))) >= ALIKE) return [one, two];
  return [nearest(chosen, [fill], STRONG), nearest(other, [fill], LEGIBLE)];
}
