import { type Check, passes } from '@/common/components/form/checks';
import { t } from '@/core/i18n/i18n';
import { rule } from '../securityValidators';

/** A bank card as it is typed in. What the site's currency doesn't ask for is "" or missing. */
export interface CardForm {
  /** The site's. */
  currency: string;
  realName: string;
  /** The value of the chosen bank. */
  bankType: string;
  /** The name of a bank that isn't in the list; missing where the form has no such field. */
  other_bank?: string;
  bankCode: string;
  bankNo: string;
  /** The branch. */
  depositBank: string;
  IFSCCode: string;
  UPICode: string;
  idType?: string;
  idCard?: string;
  email?: string;
  /** What the site knows of the member already is not judged again. */
  isIdKnown?: boolean;
  isEmailKnown?: boolean;
  /** The server's words for an id number of the wrong form. */
  idMessage?: string;
}

type Extra = 'bankCode' | 'IFSCCode' | 'UPICode' | 'idCard' | 'email';

/** What a bank card needs beside bank and number, by the site's currency. Both forms draw it: `BankCardForm`, `AddBankCard`. */
const extras: Partial<Record<string, readonly Extra[]>> = {
  JPY: ['bankCode'],
  INR: ['IFSCCode', 'UPICode'],
  COP: ['idCard', 'email'],
};

export const asksFor = (currency: string, extra: Extra): boolean =>
  extras[currency]?.includes(extra) ?? false;

export const isOtherBank = (bank: string): boolean => bank.startsWith('other_bank');
const isNamed = ({ bankType, other_bank }: CardForm) => other_bank !== undefined && isOtherBank(bankType);

const UPI = /^(?!@).*[\w-]@[a-zA-Z0-9]+$/;
const EMAIL = /^[a-zA-Z0-9]([._-]*[a-zA-Z0-9])*@([a-z0-9][-a-z0-9]*[a-z0-9]\.)+[a-z0-9]+$/;
const ID_NUMBERS: Partial<Record<string, RegExp>> = { CC: /^\d{10}$/, CE: /^[a-zA-Z0-9]{7,15}$/ };

type Rule = Check<CardForm>;

const forExtra = (extra: Extra, checks: readonly Rule[]): Rule[] =>
  checks.map((check) => ({ ...check, when: ({ currency }) => asksFor(currency, extra) }));

const bankRules = [
  rule<CardForm>('pleaseSelectBank', ({ bankType }) => !bankType),
  rule<CardForm>('pleaseInputBank', (form) => isNamed(form) && !form.other_bank),
];
const numberRule = rule<CardForm>('pleaseYourBankCard', ({ bankNo }) => !bankNo);
const bankCodeRules = forExtra('bankCode', [
  rule('pleaseInputBankCode', ({ bankCode }) => !bankCode),
  rule('bankCodeLimit', ({ bankCode }) => !/^[0-9]{3}$/.test(bankCode)),
]);
const laterRules = [
  ...forExtra('IFSCCode', [
    rule('IFSCCannotEmpty', ({ IFSCCode }) => !IFSCCode),
    rule('IFSCLimit', ({ IFSCCode }) => IFSCCode.length > 11),
  ]),
  ...forExtra('UPICode', [
    rule('UPICodeLimit', ({ UPICode }) => UPICode !== '' && (UPICode.length > 50 || !UPI.test(UPICode))),
  ]),
  ...forExtra('idCard', [
    {
      message: ({ idMessage }) => idMessage || t('view.local.deposit.bindBank.formList.enterIdCard'),
      fails: ({ isIdKnown, idType = '', idCard = '' }) => !isIdKnown && !ID_NUMBERS[idType]?.test(idCard),
    },
  ]),
  ...forExtra('email', [
    {
      message: () => t('view.container.account.register.pleaseInputYourEmail'),
      fails: ({ isEmailKnown, email = '' }) => !isEmailKnown && !EMAIL.test(email),
    },
  ]),
];

/** Each of the two forms reads its fields from top to bottom in its own order and words. */
const rules = {
  centre: [
    rule<CardForm>('realNameIsCharacters', ({ realName }) => !realName),
    ...bankRules,
    ...bankCodeRules,
    numberRule,
    ...laterRules,
  ],
  page: [
    {
      message: () => t('view.container.account.register.pleaseEnterYourRealName'),
      fails: ({ realName }: CardForm) => !realName,
    },
    numberRule,
    ...bankRules,
    ...bankCodeRules,
    ...laterRules,
  ],
};

/** The request that binds the card, or nothing once the member has been told what is amiss. */
export function verificationBankCard(form: CardForm, host: keyof typeof rules = 'centre') {
  if (!passes(rules[host], form)) return undefined;
  return {
    'result.bankcardMasterName': form.realName,
    'result.bankName': isNamed(form) ? form.other_bank : form.bankType,
    'result.bankcardNumber': form.bankCode + form.bankNo,
    'result.bankDeposit': form.depositBank,
    'result.ifscCode': form.IFSCCode,
    'result.upiCode': form.UPICode,
    ...(asksFor(form.currency, 'idCard') && {
      'result.idType': form.idType,
      'result.idCard': form.idCard,
      'result.email': form.email,
    }),
  };
}

export type BankCardRequest = NonNullable<ReturnType<typeof verificationBankCard>>;
