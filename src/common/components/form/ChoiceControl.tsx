import { Keyboard } from 'react-native';
import { AppPicker } from '../pickers/AppPicker';
import { PickerTouchItem } from '../pickers/PickerTouchItem';
import { ChosenText, styles } from './ChosenText';
import type { ControlProps } from './FieldControl';
import type { ChoiceField } from './formFields';

export function ChoiceControl({ field, form }: ControlProps<ChoiceField>) {
  const { name, title, placeholder = title, fixed, options } = field;
  const value = form.values[name] ?? '';
  return (
    <AppPicker
      data={options}
      value={[value]}
      onVisibleChange={(isOpen) => isOpen && Keyboard.dismiss()}
      onOk={([chosen]) => form.set(name, chosen)}
    >
      <PickerTouchItem style={styles.opener} aria-label={title} disabled={Boolean(fixed)}>
        <ChosenText
          text={options.find((option) => option.value === value)?.label}
          placeholder={placeholder}
          isFixed={Boolean(fixed)}
        />
      </PickerTouchItem>
    </AppPicker>
  );
}
