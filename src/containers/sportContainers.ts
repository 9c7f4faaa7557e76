/*
 * Describes the sports screens to `createContainer`: betting, anchors, news and the match
 * schedule. Betting has a description of its own, with the widest set of actions and requests. The
 * other three spread the shared `sportPage` and add just their `services`, so a change to
 * `sportPage` reaches all three.
 */
import { setCacheStreamRoomTop, setIsLinkup, setSelectedBettingList } from '@/store/actions/aiSportActions';
import { getUserAssert, recovery } from '@/store/actions/fundActions';
import { changeConfig } from '@/store/actions/homeActions';
import * as promotionActions from '@/store/actions/promotionActions';
import { getAiUserInfo, updateUserFn } from '@/store/actions/userActions';
import type { RootState } from '@/store/createReduxStore';
import { createContainer } from './createContainer';
import { userActions } from './userActions';

/** Betting on sports. */
export const AiSportContainer = createContainer({
  // The member's fields are spread at the top level here, while `redux` below gives the same slice
  // whole, as `user`. Naming `siteUrl` again makes sure that the key is there even if the slice
  // has no such field; it is then undefined.
  pick: ({ user }) => ({ ...user, siteUrl: user.siteUrl }),
  redux: ({ config, user, aiSport }) => ({ config, user, aiSport }),
  actions: {
    ...promotionActions,
    ...userActions,
    setCacheStreamRoomTop,
    setIsLinkup,
    setSelectedBettingList,
  },
  action: { getAiUserInfo, getUserAssert, recovery },
  // The functions are taken out of nested groups of `info`, so they are called without their group
  // as `this`. `getEvents` and `getEvent` differ by one letter but lead to different functions.
  services: ({ info, liveStream }) => ({
    getGameOrderList: info.getGameOrderList,
    getOrderInfo: info.getOrderInfo,
    getUserBalance: info.player.getUserBalance,
    getUserApiBalance: info.player.getUserApiBalance,
    getNavigate: info.matchGameInfo.navigate,
    getLeagues: info.matchGameInfo.leagues,
    getApiList: info.matchGameInfo.getApiList,
    getEvents: info.matchGameInfo.events,
    getEvent: info.matchGameInfo.event,
    getAnchorLive: info.anchorLive.getAnchorLive,
    getDisclaimer: info.matchGameInfo.getDisclaimer,
    getEventCarousel: info.matchGameInfo.eventCarousel,
    getCalculateBets: info.calculateBets,
    placeBetting: info.place,
    getSchemeInfoList: info.matchGameInfo.getSchemeInfoList,
    infoChatMsg: info.anchorLive.infoChatMsg,
    sendChatMsg: info.anchorLive.sendChatMsg,
    replyChatMsg: info.anchorLive.replyChatMsg,
    getLiveLoginInfo: liveStream.getJumpPage,
    report: info.report,
  }),
});

/**
 * Spread first in each description. A key written after the spread replaces the shared one whole:
 * a page that gave its own `actions` would lose these five unless it spread them too.
 */
const sportPage = {
  // The state is annotated because this object stands outside a `createContainer` call, which
  // could otherwise supply the type.
  pick: ({ user }: RootState) => ({ user }),
  redux: ({ user }: RootState) => ({ user }),
  actions: {
    changeConfig,
    getUserAssert,
    recovery,
    setGlobalIsPoint: promotionActions.setGlobalIsPoint,
    updateUserFn,
  },
};

export const AnchorContainer = createContainer({
  ...sportPage,
  services: ({ info }) => ({ getAnchorLive: info.anchorLive.getAnchorLive }),
});

/** News. */
export const InformationPageContainer = createContainer({
  ...sportPage,
  services: ({ info }) => ({
    getInformationNews: info.information.getInformationNews,
    getInformationNewsDetail: info.information.getInformationNewsDetail,
    getInformationNewsRead: info.information.getInformationNewsRead,
  }),
});

/** When which match is played. */
export const SchedulePageContainer = createContainer({
  ...sportPage,
  // The list of matches comes from `info.professor`, unlike the other two, which come from
  // `info.schedule`.
  services: ({ info }) => ({
    getMatchEventLeague: info.schedule.getMatchEventLeague,
    getMatchEventSportType: info.schedule.getMatchEventSportType,
    getMatchList: info.professor.getMatchList,
  }),
});
