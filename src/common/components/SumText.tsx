import { Text } from 'react-native';
import type { SumTextProps } from './sumTextProps';

/** A sum on one line, whole: cut off, it would be another sum. Where there is little room its type is smaller. */
export function SumText(props: SumTextProps) {
  return <Text {...props} numberOfLines={1} adjustsFontSizeToFit />;
}
