import { Dimensions } from 'react-native';

/** The room that the app has, in points. */
export function windowSize(): { width: number; height: number } {
  return Dimensions.get('window');
}
