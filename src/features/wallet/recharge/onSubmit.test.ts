import { loadLanguage, startTranslations } from '@/core/i18n/i18n';
import { type DepositState, depositReducer } from '@/store/slices/depositReducer';
import { type DepositTerms, termsOf, type WalletType } from './depositTerms';
import { onSubmit } from './onSubmit';
import type { DepositEntry } from './validateAmount';

beforeAll(async () => {
  await startTranslations('zh-CN');
  await loadLanguage('zh-CN');
});

const limits = { minAmount: 100, maxAmount: 5000 };
const blank = depositReducer(undefined, { type: '' });
const state = (part: Partial<DepositState>): DepositState => ({ ...blank, ...limits, ...part });
const method = (part: DepositState['depositMethodItem']) => ({ depositMethodItem: part });

const coinChannel = { channelAccountType: '3', independentDigiccyChannel: '' };
const byLink = method({ type: '2' });
const coins = {
  depositChannelItem: coinChannel,
  minAmount: 0.5,
  ...method({ type: '1', bankCode: 'usdt', digiccyExchangeRate: '7.1' }),
};
const ownCoins = {
  depositChannelItem: { ...coinChannel, independentDigiccyChannel: 'velqadrusk_digiccy' },
  ...byLink,
};
const inDiamonds = { ...byLink, depositMethodData: { diamondRate: 10 } };
const payer = { digiccyAmountScale: { USDT: 2 }, velqaBalance: '300.5' };

const submit = (
  part: Partial<DepositState>,
  entry: Partial<DepositEntry>,
  { walletType = 'gameWallet', currency = 'CNY' }: { walletType?: WalletType; currency?: string } = {},
) => {
  const terms: DepositTerms = termsOf(state(part), walletType, payer);
  const filled = {
    typedMoney: '',
    inputMoney: '',
    randomNum: '.37',
    selectBankName: '',
    authorizationCode: '',
    ...entry,
  };
  return onSubmit(filled, terms, currency, false);
};
const live = { walletType: 'liveWallet' } as const;

const outOfRange = '请输入100~5000';
const wrongForm = '请输入正确的金额格式';
test.each<[string, Parameters<typeof submit>, string]>([
  ['nothing', [byLink, {}], '存款金额不能为空'],
  ['0', [byLink, { inputMoney: '0' }], '存款金额不能为空'],
  ['0.00', [byLink, { inputMoney: '0.00' }], wrongForm],
  ['a fraction of money', [byLink, { inputMoney: '0.5' }], wrongForm],
  ['what could be two sums', [byLink, { typedMoney: '1500.000' }], wrongForm],
  ['too little', [byLink, { inputMoney: '99.99' }], outOfRange],
  ['too much', [byLink, { inputMoney: '5000.01' }], outOfRange],
  [
    'too little where most is no limit',
    [{ ...byLink, maxAmount: undefined }, { inputMoney: '9' }],
    '请输入≥100',
  ],
  [
    'too much where nothing is too little',
    [{ ...byLink, minAmount: undefined }, { inputMoney: '5001' }],
    '请输入≤5000',
  ],
  ['anything where the most is 0', [{ ...byLink, maxAmount: 0 }, { inputMoney: '100' }], '请输入100~0'],
  [
    'too much with the digits on top',
    [{ ...byLink, isRandomAmount: true }, { inputMoney: '5000' }],
    '充值金额需大于等于最低充值金额并小于等于最大充值金额，请重新输入',
  ],
  ['more decimals than the coin has', [coins, { inputMoney: '12.345' }], '存入数量的小数位数长度为2码'],
  ['more of the site’s coins than there are', [ownCoins, { inputMoney: '300.51' }], '余额不足'],
  ['a part of a diamond', [inDiamonds, { inputMoney: '1000.5' }, live], wrongForm],
  ['too few diamonds', [inDiamonds, { inputMoney: '999' }, live], '请输入1000~50000'],
  ['no bank', [{ isOnline: true }, { inputMoney: '100' }], '请选择银行'],
  [
    'a code with a letter',
    [method({ type: '2', accountType: '11' }), { inputMoney: '100', authorizationCode: '12345678901a' }],
    '请输入12-20个数字！',
  ],
])('goes nowhere with %s', (_, given, message) => {
  expect(submit(...given)).toEqual({ kind: 'fault', message });
});

test.each<[string, Parameters<typeof submit>, string]>([
  ['the least', [byLink, { inputMoney: '100' }], '100.00'],
  ['the most', [byLink, { inputMoney: '5000' }], '5000.00'],
  [
    'any sum where there are no limits',
    [{ ...byLink, minAmount: undefined, maxAmount: undefined }, { inputMoney: '7000' }],
    '7000.00',
  ],
  ['digits on top', [{ ...byLink, isRandomAmount: true }, { inputMoney: '100.5' }], '100.87'],
  ['the most diamonds', [{ ...inDiamonds, isRandomAmount: true }, { inputMoney: '50000' }, live], '5000.00'],
  ['online banking', [{ isOnline: true }, { inputMoney: '200', selectBankName: 'a' }], '200.00'],
])('asks for the offers for %s', (_, given, money) => {
  expect(submit(...given)).toEqual({ kind: 'quote', money });
});

test.each<[string, Parameters<typeof submit>, object]>([
  ['money', [{}, { inputMoney: '250' }], { amount: '250.00' }],
  ['coins', [coins, { inputMoney: '0.5' }], { amount: '0.5', digiccyBalance: '3.55' }],
  [
    'coins in dong',
    [coins, { inputMoney: '70.42' }, { currency: 'VND' }],
    { amount: '70.42', digiccyBalance: '0500' },
  ],
  ['coins for diamonds', [coins, { inputMoney: '1.25' }, live], { amount: '1.25', digiccyBalance: 8.875 }],
])('leads to the account for %s', (_, given, params) => {
  expect(submit(...given)).toMatchObject({ kind: 'detail', params });
});

test.each([
  [{ USDT: 0 }, 0],
  [{ USDT: null }, undefined],
  [null, undefined],
])('reads the decimals of a coin from %j', (digiccyAmountScale, scale) => {
  expect(termsOf(state(coins), 'gameWallet', { digiccyAmountScale }).coinScale).toBe(scale);
});
