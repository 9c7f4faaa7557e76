/*
 * Declares what each referral screen is given: parts of the redux state, and the calls of the
 * share service it may make. A view wrapped in one of these containers finds the calls on its
 * store and the state under redux, as the award and team records do. The screens thus never reach
 * for the service themselves.
 */
import { createContainer } from '@/containers/createContainer';
import type { RootState } from '@/store/createReduxStore';

/**
 * One selector serves several containers, both as pick and as redux.
 */
const memberAndSite = ({ user, config }: RootState) => ({ user, config });

/** Sharing with a friend, where the site has no referral programme. */
export const FriendShareContainer = createContainer({
  rebuild: 'never',
  pick: ({ user }) => ({ timezone: user.timezone }),
  services: ({ share }) => ({
    // A call wrapped like this takes no argument and sends an empty query. Those passed on bare
    // take their query from the screen.
    getUserPlayerRecommend: () => share.getUserPlayerRecommend({}),
    getPlayerRecommendRecord: share.getPlayerRecommendRecord,
    getMyShareImage: share.getMyShareImage,
  }),
});

/** The programme's page, around its tabs. */
export const SharingContainer = createContainer({ redux: ({ config }) => ({ config }) });

// The tabs of the referral page.

export const MyShareContainer = createContainer({
  redux: ({ config }) => ({ config }),
  services: ({ share }) => ({
    getMyShare: () => share.getMyShare({}),
    getNewMyShare: () => share.getNewMyShare({}),
    getUnReceiveReward: share.getUnReceiveReward,
    getMyShareImage: share.getMyShareImage,
  }),
});

export const AwardRuleContainer = createContainer({
  rebuild: 'never',
  pick: ({ user }) => ({ user }),
  redux: memberAndSite,
  services: ({ share }) => ({ getRuleDetail: () => share.getRuleDetail() }),
});

export const AwardRecordContainer = createContainer({
  rebuild: 'never',
  pick: memberAndSite,
  redux: memberAndSite,
  // Passed on bare, because the award record adds its span, type and paging to each call.
  services: ({ share }) => ({ getRecommendRecords: share.getRecommendRecords }),
});

export const TeamRecordContainer = createContainer({
  rebuild: 'never',
  // The team record reads no redux state, so none is declared.
  services: ({ share }) => ({ getTeamList: () => share.getTeamList({}) }),
});

/** The second generation of the programme. */
export const AllPersonRecommendV2Container = createContainer({
  rebuild: 'never',
  pick: memberAndSite,
  redux: memberAndSite,
  services: ({ share }) => ({
    getV2RuleDetail: () => share.getV2RuleDetail(),
    getV2MyShare: share.getV2MyShare,
    getV2Bonus: () => share.getV2Bonus({}),
    getV2BonusRecords: share.getV2BonusRecords,
    getV2RewardCumulated: () => share.getV2RewardCumulated({}),
    getV2RewardRecords: share.getV2RewardRecords,
    getUnReceiveReward: share.getUnReceiveReward,
  }),
});
