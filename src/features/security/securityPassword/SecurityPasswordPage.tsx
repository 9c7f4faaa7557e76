/*
 * Sets the first security password on a page of its own, reached when withdrawing. It shares its
 * container and validator with the modal in the security centre but has its own wording, and it
 * announces no event. After success the password fields are emptied, the member is reloaded and
 * the page goes back.
 */
import { FormPage } from '@/common/components/form/FormPage';
import { useForm } from '@/common/components/form/useForm';
import { useSubmission } from '@/common/components/form/useSubmission';
import { TitledPage } from '@/common/components/TitledPage';
import type { ScreenProps } from '@/containers/createContainer';
import { t } from '@/core/i18n/i18n';
import { SecurityPasswordContainer } from '@/features/security/securityContainers';
import { whenDoneBefore } from '@/store/once';
import { verificationFirstSecurityPwd } from '../securityValidators';

/** Sets the first security password for a member who wants to withdraw. */
function SecurityPassword({ store }: ScreenProps<typeof SecurityPasswordContainer>) {
  const { step, succeed, isOpen } = useSubmission();
  // The values go to the validator as a whole, so the field names must stay those it reads:
  // realName, newPwd and newPwdAgain.
  const form = useForm([
    {
      name: 'realName',
      title: t('view.local.deposit.bindBank.formList.realName'),
      placeholder: t('view.local.deposit.bindBank.formList.enterRealName'),
    },
    {
      name: 'newPwd',
      kind: 'hidden',
      title: t('view.local.deposit.securityPassword.securityCode'),
      placeholder: t('view.local.deposit.securityPassword.placeholderSecurityCode'),
      maxLength: 6,
    },
    {
      name: 'newPwdAgain',
      kind: 'hidden',
      title: t('view.local.deposit.securityPassword.againEnterPwd'),
      placeholder: t('view.local.deposit.securityPassword.enterNewPwdAgain'),
      maxLength: 6,
    },
  ]);

  const submit = async () => {
    // The second argument brings this page's own rule for the name: an empty one is refused with
    // the wording of the registration form.
    const request = verificationFirstSecurityPwd(form.values, {
      message: () => t('view.container.account.register.pleaseEnterYourRealName'),
      fails: ({ realName }) => !realName,
    });
    // There it can be changed.
    const isThere = whenDoneBefore(() => store.history.replace('securityCenter'));
    // A refused form has no request and ends here; so does a request that step gives no answer
    // for, with the typed values kept.
    if (!request || !(await step(() => store.setUpdateSecurityPassword(request), isThere))) return;
    await succeed(t('view.container.securityCenter.setUpSuccess'));
    // The passwords needn't stay in the form while the member is being reloaded; the name is left.
    form.clear('newPwd', 'newPwdAgain');
    // Awaited so that the page returned to finds the reload finished and doesn't ask for a
    // password again on an old record.
    await store.getUserInfo();
    // If the member has left during the reload, going back would close a page they have opened
    // since.
    if (isOpen()) store.history.goBack();
  };

  return (
    <TitledPage title={t('view.local.deposit.securityPassword.setSecurityPassword')}>
      <FormPage
        form={form}
        submitText={t('view.local.deposit.securityPassword.determine')}
        onSubmit={submit}
      />
    </TitledPage>
  );
}

export default SecurityPasswordContainer(SecurityPassword);
