import type { ColorValue, ViewStyle } from 'react-native';

type Side = '' | 'Top' | 'Bottom' | 'Left' | 'Right';

/** A border on one side, or all around without a side. For operators' own screens. */
export function border(
  side: Side = '',
  width = 1,
  color: ColorValue = '#fff',
  style: ViewStyle['borderStyle'] = 'solid',
): ViewStyle {
  return { [`border${side}Width`]: width, [`border${side}Color`]: color, borderStyle: style };
}
