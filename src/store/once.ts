import { HttpApiMap } from '@/api/HttpApiMap';
import type { PhoneChange, SecurityPasswordChange } from '@/api/security';
import type { ApiEnvelope, CallOptions, Fields } from '@/core/http/types';
import { session } from '@/core/session';
import { getUserInfo } from './actions/userActions';
import { currentStore } from './currentStore';
import type { UserRecord } from './slices/user';

const { security } = HttpApiMap;

/**
 * When the answer gets lost, the member's record is read afresh and tells whether it was done: a second try would only
 * be refused.
 */
async function doOnce<Answer extends ApiEnvelope<unknown>>(
  call: () => Promise<Answer | undefined>,
  isDone: (user: UserRecord) => unknown,
): Promise<Answer | undefined> {
  const { dispatch, getState } = currentStore();
  const sameMember = session.mark();
  const wasDone = isDone(getState().user);
  const answer = await call();
  if (answer || wasDone || !sameMember()) return answer;
  await dispatch(getUserInfo());
  return isDone(getState().user) ? ({ code: '0' } as Answer) : undefined;
}

/** Whether an account is bound for a way to be paid; where one serves for all, the record says so apart. */
const isBound = (
  { bankCards, IsWithdrawIntegration, IsWithdrawIntegrationBinded }: UserRecord,
  way: unknown,
) =>
  IsWithdrawIntegration
    ? IsWithdrawIntegrationBinded
    : bankCards.find(({ code }) => code === way)?.bankCardInfo?.bankcardNumber;

/** What a member gives the site once. */
export const once = {
  setRealName: (name: { realName: string }) =>
    doOnce(
      () => security.setRealName(name),
      ({ realName }) => realName,
    ),
  setPhone: (phone: PhoneChange, options?: CallOptions) =>
    doOnce(
      () => security.setUpdateUserPhone(phone, options),
      (user) => user.phone,
    ),
  /** Also changes it, which can be done again. */
  setSecurityPassword: (password: SecurityPasswordChange) =>
    doOnce(
      () => security.setUpdateSecurityPassword(password),
      ({ hasPermissionPwd }) => hasPermissionPwd,
    ),
  bindBankCard: (card: Fields) =>
    doOnce(
      () => security.setSubmitBankCard(card),
      (user) => isBound(user, 'bank'),
    ),
  /** One without a name is the single bitcoin address of older sites. */
  bindAddress: (address: Fields) =>
    doOnce(
      () => security.setSubmitBtcCard(address),
      (user) => (address['result.bankName'] ? isBound(user, address['result.bankName']) : user.hasBit),
    ),
};
