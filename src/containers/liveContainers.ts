/*
 * Gives a screen its chosen state, bound actions and the liveStream calls of the catalogue. Many
 * calls are handed over as they are; some are wrapped to fix their arguments, and getBalance also
 * passes its result to updateUserFn. With no rebuild rule, the store is built again when the
 * picked state changes, while the functions from services stay the same for as long as the screen
 * is mounted.
 */
import type { CallCache, CallOptions } from '@/core/http/types';
import { session } from '@/core/session';
import { getUserAssert, recovery } from '@/store/actions/fundActions';
import { changeConfig, setRedPacketStyleFn } from '@/store/actions/homeActions';
import {
  getLiveBubbleData,
  setApplyLiveActivityFn,
  setReadLiveActivity,
} from '@/store/actions/liveActivityActions';
import { setGlobalIsPoint } from '@/store/actions/promotionActions';
import { showLogin, updateUserFn } from '@/store/actions/userActions';
import { askGameLink } from '@/store/gameMoney';
import { createContainer } from './createContainer';

/** The live rooms. */
export const LiveStreamContainer = createContainer({
  // liveStream is picked whole, so a change in that slice gives the screen a new store, even if
  // neither list below it changed.
  pick: ({ user, liveStream, promotion }) => ({
    user,
    liveStream,
    liveActivityList: liveStream.liveActivityList,
    applyLiveActivityList: liveStream.applyLiveActivityList,
    globalIsPoint: promotion.globalIsPoint,
  }),
  redux: ({ user }) => ({ user }),
  actions: {
    changeConfig,
    getLiveBubbleData,
    getUserAssert,
    recovery,
    setApplyLiveActivityFn,
    setGlobalIsPoint,
    setReadLiveActivity,
    setRedPacketStyleFn,
    updateUserFn,
  },
  action: { showLogin },
  // Runs once per mounted screen, so code in here has to call live() at the moment it needs a prop
  // or an action.
  services: ({ liveStream }, live) => ({
    getGuardInfo: liveStream.getGuardInfo,
    setAutoRenewal: liveStream.setAutoRenewal,
    getJumpPage: liveStream.getJumpPage,
    // Takes no parameters, so whatever a caller hands over, such as a press event, doesn't reach
    // the request.
    getUserNobleInfo: () => liveStream.getUserNobleInfo(),
    getPersonalContribute: liveStream.getPersonalContribute,
    getLiveActivityContent: liveStream.getLiveActivityContent,
    getLiveActivityCanApply: liveStream.getLiveActivityCanApply,
    getMyLivePromo: liveStream.getMyLivePromo,
    liveActivityApply: liveStream.liveActivityApply,
    getLiveActivityDetail: liveStream.getLiveActivityDetail,
    getLiveActivityTypes: liveStream.getLiveActivityTypes,
    randomRecommend: liveStream.randomRecommend,
    followList: liveStream.followList,
    followRemove: liveStream.followRemove,
    followAdd: liveStream.followAdd,
    recentAdd: liveStream.recentAdd,
    getLiveList: () => liveStream.getLiveList(),
    into: liveStream.into,
    rewardList: liveStream.rewardList,
    recommendGameList: liveStream.recommendGameList,
    newGameList: liveStream.newGameList,
    liveRoomSearch: liveStream.liveRoomSearch,
    /** Loads the member's diamonds, and keeps them in the member's record. */
    async getBalance() {
      // Taken before the request, so that the check after it can notice a session that changed
      // while the answer was on its way.
      const sameMember = session.mark();
      const answer = await liveStream.getBalance();
      if (answer?.success) {
        // A success without a model, or one that comes after the session changed, gives undefined
        // and leaves the record untouched.
        if (!answer.model || !sameMember()) return undefined;
        live().updateUserFn({ liveBalance: answer.model.balance });
      }
      // A refusal goes back unchanged, with nothing stored.
      return answer;
    },
    liveUserTransfer: liveStream.liveUserTransfer,
    recentList: liveStream.recentList,
    liveRoomRecommendList: () => liveStream.liveRoomRecommendList(),
    getGameUrl: askGameLink,
    register: liveStream.register,
    gameList: liveStream.gameList,
    userBackPack: liveStream.userBackPack,
    // The first argument is fixed to an empty object, so callers begin with the options:
    // getLiveCarouse(options, cache).
    getLiveCarouse: (options?: CallOptions, cache?: CallCache) =>
      liveStream.getLiveCarouse({}, options, cache),
    getUserFirstLiveRecharge: (options?: CallOptions, cache?: CallCache) =>
      liveStream.getUserFirstLiveRecharge({}, options, cache),
    getLiveAnnouncement: (options?: CallOptions, cache?: CallCache) =>
      liveStream.getLiveAnnouncement({}, options, cache),
    healthCheck: (options?: CallOptions, cache?: CallCache) => liveStream.healthCheck({}, options, cache),
  }),
});
