import { GameAmountModal } from '@/common/components/modal/GameAmountModal';
import { NickNameModal } from '@/common/components/modal/NickNameModal';
import { adviseDeposit } from '@/common/components/modal/TransferModal';
import { AppToast } from '@/core/overlay/AppToast';
import { Openers } from './Openers';

/** Dialogs that ask the member for something before a game or a live room opens. */
export default function PromptsSection() {
  return (
    <Openers
      views={{
        transfer: () => adviseDeposit(false),
        transferLive: () => adviseDeposit(true),
        nickname: () => NickNameModal(),
        amount: () => GameAmountModal({ gameAmount: (amount) => AppToast.info(String(amount)) }),
      }}
    />
  );
}
