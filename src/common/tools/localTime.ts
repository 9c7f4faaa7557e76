import { dayText } from '@/core/siteClock';

/** Day and time by this device's clock, such as "2024-03-10 08:00:00". */
export function localTime(moment = new Date()): string {
  return `${dayText(moment)} ${moment.toTimeString().slice(0, 8)}`;
}
