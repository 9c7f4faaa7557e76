import type { RakebackProcessData, RakebackRecordData } from '@/api/backwater';
import { formatMoney } from '@/common/tools/formatMoney';
import { t } from '@/core/i18n/i18n';
import { UIMacro } from '@/core/screenMetrics';
import { dayAndTime, type RecordColumn, sumLine } from '@/features/records/table/RecordTable';

type GameType = NonNullable<RakebackProcessData['gameTypes']>[number];
export type ProviderRow = NonNullable<GameType['apiTypeBetDetailList']>[number];
export type PaymentRow = NonNullable<RakebackRecordData['rakebacks']>[number];

/** Of each provider: the share that comes back of its bets, and how much of it has. */
export const providerColumns = (): RecordColumn<ProviderRow>[] => [
  {
    title: t('view.local.rebate.gameName'),
    width: 100,
    read: ({ apiName }) => [{ text: apiName, wraps: 2 }],
  },
  {
    title: t('view.local.rebate.gameType'),
    width: 100,
    read: ({ gameTypeName }) => [{ text: gameTypeName }],
  },
  {
    title: t('view.local.rebate.rakeBackRatio'),
    width: 100,
    read: ({ ratio }) => [{ text: ratio === undefined ? undefined : String(ratio) }],
  },
  {
    title: t('view.local.rebate.effectiveTransaction'),
    width: 100,
    read: ({ effectiveTransaction }) => [sumLine(formatMoney(effectiveTransaction))],
  },
  {
    title: t('view.local.rebate.receiveRakeBack'),
    width: 100,
    read: ({ receiveRakeback }) => [sumLine(formatMoney(receiveRakeback))],
  },
  {
    title: t('view.local.rebate.stayBackMoney'),
    width: 100,
    read: ({ unreceiveRakeback }) => [sumLine(formatMoney(unreceiveRakeback))],
  },
];

/** What a date and the name of a kind of games need; the rest is for the sums, which can be long. */
const [TIME, TYPE] = [88, 76];
const SUM = (UIMacro.SCREEN_WIDTH - TIME - TYPE) / 2;

/** Of each payment. They fit on the screen together. */
export const paymentColumns = (): RecordColumn<PaymentRow>[] => [
  {
    title: t('view.local.minePage.rakeBackTime'),
    width: TIME,
    read: ({ rakeBackTime }, timezone) => dayAndTime(rakeBackTime, timezone),
  },
  {
    title: t('view.local.minePage.gameType'),
    width: TYPE,
    read: ({ gameTypeName }) => [{ text: gameTypeName, wraps: 2 }],
  },
  {
    title: t('view.local.minePage.effectiveTransaction'),
    width: SUM,
    read: ({ effectiveTransaction }) => [sumLine(formatMoney(effectiveTransaction))],
  },
  {
    title: t('view.local.minePage.rakeBackCash'),
    width: SUM,
    read: ({ rakebackAmount }) => [sumLine(formatMoney(rakebackAmount))],
  },
];
