/*
 * Changes the login password and then ends the session, so that the member signs in with the new
 * one. The form's values are turned into a request, the answer gets the tries left added, and a
 * refusal keeps the form open for another attempt. After success the stored passwords are dropped,
 * the message is shown, and the logout and the sign-in page follow. Guests get a dialog instead of
 * the form.
 */
import { FormPage } from '@/common/components/form/FormPage';
import { useForm } from '@/common/components/form/useForm';
import { useSubmission } from '@/common/components/form/useSubmission';
import { FullModal } from '@/common/components/modal/FullModal';
import type { ScreenProps } from '@/containers/createContainer';
import { CacheTool } from '@/core/cache/CacheTool';
import { credentials } from '@/core/credentials';
import { t } from '@/core/i18n/i18n';
import { openLoginAfresh } from '@/core/navigation/entrance';
import { UpdateLoginPasswordContainer } from '@/features/security/securityContainers';
import type { CentreForm } from '../CentreForm';
import { GuestDialog } from '../GuestDialog';
import { useSecurityCenterController } from '../SecurityCenterContext';
import { captchaRow, passwordRow, realNameRow } from '../securityRows';
import { verificationLoginPwd } from '../securityValidators';
import { withTriesLeft } from '../withTriesLeft';

/**
 * Answer codes after which the captcha is fetched anew; other refusals leave it as it is.
 */
const WRONG_PASSWORD = ['1011', '1330'];
const pause = () => new Promise((done) => setTimeout(done, 800));

type Props = ScreenProps<typeof UpdateLoginPasswordContainer, CentreForm>;

/** Changes the password that the member signs in with, and asks for a new sign-in. */
function UpdateLoginPassword({ store }: Props) {
  // The member comes from the centre's context, as the container of this form picks no user.
  const { user } = useSecurityCenterController();
  const { step, succeed, isOpen } = useSubmission();
  // Decides both whether the row for the name is shown and what the validator is told, so the two
  // can't disagree.
  const hasRealName = Boolean(user.realName);
  const close = () => store.setModalVisible('');
  const form = useForm([
    { ...realNameRow(), isShown: hasRealName },
    { ...passwordRow('currentPwd'), autoComplete: 'current-password' },
    { ...passwordRow('newPwd'), autoComplete: 'new-password', isRated: true },
    { ...passwordRow('newPwdAgain'), autoComplete: 'new-password' },
    captchaRow('/mobile-api/captcha/code.html?'),
  ]);

  const submit = async () => {
    const request = verificationLoginPwd({ ...form.values, hasRealName });
    if (!request) return;
    const { username } = user;
    // The tries are added inside the step, so the message it shows for a refusal already holds
    // them.
    const answer = await step(async () => withTriesLeft(await store.setUpdateLoginPassword(request)), {
      onRefused: ({ code = '' }) => WRONG_PASSWORD.includes(code) && form.refreshCaptcha(),
    });
    if (!answer) return;
    void credentials.dropPasswordsOf(username);
    await succeed(t('view.container.securityCenter.modifySuccess'));
    void CacheTool.set('isOpenCaptcha', false);
    await pause();
    // Only the closing depends on the form still being open. The password has changed by now, so
    // the logout and the new sign-in happen even if the member has closed it.
    if (isOpen()) close();
    // Not awaited, so a site that doesn't answer the logout can't hold back the sign-in page.
    void store.leaveFn();
    openLoginAfresh();
  };

  // Stands below the hooks, which React needs to run in the same order on every render.
  if (user.guestPlayer) {
    return <GuestDialog content={t('view.local.securityCenter.touristUpdateLoginPwd')} onClose={close} />;
  }
  return (
    <FullModal
      title={t('view.local.securityCenter.changeLoginPassword')}
      animeType="slide-right"
      onClose={close}
    >
      <FormPage form={form} submitText={t('view.local.securityCenter.determine')} onSubmit={submit} />
    </FullModal>
  );
}

export const UpdateLoginPasswordModal = UpdateLoginPasswordContainer<CentreForm>(UpdateLoginPassword);
