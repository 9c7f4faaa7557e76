import type { DepositField, DepositMethod, DepositMethodList, PayerFieldName } from '@/api/deposit';
import { type Check, passes } from '@/common/components/form/checks';
import { isINR } from '@/common/tools/currencyCheck';
import { t } from '@/core/i18n/i18n';

/** One line of the account that a deposit goes to. */
export interface DepositAccountRow {
  type: 'code' | 'currency' | 'address' | 'Agreement' | 'account' | 'name' | 'ifsc' | 'upi';
  label: string;
  value: string | undefined;
  /** Nobody has to type it anywhere. */
  isHideCope?: boolean;
}

type Label = keyof typeof import('@/i18n/zh-CN/deposit').deposit.depositCenterDetailContainer;
type PlainLabel = Exclude<Label, 'companyAndcounterOfTipsData' | 'bitcoinTipsData' | 'elseTipsData'>;

const label = (name: PlainLabel): string => t(`view.local.deposit.depositCenterDetailContainer.${name}`);

/** Paid at a bank, to an account with a branch. */
export const isAtBank = (code: string | undefined): boolean => code === 'company' || code === 'counter';

const filledIn = (rows: DepositAccountRow[]) => rows.filter(({ value }) => value);

/** Where the money goes. A site may `hide` the account: customer service then tells it for its code. */
export function dealAccountInfo(
  code: string | undefined,
  method: DepositMethod,
  hide = false,
  channelAccountType?: string,
): DepositAccountRow[] {
  const { account, bankCode, digiccyProtocol, fullName, ifsc, upi, openAcountName } = method;
  if (channelAccountType === '3') {
    return filledIn([
      hide
        ? { type: 'code', label: label('accountCode'), value: method.code }
        : { type: 'address', label: label('depositAddress'), value: account },
      { type: 'currency', label: label('depositCurrency'), value: bankCode, isHideCope: true },
      { type: 'Agreement', label: label('depositAgreement'), value: digiccyProtocol, isHideCope: true },
    ]);
  }
  const hasIndianCodes = isINR() && ifsc && upi;
  return filledIn([
    hide
      ? { type: 'code', label: label('accountCode'), value: method.code }
      : { type: 'account', label: label('account'), value: account },
    { type: 'name', label: label(isAtBank(code) ? 'bankName' : 'name'), value: fullName },
    { type: 'ifsc', label: 'IFSC', value: hasIndianCodes ? ifsc : undefined },
    { type: 'upi', label: 'UPI', value: hasIndianCodes ? upi : undefined },
    { type: 'name', label: label('openBank'), value: isAtBank(code) ? openAcountName : undefined },
  ]);
}

/** Wallets, and what starts the app of each; "" where there is none to start. */
const wallets = {
  wechatpay: 'startWeChat',
  alipay: 'startPayTreasure',
  qqwallet: 'startQQ',
  jdwallet: 'startJD',
  bdwallet: 'startBD',
  other: '',
  onecodepay: '',
  unionpay: undefined,
} as const;

const isWallet = (code = ''): code is keyof typeof wallets => Object.hasOwn(wallets, code);

/** What the payer's account with a wallet is called, unless the site has words of its own. */
export function handleTitle(text: string | undefined, { bankCode }: DepositMethod): string | undefined {
  return text || (isWallet(bankCode) ? label(`${bankCode}Account`) : undefined);
}

export function handlePlaceholder(text: string | undefined, { bankCode }: DepositMethod): string | undefined {
  return text || (isWallet(bankCode) ? label(`${bankCode}AccountPlac`) : undefined);
}

/** The words that start a wallet's app; nothing where there is no app to start. */
export function handleQrCode({ bankCode }: DepositMethod): string | undefined {
  const start = isWallet(bankCode) ? wallets[bankCode] : undefined;
  return start && label(start);
}

/** A field of a payer's form that the app itself knows, for sites that name none. */
export interface DepositFormField {
  type:
    | 'companyMethod'
    | 'depositName'
    | 'counterMethod'
    | 'counterAddress'
    | 'alipayRealNameString'
    | 'normalText'
    | 'order'
    | 'postscriptFlag';
  label: string | undefined;
  placeholder: string | undefined;
  value: string | { label: string; value: string }[];
  maxLength?: number;
}

const field = (
  type: DepositFormField['type'],
  title: PlainLabel,
  placeholder: PlainLabel,
): DepositFormField => ({ type, label: label(title), placeholder: label(placeholder), value: '' });

export function dealFormList(
  code: string,
  method: DepositMethod,
  { counterRechargeTypes = [] }: DepositMethodList,
  companyMethod?: { name: string },
  onPostscript?: () => void,
): DepositFormField[] {
  const payer = field('depositName', 'depositName', 'depositNamePlac');
  const fields: DepositFormField[] = [];
  if (code === 'company') {
    const kind = field('companyMethod', 'companyMethod', 'companyMethodPlac');
    fields.push({ ...kind, placeholder: companyMethod?.name }, payer);
  } else if (code === 'counter') {
    const ways = counterRechargeTypes.map((way) => ({ label: way.name, value: way.code }));
    const kind = field('counterMethod', 'companyMethod', 'companyMethodPlac');
    fields.push({ ...kind, value: ways }, payer, field('counterAddress', 'counterAddress', 'counterAddress'));
  } else {
    if (method.bankCode === 'alipay') {
      fields.push(field('alipayRealNameString', 'alipayRealName', 'alipayRealNamePlac'));
    }
    fields.push({
      type: 'normalText',
      label: handleTitle(method.accountInformation, method),
      placeholder: handlePlaceholder(method.accountPrompt, method),
      value: '',
    });
    if (method.inputOrderPhone) {
      fields.push({ ...field('order', 'fiveAfterOrder', 'fiveAfterOrderPlac'), maxLength: 5 });
    }
  }
  if (method.postscriptFlag) {
    fields.push(field('postscriptFlag', 'postscriptFlag', 'postscriptFlagPlac'));
    onPostscript?.();
  }
  return fields;
}

/** The site's pattern, never run as code. One that can't be read leaves the judging to the site. */
function patternOf(rule: string | undefined): RegExp | undefined {
  try {
    return rule ? new RegExp(rule) : undefined;
  } catch {
    return undefined;
  }
}

export type PayerForm = Partial<Record<PayerFieldName, string>>;

/** Whether a payer's form can be sent. The first field that can't is told to the member. */
export function validateForm(form: PayerForm, formList: readonly DepositField[], code?: string): boolean {
  const checks = formList.flatMap((asked): Check<PayerForm>[] => {
    const { formInputName, required, fieldNameRule, tipsContent, rulePrompt, tips = '' } = asked;
    const isSaveType = formInputName === 'result.payerSaveType';
    const pattern = isSaveType ? undefined : patternOf(fieldNameRule);
    const value = (values: PayerForm) => values[formInputName] ?? '';
    return [
      {
        when: () => required || (isSaveType && code === 'counter'),
        fails: (values) => !value(values),
        message: tipsContent || tips,
      },
      {
        when: value,
        fails: (values) => pattern?.test(value(values)) === false,
        message: rulePrompt || tips,
      },
    ];
  });
  return passes(checks, form);
}
