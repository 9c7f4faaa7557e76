import { dayOf, dayText, formatSearchDate } from '@/core/siteClock';

export type QuickRange = 'today' | 'yesterday' | 'week' | 'latest' | 'latestThirtyDays';

/** First day and the day after the last one, counted from today; weeks begin on Monday. */
const DAYS: Record<QuickRange, (sinceMonday: number) => readonly [number, number]> = {
  today: () => [0, 1],
  yesterday: () => [-1, 0],
  week: (sinceMonday) => [-sinceMonday, 7 - sinceMonday],
  latest: () => [-6, 1],
  latestThirtyDays: () => [-29, 1],
};

/** The days of a quick choice in the zone, as this device's midnights; without a zone, by its own clock. */
export function quickRange(choice: QuickRange, zone: string): { startTime: Date; endTime: Date } {
  const today = formatSearchDate(Date.now(), zone || undefined);
  const [start, end] = DAYS[choice]((today.getDay() + 6) % 7);
  return { startTime: dayOf(today, start), endTime: dayOf(today, end) };
}

/** The same as texts, from the value of a picker. */
export function getFastSelect([choice = 'today']: readonly QuickRange[], zone = '', format = 'YYYY-MM-DD') {
  const { startTime, endTime } = quickRange(choice, zone);
  return { startTime: dayText(startTime, format), endTime: dayText(endTime, format) };
}
