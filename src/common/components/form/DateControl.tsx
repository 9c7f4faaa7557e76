/*
 * Lets a day, or a day with a time, be picked and keeps it in the form as text. The stored text is
 * parsed into a Date to set the picker, and the confirmed Date is written back as text in the form
 * that the field's `hasTime` asks for.
 */
import { Keyboard } from 'react-native';
import { dayText } from '@/core/siteClock';
import { AppDatePicker } from '../pickers/AppDatePicker';
import { PickerTouchItem } from '../pickers/PickerTouchItem';
import { ChosenText, styles } from './ChosenText';
import type { ControlProps } from './FieldControl';
import type { DateField } from './formFields';

/** In the phone's own time, a day alone at its start: what the picker turns its wheels to. */
function momentIn(text: string): Date | undefined {
  // "2024-05-01" gets midnight, "2024-05-01 08:30:00" keeps its time. A day without a time part
  // would be parsed as UTC and could show as the day before.
  const [day, time = '00:00:00'] = text.split(' ');
  // An empty text splits into one empty part, so the picker gets no value instead of an invalid
  // date.
  return day ? new Date(`${day}T${time}`) : undefined;
}

const timeText = (date: Date) => date.toTimeString().slice(0, 8);

export function DateControl({ field, form }: ControlProps<DateField>) {
  const { name, title, placeholder = title, fixed, minDate, maxDate, hasTime } = field;
  const value = form.values[name] ?? '';
  return (
    <AppDatePicker
      mode={hasTime ? 'datetime' : 'date'}
      value={momentIn(value)}
      minDate={minDate}
      maxDate={maxDate}
      onVisibleChange={(isOpen) => isOpen && Keyboard.dismiss()}
      onOk={(date) => form.set(name, hasTime ? `${dayText(date)} ${timeText(date)}` : dayText(date))}
    >
      <PickerTouchItem
        style={styles.opener}
        label={title}
        value={value || placeholder}
        disabled={Boolean(fixed)}
      >
        <ChosenText text={value} placeholder={placeholder} isFixed={Boolean(fixed)} />
      </PickerTouchItem>
    </AppDatePicker>
  );
}
