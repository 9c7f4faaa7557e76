/*
 * Serves the lucky wheels: the prize tables, a member's points, the draw itself and the list of
 * winners. No counter is kept for points or stock: both are worked out afresh from ledger entries
 * whose `about` begins with `wheel:`, the type and a colon. A draw checks points first, then
 * stock, then picks a prize and hands it to `reward` under a key with that same prefix, which is
 * how later counts find it.
 */
import type { RotaryType, TurntableDetail, WinnerRecord } from '../../src/api/activity.ts';
import { earlierWinners, FIRST_POINTS, introduction, wheels as wheelTable } from '../content/wheels.ts';
import { effectiveBets } from '../state/activity.ts';
import type { Member } from '../state/Members.ts';
import { asAmount } from '../state/money.ts';
import { reward } from '../state/reward.ts';
import type { SiteState } from '../state/SiteState.ts';
import { type ApiTable, forFullMembers, forMembers, ok, refused, tell } from './types.ts';

/**
 * Object.keys gives plain strings, hence the cast. The order of the table's keys is also the order
 * in which the gears are listed.
 */
const types = Object.keys(wheelTable) as RotaryType[];

/** What a member has won on a wheel. The ledger remembers it, and with it what the draws have cost. */
const winsOf = ({ ledger }: Member, type: RotaryType) =>
  ledger.entries.filter(({ about }) => about?.startsWith(`wheel:${type}:`));

/**
 * The stock is shared: wins are counted over the ledgers of the whole membership, so one member's
 * draw lowers what the others see.
 */
const leftOf = (type: RotaryType, { members }: SiteState) =>
  wheelTable[type].count - members.all().reduce((won, member) => won + winsOf(member, type).length, 0);

/**
 * Bets of 25,000 add 2 points, since the part below 10,000 is dropped. Past draws are priced from
 * the present table, so a changed `cost` also changes what earlier draws have used up.
 */
const pointsOf = (member: Member) =>
  FIRST_POINTS +
  Math.floor(effectiveBets(member) / 10_000) -
  types.reduce((spent, type) => spent + winsOf(member, type).length * wheelTable[type].cost, 0);

/** Each prize comes half as often as the one before it. */
function drawPrize(prizes: readonly number[]): number {
  // The callback ignores the prize and tosses a coin for each place: the first wins with 1/2, the
  // second with 1/4, the third with 1/8.
  const place = prizes.findIndex(() => Math.random() < 0.5);
  // If no toss wins, findIndex gives -1, which becomes place 0. With four prizes the first one
  // therefore comes with 1/2 + 1/16. An empty list yields 0.
  return prizes[Math.max(place, 0)] ?? 0;
}

/**
 * The refusal code differs by wheel, and the Record type demands one for each RotaryType.
 */
const GONE: Record<RotaryType, string> = { silver: '1853', gold: '1854', diamond: '1855' };

/** The lucky wheels. */
export const wheels: ApiTable = {
  '/activity-api/v5/integralOrigin/getTurntableDetail.html': forMembers(({ state }) =>
    ok<TurntableDetail>({
      activityRotaryGears: types.flatMap((rotaryType) =>
        wheelTable[rotaryType].prizes.map((money, gear) => ({ rotaryType, gear: String(gear + 1), money })),
      ),
      activityRotaryConfig: {
        silver: wheelTable.silver.cost,
        gold: wheelTable.gold.cost,
        diamond: wheelTable.diamond.cost,
      },
      activityRotaryConfigI18nMap: {
        zh_CN: { content: introduction.zh_CN },
        en_US: { content: introduction.en_US },
      },
      silver_rotaryGiftLeft: leftOf('silver', state),
      gold_rotaryGiftLeft: leftOf('gold', state),
      diamond_rotaryGiftLeft: leftOf('diamond', state),
    }),
  ),
  '/activity-api/v5/integralOrigin/getPersonTurntableRecords.html': forMembers(({ member }) =>
    ok({ personalRecords: { integral: pointsOf(member) } }),
  ),
  '/activity-api/v5/integralOrigin/rouletteDraw.html': forFullMembers((call) => {
    const { member, state, fields } = call;
    // Matching against the known types means that only a real key of the table is used to look up
    // cost and prizes below.
    const type = types.find((one) => one === fields['result.rotaryType']);
    if (!type) return refused('1', tell(call, '轮盘不存在', 'There is no such wheel'));
    const { cost, prizes } = wheelTable[type];
    // Points equal to the cost are enough and leave the member with none.
    if (pointsOf(member) < cost) return refused('1844', tell(call, '积分不足', 'Not enough points'));
    if (leftOf(type, state) <= 0) {
      return refused(GONE[type], tell(call, '奖项已抽取完毕', 'All prizes of this wheel are won'));
    }
    const money = drawPrize(prizes);
    // The id tells draws on the same wheel apart. Prizes are whole units and the ledger holds
    // cents, so a prize of 88 is booked as 8,800.
    reward(state, member, `wheel:${type}:${state.nextId()}`, money * 100);
    return { code: '1846', data: { money: asAmount(money * 100) }, message: '' };
  }),
  '/activity-api/v5/integralOrigin/getBonusRecords.html': ({ state }) => {
    // `at` travels along just for sorting, newest first, and is dropped once the latest 12 are cut
    // off. Sums go back from cents to whole units.
    const lately = state.members
      .all()
      .flatMap((member) =>
        types.flatMap((rotaryType) =>
          winsOf(member, rotaryType).map(({ sum, at }) => ({
            at,
            winner: { playerName: member.username, rotaryType, money: sum / 100 },
          })),
        ),
      )
      .sort((one, other) => other.at - one.at)
      .slice(0, 12)
      .map(({ winner }) => winner);
    return ok<{ realTimeRecording: WinnerRecord[]; jackpotRecord: [] }>({
      realTimeRecording: [
        ...lately,
        ...earlierWinners.map(([playerName, rotaryType, money]) => ({ playerName, rotaryType, money })),
      ],
      jackpotRecord: [],
    });
  },
};
