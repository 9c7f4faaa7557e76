/*
 * Shows a choice field as a row that opens a picker. The stored value is looked up among the
 * options to show its label, and what the picker confirms goes back into the form under the
 * field's name.
 */
import { Keyboard } from 'react-native';
import { AppPicker } from '../pickers/AppPicker';
import { PickerTouchItem } from '../pickers/PickerTouchItem';
import { ChosenText, styles } from './ChosenText';
import type { ControlProps } from './FieldControl';
import type { ChoiceField } from './formFields';

export function ChoiceControl({ field, form }: ControlProps<ChoiceField>) {
  const { name, title, placeholder = title, fixed, options } = field;
  const value = form.values[name] ?? '';
  // Undefined when no option has the stored value; the row then shows the placeholder.
  const chosen = options.find((option) => option.value === value)?.label;
  return (
    <AppPicker
      data={options}
      value={[value]}
      onVisibleChange={(isOpen) => isOpen && Keyboard.dismiss()}
      onOk={([next]) => form.set(name, next)}
    >
      <PickerTouchItem
        style={styles.opener}
        label={title}
        value={chosen || placeholder}
        disabled={Boolean(fixed)}
      >
        <ChosenText text={chosen} placeholder={placeholder} isFixed={Boolean(fixed)} />
      </PickerTouchItem>
    </AppPicker>
  );
}
