import type { ActivityApplication, ApplyResult } from '@/api/activity';
import type { ActivityMessage, Id } from '@/api/types';
import { claim } from '@/common/tools/claim';
import type { ScreenProps } from '@/containers/createContainer';
import { appEvents } from '@/core/events';
import { withLists } from '@/core/http/read';
import type { ApiEnvelope } from '@/core/http/types';
import { withData } from '@/core/http/withData';
import { t } from '@/core/i18n/i18n';
import { AppToast } from '@/core/overlay/AppToast';
import { session } from '@/core/session';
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

/** `onLost` follows an application of which nobody knows what has become. */
function send(apply: Apply, fields: ActivityApplication, onLost?: () => void) {
  const onFailed = (refusal?: object) => {
    changed();
    if (!refusal) onLost?.();
  };
  return claim('promotion', () => apply(fields), { onFailed });
}

/** Asks what the member can choose: nothing is applied for yet. */
const ask = (apply: Apply, fields: ActivityApplication) =>
  claim('promotion', () => withData(apply(fields)), {
    onFailed: changed,
    tellLost: (words) => AppToast.error(words || t('view.local.error.500.errorToast')),
  });

const withDetails = (result: ApplyResult): ApplyResult => withLists(result, 'applyDetails');

/** The site has granted an application, whether or not it says more about it. */
const resultOf = ({ data }: ApiEnvelope<ApplyResult>): ApplyResult => withDetails(data ?? { status: 1 });

/** What opens a promotion, and tells how it stands with one that is open. */
const openingOf = (searchId: Id, isPerDeposit = false): ActivityApplication => ({
  searchId,
  terminal: 'H5',
  newMobile: true,
  ...(isPerDeposit && { showDepositAll: true }),
});

/** How it stands with a promotion that the member has already opened. Nobody waits for it. */
async function standingOf(apply: Apply, searchId: Id, isPerDeposit = false) {
  const fields = openingOf(searchId, isPerDeposit);
  const answer = await apply(fields, { isBackground: true }).catch(() => undefined);
  return answer?.data && withDetails(answer.data);
}

/** Applies for a promotion. Without an outcome to show, the member has been told why. */
export async function applyFor(
  apply: Apply,
  { searchId, code }: Pick<ActivityMessage, 'searchId' | 'code'>,
): Promise<Application | undefined> {
  const { isPerDeposit, needsSignUp } = kindOf(code);
  const answer = await (isPerDeposit || needsSignUp ? ask : send)(apply, openingOf(searchId, isPerDeposit));
  if (!answer) return undefined;
  changed();
  const result = resultOf(answer);
  return { searchId, code, view: viewOf(code, result), result };
}

/**
 * Takes part in a promotion that pays by how far the member comes. Should the answer get lost, `onStanding` hears
 * whether they do.
 */
export async function signUp(
  apply: Apply,
  searchId: Id,
  onStanding: (standing: ApplyResult) => void,
): Promise<ApplyResult | undefined> {
  const look = async () => {
    const standing = await standingOf(apply, searchId);
    if (standing) onStanding(standing);
  };
  const fields = { searchId, terminal: 'H5', 'search.states': 1, newMobile: true } as const;
  const answer = await send(apply, fields, () => void look());
  const result = answer && resultOf(answer);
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
  let isLost = false;
  const fields = { searchId, 'search.code': transactionNo, showDepositAll: true, newMobile: true } as const;
  const answer = await send(apply, fields, () => {
    isLost = true;
  });
  if (!answer) {
    const now = isLost ? await standingOf(apply, searchId, true) : undefined;
    return sameMember() ? now?.applyDetails : undefined;
  }
  const unmet = resultOf(answer).applyDetails?.find(({ satisfy, condition }) => !satisfy && condition);
  if (unmet) {
    AppToast.error(String(unmet.condition), 1.5);
    return undefined;
  }
  // Only asks how the deposits stand. Should no answer come, the member still sees that this one is applied for.
  // Another claim has to wait: its list would be overwritten by this older one.
  AppToast.loading();
  const list = await standingOf(apply, searchId, true);
  AppToast.close(() => {
    if (!sameMember()) return;
    AppToast.success(t('view.local.promotion.promotionApplyStatus.youHaveSuccessfullyApplied'), 1.5);
  });
  if (!sameMember()) return undefined;
  changed();
  return (
    list?.applyDetails ??
    deposits.map((deposit) =>
      deposit.transactionNo === transactionNo ? { ...deposit, checkState: '1' } : deposit,
    )
  );
}
