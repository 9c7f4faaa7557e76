/*
 * Answers the pages about inviting friends: summaries, lists of friends and bonuses, the rules,
 * and the claim that pays out. Friends come from the state and rewards from the referral
 * functions; this code reshapes them for several page formats. Most of the work is shared by a few
 * helpers, and myRecommend feeds three routes. Sums are in cents until they are put into an
 * answer. Days are numbered from the epoch and turned into moments by the site's own clock.
 */
import type {
  MyRecommendData,
  MyShareData,
  PlayerRecommendRecord,
  PlayerRecommendSummary,
  RecommendRecord,
  RuleDetailData,
  RuleDetailV2Data,
  TeamListData,
  V2BonusRecord,
  V2BonusSummary,
  V2RewardRecords,
} from '../../src/api/share.ts';
import { FRIEND, GRADES, TIERS } from '../content/friends.ts';
import type { Friend } from '../state/Friends.ts';
import type { Member } from '../state/Members.ts';
import type { Cents } from '../state/money.ts';
import { counts, due, earned, isToday, payDue, weeklyBonuses } from '../state/referral.ts';
import type { SiteState } from '../state/SiteState.ts';
import { siteDay, siteOffset, startOfDay } from '../state/siteDay.ts';
import { type ApiTable, type Call, forMembers, ok, refused, tell } from './types.ts';

/**
 * Milliseconds in a day, which turn a parsed date into the day number that startOfDay takes.
 */
const DAY = 86_400_000;
type MemberCall = Call & { member: Member };

const total = (rows: readonly { sum: Cents }[]) => rows.reduce((all, { sum }) => all + sum, 0);
const friendsOf = ({ member, state }: MemberCall) => state.friends.of(member);
/**
 * The path is appended directly, so siteUrl has to end with a slash.
 */
const linkOf = ({ member, state, siteUrl }: MemberCall) =>
  `${siteUrl}invite/?c=${state.friends.codeOf(member)}`;

/** What the member's friends have brought and was paid out. */
const received = ({ ledger }: Member): Cents =>
  total(ledger.entries.filter(({ kind }) => kind === 'recommend'));

/** Whether a moment is among the days asked for; the last one no longer is. */
function isAsked({ fields, state }: Call, prefix = ''): (at: number) => boolean {
  // A plain date is parsed as midnight UTC, so the division gives a whole number: 172,800,000 /
  // 86,400,000 is day 2. A missing or unreadable date gives NaN. The prefix is for pages that send
  // their fields as "search.startTime".
  const day = (name: string) => Date.parse(fields[`${prefix}${name}`] ?? '') / DAY;
  const [first, next] = [day('startTime'), day('endTime')];
  return (at) => at >= startOfDay(state, first) && at < startOfDay(state, next);
}

/**
 * Shifts the moment by the site's offset and then reads it as UTC, which shows the clock of the
 * site whatever zone the server is in. With an offset of eight hours, 16:30 UTC becomes 00:30 of
 * the next day.
 */
const clock = (at: number, state: SiteState) =>
  new Date(at + siteOffset(state)).toISOString().slice(0, 16).replace('T', ' ');
/**
 * The id of a weekly bonus is "week" and a day number, and the issue is that day as eight digits.
 * "week4" gives day 4, whose text 1970-01-05 becomes 19700105.
 */
const issueOf = (id: string, state: SiteState) =>
  clock(startOfDay(state, Number(id.slice('week'.length))), state)
    .slice(0, 10)
    .replaceAll('-', '');

const shareMessage = (call: Call) =>
  tell(
    call,
    '邀请好友加入，好友充值并投注达标后，您可获得推荐奖励；好友团队的有效投注每周还会为您带来红利。邀请越多，额外奖励越高。所有奖励一倍流水即可提款，红利每周一结算，五周内有效。',
    'Invite your friends. Each one who has paid in and bet enough earns you a reward, and what their teams bet brings you a bonus every week. The more friends, the higher the extra rewards. Bonuses are settled on Mondays and can be claimed for five weeks.',
  );

/**
 * The placeholders are numbered in the order of rewardAmounts, which is sent next to this
 * sentence. Changing the order in one place means changing it in the other.
 */
const rewardSentence = (call: Call) =>
  tell(
    call,
    '好友累计充值满{0}且有效投注满{1}，您即可获得{2}推荐奖励。',
    'For each friend who has paid in {0} and bet {1} you get {2}.',
  );
const rewardAmounts = [FRIEND.paidIn, FRIEND.bets, FRIEND.reward].map((sum) => sum / 100);

/**
 * Each grade uses its number of friends as its id too, so two grades can't share a number.
 */
