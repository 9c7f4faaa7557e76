/*
 * Turns the site's list of fields into the payer's form and tells which of them the member fills
 * in. `boundPayer` comes first: both other functions ask it what is known, and a known value
 * closes its field, except for the branch. `payerFields` builds what is shown and `openFields`
 * what is checked, so their rules on known values have to match.
 */
import type { DepositField, PayerFieldName } from '@/api/deposit';
import type { FormField } from '@/common/components/form/formFields';
import { recordsIn } from '@/core/http/read';
import { t } from '@/core/i18n/i18n';
import type { DepositState } from '@/store/slices/depositReducer';
import type { PayerForm } from '../payment/depositDetailTools';

type Chosen = Pick<DepositState, 'depositChannelItem' | 'depositMethodData' | 'depositMethodItem'>;

/** The branch alone may have changed since the card was bound. */
const BRANCH: PayerFieldName = 'result.playerOpenAccountName';
/**
 * Ids of the fields that get the long layout with the title above.
 */
const LONG_TEXTS = [14, 22, 30];

/** What the site knows of the payer, where it takes money from the bound card only. */
export function boundPayer({ depositChannelItem, depositMethodData }: Chosen): PayerForm {
  const { forceBankcard, payerBankcard } = depositMethodData;
  // Needs all three: the site's demand, this account type and a card. A null card ends as an empty
  // object, so callers can look up names without a check.
  return (forceBankcard && depositChannelItem.channelAccountType === '1' && payerBankcard) || {};
}

/** The fields whose values are the member's own doing. */
export const openFields = (chosen: Chosen): DepositField[] => {
  const known = boundPayer(chosen);
  // Fields of type `companyMethod` are left out because the form shows them read-only.
  return recordsIn(chosen.depositMethodItem.depositFieldJsons).filter(
    ({ formInputName, type }) =>
      type !== 'companyMethod' && (formInputName === BRANCH || !known[formInputName]),
  );
};

/** The payer's form: the site decides which fields it has. */
export function payerFields(chosen: Chosen): FormField[] {
  const { depositChannelItem, depositMethodData, depositMethodItem } = chosen;
  const known = boundPayer(chosen);
  return recordsIn(depositMethodItem.depositFieldJsons).map((field) => {
    const { id = 0, formInputName: name, fieldName = '', inputType, tipsContent, type } = field;
    const common = { name, title: fieldName, isRequired: Boolean(field.required) };
    // Comes before the kinds below, so a known date is shown as fixed text and not as a picker. A
    // known branch passes on and stays editable.
    if (name !== BRANCH && known[name]) return { ...common, fixed: known[name] };
    if (inputType === 'date') {
      const placeholder = t('view.local.deposit.deposit.selectTime');
      return { ...common, kind: 'date', hasTime: true, placeholder };
    }
    // The choices exist for the counter channel alone; a `select` elsewhere falls through to a
    // plain text field.
    if (inputType === 'select' && depositChannelItem.code === 'counter') {
      return {
        ...common,
        kind: 'choice',
        title: t('view.local.deposit.deposit.method'),
        isRequired: true,
        placeholder: tipsContent,
        options: recordsIn(depositMethodData.counterRechargeTypes).map((way) => ({
          value: way.code,
          label: way.name,
        })),
      };
    }
    // A field without an id counts as 0, which isn't in the list, and stays short.
    const isLong = LONG_TEXTS.includes(id);
    return {
      ...common,
      placeholder: tipsContent,
      isReadOnly: type === 'companyMethod',
      isLong,
      titleAbove: isLong,
    };
  });
}
