import { mobileApi } from './apiPaths';
import { form, json, query } from './method';

/** The sports pages' server: matches, experts, news, anchors, and bets. */
export const info = {
  getApiList: query(mobileApi.info.getApiList),
  getGameOrderList: query(mobileApi.info.getGameOrderList),
  getOrderInfo: query(mobileApi.info.getOrderInfo),
  calculateBets: json(mobileApi.info.calculateBets),
  place: json(mobileApi.info.place),
  report: json(mobileApi.info.report),
  matchGameInfo: {
    navigate: query(mobileApi.info.matchGameInfo.navigate),
    leagues: query(mobileApi.info.matchGameInfo.leagues),
    getApiList: query(mobileApi.info.matchGameInfo.getApiList),
    events: query(mobileApi.info.matchGameInfo.events),
    event: query(mobileApi.info.matchGameInfo.event),
    eventCarousel: query(mobileApi.info.matchGameInfo.eventCarousel),
    doAttention: form(mobileApi.info.matchGameInfo.doAttention),
    getStreamingUrl: query(mobileApi.info.matchGameInfo.getStreamingUrl),
    getDisclaimer: query(mobileApi.info.anchorLive.getDisclaimer),
    getSchemeInfoList: query(mobileApi.info.schemeInfo.getSchemeInfoList),
  },
  player: {
    getUserBalance: query(mobileApi.info.player.getUserBalance),
    getUserApiBalance: query(mobileApi.info.player.getUserApiBalance),
  },
  anchorLive: {
    getAnchorLive: query(mobileApi.info.anchorLive.getAnchorLive),
    getDisclaimer: query(mobileApi.info.anchorLive.getDisclaimer),
    infoChatMsg: query(mobileApi.info.chat.infoChatMsg),
    sendChatMsg: json(mobileApi.info.chat.sendChatMsg),
    replyChatMsg: json(mobileApi.info.chat.replyChatMsg),
  },
  attention: {
    getIsAttentionList: query(mobileApi.info.attention.isAttentionList),
    getNotAttentionList: query(mobileApi.info.attention.notAttentionList),
    setAttention: json(mobileApi.info.attention.setAttention),
  },
  professor: {
    getProfessorList: query(mobileApi.info.professor.getProfessorList),
    getMatchList: json(mobileApi.info.professor.getMatchList),
    getProgramList: query(mobileApi.info.professor.getProgramList),
    getReadSchemeInfo: query(mobileApi.info.professor.getReadSchemeInfo),
  },
  information: {
    getInformationNews: query(mobileApi.info.information.getInformationNews),
    getInformationNewsDetail: query(mobileApi.info.information.getInformationNewsDetail),
    getInformationNewsRead: query(mobileApi.info.information.getInformationNewsRead),
  },
  schedule: {
    getMatchEventLeague: query(mobileApi.info.schedule.getMatchEventLeague),
    getMatchEventSportType: query(mobileApi.info.schedule.getMatchEventSportType),
    getMatchList: form(mobileApi.info.professor.getMatchList),
  },
};
