/*
 * Opens the centre's full-screen modal for the bank card and picks one of three bodies: the bound
 * card to read, BankCardForm for COP, or AddBankCard for other currencies. Both forms submit
 * through the same send, which stores the card, refreshes the member's record, reports success and
 * closes the modal.
 */
import { formStyles } from '@/common/components/form/FormPage';
import { useSubmission } from '@/common/components/form/useSubmission';
import { KeyboardScrollView } from '@/common/components/inputs/KeyboardScrollView';
import { FullModal } from '@/common/components/modal/FullModal';
import type { ScreenProps } from '@/containers/createContainer';
import { t } from '@/core/i18n/i18n';
import { BindBankCardContainer } from '@/features/security/securityContainers';
import { useAppSelector } from '@/store/hooks';
import type { CentreForm } from '../CentreForm';
import { useSecurityCenterController } from '../SecurityCenterContext';
import { AddBankCard } from './AddBankCard';
import { BankCardForm } from './BankCardForm';
import { BankCardView } from './BankCardView';
import type { BankCardRequest } from './cardRules';

/** The member's bank card, or the way to bind one. */
function MyBankCard({ store }: ScreenProps<typeof BindBankCardContainer, CentreForm>) {
  // Read here, outside the FullModal, and passed down as props, because this context doesn't reach
  // what the modal draws.
  const { user, history } = useSecurityCenterController();
  const isColombian = useAppSelector(({ config }) => config.currencyCode === 'COP');
  const { step, succeed, isOpen } = useSubmission();
  const close = () => store.setModalVisible('');

  // The done that BankCardForm also passes plays no part here, as the modal closes itself. The
  // refresh isn't awaited, so it holds up neither message nor closing. isOpen is asked after the
  // message because the member may have closed the modal meanwhile.
  const send = async (request: BankCardRequest) => {
    if (!(await step(() => store.setSubmitBankCard(request)))) return;
    void store.getUserInfo();
    await succeed(t('view.container.securityCenter.addSuccess'));
    if (isOpen()) close();
  };

  // An entry without bankCardInfo counts as no card, so a form is shown.
  const bankcard = user.bankCards.find(({ code }) => code === 'bank')?.bankCardInfo;

  const body = () => {
    if (bankcard) {
      return (
        <KeyboardScrollView contentContainerStyle={formStyles.page}>
          <BankCardView bankcard={bankcard} />
        </KeyboardScrollView>
      );
    }
    if (isColombian) {
      return <BankCardForm bankList={user.bankList} BindBankCardSubmit={send} history={history} />;
    }
    return <AddBankCard user={user} step={step} calls={store} onSubmit={send} />;
  };

  return (
    <FullModal title={t('view.local.securityCenter.myBankCard')} animeType="slide-right" onClose={close}>
      {body()}
    </FullModal>
  );
}

export const MyBankCardModal = BindBankCardContainer<CentreForm>(MyBankCard);
