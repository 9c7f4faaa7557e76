import { dayOf } from '@/core/siteClock';

/** Notes on the device that something is not wanted again today: the time, in milliseconds, to the whole second. */
export const dayMark = (): string => `${Math.floor(Date.now() / 1000)}000`;

/** Whether a mark was made today, as the member's phone counts days. */
export const isTodaysMark = (mark: string | null | undefined): boolean =>
  Boolean(mark) && dayOf(new Date(Number(mark))).getTime() === dayOf(new Date()).getTime();
