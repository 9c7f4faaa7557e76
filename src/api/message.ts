import type { ApiEnvelope } from '@/core/http/types';
import { mobileApi } from './apiPaths';
import { form } from './method';
import type { Amount, Id, Paging, UnreadCount } from './types';

/** The inbox (notices to the member, and the member's questions with their replies) and the announcements. */
export const message = {
  getUnReadCount: form<ApiEnvelope<UnreadCount>>(mobileApi.mine.getUnReadCount),
  getSiteSysNotice: form<ApiEnvelope<SystemNotices>, Paging>(mobileApi.mine.getSiteSysNotice),
  getSiteSysNoticeDetail: form<ApiEnvelope<SystemNoticeDetail>, { searchId: Id }>(
    mobileApi.mine.getSiteSysNoticeDetail,
  ),
  getAdvisoryMessage: form<ApiEnvelope<AdvisoryMessages>, Paging>(mobileApi.mine.advisoryMessage),
  /** The first entry is the message asked for. */
  getAdvisoryMessageDetail: form<ApiEnvelope<AdvisoryDetail[]>, { id: Id }>(
    mobileApi.mine.advisoryMessageDetail,
  ),
  setSiteSysNoticeStatus: form<ApiEnvelope, MessageIds>(mobileApi.mine.setSiteSysNoticeStatus),
  setDeleteSiteSysNotice: form<ApiEnvelope, MessageIds>(mobileApi.mine.deleteSiteSysNotice),
  setSelectAdvisoryMessageIds: form<ApiEnvelope, MessageIds>(mobileApi.mine.getSelectAdvisoryMessageIds),
  setDeleteAdvisoryMessage: form<ApiEnvelope, MessageIds>(mobileApi.mine.deleteAdvisoryMessage),
  getNoticeSiteType: form<ApiEnvelope<NoticeSiteType>>(mobileApi.mine.getNoticeSiteType),
  setAddNoticeSite: form<ApiEnvelope<SentNotice>, NewNotice>(mobileApi.mine.addNoticeSite),
  getSysNotice: form<ApiEnvelope<AnnouncementPage>, AnnouncementQuery>(mobileApi.mine.getSysNotice),
  getSysNoticeDetail: form<ApiEnvelope<Partial<AnnouncementItem>>, { searchId: Id }>(
    mobileApi.mine.getSysNoticeDetail,
  ),
  getGameNotice: form<ApiEnvelope<AnnouncementPage>, AnnouncementQuery>(mobileApi.mine.getGameNotice),
  getGameNoticeDetail: form<ApiEnvelope<Partial<AnnouncementItem>>, { searchId: Id }>(
    mobileApi.mine.getGameNoticeDetail,
  ),
};

export interface MessageIds {
  /** Joined by ",". */
  ids: string;
}

export interface SystemNotices {
  list?: { id: Id; searchId: Id; title: string; publishTime: number; read: boolean }[];
  /** Rows, not pages. */
  pageTotal?: number;
}

export interface SystemNoticeDetail {
  content?: string;
  publishTime?: number;
  eventType?: string;
  detail?: RebateDetailItem[];
}

export interface RebateDetailItem {
  apiId?: Id;
  gameType?: string;
  settleTime?: number | string;
  effectiveTransaction?: Amount;
  rakeback?: Amount;
}

export interface AdvisoryMessages {
  dataList?: { id: Id; searchId: Id; advisoryTitle: string; advisoryTime: number; read: boolean }[];
  total?: number;
}

export interface AdvisoryDetail {
  advisoryTitle?: string;
  advisoryContent?: string;
  advisoryTime?: number;
  replyList?: { replyTitle?: string; replyContent?: string; replyTime?: number }[];
}

export interface NoticeSiteType {
  advisoryTypeList?: { advisoryType: string; advisoryName: string }[];
  isOpenCaptcha?: boolean;
  captcha_value?: string;
}

export interface NewNotice {
  'result.advisoryType': string;
  'result.advisoryTitle': string;
  'result.advisoryContent': string;
  code: string;
}

export interface SentNotice {
  msg?: string;
  isOpenCaptcha?: boolean;
  captcha_value?: string;
}

export interface AnnouncementQuery extends Paging {
  'search.startTime': string;
  'search.endTime': string;
  /** Game announcements of one provider. */
  'search.apiId'?: Id;
}

export interface AnnouncementPage {
  list?: AnnouncementItem[];
  /** Rows, not pages. */
  pageTotal?: number;
  minDate?: number | string;
  maxDate?: number | string;
  apiSelect?: { apiId: Id; apiName: string }[];
}

export interface AnnouncementItem {
  id: Id;
  searchId: Id;
  /** The text of a system announcement. */
  content?: string;
  /** The text of a game announcement. */
  context?: string;
  gameName?: string;
  publishTime?: number;
  read?: boolean;
}
