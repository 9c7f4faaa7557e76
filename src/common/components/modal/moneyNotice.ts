import { localTime } from '@/common/tools/localTime';
import type { BalanceOutcome } from '@/store/balance';
import { success } from './success';
import { warn } from './warn';

const STAYS = 2000;

/** Says how a money action went, and when; the server's own reason stands alone. It goes by itself. */
export function moneyNotice(
  { isDone, message }: BalanceOutcome,
  texts: { done: string; failed: string },
): void {
  const time = localTime();
  const failed = () => (message ? warn(message) : warn(texts.failed, time));
  setTimeout(isDone ? success(texts.done, time) : failed(), STAYS);
}
