/*
 * Describes the columns of the list of money movements, each with a title, a width and a reader
 * that turns a row into cell lines. The amount cell has the most cases: amountLines picks the
 * lines by wallet, way and given amounts, and colours them either by status or by sign. The detail
 * cards share isGiven and inDiamonds, so both places agree on what counts as sent.
 */
import type { FundRecordRow } from '@/api/records';
import type { Amount } from '@/api/types';
import { digiccyFormatMoney, formatMoney } from '@/common/tools/formatMoney';
import { t } from '@/core/i18n/i18n';
import { operatorHas } from '@/theme/operatorTraits';
import type { Colour } from '@/theme/themeValues';
import { type CellLine, dayAndTime, type RecordColumn, sumLine } from '../table/RecordTable';
import { FAILURE, INK, NEUTRAL, SUCCESS } from '../table/recordColours';
import { fundStatusColour } from './fundStatusColors';

/** The live-stream wallet sends missing amounts as the word "null". */
export const isGiven = (amount: Amount | null | undefined): amount is Amount =>
  amount !== undefined && amount !== null && amount !== '' && amount !== 'null';

export const inDiamonds = (amount: Amount): string => `${amount}(${t('view.local.bettingRecord.diamond')})`;

/**
 * A minus outweighs success: '-10' with 'success' is FAILURE, '10' with 'success' is SUCCESS.
 * Without a minus, a failed or rejected row is FAILURE and the rest NEUTRAL.
 */
function signColour({ status = '', transactionMoney }: FundRecordRow): Colour {
  const hasLeft = String(transactionMoney ?? '').includes('-');
  if (status === 'success' && !hasLeft) return SUCCESS;
  return hasLeft || status === 'failure' || status === 'reject' ? FAILURE : NEUTRAL;
}

function coinLine({
  transactionType,
  transactionMoney,
  bitAmount,
  bankCode,
  status,
}: FundRecordRow): CellLine {
  // The plus marks deposits only. Where no worth was sent, the coins are INK whatever the status.
  return sumLine(
    `${transactionType === 'deposit' ? '+' : ''}${bitAmount}(${bankCode})`,
    isGiven(transactionMoney) ? fundStatusColour(status) : INK,
  );
}

/** What was moved: money, coins with what they are worth, or diamonds. */
export function amountLines(row: FundRecordRow): CellLine[] {
  const { walletType, transactionWay, transactionMoney, bitAmount, diamondValue, status } = row;
  const colour = signColour(row);
  // The wallet is asked first, so a row in coins that names one ends here too. Its money line is
  // always there, with coins before it and diamonds after it where given.
  if (walletType) {
    return [
      ...(isGiven(bitAmount) ? [coinLine(row)] : []),
      sumLine(formatMoney(transactionMoney), colour),
      ...(isGiven(diamondValue) ? [sumLine(inDiamonds(diamondValue), colour)] : []),
    ];
  }
  // A row in coins without a coin amount falls through to the plain money line.
  if (transactionWay === 'bitcoin_fast' && isGiven(bitAmount)) {
    return [coinLine(row), sumLine(digiccyFormatMoney(transactionMoney), colour)];
  }
  return [sumLine(formatMoney(transactionMoney), fundStatusColour(status))];
}

/**
 * Read once when the module loads. With live rooms the amount gives up 40 of its width and a
 * wallet column joins, so the widths add up to 540 instead of 460.
 */
const hasLiveRooms = operatorHas('liveRooms');

/**
 * A function, so that the titles are translated when a page asks for the columns and not when the
 * module loads.
 */
export const fundColumns = (): RecordColumn<FundRecordRow>[] => [
  {
    title: t('view.local.transactionRecord.time'),
    width: 100,
    read: ({ createTime }, timezone) => dayAndTime(createTime, timezone),
  },
  { title: t('view.local.transactionRecord.amount'), width: hasLiveRooms ? 120 : 160, read: amountLines },
  {
    title: t('view.local.transactionRecord.status'),
    width: 80,
    read: ({ status, statusName }) => [{ text: statusName, colour: fundStatusColour(status), wraps: 2 }],
  },
  {
    title: t('view.local.transactionRecord.type'),
    width: 120,
    read: ({ transactionTypeName }) => [{ text: transactionTypeName, wraps: 2 }],
  },
  ...(hasLiveRooms
    ? [
        {
          title: t('view.local.transactionRecord.wallet'),
          width: 120,
          read: ({ walletType }: FundRecordRow): CellLine[] => [{ text: walletType, wraps: 2 }],
        },
      ]
    : []),
];
