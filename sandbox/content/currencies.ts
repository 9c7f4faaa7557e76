/*
 * Describes the currencies that the site can run in, the banks, and the ways to be paid out with
 * the rules for their accounts. A currency names its ways by code, and `wayOf` turns such a code
 * into the entry that the app builds its form from. The patterns are kept as strings because they
 * are sent along with that entry; the Pix ones are also tested by the withdrawal code, so a change
 * there affects both sides.
 */
import type { BankCardEntry, BankOption } from '../../src/api/types.ts';
import { say } from './say.ts';

/**
 * The order matters: pairs are spread straight into `say` and `tell`, which take Chinese first.
 */
export type Texts = [chinese: string, english: string];

interface Currency {
  name: Texts;
  /** About as much as one yuan: sums and rates of the site's tables are in yuan. */
  worth: number;
  sign: string;
  unit: Texts;
  /** The country whose phone code comes first. */
  home: string;
  timezone: string;
  /** The ways to be paid out, in the order the member sees them. */
  ways: string[];
}

/**
 * `satisfies` checks the entries yet keeps their keys for CurrencyCode. A code in `ways` must be
 * "bank", "pix" or a key of ADDRESSES, because `wayOf` knows no others.
 */
const CURRENCIES = {
  CNY: {
    name: ['人民币', 'Renminbi'],
    worth: 1,
    sign: '¥',
    unit: ['元', 'yuan'],
    home: 'CN',
    timezone: 'GMT+08:00',
    ways: ['bank', 'USDT', 'BTC', 'e-cny', 'velqa'],
  },
  VND: {
    name: ['越南盾', 'Vietnamese dong'],
    worth: 3000,
    sign: 'đ',
    unit: ['盾', 'dong'],
    home: 'VN',
    timezone: 'GMT+07:00',
    ways: ['bank', 'USDT'],
  },
  JPY: {
    name: ['日元', 'Japanese yen'],
    worth: 20,
    sign: '¥',
    unit: ['日元', 'yen'],
    home: 'JP',
    timezone: 'GMT+09:00',
    ways: ['bank', 'USDT'],
  },
  INR: {
    name: ['印度卢比', 'Indian rupee'],
    worth: 10,
    sign: '₹',
    unit: ['卢比', 'rupees'],
    home: 'IN',
    timezone: 'GMT+05:30',
    ways: ['bank', 'USDT'],
  },
  COP: {
    name: ['哥伦比亚比索', 'Colombian peso'],
    worth: 500,
    sign: '$',
    unit: ['比索', 'pesos'],
    home: 'CO',
    timezone: 'GMT-05:00',
    ways: ['bank', 'USDT'],
  },
  BRL: {
    name: ['巴西雷亚尔', 'Brazilian real'],
    worth: 1,
    sign: 'R$',
    unit: ['雷亚尔', 'reais'],
    home: 'BR',
    timezone: 'GMT-03:00',
    ways: ['pix', 'bank', 'USDT'],
  },
} satisfies Record<string, Currency>;

export type CurrencyCode = keyof typeof CURRENCIES;
/**
 * The same object under the plain type, so a lookup by code gives a Currency and not one entry's
 * own shape.
 */
export const currencies: Record<CurrencyCode, Currency> = CURRENCIES;

/**
 * The values are stored as `bankName` in bound accounts, and withdrawals compare "coral_bank" by
 * name, so renaming one here means changing it there too.
 */
const BANKS: [value: string, ...names: Texts][] = [
  ['whale_bank', '鲸湾银行', 'Whale Bay Bank'],
  ['harbour_bank', '海港商业银行', 'Harbour Commercial Bank'],
  ['islands_bank', '群岛银行', 'Bank of the Islands'],
  ['lighthouse_bank', '灯塔储蓄银行', 'Lighthouse Savings'],
  ['tide_bank', '潮汐银行', 'Tide Bank'],
  ['coral_bank', '珊瑚信用社', 'Coral Credit Union'],
];
/**
 * Stands outside BANKS, so `isListed` says no to it and `bankName` returns its bare value.
 */
const OTHER: [value: string, ...names: Texts] = ['other_bank', '其他银行', 'Another bank'];

/** The form for dong has no field for the name of another bank. */
export const banksFor = (currency: CurrencyCode, locale?: string): BankOption[] =>
  (currency === 'VND' ? BANKS : [...BANKS, OTHER]).map(([value, chinese, english]) => ({
    value,
    text: say(locale, chinese, english),
    type: 'bank',
  }));

/** Another bank than these has no sign of its own. */
export const isListed = (value = ''): boolean => BANKS.some(([known]) => known === value);

export const bankName = (value: string, locale?: string): string => {
  // A value that isn't listed comes back unchanged, so a bank's name that was entered freely can
  // still be shown.
  const bank = BANKS.find(([known]) => known === value);
  return bank ? say(locale, bank[1], bank[2]) : value;
};

/**
 * `wrong` is the hint for an address that misses the pattern, `empty` the one for a field left
 * blank.
 */
interface Address {
  name: Texts;
  pattern: string;
  protocols?: string[];
  wrong: Texts;
  empty: Texts;
  /** Decimals of the coin; money that is no coin has none of its own. */
  scale?: number;
}

