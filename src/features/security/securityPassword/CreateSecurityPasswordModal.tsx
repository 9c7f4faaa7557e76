/*
 * Lets a member without a security password set one from within the security centre. The values
 * are checked and sent, the member is reloaded, and an event tells other screens that the password
 * now exists. Then the modal closes and the centre's history goes one page back.
 */
import { FormPage } from '@/common/components/form/FormPage';
import { useForm } from '@/common/components/form/useForm';
import { useSubmission } from '@/common/components/form/useSubmission';
import { FullModal } from '@/common/components/modal/FullModal';
import type { ScreenProps } from '@/containers/createContainer';
import { appEvents } from '@/core/events';
import { t } from '@/core/i18n/i18n';
import { SecurityPasswordContainer } from '@/features/security/securityContainers';
import { whenDoneBefore } from '@/store/once';
import type { CentreForm } from '../CentreForm';
import { useSecurityCenterController } from '../SecurityCenterContext';
import { passwordRow, realNameRow } from '../securityRows';
import { verificationFirstSecurityPwd } from '../securityValidators';

type Props = ScreenProps<typeof SecurityPasswordContainer, CentreForm>;

/**
 * Sent from two places: after a successful submission, and from the handler that switches to the
 * form for changing the password.
 */
const tell = () => appEvents.emit('securityThread', { type: 'initData', name: 'createSecurityPwd' });

/** Sets the first security password, then leads back to whatever needed one. */
function CreateSecurityPassword({ store }: Props) {
  // The modal's own store isn't used for navigation; the page to leave is the centre's.
  const { history } = useSecurityCenterController();
  const { step, succeed, isOpen } = useSubmission();
  const close = () => store.setModalVisible('');
  const form = useForm([
    { ...realNameRow(), maxLength: 50 },
    passwordRow('newPwd', 6),
    passwordRow('newPwdAgain', 6),
  ]);

  const submit = async () => {
    const request = verificationFirstSecurityPwd(form.values);
    const isThere = whenDoneBefore(() => {
      tell();
      store.setModalVisible('updatesecuritypwd');
    });
    if (!request || !(await step(() => store.setUpdateSecurityPassword(request), isThere))) return;
    await succeed(t('view.container.securityCenter.setUpSuccess'));
    // Awaited, unlike in the phone forms, so that the event goes out after the reload and not
    // while the old record is still in place.
    await store.getUserInfo();
    tell();
    // Comes after the event on purpose: listeners must hear of the password even if the member has
    // closed the form, but the navigation must not happen then.
    if (!isOpen()) return;
    close();
    history.goBack();
  };

  return (
    <FullModal
      title={t('view.local.securityCenter.setSecurityPassword')}
      animeType="slide-right"
      onClose={close}
    >
      <FormPage form={form} submitText={t('view.local.securityCenter.determine')} onSubmit={submit} />
    </FullModal>
  );
}

export const CreateSecurityPasswordModal = SecurityPasswordContainer<CentreForm>(CreateSecurityPassword);
