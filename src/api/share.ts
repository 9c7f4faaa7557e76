import { mobileApi } from './apiPaths';
import { form, query } from './method';

export const share = {
  getUserPlayerRecommend: form(mobileApi.share.getUserPlayerRecommend),
  getPlayerRecommendRecord: form(mobileApi.share.getPlayerRecommendRecord),
  getMyShare: form(mobileApi.recommend.myShare),
  getNewMyShare: form(mobileApi.recommend.newMyShare),
  getRuleDetail: query(mobileApi.recommend.ruleDetail),
  getRecommendRecords: form(mobileApi.recommend.recommendRecords),
  getTeamList: form(mobileApi.recommend.teamList),
  getUnReciveReward: form(mobileApi.recommend.getUnReciveReward),
  getMyShareImage: form(mobileApi.recommend.myShareImage),
  getV2RuleDetail: query(mobileApi.recommend.ruleDetailV2),
  getV2MyShare: form(mobileApi.recommend.myShareV2),
  getV2Bonus: form(mobileApi.recommend.myBonusV2),
  getV2BonusRecords: form(mobileApi.recommend.bonusRecordsV2),
  getV2RewardCumulated: form(mobileApi.recommend.rewardCumulatedV2),
  getV2RewardRecords: form(mobileApi.recommend.rewardRecordsV2),
};
