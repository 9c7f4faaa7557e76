import type { Id } from '@/api/types';
import { moneyNotice } from '@/common/components/modal/moneyNotice';
import { warn } from '@/common/components/modal/warn';
import { localTime } from '@/common/tools/localTime';
import { failures } from '@/core/http/failures';
import { t } from '@/core/i18n/i18n';
import { latestWins } from '@/core/latestWins';
import { AppToast } from '@/core/overlay/AppToast';
import { session } from '@/core/session';
import { type BalanceOutcome, balance } from '@/store/balance';
import { noAnswer, refused } from '@/store/outcome';

export interface FundProgress {
  /** The site holds the member's money: nothing can be moved. */
  isFreezing: boolean;
  /** All providers' money is on its way back. */
  isRecycling: boolean;
  /** The provider whose money alone is. */
  collecting: Id | false;
  isRefreshing: boolean;
  /** The same, asked for by pulling the page. */
  isPulled: boolean;
  /** Another number: the member has come back to the page, and what was half typed there is forgotten. */
  round: number;
}

export const atFirst: FundProgress = {
  isFreezing: false,
  isRecycling: false,
  collecting: false,
  isRefreshing: false,
  isPulled: false,
  round: 0,
};

type Job = 'isRecycling' | 'collecting' | 'isRefreshing' | 'isPulled';

/** Balances that came from a held account are no success, and only a held account is a reason to tell. */
function refreshed(outcome: BalanceOutcome): BalanceOutcome {
  if (outcome.kind === 'done') return outcome.data.frozen ? refused(outcome.data.frozen) : outcome;
  return outcome.kind === 'refused' && outcome.code === '1101' ? outcome : noAnswer;
}

const reasonOf = (outcome: BalanceOutcome) => (outcome.kind !== 'done' && outcome.message) || undefined;

/** What a fund page does with the member's money, and says of it. */
export class FundHelper {
  private progress = atFirst;
  private readonly question = latestWins();

  constructor(
    private readonly show: (progress: FundProgress) => void,
    private readonly isShown: () => boolean,
  ) {}

  /** Asks whether the site holds the member's money. */
  async getWithdrawalInfo(): Promise<void> {
    const isLatest = this.question();
    this.tell({ round: this.progress.round + 1 });
    AppToast.loading();
    const outcome = await balance.checkFrozen();
    if (!isLatest()) return;
    AppToast.close();
    if (outcome.kind !== 'done') return;
    const { frozen } = outcome.data;
    this.tell({ isFreezing: frozen !== undefined });
    if (frozen && this.isShown()) setTimeout(warn(frozen.message ?? '', localTime()), 2000);
  }

  /** Brings the money back from all providers. */
  readonly recycle = async (): Promise<void> => {
    const outcome = await this.once('isRecycling', true, balance.recycle);
    if (!outcome) return;
    moneyNotice(outcome, {
      done: t('view.local.deposit.fundCenterContainer.oneKeyRecycleSuccess'),
      failed: t('view.local.deposit.fundCenterContainer.recoveryFailure'),
    });
  };

  /** Loads all balances afresh. */
  readonly refresh = async (): Promise<void> => {
    const outcome = await this.once('isRefreshing', true, balance.refresh);
    if (!outcome) return;
    moneyNotice(refreshed(outcome), {
      done: t('view.local.deposit.fundCenterContainer.oneKeySuccess'),
      failed: t('view.local.deposit.fundCenterContainer.oneKeyFail'),
    });
  };

  /** The same for a page that is pulled, which has its own sign that it is at work. */
  readonly pull = async (): Promise<void> => {
    const outcome = await this.once('isPulled', true, balance.refresh);
    if (!outcome) return;
    const result = refreshed(outcome);
    if (result.kind === 'done') {
      AppToast.success(t('view.local.deposit.fundCenterContainer.refreshSuccess'));
    } else AppToast.error(reasonOf(result) ?? t('view.local.deposit.fundCenterContainer.refreshFailure'));
  };

  /** Brings the money back from one provider; one at a time. */
  async collect(apiId: Id): Promise<void> {
    const outcome = await this.once('collecting', apiId, () => balance.recycle(apiId));
    if (!outcome) return;
    if (outcome.kind === 'done') {
      AppToast.success(t('view.local.deposit.fundCenterContainer.fundSynchronized')());
    } else AppToast.error(reasonOf(outcome) ?? t('view.local.deposit.fundCenterContainer.recoveryFailure'));
  }

  /** Gives nothing while the same is under way, or when whoever asked has gone by the end or knows what came of it. */
  private async once<Name extends Job>(
    job: Name,
    value: FundProgress[Name],
    call: () => Promise<BalanceOutcome>,
  ): Promise<BalanceOutcome | undefined> {
    if (this.progress[job] !== false) return undefined;
    const sameMember = session.mark();
    const isVeiled = job === 'isRecycling' || job === 'isRefreshing';
    this.tell({ [job]: value });
    if (isVeiled) AppToast.loading();
    const outcome = await call();
    if (isVeiled) AppToast.close();
    this.tell({ [job]: false });
    return sameMember() && !session.isInGame && !failures.isTold(outcome) ? outcome : undefined;
  }

  private tell(part: Partial<FundProgress>): void {
    this.progress = { ...this.progress, ...part };
    this.show(this.progress);
  }
}
