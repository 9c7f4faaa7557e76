import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { changeOpacity } from '@/theme/changeOpacity';

interface Props extends Omit<ViewProps, 'style'> {
  style?: StyleProp<ViewStyle>;
}

/** A box whose style may name a shadow: phones of either kind and browsers draw the same one. */
export function ShadowBoxView({ style, ...props }: Props) {
  const {
    shadowColor = '#000',
    shadowOpacity = 0,
    shadowRadius = 3,
    shadowOffset = { width: 0, height: 0 },
    ...rest
  } = StyleSheet.flatten(style) ?? {};
  const boxShadow = [
    {
      offsetX: shadowOffset.width ?? 0,
      offsetY: shadowOffset.height ?? 0,
      blurRadius: shadowRadius,
      color: changeOpacity(String(shadowColor), Number(shadowOpacity)),
    },
  ];
  return <View {...props} style={[rest, { boxShadow }]} />;
}
