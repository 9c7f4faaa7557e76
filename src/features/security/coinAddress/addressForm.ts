import type { BankCardEntry } from '@/api/types';
import { type Check, passes } from '@/common/components/form/checks';
import { t } from '@/core/i18n/i18n';
import { rule } from '../securityValidators';

type Pattern = NonNullable<BankCardEntry['bankPattern']>;

export interface AddressForm {
  /** Of the way to pay out, such as a coin's. */
  code: string;
  realName: string;
  address: string;
  protocol: string;
}

/** The server's expression, as a pattern and never as code; one that can't be read leaves the judging to the server. */
function expression(pattern = ''): RegExp | undefined {
  try {
    return new RegExp(pattern);
  } catch {
    return undefined;
  }
}

/** The rules for an address, in the words of the server where it has some. */
function rulesOf({
  pattern,
  protocols,
  i18n,
  patternNotEmptyI18,
  protocolI18,
}: Pattern): Check<AddressForm>[] {
  const form = expression(pattern);
  return [
    rule('realNameIsCharacters', ({ realName }) => !realName),
    {
      message: ({ code }) => patternNotEmptyI18 || t('view.local.securityCenter.addressPlaceHolder')(code),
      fails: ({ address }) => !address,
    },
    {
      message: ({ code }) => i18n || t('view.local.securityCenter.addressPlaceHolder')(code),
      fails: ({ address }) => form?.test(address) === false,
    },
    {
      message: () => protocolI18 || t('view.local.securityCenter.protocolPlaceholder'),
      when: () => protocols?.length,
      fails: ({ protocol }) => !protocol,
    },
  ];
}

/** The request that binds the address, or nothing once the member has been told what is amiss. */
export function verificationAddress(form: AddressForm, pattern: Pattern = {}) {
  if (!passes(rulesOf(pattern), form)) return undefined;
  return {
    'result.bankName': form.code,
    'result.bankcardMasterName': form.realName,
    'result.bankcardNumber': form.address,
    ...(form.protocol && { 'result.protocol': form.protocol }),
  };
}
