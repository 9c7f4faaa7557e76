import { stringFromTimestampWithHms } from '@/common/tools/formatDate';

/** A message's time by the member's clock, such as "2024.03.10 08:00:00"; nothing where the server tells none. */
export const messageTime = (moment: number | string | null | undefined, timezone?: string): string =>
  moment ? stringFromTimestampWithHms(moment, timezone, '.') : '';
