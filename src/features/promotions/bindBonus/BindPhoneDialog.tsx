/*
 * Shows a full-screen form that binds a phone number, then a dialog with the outcome. A submit
 * checks the values, sends the binding, reads the bonus offers again and refreshes the member's
 * record. The offers as they stand after the binding decide whether the dialog speaks of money or
 * only of a bound phone. Closing the form or the dialog calls the same onClose.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';
import type { BindBonusConf } from '@/api/activity';
import { FormPage } from '@/common/components/form/FormPage';
import { useForm } from '@/common/components/form/useForm';
import { useSubmission } from '@/common/components/form/useSubmission';
import { FullModal } from '@/common/components/modal/FullModal';
import type { ScreenProps } from '@/containers/createContainer';
import { recordsIn } from '@/core/http/read';
import { t } from '@/core/i18n/i18n';
import { PhoneTips } from '@/features/security/phone/PhoneTips';
import { PhoneNumContainer } from '@/features/security/securityContainers';
import { phoneRow, smsRow } from '@/features/security/securityRows';
import { verificationPhoneNum } from '@/features/security/securityValidators';
import { useAppSelector } from '@/store/hooks';
import { whenDoneBefore } from '@/store/once';
import type { PromotionContainer } from '../promotionContainers';
import { type ClaimResult, ResultDialog } from '../ResultDialog';
import { rewardOf } from './bindOffers';
import { updatePhone } from './updatePhone';

interface Own {
  readOffers: ScreenProps<typeof PromotionContainer>['store']['getBindSendTaskDetail'];
  onClose: () => void;
}

/** Binds a phone number, for which some sites pay at once and others wait until the bonus is claimed. */
function BindPhone({ store }: ScreenProps<typeof PhoneNumContainer, Own>) {
  const { readOffers, onClose, getUserInfo } = store;
  // As the form opened: once the phone is bound, the member's record must not change it.
  const isOpen = Boolean(store.user.isOpen);
  const { areaCodes, currencySign } = useAppSelector(({ config }) => config);
  const { step } = useSubmission();
  const form = useForm([phoneRow(areaCodes), smsRow('phoneNo', isOpen)]);
  const [result, setResult] = useState<ClaimResult>();

  const submit = async () => {
    Keyboard.dismiss();
    const { phoneNo, smsCode } = form.values;
    // The SMS code goes along only when isOpen is set; otherwise it is undefined, whatever the
    // form holds.
    const request = verificationPhoneNum({
      phoneNo,
      phoneAreaCode: form.areaCode,
      smsCode: isOpen ? smsCode : undefined,
    });
    // Besides values that yield no request, an existing result stops here: the form stays mounted
    // under the result dialog, and a second submit must not bind again.
    if (!request || result) return;
    let offers: BindBonusConf[] = [];
    // The offers are read only after code '0', so that they already reflect the binding. The
    // binding's own answer is returned, so a read that brings no offers doesn't turn a bound phone
    // into a failure.
    const send = async () => {
      const answer = await updatePhone(request);
      if (answer?.code === '0') offers = recordsIn((await readOffers())?.data?.activityBindBonusConfs);
      return answer;
    };
    if (!(await step(send, whenDoneBefore(onClose)))) return;
    // Not awaited: the result is shown without waiting for the fresh record.
    void getUserInfo({ isBackground: true });
    // A phone offer with bind true and reward 8 shows the currency sign and 8.00. With bind false
    // no money is named, as the bonus has yet to be claimed.
    const isPaid = offers.some(({ type, bind }) => type === 'phone' && bind);
    setResult({
      isGranted: true,
      content: isPaid
        ? t('view.local.promotion.bindJackpotApply.congratulationsObtain')
        : t('view.container.securityCenter.bindingSuccess'),
      money: isPaid ? rewardOf(offers, 'phone', currencySign) : undefined,
    });
  };

  return (
    <>
      <FullModal
        title={t('view.local.securityCenter.bindingMobilPhone')}
        animeType="slide-right"
        onClose={onClose}
      >
        <FormPage
          form={form}
          submitText={t('view.local.securityCenter.immediatelyBinding')}
          onSubmit={submit}
        >
          <PhoneTips onClose={onClose} />
        </FormPage>
      </FullModal>
      {result ? <ResultDialog result={result} onClose={onClose} /> : null}
    </>
  );
}

export const BindPhoneDialog = PhoneNumContainer<Own>(BindPhone);
