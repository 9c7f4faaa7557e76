/*
 * Ties the inbox's screens to the store and to the message service: each container says which
 * state it picks, which actions it binds and which calls it offers. The two message containers
 * share inboxPage and build a paged list each, whose first and next pages serve loading,
 * refreshing and paging. The others hand calls through to the service, with fixed arguments or a
 * choice by kind where one is needed.
 */
import type { AnnouncementQuery } from '@/api/message';
import { paging } from '@/api/paging';
import type { Id } from '@/api/types';
import { createContainer } from '@/containers/createContainer';
import { pagedList } from '@/core/pagedList';
import { system, unreadCount } from '@/store/actions/messageActions';
import { setGlobalIsPoint } from '@/store/actions/promotionActions';
import { updateUserFn } from '@/store/actions/userActions';
import type { RootState } from '@/store/createReduxStore';

/**
 * The same number goes to pagedList and to paging, so the size that the list reckons with and the
 * size that is asked for stay equal.
 */
const MESSAGES = 20;

const inboxPage = {
  pick: ({ user }: RootState) => ({ user }),
  actions: { system, unreadCount, updateUserFn },
};

/** The frame round the pages of the inbox. */
export const InboxContainer = createContainer({
  // The unread counts and the activity list are lifted out of their slices, so the frame gets them
  // as plain props.
  pick: ({ tab, message, user, promotion }) => ({
    tab,
    message,
    user,
    applyActivityList: promotion.applyActivityList,
    unreadSystemMessage: message.unread.systemMessage,
    unreadMineMessage: message.unread.mineMessage,
    isSwipeable: message.isSwipeable,
  }),
  actions: { setGlobalIsPoint, unreadCount, updateUserFn },
  services: ({ message }) => ({
    // Wrapped so that the arguments are fixed: whatever a caller passes in is dropped.
    getUnReadCount: () => message.getUnReadCount(undefined, { isBackground: true }),
  }),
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
    // The kind is compared strictly, so it must be the number 0; getDetails has to branch the same
    // way, or a list would open details of the other kind.
    fetchData: (kind: number, params: AnnouncementQuery) =>
      kind === 0 ? message.getGameNotice(params) : message.getSysNotice(params),
    getDetails: (kind: number, params: { searchId: Id }) =>
      kind === 0 ? message.getGameNoticeDetail(params) : message.getSysNoticeDetail(params),
  }),
});

export const SystemMessageContainer = createContainer({
  ...inboxPage,
  services: ({ message }) => {
    // One list stands behind all the calls returned here, so pagingFn goes on from where first or
    // refreshFn left it.
    const notices = pagedList({
      pageSize: MESSAGES,
      ask: (page) => message.getSiteSysNotice(paging(page, MESSAGES)),
      // This answer names its rows list and its total pageTotal, the member's messages below
      // dataList and total. An answer without data gives undefined for both.
      read: (data) => ({ rows: data?.list, total: data?.pageTotal }),
      key: ({ id }) => id,
    });
    const first = () => notices.first({});
    return {
      getSiteSysNotice: first,
      refreshFn: first,
      pagingFn: notices.next,
      getSiteSysNoticeDetail: message.getSiteSysNoticeDetail,
      setSiteSysNoticeStatus: message.setSiteSysNoticeStatus,
      setDeleteSiteSysNotice: message.setDeleteSiteSysNotice,
    };
  },
});

export const MineMessageContainer = createContainer({
  ...inboxPage,
  services: ({ message }) => {
    const messages = pagedList({
      pageSize: MESSAGES,
      ask: (page) => message.getAdvisoryMessage(paging(page, MESSAGES)),
      read: (data) => ({ rows: data?.dataList, total: data?.total }),
      key: ({ id }) => id,
    });
    // Takes no arguments, so loading and refreshing both start again with the same empty query.
    const first = () => messages.first({});
    return {
      getAdvisoryMessage: first,
      refreshFn: first,
      pagingFn: messages.next,
      getAdvisoryMessageDetail: message.getAdvisoryMessageDetail,
      setSelectAdvisoryMessageIds: message.setSelectAdvisoryMessageIds,
      setDeleteAdvisoryMessage: message.setDeleteAdvisoryMessage,
    };
  },
});
