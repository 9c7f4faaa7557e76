/*
 * Offers a list of options on a single wheel and passes the chosen value, not the option, through
 * `PickerField`. The wheel works with positions and the sheet with values, so `indexOf` translates
 * at opening and at each drawing. Turning changes only the sheet's choice; both callbacks wait for
 * OK and get a list of one value.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { t } from '@/core/i18n/i18n';
import { AppTheme } from '@/theme/AppTheme';
import { onWhite } from '@/theme/ink';
import { PickerField, type PickerFieldProps } from './PickerField';
import { ScrollWheel } from './ScrollWheel';
import { wheelLook } from './wheelLook';

interface Option<Value> {
  value: Value;
  label: string;
}

interface Props<Value> extends PickerFieldProps {
  data: readonly Option<Value>[];
  /** A list with the chosen value; without one, the first option is offered. */
  value?: readonly Value[];
  title?: ReactNode;
  /** What the picker is called, where it has no title to show. */
  label?: string;
  onOk?: (value: [Value]) => unknown;
  onChange?: (value: [Value]) => void;
  itemStyle?: StyleProp<TextStyle>;
}

/** Lets the member choose one of some options. */
export function AppPicker<Value>({ data, value, onOk, onChange, itemStyle, ...field }: Props<Value>) {
  // Compares with `===`, so an object must be the very one in `data`, and of equal values the
  // first counts. Among 'a' and 'b', 'b' gives 1 and 'x' gives -1, which `startsWith` raises to 0
  // to offer 'a'.
  const indexOf = (chosen?: Value) => data.findIndex((option) => option.value === chosen);
  return (
    <PickerField
      {...field}
      okText={t('view.local.common.picker.okText')}
      dismissText={t('view.local.common.picker.dismissText')}
      okStyle={AppTheme.PICKER_OK_COLOR && { color: onWhite(AppTheme.PICKER_OK_COLOR) }}
      dismissStyle={AppTheme.PICKER_DISMISS_COLOR && { color: onWhite(AppTheme.PICKER_DISMISS_COLOR) }}
      startsWith={() => data[Math.max(indexOf(value?.[0]), 0)]?.value}
      onOk={(chosen) => {
        // With no options at opening there is nothing to choose: neither callback runs, yet the
        // sheet still closes, because returning normally counts as finished.
        if (chosen === undefined) return;
        onChange?.([chosen]);
        return onOk?.([chosen]);
      }}
      wheels={(chosen, choose) => (
        <ScrollWheel
          {...wheelLook}
          dataSource={data}
          selectedIndex={indexOf(chosen)}
          renderItem={({ label }, _index, isSelected) => (
            <Text style={[styles.row, isSelected && styles.selected, itemStyle]} numberOfLines={1}>
              {label}
            </Text>
          )}
          onValueChange={(option) => choose(option.value)}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: 20, fontSize: 17, color: '#767676' },
  selected: { color: '#333' },
});
