import type { ApiEnvelope, Fields } from '@/core/http/types';
import { mobileApi } from './apiPaths';
import { MOVES_MONEY, ownJson, query } from './method';
import type { Amount, Outcome } from './types';

/** The live rooms, and the promotions that belong to them. */
export const liveStream = {
  setAutoRenewal: ownJson<LiveAnswer>(mobileApi.live.setAutoRenewal),
  getGuardInfo: ownJson<LiveAnswer>(mobileApi.live.getGuardInfo),
  getJumpPage: ownJson<LiveAnswer>(mobileApi.live.login),
  getPersonalContribute: ownJson<LiveAnswer>(mobileApi.live.personalContribute),
  getLiveActivityContent: query(mobileApi.live.getLiveActivityDetail),
  getLiveActivityCanApply: ownJson(mobileApi.live.getLiveActivityCanApply),
  getMyLivePromo: ownJson(mobileApi.live.getMyLivePromo),
  liveActivityApply: ownJson(mobileApi.live.liveActivityApply, MOVES_MONEY),
  getLiveActivityDetail: ownJson(mobileApi.live.getLiveActivityDetail),
  getLiveActivityTypes: ownJson(mobileApi.live.getLiveActivityTypes),
  followAdd: ownJson<LiveAnswer>(mobileApi.live.followAdd),
  followBatchAdd: ownJson<LiveAnswer>(mobileApi.live.followBatchAdd),
  followRemove: ownJson<LiveAnswer>(mobileApi.live.followRemove),
  followList: ownJson<LiveAnswer>(mobileApi.live.followList),
  randomRecommend: ownJson<LiveAnswer>(mobileApi.live.randomRecommend),
  recentAdd: ownJson<LiveAnswer>(mobileApi.live.recentAdd),
  recentList: ownJson<LiveAnswer>(mobileApi.live.recentList),
  getLiveList: query<LiveAnswer>(mobileApi.live.liveList),
  into: ownJson<LiveAnswer<LiveRoom>>(mobileApi.live.into),
  rewardList: ownJson<LiveAnswer>(mobileApi.live.rewardList),
  recommendGameList: ownJson<LiveAnswer>(mobileApi.live.recommendGameList),
  newGameList: ownJson<LiveAnswer>(mobileApi.live.newGameList),
  liveRoomSearch: ownJson<LiveAnswer>(mobileApi.live.liveRoomSearch),
  getBalance: query<LiveAnswer<{ balance?: Amount }>>(mobileApi.live.getBalance),
  liveUserTransfer: ownJson<LiveAnswer, { method: string; amount: number }>(
    mobileApi.live.liveUserTransfer,
    MOVES_MONEY,
  ),
  liveRoomRecommendList: query<LiveAnswer>(mobileApi.live.liveRoomRecommendList),
  register: ownJson<LiveAnswer, { nickname: string }>(mobileApi.live.register),
  gameList: query<LiveAnswer>(mobileApi.live.gameList),
  getUserNobleInfo: query<LiveAnswer>(mobileApi.live.getUserNobleInfo),
  setStealth: ownJson<LiveAnswer>(mobileApi.live.setStealth),
  userBackPack: ownJson<LiveAnswer>(mobileApi.live.userBackPack),
  getLiveCarouse: query(mobileApi.live.getLiveCarouse),
  getUserFirstLiveRecharge: query<FirstLiveRecharge>(mobileApi.live.getUserFirstLiveRecharge),
  getLiveAnnouncement: query(mobileApi.live.getLiveAnnouncement),
  healthCheck: query<LiveAnswer>(mobileApi.live.healthCheck),
  editNickname: ownJson<LiveAnswer>(mobileApi.live.editNickname),
};

/** The live server's own kind of answer. */
export interface LiveAnswer<Model = Fields> extends Outcome {
  model?: Model;
  /** Why it refused. */
  code?: string;
}

export interface LiveRoom {
  /** "1": nobody is on air. */
  showStatus?: string;
  domain?: string;
  token?: string;
}

/** Both flags true: the offer for a first recharge is on. */
export interface FirstLiveRecharge
  extends Outcome,
    ApiEnvelope<{ liveActivityStatus?: boolean; isFirstLiveRecharge?: boolean }> {}
