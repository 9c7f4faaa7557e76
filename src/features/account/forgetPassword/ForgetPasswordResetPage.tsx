import { useState } from 'react';
import { passes } from '@/common/components/form/checks';
import { FormPage } from '@/common/components/form/FormPage';
import { useForm } from '@/common/components/form/useForm';
import type { ScreenProps } from '@/containers/createContainer';
import { createStep } from '@/core/createStep';
import { credentials } from '@/core/credentials';
import { t } from '@/core/i18n/i18n';
import { paramsOf } from '@/core/navigation/convertHistory';
import { replaceByLogin } from '@/core/navigation/entrance';
import { AppToast } from '@/core/overlay/AppToast';
import { playMusic } from '@/core/sound/playSound';
import { ForgetPasswordContainer } from '@/features/account/accountContainers';
import { RecoveryPage } from './RecoveryPage';

/** Takes the new password and leads back to the sign-in. */
function ForgetPasswordResetView({ store }: ScreenProps<typeof ForgetPasswordContainer>) {
  const { username = '' } = paramsOf(store.history, 'forgetPasswordReset');
  const [step] = useState(() => createStep());
  const form = useForm([
    {
      name: 'password',
      kind: 'hidden',
      autoComplete: 'new-password',
      title: t('view.local.forgotPassword.NewPassword'),
      placeholder: t('view.local.forgotPassword.pleaseEnterNewPassword'),
    },
    {
      name: 'again',
      kind: 'hidden',
      autoComplete: 'new-password',
      title: t('view.local.forgotPassword.confirmPassword'),
      placeholder: t('view.local.forgotPassword.pleaseEnterPasswordAgain'),
    },
  ]);

  const submit = async () => {
    void playMusic('normal');
    if (!passes(checks, form.values, 1)) return;
    const newPassword = form.values.password;
    if (!(await step(() => store.setFindLoginPassword({ username, newPassword })))) return;
    // The sign-in page that follows would fill in the old one.
    await credentials.dropPasswordsOf(username);
    AppToast.success(t('view.container.account.forgotPassword.setSuccess'), 1);
    replaceByLogin(store.history);
  };

  return (
    <RecoveryPage title={t('view.local.forgotPassword.setLoginPassword')} isFlat closeButton>
      <FormPage form={form} submitText={t('view.local.forgotPassword.modify')} onSubmit={submit} />
    </RecoveryPage>
  );
}

type Values = Record<'password' | 'again', string>;

const checks = [
  {
    fails: ({ password }: Values) => !password,
    message: () => t('view.container.account.forgotPassword.pleaseEnterNewPassword'),
  },
  {
    fails: ({ again }: Values) => !again,
    message: () => t('view.container.account.forgotPassword.pleaseEnterConfirmPassword'),
  },
  {
    fails: ({ password, again }: Values) => password !== again,
    message: () => t('view.container.account.forgotPassword.passwordsNotMatch'),
  },
];

export default ForgetPasswordContainer(ForgetPasswordResetView);
