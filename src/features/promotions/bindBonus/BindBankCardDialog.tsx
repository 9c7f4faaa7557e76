/*
 * Shows the bound bank card, or a form to bind one if there is none. Submitting runs two server
 * calls in a fixed order: first the card is saved, then the bonus is claimed. The outcome of the
 * claim is kept in state and shown in a dialog of its own, next to the modal.
 */
import { useState } from 'react';
import type { BindBonusConf } from '@/api/activity';
import { FormPage, formStyles } from '@/common/components/form/FormPage';
import { useForm } from '@/common/components/form/useForm';
import { useSubmission } from '@/common/components/form/useSubmission';
import { KeyboardScrollView } from '@/common/components/inputs/KeyboardScrollView';
import { FullModal } from '@/common/components/modal/FullModal';
import { claim } from '@/common/tools/claim';
import type { ScreenProps } from '@/containers/createContainer';
import { t } from '@/core/i18n/i18n';
import { BankCardView } from '@/features/security/bankCard/BankCardView';
import { asksFor, isOtherBank, verificationBankCard } from '@/features/security/bankCard/cardRules';
import { BindBankCardContainer } from '@/features/security/securityContainers';
import { realNameRow } from '@/features/security/securityRows';
import { useAppSelector } from '@/store/hooks';
import type { PromotionContainer } from '../promotionContainers';
import { type ClaimResult, ResultDialog } from '../ResultDialog';
import { rewardOf } from './bindOffers';

/**
 * `setBindJackpotApply` belongs to the promotion container, not to the one that wraps this dialog,
 * so whoever opens it has to pass it in.
 */
interface Own {
  offers: readonly BindBonusConf[];
  setBindJackpotApply: ScreenProps<typeof PromotionContainer>['store']['setBindJackpotApply'];
  onClose: () => void;
}

const text = (
  name: 'bank' | 'otherBank' | 'bankCode' | 'cardNumber' | 'OpenAccountBank' | 'IFSCCode' | 'UPICode',
) => t(`view.local.securityCenter.${name}`);

/** Binds a bank card and claims the bonus for it in one go. */
function BindBankCard({ store }: ScreenProps<typeof BindBankCardContainer, Own>) {
  const { offers, setBindJackpotApply, onClose, getUserInfo, setSubmitBankCard } = store;
  const { currencyCode: currency, currencySign } = useAppSelector(({ config }) => config);
  const { hasBank, bankcard, bankList = [] } = useAppSelector(({ user }) => user);
  const { step } = useSubmission();
  // Undefined means that no claim has been answered yet, or that its dialog was closed.
  const [result, setResult] = useState<ClaimResult>();
  const form = useForm([
    realNameRow(),
    { name: 'bankType', kind: 'bank', title: text('bank'), options: bankList },
    {
      name: 'other_bank',
      title: text('otherBank'),
      // Before a bank is chosen, `bankType` falls back to an empty text. The free field for
      // another bank exists for JPY only.
      isShown: ({ bankType = '' }) => currency === 'JPY' && isOtherBank(bankType),
    },
    { name: 'bankCode', title: text('bankCode'), isShown: asksFor(currency, 'bankCode') },
    { name: 'bankNo', title: text('cardNumber'), noSpaces: true },
    { name: 'depositBank', title: text('OpenAccountBank') },
    { name: 'IFSCCode', title: text('IFSCCode'), isShown: asksFor(currency, 'IFSCCode') },
    { name: 'UPICode', title: text('UPICode'), noSpaces: true, isShown: asksFor(currency, 'UPICode') },
  ]);

  const submit = async () => {
    const { values } = form;
    // `currency` isn't a form field and is added here. `other_bank` comes after the spread so that
    // it overrides the form's value: with any currency but JPY, text in that field is not passed
    // on.
    const request = verificationBankCard({
      ...values,
      currency,
      other_bank: currency === 'JPY' ? values.other_bank : undefined,
    });
    // Both checks must pass before the claim: a form that yields no request sends nothing, and a
    // card that couldn't be saved claims no bonus.
    if (!request || !(await step(() => setSubmitBankCard(request)))) return;
    // Not awaited, so the claim doesn't wait for it. Once the store has the new card, the form
    // gives way to the card view, while this component and its `result` stay.
    void getUserInfo({ isBackground: true });
    // A refusal concerns the bonus alone: the card was saved in the step before and stays bound.
    // The server's message becomes the dialog's text.
    const granted = await claim('bindBonus', () => setBindJackpotApply(), {
      tellRefusal: ({ message }) => setResult({ isGranted: false, content: message }),
    });
    if (!granted) return;
    // The amount comes from the `offers` handed in, not from the answer to the claim: an offer of
    // type 'bank' with reward 18 and the sign ¥ shows as ¥18.00.
    setResult({
      isGranted: true,
      content: t('view.local.promotion.bindJackpotApply.congratulationsObtain'),
      money: rewardOf(offers, 'bank', currencySign),
    });
  };

  // The result dialog stands outside the choice between card and form, so it survives the switch
  // from one to the other.
  return (
    <>
      <FullModal title={t('view.local.securityCenter.myBankCard')} animeType="slide-right" onClose={onClose}>
        {hasBank && bankcard ? (
          <KeyboardScrollView contentContainerStyle={formStyles.page}>
            <BankCardView bankcard={bankcard} />
          </KeyboardScrollView>
        ) : (
          <FormPage form={form} submitText={t('view.local.securityCenter.add')} onSubmit={submit} />
        )}
      </FullModal>
      {result ? <ResultDialog result={result} onClose={() => setResult(undefined)} /> : null}
    </>
  );
}

export const BindBankCardDialog = BindBankCardContainer<Own>(BindBankCard);
