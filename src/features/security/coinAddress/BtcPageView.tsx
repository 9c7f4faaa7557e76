/*
 * Shows the bitcoin address that the member has bound, or a form with one field to bind it.
 * Submitting checks the field, sends the address through the container's call, then refreshes the
 * member, reports success and goes back. Each stage runs only if the one before let it, so a
 * refused address leaves the form where it is.
 */
import { type Check, passes } from '@/common/components/form/checks';
import { FormPage, formStyles } from '@/common/components/form/FormPage';
import { useForm } from '@/common/components/form/useForm';
import { useSubmission } from '@/common/components/form/useSubmission';
import { KeyboardScrollView } from '@/common/components/inputs/KeyboardScrollView';
import type { ScreenProps } from '@/containers/createContainer';
import { t } from '@/core/i18n/i18n';
import { BindBtcContainer } from '@/features/security/securityContainers';
import { whenDoneBefore } from '@/store/once';
import { FactCard } from '../FactCard';
import { RouteModal } from '../RouteModal';

/**
 * An empty address is the sole complaint made here; its form is left to the server.
 */
const checks: Check<string>[] = [
  { fails: (address) => !address, message: () => t('view.local.securityCenter.btcAddressPlaceHolder') },
];

/** The member's bitcoin address, or the form that binds it. */
function BtcPage({ store }: ScreenProps<typeof BindBtcContainer>) {
  const { hasBit, btc, history } = store;
  const { step, succeed, isOpen } = useSubmission();
  const form = useForm([
    {
      name: 'btc',
      title: t('view.local.securityCenter.address')(''),
      placeholder: t('view.local.securityCenter.btcAddressPlaceHolder'),
      titleAbove: true,
    },
  ]);

  const submit = async () => {
    const address = form.values.btc;
    if (!passes(checks, address)) return;
    // Handed to step as its second argument. It opens this same page in place of the current one,
    // so that going back doesn't lead to the old form.
    const isThere = whenDoneBefore(() => history.replace('BtcPageView'));
    if (!(await step(() => store.BindBtcCardSubmit({ 'result.bankcardNumber': address }), isThere))) return;
    // Not awaited: the success message needn't wait for the refreshed member.
    void store.getUserInfo();
    await succeed(t('view.container.securityCenter.addSuccess'));
    // Asked only after the message, because the member may have left in the meantime, and goBack
    // would then take them off another page.
    if (isOpen()) history.goBack();
  };

  return (
    <RouteModal title={t('view.local.securityCenter.bindBtc')} onClose={history.goBack}>
      {hasBit && btc ? (
        <KeyboardScrollView contentContainerStyle={formStyles.page}>
          <FactCard facts={[[t('view.local.securityCenter.btcAddress'), btc.btcNumber]]} />
        </KeyboardScrollView>
      ) : (
        <FormPage form={form} submitText={t('view.local.securityCenter.add')} onSubmit={submit} />
      )}
    </RouteModal>
  );
}

export default BindBtcContainer(BtcPage);
