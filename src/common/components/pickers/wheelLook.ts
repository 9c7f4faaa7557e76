import { UIMacro } from '@/core/screenMetrics';

/** How wheels look in a bottom panel. */
export const wheelLook = {
  itemHeight: 44 * UIMacro.WIDTH_PERCENT,
  wrapperHeight: 250 * UIMacro.WIDTH_PERCENT,
  wrapperColor: '#ffffff',
  highlightColor: '#E6E6E6',
};
