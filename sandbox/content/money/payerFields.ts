/*
 * Defines what a payer can be asked about a deposit, turns a channel's list of field names into
 * the form that the app draws, and checks a filled form against the same list. The check runs on
 * the converted fields, so the form and its check share one set of rules and prompts, in the
 * payer's language.
 */
import type { DepositField, PayerFieldName } from '../../../src/api/deposit.ts';
import type { Texts } from '../currencies.ts';
import { say } from '../say.ts';

interface FieldSpec extends Pick<DepositField, 'id' | 'inputType' | 'type'> {
  /**
   * The name under which the answer comes back, which need not be unique: `payerName` and
   * `walletName` both use `result.payerName`. A channel should list only one of those two, since a
   * form with both would have two inputs for one value.
   */
  sentAs: PayerFieldName;
  name: Texts;
  /** Asks for it, and says so when it is missing. */
  tip: Texts;
  /**
   * A pattern kept as text because it also goes to the app. It needs its own ^ and $: without
   * them, `\d{5}` would accept six digits, as five of them match. Each field with a rule has a
   * `wrong` text too.
   */
  rule?: string;
  wrong?: Texts;
  optional?: true;
}

const FIELDS = {
  payerName: {
    id: 1,
    sentAs: 'result.payerName',
    name: ['存款人姓名', 'Your name'],
    tip: ['请输入转账账户的姓名', 'Enter the name that the money comes from'],
    rule: '^.{2,30}$',
    wrong: ['姓名为2-30个字符', 'Names have 2 to 30 characters'],
  },
  payerBank: {
    id: 2,
    sentAs: 'result.playerBank',
    name: ['转出银行', 'Your bank'],
    tip: ['请输入转出银行', 'Enter the bank that you pay from'],
  },
  payerCard: {
    id: 3,
    sentAs: 'result.playerBankcardNumber',
    name: ['转出卡号', 'Your card'],
    tip: ['请输入转出银行卡号', 'Enter the number of your card'],
    rule: '^[\\d*]{8,24}$',
    wrong: ['银行卡号为8-24位数字', 'Card numbers have 8 to 24 digits'],
  },
  payerBranch: {
    id: 4,
    sentAs: 'result.playerOpenAccountName',
    name: ['开户支行', 'Branch'],
    tip: ['选填，例如：鲸湾支行', 'If you know it'],
    optional: true,
  },
  saveType: {
    id: 5,
    sentAs: 'result.payerSaveType',
    inputType: 'select',
    name: ['存款方式', 'Deposit method'],
    tip: ['请选择存款方式', 'Choose how you pay in'],
  },
  saveTime: {
    id: 6,
    sentAs: 'result.payerTime',
    inputType: 'date',
    name: ['存款时间', 'Time'],
    tip: ['请选择存款时间', 'Choose when you pay in'],
  },
  saveAddress: {
    id: 14,
    sentAs: 'result.rechargeAddress',
    name: ['存款地点', 'Place'],
    tip: ['网点名称或地址', 'The branch, or its address'],
    optional: true,
  },
  transfer: {
    id: 7,
    sentAs: 'result.transferKind',
    type: 'companyMethod',
    name: ['转账方式', 'Kind'],
    tip: ['手机银行 / 网银转账', 'Transfer from your bank'],
    optional: true,
  },
  walletName: {
    id: 8,
    sentAs: 'result.payerName',
    name: ['钱包实名', 'Your name there'],
    tip: ['请输入钱包实名的最后两个字', 'Enter the name of the wallet'],
    rule: '^.{1,30}$',
    wrong: ['姓名不超过30个字符', 'At most 30 characters'],
  },
  walletAccount: {
    id: 9,
    sentAs: 'result.payerBankcard',
    name: ['付款账号', 'Your account'],
    tip: ['请输入付款账号', 'Enter the account that you pay from'],
    rule: '^[\\w.@+-]{4,60}$',
    wrong: ['账号为4-60位字母、数字或邮箱', '4 to 60 letters, digits or an e-mail address'],
  },
  nickname: {
    id: 10,
    sentAs: 'result.playerNickname',
    name: ['付款昵称', 'Your nickname'],
    tip: ['选填，方便快速到账', 'Helps to find your payment'],
    optional: true,
  },
  orderDigits: {
    id: 11,
    sentAs: 'result.bankOrder',
    name: ['订单号后五位', 'End of the order no.'],
    tip: ['请输入订单号后五位', 'Enter its last five digits'],
    rule: '^\\d{5}$',
    wrong: ['请输入5位数字', 'Exactly five digits'],
  },
  txid: {
    id: 22,
    sentAs: 'result.txid',
    name: ['交易哈希', 'TXID'],
    tip: ['选填，转账成功后的交易哈希', 'Once your wallet shows it'],
    rule: '^[0-9a-zA-Z]{8,80}$',
    wrong: ['交易哈希为8-80位字母或数字', '8 to 80 letters or digits'],
    optional: true,
  },
  postscript: {
    id: 30,
    sentAs: 'result.postscript',
    name: ['附言', 'Postscript'],
    tip: ['选填，写在转账附言里的内容', 'What you wrote with the transfer'],
    optional: true,
  },
} satisfies Record<string, FieldSpec>;

/**
 * Taken from the table's keys, so a misspelt field name in a channel fails the type check.
 */
export type PayerField = keyof typeof FIELDS;

/** The fields as the app gets them, in this order. */
export const payerFields = (names: PayerField[], locale?: string): DepositField[] =>
  names.map((key) => {
    // The `FieldSpec` type is needed here: the table keeps each entry's exact shape, and some have
    // no `rule` or `optional` to take out. What remains in `field` is `id`, `inputType` and
    // `type`, passed on unchanged.
    const { sentAs, name, tip, rule = '', wrong = ['', ''], optional, ...field }: FieldSpec = FIELDS[key];
    return {
      ...field,
      formInputName: sentAs,
      fieldName: say(locale, ...name),
      required: !optional,
      fieldNameRule: rule,
      rulePrompt: say(locale, ...wrong),
      tipsContent: say(locale, ...tip),
      tips: say(locale, ...tip),
    };
  });

/** What is wrong with what the payer filled in. */
export function faultIn(
  names: PayerField[],
  filled: Record<string, string | undefined>,
  locale?: string,
): string | undefined {
  // Stops at the first fault, in the order of `names`.
  for (const field of payerFields(names, locale)) {
    // Looked up by the sent name, such as `result.txid`, not by the key `txid`. Blanks alone count
    // as missing.
    const value = filled[field.formInputName]?.trim() ?? '';
    if (!value && field.required) return field.tipsContent;
    // An optional field may stay empty, but once filled it must fit: no TXID passes, while `abc`
    // fails for having fewer than 8 characters.
    if (value && field.fieldNameRule && !new RegExp(field.fieldNameRule).test(value)) return field.rulePrompt;
  }
  return undefined;
}
