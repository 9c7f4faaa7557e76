/*
 * Checks the order of the chosen dates before a search: a start after the end shows an error and
 * searches nothing, while equal values pass.
 */
import { type Days, useDateContext } from '@/common/components/dateRange/DatePickerProvider';
import { t } from '@/core/i18n/i18n';
import { AppToast } from '@/core/overlay/AppToast';

/** Searches the days that the fields show, inside their `DatePickerProvider`. */
export function useRangeSearch(search: (days: () => Days) => void): () => void {
  const { startTime, endTime, shownDays } = useDateContext();
  return () => {
    if (startTime > endTime) AppToast.error(t('view.container.mine.bettingRecord.datePickerCheck'));
    else search(shownDays);
  };
}
