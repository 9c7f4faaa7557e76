import { parseColour, solidColour } from './colour';
import type { Colour, Gradient } from './themeValues';

/** The colour with another opacity. A name such as "transparent" has no channels to keep and comes back as it is. */
export function changeOpacity(colour: Colour | Gradient, opacity = 1): Colour {
  const solid = solidColour(colour);
  const channels = parseColour(solid);
  if (!channels) return solid;
  return `rgba(${channels.red},${channels.green},${channels.blue},${opacity})`;
}
