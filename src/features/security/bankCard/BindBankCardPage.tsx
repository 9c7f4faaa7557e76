import { useSubmission } from '@/common/components/form/useSubmission';
import { TitledPage } from '@/common/components/TitledPage';
import type { ScreenProps } from '@/containers/createContainer';
import { t } from '@/core/i18n/i18n';
import { BindBankCardContainer } from '@/features/security/securityContainers';
import { BankCardForm } from './BankCardForm';
import type { BankCardRequest } from './cardRules';

/** Binds the bank card that a deposit or a withdrawal needs. */
function BindBankCard({ store }: ScreenProps<typeof BindBankCardContainer>) {
  const { step, succeed, isOpen } = useSubmission();
  const send = async (request: BankCardRequest, done: () => void) => {
    if (!(await step(() => store.setSubmitBankCard(request)))) return;
    void store.getUserInfo();
    await succeed(t('view.container.securityCenter.addSuccess'));
    done();
  };
  // The wallet hears of the card in any case; the page is left only by a member who is still on it.
  const history = { goBack: () => isOpen() && store.history.goBack() };
  return (
    <TitledPage title={t('view.local.deposit.bindBank.mineBankcard.myBankcard')}>
      <BankCardForm bankList={store.bankList} BindBankCardSubmit={send} history={history} />
    </TitledPage>
  );
}

export default BindBankCardContainer(BindBankCard);
