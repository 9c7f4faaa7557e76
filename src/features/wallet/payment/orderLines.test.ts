/*
 * Checks the lines of a money deposit and of a coin deposit as the member reads them in Chinese.
 * Cards are flattened into "title value" texts, so wording and order are checked, but not which
 * card a line is in, nor marks such as canCopy.
 */
import { loadLanguage, startTranslations } from '@/core/i18n/i18n';
import { coinLines, moneyLines, type OrderLines } from './orderLines';

beforeAll(async () => {
  await startTranslations('zh-CN');
  await loadLanguage('zh-CN');
});

/**
 * A false line turns into an empty list, which flatMap drops.
 */
const read = (cards: OrderLines[]) => cards.flat().flatMap((line) => line || []);
const texts = (cards: OrderLines[]) => read(cards).map(({ title, value }) => `${title} ${value}`);

const usdt = {
  bankCode: 'USDT',
  customBankName: 'USDT',
  account: 'T1',
  digiccyProtocol: 'TRC20',
  digiccyExchangeRate: '7.18',
  depositFieldJsons: [{ formInputName: 'result.playerNickname', fieldName: '昵称' } as const],
};
const deposit = { method: usdt, money: '100.37', serviceCharge: 2, arrivalAmount: '102.37' };

// Each row changes part of the same deposit. With a fee of -5 and no arrival, the 100.37 paid
// stands in for what arrives. '1,250.00' checks that a fee with a thousands comma is still read as
// a number.
test.each<[string, Partial<Parameters<typeof moneyLines>[0]>, string[]]>([
  ['money', {}, ['金额: 100.37', '返手续费: 2.00', '到账金额: 102.37']],
  [
    'money with a fee and no word of what arrives',
    { serviceCharge: -5, arrivalAmount: undefined },
    ['金额: 100.37', '手续费: -5.00', '到账金额: 100.37'],
  ],
  [
    'money with a large fee given back',
    { serviceCharge: '1,250.00' },
    ['金额: 100.37', '返手续费: 1,250.00', '到账金额: 102.37'],
  ],
  ['diamonds', { diamonds: '5000' }, ['钻石 5,000', '存款金額 100.37', '到账钻石: 5,000']],
])('says what a deposit of %s comes to', (_, part, lines) => {
  expect(texts(moneyLines({ ...deposit, isCoin: false, ...part }))).toEqual(lines);
});

const coins = { ...deposit, methods: {}, coins: '100.5', diamondRate: 10, form: {} };
const sum = ['资金汇率: 1.00 USDT = 7.18', '返手续费: 2.00', '到账金额: 102.37'];
// In diamonds, a rate of 7.18 times 10 gives 71.8 for one coin, and the fee line goes. The
// nickname's title is the fieldName given by the method.
test.each<[string, Partial<Parameters<typeof coinLines>[0]>, string[]]>([
  ['an open address', {}, ['存款币种: USDT', '存款协议: TRC20', '存款地址: T1', '存入数量: 100.5', ...sum]],
  ['a hidden address', { methods: { hide: true } }, ['存款币种: USDT', '存入数量: 100.5', ...sum]],
  [
    'a payer’s own words, for diamonds',
    {
      methods: { hide: true },
      diamonds: '7216',
      form: { 'result.txid': 'x1', 'result.playerNickname': '小林' },
    },
    [
      '存款币种: USDT',
      '存入数量: 100.5',
      '资金汇率: 1.00 USDT = 71.8 钻石',
      'Txid: x1',
      '昵称: 小林',
      '到账钻石: 7,216',
    ],
  ],
])('says where coins go with %s', (_, part, lines) => {
  expect(texts(coinLines({ ...coins, ...part }))).toEqual(lines);
});
