/*
 * Draws the centre's form for adding a bank card and sends it in two stages: first the phone
 * number, through useFirstPhone, then the card, through the caller's onSubmit. The currency and
 * the member's record decide which rows are shown. Both stages work from the same form values, and
 * either can end the submission before the card is sent.
 */
import { FormPage } from '@/common/components/form/FormPage';
import { useForm } from '@/common/components/form/useForm';
import type { createStep } from '@/core/createStep';
import { t } from '@/core/i18n/i18n';
import { useAppSelector } from '@/store/hooks';
import type { UserRecord } from '@/store/slices/user';
import { type FirstPhoneCalls, useFirstPhone } from '../phone/useFirstPhone';
import { realNameRow } from '../securityRows';
import { asksFor, type BankCardRequest, isOtherBank, verificationBankCard } from './cardRules';

interface Props {
  user: UserRecord;
  step: ReturnType<typeof createStep>;
  calls: FirstPhoneCalls;
  onSubmit: (request: BankCardRequest) => Promise<void>;
}

const text = (
  name: 'bank' | 'otherBank' | 'bankCode' | 'cardNumber' | 'OpenAccountBank' | 'IFSCCode' | 'UPICode',
) => t(`view.local.securityCenter.${name}`);

/** The centre's form for a bank card; the member may bind a phone number with it. */
export function AddBankCard({ user, step, calls, onSubmit }: Props) {
  const currency = useAppSelector(({ config }) => config.currencyCode);
  const { phoneRow, smsRow, bindPhone } = useFirstPhone({ ...user, step, calls });
  const hasOtherBank = currency !== 'VND';
  const form = useForm([
    realNameRow(user.realName),
    phoneRow,
    {
      name: 'other_bank',
      title: text('otherBank'),
      // A function of the current values, unlike the fixed flags below, so the row follows the
      // chosen bank. An undefined bankType is tested as ''.
      isShown: ({ bankType = '' }) => hasOtherBank && isOtherBank(bankType),
    },
    { name: 'bankCode', title: text('bankCode'), isShown: asksFor(currency, 'bankCode') },
    smsRow,
    { name: 'bankType', kind: 'bank', title: text('bank'), options: user.bankList ?? [] },
    { name: 'bankNo', title: text('cardNumber'), noSpaces: true },
    { name: 'depositBank', title: text('OpenAccountBank'), isShown: !user.IsBankDepositHidden },
    { name: 'IFSCCode', title: text('IFSCCode'), isShown: asksFor(currency, 'IFSCCode') },
    { name: 'UPICode', title: text('UPICode'), noSpaces: true, isShown: asksFor(currency, 'UPICode') },
  ]);

  const submit = async () => {
    const { values } = form;
    // The phone has to be dealt with first: a falsy result stops here and the card isn't sent.
    if (!(await bindPhone(values, form.areaCode))) return;
    // For VND other_bank is passed as undefined, since its row is never shown there. Values that
    // fail the check give a falsy request, and nothing is sent.
    const request = verificationBankCard({
      ...values,
      currency,
      other_bank: hasOtherBank ? values.other_bank : undefined,
    });
    if (request) await onSubmit(request);
  };

  return <FormPage form={form} submitText={t('view.local.securityCenter.add')} onSubmit={submit} />;
}
