/*
 * Turns the details of one record into cards of labelled lines, ready to be drawn. detailCards
 * picks a builder from LAYOUTS by the record's type, and the builders put their cards together
 * from small line makers that several types share. Deposits and withdrawals branch on coins, and a
 * given diamond value changes which amounts are told. Builders may leave false where a line
 * doesn't apply, so they can write conditions inline in display order; detailCards filters these
 * out at the end.
 */
import type { FundRecordDetail as Answered } from '@/api/records';
import type { Amount } from '@/api/types';
import { formatMoney } from '@/common/tools/formatMoney';
import { formatNum } from '@/common/tools/formatNum';
import { moneySettings } from '@/common/tools/moneySettings';
import { fixMultiplication } from '@/common/tools/products';
import { toDecimal } from '@/core/decimals';
import { t } from '@/core/i18n/i18n';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';
import type { Colour } from '@/theme/themeValues';
import { INK } from '../table/recordColours';
import { inDiamonds, isGiven } from './fundColumns';

export interface DetailLine {
  /** Before the label: the sign of a bank, wallet or coin. */
  icon?: string;
  label: string;
  /**
   * Absent on the line that names a channel, where the label says it all.
   */
  value?: string;
  /**
   * Set on the status line and, for withdrawals that aren't in coins, on the description.
   */
  colour?: Colour;
  /** The member can take the value along. */
  copies?: true;
}

/** As the server sends it, but for the time, which is the member's. */
export type FundRecordDetail = Omit<Answered, 'createTime'> & { createTime: string };

export interface TransactionDetail {
  moneyModalData: FundRecordDetail;
  /** The fee was charged, not given back. */
  isPositive: boolean;
  /**
   * The key into LAYOUTS. The builders go by this and not by a type inside moneyModalData.
   */
  transactionModalType: string;
}

/** A line that doesn't apply is none. */
type MaybeLine = DetailLine | false;

/**
 * The way alone decides, whatever the amounts say. Deposits and withdrawals both choose their
 * lines by it.
 */
const isCoins = ({ transactionWay }: FundRecordDetail) => transactionWay === 'bitcoin_fast';
/**
 * Undefined, null, '' and the word 'null' all become ''. A zero is given, so it becomes '0'.
 */
const text = (value: Amount | null | undefined) => (isGiven(value) ? String(value) : '');
/**
 * Dashes stand for nothing taken as well as for nothing sent: '0.00' gives ' --', while 7 gives
 * '7.00'. The comparison is made on decimals because the amount may come as text.
 */
const moneyOrDashes = (value: Amount | undefined) =>
  !isGiven(value) || toDecimal(value)?.eq(0) ? ' --' : formatMoney(value);

/**
 * Any other status, or none, falls back to INK in statusColour.
 */
const STATUS_COLOURS: Record<string, Colour> = {
  success: onPage(AppTheme.PROMPT_FONT_COLOR1),
  failure: onPage(AppTheme.WARNING_FONT_COLOR),
};
const statusColour = ({ status = '' }: FundRecordDetail): Colour => STATUS_COLOURS[status] ?? INK;

const statusLine = (detail: FundRecordDetail): DetailLine => ({
  label: t('view.local.transactionRecord.status'),
  value: detail.statusName,
  colour: statusColour(detail),
});
/**
 * The || lets an empty name fall back to the text for none, which ?? would not.
 */
const describeLine = (detail: FundRecordDetail, colour?: Colour): DetailLine => ({
  label: t('view.local.transactionRecord.describe'),
  value: detail.transactionWayName || t('view.local.transactionRecord.no'),
  colour,
});
const channelLine = ({ bankUrl, transactionWayName = '' }: FundRecordDetail): DetailLine => ({
  icon: bankUrl,
  label: transactionWayName,
});
const headLines = ({ transactionNo, createTime }: FundRecordDetail): DetailLine[] => [
  { label: t('view.local.transactionRecord.transactionNo'), value: transactionNo, copies: true },
  { label: t('view.local.transactionRecord.creationTime'), value: createTime },
];
/**
 * The flag picks the label alone, and the value keeps its sign: '-1' reads as the fee -1.00, and 0
 * as a returned fee of 0.00.
 */
const feeLine = ({ poundage }: FundRecordDetail, isPositive: boolean): DetailLine => ({
  label: t(`view.local.transactionRecord.${isPositive ? 'poundage' : 'returnPoundage'}`),
  value: formatMoney(poundage),
});

