/*
 * Drives the referral pages against a fake catalogue, and checks both what a member sees and what
 * was asked for. A case sets its answers, opens a page in the test lobby, presses by visible text
 * and waits before it looks. Held answers stop a request midway, which lets a case act while a
 * claim or a reload is still open.
 */
import { fakeCatalogue, heldAnswer } from '@testing/fakeCatalogue';
import { testLobby } from '@testing/testLobby';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ReferralQuery } from '@/api/share';
import { changeConfig } from '@/store/actions/homeActions';
import V2RewardCumulated from './bonus/V2RewardCumulated';
import FriendShareScreen from './friendShare/FriendShareScreen';
import { MyShareTab } from './myShare/MyShareTab';
import { AwardRecord } from './records/AwardRecord';
import { TeamRecord } from './records/TeamRecord';
import { AwardRuleTab } from './rules/AwardRuleTab';
import { pagesOf } from './SharingScreen';

jest.mock('@/platform/refreshControl', () => ({ RefreshControl: 'RefreshControl' }));

const lobby = testLobby();
/**
 * Gives one boolean per text, in the order asked, so a single expectation covers what is there and
 * what is not. The query form doesn't throw on absent or repeated texts.
 */
const sees = (...texts: (string | RegExp)[]) => texts.map((text) => screen.queryAllByText(text).length > 0);
/**
 * getByText throws unless exactly one element matches, so a press also proves that the text is
 * there once.
 */
const press = (text: string) => fireEvent.press(screen.getByText(text));

/**
 * Whether a reward can be claimed follows from the sum: '36.5' gives 1 and '0' gives 0. The ids
 * stay the same in both.
 */
const share = (shareMoney: string) => ({
  code: '0',
  data: {
    shareCode: 'AB12',
    shareUrl: 'https://site.example/?c=AB12',
    myBonus: { shareMoney, canReceiveReward: Number(shareMoney) ? 1 : 0, ids: [7, 8] },
    myReward: { totalRecommendedReward: 18 },
    rewardGridMap: {
      playerRecommendReceived: 3,
      rewardGrads: [{ id: 1, effectivePlayer: 3, rewardMoney: 8.8 }],
    },
  },
});
const openShare = (promotionVersion = 'v2') =>
  lobby.open(<MyShareTab promotionVersion={promotionVersion} showReward={false} showDividend={false} />);

// The reward switch accounts for the fourth page.
test.each([
  [{ showReward: true, showDividend: false }, 4],
  [{ showReward: false, showDividend: false }, 3],
])('with the switches %p there are %p pages', (switches, count) => {
  expect(pagesOf({ promotionVersion: 'v2', ...switches })).toHaveLength(count);
});

it('claims all that is due once for two taps, and shows how it stands before it says so', async () => {
  const { answer, give } = heldAnswer();
  const claims: unknown[] = [];
  // Read anew at each load, so changing it later changes what the next load answers.
  let due = '36.5';
  const asked = fakeCatalogue({
    share: {
      getNewMyShare: () => share(due),
      getUnReceiveReward: (fields: unknown) => {
        claims.push(fields);
        return answer;
      },
    },
  });
  await openShare();
  expect(sees('36.50', '额外推荐奖励', '我的红利')).toEqual([true, true, false]);
  // Both taps fall while the claim is held open, so the second meets one under way.
  await press('领取');
  await press('领取');
  // Must change before the claim is answered, because the page loads the share again after that.
  due = '0';
  await act(async () => give({ code: '0' }));
  await lobby.wait();
  expect(claims).toEqual([{ ids: '7,8' }]);
  // The last request is the reload, not the claim, and by then the old sum has gone from the page.
  expect(asked.at(-1)).toBe('getNewMyShare');
  expect(sees('36.50', '领取成功')).toEqual([false, true]);
  // With nothing due any more, a further tap must not add a claim.
  await press('领取');
  expect(claims).toHaveLength(1);
});

it('claims nothing again while the page still shows what was claimed', async () => {
  const { answer, give } = heldAnswer();
  // The first load answers at once and the second is held, so after the claim the page still shows
  // the old 5.
  const shares = [share('5'), answer];
  const asked = fakeCatalogue({
    share: { getNewMyShare: () => shares.shift(), getUnReceiveReward: { code: '0' } },
  });
  await openShare();
  await press('领取');
  await lobby.wait();
  // This tap comes after the claim succeeded but before the reload has answered.
  await press('领取');
  await lobby.wait();
  await act(async () => give(share('0')));
  await lobby.wait();
  expect(asked.filter((name) => name === 'getUnReceiveReward')).toHaveLength(1);
  expect(sees('领取成功')).toEqual([true]);
});

it('says why a claim was refused, and offers to load again what did not come', async () => {
  // The first load yields nothing, which brings up the retry button; the next one brings the 5.
  const answers = [undefined, share('5'), share('5')];
  fakeCatalogue({
    share: {
      getNewMyShare: () => answers.shift(),
      getUnReceiveReward: { code: '1', message: 'not today' },
    },
  });
  await openShare('v1');
  await press('重试');
  await lobby.wait();
  // Version 'v1' lacks the heading that the claim test finds under 'v2'.
  expect(sees('5.00', '额外推荐奖励')).toEqual([true, false]);
  await press('领取');
  await lobby.wait();
  expect(sees('not today', '领取成功')).toEqual([true, false]);
});

