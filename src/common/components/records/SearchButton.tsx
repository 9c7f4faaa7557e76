/*
 * A small button with one line of text, for the filters above a list. It does nothing but pass a
 * press to `onPress`.
 */
import { StyleSheet, Text } from 'react-native';
import { UIMacro } from '@/core/screenMetrics';
import { AppTheme } from '@/theme/AppTheme';
import { BUTTON_INK } from '@/theme/ink';
import { AppPressable } from '../AppPressable';

interface Props {
  text: string;
  onPress: () => void;
}

export function SearchButton({ text, onPress }: Props) {
  // The hit area reaches 7 beyond the button above and below, as it is low. Text that is too long
  // shrinks to fit instead of being cut off.
  return (
    <AppPressable style={styles.button} onPress={onPress} hitSlop={{ top: 7, bottom: 7 }}>
      <Text style={styles.text} numberOfLines={1} adjustsFontSizeToFit>
        {text}
      </Text>
    </AppPressable>
  );
}

const unit = UIMacro.WIDTH_PERCENT;

const styles = StyleSheet.create({
  button: {
    minWidth: 50 * unit,
    height: 30 * unit,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 7,
    borderRadius: 5 * unit,
    backgroundColor: AppTheme.PRIMARY_BTN,
  },
  text: { fontSize: 12, color: BUTTON_INK },
});
