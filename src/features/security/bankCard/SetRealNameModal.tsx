/*
 * Asks for the member's real name and sends it, as the step before a security password can be
 * created. The form shows the name already on record, if there is one, and a press then moves
 * straight on to the password form. Otherwise the typed name is checked, sent and confirmed, and
 * the member's data is fetched again before the form closes.
 */
import { passes } from '@/common/components/form/checks';
import { FormPage } from '@/common/components/form/FormPage';
import { useForm } from '@/common/components/form/useForm';
import { useSubmission } from '@/common/components/form/useSubmission';
import { FullModal } from '@/common/components/modal/FullModal';
import { regRealName } from '@/common/tools/regRealName';
import type { ScreenProps } from '@/containers/createContainer';
import { t } from '@/core/i18n/i18n';
import { SetRealNameContainer } from '@/features/security/securityContainers';
import type { CentreForm } from '../CentreForm';
import { useSecurityCenterController } from '../SecurityCenterContext';
import { realNameRow } from '../securityRows';
import { rule } from '../securityValidators';

const checks = [rule<string>('realNameIsCharacters', (name) => !regRealName(name))];

/** Takes the real name that a security password needs first. */
function SetRealName({ store }: ScreenProps<typeof SetRealNameContainer, CentreForm>) {
  const { step, succeed, isOpen } = useSubmission();
  const close = () => store.setModalVisible('');
  // Known by now, where an earlier press was done though its answer got lost.
  const known = useSecurityCenterController().user.realName;
  const form = useForm([realNameRow(known)]);

  const submit = async () => {
    // A known name is not sent again; the page swaps this form for the password form.
    if (known) return store.setModalVisible('createsecuritypwd');
    const { realName } = form.values;
    if (!passes(checks, realName) || !(await step(() => store.setSetRealName({ realName })))) return;
    await succeed(t('view.container.securityCenter.setUpSuccess'));
    await store.getUserInfo();
    // The page keeps one slot for its forms, so closing late could shut another form that was
    // opened during the waits.
    if (isOpen()) close();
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

export const SetRealNameModal = SetRealNameContainer<CentreForm>(SetRealName);
