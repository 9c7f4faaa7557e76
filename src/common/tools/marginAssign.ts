import type { DimensionValue, ViewStyle } from 'react-native';

type Margins = Partial<Record<'top' | 'bottom' | 'right' | 'left', DimensionValue>>;

/** All four margins; what is not given centres the view sideways. For operators' own screens. */
export function marginAssign({
  top = 0,
  bottom = 0,
  right = 'auto',
  left = 'auto',
}: Margins = {}): ViewStyle {
  return { marginTop: top, marginBottom: bottom, marginLeft: left, marginRight: right };
}
