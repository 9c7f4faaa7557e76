/*
 * Draws both ends of the range in the date context as fields, each wrapped in a picker that opens
 * when it is pressed. A picked day goes first to the context, which stores it and sends its event,
 * and then to `callback` with the whole range. With `isOrdered`, each end is the other's limit:
 * for 5 to 6 March, the start can't go beyond the 6th nor the end before the 5th.
 */
import type { ReactNode } from 'react';
import { Image, type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { AppDatePicker } from '@/common/components/pickers/AppDatePicker';
import { PickerTouchItem } from '@/common/components/pickers/PickerTouchItem';
import { t } from '@/core/i18n/i18n';
import { UIMacro } from '@/core/screenMetrics';
import { dayText } from '@/core/siteClock';
import { AppTheme } from '@/theme/AppTheme';
import { useDateContext } from './DatePickerProvider';

/**
 * Whatever `DateRangeInput` doesn't take out of its props by name is passed on to both fields, so
 * a new look option needs handling in `DateField` alone.
 */
interface FieldLook {
  color?: string;
  borderColor?: string;
  backgroundColor?: string;
  fontSize?: number;
  icon?: ReactNode;
  pickerStyle?: StyleProp<ViewStyle>;
}

interface Props extends FieldLook {
  minDate?: Date;
  /** The latest day; by default tomorrow. */
  maxDate?: Date;
  /** Neither end can be taken past the other. */
  isOrdered?: boolean;
  /** Told the whole range after the member has picked one of its ends. */
  callback?: (range: [start: Date, end: Date]) => void;
  containerStyle?: StyleProp<ViewStyle>;
  splitStyle?: StyleProp<TextStyle>;
}

/**
 * Factor for the lengths below. Font sizes go without it.
 */
const unit = UIMacro.WIDTH_PERCENT;

/** The range of the `DatePickerProvider` above it, as two date fields. */
export function DateRangeInput({
  minDate,
  maxDate,
  isOrdered = false,
  callback,
  containerStyle,
  splitStyle,
  ...look
}: Props) {
  // Kept whole and not only destructured, because `maxTime` is a getter: taken out here, it would
  // be fixed at this render.
  const dateContext = useDateContext();
  const { startTime, endTime, onStartChange, onEndChange } = dateContext;
  // A function, so the picker can ask for the limit when it needs it. A page left open past
  // midnight then offers the new day without having rendered again.
  const latest = maxDate ?? (() => dateContext.maxTime);
  return (
    <View style={[styles.row, containerStyle]}>
      <AppDatePicker
        minDate={minDate}
        maxDate={isOrdered ? endTime : latest}
        value={startTime}
        title={t('view.local.common.datePicker.startDate')}
        onOk={(date) => {
          // The context's new range shows only from the next render on. `callback` therefore gets
          // the picked day itself, joined with the end that this render holds.
          onStartChange(date);
          callback?.([date, endTime]);
        }}
      >
        <DateField label={t('view.local.common.datePicker.startDate')} date={startTime} {...look} />
      </AppDatePicker>
      <Text style={[styles.split, splitStyle]}>~</Text>
      <AppDatePicker
        minDate={isOrdered ? startTime : minDate}
        maxDate={latest}
        value={endTime}
        title={t('view.local.common.datePicker.endDate')}
        onOk={(date) => {
          // The same the other way round: the new end goes with the start of this render.
          onEndChange(date);
          callback?.([startTime, date]);
        }}
      >
        <DateField label={t('view.local.common.datePicker.endDate')} date={endTime} {...look} />
      </AppDatePicker>
    </View>
  );
}

interface FieldProps extends FieldLook {
  label: string;
  date: Date;
  /** Given by the picker around it. */
  onPress?: () => void;
}

/**
 * The defaults stand in for undefined only, so an `icon` of null leaves the picture out.
 */
function DateField({
  label,
  date,
  onPress,
  color = AppTheme.MAIN_TXT_COLOR,
  borderColor = AppTheme.DATA_PICKER_LINE_COLOR ?? AppTheme.LINE_COLOR,
  backgroundColor = AppTheme.SECTION_COLOR,
  fontSize = 12,
  icon = <Image source={calendar} style={styles.icon} />,
  pickerStyle,
}: FieldProps) {
  // The field is 30 units high; with 7 more above and below, it can be pressed over 44 where a
  // unit is 1. The day is given twice: as the item's value and as the text that shows.
  return (
    <PickerTouchItem
      label={label}
      value={dayText(date)}
      onPress={onPress}
      hitSlop={{ top: 7, bottom: 7 }}
      style={[styles.field, { borderColor, backgroundColor }, pickerStyle]}
    >
      {icon}
      <Text style={[styles.date, { color, fontSize }]} numberOfLines={1}>
        {dayText(date)}
      </Text>
    </PickerTouchItem>
  );
}

/**
 * Chosen once, when the module loads. Each path is written out in full because the bundler needs
 * literal paths to find pictures. `DateField` stands above this, but reads it only when it
 * renders.
 */
const calendar = AppTheme.DARKCOLOR
  ? require('@/images/icon_calendar_white.webp')
  : require('@/images/icon_calendar.webp');

const styles = StyleSheet.create({
  // Not `flex: 1`: a phone would keep to that where a page wants the row no wider than its fields.
  row: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  split: { marginHorizontal: 2 * unit, color: AppTheme.MAIN_TXT_COLOR },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    width: 110 * unit,
    height: 30 * unit,
    paddingHorizontal: 4 * unit,
    borderWidth: 0.5 * unit,
    borderRadius: 5 * unit,
  },
  icon: { width: 12 * unit, height: 12 * unit, marginRight: 4 * unit },
  date: { flex: 1, textAlign: 'center' },
});
