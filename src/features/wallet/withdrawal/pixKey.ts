import type { AreaCode, BankCardEntry, BoundBankCard } from '@/api/types';
import type { FormField } from '@/common/components/form/formFields';
import { t } from '@/core/i18n/i18n';
import { AppToast } from '@/core/overlay/AppToast';

/** How the kinds of Pix key are typed in. Those that a site adds are plain texts. */
const INPUTS: Record<string, { keyboardType?: 'number-pad' | 'email-address'; maxLength: number }> = {
  CPF: { keyboardType: 'number-pad', maxLength: 11 },
  CNPJ: { keyboardType: 'number-pad', maxLength: 14 },
  EMAIL: { keyboardType: 'email-address', maxLength: 100 },
  EVP: { maxLength: 50 },
};
const PHONE = 'PHONE';
export const FIRST_KIND = 'CPF';

/** Each kind has a field of its own. */
export const keyField = (kind: string) => `pixKey ${kind}`;

/** The rows of the form while the member is paid by Pix. */
export function pixFields(
  { pixPattern = [] }: Pick<BankCardEntry, 'pixPattern'>,
  account: BoundBankCard | undefined,
  areaCodes: readonly AreaCode[],
): FormField[] {
  const { realName, bankName = '', bankcardNumber = '' } = account ?? {};
  const kinds = account ? [bankName] : pixPattern.map(({ code }) => code);
  // A telephone number is kept behind its area code.
  const [, boundAreaCode, number] = /^([^-]*)-(.*)$/.exec(bankcardNumber) ?? [];
  return [
    {
      name: 'withdrawName',
      title: t('view.local.deposit.bindBank.formList.realName'),
      placeholder: t('view.local.deposit.bindBank.formList.enterRealName'),
      fixed: realName,
    },
    {
      name: 'pixType',
      kind: 'choice',
      title: t('view.local.deposit.bindBank.formList.accountType'),
      options: kinds.map((kind) => ({ value: kind, label: kind })),
      fixed: account && bankName,
    },
    ...kinds.map((kind): FormField => {
      const field = {
        name: keyField(kind),
        title: kind,
        placeholder: `${t('view.local.deposit.bindBank.formList.pleaseEnterThe')} ${kind}`,
        isShown: ({ pixType }: Readonly<Record<string, string>>) => pixType === kind,
        maxLength: 100,
      };
      if (kind !== PHONE) return { ...field, fixed: bankcardNumber, ...INPUTS[kind] };
      return { ...field, kind: 'phone', areaCodes, boundAreaCode, fixed: number ?? bankcardNumber };
    }),
  ];
}

export interface PixForm {
  withdrawName: string;
  pixType: string;
  /** As typed. */
  key: string;
  areaCode: string;
}

export interface PixAccount {
  withdrawName: string;
  pixType: string;
  pixAccount: string;
}

/** The server's pattern for a key; one that can't be read leaves the judging to the server. */
function fits(key: string, pattern = ''): boolean {
  try {
    return new RegExp(pattern).test(key);
  } catch {
    return true;
  }
}

/** Where Pix is to pay to, or nothing once the member has been told what is amiss. */
export function pixAccountOf(
  { withdrawName, pixType, key, areaCode }: PixForm,
  { pixPattern = [] }: Pick<BankCardEntry, 'pixPattern'>,
  account: BoundBankCard | undefined,
): PixAccount | undefined {
  const { bankName = '', bankcardNumber = '', realName } = account ?? {};
  const name = realName || withdrawName.trim();
  const rule = pixPattern.find(({ code }) => code === pixType);
  const refuse = (message: string) => {
    AppToast.error(message);
    return undefined;
  };
  if (!name) return refuse(t('view.local.deposit.bindBank.formList.enterRealName'));
  if (account) return { withdrawName: name, pixType: bankName, pixAccount: bankcardNumber };
  if (!rule) return refuse(t('view.local.deposit.bindBank.formList.selectAccount'));
  if (!key || !fits(key, rule.pattern)) {
    return refuse(rule.i18n || `${t('view.local.deposit.bindBank.formList.pleaseEnterThe')} ${pixType}`);
  }
  return { withdrawName: name, pixType, pixAccount: pixType === PHONE ? `${areaCode}-${key}` : key };
}
