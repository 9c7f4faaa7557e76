const DAY_UNITS = ['year', 'month', 'day'] as const;
const TIME_UNITS = ['hour', 'minute', 'second'] as const;
const UNITS = [...DAY_UNITS, ...TIME_UNITS];

type DateUnit = (typeof UNITS)[number];
type Fields = Record<DateUnit, number>;

const SHOWN = { date: DAY_UNITS, time: TIME_UNITS, datetime: UNITS };
export type DateMode = keyof typeof SHOWN;

function fieldsOf(date: Date): Fields {
  return {
    year: date.getFullYear(),
    month: date.getMonth() + 1,
    day: date.getDate(),
    hour: date.getHours(),
    minute: date.getMinutes(),
    second: date.getSeconds(),
  };
}

function daysIn({ year, month }: Fields): number {
  return new Date(year, month, 0).getDate();
}

export function within(date: Date, min: Date, max: Date): Date {
  if (date < min) return min;
  return date > max ? max : date;
}

/** What each column offers while the columns before it stay as they are, and where the date stands in it. */
export function dateColumns(date: Date, min: Date, max: Date, mode: DateMode) {
  const [fields, lowest, highest] = [fieldsOf(date), fieldsOf(min), fieldsOf(max)];
  const first: Fields = { year: lowest.year, month: 1, day: 1, hour: 0, minute: 0, second: 0 };
  const last: Fields = {
    ...first,
    year: highest.year,
    month: 12,
    day: daysIn(fields),
    hour: 23,
    minute: 59,
    second: 59,
  };
  // A limit holds in a column as long as the date stands at it in all columns before.
  let [atMin, atMax] = [true, true];
  const columns = UNITS.map((unit) => {
    const from = atMin ? lowest[unit] : first[unit];
    const to = atMax ? highest[unit] : last[unit];
    atMin &&= fields[unit] === lowest[unit];
    atMax &&= fields[unit] === highest[unit];
    const values = Array.from({ length: to - from + 1 }, (_, place) => from + place);
    return { unit, values, index: fields[unit] - from };
  });
  return columns.filter(({ unit }) => SHOWN[mode].some((shown) => shown === unit));
}

/** The date after one of its columns was turned, kept within the month and the limits. */
export function withUnit(date: Date, unit: DateUnit, value: number, min: Date, max: Date): Date {
  const turned = { ...fieldsOf(date), [unit]: value };
  const { year, month, day, hour, minute, second } = turned;
  return within(new Date(year, month - 1, Math.min(day, daysIn(turned)), hour, minute, second), min, max);
}
