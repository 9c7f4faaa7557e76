/*
 * Describes the columns of the award table for either type: title, width and how a cell is read
 * from a record. Bonuses and rewards share the record type but read different fields of it. The
 * status of a record is looked up in one table that gives both its name and its colour, and sums
 * pass through one helper that treats zero apart.
 */
import type { RecommendRecord } from '@/api/share';
import type { Amount } from '@/api/types';
import { stringFromTimestampYMD } from '@/common/tools/formatDate';
import { formatMoney } from '@/common/tools/formatMoney';
import { formatNum } from '@/common/tools/formatNum';
import { figureIn } from '@/core/decimals';
import { t } from '@/core/i18n/i18n';
import { UIMacro } from '@/core/screenMetrics';
import { onPage } from '@/theme/ink';
import type { Colour } from '@/theme/themeValues';
import { type RecordColumn, sumLine } from '../../records/table/RecordTable';

/** "0" bonuses, "1" rewards for friends. */
export type AwardType = '0' | '1';

/**
 * By status: the tail of a translation key, and the colour. Status 3 gives 'accountFrozen' and
 * '#FC9E08'.
 */
const states = {
  1: ['normal', '#2A9C00'],
  2: ['disable', '#FF5F5F'],
  3: ['accountFrozen', '#FC9E08'],
  4: ['balanceFrozen', '#FC9E08'],
  5: ['accountOverdue', '#999999'],
} as const;

/**
 * The cast hides that an unknown status finds nothing, which is why callers fall back to an empty
 * array.
 */
const stateOf = ({ status }: RecommendRecord) => states[status as keyof typeof states];
const colourOf = (row: RecommendRecord): Colour | undefined => {
  const [, colour] = stateOf(row) ?? [];
  return colour && onPage(colour);
};

/** Nothing came: without the currency's sign, so that it can be told at a glance. */
const amount = (money?: Amount) => (figureIn(money) ? formatMoney(money) : String(formatNum(0)));

const width = UIMacro.SCREEN_WIDTH / 4;
/** What a number, a date and their titles need; the sums beside them can be long. */
const [ISSUE, DATE] = [78, 88];
/**
 * Two sums share what is left: on a screen 390 wide, 390 - 78 - 88 = 224, so each gets 112 and the
 * four columns fill the width.
 */
const SUM = (UIMacro.SCREEN_WIDTH - ISSUE - DATE) / 2;

export function awardColumns(type: AwardType): RecordColumn<RecommendRecord>[] {
  if (type === '0') {
    return [
      {
        title: t('view.local.nationalPromotion.bonusIssue'),
        width: ISSUE,
        read: ({ issue }) => [{ text: issue }],
      },
      {
        title: t('view.local.nationalPromotion.actualSettlementTime'),
        width: DATE,
        read: ({ date }) => [{ text: date, wraps: 2 }],
      },
      {
        title: t('view.local.nationalPromotion.dividendAmount'),
        width: SUM,
        // The status has no column in this table; it shows only as the colour of this sum.
        read: (row) => [sumLine(amount(row.money), colourOf(row))],
      },
      {
        title: t('view.local.nationalPromotion.subordinateBonusSum'),
        width: SUM,
        read: ({ teamMoney }) => [sumLine(amount(teamMoney))],
      },
    ];
  }
  return [
    {
      title: `${t('view.local.nationalPromotion.addPlayerAccount')}\n${t('view.local.nationalPromotion.directlyUnderLower')}`,
      width,
      read: ({ recommendUserName }) => [{ text: recommendUserName }],
    },
    {
      title: t('view.local.nationalPromotion.registrationTime'),
      width,
      // A record without a time gets an empty cell rather than a formatted date.
      read: ({ createTime }, timezone) => [
        { text: createTime ? stringFromTimestampYMD(createTime, timezone, '/').trim() : '' },
      ],
    },
    {
      title: t('view.local.nationalPromotion.state'),
      width,
      // An unknown status leaves the cell without text or colour.
      read: (row) => {
        const [name] = stateOf(row) ?? [];
        return [{ text: name && t(`view.local.nationalPromotion.${name}`), colour: colourOf(row), wraps: 2 }];
      },
    },
    {
      title: t('view.local.nationalPromotion.rewardAmount'),
      width,
      read: ({ rewardAmount }) => [sumLine(amount(rewardAmount))],
    },
  ];
}
