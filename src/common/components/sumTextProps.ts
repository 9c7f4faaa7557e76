/*
 * Props for a text whose style must be passed but whose string may be missing.
 */
import type { StyleProp, TextStyle } from 'react-native';

export interface SumTextProps {
  style: StyleProp<TextStyle>;
  children?: string;
}
