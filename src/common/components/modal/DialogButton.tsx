import { type StyleProp, StyleSheet, Text, type TextStyle, type ViewStyle } from 'react-native';
import { UIMacro } from '@/core/screenMetrics';
import { AppTheme } from '@/theme/AppTheme';
import type { Colour, Gradient } from '@/theme/themeValues';
import { AppPressable } from '../AppPressable';
import { gradientFill } from '../gradientFill';

const { WIDTH_PERCENT } = UIMacro;

interface Props {
  text: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** A button at the foot of a dialog. */
export function DialogButton({ text, onPress, style, textStyle }: Props) {
  return (
    <AppPressable style={[styles.button, style]} onPress={onPress}>
      <Text style={[styles.text, textStyle]} numberOfLines={2}>
        {text}
      </Text>
    </AppPressable>
  );
}

const filled = (colours: Gradient, border: Colour = colours[0]): ViewStyle => ({
  borderRadius: AppTheme.BUTTON_BORDER_RADIUS ?? 4,
  borderWidth: 0.5,
  borderColor: border,
  ...gradientFill(colours),
});

const styles = StyleSheet.create({
  button: {
    width: 145 * WIDTH_PERCENT,
    height: 45,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 6,
  },
  text: { fontSize: 17, lineHeight: 20, textAlign: 'center', color: AppTheme.BUTTON_FONT_COLOR ?? '#fff' },
});

/** How the two answers of a question look. */
export const answerStyles = StyleSheet.create({
  left: filled(AppTheme.ALERT_BTN_LEFT_COLOR, AppTheme.ALERT_BTN_LEFT_BORDER_COLOR),
  leftText: { color: AppTheme.ALERT_BTN_LEFT_FONT_COLOR ?? '#555' },
  right: filled(AppTheme.ALERT_BTN_RIGHT_COLOR, AppTheme.ALERT_BTN_RIGHT_BORDER_COLOR),
  /** The right one without a neighbour. */
  alone: { width: 290 * WIDTH_PERCENT },
});
