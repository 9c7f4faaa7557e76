/*
 * Builds the props that the form's inputs share and draws the plain text input from them. The
 * value lives in the form: it is read from there at each render, and changes go back through
 * `form.set`. HiddenControl uses only the props, while PhoneControl and SmsControl draw the whole
 * input beside their own parts.
 */
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';
import type { ControlProps } from './FieldControl';
import { lengthOf } from './formFields';
import { formText, PLACEHOLDER } from './formText';
import { useHintSize } from './useHintSize';

/**
 * Used when a field names no `autoComplete` itself; kinds not listed here get "off".
 */
const filledIn: Partial<Record<string, TextInputProps['autoComplete']>> = {
  phone: 'tel',
  sms: 'one-time-code',
};

/** What every input of a form has in common. */
export function inputProps({ field, form, onEnter }: ControlProps) {
  // `maxLength` can be larger than the field's own: cut to 6 at once, a pasted "12 34 56" would
  // lose its "56" before the blanks are taken out.
  return {
    style: styles.input,
    placeholder: field.placeholder ?? field.title,
    placeholderTextColor: PLACEHOLDER,
    maxLength: lengthOf(field),
    autoComplete: field.autoComplete ?? filledIn[field.kind ?? 'text'] ?? 'off',
    autoCapitalize: 'none',
    autoCorrect: false,
    'aria-label': field.title,
    readOnly: Boolean(field.fixed || field.isReadOnly),
    value: form.values[field.name],
    onChangeText: (text: string) => form.set(field.name, text),
    onSubmitEditing: onEnter,
  } satisfies TextInputProps;
}

export function TextControl(control: ControlProps) {
  const { field } = control;
  const isNumber = field.kind === 'digits' || field.kind === 'phone';
  const isLong = 'isLong' in field && field.isLong;
  const props = inputProps(control);
  // Called for long inputs too, as a hook must be, though these take the fixed height instead of
  // `hintStyle`.
  const { onLayout, hintStyle } = useHintSize(props.placeholder, props.value);
  return (
    <TextInput
      {...props}
      onLayout={onLayout}
      style={[props.style, isLong ? styles.long : hintStyle]}
      multiline={isLong}
      keyboardType={isNumber ? 'number-pad' : 'keyboardType' in field ? field.keyboardType : undefined}
    />
  );
}

const styles = StyleSheet.create({
  input: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    padding: 0,
    textAlignVertical: 'center',
    ...formText,
  },
  long: { height: 80, paddingVertical: 10, textAlignVertical: 'top' },
});
