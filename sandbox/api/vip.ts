/*
 * Works out a member's grade from all they have paid in and bet, shows the way to the next one,
 * and hands out the gifts of the current grade. The grade isn't stored but counted anew at each
 * call. Gifts are booked under a name from `nameOf`, which both the overview of privileges and the
 * claim use, so what shows as claimed is what would be refused.
 */
import type { VipDetail, VipPrivilegeData, VipReward } from '../../src/api/vip.ts';
import { type Grade, vipLadder } from '../content/vipLadder.ts';
import { effectiveBets, paidIn } from '../state/activity.ts';
import type { Member } from '../state/Members.ts';
import { isRewarded, reward } from '../state/reward.ts';
import type { SiteState } from '../state/SiteState.ts';
import { siteSpan } from '../state/siteDay.ts';
import { type ApiTable, forMembers, ok, refused, tell } from './types.ts';

type Gift = keyof Grade['gifts'];

/** The number of a member's grade. A target has to be passed, not just met. */
export function gradeOf(member: Member, state: SiteState): number {
  const [deposits, bets] = [paidIn(member, state), effectiveBets(member)];
  const isReached = (grade: Grade, number: number) =>
    number === 0 || (deposits > grade.deposits && bets > grade.bets);
  // Counts the grades reached, less one because they start at 0: reaching grades 0, 1 and 2 gives
  // 3 - 1 = 2. Grade 0 always counts, so this is never -1. It holds only while the targets rise
  // along the ladder.
  return vipLadder.filter(isReached).length - 1;
}

/** What a gift is booked as: one for each grade, one a week, one a month. */
function nameOf(gift: Gift, grade: number, state: SiteState): string {
  // Only the promotion is booked by grade. The weekly and monthly gifts go by the start of their
  // period, so moving up in the middle of a week brings no second weekly gift.
  const turns = {
    vip_promotion: grade,
    vip_weekly: siteSpan(state, 'week')[0],
    vip_monthly: siteSpan(state, 'month')[0],
  };
  return `${gift}:${turns[gift]}`;
}

const giftsOf = (grade: Grade): VipReward[] =>
  Object.entries(grade.gifts).map(([transactionWay, sum]) => ({ transactionWay, gift: sum / 100 }));

function privileges(member: Member, state: SiteState): VipPrivilegeData {
  const [deposits, bets] = [paidIn(member, state), effectiveBets(member)];
  const number = gradeOf(member, state);
  const next = vipLadder[number + 1];
  // Each half is capped at 1, so plenty of one can't make up for the other: half the deposits and
  // triple the bets give (0.5 + 1) / 2 = 0.75. On the top grade there is no next, and the bar is
  // full.
  const share = next ? (Math.min(1, deposits / next.deposits) + Math.min(1, bets / next.bets)) / 2 : 1;
  return {
    vipGrad: `VIP${number}`,
    vipGradCode: String(number),
    ...(next ? { nextVipGrad: `VIP${number + 1}`, nextVipGradCode: String(number + 1) } : {}),
    progressBar: Math.floor(share * 1000) / 1000,
    totalDepositAmount: deposits / 100,
    totalEffectiveAmount: bets / 100,
    promotionCondition: '3',
    vipGradsCurrent: giftsOf(vipLadder[number] as Grade).map((gift) => ({
      ...gift,
      checkState: isRewarded(member, nameOf(gift.transactionWay as Gift, number, state)) ? '40' : '10',
    })),
    vipGradsAlias: vipLadder.map((grade, place) => ({
      gradCode: `VIP${place}`,
      gradAlias: `VIP${place}`,
      depositAmount: grade.deposits / 100,
      effectiveAmount: grade.bets / 100,
      vipGradsNow: giftsOf(grade),
    })),
  };
}

/** The ladder of grades that deposits and bets lead up, and the gifts on it. */
export const vip: ApiTable = {
  '/activity-api/v5/Vip/getVipPrivilege.html': forMembers(({ member, state }) =>
    ok(privileges(member, state)),
  ),
  '/activity-api/v5/Vip/getVipDetail.html': forMembers((call) =>
    ok<VipDetail>({
      vipDetails: { keyTwo: [{ key: 'deposit' }], keyThree: [{ key: 'effective' }] },
      vipIntroduction: tell(
        call,
        '1. 累计存款与累计有效投注均超过目标后，系统自动晋级。\n2. 晋级彩金每个等级可领取一次；周礼金每周一、月礼金每月一日更新。\n3. 礼金一倍流水即可提款，逾期未领不予补发。\n4. 等级一经达到，永久保留。',
        '1. Once your deposits and your effective bets have both passed their targets, you move up by yourself.\n2. Each level has one advance bonus. The weekly bonus is renewed on Mondays, the monthly bonus on the first of the month.\n3. Bonuses must be bet once before they can be withdrawn. What was not claimed in time is gone.\n4. You never lose a level.',
      ),
    }),
  ),
  '/activity-api/v5/Vip/getApplyStatus.html': forMembers((call) => {
    const { member, state, fields } = call;
    const number = gradeOf(member, state);
    const gift = fields['search.transactionWay'] as Gift;
    const gifts = vipLadder[number]?.gifts;
    // `gift` is whatever text was sent, as the cast checks nothing. `hasOwn` keeps out inherited
    // names such as `toString`, which would otherwise pass as a sum. An unknown gift and one of 0
    // are refused alike.
    const sum = gifts && Object.hasOwn(gifts, gift) ? gifts[gift] : 0;
    if (!sum) return refused('1', tell(call, '当前等级没有这份礼金', 'Your level has no such bonus'));
    if (!reward(state, member, nameOf(gift, number, state), sum)) {
      return refused('1', tell(call, '您已领取过这份礼金', 'You have had this bonus already'));
    }
    return ok(null);
  }),
};
