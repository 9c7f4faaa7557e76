/*
 * Holds the ways to pay in as plain data: a channel groups methods, and a method either carries
 * the account that the payer transfers to or is paid on a page of its own. Two small builders fill
 * in what online banks and wallets have in common, while the other methods are written out in
 * full. What a payer is asked for is settled per channel, by field names that payerFields.ts
 * defines. The lists at the end stand apart from the channels.
 */
import type { Texts } from '../currencies.ts';
import type { PayerField } from './payerFields.ts';

/** Where a payer sends the money. Nothing sent to any of these arrives anywhere. */
interface ReceivingAccount {
  code: string;
  /**
   * Text, because it takes card numbers, wallet accounts and coin addresses alike. As a number it
   * would lose leading zeros and could not hold letters at all.
   */
  account: string;
  holder: string;
  branch?: string;
  /** A picture for the payer's camera. */
  qr?: true;
  protocol?: string;
  /** A coin's address that shows before an amount is named. */
  isOpen?: true;
}

export interface MethodSpec {
  /**
   * Unique across all channels, not just within one. The digits before the last two are the
   * channel's place in the list, so 703 is the third method of the seventh channel and 1001 the
   * first of the tenth.
   */
  id: number;
  name: Texts;
  /** The bank, wallet or coin, where the name says more than that. */
  of?: Texts;
  /** Coins have theirs in capitals. */
  bankCode: string;
  /** Below pictures/deposit. */
  picture: string;
  /** In yuan, or in coins where the member names a number of them. */
  limits?: [least: number, most: number];
  /**
   * Sums to pick from, in the same unit as `limits`. Each lies within its method's limits where
   * there are any, but nothing here checks that, so change both together: with a least of 100,
   * method 303 could no longer offer its 50.
   */
  quick?: number[];
  /** Paid on a page of its own instead of by a transfer. */
  byLink?: true;
  randomAmount?: true;
  onlyQuick?: true;
  needsCode?: true;
  recommend?: true;
  /** In thousandths: more than 0 is given back, less is charged. */
  fee?: number;
  /**
   * Words for the member, kept in step with `fee` by hand: a fee of 5 goes with 0.5% back, one of
   * -10 with a charge of 1%.
   */
  remark?: Texts;
  /**
   * Present on each method that lacks `byLink` and absent where `byLink` is set. A new method
   * needs one or the other, or it names no place for the money to go.
   */
  to?: ReceivingAccount;
}

export interface ChannelSpec {
  /**
   * Not to be mixed up with a method's `bankCode`: `alipay` is the code of a channel, but also the
   * bank code of 301 in the scan channel and of 401. A method is told apart by its id.
   */
  code: string;
  name: Texts;
  picture: string;
  kind: 'bank' | 'wallet' | 'coin' | 'ownCoin' | 'agents' | 'fast';
  /** Deposits here come with offers. */
  discount?: true;
  recommend?: true;
  /**
   * Keys of the field table, in the order in which `payerFields` hands them to the app. Channels
   * whose methods are all paid by link leave this out, as there is no transfer to describe.
   */
  fields?: PayerField[];
  process?: Texts;
  /**
   * Empty for fast recharge and for the agents, so code that takes a channel's first method must
   * allow for there being none.
   */
  methods: MethodSpec[];
}

/**
 * One array shared by many methods, not copied for each: changing it in place would change the
 * quick sums of them all. Method 301 spreads it into a new list, which gives 50, 100, 300, 500,
 * 1000, 3000, 5000.
 */
const SUMS = [100, 300, 500, 1000, 3000, 5000];

/**
 * The bank code doubles as the picture's name, so a new bank needs a picture called the same. No
 * limits are set, and no receiving account either, because these are paid by link.
 */
const bank = (id: number, bankCode: string, chinese: string, english: string): MethodSpec => ({
  id,
  name: [chinese, english],
  bankCode,
  picture: bankCode,
  byLink: true,
  quick: SUMS,
});

/**
 * `rest` is spread last and so wins over the defaults. It replaces whole values and merges
 * nothing: passing `to` would drop the generated account altogether. Method 401 comes out as
 * `Alipay transfer` with the account code WH-401 and limits of 50 to 20,000, and gains
 * `randomAmount` from `rest`.
 */
const wallet = (id: number, code: string, name: Texts, rest: Partial<MethodSpec> = {}): MethodSpec => ({
  id,
  name: [`${name[0]}转账`, `${name[1]} transfer`],
  of: name,
  bankCode: code,
  picture: code,
  limits: [50, 20_000],
  quick: SUMS,
  to: { code: `WH-${id}`, account: `pay${id}@whalisle.example`, holder: '鲸屿科技', qr: true },
  ...rest,
});

