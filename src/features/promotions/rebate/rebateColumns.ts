import type { RakebackProcessData, RakebackRecordData } from '@/api/backwater';
import { formatMoney } from '@/common/tools/formatMoney';
import { t } from '@/core/i18n/i18n';
import { UIMacro } from '@/core/screenMetrics';
import { dayAndTime, type RecordColumn } from '@/features/records/table/RecordTable';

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
    read: ({ effectiveTransaction }) => [{ text: formatMoney(effectiveTransaction) }],
  },
  {
    title: t('view.local.rebate.receiveRakeBack'),
    width: 100,
    read: ({ receiveRakeback }) => [{ text: formatMoney(receiveRakeback) }],
  },
  {
    title: t('view.local.rebate.stayBackMoney'),
    width: 100,
    read: ({ unreceiveRakeback }) => [{ text: formatMoney(unreceiveRakeback) }],
  },
];

/** A quarter of the screen, or what a date needs. */
const TIME = Math.max(UIMacro.SCREEN_WIDTH / 4, 88);
const REST = (UIMacro.SCREEN_WIDTH - TIME) / 3;

/** Of each payment. They fit on the screen together. */
export const paymentColumns = (): RecordColumn<PaymentRow>[] => [
  {
    title: t('view.local.minePage.rakeBackTime'),
    width: TIME,
    read: ({ rakeBackTime }, timezone) => dayAndTime(rakeBackTime, timezone),
  },
  {
    title: t('view.local.minePage.gameType'),
    width: REST,
    read: ({ gameTypeName }) => [{ text: gameTypeName, wraps: 2 }],
  },
  {
    title: t('view.local.minePage.effectiveTransaction'),
    width: REST,
    read: ({ effectiveTransaction }) => [{ text: formatMoney(effectiveTransaction) }],
  },
  {
    title: t('view.local.minePage.rakeBackCash'),
    width: REST,
    read: ({ rakebackAmount }) => [{ text: formatMoney(rakebackAmount) }],
  },
];
