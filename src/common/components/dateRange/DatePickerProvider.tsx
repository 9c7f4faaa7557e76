import { type ComponentType, createContext, type ReactNode, useContext, useMemo, useState } from 'react';
import { type QuickRange, quickRange } from '@/common/tools/quickRanges';
import { appEvents } from '@/core/events';
import { textIn } from '@/core/http/read';
import { t } from '@/core/i18n/i18n';
import { useAppSelector } from '@/store/hooks';

export interface Days {
  startTime: Date;
  /** The day after the last one. */
  endTime: Date;
}

export interface DateRangeContext extends Days {
  /** The member's zone, such as "+08" or "+05:30"; "" where the phone's own counts. */
  timezone: string;
  /** The days that show, for a search that may be asked again: an untouched "today" moves along, the fields with it. */
  shownDays(): Days;
  /** Record pages learn of a day the member picks by the event of the same name. */
  onStartChange(date: Date): void;
  onEndChange(date: Date): void;
  /** Takes the value of a picker over `fastTypes`. Sends no event: the caller tells its page itself. */
  onFastSelect(choice: readonly string[]): void;
  fastTypes: { value: QuickRange; label: string }[];
  /** The last day a date field may show, at the moment when it is asked for. */
  readonly maxTime: Date;
}

export const Context = createContext<DateRangeContext | undefined>(undefined);

export function useDateContext(): DateRangeContext {
  const dateContext = useContext(Context);
  if (!dateContext) throw new Error('date fields need a DatePickerProvider above them');
  return dateContext;
}

/** Hands the range to a component as its `dateContext`. For operators' own screens. */
export function withDateContext<Props extends { dateContext: DateRangeContext }>(View: ComponentType<Props>) {
  return function WithDateContext(props: Omit<Props, 'dateContext'>) {
    return <View {...({ ...props, dateContext: useDateContext() } as Props)} />;
  };
}

/** Gives a page that searches records its range of days. */
export function withDays<Props extends object>(View: ComponentType<Props>) {
  return function WithDays(props: Props) {
    return (
      <DatePickerProvider>
        <View {...props} />
      </DatePickerProvider>
    );
  };
}

/** Holds the range of days that the record page below it searches. */
export function DatePickerProvider({ children }: { children: ReactNode }) {
  const memberZone = useAppSelector((state) => state.user.timezone);
  // Kept while the page stands, or the range would move under the member's hand.
  const [timezone] = useState(() => textIn(memberZone).slice(3).replace(':00', ''));
  const [range, setRange] = useState<Days & { isToday: boolean }>(() => ({
    ...quickRange('today', timezone),
    isToday: true,
  }));

  const dateContext = useMemo((): DateRangeContext => {
    const fastTypes: DateRangeContext['fastTypes'] = [
      { value: 'today', label: t('view.container.datePickerProvider.today') },
      { value: 'yesterday', label: t('view.container.datePickerProvider.yesterday') },
      { value: 'week', label: t('view.container.datePickerProvider.thisWeek') },
      { value: 'latest', label: t('view.container.datePickerProvider.sevenDays') },
      { value: 'latestThirtyDays', label: t('view.container.datePickerProvider.thirtyDays') },
    ];
    return {
      ...range,
      timezone,
      fastTypes,
      get maxTime() {
        return quickRange('today', timezone).endTime;
      },
      shownDays() {
        if (!range.isToday) return range;
        const today = quickRange('today', timezone);
        setRange((shown) => {
          const isOld = shown.isToday && shown.startTime.getTime() !== today.startTime.getTime();
          return isOld ? { ...today, isToday: true } : shown;
        });
        return today;
      },
      onStartChange(startTime) {
        appEvents.emit('startTime', startTime);
        setRange(({ endTime }) => ({ startTime, endTime, isToday: false }));
      },
      onEndChange(endTime) {
        appEvents.emit('endTime', endTime);
        setRange(({ startTime }) => ({ startTime, endTime, isToday: false }));
      },
      onFastSelect([choice]) {
        const known = fastTypes.find(({ value }) => value === choice);
        if (known) setRange({ ...quickRange(known.value, timezone), isToday: known.value === 'today' });
      },
    };
  }, [range, timezone]);

  return <Context value={dateContext}>{children}</Context>;
}