/** Every way to pay in. A sum in yuan is worth as much in the site's currency. */
export const channels: ChannelSpec[] = [
  {
    code: 'online',
    name: ['网银支付', 'Online banking'],
    picture: 'online',
    kind: 'bank',
    discount: true,
    methods: [
      bank(101, 'whale_bank', '鲸湾银行', 'Whale Bay Bank'),
      bank(102, 'harbour_bank', '海港商业银行', 'Harbour Commercial Bank'),
      bank(103, 'islands_bank', '群岛银行', 'Bank of the Islands'),
      bank(104, 'lighthouse_bank', '灯塔储蓄银行', 'Lighthouse Savings'),
      bank(105, 'tide_bank', '潮汐银行', 'Tide Bank'),
      bank(106, 'coral_bank', '珊瑚信用社', 'Coral Credit Union'),
    ],
  },
  {
    code: 'company',
    name: ['公司入款', 'Company transfer'],
    picture: 'company',
    kind: 'bank',
    discount: true,
    recommend: true,
    fields: ['transfer', 'payerName', 'payerBank', 'payerCard', 'payerBranch', 'postscript'],
    process: ['转账后 1-3 分钟到账', 'Arrives within three minutes'],
    methods: [
      {
        id: 201,
        name: ['鲸湾银行转账', 'Transfer to Whale Bay Bank'],
        of: ['鲸湾银行', 'Whale Bay Bank'],
        bankCode: 'whale_bank',
        picture: 'whale_bank',
        quick: SUMS,
        fee: 5,
        recommend: true,
        remark: ['银行转账返还 0.5% 手续费', 'Get 0.5% back'],
        to: { code: 'WB-01', account: '6222020000001088', holder: '鲸屿科技', branch: '鲸湾支行' },
      },
      {
        id: 202,
        name: ['潮汐银行转账', 'Transfer to Tide Bank'],
        of: ['潮汐银行', 'Tide Bank'],
        bankCode: 'tide_bank',
        picture: 'tide_bank',
        quick: SUMS,
        randomAmount: true,
        to: { code: 'TB-02', account: '6230000000002088', holder: '鲸屿科技', branch: '' },
      },
    ],
  },
  {
    code: 'scan',
    name: ['扫码支付', 'Scan to pay'],
    picture: 'scan',
    kind: 'wallet',
    methods: [
      {
        id: 301,
        name: ['支付宝扫码', 'Alipay code'],
        bankCode: 'alipay',
        picture: 'alipay',
        limits: [50, 5000],
        quick: [50, ...SUMS],
        byLink: true,
        randomAmount: true,
      },
      {
        id: 302,
        name: ['微信扫码', 'WeChat code'],
        bankCode: 'wechatpay',
        picture: 'wechatpay',
        limits: [50, 5000],
        quick: [50, 100, 200, 500],
        byLink: true,
        fee: -10,
        remark: ['第三方收取 1% 手续费', 'The provider charges 1%'],
      },
      {
        id: 303,
        name: ['付款码支付', 'Payment code'],
        bankCode: 'unionpay',
        picture: 'unionpay',
        limits: [50, 2000],
        quick: [50, 100, 200, 500],
        byLink: true,
        needsCode: true,
      },
    ],
  },
  {
    code: 'alipay',
    name: ['支付宝', 'Alipay'],
    picture: 'alipay',
    kind: 'wallet',
    fields: ['walletName', 'walletAccount', 'orderDigits'],
    process: ['保存二维码，用支付宝扫码付款', 'Save the code and pay it in the app'],
    methods: [wallet(401, 'alipay', ['支付宝', 'Alipay'], { randomAmount: true })],
  },
  {
    code: 'wechatpay',
    name: ['微信支付', 'WeChat Pay'],
    picture: 'wechatpay',
    kind: 'wallet',
    fields: ['walletAccount', 'nickname'],
    process: ['保存二维码，用微信扫码付款', 'Save the code and pay it in the app'],
    methods: [wallet(501, 'wechatpay', ['微信', 'WeChat'], { onlyQuick: true, quick: SUMS })],
  },
  {
    code: 'ewallet',
    name: ['电子钱包', 'E-wallets'],
    picture: 'ewallet',
    kind: 'wallet',
    fields: ['walletAccount', 'postscript'],
    methods: [
      wallet(601, 'qqwallet', ['QQ钱包', 'QQ wallet']),
      wallet(602, 'jdwallet', ['京东钱包', 'JD wallet']),
      wallet(603, 'bdwallet', ['百度钱包', 'Baidu wallet']),
      wallet(604, 'onecodepay', ['一码付', 'One code'], { recommend: true }),
      wallet(605, 'other', ['其他钱包', 'Another wallet']),
    ],
  },
  {
    code: 'digiccy',
    name: ['数字货币', 'Crypto'],
    picture: 'digiccy',
    kind: 'coin',
    discount: true,
    recommend: true,
    fields: ['txid'],
    methods: [
      {
        id: 701,
        name: ['USDT-TRC20', 'USDT-TRC20'],
        of: ['USDT', 'USDT'],
        bankCode: 'USDT',
        picture: 'USDT',
        limits: [10, 20_000],
        quick: [10, 50, 100, 500, 1000, 5000],
        recommend: true,
        remark: ['请核对协议，转错链无法找回', 'Coins sent over another chain are lost'],
        to: {
          code: 'U-TRC',
          account: 'TSandboxDemoAddressDoNotPay1111111',
          holder: '',
          protocol: 'TRC20',
          qr: true,
        },
      },
      {
        id: 702,
        name: ['USDT-ERC20', 'USDT-ERC20'],
        of: ['USDT', 'USDT'],
        bankCode: 'USDT',
        picture: 'USDT',
        limits: [50, 20_000],
        quick: [50, 100, 500, 1000],
        to: {
          code: 'U-ERC',
          account: '0x00000000000000000000000000000000005a4db0',
          holder: '',
          protocol: 'ERC20',
          qr: true,
          isOpen: true,
        },
      },
      {
        id: 703,
        name: ['USDT 快捷支付', 'USDT express'],
        of: ['USDT', 'USDT'],
        bankCode: 'USDT',
        picture: 'USDT',
        limits: [100, 50_000],
        quick: SUMS,
        byLink: true,
      },
      {
        id: 704,
        name: ['比特币', 'Bitcoin'],
        bankCode: 'BTC',
        picture: 'BTC',
        limits: [0.001, 2],
        quick: [0.001, 0.005, 0.01, 0.05],
        to: { code: 'B-01', account: '1SandboxDemoAddressDoNotPay1111111', holder: '', qr: true },
      },
      {
        id: 705,
        name: ['以太坊', 'Ether'],
        bankCode: 'ETH',
        picture: 'ETH',
        limits: [0.01, 50],
        quick: [0.01, 0.05, 0.1, 1],
        to: {
          code: 'E-01',
          account: '0x00000000000000000000000000000000005a4db1',
          holder: '',
          protocol: 'ERC20',
          qr: true,
        },
      },
    ],
  },
  {
    code: 'ownCoin',
    name: ['平台币', 'Site coins'],
    picture: 'ownCoin',
    kind: 'ownCoin',
    methods: [
      {
        id: 801,
        name: ['Velqa币', 'Velqa coins'],
        bankCode: 'VELQA',
        picture: 'ownCoin',
        limits: [10, 50_000],
        quick: SUMS,
        byLink: true,
      },
    ],
  },
  {
    code: 'counter',
    name: ['柜台存款', 'At the counter'],
    picture: 'counter',
    kind: 'bank',
    fields: ['saveType', 'payerName', 'saveTime', 'saveAddress'],
    methods: [
      {
        id: 901,
        name: ['海港银行柜台', 'Harbour Bank counter'],
        of: ['海港商业银行', 'Harbour Commercial Bank'],
        bankCode: 'harbour_bank',
        picture: 'harbour_bank',
        limits: [500, 100_000],
        quick: [500, 1000, 5000, 10_000],
        to: { code: 'HB-03', account: '6217000000003088', holder: '鲸屿科技', branch: '海港中心支行' },
      },
    ],
  },
  {
    code: 'colcashy',
    name: ['现金网点', 'Cash point'],
    picture: 'colcashy',
    kind: 'wallet',
    methods: [
      {
        id: 1001,
        name: ['网点现金付款', 'Pay cash nearby'],
        bankCode: 'colcashy',
        picture: 'colcashy',
        limits: [100, 5000],
        quick: [100, 200, 500, 1000],
        byLink: true,
      },
    ],
  },
  { code: 'isFastRecharge', name: ['极速充值', 'Fast recharge'], picture: 'fast', kind: 'fast', methods: [] },
  { code: 'agentCredit', name: ['VIP代理', 'VIP agents'], picture: 'agent', kind: 'agents', methods: [] },
];

