/*
 * Shows the chosen bank as a line to press, and opens the list of banks over it. The choice itself
 * lives in the form under the field's name; only whether the list is open is kept here.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { BankPickerModal } from '../inputs/BankPickerModal';
import { PickerTouchItem } from '../pickers/PickerTouchItem';
import { ChosenText, styles } from './ChosenText';
import type { ControlProps } from './FieldControl';
import type { BankField } from './formFields';

export function BankControl({ field, form }: ControlProps<BankField>) {
  const { name, title, placeholder = title, fixed, options } = field;
  const [isOpen, setOpen] = useState(false);
  // The form holds the value, not the text. A value that is in none of the options leaves this
  // undefined, and the placeholder shows.
  const chosen = options.find(({ value }) => value === form.values[name])?.text;
  // Both ways out of the list end here; only `onOk` changes the form first.
  const close = () => {
    Keyboard.dismiss();
    setOpen(false);
  };
  return (
    <>
      <PickerTouchItem
        style={styles.opener}
        onPress={() => setOpen(true)}
        label={title}
        value={chosen || placeholder}
        disabled={Boolean(fixed)}
      >
        <ChosenText text={chosen} placeholder={placeholder} isFixed={Boolean(fixed)} />
      </PickerTouchItem>
      {isOpen ? (
        <BankPickerModal
          data={options}
          onOk={({ value }) => {
            form.set(name, value);
            close();
          }}
          onClose={close}
        />
      ) : null}
    </>
  );
}
