import { localTime } from '@/common/tools/localTime';
import { failures } from '@/core/http/failures';
import type { BalanceOutcome } from '@/store/balance';
import { success } from './success';
import { warn } from './warn';

const STAYS = 2000;

/** Says how a money action went, and when, unless the member knows; a reason stands alone. It goes by itself. */
export function moneyNotice(outcome: BalanceOutcome, texts: { done: string; failed: string }): void {
  if (failures.isTold(outcome)) return;
  const time = localTime();
  const reason = outcome.kind !== 'done' && outcome.message;
  const failed = () => (reason ? warn(reason) : warn(texts.failed, time));
  setTimeout(outcome.kind === 'done' ? success(texts.done, time) : failed(), STAYS);
}
