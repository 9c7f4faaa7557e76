import { useState } from 'react';
import { Keyboard } from 'react-native';
import { passes } from '@/common/components/form/checks';
import { FormPage } from '@/common/components/form/FormPage';
import { useForm } from '@/common/components/form/useForm';
import { alert } from '@/common/components/modal/alert';
import { openCustomerService } from '@/common/tools/openCustomerService';
import type { ScreenProps } from '@/containers/createContainer';
import { createStep } from '@/core/createStep';
import { t } from '@/core/i18n/i18n';
import { playMusic } from '@/core/sound/playSound';
import { ForgetPasswordContainer } from '@/features/account/accountContainers';
import { RecoveryPage } from './RecoveryPage';

const NO_PHONE = '1526';

/** Asks whose password is to be found again. */
function AccountNameView({ store }: ScreenProps<typeof ForgetPasswordContainer>) {
  const [step] = useState(() => createStep());
  const form = useForm([
    {
      name: 'username',
      autoComplete: 'username',
      title: t('view.local.forgotPassword.account'),
      placeholder: t('view.local.forgotPassword.pleaseYourAccountNumber'),
    },
  ]);

  const offerService = () =>
    alert({
      content: t('view.container.account.forgotPassword.notBindPhoneNumberContactService'),
      rightText: t('view.container.account.forgotPassword.contactService'),
      onRightClick: () => void openCustomerService(),
    });

  const submit = async () => {
    Keyboard.dismiss();
    void playMusic('normal');
    const { username } = form.values;
    if (!passes(checks, form.values)) return;
    const answer = await step(() => store.getFindUserPhone({ username }), {
      accepts: ({ code }) => code === '0' || code === NO_PHONE,
    });
    if (answer?.code === NO_PHONE) offerService();
    else if (answer?.data) {
      const { encryptedId, phone } = answer.data;
      store.history.push('forgetSms', { encryptedId, phone, username });
    }
  };

  return (
    <RecoveryPage title={t('view.local.forgotPassword.forgotPassword')}>
      <FormPage form={form} submitText={t('view.local.forgotPassword.nextStep')} onSubmit={submit} />
    </RecoveryPage>
  );
}

const checks = [
  {
    fails: ({ username }: { username: string }) => !username,
    message: () => t('view.container.account.forgotPassword.pleaseYourAccountNumber'),
  },
];

export default ForgetPasswordContainer(AccountNameView);
