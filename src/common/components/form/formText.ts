import { UIMacro } from '@/core/screenMetrics';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';

/** How a form's texts look. On narrow phones they shrink with everything else, so that what fits stays whole. */
export const formText = {
  fontSize: 14 * Math.min(UIMacro.WIDTH_PERCENT, 1),
  color: onPage(AppTheme.MAIN_TXT_COLOR),
};

/** For what stands in a field until it is filled in. */
export const PLACEHOLDER = onPage(AppTheme.SUB_FONT_COLOR);
