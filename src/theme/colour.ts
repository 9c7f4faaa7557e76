import type { Colour, Gradient } from './themeValues';

interface Rgba {
  red: number;
  green: number;
  blue: number;
  alpha: number;
}

/** Nothing for a name such as "transparent". */
export function parseColour(colour: Colour): Rgba | undefined {
  const hex = /#([0-9a-f]{6}|[0-9a-f]{3})/i.exec(colour)?.[1];
  if (hex) {
    const digits = hex.length === 3 ? hex.replace(/./g, '$&$&') : hex;
    const [red = 0, green = 0, blue = 0] = [0, 2, 4].map((at) =>
      Number.parseInt(digits.slice(at, at + 2), 16),
    );
    return { red, green, blue, alpha: 1 };
  }
  const [red, green, blue, alpha = 1] = colour.match(/[\d.]+/g)?.map(Number) ?? [];
  if (red === undefined || green === undefined || blue === undefined) return undefined;
  return { red, green, blue, alpha };
}

/** One colour to fill with where a theme may give a gradient: its middle stop. */
export function solidColour(fill: Colour | Gradient): Colour {
  return typeof fill === 'string' ? fill : (fill[fill.length >> 1] ?? fill[0]);
}
