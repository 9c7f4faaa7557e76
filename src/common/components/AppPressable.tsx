import { Pressable, type PressableProps, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

interface Props extends Omit<PressableProps, 'style'> {
  style?: StyleProp<ViewStyle>;
}

/** A button of any shape. It turns faint while a finger is on it, everywhere alike. */
export function AppPressable({ style, ...props }: Props) {
  return <Pressable role="button" {...props} style={({ pressed }) => [style, pressed && styles.pressed]} />;
}

const styles = StyleSheet.create({ pressed: { opacity: 0.7 } });
