/*
 * Checks what the payer's form is built on: account rows, the judging of fields, the fields that
 * the app knows itself, wallet names, and the worth of coins as it is written and read back. The
 * real zh-CN texts are loaded, so a changed translation can break a case here. Only the currency
 * check is mocked for the whole run; the toast is spied on in the one test that needs it.
 */
import type { DepositField, DepositMethod } from '@/api/deposit';
import { isINR } from '@/common/tools/currencyCheck';
import { loadLanguage, startTranslations } from '@/core/i18n/i18n';
import { AppToast } from '@/core/overlay/AppToast';
import { readWorth, writeWorth } from './coinWorth';
import { dealAccountInfo, dealFormList, handleQrCode, handleTitle, validateForm } from './depositDetailTools';

jest.mock('@/common/tools/currencyCheck');

// The tested functions look up their words when called, so the language has to be there before the
// first case runs.
beforeAll(async () => {
  await startTranslations('zh-CN');
  await loadLanguage('zh-CN');
});
// Forgets calls but not return values. The toast spy is not restored between rows, so without this
// the messages of one row would count in the next.
beforeEach(() => jest.clearAllMocks());

/**
 * Filled in for banks and coins at once, so each case shows which parts are left out. It has no
 * upi: that alone keeps the IFSC row away in the case with one code.
 */
const account: DepositMethod = {
  code: 'A-1',
  account: '622',
  fullName: '林',
  openAcountName: '支行',
  bankCode: 'USDT',
  digiccyProtocol: 'TRC20',
  ifsc: 'I1',
};
const both = { ...account, upi: 'U1' };
// Each row holds the arguments, the lines expected and whether the currency is Indian. The '3' in
// fourth place is what chooses the coin rows, not the code 'digiccy'.
test.each<[string, Parameters<typeof dealAccountInfo>, string[], boolean?]>([
  ['a bank', ['company', account], ['账号 622', '银行户名 林', '开户行 支行']],
  ['a bank without a branch', ['counter', { ...account, openAcountName: '' }], ['账号 622', '银行户名 林']],
  ['a hidden wallet', ['alipay', account, true], ['账号代号 A-1', '姓名 林']],
  ['an Indian account', ['upi', both], ['账号 622', '姓名 林', 'IFSC I1', 'UPI U1'], true],
  ['an Indian account with one code', ['upi', account], ['账号 622', '姓名 林'], true],
  ['coins', ['digiccy', account, false, '3'], ['存款地址 622', '存款币种 USDT', '存款协议 TRC20']],
  ['hidden coins', ['digiccy', account, true, '3'], ['账号代号 A-1', '存款币种 USDT', '存款协议 TRC20']],
])('says where money for %s goes', (_, given, rows, isIndian = false) => {
  // Set for every row, as clearing the mocks would let the last row's answer live on.
  jest.mocked(isINR).mockReturnValue(isIndian);
  expect(dealAccountInfo(...given).map(({ label, value }) => `${label} ${value}`)).toEqual(rows);
});

/**
 * The messages all differ, so the toast tells which rule spoke: 'missing' for an empty field,
 * 'wrong' for the pattern, 'tip' where the first is blank.
 */
const field = (part: Partial<DepositField>): DepositField => ({
  formInputName: 'result.payerName',
  tipsContent: 'missing',
  rulePrompt: 'wrong',
  tips: 'tip',
  ...part,
});
/**
 * Not marked as required: the code 'counter' alone makes it so.
 */
const saveType = field({ formInputName: 'result.payerSaveType', fieldNameRule: '^x$' });
const five = { fieldNameRule: '^\\d{5}$' };
// No message means that the form passes. Patterns are taken as written: '123456' fails because of
// the anchors in the rule, while 'a1' passes an unanchored digit. '(' can't be compiled, so
// nothing is matched against it.
test.each<[string, Partial<DepositField>[], string, string | undefined]>([
  ['is empty and required', [{ required: true }], '', 'missing'],
  ['is empty, required and has one message', [{ required: true, tipsContent: '' }], '', 'tip'],
  ['is empty and has a pattern', [five], '', undefined],
  ['has too many digits', [five], '123456', 'wrong'],
  ['has as many as asked', [five], '12345', undefined],
  ['matches somewhere', [{ fieldNameRule: '\\d' }], 'a1', undefined],
  ['has an unreadable pattern', [{ fieldNameRule: '(' }], 'a', undefined],
  ['is followed by another fault', [{ ...five, rulePrompt: 'first' }, { ...five }], 'a', 'first'],
  ['is the way of a counter deposit', [saveType], '', 'missing'],
])('judges a field that %s', (_, fields, value, message) => {
  const said = jest.spyOn(AppToast, 'error').mockReturnValue(undefined);
  expect(validateForm({ 'result.payerName': value }, fields.map(field), 'counter')).toBe(!message);
  // Two faulty fields still give one message, that of the first.
  expect(said.mock.calls.map(([text]) => text)).toEqual(message ? [message] : []);
});

test('matches no pattern with the chosen way of a counter deposit', () => {
  // 'cash' doesn't match ^x$, yet it passes, since the pattern of this field is skipped.
  expect(validateForm({ 'result.payerSaveType': 'cash' }, [saveType], 'counter')).toBe(true);
});

// The postscript comes last whatever the code is, while the order number is asked for only outside
// company and counter.
test.each<[string, DepositMethod, string[]]>([
  ['company', {}, ['companyMethod', 'depositName']],
  ['counter', { postscriptFlag: true }, ['counterMethod', 'depositName', 'counterAddress', 'postscriptFlag']],
  ['alipay', { bankCode: 'alipay' }, ['alipayRealNameString', 'normalText']],
  ['ewallet', { bankCode: 'qqwallet', inputOrderPhone: true }, ['normalText', 'order']],
])('knows the fields of %s', (code, method, types) => {
  const ways = { counterRechargeTypes: [{ name: 'ATM', code: 'atm' }] };
  expect(dealFormList(code, method, ways).map(({ type }) => type)).toEqual(types);
});

test('names accounts and apps by the wallet, unless the site does', () => {
  // 'toString' is inherited by every object; it stands here to show that only the table's own keys
  // count as wallets.
  const names = ['wechatpay', 'other', 'unionpay', 'toString'].map((bankCode) => [
    handleTitle('', { bankCode }),
    handleQrCode({ bankCode }),
  ]);
  expect(names).toEqual([
    ['您的微信账号', '启动微信支付'],
    ['您的其他账号', ''],
    ['您的账号', undefined],
    [undefined, undefined],
  ]);
  expect(handleTitle('VIP', { bankCode: 'alipay' })).toBe('VIP');
});

// 1234.6 dong is 1.2346 thousand, rounded to 1.235 and written "1235". Ties go to the even digit:
// 12.355 becomes 12.36, but 12.345 becomes 12.34.
test.each([
  [500, 'VND', '0500', '500'],
  [1234.6, 'VND', '1235', '1235'],
  [0.5, 'CNY', '0.50', '0.50'],
  [12.355, 'CNY', '12.36', '12.36'],
  [12.345, 'USD', '12.34', '12.34'],
])('hands on that coins are worth %s %s', (worth, currency, written, read) => {
  expect(writeWorth(worth, currency)).toBe(written);
  expect(readWorth(written)).toBe(read);
});
