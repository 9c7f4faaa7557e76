import type { LegacyPalette } from '../LegacyPalette';
import type { ThemeRecord } from '../Theme';
import { basePalettes, type OpenKey, pickOpenColours } from './definePalette';

interface Variation {
  base?: keyof typeof basePalettes;
  /** What it has beyond the other palette, in colours that follow from the same core. */
  open?: readonly OpenKey[];
  /** What it does without; screens then take the defaults. */
  without?: readonly (keyof ThemeRecord)[];
}

/** A palette that is another one with some differences. */
export function varyPalette(
  palette: LegacyPalette,
  changes: Partial<LegacyPalette>,
  { base, open = [], without = [] }: Variation = {},
): LegacyPalette {
  const varied: LegacyPalette = {
    ...(base && basePalettes[base]),
    ...palette,
    ...pickOpenColours(palette, open),
    ...changes,
  };
  for (const key of without) Reflect.deleteProperty(varied, key);
  return varied;
}
