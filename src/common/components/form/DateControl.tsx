import { Keyboard } from 'react-native';
import { dayText } from '@/core/siteClock';
import { AppDatePicker } from '../pickers/AppDatePicker';
import { PickerTouchItem } from '../pickers/PickerTouchItem';
import { ChosenText, styles } from './ChosenText';
import type { ControlProps } from './FieldControl';
import type { DateField } from './formFields';

/** The day at its start, in the phone's own time: what the picker turns its wheels to. */
function dayIn(text: string): Date | undefined {
  return text ? new Date(`${text}T00:00:00`) : undefined;
}

export function DateControl({ field, form }: ControlProps<DateField>) {
  const { name, title, placeholder = title, fixed, minDate, maxDate } = field;
  const value = form.values[name] ?? '';
  return (
    <AppDatePicker
      value={dayIn(value)}
      minDate={minDate}
      maxDate={maxDate}
      onVisibleChange={(isOpen) => isOpen && Keyboard.dismiss()}
      onOk={(date) => form.set(name, dayText(date))}
    >
      <PickerTouchItem style={styles.opener} aria-label={title} disabled={Boolean(fixed)}>
        <ChosenText text={value} placeholder={placeholder} isFixed={Boolean(fixed)} />
      </PickerTouchItem>
    </AppDatePicker>
  );
}
