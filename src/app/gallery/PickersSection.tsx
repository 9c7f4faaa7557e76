/*
 * Shows a column picker, a date picker and a wheel picker, each feeding its choice back into the
 * field that opens it, and below them the date search and totals bar of record pages. `AppPicker`
 * and `AppDatePicker` wrap their field as a child, while `WheelPicker` stands apart and is opened
 * and closed through state held here.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { CombinedTotalBar } from '@/common/components/dateRange/CombinedTotalBar';
import { DatePickerProvider } from '@/common/components/dateRange/DatePickerProvider';
import { DateQuickSelectBar } from '@/common/components/dateRange/DateQuickSelectBar';
import { DateRangeInput } from '@/common/components/dateRange/DateRangeInput';
import { AppDatePicker } from '@/common/components/pickers/AppDatePicker';
import { AppPicker } from '@/common/components/pickers/AppPicker';
import { PickerTouchItem } from '@/common/components/pickers/PickerTouchItem';
import { WheelPicker } from '@/common/components/pickers/WheelPicker';
import { t } from '@/core/i18n/i18n';
import { dayText } from '@/core/siteClock';
import { AppTheme } from '@/theme/AppTheme';

/**
 * The value is the position in the list, 0 to 4, and the field below relies on that when it looks
 * up `banks[bank[0]]`. The starting value 1 therefore shows 建设银行. Values of another kind would
 * need a search by `value` instead.
 */
const banks = ['工商银行', '建设银行', 'Banco do Brasil', 'State Bank of India', '招商银行'].map(
  (label, value) => ({ label, value }),
);
/**
 * The codes are strings, unlike the numeric bank values, and `code` must equal one of them exactly
 * for its row to match.
 */
const codes = [
  { value: '86', name: '中国' },
  { value: '84', name: 'Việt Nam' },
  { value: '55', name: 'Brasil' },
  { value: '91', name: 'भारत' },
];

/** The pickers, and what record pages search and sum up with. */
export default function PickersSection() {
  // A tuple of one number, as the picker's value is a list with one entry for its single column.
  const [bank, setBank] = useState<[number]>([1]);
  // `new Date()` runs on each render, but only the first result is kept, so the day doesn't move
  // until one is picked.
  const [day, setDay] = useState(new Date());
  const [code, setCode] = useState('84');
  // Set to true by the `+84` field and back to false only by `onDismiss`. `onOk` stores the code
  // and doesn't touch this flag.
  const [isOpen, setOpen] = useState(false);
  // The range field and the quick select bar must stay under the same `DatePickerProvider`; under
  // separate ones they would not share a context. The totals bar takes plain label and value pairs
  // and sits outside it.
  return (
    <>
      <AppPicker data={banks} value={bank} title="AppPicker" onOk={setBank}>
        <PickerTouchItem style={styles.field}>
          <Text style={styles.text}>{banks[bank[0]]?.label}</Text>
        </PickerTouchItem>
      </AppPicker>
      <AppDatePicker value={day} title="AppDatePicker" onOk={setDay}>
        <PickerTouchItem style={styles.field}>
          <Text style={styles.text}>{dayText(day)}</Text>
        </PickerTouchItem>
      </AppDatePicker>
      <PickerTouchItem style={styles.field} onPress={() => setOpen(true)}>
        <Text style={styles.text}>{`+${code}`}</Text>
      </PickerTouchItem>
      <WheelPicker
        visible={isOpen}
        title="WheelPicker"
        dataSource={codes}
        value={code}
        renderItem={({ name, value }, _index, isSelected) => (
          <Text style={[styles.row, !isSelected && styles.faint]}>{`${name} +${value}`}</Text>
        )}
        onOk={setCode}
        onDismiss={() => setOpen(false)}
      />
      <DatePickerProvider>
        <View style={styles.line}>
          <DateRangeInput />
        </View>
        <DateQuickSelectBar getCommandFn={() => undefined} onChangeTime={() => undefined} />
      </DatePickerProvider>
      <View style={styles.foot}>
        <CombinedTotalBar
          data={[
            { label: t('view.local.bettingRecord.bettingSeveral'), value: 12 },
            { label: t('view.local.transactionRecord.moneyRecord'), value: 1234.5 },
          ]}
        />
      </View>
    </>
  );
}

/**
 * `faint` is added to rows that aren't selected, so the chosen row is the one at full strength.
 */
const styles = StyleSheet.create({
  field: { padding: 12, borderRadius: 8, backgroundColor: AppTheme.SECTION_COLOR },
  text: { fontSize: 14, color: AppTheme.MAIN_TXT_COLOR },
  row: { fontSize: 17, color: '#333' },
  faint: { opacity: 0.6 },
  line: { height: 40 },
  foot: { height: 60, marginHorizontal: -12 },
});
