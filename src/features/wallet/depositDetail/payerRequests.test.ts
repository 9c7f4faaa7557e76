/*
 * Checks the requests built from a hand-paid deposit, and which payer fields are fixed or open.
 * Each case changes a few parts of a common payment and names the fields it expects. The main rule
 * is that the quote and the deposit carry the same amount, since the member agrees to the one and
 * is charged by the other.
 */
import { type DepositState, depositReducer } from '@/store/slices/depositReducer';
import { openFields, payerFields } from './payerFields';
import { depositRequest, type HandPayment, quoteRequest } from './payerRequests';

/**
 * An action the reducer doesn't know yields its initial state, a full one to build on.
 */
const blank = depositReducer(undefined, { type: '' });
/**
 * `rest` is spread last, so a case can replace the method given here.
 */
const state = (channel: DepositState['depositChannelItem'], rest: Partial<DepositState> = {}) => ({
  ...blank,
  depositMethodItem: { searchId: 's1', depositWay: 'way', rechargeType: 'kind' },
  depositChannelItem: channel,
  ...rest,
});
const coins = state({ code: 'digiccy', channelAccountType: '3' });
const company = state({ code: 'company', channelAccountType: '1' });

/**
 * A plain transfer of 100.00 unless `part` says otherwise.
 */
const payment = (part: Partial<HandPayment>): HandPayment => ({
  deposit: company,
  walletType: 'gameWallet',
  amount: '100.00',
  digiccyBalance: '0.00',
  form: {},
  ...part,
});
/**
 * At this rate 100.00 makes 1000 diamonds.
 */
const live = { walletType: 'liveWallet', diamondRate: 10 } as const;

// `result.rechargeType` has three sources: the method's `rechargeType` for a transfer, its
// `depositWay` for a wallet, and the payer's own choice at a counter. For coins the amount is the
// balance in money, and the coins go in `result.bitAmount`. Texts are read as numbers, so '0500'
// gives 500.00, while 8.875 rounds to 8.88 and, times 10, to 89 diamonds.
test.each<[string, Partial<HandPayment>, object]>([
  ['a transfer', {}, { 'result.rechargeAmount': '100.00', 'result.rechargeType': 'kind', account: 's1' }],
  [
    'cash at a counter',
    { deposit: state({ code: 'counter' }), form: { 'result.payerSaveType': 'atm' } },
    { 'result.rechargeType': 'atm', 'result.payerSaveType': 'atm' },
  ],
  ['a wallet', { deposit: state({ code: 'alipay' }) }, { 'result.rechargeType': 'way' }],
  ['a transfer for diamonds', live, { 'result.rechargeAmount': '100.00', 'result.diamondValue': '1000' }],
  [
    'coins',
    { deposit: coins, amount: '0.07', digiccyBalance: '0.50', form: { 'result.txid': 'abc' } },
    { 'result.rechargeAmount': '0.50', 'result.bitAmount': '0.07', 'result.bankOrder': 'abc' },
  ],
  ['coins in dong', { deposit: coins, digiccyBalance: '0500' }, { 'result.rechargeAmount': '500.00' }],
  [
    'coins for diamonds',
    { ...live, deposit: coins, digiccyBalance: 8.875 },
    { 'result.rechargeAmount': '8.88', 'result.diamondValue': '89' },
  ],
])('sends the same sum in both steps for %s', (_, part, fields) => {
  const placed = depositRequest(payment(part));
  // Compares the named fields only; others may be there too.
  expect(placed).toMatchObject(fields);
  expect(quoteRequest(payment(part))['result.rechargeAmount']).toBe(placed['result.rechargeAmount']);
});

test('takes what the site knows of the payer, and judges only what the member can change', () => {
  const asked = [
    'result.payerName',
    'result.playerBank',
    'result.playerOpenAccountName',
    'result.postscript',
  ] as const;
  // Two of the four fields are known: the payer's name and the branch.
  const known = { 'result.payerName': '林*', 'result.playerOpenAccountName': '支行' };
  const chosen = state(
    { code: 'company', channelAccountType: '1' },
    {
      depositMethodData: { forceBankcard: true, payerBankcard: known },
      depositMethodItem: { depositFieldJsons: asked.map((formInputName) => ({ formInputName })) },
    },
  );
  // Only the name is fixed. The branch is known as well but may be out of date.
  expect(payerFields(chosen).map(({ fixed }) => fixed)).toEqual(['林*', undefined, undefined, undefined]);
  // All but the name are left to the member, in the site's order.
  expect(openFields(chosen).map(({ formInputName }) => formInputName)).toEqual(asked.slice(1));
});
