import { type StyleProp, StyleSheet, Text, type TextStyle, type ViewStyle } from 'react-native';
import { UIMacro } from '@/core/screenMetrics';
import { AppTheme } from '@/theme/AppTheme';
import { inkOn, readable } from '@/theme/engine/contrast';
import type { Colour, Gradient } from '@/theme/themeValues';
import { AppPressable } from '../AppPressable';
import { gradientFill } from '../gradientFill';

interface Props {
  text: string;
  onPress: () => void;
  /** Looks like the answer that leaves all as it is. */
  isRefusal?: boolean;
  /** In place of the theme's colour for answers. */
  fill?: Colour | Gradient;
  /** As wide as two beside each other. */
  isAlone?: boolean;
  /** Size and place; all dialog buttons have one shape. */
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

const { ALERT_BTN_LEFT_COLOR: refusal, ALERT_BTN_RIGHT_COLOR: answer } = AppTheme;
const LABEL = AppTheme.BUTTON_FONT_COLOR ?? '#fff';

/** A button at the foot of a dialog. */
export function DialogButton({ text, onPress, isRefusal, fill, isAlone, style, textStyle }: Props) {
  const look = isRefusal ? styles.refusal : fill ? filled(fill) : styles.answer;
  const ink = isRefusal ? styles.refusalText : fill ? { color: inkOn(fill, LABEL) } : styles.answerText;
  return (
    <AppPressable style={[styles.button, look, isAlone && styles.alone, style]} onPress={onPress}>
      <Text style={[styles.text, ink, textStyle]} numberOfLines={2}>
        {text}
      </Text>
    </AppPressable>
  );
}

function filled(fill: Colour | Gradient, border?: Colour): ViewStyle {
  const [colour, ...more] = typeof fill === 'string' ? [fill] : fill;
  const isPlain = more.every((stop) => stop === colour);
  return {
    borderColor: border ?? colour,
    ...(isPlain ? { backgroundColor: colour } : gradientFill(fill as Gradient)),
  };
}

const { WIDTH_PERCENT } = UIMacro;

const styles = StyleSheet.create({
  button: {
    width: 145 * WIDTH_PERCENT,
    height: 45,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 6,
    borderWidth: 0.5,
    borderRadius: AppTheme.BUTTON_BORDER_RADIUS ?? 4,
  },
  alone: { width: 290 * WIDTH_PERCENT },
  // Two lines just fill the button; closer ones would lose the lower ends of their letters.
  text: { fontSize: 17, lineHeight: 22, textAlign: 'center' },
  answer: filled(answer, AppTheme.ALERT_BTN_RIGHT_BORDER_COLOR),
  answerText: { color: inkOn(answer, LABEL) },
  refusal: filled(refusal, AppTheme.ALERT_BTN_LEFT_BORDER_COLOR),
  refusalText: { color: readable(AppTheme.ALERT_BTN_LEFT_FONT_COLOR ?? '#555', ...refusal) },
});