/** What one coin is worth: in money, or in diamonds where those were bought. */
function rateLine({ bankCode, digiccyExchangeRate, diamondRate }: FundRecordDetail): DetailLine {
  // Withdrawals have this line even where the server knows no rate.
  const rate = text(digiccyExchangeRate);
  // The commas have to go before multiplying: '1,234,567.5' at a diamond rate of 10 becomes
  // 12345675 diamonds. Without a diamond rate the text is kept as it came, commas included, behind
  // the currency sign. An empty rate stays empty there, which the next step turns into dashes.
  const worth = diamondRate
    ? inDiamonds(fixMultiplication(rate.replaceAll(',', ''), diamondRate, true) ?? '')
    : rate && `${moneySettings().currencySign || '￥'}${rate}`;
  return {
    label: t('view.local.transactionRecord.exchangeRate'),
    value: worth ? `${formatNum(1)} ${text(bankCode)} = ${worth}` : ' --',
  };
}

/**
 * The one layout with both ends of a move, and without a description. It is a single card.
 */
function transferCards({ moneyModalData: detail }: TransactionDetail): MaybeLine[][] {
  return [
    [
      ...headLines(detail),
      {
        label: t('view.local.transactionRecord.transactionMoney'),
        value: formatMoney(detail.transactionMoney),
      },
      { label: t('view.local.transactionRecord.inout'), value: detail.transferOut },
      { label: t('view.local.transactionRecord.into'), value: detail.transferInto },
      statusLine(detail),
    ],
  ];
}

function offerCards({ moneyModalData: detail, transactionModalType }: TransactionDetail): MaybeLine[][] {
  const { diamondValue, walletType, deductFavorable, transactionMoney } = detail;
  // A rebate carries its sum in deductFavorable, the other offers in transactionMoney. With 7 and
  // 1 in these fields, 'backwater' shows 7.00 and 'favorable' 1.00.
  const money = transactionModalType === 'backwater' ? deductFavorable : transactionMoney;
  // Diamonds take the place of the money, and the wallet is named with them.
  const amount: MaybeLine[] = isGiven(diamondValue)
    ? [
        {
          label: t('view.local.deposit.deposit.depositDetail.amount'),
          value: inDiamonds(diamondValue),
        },
        { label: t('view.local.transactionRecord.wallet'), value: walletType },
      ]
    : [{ label: t('view.local.transactionRecord.transactionMoney'), value: formatMoney(money) }];
  return [[...headLines(detail), describeLine(detail), ...amount, statusLine(detail)]];
}

function coinDepositLines({ moneyModalData: detail, isPositive }: TransactionDetail): MaybeLine[] {
  const { diamondValue, digiccyProtocol, bankOrder, digiccyExchangeRate } = detail;
  // Either false or a text that is never empty, so it serves as condition and value at once. A
  // diamondValue of 0 counts as given and is shown.
  const diamonds = isGiven(diamondValue) && inDiamonds(diamondValue);
  // Protocol, transaction id and rate appear only where they were sent. The fee is left out for
  // diamonds, and the last line tells what arrived, in diamonds or in money.
  return [
    { label: t('view.local.transactionRecord.depositCurrency'), value: detail.bankCode },
    { label: t('view.local.transactionRecord.depositAddress'), value: detail.account },
    isGiven(digiccyProtocol) && {
      label: `${t('view.local.transactionRecord.depositAgreement')}:`,
      value: digiccyProtocol,
    },
    isGiven(bankOrder) && { label: t('view.local.transactionRecord.txid'), value: bankOrder },
    { label: t('view.local.transactionRecord.depositAmount'), value: text(detail.bitAmount) },
    isGiven(digiccyExchangeRate) && rateLine(detail),
    !diamonds && feeLine(detail, isPositive),
    diamonds
      ? { label: t('view.local.deposit.deposit.diamondAmount'), value: diamonds }
      : {
          label: t('view.local.deposit.deposit.accountAmount'),
          value: formatMoney(detail.rechargeTotalAmount),
        },
  ];
}

function depositLines({ moneyModalData: detail, isPositive }: TransactionDetail): MaybeLine[] {
  const { diamondValue, realName, bankCode, customBankName, rechargeTotalAmount } = detail;
  const diamonds = isGiven(diamondValue) && inDiamonds(diamondValue);
  // Used by both branches under different labels: beside diamonds it is the deposit's worth in
  // money, otherwise it is the sum that arrived.
  const arrived = formatMoney(rechargeTotalAmount);
  // The currency line needs a real name and no diamonds. The channel line is independent of that:
  // it needs USDT and a given customBankName.
  return [
    Boolean(realName) &&
      !diamonds && { label: t('view.local.transactionRecord.depositCurrency'), value: bankCode },
    bankCode === 'USDT' &&
      isGiven(customBankName) && {
        label: t('view.local.deposit.depositCenterDetailContainer.depositChannel'),
        value: customBankName,
      },
    ...(diamonds
      ? [
          { label: t('view.local.deposit.deposit.value'), value: arrived },
          { label: t('view.local.deposit.deposit.diamondAmount'), value: diamonds },
        ]
      : [
          {
            label: t('view.local.transactionRecord.rechargeAmount'),
            value: formatMoney(detail.rechargeAmount),
          },
          feeLine(detail, isPositive),
          { label: t('view.local.deposit.deposit.accountAmount'), value: arrived },
        ]),
  ];
}

