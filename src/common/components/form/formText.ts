import { UIMacro } from '@/core/screenMetrics';
import { AppTheme } from '@/theme/AppTheme';

/** How a form's texts look. On narrow phones they shrink with everything else, so that what fits stays whole. */
export const formText = {
  fontSize: 14 * Math.min(UIMacro.WIDTH_PERCENT, 1),
  color: AppTheme.MAIN_TXT_COLOR,
};
