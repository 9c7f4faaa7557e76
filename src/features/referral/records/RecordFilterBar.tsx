/*
 * Draws two labelled pickers, for time and for type, and a search button in one row. It holds no
 * choice itself: the parent passes the current values in, hears of each new one through a
 * callback, and has to pass it back for the picker to show it. Both pickers are the same generic
 * field, so the values may be of any type.
 */
import { StyleSheet, Text, View } from 'react-native';
import { ArrowIcon } from '@/common/components/ArrowIcon';
import { AppPicker } from '@/common/components/pickers/AppPicker';
import { PickerTouchItem } from '@/common/components/pickers/PickerTouchItem';
import { SearchButton } from '@/common/components/records/SearchButton';
import { t } from '@/core/i18n/i18n';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';

/**
 * The value is what the parent gets back, the label what the member reads. Values within one list
 * should differ, since the first match supplies the label shown.
 */
export interface Choice<Value> {
  value: Value;
  label: string;
}

interface FieldProps<Value> {
  label: string;
  choices: readonly Choice<Value>[];
  value: Value;
  onChoose: (value: Value) => void;
}

/**
 * The picker works with lists of values, so the single value is wrapped in an array on the way in
 * and the first element is taken out on the way back.
 */
function Field<Value>({ label, choices, value, onChoose }: FieldProps<Value>) {
  // Compared by identity, so an object would have to be the very one in the list. A value that is
  // not among the choices leaves the field without text.
  const chosen = choices.find((choice) => choice.value === value)?.label;
  return (
    <View style={styles.field}>
      <Text style={styles.label} numberOfLines={1}>
        {label}
      </Text>
      <View style={styles.picker}>
        <AppPicker data={choices} value={[value]} onOk={([next]) => onChoose(next)}>
          <PickerTouchItem
            label={label}
            value={chosen}
            style={styles.trigger}
            hitSlop={{ top: 6, bottom: 6 }}
          >
            <Text style={styles.text} numberOfLines={2}>
              {chosen}
            </Text>
            <View style={styles.arrow}>
              <ArrowIcon vertical />
            </View>
          </PickerTouchItem>
        </AppPicker>
      </View>
    </View>
  );
}

interface Props<Time, Type> {
  times: readonly Choice<Time>[];
  time: Time;
  onTime: (time: Time) => void;
  types: readonly Choice<Type>[];
  type: Type;
  onType: (type: Type) => void;
  onSearch: () => void;
}

/** What records of the programme are searched by. Nothing is asked for until the button is pressed. */
export function RecordFilterBar<Time, Type>(props: Props<Time, Type>) {
  const { times, time, onTime, types, type, onType, onSearch } = props;
  return (
    <View style={styles.bar}>
      <Field label={t('view.local.nationalPromotion.time')} choices={times} value={time} onChoose={onTime} />
      <Field label={t('view.local.nationalPromotion.type')} choices={types} value={type} onChoose={onType} />
      <SearchButton text={t('view.local.nationalPromotion.search')} onPress={onSearch} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'flex-end', gap: 8, paddingHorizontal: 12, paddingVertical: 10 },
  field: { flex: 1, gap: 4 },
  label: { fontSize: 12, color: onPage(AppTheme.ASSIST_FONT_COLOR) },
  picker: { alignSelf: 'stretch' },
  trigger: {
    minHeight: 32,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 4,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: AppTheme.LINE_COLOR,
    backgroundColor: AppTheme.SECTION_COLOR,
  },
  text: { flexShrink: 1, fontSize: 12, color: onPage(AppTheme.MAIN_TXT_COLOR) },
  arrow: { transform: [{ scale: 0.6 }] },
});