function depositCards(given: TransactionDetail): MaybeLine[][] {
  const { moneyModalData: detail } = given;
  // Only the middle of the second card differs between coins and money; the lines around it are
  // shared.
  const lines = isCoins(detail) ? coinDepositLines(given) : depositLines(given);
  return [
    [...headLines(detail), describeLine(detail)],
    [channelLine(detail), ...lines, statusLine(detail)],
  ];
}

/**
 * The colon goes on the first label only, and only withdrawals of money ask for it.
 */
const deductions = ({ administrativeFee, deductFavorable }: FundRecordDetail, colon = ''): DetailLine[] => [
  {
    label: `${t('view.local.transactionRecord.administrativeFee')}${colon}`,
    value: moneyOrDashes(administrativeFee),
  },
  { label: t('view.local.transactionRecord.deductFavorable'), value: moneyOrDashes(deductFavorable) },
];

function coinWithdrawalLines({ moneyModalData: detail, isPositive }: TransactionDetail): MaybeLine[] {
  const { bankUrl, bankCode = '', bankCodeName, transactionWayName } = detail;
  // The name is preferred; a missing or empty one gives way to the code.
  const coin = bankCodeName || bankCode;
  // Clearing diamondRate makes rateLine tell the worth in money even if the record has a diamond
  // rate. The label of the last line is a function of the coin: 'BTC' gives 到账BTC.
  return [
    { icon: bankUrl, label: coin, value: transactionWayName },
    { label: t('view.local.transactionRecord.withdrawalAmount'), value: formatMoney(detail.withdrawMoney) },
    !isGiven(detail.diamondValue) && feeLine(detail, isPositive),
    ...deductions(detail),
    {
      label: t('view.local.transactionRecord.withdrawalsAmountAcount'),
      value: formatMoney(detail.rechargeTotalAmount),
    },
    { label: t('view.local.transactionRecord.withdrawalsCurrency'), value: bankCode },
    rateLine({ ...detail, diamondRate: undefined }),
    { label: t('view.local.transactionRecord.withdrawalsBitAmount')(coin), value: text(detail.bitAmount) },
  ];
}

function withdrawalLines({ moneyModalData: detail, isPositive }: TransactionDetail): MaybeLine[] {
  const { diamondValue, realName } = detail;
  const sum = formatMoney(detail.withdrawMoney);
  // Diamonds end here with three lines: neither name, fee, deductions nor final sum are told.
  if (isGiven(diamondValue)) {
    return [
      channelLine(detail),
      { label: t('view.local.deposit.withdrawal.WithdrawalCenter.withdrawalAmount'), value: sum },
      { label: '取款钻石', value: inDiamonds(diamondValue) },
    ];
  }
  return [
    channelLine(detail),
    { label: `${t('view.local.transactionRecord.name')}:`, value: realName },
    { label: `${t('view.local.transactionRecord.withdrawalAmount')}:`, value: sum },
    feeLine(detail, isPositive),
    ...deductions(detail, ':'),
    {
      label: t('view.local.transactionRecord.actualAccount'),
      value: formatMoney(detail.rechargeTotalAmount),
    },
  ];
}

function withdrawalCards(given: TransactionDetail): MaybeLine[][] {
  const { moneyModalData: detail } = given;
  const coins = isCoins(detail);
  // In coins the second card already names the channel beside the coin, so the description is left
  // out. Otherwise the description takes the colour of the status.
  return [
    [...headLines(detail), !coins && describeLine(detail, statusColour(detail))],
    [...(coins ? coinWithdrawalLines(given) : withdrawalLines(given)), statusLine(detail)],
  ];
}

/**
 * The three kinds of offer share one builder, which tells 'backwater' apart itself. A new type
 * needs an entry here, or its record yields no cards.
 */
const LAYOUTS: Record<string, (given: TransactionDetail) => MaybeLine[][]> = {
  transfers: transferCards,
  backwater: offerCards,
  recommend: offerCards,
  favorable: offerCards,
  deposit: depositCards,
  withdrawals: withdrawalCards,
};

/** What a record tells, card by card; nothing of a type that the app doesn't know. */
export const detailCards = (given: TransactionDetail): DetailLine[][] =>
  (LAYOUTS[given.transactionModalType]?.(given) ?? []).map((lines) =>
    lines.filter((line): line is DetailLine => Boolean(line)),
  );