const grades = GRADES.map(([effectivePlayer, sum]) => ({
  id: effectivePlayer,
  effectivePlayer,
  rewardMoney: sum / 100,
}));

/**
 * Collects the whole referral page of a member. Two other routes pick their parts out of the same
 * result, so a changed meaning here reaches them as well.
 */
function myRecommend(call: MemberCall): MyRecommendData {
  const { member, state, siteUrl } = call;
  const friends = friendsOf(call);
  // owed is what can be claimed now; its ids go out with the page and come back in the claim.
  // lastWeek is the first weekly bonus, and undefined for a member who has none.
  const [owed, [lastWeek]] = [due(member, state), weeklyBonuses(member, state)];
  // The first number of team() is how many people a friend has brought, so this sum holds the
  // indirect members.
  const others = friends.reduce((sum, friend) => sum + friend.team()[0], 0);
  const today = friends.filter(({ joinedAt }) => isToday(joinedAt, state));
  // earned mixes rewards for friends with weekly bonuses. The ids tell them apart, and only the
  // former belong in the total of rewards.
  const rewards = earned(member, state).filter(({ id }) => !id.startsWith('week'));
  // The two fields for yesterday are filled on the site day the bonus is dated, and show 0 on the
  // other days.
  const isNew = lastWeek && isToday(lastWeek.at, state);
  return {
    shareCode: state.friends.codeOf(member),
    shareUrl: linkOf(call),
    shareMsg: shareMessage(call),
    // One page of the site stands in for them all.
    recommendedCommunityList: ['chat', 'channel', 'group'].map((name) => ({
      communityIcon: `referral/${name}.webp`,
      iosLink: `${siteUrl}service/`,
      androidLink: `${siteUrl}service/`,
    })),
    myBonus: {
      shareMoney: total(owed) / 100,
      canReceiveReward: owed.length ? 1 : 0,
      ids: owed.map(({ id }) => id),
      yesterdayBonus: isNew ? lastWeek.sum / 100 : 0,
      yesterdayTeamBonus: isNew ? lastWeek.teamSum / 100 : 0,
      bonusesReceived: received(member) / 100,
    },
    myReward: {
      todayNewDirectSubordinate: today.length,
      todayRecommendedReward: (today.filter(counts).length * FRIEND.reward) / 100,
      totalRecommendedReward: total(rewards) / 100,
    },
    myTeam: { teamNum: friends.length + others, directNum: friends.length, nonDirectNum: others },
    rewardGridMap: { playerRecommendReceived: friends.filter(counts).length, rewardGrads: grades },
  };
}

const teamMember = (friend: Friend) => {
  const [recommendNum, effectiveRecommendNum] = friend.team();
  return { playName: friend.username, recommendNum, effectiveRecommendNum, todayRecommendNum: 0 };
};

/**
 * Splits the friends into those who count and those who don't, so a friend is in exactly one list.
 * The size of the team starts from the number of friends and adds what they brought: three friends
 * who brought 2, 0 and 1 make 6.
 */
function team(call: MemberCall): TeamListData {
  const friends = friendsOf(call);
  const counting = friends.filter(counts);
  return {
    oneself: [
      {
        playName: call.member.username,
        recommendNum: friends.length,
        effectiveRecommendNum: counting.length,
        todayRecommendNum: friends.filter(({ joinedAt }) => isToday(joinedAt, call.state)).length,
      },
    ],
    effectivePlayers: counting.map(teamMember),
    notEffectivePlayers: friends.filter((friend) => !counts(friend)).map(teamMember),
    directDepositAmount: friends.reduce((sum, friend) => sum + friend.paidIn(), 0) / 100,
    teamPlayerNum: friends.reduce((sum, friend) => sum + friend.team()[0], friends.length),
  };
}

/**
 * The dates asked for are compared with the moment the bonus is dated, not with the week its id
 * names. The answer shows both, as date and issue.
 */
function bonuses(call: MemberCall) {
  const isWanted = isAsked(call);
  return weeklyBonuses(call.member, call.state)
    .filter(({ at }) => isWanted(at))
    .map(({ id, sum, teamSum, at }) => ({
      issue: issueOf(id, call.state),
      date: clock(at, call.state),
      money: sum / 100,
      teamMoney: teamSum / 100,
    }));
}

function newFriends(call: MemberCall, prefix = ''): Friend[] {
  const isWanted = isAsked(call, prefix);
  // filter makes a new array, so the sort below, which works in place, does not reorder the list
  // kept in the state.
  const found = friendsOf(call).filter(({ joinedAt }) => isWanted(joinedAt));
  return found.sort((one, other) => other.joinedAt - one.joinedAt);
}

