import { failures } from '@/core/http/failures';
import { t } from '@/core/i18n/i18n';
import { navigation } from '@/core/navigation/navigation';
import { alert } from './alert';

/**
 * Something that moves money was sent and no answer came: the records know whether it is booked, and nobody should send
 * it twice. `words` are what the site said in place of an answer, "" for nothing; `onGone` follows once the member has
 * read that.
 */
export function tellUnknown(words: string, onGone?: () => void): void {
  // What the page asks meanwhile may get lost with it.
  const end = failures.tellLoss();
  alert({
    // A site that has spoken was reached.
    header: words ? undefined : t('view.container.account.login.connectionTimeout'),
    content: words || t('view.local.deposit.deposit.depositDetail.depositDigiccySuccessDec'),
    // Nothing is called off here, and "cancel" would read as if.
    leftText: t('view.local.tourist.close'),
    rightText: t('view.local.deposit.withdrawal.ModalWithdrawalSuccess.checkRecord'),
    onRightClick: () => navigation.push('transactionRecordPage'),
    onGone: () => {
      end();
      onGone?.();
    },
  });
}
