/*
 * Lets the member bind a coin address or wallet account, with an optional phone number in the same
 * form. A press binds the phone first, then builds the address request from the form and the
 * site's pattern, and sends it. After success it announces the binding, refreshes the member's
 * data, shows a message and goes back.
 */
import type { BankCardEntry } from '@/api/types';
import { FormPage } from '@/common/components/form/FormPage';
import { useForm } from '@/common/components/form/useForm';
import { useSubmission } from '@/common/components/form/useSubmission';
import type { ScreenProps } from '@/containers/createContainer';
import { appEvents } from '@/core/events';
import { t } from '@/core/i18n/i18n';
import type { BindBtcContainer } from '@/features/security/securityContainers';
import { whenDoneBefore } from '@/store/once';
import { useFirstPhone } from '../phone/useFirstPhone';
import { realNameRow } from '../securityRows';
import { verificationAddress } from './addressForm';

interface Props {
  store: ScreenProps<typeof BindBtcContainer>['store'];
  code: string;
  /** Missing when the site doesn't know the code. */
  entry?: BankCardEntry;
}

/** Binds a coin address or a wallet account; the member may bind a phone number with it. */
export function AddAddress({ store, code, entry }: Props) {
  const { user, getUserInfo, history } = store;
  const { step, succeed, isOpen } = useSubmission();
  const { phoneRow, smsRow, bindPhone } = useFirstPhone({ ...user, step, calls: store });
  const { i18n } = entry?.bankPattern ?? {};
  // Without protocols from the site the choice stays hidden.
  const protocols = entry?.bankPattern?.protocols ?? [];
  const form = useForm([
    realNameRow(user.realName),
    phoneRow,
    smsRow,
    {
      name: 'address',
      title: t('view.local.securityCenter.address')(code),
      placeholder: i18n,
      // Addresses are long, and so is what the server says of them.
      titleAbove: true,
    },
    {
      name: 'protocol',
      kind: 'choice',
      title: t('view.local.securityCenter.protocol')(code),
      options: protocols.map((name) => ({ value: name, label: name })),
      isShown: protocols.length > 0,
    },
  ]);

  const submit = async () => {
    // The phone comes first, and if it can't be bound the address is not sent.
    if (!(await bindPhone(form.values, form.areaCode))) return;
    const request = verificationAddress({ ...form.values, code }, entry?.bankPattern);
    // Replacing this screen keeps the form out of the way back.
    const isThere = whenDoneBefore(() => history.replace('BindUsdtView', { code }));
    if (!request || !(await step(() => store.BindBtcCardSubmit(request), isThere))) return;
    appEvents.emit('bindSucc');
    // Not awaited, so the success message doesn't wait for the refresh.
    void getUserInfo();
    await succeed(t('view.container.securityCenter.addSuccess'));
    // If the member has left during the message, going back would close some other screen.
    if (isOpen()) history.goBack();
  };

  return <FormPage form={form} submitText={t('view.local.securityCenter.add')} onSubmit={submit} />;
}
