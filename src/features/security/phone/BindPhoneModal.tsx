/*
 * Binds a phone number to a member who has none, with a code by text message where the site sends
 * them. The number, its area code and the message code are checked together and sent as one
 * request; success refreshes the member and closes the form. The tips below the fields get the
 * same closing function, for when customer service takes the form's place.
 */
import { FormPage } from '@/common/components/form/FormPage';
import { useForm } from '@/common/components/form/useForm';
import { useSubmission } from '@/common/components/form/useSubmission';
import { FullModal } from '@/common/components/modal/FullModal';
import type { ScreenProps } from '@/containers/createContainer';
import { t } from '@/core/i18n/i18n';
import { PhoneNumContainer } from '@/features/security/securityContainers';
import { useAppSelector } from '@/store/hooks';
import { whenDoneBefore } from '@/store/once';
import type { CentreForm } from '../CentreForm';
import { phoneRow, smsRow } from '../securityRows';
import { verificationPhoneNum } from '../securityValidators';
import { PhoneTips } from './PhoneTips';

/** Binds the member's first phone number. */
function BindPhone({ store }: ScreenProps<typeof PhoneNumContainer, CentreForm>) {
  // Tells whether the site sends text messages. It has nothing to do with submission.isOpen()
  // below, which tells whether the form is still there.
  const isOpen = Boolean(store.user.isOpen);
  const areaCodes = useAppSelector(({ config }) => config.areaCodes);
  const submission = useSubmission();
  const close = () => store.setModalVisible('');
  const form = useForm([phoneRow(areaCodes), smsRow('phoneNo', isOpen)]);

  const submit = async () => {
    const { phoneNo, smsCode } = form.values;
    // With messages switched off the code is passed as undefined, not as an empty text.
    const request = verificationPhoneNum({
      phoneNo,
      phoneAreaCode: form.areaCode,
      smsCode: isOpen ? smsCode : undefined,
    });
    // Leads to the form for changing a number, the one that fits a member who already has one.
    const isThere = whenDoneBefore(() => store.setModalVisible('updatephonenum'));
    if (!request || !(await submission.step(() => store.setUpdateUserPhone(request), isThere))) return;
    void store.getUserInfo();
    await submission.succeed(t('view.container.securityCenter.bindingSuccess'));
    // Without this check a form closed during the message would clear whatever the centre has
    // opened since.
    if (submission.isOpen()) close();
  };

  return (
    <FullModal
      title={t('view.local.securityCenter.bindingMobilPhone')}
      animeType="slide-right"
      onClose={close}
    >
      <FormPage form={form} submitText={t('view.local.securityCenter.immediatelyBinding')} onSubmit={submit}>
        <PhoneTips onClose={close} />
      </FormPage>
    </FullModal>
  );
}

export const BindPhoneModal = PhoneNumContainer<CentreForm>(BindPhone);
