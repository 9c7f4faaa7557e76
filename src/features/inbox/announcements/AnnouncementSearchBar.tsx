/*
 * Draws a date range with either a search button or a provider picker beside it, and turns what is
 * chosen into a question for onSearch. The provider is state of this component, while the days are
 * read from the date context through shownDays. With isSystem the range stays silent and the
 * button asks; otherwise a change of either the range or the provider asks at once. The range
 * hands over a plain object, the button and the picker a function that reads the days when it is
 * called.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { AnnouncementPage } from '@/api/message';
import type { Id } from '@/api/types';
import { ArrowIcon } from '@/common/components/ArrowIcon';
import { useDateContext } from '@/common/components/dateRange/DatePickerProvider';
import { DateRangeInput } from '@/common/components/dateRange/DateRangeInput';
import { AppPicker } from '@/common/components/pickers/AppPicker';
import { PickerTouchItem } from '@/common/components/pickers/PickerTouchItem';
import { SearchButton } from '@/common/components/records/SearchButton';
import { formatToSiteDate } from '@/common/tools/formatDate';
import { recordsIn } from '@/core/http/read';
import { t } from '@/core/i18n/i18n';
import type { Question } from '@/core/pagedListModel';
import { UIMacro } from '@/core/screenMetrics';
import { AppTheme } from '@/theme/AppTheme';
import type { Search } from './AnnouncementList';

interface Props {
  isSystem: boolean;
  timezone: string;
  /** The first and the last day that the server offers. */
  known?: Pick<AnnouncementPage, 'minDate' | 'maxDate'>;
  providers?: AnnouncementPage['apiSelect'];
  onSearch: (search: Question<Search>) => void;
}

/** Days, and for games the provider. The site's own announcements wait for the button, the games' don't. */
export function AnnouncementSearchBar({ isSystem, timezone, known, providers, onSearch }: Props) {
  const { shownDays } = useDateContext();
  const [apiId, setApiId] = useState<Id>('');
  // A moment that is missing or 0 gives undefined, so the range gets no bound on that side. An
  // empty timezone is likewise passed on as undefined.
  const dayOf = (moment: number | string | undefined, daysOn = 0) =>
    moment ? formatToSiteDate(moment, timezone || undefined, daysOn, true) : undefined;
  const options = [
    { value: '' as Id, label: t('view.container.announcement.allTypes') },
    ...recordsIn(providers).map((provider) => ({ value: provider.apiId, label: provider.apiName })),
  ];
  // Undefined when no option has the chosen id, for example after the providers have changed; the
  // picker item then shows no label.
  const chosen = options.find(({ value }) => value === apiId)?.label;
  return (
    <View style={styles.bar}>
      <DateRangeInput
        minDate={dayOf(known?.minDate)}
        maxDate={dayOf(known?.maxDate, 1)}
        isOrdered
        fontSize={12 * Math.min(unit, 1)}
        callback={([start, end]) => {
          // The days come from the callback's own arguments, so this question doesn't depend on
          // the context holding them already.
          if (!isSystem) onSearch({ startTime: start, endTime: end, apiId });
        }}
        containerStyle={styles.dates}
        pickerStyle={styles.date}
      />
      {isSystem ? (
        <SearchButton
          text={t('view.local.systemAnnouncement.search')}
          onPress={() => onSearch(() => ({ ...shownDays(), apiId }))}
        />
      ) : (
        <AppPicker
          data={options}
          value={[apiId]}
          onOk={([next]) => {
            // The state changes with the next render, so the question takes next; apiId would
            // still be the earlier choice here.
            setApiId(next);
            onSearch(() => ({ ...shownDays(), apiId: next }));
          }}
        >
          <PickerTouchItem
            style={styles.provider}
            label={t('view.local.transactionRecord.type')}
            value={chosen}
          >
            <Text style={styles.text} numberOfLines={1}>
              {chosen}
            </Text>
            <View style={styles.arrow}>
              <ArrowIcon vertical />
            </View>
          </PickerTouchItem>
        </AppPicker>
      )}
    </View>
  );
}

/**
 * The component above reads this when it renders, by which time the module has been evaluated. The
 * range's font shrinks with it but doesn't grow: 0.9 gives 10.8, while 1.2 stays at 12.
 */
const unit = UIMacro.WIDTH_PERCENT;

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 8 * unit, paddingHorizontal: 15, paddingTop: 12 },
  dates: { justifyContent: 'flex-start' },
  date: { flex: 1, width: 'auto' },
  provider: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: 84,
    height: 30 * unit,
    paddingHorizontal: 8 * unit,
    borderWidth: 0.5 * unit,
    borderRadius: 5 * unit,
    borderColor: AppTheme.DATA_PICKER_LINE_COLOR ?? AppTheme.LINE_COLOR,
    backgroundColor: AppTheme.SECTION_COLOR,
  },
  text: { flexShrink: 1, fontSize: 12, color: AppTheme.MAIN_TXT_COLOR },
  arrow: { transform: [{ scale: 0.7 }] },
});
