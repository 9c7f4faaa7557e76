import { type ComponentType, createContext, type ReactNode, useContext, useMemo, useState } from 'react';
import { type QuickRange, quickRange } from '@/common/tools/quickRanges';
import { appEvents } from '@/core/events';
import { textIn } from '@/core/http/read';
import { t } from '@/core/i18n/i18n';
import { useAppSelector } from '@/store/hooks';

export interface DateRangeContext {
  /** The member's zone, such as "+08" or "+05:30"; "" where the phone's own counts. */
  timezone: string;
  /** Days are dates at this phone's midnight, so that they read the same wherever the phone is. */
  startTime: Date;
  /** The day after the last one of the range. */
  endTime: Date;
  /** Record pages learn of a day the member picks by the event of the same name. */
  onStartChange(date: Date): void;
  onEndChange(date: Date): void;
  /** Takes the value of a picker over `fastTypes`. Sends no event: the caller tells its page itself. */
  onFastSelect(choice: readonly string[]): void;
  fastTypes: { value: QuickRange; label: string }[];
  /** The last day a date field may show. */
  maxTime: Date;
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

/** Holds the range of days that the record page below it searches. */
export function DatePickerProvider({ children }: { children: ReactNode }) {
  const memberZone = useAppSelector((state) => state.user.timezone);
  // Kept while the page stands, or the range would move under the member's hand.
  const [timezone] = useState(() => textIn(memberZone).slice(3).replace(':00', ''));
  const [range, setRange] = useState(() => quickRange('today', timezone));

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
      maxTime: quickRange('today', timezone).endTime,
      onStartChange(startTime) {
        appEvents.emit('startTime', startTime);
        setRange((current) => ({ ...current, startTime }));
      },
      onEndChange(endTime) {
        appEvents.emit('endTime', endTime);
        setRange((current) => ({ ...current, endTime }));
      },
      onFastSelect([choice]) {
        const known = fastTypes.find(({ value }) => value === choice);
        if (known) setRange(quickRange(known.value, timezone));
      },
    };
  }, [range, timezone]);

  return <Context value={dateContext}>{children}</Context>;
}
