import { success } from '@/common/components/modal/success';
import { t } from '@/core/i18n/i18n';
import { playMusic } from '@/core/sound/playSound';
import type { WalletType } from '../recharge/depositTerms';

const STAYS = 1500;

/** Tells that the deposit now waits for the site. Resolves once the member has had time to read it. */
export function depositPlaced(walletType: WalletType): Promise<void> {
  void playMusic('saving');
  const remove = success(
    t('view.local.deposit.deposit.depositDetail.depositDigiccySuccess'),
    t(
      walletType === 'liveWallet'
        ? 'view.local.deposit.deposit.depositDetail.liveDepositDigiccySuccessDec'
        : 'view.local.deposit.deposit.depositDetail.depositDigiccySuccessDec',
    ),
  );
  return new Promise((resolve) => {
    setTimeout(() => {
      remove();
      resolve();
    }, STAYS);
  });
}