const chart = (name: string) => `/fserver/files/referral/${name}.webp`;
const bonusRule = (call: Call) =>
  tell(
    call,
    '<p>每周一结算上周团队的有效投注。</p><p><b>红利 = 团队有效投注额 × 抽成比例</b></p><p>团队有效玩家越多，抽成比例越高，最高 0.3%。</p>',
    '<p>What your team has bet is settled every Monday.</p><p><b>Bonus = valid bets of the team × share</b></p><p>The more friends count, the higher the share: up to 0.3%.</p>',
  );

/**
 * Makes a table with one entry, to be spread into the big one. Going through forMembers gives the
 * answer function a call that has its member. Of two entries with the same path the later one
 * would win.
 */
const paths = (name: string, answer: (call: MemberCall) => unknown): ApiTable => ({
  [`/mobile-api/v5/${name}.html`]: forMembers(answer),
});

/** Inviting friends: the plain page, and the programme in both its generations. */
export const share: ApiTable = {
  ...paths('mineOrigin/getUserPlayerRecommend', (call) => {
    // The friends who count are multiplied by the reward for one, so this sum ignores whether it
    // was claimed. In the list of tiers, perMille / 10 turns a share into percent: 3 becomes 0.3.
    const friends = friendsOf(call);
    const counting = friends.filter(counts).length;
    const { member, state } = call;
    return ok<PlayerRecommendSummary>({
      recommend: {
        user: friends.length,
        count: counting,
        single: (counting * FRIEND.reward) / 100,
        bonus: total(weeklyBonuses(member, state)) / 100,
      },
      code: linkOf(call),
      witchWithdraw: FRIEND.paidIn / 100,
      effectAmount: FRIEND.bets / 100,
      money: FRIEND.reward / 100,
      isReward: true,
      isBonus: true,
      gradientTempArrayList: TIERS.map((tier) => ({
        playerNum: tier.friends,
        proportion: tier.perMille / 10,
      })),
      activityRules: shareMessage(call),
    });
  }),
  ...paths('mineOrigin/getPlayerRecommendRecord', (call) =>
    ok<{ command: PlayerRecommendRecord[] }>({
      command: newFriends(call, 'search.').map((friend) => ({
        recommendUserName: friend.username,
        createTime: friend.joinedAt,
        status: counts(friend) ? tell(call, '已达成', 'Achieved') : tell(call, '未达成', 'Not yet'),
        rewardAmount: counts(friend) ? FRIEND.reward / 100 : 0,
      })),
    }),
  ),
  ...paths('allPersonRecommend/myRecommend', (call) => ok(myRecommend(call))),
  ...paths('allPersonRecommend/myShare', (call) => {
    const { shareCode, shareUrl, shareMsg, myBonus, myTeam } = myRecommend(call);
    // Yesterday is a day of the site's calendar, not the last 24 hours. Someone who joined at
    // 23:59 is in it two minutes later.
    const yesterday = siteDay(call.state) - 1;
    // Whether these friends count is judged now, so the reward shown for yesterday grows when one
    // of them qualifies later today.
    const cameThen = friendsOf(call).filter(({ joinedAt }) => siteDay(call.state, joinedAt) === yesterday);
    return ok<MyShareData>({
      shareCode,
      shareUrl,
      shareMsg,
      shareUserNum: myTeam?.directNum,
      preDayRecommendMonty: (cameThen.filter(counts).length * FRIEND.reward) / 100,
      preDayShareMoney: myBonus?.yesterdayBonus,
      shareMoney: myBonus?.shareMoney,
      ids: myBonus?.ids,
    });
  }),
  ...paths('allPersonRecommend/getUnReciveReward', (call) => {
    const { member, state, fields } = call;
    // The request names ids but no sum; what they are worth comes from the state. Without ids the
    // list holds one empty text. A second claim for the same ids is refused, because nothing is
    // due for them any more.
    if (payDue(member, state, (fields.ids ?? '').split(','))) return ok(null);
    return refused('1', tell(call, '暂无红利可领取', 'There is no bonus to claim'));
  }),
  ...paths('allPersonRecommend/ruleDetail', (call) =>
    ok<RuleDetailData>({
      adviceReward: rewardSentence(call),
      moneyArray: rewardAmounts,
      detailRule: shareMessage(call),
      recommendRule: bonusRule(call),
      relationChart: chart('relations'),
      teamRecomendRulse: TIERS.map(({ friends, bets, perMille, most }) => ({
        effectivePlayers: friends,
        effectiveBetting: bets / 100,
        maxReward: most ? most / 100 : '',
        pumpDetail: [`${perMille / 10}%`],
      })),
      showTpye: 3,
    }),
  ),
  ...paths('allPersonRecommend/recommendRecords', (call) => {
    // Type 0 asks for the weekly bonuses. Other values, and a missing one, get the friends and the
    // reward for each.
    if (call.fields.type === '0') return ok({ records: bonuses(call) });
    return ok<{ records: RecommendRecord[] }>({
      records: newFriends(call).map((friend) => ({
        recommendUserName: friend.username,
        createTime: friend.joinedAt,
        status: friend.status,
        rewardAmount: counts(friend) ? FRIEND.reward / 100 : 0,
      })),
    });
  }),
  ...paths('allPersonRecommend/teamList', (call) => ok(team(call))),
  ...paths('allPersonRecommendV2/ruleDetail', (call) =>
    ok<RuleDetailV2Data>({
      content1: shareMessage(call),
      content2: shareMessage(call),
      adviceReward: rewardSentence(call),
      moneyArray: rewardAmounts,
      cumulatedAdviceReward: tell(
        call,
        '累计推荐 3 位有效好友可额外获得{0}，人数越多奖励越高，最高可得{1}。',
        'Three friends who count bring another {0}, and a hundred bring {1}.',
      ),
      cumulatedMoneyArray: [grades[0], grades.at(-1)].map((grade) => grade?.rewardMoney ?? 0),
      bonusContent2: bonusRule(call),
      relationChart: {
        bounsChart: chart('bonus'),
        recommendRewardChart: chart('reward'),
        recommendGrandRewardChart: chart('cumulated'),
      },
    }),
  ),
  ...paths('allPersonRecommendV2/myBonus', (call) => {
    // myRecommend fills myBonus, but the type leaves it optional, hence the question marks and the
    // Number.
    const { myBonus } = myRecommend(call);
    return ok<V2BonusSummary>({
      shareMoney: Number(myBonus?.shareMoney),
      canReceiveReward: myBonus?.canReceiveReward,
      ids: myBonus?.ids,
      medal: chart('medal'),
    });
  }),
  ...paths('allPersonRecommendV2/bonusRecords', (call) => {
    const effectiveGoal = FRIEND.bets / 100;
    // Here type 1 asks for the friends, and everything else gets the weekly bonuses, unlike
    // recommendRecords, where 0 selects the bonuses.
    if (call.fields.type !== '1') return ok({ effectiveGoal, records: bonuses(call) });
    const { state, fields } = call;
    // This view covers a single day, so startTime alone is read and the span ends where the next
    // day begins.
    const day = Date.parse(fields.startTime ?? '') / DAY;
    const span = { from: startOfDay(state, day), until: startOfDay(state, day + 1) };
    // effectivePlayer is 0 for a friend who counts and 1 for one who doesn't. The bets are those
    // of the day asked for, while the deposits are the friend's full sum, shown as 0 for days
    // before the friend joined.
    return ok<{ effectiveGoal: number; records: V2BonusRecord[] }>({
      effectiveGoal,
      records: friendsOf(call).map((friend) => ({
        username: friend.username,
        effectivePlayer: counts(friend) ? 0 : 1,
        effectiveTotal: friend.bets(span) / 100,
        rechargeTotal: siteDay(state, friend.joinedAt) <= day ? friend.paidIn() / 100 : 0,
      })),
    });
  }),
  ...paths('allPersonRecommendV2/rewardCumulated', (call) =>
    ok({ playerRecomdReceived: friendsOf(call).filter(counts).length, rewardGrads: grades }),
  ),
  ...paths('allPersonRecommendV2/rewardRecords', (call) => {
    // Type 1 keeps the friends who count and type 2 those who don't. With another type the second
    // test is true at once, and nobody is left out.
    const isWanted = (friend: Friend) =>
      call.fields.type === '1' ? counts(friend) : call.fields.type !== '2' || !counts(friend);
    // The two totals are flags here, 1 once the friend has reached the amount and 0 before,
    // whereas bonusRecords sends sums under the same names. Called without a span, bets() is
    // compared with the whole goal.
    return ok<V2RewardRecords>({
      effectiveSetting: true,
      rechargeSetting: true,
      detail: newFriends(call)
        .filter(isWanted)
        .map((friend) => ({
          username: friend.username,
          createTime: friend.joinedAt,
          rechargeTotal: friend.paidIn() >= FRIEND.paidIn ? 1 : 0,
          effectiveTotal: friend.bets() >= FRIEND.bets ? 1 : 0,
        })),
    });
  }),
};
