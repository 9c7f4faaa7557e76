import type { ApiEnvelope } from '@/core/http/types';
import { mobileApi } from './apiPaths';
import { form, MOVES_MONEY, query } from './method';
import type { Amount, Id, Paging } from './types';

/** Referrals: the older friend share, and the referral programme in its two generations. */
export const share = {
  getUserPlayerRecommend: form<ApiEnvelope<PlayerRecommendSummary>>(mobileApi.share.getUserPlayerRecommend),
  getPlayerRecommendRecord: form<
    ApiEnvelope<{ command?: PlayerRecommendRecord[] }>,
    { 'search.startTime': string; 'search.endTime': string }
  >(mobileApi.share.getPlayerRecommendRecord),
  getMyShare: form<ApiEnvelope<MyShareData>>(mobileApi.recommend.myShare),
  getNewMyShare: form<ApiEnvelope<MyRecommendData>>(mobileApi.recommend.newMyShare),
  getRuleDetail: query<ApiEnvelope<RuleDetailData>>(mobileApi.recommend.ruleDetail),
  getRecommendRecords: form<ApiEnvelope<{ records?: RecommendRecord[] }>, ReferralQuery & Paging>(
    mobileApi.recommend.recommendRecords,
  ),
  getTeamList: form<ApiEnvelope<TeamListData>>(mobileApi.recommend.teamList),
  /** Claims bonuses; their ids come joined by ",". */
  getUnReceiveReward: form<ApiEnvelope, { ids: string }>(mobileApi.recommend.getUnReceiveReward, MOVES_MONEY),
  getMyShareImage: form(mobileApi.recommend.myShareImage),
  getV2RuleDetail: query<ApiEnvelope<RuleDetailV2Data>>(mobileApi.recommend.ruleDetailV2),
  getV2MyShare: form(mobileApi.recommend.myShareV2),
  getV2Bonus: form<ApiEnvelope<V2BonusSummary>>(mobileApi.recommend.myBonusV2),
  getV2BonusRecords: form<ApiEnvelope<{ effectiveGoal?: Amount; records?: V2BonusRecord[] }>, ReferralQuery>(
    mobileApi.recommend.bonusRecordsV2,
  ),
  getV2RewardCumulated: form<ApiEnvelope<{ playerRecomdReceived?: Amount; rewardGrads?: RewardGrade[] }>>(
    mobileApi.recommend.rewardCumulatedV2,
  ),
  getV2RewardRecords: form<ApiEnvelope<V2RewardRecords>, ReferralQuery>(mobileApi.recommend.rewardRecordsV2),
};

export interface ReferralQuery {
  startTime: string;
  endTime: string;
  type: string;
}

export interface PlayerRecommendSummary {
  recommend?: { user?: Amount; count?: Amount; bonus?: Amount; single?: Amount };
  /** The share link; its parameter `c` is the share code. */
  code?: string;
  witchWithdraw?: Amount;
  effectAmount?: Amount;
  money?: Amount;
  isReward?: boolean;
  isBonus?: boolean;
  gradientTempArrayList?: { playerNum: Amount; proportion: Amount }[];
  activityRules?: string;
}

export interface PlayerRecommendRecord {
  recommendUserName: string;
  createTime: number;
  status?: string;
  rewardAmount?: Amount;
}

export interface MyShareData {
  shareCode?: string;
  shareUrl?: string;
  shareMsg?: string | null;
  shareUserNum?: Amount;
  preDayRecommendMonty?: Amount;
  preDayShareMoney?: Amount;
  shareMoney?: Amount;
  ids?: Id[];
}

export interface MyRecommendData {
  shareCode?: string;
  shareUrl?: string;
  shareMsg?: string | null;
  recommendedCommunityList?: { communityIcon: string; iosLink?: string; androidLink?: string }[];
  myBonus?: {
    shareMoney?: Amount;
    /** 0 when there is nothing to claim. */
    canReceiveReward?: Amount;
    ids?: Id[];
    yesterdayBonus?: Amount;
    yesterdayTeamBonus?: Amount;
    bonusesReceived?: Amount;
  };
  myReward?: {
    todayNewDirectSubordinate?: Amount;
    todayRecommendedReward?: Amount;
    totalRecommendedReward?: Amount;
  };
  myTeam?: { teamNum?: Amount; directNum?: Amount; nonDirectNum?: Amount };
  rewardGridMap?: { playerRecommendReceived?: Amount; rewardGrads?: RewardGrade[] };
}

export interface RewardGrade {
  id: Id;
  /** How many players it takes. */
  effectivePlayer: Amount;
  rewardMoney: Amount;
}

export interface RuleDetailData {
  /** "{0}" and so on stand for the amounts. */
  adviceReward?: string;
  moneyArray?: Amount[];
  detailRule?: string;
  /** HTML. */
  recommendRule?: string;
  relationChart?: string;
  teamRecomendRulse?: {
    effectivePlayers?: Amount;
    effectiveBetting?: Amount;
    maxReward?: Amount;
    pumpDetail?: string[];
  }[];
  /** What the tiers go by: 1 players, 2 bets, 3 both. */
  showTpye?: Id;
}

export interface RuleDetailV2Data {
  content1?: string;
  content2?: string;
  adviceReward?: string;
  moneyArray?: Amount[];
  cumulatedAdviceReward?: string;
  cumulatedMoneyArray?: Amount[];
  /** HTML. */
  bonusContent2?: string;
  relationChart?: { bounsChart?: string; recommendRewardChart?: string; recommendGrandRewardChart?: string };
}

/** Bonuses fill the first four fields, rewards the others. */
export interface RecommendRecord {
  issue?: string;
  date?: string;
  money?: Amount;
  teamMoney?: Amount;
  recommendUserName?: string;
  createTime?: number;
  /** 1 normal, 2 disabled, 3 account frozen, 4 balance frozen, 5 overdue. */
  status?: Amount;
  rewardAmount?: Amount;
}

export interface TeamMember {
  playName: string;
  recommendNum?: Amount;
  effectiveRecommendNum?: Amount;
  todayRecommendNum?: Amount;
}

export interface TeamListData {
  oneself?: TeamMember[];
  effectivePlayers?: TeamMember[];
  notEffectivePlayers?: TeamMember[];
  directDepositAmount?: Amount;
  teamPlayerNum?: Amount;
}

export interface V2BonusSummary {
  shareMoney?: Amount;
  /** 1 when the bonus can be claimed now. */
  canReceiveReward?: Amount;
  ids?: Id[];
  medal?: string;
}

export interface V2BonusRecord {
  issue?: string;
  date?: string;
  money?: Amount;
  username?: string;
  /** 0 when the player counts. */
  effectivePlayer?: Amount;
  effectiveTotal?: Amount;
  rechargeTotal?: Amount;
}

export interface V2RewardRecords {
  detail?: { username: string; createTime: number; rechargeTotal?: Amount; effectiveTotal?: Amount }[];
  effectiveSetting?: boolean;
  rechargeSetting?: boolean;
}
