/*
 * Keeps a member's run of daily sign-ins and pays for it: a reward at each signing, and gifts for
 * long runs. Everything rests on three values in member.sign: the last day signed, the streak and
 * the highest gift taken. The handlers change these first and then build the answer from them, so
 * the app sees the new state.
 */
import type { SignDetail } from '../../src/api/task.ts';
import { credit } from '../state/credit.ts';
import type { Member } from '../state/Members.ts';
import { asAmount } from '../state/money.ts';
import type { SiteState } from '../state/SiteState.ts';
import { siteDay } from '../state/siteDay.ts';
import { type ApiTable, type Call, forFullMembers, ok, refused, tell } from './types.ts';

/** For the days of a streak, which begins anew after seven. */
const DAILY = [188, 288, 388, 588, 688, 888, 1888];
/**
 * Sums are in cents, so 3800 is 38. The order matters, as member.sign.gifts refers to a gift by
 * its place here, counted from 1.
 */
const GIFTS = [
  { days: 10, sum: 3800 },
  { days: 30, sum: 12_800 },
  { days: 60, sum: 38_800 },
];

export const hasSigned = (member: Member, state: SiteState): boolean =>
  member.sign.lastDay === siteDay(state);

/**
 * A streak holds if the last signing was today or yesterday. With lastDay 100 it still counts on
 * day 101 and reads as 0 on day 102, though the stored number stays until the next signing.
 */
const streakOf = ({ sign }: Member, state: SiteState) =>
  sign.lastDay >= siteDay(state) - 1 ? sign.streak : 0;

/**
 * Grades count from 1. A streak of 35 gives [1, 2] if no gift was taken, and [2] after the first.
 */
const gradesFor = (member: Member, state: SiteState) =>
  GIFTS.flatMap(({ days }, index) =>
    index >= member.sign.gifts && streakOf(member, state) >= days ? [index + 1] : [],
  );

function detailOf(call: Call & { member: Member }): SignDetail {
  const { member, state } = call;
  const rules = tell(
    call,
    '<p>1. 每天可签到一次，连续签到奖励逐日提高，七天一轮。</p><p>2. 中断后从第一天重新开始。</p><p>3. 连续签到满 10、30、60 天可各领取一份累计礼金。</p><p>4. 礼金一倍流水即可提款。</p>',
    '<p>1. Sign in once a day; the reward grows for seven days, then begins anew.</p><p>2. A missed day starts again at day one.</p><p>3. There is a gift for 10, 30 and 60 days in a row.</p>',
  );
  return {
    continueSign: !hasSigned(member, state),
    continueNum: streakOf(member, state),
    maxNum: member.sign.streak,
    totalNum: member.sign.gifts,
    availableTotalGrads: gradesFor(member, state),
    continueRewards: DAILY.map(asAmount),
    totalRewards: GIFTS.map(({ sum }) => asAmount(sum)),
    rules,
  };
}

/** Signing in for the day, with its rewards. */
export const dailySign: ApiTable = {
  '/activity-api/v5/taskOrigin/signDetail.html': forFullMembers((call) => ok(detailOf(call))),
  '/activity-api/v5/taskOrigin/continueSign.html': forFullMembers((call) => {
    const { member, state } = call;
    if (hasSigned(member, state))
      return refused('1', tell(call, '今日已签到，明天再来', 'Signed in already today'));
    // This must come before lastDay is set: otherwise a broken streak would look unbroken and go
    // on growing.
    member.sign.streak = streakOf(member, state) + 1;
    member.sign.lastDay = siteDay(state);
    // Day 8 gives (8 - 1) % 7 = 0, so it pays 188 again.
    credit(state, member, DAILY[(member.sign.streak - 1) % DAILY.length] ?? 0);
    return ok(detailOf(call));
  }),
  '/activity-api/v5/taskOrigin/grandTotalSign.html': forFullMembers((call) => {
    const { member, state } = call;
    // Takes the lowest open grade, so several open gifts need a call each. With none open the
    // index is -1, which finds no gift.
    const [grade] = gradesFor(member, state);
    const gift = GIFTS[(grade ?? 0) - 1];
    if (!grade || !gift) return refused('1', tell(call, '累计天数未达到', 'Not enough days yet'));
    member.sign.gifts = grade;
    credit(state, member, gift.sum);
    return ok(detailOf(call));
  }),
};
