import { alert } from '@/common/components/modal/alert';
import { t } from '@/core/i18n/i18n';

/** What the member lacks before money can move: one of these, or the name of a way to be paid. */
const wants = {
  bankcard: () => [
    t('view.local.deposit.withdrawal.modalBankcard.needBankCard'),
    t('view.local.deposit.withdrawal.modalBankcard.goBind'),
  ],
  bitcoin: () => [
    t('view.local.deposit.withdrawal.modalBankcard.needBitcoin'),
    t('view.local.deposit.withdrawal.modalBankcard.goBind'),
  ],
  withdrawalFail: () => [
    t('view.local.deposit.withdrawal.modalWithdrawalFail.alreadyWithdraw'),
    t('view.local.deposit.withdrawal.ModalWithdrawalSuccess.checkRecord'),
  ],
  securityPassword: () => [
    t('view.local.deposit.withdrawal.modalSecurityPwd.goSetsecurityPwd'),
    t('view.local.deposit.withdrawal.modalSecurityPwd.goSet'),
  ],
};

const wantOf = (kind: string): string[] =>
  Object.hasOwn(wants, kind)
    ? wants[kind as keyof typeof wants]()
    : [
        t('view.local.deposit.withdrawal.modalBankcard.needWithdrawalMethod')(kind),
        t('view.local.deposit.withdrawal.modalBankcard.goBind'),
      ];

let isOpen = false;

/** Asks the member to do something first. One such prompt at a time, for all money pages; false: another is open. */
export function promptOnce(
  content: string,
  rightText: string,
  onRight: () => void,
  onLeft?: () => void,
): boolean {
  if (isOpen) return false;
  isOpen = true;
  // Freed before the answer is acted upon, which may ask for the next thing, and however else the dialog goes.
  const free = (then?: () => void) => () => {
    isOpen = false;
    then?.();
  };
  alert({
    content,
    rightText,
    leftText: t('view.local.deposit.withdrawal.cancel'),
    contentStyle: { lineHeight: 22.5 },
    onRightClick: free(onRight),
    onLeftClick: free(onLeft),
    onGone: free(),
  });
  return true;
}

/** The same for what the money pages know to be missing. The callbacks are given the kind. */
export function modalHelper(
  kind: string,
  onRight: (kind: string) => void,
  onLeft?: (kind: string) => void,
): boolean {
  const [content = '', rightText = ''] = wantOf(kind);
  return promptOnce(
    content,
    rightText,
    () => onRight(kind),
    () => onLeft?.(kind),
  );
}
