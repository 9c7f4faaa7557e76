/*
 * Turns a deposit into the rows that the member reads before confirming, for money and for coins.
 * Fee, arrival and diamond count come ready made; the one thing worked out here is what a coin is
 * worth in diamonds. Rows that don't apply stay in the lists as false, and the view has to drop
 * them. Whether diamonds is undefined decides the shape in both cases: once it is set, the arrival
 * is told in diamonds and the fee is left out.
 */
import type { ComponentProps } from 'react';
import type { DepositMethod, DepositMethodList, PayerFieldName } from '@/api/deposit';
import type { Amount } from '@/api/types';
import { digiccyFormatMoney, formatMoney } from '@/common/tools/formatMoney';
import { formatNum } from '@/common/tools/formatNum';
import { moneySettings } from '@/common/tools/moneySettings';
import { fixMultiplication } from '@/common/tools/products';
import { toDecimal } from '@/core/decimals';
import { t } from '@/core/i18n/i18n';
import type { OrderRow } from '../order/OrderRow';
import type { DepositDiscounts } from './getDiscountsFn';

/**
 * Taken from the props of OrderRow, since the view spreads a line straight into it.
 */
type OrderLine = ComponentProps<typeof OrderRow>;
/** The lines of one card; what doesn't apply is false. */
export type OrderLines = (OrderLine | false)[];

/**
 * The names come from the Chinese texts, so a misspelt one doesn't compile.
 */
type Label = keyof typeof import('@/i18n/zh-CN/deposit').deposit.deposit.depositDetail;
const label = (name: Label) => t(`view.local.deposit.deposit.depositDetail.${name}`);

/**
 * Fee and arrival have the types that getDiscountsFn answers with, so its result can be passed on
 * unchanged.
 */
interface Deposit extends Pick<DepositDiscounts, 'serviceCharge' | 'arrivalAmount'> {
  method: DepositMethod;
  /** What the member pays, or what their coins are worth. */
  money: string;
  /** How many the deposit buys, where it buys diamonds. */
  diamonds?: Amount;
}

/** Diamonds are whole, and no money. */
export const diamondText = (count: Amount) => digiccyFormatMoney(count, 0, undefined, false);

/**
 * The sign picks the title and stays in the value: 2 is given back as "2.00", -5 is charged as
 * "-5.00". A fee of 0 counts as given back, and one that can't be read as a number is titled as a
 * charge.
 */
const feeLine = (fee: Amount, write: typeof formatMoney): OrderLine => ({
  title: label(toDecimal(fee)?.gte(0) ? 'returnPoundage' : 'poundage'),
  value: write(fee),
});

function arrivalLine({ diamonds, arrivalAmount, money }: Deposit): OrderLine {
  // Where the site names no arrival, the money itself is shown, with no fee taken off. An arrival
  // of 0 is an answer and stays, as ?? only replaces null and undefined.
  return diamonds === undefined
    ? {
        title: `${label('accountAmount')}:`,
        value: digiccyFormatMoney(arrivalAmount ?? money),
        isMain: true,
      }
    : {
        title: `${t('view.local.deposit.deposit.diamondAmount')}:`,
        value: diamondText(diamonds),
        isMain: true,
        hasDiamond: true,
      };
}

interface MoneyDeposit extends Deposit {
  /**
   * Adds the lines for coin and channel, and is needed for the postscript to show.
   */
  isCoin: boolean;
  /**
   * Shown only for a coin deposit that doesn't buy diamonds, and only when it isn't empty.
   */
  postscript?: string;
}

/** What a deposit of money comes to. */
export function moneyLines({ isCoin, postscript, ...deposit }: MoneyDeposit): OrderLines[] {
  const { method, money, diamonds, serviceCharge } = deposit;
  // Without isCoin the first card is [false, false]. It is still returned, so a reader of these
  // lists can't take the first card to be the amounts.
  return [
    [
      isCoin && { title: t('view.local.transactionRecord.depositCurrency'), value: method.bankCode },
      isCoin && {
        title: t('view.local.deposit.depositCenterDetailContainer.depositChannel'),
        value: method.customBankName,
      },
    ],
    diamonds === undefined
      ? [
          { title: label('amount'), value: formatMoney(money) },
          feeLine(serviceCharge, formatMoney),
          arrivalLine(deposit),
          isCoin && Boolean(postscript) && { title: label('postscript'), value: postscript },
        ]
      : [
          { title: '钻石', value: diamondText(diamonds), hasDiamond: true },
          { title: '存款金額', value: formatMoney(money) },
          arrivalLine(deposit),
        ],
  ];
}

interface CoinDeposit extends Deposit {
  /**
   * Hides address and protocol together, but not the name of the coin.
   */
  methods: Pick<DepositMethodList, 'hide'>;
  /**
   * Shown as it was given, without rounding: "100.5" stays "100.5".
   */
  coins: string;
  /**
   * Diamonds for one unit of money; read only when the deposit buys diamonds.
   */
  diamondRate: number;
  /** What the payer has filled in. */
  form: Partial<Record<PayerFieldName, string>>;
}

/** Of what the payer has filled in, this is worth a second look: coins don't come back. */
const SHOWN: PayerFieldName[] = [
  'result.payerName',
  'result.playerBankcard',
  'result.playerNickname',
  'result.playerRechargeType',
  'result.playerCustomField',
];

/** What a deposit of coins comes to, and where they go. */
export function coinLines({ methods, coins, diamondRate, form, ...deposit }: CoinDeposit): OrderLines[] {
  const { method, diamonds, serviceCharge } = deposit;
  const {
    bankCode = '',
    account,
    digiccyProtocol,
    digiccyExchangeRate: rate,
    depositFieldJsons = [],
  } = method;
  const { 'result.txid': txid, 'result.postscript': postscript } = form;
  // Compares with undefined, so that a count of 0 still reads as a deposit of diamonds.
  const inDiamonds = diamonds !== undefined;
  // What one coin is worth. At a rate of 7.18 and 10 diamonds to the unit it reads "71.8 钻石"; for
  // money it is the currency sign, if one is set, and the rate.
  const worth = inDiamonds
    ? `${fixMultiplication(rate, diamondRate) ?? ''} 钻石`
    : `${moneySettings().currencySign ?? ''}${rate ?? ''}`;
  // Everything goes on one card. The protocol needs two things: a customBankName of exactly 'USDT'
  // and an address that isn't hidden.
  return [
    [
      { title: `${label('depositCurrency')}:`, value: bankCode },
      method.customBankName === 'USDT' &&
        !methods.hide && { title: `${label('depositAgreement')}:`, value: digiccyProtocol },
      !methods.hide && { title: `${label('depositAddress')}:`, value: account, canCopy: true },
      { title: `${label('depositAmount')}:`, value: coins },
      {
        title: `${label('exchangeRate')}:`,
        value: `${formatNum(1)} ${bankCode} = ${worth}`,
      },
      !inDiamonds && feeLine(serviceCharge, digiccyFormatMoney),
      Boolean(txid) && { title: `${label('txid')}:`, value: txid, canCopy: true },
      ...SHOWN.map((name) => {
        const field = depositFieldJsons.find(({ formInputName }) => formInputName === name);
        // The title is the site's own word for the field, so a nickname can read "昵称: 小林". A field
        // left empty gives false and no line.
        return Boolean(form[name]) && { title: `${field?.fieldName ?? ''}:`, value: form[name] };
      }),
      arrivalLine(deposit),
      Boolean(postscript) && { title: label('postscript'), value: postscript },
    ],
  ];
}
