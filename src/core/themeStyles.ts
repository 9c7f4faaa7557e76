import { AppTheme } from '@/theme/AppTheme';
import { makeThemeStyles } from '@/theme/styles/makeThemeStyles';
import * as screenMetrics from './screenMetrics';

/** The style records that the theme's layout switches choose; most themes leave them empty. */
export const themeStyles = makeThemeStyles({ theme: AppTheme, ...screenMetrics });
