/*
 * Sends a confirmed withdrawal through the order and settles what follows from the answer. A token
 * is taken from the member's pass for the submission; a refusal may bring the next one, which the
 * pass keeps for another try. Acceptance tells the helper, drops the captcha mark and shows the
 * transaction number. The result is true for an accepted withdrawal and false when the order gives
 * no answer back.
 */
import type { SubmitWithdrawParams, WithdrawalResult } from '@/api/deposit';
import { alert } from '@/common/components/modal/alert';
import type { ScreenProps } from '@/containers/createContainer';
import { CacheTool } from '@/core/cache/CacheTool';
import type { ApiEnvelope } from '@/core/http/types';
import { t } from '@/core/i18n/i18n';
import type { MoneyOrder } from '../order/MoneyOrder';
import type { WithdrawalContainer } from '../walletContainers';
import { FROZEN, outdate, type WithdrawalHelper, type WithdrawalQuote } from './WithdrawalHelper';
import { withdrawalPass } from './withdrawalPass';

/** What only the member knows. */
export type Secrets = Pick<SubmitWithdrawParams, 'originPwd' | 'code'>;

type Submit = ScreenProps<typeof WithdrawalContainer>['store']['setSubmitWithdraw'];

/** Sends the confirmed withdrawal once. True: it was accepted, and the member has its number. */
export async function submitWithdrawFn(
  { order, helper, submit }: { order: MoneyOrder<WithdrawalQuote>; helper: WithdrawalHelper; submit: Submit },
  secrets: Secrets,
  onRefused: (answer: ApiEnvelope<WithdrawalResult>) => void,
): Promise<boolean> {
  // Held across the wait: a refusal renews the very pass that the token came from, even if the
  // session has ended meanwhile.
  const pass = withdrawalPass();
  const answer = await order.send(
    async ({ request: { withdrawName, pixType, pixAccount, ...request } }) => {
      const token = { 'lm.token': pass.takeToken() };
      // The three Pix values were split off the request above, so another way of being paid sends
      // none of them.
      const pix = request.bankName === 'pix' ? { withdrawName, pixType, pixAccount } : {};
      const result = await submit({ ...request, ...token, ...secrets, ...pix });
      // Holds for no result at all as well as for one without a code.
      if (result?.code === undefined) helper.forgetLimits();
      return result;
    },
    {
      onRefused: (refusal) => {
        // A refusal without a token empties the stored one, and the next submission falls back on
        // the token of the last load.
        pass.renew(refusal.data?.token);
        if (refusal.data?.captcha) void CacheTool.set('WithdrawalCaptcha', true);
        if (refusal.code === FROZEN) helper.change({ isFreeing: true });
        onRefused(refusal);
      },
      onUnknown: outdate,
    },
  );
  if (!answer) return false;
  helper.placed();
  void CacheTool.remove('WithdrawalCaptcha');
  const { transactionNo = '' } = answer.data ?? {};
  alert({
    content: t('view.local.deposit.withdrawal.ModalWithdrawalSuccess.transactionNo')(transactionNo),
    leftText: t('view.local.deposit.withdrawal.cancel'),
    rightText: t('view.local.deposit.withdrawal.ModalWithdrawalSuccess.checkRecord'),
    onRightClick: () => helper.openRecords(),
    onGone: outdate,
  });
  return true;
}
