import { dayText } from '@/core/siteClock';
import type { Moment } from '../request/records';

/** A text without a zone is the device's own time, also when it names a day alone. */
function dateOf(moment: Moment): Date {
  if (typeof moment === 'number' || /^\d+$/.test(moment)) return new Date(Number(moment));
  const [day = '', clock = '00:00'] = moment.trim().split(/[ T]/);
  return new Date(`${day.replaceAll('/', '-')}T${clock}`);
}

/** A moment by this device's clock, in a pattern of YYYY, MM, DD, HH and mm; empty where there is none. */
export function showTime(moment: Moment | null | undefined, pattern = 'MM-DD HH:mm'): string {
  if (moment === undefined || moment === null || moment === '') return '';
  const date = dateOf(moment);
  if (Number.isNaN(date.getTime())) return '';
  const two = (part: number) => String(part).padStart(2, '0');
  // The day's pattern has "MM" for months: the clock's goes first, in its own letters.
  return dayText(date, pattern.replace('HH', two(date.getHours())).replace('mm', two(date.getMinutes())));
}
