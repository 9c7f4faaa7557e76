/*
 * Sets up containers for the inbox, announcements, favourites, settings and help, each a choice of
 * state, actions and catalogue calls handed to createContainer. Where rebuild is 'never', the
 * store keeps the state of the moment the screen opened, and redux is the way to the present one.
 * Calls wrapped in a function without parameters drop what the screen passes; those handed over
 * bare take the screen's own arguments.
 */
import type { CollectedGame } from '@/api/gameTypes';
import type { AnnouncementQuery } from '@/api/message';
import type { Id } from '@/api/types';
import { recovery } from '@/store/actions/fundActions';
import { unreadCount } from '@/store/actions/messageActions';
import { setGlobalIsPoint } from '@/store/actions/promotionActions';
import { logoutFn } from '@/store/actions/sessionActions';
import { setTabBar } from '@/store/actions/tabActions';
import { getUserInfo, showLogin, updataUserFn } from '@/store/actions/userActions';
import { askGameUrl } from './askGameUrl';
import { createContainer } from './createContainer';

/** The frame round the pages of the inbox. */
export const InboxContainer = createContainer({
  // Without a rebuild rule the store follows these fields, so the unread counts lifted out of
  // message stay current while the inbox is open.
  pick: ({ tab, message, user, promotion }) => ({
    tab,
    message,
    user,
    applyActivityList: promotion.applyActivityList,
    unreadSystemMessage: message.unread.systemMessage,
    unreadMineMessage: message.unread.mineMessage,
    isSwipeable: message.isSwipeable,
  }),
  actions: { setGlobalIsPoint, unreadCount, updataUserFn },
  services: ({ message }) => ({ getUnReadCount: () => message.getUnReadCount() }),
});

export const SendMessageContainer = createContainer({
  services: ({ message }) => ({
    getNoticeSiteType: () => message.getNoticeSiteType({}),
    setAddNoticeSite: message.setAddNoticeSite,
  }),
});

/** 0 means the games' announcements, any other kind the site's. */
export const AnnouncementContainer = createContainer({
  rebuild: 'never',
  pick: ({ user }) => ({ timezone: user.timezone }),
  services: ({ message }) => ({
    fetchData: (kind: number, params: AnnouncementQuery) =>
      kind === 0 ? message.getGameNotice(params) : message.getSysNotice(params),
    // A searchId has to travel with the kind its list was loaded with: 0 asks for the detail of a
    // game notice, 1 for that of a site notice.
    getDetails: (kind: number, params: { searchId: Id }) =>
      kind === 0 ? message.getGameNoticeDetail(params) : message.getSysNoticeDetail(params),
  }),
});

/** The games that the member marked, and those played last. */
export const FavoritesContainer = createContainer({
  rebuild: 'never',
  // This isLogin is the one from opening; a sign-in while the screen is open shows in redux.user,
  // not here.
  pick: ({ user }) => ({ timezone: user.timezone, isLogin: user.isLogin }),
  redux: ({ user }) => ({ user }),
  actions: { getUserInfo, recovery, setTabBar },
  // fetchData() falls back to {} and asks for the games played last, while fetchData(0) asks for
  // the marked ones.
  services: ({ collect, info, liveStream }) => ({
    /** 0 means the marked games, anything else how to sort those played last. */
    fetchData: (kind: 0 | { sort?: 'loginTime' | 'playCount' } = {}) =>
      kind === 0 ? collect.getMyCollectList() : collect.getMyRecentlyList(kind),
    getFavorites: () => collect.getMyCollectList(),
    getPlayHistory: () => collect.getMyRecentlyList(),
    // Uses gameLink, or apiGameLink when that is empty; with neither, the result is undefined and
    // no link is asked for.
    getGameUrl: (game: CollectedGame) => askGameUrl(game),
    setUpdateGameCollect: collect.setUpdateGameCollect,
    getNotAttentionList: info.attention.getNotAttentionList,
    getIsAttentionList: info.attention.getIsAttentionList,
    getSchemeInfoList: info.matchGameInfo.getSchemeInfoList,
    setAttention: info.attention.setAttention,
    randomRecommend: liveStream.randomRecommend,
    followRemove: liveStream.followRemove,
    followAdd: liveStream.followAdd,
    followBatchAdd: liveStream.followBatchAdd,
    followList: liveStream.followList,
  }),
});

/**
 * logoutFn is bound under two names: the store has both logoutFn and logout, action only logout.
 */
export const SettingContainer = createContainer({
  rebuild: 'never',
  pick: ({ user }) => ({ user }),
  // Copies three user fields into a new object on each run. They are compared one by one, so a
  // change to another field, say the timezone, leaves this selection as it was.
  redux: ({ user: { isLogin, isShowLogin, guestPlayer }, config }) => ({
    user: { isLogin, isShowLogin, guestPlayer },
    config,
  }),
  actions: { logoutFn },
  action: { logout: logoutFn, showLogin },
  services: ({ account, origin, other }) => ({
    getAnnouncement: () => origin.getAnnouncement(),
    getTerms: () => account.getTerms({}),
    getAbout: () => other.getAboutUs({}),
  }),
});

/** All pages of the help centre. */
export const HelpCenterContainer = createContainer({
  rebuild: 'never',
  redux: ({ config }) => ({ config }),
  services: ({ helpCenter }) => ({
    // Fills in the empty query itself; the two calls below take their arguments from the page.
    getHelpFirstType: () => helpCenter.getHelpFirstType({}),
    getSecondType: helpCenter.getSecondType,
    getHelpDetail: helpCenter.getHelpDetail,
  }),
});
