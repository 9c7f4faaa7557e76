import { solidColour } from '../colour';
import type { LegacyPalette } from '../LegacyPalette';
import type { Theme } from '../Theme';
import type { Gradient } from '../themeValues';
import { BaseColor } from './BaseColor';
import { completePalette } from './completePalette';

/** What the file of a theme exports. */
export type ThemeEntry = BaseColor | LegacyPalette;

/** Everything that screens read, from one theme. */
export function buildTheme(entry: ThemeEntry): Readonly<Theme> {
  // Expanding writes into the builder, and templates copy their scheme as it was before.
  const record = entry instanceof BaseColor ? BaseColor.theme(entry).get() : completePalette(entry);
  const page = record.MAIN_BG_COLOR ?? '#ffffff';
  return Object.freeze({
    ...(record as Theme),
    MAIN_BG_COLOR: solidColour(page),
    MAIN_BG_COLORS: typeof page === 'string' ? ([page, page] as Gradient) : page,
    COLOR_G: solidColour(record.COLOR_G ?? page),
    VIP_PRIMARY_BGC_COLOR: solidColour(record.VIP_PRIMARY_BGC_COLOR ?? page),
  });
}
