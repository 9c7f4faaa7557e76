import { localTime } from '@/common/tools/localTime';
import type { BalanceOutcome } from '@/store/balance';
import { success } from './success';
import { warn } from './warn';

const STAYS = 2000;

/** Says how a money action went, and when; the server's own reason stands alone. It goes by itself. */
export function moneyNotice(outcome: BalanceOutcome, texts: { done: string; failed: string }): void {
  const time = localTime();
  const reason = outcome.kind === 'refused' && outcome.message;
  const failed = () => (reason ? warn(reason) : warn(texts.failed, time));
  setTimeout(outcome.kind === 'done' ? success(texts.done, time) : failed(), STAYS);
}
