import type { RotaryType, TurntableDetail } from '@/api/activity';
import { figureIn } from '@/core/decimals';
import { recordsIn } from '@/core/http/read';
import { type Plate, plateFor } from './plates';
import { rotaryTypes } from './wheelKinds';

export interface Slot {
  money: number;
  /** Of the prizes, from the cheapest on, counted from 0. */
  rank: number;
}

export interface Wheel {
  plate: Plate;
  /** Clockwise from the one under the pointer. */
  slots: readonly Slot[];
  /** In points. */
  cost: number;
  /** Prizes left; missing where the site doesn't say. */
  left?: number;
}

export type Wheels = Partial<Record<RotaryType, Wheel>>;

type Gear = NonNullable<TurntableDetail['activityRotaryGears']>[number];

function byGear({ gear: one }: Gear, { gear: other }: Gear): number {
  const difference = Number(one) - Number(other);
  if (!Number.isNaN(difference)) return difference;
  return String(one) < String(other) ? -1 : 1;
}

function buildWheel(detail: TurntableDetail, type: RotaryType): Wheel | undefined {
  const gears = recordsIn(detail.activityRotaryGears).filter(({ rotaryType }) => rotaryType === type);
  const prizes = gears.sort(byGear).map(({ money }) => figureIn(money) ?? 0);
  const plate = plateFor(prizes.length);
  const cost = figureIn(detail.activityRotaryConfig?.[type]);
  if (!plate || cost === undefined) return undefined;
  return {
    plate,
    slots: plate.order.map((rank) => ({ rank, money: prizes[rank] ?? 0 })),
    cost,
    left: figureIn(detail[`${type}_rotaryGiftLeft`]),
  };
}

/** The site's wheels. One that can't be drawn from what the site says is left out. */
export const buildWheels = (detail: TurntableDetail): Wheels =>
  Object.fromEntries(
    rotaryTypes.flatMap((type) => {
      const wheel = buildWheel(detail, type);
      return wheel ? [[type, wheel]] : [];
    }),
  );

/** The site's own words on the event, HTML, in the member's language or else in Chinese. */
export function introductionOf(
  { activityRotaryConfigI18nMap: texts }: TurntableDetail,
  lang: string,
): string {
  return texts?.[lang.replace('-', '_')]?.content || texts?.zh_CN?.content || '';
}
