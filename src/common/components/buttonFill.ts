import type { ViewStyle } from 'react-native';
import { AppTheme } from '@/theme/AppTheme';
import { gradientFill } from './gradientFill';

const { BUTTON_LINEAR_USE, BUTTON_LINEAR_BG_COLOR: [start, end] = [], BUTTON_LINEAR_ANGLE } = AppTheme;

/** What a main button wears over its plain colour, where the site's theme has a gradient for it. */
export const buttonFill: ViewStyle =
  BUTTON_LINEAR_USE && start && end ? gradientFill([start, end], BUTTON_LINEAR_ANGLE) : {};
