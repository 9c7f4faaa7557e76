import { useState } from 'react';
import { formStyles } from '@/common/components/form/FormPage';
import { useSubmission } from '@/common/components/form/useSubmission';
import { KeyboardScrollView } from '@/common/components/inputs/KeyboardScrollView';
import { TitledPage } from '@/common/components/TitledPage';
import type { ScreenProps } from '@/containers/createContainer';
import { appEvents } from '@/core/events';
import { t } from '@/core/i18n/i18n';
import { BindBankCardContainer } from '@/features/security/securityContainers';
import { useAppSelector } from '@/store/hooks';
import { whenDoneBefore } from '@/store/once';
import { BankCardForm } from './BankCardForm';
import { BankCardView } from './BankCardView';
import type { BankCardRequest } from './cardRules';

/** Binds the bank card that a deposit or a withdrawal needs. */
function BindBankCard({ store }: ScreenProps<typeof BindBankCardContainer>) {
  const { step, succeed, isOpen } = useSubmission();
  /** By an earlier press: the page has nothing left to do but show the card. */
  const [isBound, setBound] = useState(false);
  const bankcard = useAppSelector(({ user }) => user.bankCards.find(({ code }) => code === 'bank'));
  const send = async (request: BankCardRequest, done: () => void) => {
    const isThere = whenDoneBefore(() => {
      setBound(true);
      appEvents.emit('bindbanksucc');
      appEvents.emit('savingBindbankSucc');
    });
    if (!(await step(() => store.setSubmitBankCard(request), isThere))) return;
    void store.getUserInfo();
    await succeed(t('view.container.securityCenter.addSuccess'));
    done();
  };
  // The wallet hears of the card in any case; the page is left only by a member who is still on it.
  const history = { goBack: () => isOpen() && store.history.goBack() };
  return (
    <TitledPage title={t('view.local.deposit.bindBank.mineBankcard.myBankcard')}>
      {isBound ? (
        <KeyboardScrollView contentContainerStyle={formStyles.page}>
          <BankCardView bankcard={bankcard?.bankCardInfo} />
        </KeyboardScrollView>
      ) : (
        <BankCardForm bankList={store.bankList} BindBankCardSubmit={send} history={history} />
      )}
    </TitledPage>
  );
}

export default BindBankCardContainer(BindBankCard);
