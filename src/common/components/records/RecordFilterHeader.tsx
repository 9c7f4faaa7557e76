import { StyleSheet, Text, View } from 'react-native';
import { UIMacro } from '@/core/screenMetrics';
import { AppTheme } from '@/theme/AppTheme';
import { DateRangeInput } from '../dateRange/DateRangeInput';
import { SearchButton } from './SearchButton';
import { QuickChoice, TransactionFilter, type TransactionProps } from './TransactionFilter';

interface DateProps {
  /** Stands before the dates. */
  dateTitle: string;
  /** The earliest day that may be searched. */
  minDate?: Date;
  /** Nothing is searched until the button is pressed. */
  onSearch: () => void;
}

interface BettingProps {
  type?: 'betting';
  /** Of the search button. */
  btnTxt1: string;
}

type Props = DateProps & (BettingProps | ({ type: 'transaction' } & TransactionProps));

const unit = UIMacro.WIDTH_PERCENT;

/** What a list of records is searched by. It stands above the list, inside a `DatePickerProvider`. */
export function RecordFilterHeader(props: Props) {
  const { dateTitle, minDate, onSearch } = props;
  const hasTypes = props.type === 'transaction';
  return (
    <View style={styles.header}>
      <View style={styles.line}>
        <Text style={styles.title} numberOfLines={2}>
          {dateTitle}
        </Text>
        <DateRangeInput minDate={minDate} fontSize={12} containerStyle={styles.dates} />
        {hasTypes ? (
          <QuickChoice onSelect={props.onSelect} />
        ) : (
          <SearchButton text={props.btnTxt1} onPress={onSearch} />
        )}
      </View>
      {hasTypes ? <TransactionFilter {...props} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: 10 * unit, padding: 10 * unit },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 * unit },
  title: { flex: 1, fontSize: 12, color: AppTheme.MAIN_TXT_COLOR },
  dates: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto' },
});
