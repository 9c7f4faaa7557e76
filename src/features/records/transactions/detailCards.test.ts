/*
 * Checks which labels and values detailCards yields for several types of record, in the Chinese
 * words that a member reads. Each case names just the fields it is about; linesOf completes the
 * record, flattens the cards and drops the shared lines. An expected list therefore shows what is
 * particular to the type, in display order.
 */
import { loadLanguage, setLanguage } from '@/core/i18n/i18n';
import { detailCards, type FundRecordDetail } from './detailCards';

// The expected lines are Chinese, so the texts must be loaded and chosen before a case runs.
beforeAll(async () => {
  await loadLanguage('zh-CN');
  setLanguage('zh-CN');
});

/** The lines of all cards but those that every record begins and ends with. */
function linesOf(type: string, detail: Partial<FundRecordDetail>) {
  const moneyModalData = { createTime: '', transactionType: type, transactionWayName: '鲸湾', ...detail };
  // The same rule as on the page. A case without a fee gives the text 'undefined', which holds no
  // minus.
  const isPositive = String(detail.poundage).includes('-');
  const cards = detailCards({ moneyModalData, isPositive, transactionModalType: type });
  // The last entry is the channel's name, which is a label on most cards. A withdrawal in coins
  // has it as the value beside the coin, so that line stays.
  const common = ['交易号', '创建时间', '描述', '状态', '鲸湾'];
  return cards
    .flat()
    .filter(({ label }) => !common.includes(label))
    .map(({ label, value }) => `${label} ${value}`);
}
const coins = { transactionWay: 'bitcoin_fast', bankCode: 'BTC', bitAmount: '0.5' };

// In the diamond case 1,234,567.5 times 10 makes 12,345,675, which comes out only if both commas
// are removed first.
it.each<[string, string, Partial<FundRecordDetail>, string[]]>([
  [
    'a deposit with a charged fee',
    'deposit',
    { rechargeAmount: 100, poundage: '-1', rechargeTotalAmount: 99 },
    ['存款金额 100.00', '手续费 -1.00', '到账金额 99.00'],
  ],
  [
    'a deposit into the live-stream wallet',
    'deposit',
    { diamondValue: 1000, rechargeAmount: 100, rechargeTotalAmount: 100, poundage: 0 },
    ['存款金额 100.00', '到账钻石 1000(钻石)'],
  ],
  [
    'coins whose rate has more than one comma, as diamonds',
    'deposit',
    {
      ...coins,
      account: '1abc',
      digiccyProtocol: '',
      bankOrder: '',
      digiccyExchangeRate: '1,234,567.5',
      diamondRate: 10,
      diamondValue: 500,
    },
    [
      '存款币种 BTC',
      '存款地址 1abc',
      '存入数量 0.5',
      '资金汇率 1.00 BTC = 12,345,675(钻石)',
      '到账钻石 500(钻石)',
    ],
  ],
  [
    'a withdrawal of which nothing was taken',
    'withdrawals',
    { realName: '林', withdrawMoney: 100, poundage: 0, administrativeFee: '0.00', rechargeTotalAmount: 100 },
    ['姓名: 林', '取款金额: 100.00', '返手续费 0.00', '行政费用:  --', '扣除优惠  --', '实际到帐 100.00'],
  ],
  [
    'a withdrawal in coins',
    'withdrawals',
    {
      ...coins,
      withdrawMoney: 100,
      poundage: '-1',
      digiccyExchangeRate: '1,234,567.5',
      rechargeTotalAmount: 99,
    },
    [
      'BTC 鲸湾',
      '取款金额 100.00',
      '手续费 -1.00',
      '行政费用  --',
      '扣除优惠  --',
      '最终取款金额 99.00',
      '取款币种 BTC',
      '资金汇率 1.00 BTC = ￥1,234,567.5',
      '到账BTC 0.5',
    ],
  ],
  [
    'a withdrawal in coins whose rate is not known yet',
    'withdrawals',
    { ...coins, withdrawMoney: 100, poundage: 0, digiccyExchangeRate: null as never },
    [
      'BTC 鲸湾',
      '取款金额 100.00',
      '返手续费 0.00',
      '行政费用  --',
      '扣除优惠  --',
      '最终取款金额 ---',
      '取款币种 BTC',
      '资金汇率  --',
      '到账BTC 0.5',
    ],
  ],
  ['a rebate', 'backwater', { deductFavorable: 7, transactionMoney: 1 }, ['金额 7.00']],
  ['an offer', 'favorable', { deductFavorable: 7, transactionMoney: 1 }, ['金额 1.00']],
  ['a type that is new at the server', 'lottery', { transactionMoney: 1 }, []],
])('tells of %s', (_, type, detail, lines) => {
  // Two spaces before the dashes are right: one joins label and value, the other belongs to ' --'.
  expect(linesOf(type, detail)).toEqual(lines);
});
