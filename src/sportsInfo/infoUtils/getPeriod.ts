import { dayText } from '@/core/siteClock';

interface PeriodDay {
  /** The day in the pattern asked for. */
  short: string;
  /** Milliseconds since 1970, as text. */
  origin: string;
  /** The weekday's digit; "0" is Sunday. */
  day: string;
  ydm: string;
}

/** First and last day, counted from today. */
const RANGES = { latest: [-6, 1], yesterday: [-1, 0], today: [0, 1] } as const;
/** The days that a member picks matches by. */
const PICKED = [-1, 0, 1, 2, 3, 4, 5];

type Kind = keyof typeof RANGES;

function dayAfter(start: number, offset: number): Date {
  const day = new Date(start);
  day.setDate(day.getDate() + offset);
  return day;
}

/**
 * Days of the device's calendar: a range as an object, the days around today as an array ("latest" only), or
 * one day as text ("yesterday" and "today").
 */
export function getPeriod(kind: Kind, pattern: string, shape: 'object'): { start: string; end: string };
export function getPeriod(kind: Kind, pattern: string, shape: 'array'): PeriodDay[];
export function getPeriod(kind?: Kind, pattern?: string, shape?: 'string'): string;
export function getPeriod(kind: Kind = 'latest', pattern = 'MM-DD', shape = 'string') {
  // One moment for all days: a list begun before midnight must not skip one.
  const now = Date.now();
  const [start, end] = RANGES[kind].map((offset) => dayText(dayAfter(now, offset), pattern));
  if (shape === 'object') return { start, end };
  if (shape !== 'array') return kind === 'latest' ? '' : start;
  if (kind !== 'latest') return [];
  return PICKED.map((offset) => dayAfter(now, offset)).map((day) => ({
    short: dayText(day, pattern),
    origin: String(day.getTime()),
    day: String(day.getDay()),
    ydm: dayText(day, 'YYYY-MM-DD'),
  }));
}
