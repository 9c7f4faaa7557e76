import { alert } from '@/common/components/modal/alert';
import { t } from '@/core/i18n/i18n';
import { navigation } from '@/core/navigation/navigation';

/**
 * An order was sent and no answer came: the records know whether it is booked, and nobody should send it twice.
 * `onGone` follows once the member has read that.
 */
export function tellUnknown(onGone?: () => void): void {
  alert({
    header: t('view.container.account.login.connectionTimeout'),
    content: t('view.local.deposit.deposit.depositDetail.depositDigiccySuccessDec'),
    rightText: t('view.local.deposit.withdrawal.ModalWithdrawalSuccess.checkRecord'),
    onRightClick: () => navigation.push('transactionRecordPage'),
    onGone,
  });
}
