/*
 * Holds the form that replaces a security password: real name, current password, the new one twice
 * and a captcha row that waits until it is needed. The values go through
 * `verificationSecurityPwd`, which gives a request or nothing, and the store's answer through
 * `withTriesLeft`, so that a refusal can say how many tries remain. The captcha appears either
 * after mounting, when the server says it is on, or after a refusal that demands it.
 */
import { useEffect, useEffectEvent } from 'react';
import { FormPage } from '@/common/components/form/FormPage';
import { useForm } from '@/common/components/form/useForm';
import { useSubmission } from '@/common/components/form/useSubmission';
import { FullModal } from '@/common/components/modal/FullModal';
import type { ScreenProps } from '@/containers/createContainer';
import { t } from '@/core/i18n/i18n';
import { SecurityPasswordContainer } from '@/features/security/securityContainers';
import type { CentreForm } from '../CentreForm';
import { GuestDialog } from '../GuestDialog';
import { useSecurityCenterController } from '../SecurityCenterContext';
import { captchaRow, passwordRow, realNameRow } from '../securityRows';
import { verificationSecurityPwd } from '../securityValidators';
import { withTriesLeft } from '../withTriesLeft';

type Props = ScreenProps<typeof SecurityPasswordContainer, CentreForm>;

/** Changes the six digits that guard the member's withdrawals. */
function UpdateSecurityPassword({ store }: Props) {
  const { user, getOpenCaptcha } = useSecurityCenterController();
  const { step, succeed, isOpen } = useSubmission();
  const close = () => store.setModalVisible('');
  const form = useForm([
    realNameRow(),
    passwordRow('currentPwd', 6),
    passwordRow('newPwd', 6),
    passwordRow('newPwdAgain', 6),
    captchaRow('/mobile-api/captcha/securityPwd.html?', true),
  ]);

  // An effect event needn't be listed as a dependency, so the effect below asks on mounting and
  // not again whenever `form` changes.
  const askForCaptcha = useEffectEvent(async () => {
    const answer = await getOpenCaptcha();
    if (answer?.code === '0' && answer.data?.isOpenSecpwdCaptcha) form.showCaptcha();
  });
  useEffect(() => {
    void askForCaptcha();
  }, []);

  const submit = async () => {
    // While `captchaUri` is undefined the `smsCode` rule is skipped, so a member who was shown no
    // captcha can submit with an empty code.
    const request = verificationSecurityPwd({ ...form.values, hasCaptcha: form.captchaUri !== undefined });
    if (!request) return;
    const answer = await step(async () => withTriesLeft(await store.setUpdateSecurityPassword(request)), {
      onRefused: ({ code, data }) => {
        if (code !== '1312' || !data?.isOpenCaptcha) return;
        // The time in the query makes each address new, so that a cached picture isn't shown
        // again.
        form.showCaptcha(data.captChaUrl && `/mobile-api${data.captChaUrl}?${Date.now()}`);
      },
    });
    if (!answer) return;
    await succeed(t('view.container.securityCenter.setUpSuccess'));
    // The member may have closed the modal during the wait, so it is closed only if still open.
    if (isOpen()) close();
  };

  if (user.guestPlayer) {
    return <GuestDialog content={t('view.local.securityCenter.touristUpdateSecPwd')} onClose={close} />;
  }
  return (
    <FullModal
      title={t('view.local.securityCenter.changeSecurityPassword')}
      animeType="slide-right"
      onClose={close}
    >
      <FormPage form={form} submitText={t('view.local.securityCenter.determine')} onSubmit={submit} />
    </FullModal>
  );
}

export const UpdateSecurityPasswordModal = SecurityPasswordContainer<CentreForm>(UpdateSecurityPassword);
