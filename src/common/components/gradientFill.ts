import type { ViewStyle } from 'react-native';
import type { Gradient } from '@/theme/themeValues';

/** A background that runs from the first colour to the last; 90 degrees lead from left to right, 0 upwards. */
export function gradientFill(colours: Gradient, degrees = 90): ViewStyle {
  return { backgroundImage: `linear-gradient(${degrees}deg, ${colours.join(', ')})` };
}