/**
 * The ids are text here, unlike the numbers that methods have.
 */
export const agents: { id: string; name: Texts; account: string }[] = [
  { id: '31', name: ['小渔 · 金牌代理', 'Xiaoyu'], account: 'whalisle_xiaoyu' },
  { id: '32', name: ['阿舟 · 全天在线', 'Azhou'], account: 'whalisle_azhou' },
  { id: '33', name: ['珊珊 · 大额专享', 'Shanshan'], account: 'whalisle_shanshan' },
];

/** How money is handed in at a counter. */
export const counterWays: { code: string; name: Texts }[] = [
  { code: 'bank_counter', name: ['柜台现金存款', 'Cash at the counter'] },
  { code: 'cash_machine', name: ['ATM 现金存款', 'Cash machine'] },
  { code: 'transfer', name: ['ATM 转账', 'Transfer at a machine'] },
];

/** What may go wrong on a payment page. */
export const questions: { key: string; reason: Texts }[] = [
  { key: '1', reason: ['支付页面打不开', 'The page does not open'] },
  { key: '2', reason: ['提示金额不符', 'The amount is refused'] },
  { key: '3', reason: ['二维码已过期', 'The code is too old'] },
  { key: '4', reason: ['不想支付了', 'I have changed my mind'] },
];
