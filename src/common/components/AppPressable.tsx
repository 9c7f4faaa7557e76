import type { ReactNode } from 'react';
import { Pressable, type PressableProps, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { TouchRoom } from '@/platform/touchRoom';

interface Props extends Omit<PressableProps, 'style' | 'children'> {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/**
 * A button of any shape. It turns faint while a finger is on it, everywhere alike. One that is drawn smaller than a
 * finger, 44 points, gets the rest as `hitSlop`: that holds in browsers too.
 */
export function AppPressable({ style, children, hitSlop, ...props }: Props) {
  return (
    <Pressable
      role="button"
      {...props}
      hitSlop={hitSlop}
      style={({ pressed }) => [style, pressed && styles.pressed]}
    >
      <TouchRoom slop={hitSlop} />
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({ pressed: { opacity: 0.7 } });
