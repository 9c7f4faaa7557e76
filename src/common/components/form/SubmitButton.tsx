/*
 * Draws a themed button with one line of text, dimmed and not pressable while `disabled`. The
 * caller's style comes last, so it wins over the button's own look.
 */
import { type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { AppTheme } from '@/theme/AppTheme';
import { BUTTON_INK } from '@/theme/ink';
import { AppPressable } from '../AppPressable';

interface Props {
  text: string;
  /**
   * May be async, but the button doesn't wait for it: a caller that wants it locked meanwhile has
   * to set `disabled`.
   */
  onPress: () => unknown;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The button that sends a form. */
export function SubmitButton({ text, onPress, disabled = false, style }: Props) {
  return (
    <AppPressable
      style={[styles.button, disabled && styles.faint, style]}
      onPress={() => void onPress()}
      disabled={disabled}
    >
      <Text style={styles.text} numberOfLines={1}>
        {text}
      </Text>
    </AppPressable>
  );
}

const styles = StyleSheet.create({
  button: {
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: AppTheme.BUTTON_BORDER_RADIUS ?? 4,
    backgroundColor: AppTheme.PRIMARY_BTN,
  },
  faint: { opacity: 0.7 },
  text: { fontSize: 16, color: BUTTON_INK },
});
