/*
 * Describes the tables of the bonus pages as columns, each with a title, a width and a function
 * that turns a row into lines of text. bonusColumns picks between settlements and friends, and
 * rewardColumns builds its set from the site's settings. Nothing is kept between calls; titles are
 * translated when the columns are made.
 */
import type { V2BonusRecord, V2RewardRecords } from '@/api/share';
import type { Amount } from '@/api/types';
import { stringFromTimestampYMD } from '@/common/tools/formatDate';
import { formatMoney } from '@/common/tools/formatMoney';
import { figureIn, toDecimal } from '@/core/decimals';
import { t } from '@/core/i18n/i18n';
import { UIMacro } from '@/core/screenMetrics';
import { onPage } from '@/theme/ink';
import { type CellLine, type RecordColumn, sumLine } from '../../records/table/RecordTable';

const { SCREEN_WIDTH } = UIMacro;

/**
 * A missing amount is shown as zero rather than left blank.
 */
const sum = (amount: Amount | undefined) => formatMoney(amount || 0, 2, undefined, false);

const settlements = (): RecordColumn<V2BonusRecord>[] => {
  // Three equal columns fill the screen: 120 each on a width of 360.
  const width = SCREEN_WIDTH / 3;
  return [
    {
      title: t('view.local.nationalPromotion.bonusIssue'),
      width,
      read: ({ issue }) => [{ text: issue }],
    },
    {
      title: t('view.local.nationalPromotion.actualSettlementTime'),
      width,
      read: ({ date }) => [{ text: date, wraps: 2 }],
    },
    {
      title: t('view.local.nationalPromotion.dividendAmount'),
      width,
      read: ({ money }) => [sumLine(sum(money))],
    },
  ];
};

/** What a friend has bet, and what is still missing. */
function progress(total: Amount = 0, goal: Amount = 0): CellLine[] {
  // Compared as decimals, since an amount need not be a plain number. With a goal of 300, a total
  // of 500 gives one green line, while 200 gives a red line and "/ 300" under it, both as
  // formatted sums. A goal of 0 or none counts as reached. A total that can't be read gives
  // undefined here and falls to the red lines.
  const isReached = toDecimal(total)?.gte(toDecimal(goal) ?? 0);
  if (isReached) return [sumLine(sum(total), onPage('#4CD964'))];
  return [sumLine(sum(total), onPage('#FF4D4D')), sumLine(`/ ${sum(goal)}`)];
}

/**
 * Fixed widths that add up to 416, so the table can be wider than the screen.
 */
const players = (goal?: Amount): RecordColumn<V2BonusRecord>[] => [
  {
    title: t('view.local.nationalPromotion.playersAccount'),
    width: 100,
    read: ({ username }) => [{ text: username }],
  },
  {
    title: t('view.local.nationalPromotion.effectivePlayer'),
    width: 76,
    read: ({ effectivePlayer }) => [
      { text: t(`view.local.nationalPromotion.${figureIn(effectivePlayer) === 0 ? 'yes' : 'no'}`) },
    ],
  },
  {
    title: t('view.local.nationalPromotion.effectiveTotal'),
    width: 130,
    // The goal is the same for all rows and is captured when the columns are made; a new goal
    // needs new columns.
    read: ({ effectiveTotal }) => progress(effectiveTotal, goal),
  },
  {
    title: t('view.local.nationalPromotion.rechargeTotal'),
    width: 110,
    read: ({ rechargeTotal }) => [sumLine(sum(rechargeTotal))],
  },
];

/** "0" what was settled, "1" how far each friend is. */
export type BonusType = '0' | '1';

/**
 * The caller must pair the type with rows of that same kind, because both kinds share one record
 * type and a mismatch isn't caught when compiling.
 */
export const bonusColumns = (type: BonusType, goal?: Amount) =>
  type === '0' ? settlements() : players(goal);

type RewardRow = NonNullable<V2RewardRecords['detail']>[number];

/**
 * Here the two fields are flags, not sums as in the friends' table above: 1 means achieved, and
 * any other or missing value reads as not achieved.
 */
function goalColumn(
  title: string,
  width: number,
  field: 'rechargeTotal' | 'effectiveTotal',
): RecordColumn<RewardRow> {
  return {
    title,
    width,
    read: (row) => [
      figureIn(row[field]) === 1
        ? { text: t('view.local.nationalPromotion.achieved'), colour: onPage('#2A9C00'), wraps: 2 }
        : { text: t('view.local.nationalPromotion.notAchieved'), colour: onPage('#FF4D4D'), wraps: 2 },
    ],
  };
}

/** A goal that the site doesn't set has no column. */
export function rewardColumns({ rechargeSetting, effectiveSetting }: V2RewardRecords = {}) {
  // Two columns are fixed and each goal set to true adds one. A screen of 360 gives 180 each with
  // no goal, 120 with one and 90 with both. A further column must be counted here too, or the row
  // outgrows the screen.
  const width = SCREEN_WIDTH / (2 + Number(rechargeSetting === true) + Number(effectiveSetting === true));
  const columns: RecordColumn<RewardRow>[] = [
    {
      title: t('view.local.nationalPromotion.playersAccount'),
      width,
      read: ({ username }) => [{ text: username }],
    },
    {
      title: t('view.local.nationalPromotion.registrationTime'),
      width,
      read: ({ createTime }, timezone) => [{ text: stringFromTimestampYMD(createTime, timezone).trim() }],
    },
  ];
  if (rechargeSetting)
    columns.push(goalColumn(t('view.local.nationalPromotion.rechargeTotalState'), width, 'rechargeTotal'));
  if (effectiveSetting)
    columns.push(goalColumn(t('view.local.nationalPromotion.effectiveTotal'), width, 'effectiveTotal'));
  return columns;
}
