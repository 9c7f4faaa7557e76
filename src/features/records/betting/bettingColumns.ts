/*
 * Describes the betting table as columns, each with a title, a width and a `read` that turns a bet
 * into the lines of its cell. Titles and rows are drawn from the same list, so they stay aligned.
 */
import type { BettingRecordRow } from '@/api/records';
import { formatMoney } from '@/common/tools/formatMoney';
import { leadingDecimal } from '@/core/decimals';
import { t } from '@/core/i18n/i18n';
import { type CellLine, dayAndTime, type RecordColumn, sumLine } from '../table/RecordTable';
import { FAILURE, FAINT, SUCCESS } from '../table/recordColours';

/**
 * Functions, so that `t` runs when a cell is read and not when the module loads.
 */
const STATES: Record<string, () => CellLine> = {
  pending_settle: () => ({ text: t('view.local.bettingRecord.noSettlement'), colour: FAINT }),
  settle: () => ({ text: t('view.local.bettingRecord.orderSettle'), colour: SUCCESS }),
  cancel: () => ({ text: t('view.local.bettingRecord.cancelOrder'), colour: SUCCESS }),
};

/**
 * A missing amount shows `--`, but 0 is a real sum: -5 takes the failure colour, 0 and 5 the
 * success colour.
 */
function payout({ profitAmount }: BettingRecordRow): CellLine {
  if (profitAmount === undefined || profitAmount === null) return { text: '--' };
  return sumLine(formatMoney(profitAmount), leadingDecimal(profitAmount)?.lt(0) ? FAILURE : SUCCESS);
}

export const bettingColumns = (): RecordColumn<BettingRecordRow>[] => [
  {
    title: t('view.local.bettingRecord.gameName'),
    width: 140,
    read: ({ apiName, gameName }) => [{ text: apiName }, { text: gameName, wraps: 2 }],
  },
  {
    title: t('view.local.bettingRecord.bettingTime'),
    width: 100,
    read: ({ betTime }, timezone) => dayAndTime(betTime, timezone),
  },
  {
    title: t('view.local.bettingRecord.bettingNumber'),
    width: 120,
    read: ({ singleAmount }) => [sumLine(formatMoney(singleAmount))],
  },
  { title: t('view.local.bettingRecord.sendColor'), width: 120, read: (row) => [payout(row)] },
  {
    title: t('view.local.bettingRecord.status'),
    width: 120,
    // An unknown state gives an empty line, which `RecordRow` leaves out, so the cell stays blank.
    read: ({ orderState = '' }) => [STATES[orderState]?.() ?? {}],
  },
];
