/*
 * Sorts the calls of InfoHttpApiMap into one group for each part of the package and hands each
 * group to generateContainer when the module loads. Callers then reach a call through the
 * container's `store`, as ScheduleFilter does with `ScheduleContainer.store.getLeagueList(...)`.
 * One call may stand in several groups: `setMyAttention` is the same professor function in four of
 * them, so a change to its parameters reaches them all.
 */
import { generateContainer } from './generateContainer';
import { InfoHttpApiMap } from './InfoHttpApiMap';

/**
 * The functions are read off these groups and passed on as bare values, so they can't rely on
 * `this` being the group they came from. The map must be filled before this line runs, or the
 * destructuring throws.
 */
const { anchor, brokeNews, chat, information, professor, program, schedule, site, user } = InfoHttpApiMap;

/** The tips home and the list of all experts. */
export const BrokeNewsContainer = generateContainer({
  getProfessorList: professor.getProfessorPage,
  getProgramList: brokeNews.getProgramList,
  getMyAttentionList: brokeNews.getMyAttentionList,
  getSportsSelectList: brokeNews.getSportsSelectList,
  getHerald: brokeNews.getHerald,
  getReadSchemeInfo: brokeNews.getReadSchemeInfo,
  getMatchList: schedule.getMatchList,
  setMyAttention: professor.setMyAttention,
});

/** An expert's own page. */
export const ProfessorContainer = generateContainer({
  getProfessorDetails: professor.getProfessorDetails,
  setMyAttention: professor.setMyAttention,
  getReadSchemeInfo: professor.getReadSchemeInfo,
  getProgramList: brokeNews.getProgramList,
});

/** A tip with its comments. */
export const ProgramContainer = generateContainer({
  getProgramDetails: program.getProgramDetails,
  getCommentList: program.getCommentList,
  setComment: program.setComment,
  setLiked: program.setLiked,
  setProgramLiked: program.setProgramLiked,
  setRePort: program.setRePort,
  setMyAttention: professor.setMyAttention,
});

/**
 * Two neighbours' calls stand here beside the schedule's own, so that match screens can show tips
 * and news without a second container. `getMatchList` is the same function as in
 * BrokeNewsContainer.
 */
export const ScheduleContainer = generateContainer({
  getSportTypeList: schedule.getSportTypeList,
  getMatchList: schedule.getMatchList,
  getMatchDetail: schedule.getMatchDetail,
  getLeagueList: schedule.getLeagueList,
  getVideo: schedule.getVideo,
  setAttention: schedule.setAttention,
  getProgramList: brokeNews.getProgramList,
  getNewsList: information.getNewsList,
});

/**
 * `getNewsList` is shared with ScheduleContainer; the other two calls are offered here alone.
 */
export const InformationContainer = generateContainer({
  getNewsList: information.getNewsList,
  getNewsDetail: information.getNewsDetail,
  getNewsRead: information.getNewsRead,
});

/**
 * `getLiveContext` is the one key that differs from its source, `anchor.liveContext`; search for
 * both names before changing either.
 */
export const AnchorContainer = generateContainer({
  liveLoginToken: anchor.liveLoginToken,
  getDomain: anchor.getDomain,
  getNavList: anchor.getNavList,
  getHomeRoomList: anchor.getHomeRoomList,
  getAnchorLiveList: anchor.getAnchorLiveList,
  getAnchorInfo: anchor.getAnchorInfo,
  getAnchorDynamicList: anchor.getAnchorDynamicList,
  likeDynamic: anchor.likeDynamic,
  unLikeDynamic: anchor.unLikeDynamic,
  focus: anchor.focus,
  cancelFocus: anchor.cancelFocus,
  getMostLike: anchor.getMostLike,
  getLiveContext: anchor.liveContext,
});

// No screen of the package stands on these yet: a host may bring its own.

export const ChatContainer = generateContainer({
  getChatList: chat.getChatList,
  setMessage: chat.setMessage,
  setShowOrder: chat.setShowOrder,
  setDisconnect: chat.setDisconnect,
});

export const SiteContainer = generateContainer({
  getSiteConfig: site.getSiteConfig,
  getCarousel: site.getCarousel,
  getFloatPic: site.getFloatPic,
});

/**
 * The two setters come from different groups: `setAttention` is the schedule's, `setMyAttention`
 * the professor's.
 */
export const AttentionContainer = generateContainer({
  getMyAttention: schedule.getMyAttention,
  setAttention: schedule.setAttention,
  setMyAttention: professor.setMyAttention,
});

export const UserContainer = generateContainer({
  setLogin: user.setLogin,
  setLogout: user.setLogout,
  getUserInfo: user.getUserInfo,
  setRegister: user.setRegister,
});
