import type { ActivityApplication, ApplyResult } from '@/api/activity';
import type { ActivityMessage, Id } from '@/api/types';
import type { ScreenProps } from '@/containers/createContainer';
import { appEvents } from '@/core/events';
import { t } from '@/core/i18n/i18n';
import { AppToast } from '@/core/overlay/AppToast';
import { session } from '@/core/session';
import { claim } from '../claim';
import { type ApplyView, kindOf, viewOf } from '../kinds';
import type { PromotionDetailsContainer } from '../promotionContainers';

export type PromotionDetailsStore = ScreenProps<typeof PromotionDetailsContainer>['store'];
export type Apply = PromotionDetailsStore['setToApplyActivity'];

/** What the member reads of their application, and with what they may go on. */
export interface Application {
  searchId: Id;
  /** The promotion's kind. */
  code?: string;
  view: ApplyView;
  result: ApplyResult;
}

const changed = () => appEvents.emit('refreshApplyData');

async function send(apply: Apply, fields: ActivityApplication): Promise<ApplyResult | undefined> {
  const answer = await claim('promotion', () => apply(fields), { onFailed: changed });
  return answer && (answer.data ?? {});
}

/** Applies for a promotion. Without an outcome to show, the member has been told why. */
export async function applyFor(
  apply: Apply,
  { searchId, code }: Pick<ActivityMessage, 'searchId' | 'code'>,
): Promise<Application | undefined> {
  const all = kindOf(code).isPerDeposit ? ({ showDepositAll: true } as const) : {};
  const result = await send(apply, { searchId, terminal: 'H5', newMobile: true, ...all });
  if (!result) return undefined;
  changed();
  return { searchId, code, view: viewOf(code, result), result };
}

/** Takes part in a promotion that pays by how far the member comes. */
export async function signUp(apply: Apply, searchId: Id): Promise<ApplyResult | undefined> {
  const result = await send(apply, { searchId, terminal: 'H5', 'search.states': 1, newMobile: true });
  if (Number(result?.status) === 1) changed();
  return result;
}

/**
 * Applies for the bonus of one deposit. Resolves to all deposits as they stand now; to nothing when this one earns
 * none, and the member has been told why.
 */
export async function applyForDeposit(
  apply: Apply,
  searchId: Id,
  transactionNo: string,
  deposits: NonNullable<ApplyResult['applyDetails']>,
): Promise<ApplyResult['applyDetails']> {
  const sameMember = session.mark();
  const result = await send(apply, {
    searchId,
    'search.code': transactionNo,
    showDepositAll: true,
    newMobile: true,
  });
  if (!result) return undefined;
  const unmet = result.applyDetails?.find(({ satisfy, condition }) => !satisfy && condition);
  if (unmet) {
    AppToast.error(String(unmet.condition), 1.5);
    return undefined;
  }
  // Only asks how the deposits stand. Should no answer come, the member still sees that this one is applied for.
  // Another claim has to wait: its list would be overwritten by this older one.
  AppToast.loading();
  const list = await apply({ searchId, showDepositAll: true, terminal: 'H5', newMobile: true }).catch(
    () => undefined,
  );
  AppToast.close(() => {
    if (!sameMember()) return;
    AppToast.success(t('view.local.promotion.promotionApplyStatus.youHaveSuccessfullyApplied'), 1.5);
  });
  if (!sameMember()) return undefined;
  changed();
  return (
    list?.data?.applyDetails ??
    deposits.map((deposit) =>
      deposit.transactionNo === transactionNo ? { ...deposit, checkState: '1' } : deposit,
    )
  );
}
