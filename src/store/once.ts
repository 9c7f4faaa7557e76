import { HttpApiMap } from '@/api/HttpApiMap';
import type { PhoneChange, SecurityPasswordChange } from '@/api/security';
import { failures } from '@/core/http/failures';
import type { ApiEnvelope, CallOptions, Fields } from '@/core/http/types';
import { session } from '@/core/session';
import { getUserInfo, setUser } from './actions/userActions';
import { currentStore } from './currentStore';
import { type UserRecord, user as withRecord } from './slices/user';

const { security } = HttpApiMap;

const DONE_BEFORE = 'doneBefore';

/**
 * For a form's step. An earlier press was done, though its answer got lost, and the form says something else by now:
 * nothing was sent, and `show` brings what the site has.
 */
export const whenDoneBefore = (show: () => void) => ({
  onRefused({ code }: { code?: string }) {
    if (code === DONE_BEFORE) show();
  },
});

/** What was sent without an answer coming back, and without the member's record telling that it was done. */
const unanswered = new Map<string, string>();

/**
 * When the answer gets lost, the member's record is read afresh and tells whether it was done: a second try would only
 * be refused. The line that lost the one may lose the other too, so the next press reads the record first.
 */
async function doOnce<Answer extends ApiEnvelope<unknown>>(
  name: string,
  fields: object,
  call: () => Promise<Answer | undefined>,
  isDone: (member: UserRecord) => unknown,
): Promise<Answer | undefined> {
  const { dispatch, getState } = currentStore();
  const sameMember = session.mark();
  const sent = JSON.stringify(fields);
  const readWhetherDone = async () => {
    const record = await dispatch(getUserInfo());
    if (record.kind !== 'done') return undefined;
    // The store may be waiting for the answer to a later question.
    return Boolean(isDone(withRecord(getState().user, setUser(record.data))));
  };

  const lost = unanswered.get(name);
  if (lost !== undefined) {
    const isBefore = await readWhetherDone();
    if (isBefore === undefined || !sameMember()) return undefined;
    unanswered.delete(name);
    if (isBefore && lost === sent) return { code: '0' } as Answer;
    if (isBefore) {
      const end = { code: DONE_BEFORE } as Answer;
      failures.tell(end);
      return end;
    }
  }
  const wasDone = isDone(getState().user);
  const answer = await call();
  if (answer || wasDone || !sameMember()) return answer;
  if (await readWhetherDone()) return { code: '0' } as Answer;
  if (sameMember()) {
    unanswered.set(name, sent);
    session.keep(() => unanswered.clear());
  }
  return undefined;
}

/** Whether an account is bound for a way to be paid. Where one serves for all, it counts once the record says so. */
const isBound = (
  { bankCards, IsWithdrawIntegration, IsWithdrawIntegrationBinded }: UserRecord,
  way: unknown,
) =>
  (!IsWithdrawIntegration || IsWithdrawIntegrationBinded) &&
  bankCards.find(({ code }) => code === way)?.bankCardInfo?.bankcardNumber;

/** What a member gives the site once. */
export const once = {
  setRealName: (name: { realName: string }) =>
    doOnce(
      'realName',
      name,
      () => security.setRealName(name),
      ({ realName }) => realName,
    ),
  /** With an old number it is a change, which can be made again. */
  setPhone(phone: PhoneChange, options?: CallOptions) {
    const send = () => security.setUpdateUserPhone(phone, options);
    // Another text message makes it no other phone.
    return phone.oldPhone ? send() : doOnce('phone', { ...phone, code: '' }, send, (user) => user.phone);
  },
  /** The same with an old password. */
  setSecurityPassword(password: SecurityPasswordChange) {
    const send = () => security.setUpdateSecurityPassword(password);
    if (password.originPwd !== undefined) return send();
    return doOnce('securityPassword', password, send, ({ hasPermissionPwd }) => hasPermissionPwd);
  },
  bindBankCard: (card: Fields) =>
    doOnce(
      'bank',
      card,
      () => security.setSubmitBankCard(card),
      (user) => isBound(user, 'bank'),
    ),
  /** One without a name is the single bitcoin address of older sites. */
  bindAddress: (address: Fields) =>
    doOnce(
      `address ${address['result.bankName']}`,
      address,
      () => security.setSubmitBtcCard(address),
      (user) => (address['result.bankName'] ? isBound(user, address['result.bankName']) : user.hasBit),
    ),
};
