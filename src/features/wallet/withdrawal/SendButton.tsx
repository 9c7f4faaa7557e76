/*
 * Gives the form's submit button the look it has in a withdrawal, faint while it can't be pressed.
 */
import { StyleSheet } from 'react-native';
import { buttonFill } from '@/common/components/buttonFill';
import { SubmitButton } from '@/common/components/form/SubmitButton';

interface Props {
  text: string;
  onPress: () => unknown;
  disabled: boolean;
}

/** The button that leads a withdrawal on. */
export function SendButton({ disabled, ...props }: Props) {
  // `disabled` is taken out of the other props because it is needed twice: for the button itself
  // and for its faint look.
  return <SubmitButton {...props} disabled={disabled} style={[styles.button, disabled && styles.faint]} />;
}

const styles = StyleSheet.create({
  button: {
    height: 44,
    marginTop: 20,
    ...buttonFill,
  },
  faint: { opacity: 0.3 },
});
