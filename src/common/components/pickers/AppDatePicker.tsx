/*
 * Turns a start date, two limits and a mode into one wheel per unit, and leaves opening, buttons
 * and the chosen date to `PickerField`. At opening the start value is repaired and brought within
 * the limits. Each turn makes a whole new date with `withUnit`, from which `dateColumns` derives
 * the columns again, so turning the month can change the days on offer. The owner hears of the
 * choice only on OK.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { t } from '@/core/i18n/i18n';
import { UIMacro } from '@/core/screenMetrics';
import { dayOf } from '@/core/siteClock';
import { AppTheme } from '@/theme/AppTheme';
import { type DateMode, dateColumns, within, withUnit } from './dateColumns';
import { PickerField, type PickerFieldProps } from './PickerField';
import { ScrollWheel } from './ScrollWheel';
import { wheelLook } from './wheelLook';

interface Props extends PickerFieldProps {
  /** Which columns there are; of a picked day, the time is midnight. */
  mode?: DateMode;
  value?: Date;
  minDate?: Date;
  /** A function is asked when the picker opens: a page may have stood over midnight. */
  maxDate?: Date | (() => Date);
  title?: ReactNode;
  onOk?: (date: Date) => unknown;
  onChange?: (date: Date) => void;
  itemStyle?: StyleProp<TextStyle>;
}

const EARLIEST = new Date(1900, 0, 1);
/** A row cut in half would touch the name of its column. */
const WHOLE_ROWS = 5 * wheelLook.itemHeight;

/** Lets the member choose a date, by a wheel for each of its parts. */
export function AppDatePicker({
  mode = 'date',
  value,
  minDate,
  maxDate,
  onOk,
  onChange,
  itemStyle,
  ...field
}: Props) {
  // A missing date, or an invalid one whose time is NaN, gives way to `otherwise`. Value and
  // limits all pass through here, so in `date` mode they are compared after the same `dayOf`.
  const known = (date: Date | undefined, otherwise: Date) => {
    const found = date && !Number.isNaN(date.getTime()) ? date : otherwise;
    return mode === 'date' ? dayOf(found) : found;
  };
  const min = known(minDate, EARLIEST);
  // Runs at opening, at each drawing of the wheels and at each turn, so a `maxDate` function is
  // called often. Without a limit, the end is 31 December ten years on.
  const latestOf = () => {
    const given = maxDate instanceof Function ? maxDate() : maxDate;
    const latest = known(given, new Date(new Date().getFullYear() + 10, 11, 31, 23, 59, 59));
    // A maximum before the minimum is raised to it. With 10 May as minimum and 1 May as maximum,
    // the day column would have 1 - 10 + 1 rows, which is none; now it keeps the 10th.
    return new Date(Math.max(latest.getTime(), min.getTime()));
  };
  return (
    <PickerField
      {...field}
      okText={t('view.local.common.datePicker.okText')}
      dismissText={t('view.local.common.datePicker.dismissText')}
      okStyle={AppTheme.PickerOkStyle}
      dismissStyle={AppTheme.PickerDismissStyle}
      startsWith={() => within(known(value, new Date()), min, latestOf())}
      onOk={(date) => {
        onChange?.(date);
        return onOk?.(date);
      }}
      wheels={(date, choose) => (
        <View style={styles.columns}>
          {dateColumns(date, min, latestOf(), mode).map(({ unit, values, index }) => (
            <View key={unit} style={styles.column}>
              <Text style={styles.unit}>{t(`view.local.common.datePicker.${unit}`)}</Text>
              <ScrollWheel
                {...wheelLook}
                label={t(`view.local.common.datePicker.${unit}`)}
                wrapperHeight={WHOLE_ROWS}
                dataSource={values}
                selectedIndex={index}
                renderItem={(part, _index, isSelected) => (
                  <Text style={[styles.part, isSelected && styles.selected, itemStyle]}>
                    {String(part).padStart(2, '0')}
                  </Text>
                )}
                onValueChange={(part) => choose(withUnit(date, unit, part, min, latestOf()))}
              />
            </View>
          ))}
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  columns: { flexDirection: 'row', paddingHorizontal: 12 * UIMacro.WIDTH_PERCENT, paddingBottom: 12 },
  column: { flex: 1 },
  unit: { paddingTop: 10, fontSize: 12, textAlign: 'center', color: '#767676' },
  part: { fontSize: 18, color: '#767676' },
  selected: { color: '#333' },
});
