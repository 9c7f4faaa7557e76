/*
 * Puts a button beside a text input that asks for a code to be sent to the number in another field
 * of the form. A true outcome starts a countdown, and until it ends the button is disabled and
 * shows the seconds left.
 */
import { Keyboard, StyleSheet, Text } from 'react-native';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';
import { AppPressable } from '../AppPressable';
import type { ControlProps } from './FieldControl';
import type { SmsField } from './formFields';
import { formText } from './formText';
import { TextControl } from './TextControl';
import { useCountdown } from './useCountdown';

export function SmsControl(control: ControlProps<SmsField>) {
  const { field, form } = control;
  // `left` is undefined when no countdown runs. 0 still counts as running, so compare with
  // undefined.
  const { left, start } = useCountdown();
  const { countdownText = (seconds) => `${seconds}s` } = field;
  const ask = async () => {
    Keyboard.dismiss();
    // `field.phone` names a field; its value is read at the press, "" if there is none.
    if (await field.send(form.values[field.phone] ?? '', form.areaCode)) start();
  };
  return (
    <>
      <TextControl {...control} />
      <AppPressable style={styles.button} disabled={left !== undefined} onPress={() => void ask()}>
        <Text style={styles.text}>{left === undefined ? field.buttonText : countdownText(left)}</Text>
      </AppPressable>
    </>
  );
}

const styles = StyleSheet.create({
  button: { height: 44, justifyContent: 'center' },
  text: { ...formText, color: onPage(AppTheme.OUTSTAND_FONT_COLOR) },
});
