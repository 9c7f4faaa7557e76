import { dayOf, dayText, formatSearchDate } from '@/core/siteClock';

/** The first day, and the day after the last. */
const DAYS = {
  all: (day: Date) => [dayOf(day, -60), dayOf(day, 1)],
  today: (day: Date) => [day, dayOf(day, 1)],
  yesterday: (day: Date) => [dayOf(day, -1), day],
  thisWeek: (day: Date) => {
    const monday = dayOf(day, -((day.getDay() + 6) % 7));
    return [monday, dayOf(monday, 7)];
  },
  sevenDays: (day: Date) => [dayOf(day, -6), dayOf(day, 1)],
  thisMonth: (day: Date) => [monthOf(day, 0), monthOf(day, 1)],
  lastMonth: (day: Date) => [monthOf(day, -1), monthOf(day, 0)],
} satisfies Record<string, (day: Date) => [Date, Date]>;

export type Span = keyof typeof DAYS;

const monthOf = (day: Date, monthsOn: number) => new Date(day.getFullYear(), day.getMonth() + monthsOn, 1);

/** The days of a choice as the server wants them, counted in the site's zone. */
export function spanOf(choice: Span, zone: string): { startTime: string; endTime: string } {
  const [start, end] = DAYS[choice](formatSearchDate(Date.now(), zone || undefined));
  return { startTime: dayText(start), endTime: dayText(end) };
}
