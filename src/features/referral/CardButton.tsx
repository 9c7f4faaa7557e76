/*
 * Draws a themed button that reports its presses and announces its visible text unless another
 * label is given.
 */
import { StyleSheet, Text } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { AppTheme } from '@/theme/AppTheme';
import { BUTTON_INK } from '@/theme/ink';

interface Props {
  text: string;
  /** Tells buttons of the same text apart. */
  label?: string;
  onPress: () => void;
}

/** A small button on a card. */
export function CardButton({ text, label = text, onPress }: Props) {
  // The hitSlop adds 6 on each side: at the least height of 34, touches count over 46.
  return (
    <AppPressable style={styles.button} hitSlop={6} onPress={onPress} aria-label={label}>
      <Text style={styles.text}>{text}</Text>
    </AppPressable>
  );
}

/**
 * The radius of 6 applies only where the theme sets none; a theme's 0 is kept.
 */
const styles = StyleSheet.create({
  button: {
    alignSelf: 'center',
    minHeight: 34,
    marginTop: 10,
    justifyContent: 'center',
    paddingHorizontal: 20,
    borderRadius: AppTheme.BUTTON_BORDER_RADIUS ?? 6,
    backgroundColor: AppTheme.PRIMARY_BTN,
  },
  text: { fontSize: 14, textAlign: 'center', color: BUTTON_INK },
});
