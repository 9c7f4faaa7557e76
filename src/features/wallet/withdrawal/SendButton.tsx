import { StyleSheet } from 'react-native';
import { SubmitButton } from '@/common/components/form/SubmitButton';
import { gradientFill } from '@/common/components/gradientFill';
import { AppTheme } from '@/theme/AppTheme';

interface Props {
  text: string;
  onPress: () => unknown;
  disabled: boolean;
}

/** The button that leads a withdrawal on. */
export function SendButton({ disabled, ...props }: Props) {
  return <SubmitButton {...props} disabled={disabled} style={[styles.button, disabled && styles.faint]} />;
}

const { BUTTON_LINEAR_USE, BUTTON_LINEAR_BG_COLOR: [start, end] = [], BUTTON_LINEAR_ANGLE } = AppTheme;

const styles = StyleSheet.create({
  button: {
    height: 44,
    marginTop: 20,
    ...(BUTTON_LINEAR_USE && start && end ? gradientFill([start, end], BUTTON_LINEAR_ANGLE) : {}),
  },
  faint: { opacity: 0.3 },
});
