/*
 * Lets a user narrow a list of transactions by days and by type, and shows two sums still being
 * processed. `QuickChoice` passes a chosen range to the date context and then to `onSelect`.
 * `TransactionFilter` leaves the chosen type with its parent, through `transactionType` and
 * `setTransactionType`, and calls `onSearch` only when the button is pressed. Both choose through
 * an `AppPicker`, which takes and gives its value as a list, even for a single choice.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { Amount } from '@/api/types';
import type { QuickRange } from '@/common/tools/quickRanges';
import { leadingDecimal, toFixedNearest } from '@/core/decimals';
import { t } from '@/core/i18n/i18n';
import { UIMacro } from '@/core/screenMetrics';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';
import { ArrowIcon } from '../ArrowIcon';
import { useDateContext } from '../dateRange/DatePickerProvider';
import { AppPicker } from '../pickers/AppPicker';
import { PickerTouchItem } from '../pickers/PickerTouchItem';
import { SearchButton } from './SearchButton';

export interface TransactionProps {
  /** Learns of a quick choice. The dates above the list show it already. */
  onSelect?: (choice: [QuickRange]) => void;
  /**
   * The picker shows `label`; `value` is what `transactionType` is compared with.
   */
  transactionTypes?: readonly { value: string; label: string }[];
  /** A list with the chosen type. */
  transactionType: readonly string[];
  /**
   * Gets a list with one entry, the form in which `transactionType` comes back.
   */
  setTransactionType: (choice: [string]) => void;
  /** Money that is still on its way. */
  transactionObj?: { withdrawSum?: Amount; transferSum?: Amount };
}

/** Offers ranges of days that are often wanted. */
export function QuickChoice({ onSelect }: Pick<TransactionProps, 'onSelect'>) {
  const { fastTypes, onFastSelect } = useDateContext();
  // Nothing is chosen at first. The choice is kept here only so that the picker can open on it
  // again; the dates themselves live in the context.
  const [choice, setChoice] = useState<[QuickRange]>();
  return (
    <AppPicker
      data={fastTypes}
      value={choice}
      onOk={(chosen) => {
        // The context comes first, so the dates have been handed over before `onSelect` runs. A
        // parent that searches there can go by the choice it is given.
        onFastSelect(chosen);
        setChoice(chosen);
        onSelect?.(chosen);
      }}
    >
      <PickerTouchItem
        style={styles.quick}
        hitSlop={7}
        aria-label={t('view.local.transactionRecord.quicklyChoose')}
      >
        {[16, 10, 4].map((width) => (
          <View key={width} style={[styles.bar, { width }]} />
        ))}
      </PickerTouchItem>
    </AppPicker>
  );
}

const twoPlaces = (sum?: Amount) => {
  // If no amount can be read from the sum, or it is otherwise falsy, '0.00' is shown, so the label
  // never stands without a number.
  const amount = leadingDecimal(sum);
  return amount ? toFixedNearest(amount, 2) : '0.00';
};

/** The type of the records, and what isn't among them yet. */
export function TransactionFilter({
  transactionTypes = [],
  transactionType,
  setTransactionType,
  transactionObj,
  onSearch,
}: TransactionProps & { onSearch: () => void }) {
  // Only the first entry counts: with `['b']` the type whose value is 'b' is found and its label
  // shown. An empty list, or a value that isn't among the types, finds nothing and leaves the
  // field blank.
  const chosen = transactionTypes.find(({ value }) => value === transactionType[0]);
  // The label is passed to the touch item as `value` besides being drawn inside it. Choosing a
  // type calls only `setTransactionType`; the search waits for the button.
  return (
    <>
      <View style={styles.line}>
        <View style={styles.type}>
          <AppPicker data={transactionTypes} value={transactionType} onOk={setTransactionType}>
            <PickerTouchItem
              style={styles.field}
              hitSlop={{ top: 7, bottom: 7 }}
              label={t('view.local.transactionRecord.type')}
              value={chosen?.label}
            >
              <Text style={styles.text} numberOfLines={1}>
                {chosen?.label}
              </Text>
              <View style={styles.arrow}>
                <ArrowIcon vertical />
              </View>
            </PickerTouchItem>
          </AppPicker>
        </View>
        <SearchButton text={t('view.local.transactionRecord.search')} onPress={onSearch} />
      </View>
      <View style={styles.line}>
        <Text style={styles.sum}>
          {t('view.local.transactionRecord.withdrawalProcessing')} {twoPlaces(transactionObj?.withdrawSum)}
        </Text>
        <Text style={styles.sum}>
          {t('view.local.transactionRecord.transferProcessing')} {twoPlaces(transactionObj?.transferSum)}
        </Text>
      </View>
    </>
  );
}

const unit = UIMacro.WIDTH_PERCENT;

/**
 * Fields and quick choice are 30 units high like the search button, so that what stands in a line
 * matches; `hitSlop` makes up for the low height. The border takes the general line colour where
 * the theme has none for pickers.
 */
const styles = StyleSheet.create({
  quick: { width: 36 * unit, height: 30 * unit, alignItems: 'center', justifyContent: 'center', gap: 4 },
  bar: { height: 2, borderRadius: 1, backgroundColor: AppTheme.MAIN_TXT_COLOR },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 * unit },
  type: { flex: 1 },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 30 * unit,
    paddingHorizontal: 10 * unit,
    borderWidth: 0.5 * unit,
    borderRadius: 5 * unit,
    borderColor: AppTheme.DATA_PICKER_LINE_COLOR ?? AppTheme.LINE_COLOR,
    backgroundColor: AppTheme.SECTION_COLOR,
  },
  text: { flexShrink: 1, fontSize: 12, color: AppTheme.MAIN_TXT_COLOR },
  arrow: { transform: [{ scale: 0.7 }] },
  sum: { flex: 1, fontSize: 12, color: onPage(AppTheme.ASSIST_FONT_COLOR) },
});
