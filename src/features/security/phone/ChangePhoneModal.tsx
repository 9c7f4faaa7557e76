/*
 * Shows the bound phone number first and swaps to a form for a new one when the member presses the
 * button. Both views live in one modal and share its closing function and the tips. A submission
 * checks the old and new numbers together, sends them, refreshes the member and closes the modal.
 */
import { useState } from 'react';
import { FormPage, formStyles } from '@/common/components/form/FormPage';
import { SubmitButton } from '@/common/components/form/SubmitButton';
import { useForm } from '@/common/components/form/useForm';
import { useSubmission } from '@/common/components/form/useSubmission';
import { KeyboardScrollView } from '@/common/components/inputs/KeyboardScrollView';
import { FullModal } from '@/common/components/modal/FullModal';
import type { ScreenProps } from '@/containers/createContainer';
import { t } from '@/core/i18n/i18n';
import { PhoneNumContainer } from '@/features/security/securityContainers';
import { useAppSelector } from '@/store/hooks';
import type { CentreForm } from '../CentreForm';
import { FactCard } from '../FactCard';
import { phoneRow, smsRow } from '../securityRows';
import { verificationPhoneNum } from '../securityValidators';
import { PhoneTips } from './PhoneTips';

/** Shows the bound phone number and, where the site lets members do that, puts another in its place. */
function ChangePhone({ store }: ScreenProps<typeof PhoneNumContainer, CentreForm>) {
  const { user } = store;
  // Whether the site sends text messages, unlike submission.isOpen(), which is about this form.
  const isOpen = Boolean(user.isOpen);
  const areaCodes = useAppSelector(({ config }) => config.areaCodes);
  // Starts with the card. Nothing sets it back, so from the form the way out is to close the
  // modal.
  const [isChanging, setChanging] = useState(false);
  const submission = useSubmission();
  const close = () => store.setModalVisible('');
  const change = t('view.local.securityCenter.ChangePhoneNumber');
  // The old number's area code is the one on record, or else the first of the site's list. In the
  // second row the name and title stand after the spread, because they must replace those of
  // phoneRow. The row for the message code is given 'newPhoneNo' as well, so it belongs to the new
  // number and not the old one.
  const form = useForm([
    {
      name: 'oldPhoneNo',
      kind: 'phone',
      title: t('view.local.securityCenter.forPhoneNumber'),
      boundAreaCode: user.phoneAreaCode || areaCodes[0]?.phoneAreaCode,
      areaCodes,
    },
    {
      ...phoneRow(areaCodes),
      name: 'newPhoneNo',
      title: t('view.local.securityCenter.newPhoneNumber'),
    },
    smsRow('newPhoneNo', isOpen),
  ]);

  const submit = async () => {
    const { oldPhoneNo, newPhoneNo, smsCode } = form.values;
    // The new number goes in as phoneNo, the name under which a first number is sent too;
    // oldPhoneNo is what marks this as a change.
    const request = verificationPhoneNum({
      oldPhoneNo,
      phoneNo: newPhoneNo,
      phoneAreaCode: form.areaCode,
      smsCode: isOpen ? smsCode : undefined,
    });
    // Nothing is sent when the values were refused, and without an answer the form stays open with
    // what was typed.
    if (!request || !(await submission.step(() => store.setUpdateUserPhone(request)))) return;
    void store.getUserInfo();
    await submission.succeed(t('view.container.securityCenter.updateSuccessful'));
    // The member may have closed the modal while the message was showing, and another may be open
    // by now.
    if (submission.isOpen()) close();
  };

  return (
    <FullModal
      title={t('view.local.securityCenter.changePhoneBinding')}
      animeType="slide-right"
      onClose={close}
    >
      {isChanging ? (
        <FormPage form={form} submitText={change} onSubmit={submit}>
          <PhoneTips onClose={close} />
        </FormPage>
      ) : (
        <KeyboardScrollView contentContainerStyle={formStyles.page}>
          <FactCard facts={[[t('view.local.securityCenter.youBindThePhoneNumber'), user.phone]]} />
          {user.changePhoneSwitch ? (
            <SubmitButton text={change} onPress={() => setChanging(true)} style={formStyles.submit} />
          ) : null}
          <PhoneTips onClose={close} />
        </KeyboardScrollView>
      )}
    </FullModal>
  );
}

export const ChangePhoneModal = PhoneNumContainer<CentreForm>(ChangePhone);