const ADDRESSES: Record<string, Address> = {
  USDT: {
    name: ['USDT', 'USDT'],
    pattern: '^(T[1-9A-HJ-NP-Za-km-z]{33}|0x[0-9a-fA-F]{40})$',
    protocols: ['TRC20', 'ERC20'],
    wrong: ['请输入 T 开头 34 位或 0x 开头 42 位的地址', '34 characters from T, or 42 from 0x'],
    empty: ['USDT 地址不能为空', 'Enter the USDT address'],
    scale: 2,
  },
  BTC: {
    name: ['比特币', 'Bitcoin'],
    pattern: '^([13][1-9A-HJ-NP-Za-km-z]{25,34}|bc1[0-9a-z]{39,59})$',
    wrong: ['请输入 1、3 或 bc1 开头的比特币地址', 'An address that begins with 1, 3 or bc1'],
    empty: ['比特币地址不能为空', 'Enter the Bitcoin address'],
    scale: 8,
  },
  velqa: {
    name: ['Velqa钱包', 'Velqa wallet'],
    pattern: '^vq_\\w{4,40}$',
    wrong: ['请输入 vq_ 开头的钱包地址', 'An address that begins with vq_'],
    empty: ['钱包地址不能为空', 'Enter the wallet address'],
  },
  'e-cny': {
    name: ['数字人民币', 'e-CNY'],
    pattern: '^0\\d{15}$',
    wrong: ['请输入 0 开头的 16 位钱包编号', 'The 16 digits of the wallet, from 0'],
    empty: ['钱包编号不能为空', 'Enter the wallet number'],
  },
};

/**
 * Gives undefined for "bank" and "pix", which have no address, and hasOwn keeps inherited names
 * from being found.
 */
export const addressOf = (code: string): Address | undefined =>
  Object.hasOwn(ADDRESSES, code) ? ADDRESSES[code] : undefined;

/**
 * Has to agree with the hints in `idCardsPattern`, which state the same lengths in words.
 */
export const ID_PATTERNS: Record<string, RegExp> = { CC: /^\d{10}$/, CE: /^[a-zA-Z0-9]{7,15}$/ };

const idCardsPattern = (locale?: string) => [
  {
    code: 'CC',
    trans: say(locale, '公民身份证', 'Citizen ID'),
    i18n: say(locale, '身份证为10位数字', 'Ten digits'),
  },
  {
    code: 'CE',
    trans: say(locale, '外籍居留证', 'Foreigner ID'),
    i18n: say(locale, '居留证为7-15位字母或数字', '7 to 15 letters or digits'),
  },
  { code: 'EMAIL' },
];

/**
 * The anchors make a pattern cover the whole key. PHONE expects digits alone, so the area code
 * must be cut off before the test. EVP has room for 32 hex digits, or 36 characters with the four
 * hyphens of a UUID.
 */
export const PIX_PATTERNS: Record<string, { pattern: string; wrong: Texts }> = {
  CPF: { pattern: '^\\d{11}$', wrong: ['CPF 为11位数字', 'A CPF has 11 digits'] },
  CNPJ: { pattern: '^\\d{14}$', wrong: ['CNPJ 为14位数字', 'A CNPJ has 14 digits'] },
  EMAIL: {
    pattern: '^[^@\\s]+@[^@\\s]+\\.[^@\\s]+$',
    wrong: ['邮箱格式不正确', 'This is no e-mail address'],
  },
  PHONE: { pattern: '^\\d{10,11}$', wrong: ['手机号码为10-11位数字', 'A phone number has 10 or 11 digits'] },
  EVP: { pattern: '^[0-9a-fA-F-]{32,36}$', wrong: ['随机密钥格式不正确', 'This is no random key'] },
};

/** A way to be paid out as the member's record describes it, without the member's account. */
export function wayOf(code: string, currency: CurrencyCode, locale?: string): BankCardEntry {
  if (code === 'bank') {
    const name = say(locale, '银行卡', 'Bank card');
    // Just the form for pesos asks for an identity document, so the other currencies get no such
    // field.
    return currency === 'COP' ? { code, name, idCardsPattern: idCardsPattern(locale) } : { code, name };
  }
  if (code === 'pix') {
    const pixPattern = Object.entries(PIX_PATTERNS).map(([kind, { pattern, wrong }]) => ({
      code: kind,
      pattern,
      i18n: say(locale, ...wrong),
    }));
    return { code, name: 'Pix', pixPattern };
  }
  // The cast holds only for the keys of ADDRESSES: with another code there is nothing to
  // destructure and this throws. Callers must check the code against the currency's `ways` first,
  // as the withdrawal does.
  const { name, pattern, protocols, wrong, empty, scale } = addressOf(code) as Address;
  // A scale marks a coin: USDT gets 2 decimals and BTC 8, while velqa and e-cny get neither `type`
  // nor `bankCardScale`. Since the test is for truth, a scale of 0 would count as no coin.
  return {
    code,
    name: say(locale, ...name),
    ...(scale ? { type: 'digiccy', bankCardScale: scale } : {}),
    bankPattern: {
      pattern,
      protocols: protocols ?? [],
      i18n: say(locale, ...wrong),
      patternNotEmptyI18: say(locale, ...empty),
      protocolI18: say(locale, '请选择协议', 'Choose the protocol'),
    },
  };
}