it('shows no rows of one type under the titles of the other', async () => {
  const queries: ReferralQuery[] = [];
  fakeCatalogue({
    share: {
      getRecommendRecords: (query: ReferralQuery) => {
        queries.push(query);
        // The fake answers by the type in the query, so each type gets rows of its own shape.
        const bonus = { issue: '20240101', money: 5, teamMoney: 0 };
        const reward = { recommendUserName: 'xiaoyu', status: 3, rewardAmount: 18 };
        return { code: '0', data: { records: [query.type === '0' ? bonus : reward] } };
      },
    },
  });
  lobby.store.dispatch(changeConfig({ showReward: true, showDividend: true }));
  await lobby.open(<AwardRecord />);
  expect(sees('20240101', '0.00')).toEqual([true, true]);
  await fireEvent.press(screen.getByLabelText(/^类型/));
  await press('推荐奖励');
  await press('确定');
  await lobby.wait();
  // Choosing a type clears the old rows at once, but neither the new titles nor the notice of an
  // empty list may show before a search.
  expect(sees('20240101', '新增玩家账号', '目前暂无数据')).toEqual([false, false, false]);
  // Still the opening query alone: confirming the type sends none.
  expect(queries).toHaveLength(1);
  await press('搜索');
  await lobby.wait();
  // Status 3 is shown in words, and the reward's sum does not appear with a currency sign.
  expect(sees('xiaoyu', '账户冻结', '¥18.00')).toEqual([true, true, false]);
  expect(queries.map(({ type }) => type)).toEqual(['0', '1']);
});

it('shows the groups that came, though the member’s own line is missing', async () => {
  fakeCatalogue({
    share: {
      getTeamList: {
        code: '0',
        data: { effectivePlayers: [{ playName: 'xiaoyu' }, { playName: 'mumu' }], notEffectivePlayers: [] },
      },
    },
  });
  await lobby.open(<TeamRecord />);
  // The count of 2 is the number of players that came. The empty group gets no heading.
  expect(sees('有效推荐玩家(人数:2)', /非有效/, '目前暂无数据')).toEqual([true, false, false]);
});

it('searches the days of now, though the page was opened before midnight', async () => {
  const ends: string[] = [];
  fakeCatalogue({
    share: {
      getRecommendRecords: ({ endTime }: ReferralQuery) => {
        ends.push(endTime);
        return { code: '0', data: {} };
      },
    },
  });
  lobby.store.dispatch(changeConfig({ timezone: 'GMT+08:00' }));
  // Months count from 0, so this is 2 March 15:50 UTC, or 23:50 at GMT+08:00. Twenty minutes later
  // it is 00:10 on 3 March there.
  jest.setSystemTime(Date.UTC(2024, 2, 2, 15, 50));
  await lobby.open(<AwardRecord />);
  jest.setSystemTime(Date.UTC(2024, 2, 2, 16, 10));
  await press('搜索');
  await lobby.wait();
  // The end is the day after the current one: 3 March before midnight and 4 March after it.
  expect(ends).toEqual(['2024-03-03', '2024-03-04']);
});

/**
 * Makes a successful answer whose named fields are all null: nulls('code') nulls the field in
 * data, not the '0' outside it.
 */
const nulls = (...fields: string[]) => ({
  code: '0',
  data: Object.fromEntries(fields.map((field) => [field, null])),
});

test.each([
  [
    'share',
    <MyShareTab key="" promotionVersion="v2" showReward showDividend />,
    nulls('shareUrl', 'recommendedCommunityList', 'myBonus', 'myReward', 'myTeam', 'rewardGridMap'),
    '我的团队',
  ],
  ['friends', <FriendShareScreen key="" />, nulls('recommend', 'code'), '分享记录'],
  ['team', <TeamRecord key="" />, nulls('oneself', 'effectivePlayers'), '目前暂无数据'],
  [
    'rules',
    <AwardRuleTab key="" />,
    { code: '0', data: { adviceReward: '{0}', moneyArray: null } },
    '推荐规则',
  ],
  ['rewards', <V2RewardCumulated key="" />, nulls('rewardGrads'), '目前暂无数据'],
])(
  'the page of %s stands though the server sends null for what it lacks',
  async (_page, page, answer, text) => {
    // The case's answer serves several requests alike, so the table needn't say which one a page
    // makes.
    fakeCatalogue({
      share: {
        getNewMyShare: answer,
        getUserPlayerRecommend: answer,
        getTeamList: answer,
        getRuleDetail: answer,
        getV2RewardCumulated: answer,
        getV2RewardRecords: { code: '0', data: null },
      },
    });
    lobby.store.dispatch(changeConfig({ showReward: true }));
    await lobby.open(page);
    // The text proves that the page was drawn at all; what it shows in place of the nulls is not
    // checked.
    expect(sees(text)).toEqual([true]);
  },
);
