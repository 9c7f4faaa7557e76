import { formatToSiteDate } from '@/common/tools/formatDate';

/** The first day that the server lets anybody search, by the member's clock. */
export const earliestDay = (minDate: number | string | undefined, timezone: string): Date | undefined =>
  minDate ? formatToSiteDate(minDate, timezone || undefined) : undefined;
