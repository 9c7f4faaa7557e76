import { failures } from '@/core/http/failures';
import { t } from '@/core/i18n/i18n';
import { navigation } from '@/core/navigation/navigation';
import { alert } from './alert';

/**
 * Something that moves money was sent and no answer came: the records know whether it is booked, and nobody should send
 * it twice. `onGone` follows once the member has read that.
 */
export function tellUnknown(onGone?: () => void): void {
  // What the page asks meanwhile may get lost with it.
  const end = failures.tellLoss();
  alert({
    header: t('view.container.account.login.connectionTimeout'),
    content: t('view.local.deposit.deposit.depositDetail.depositDigiccySuccessDec'),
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
